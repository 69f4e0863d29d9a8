/*
 * Shows a wallet card, or the offer of one, as a picture beside two lines of text. The label comes
 * from the offer, and a given card replaces the issuer with its last four digits while the network
 * stays. Either may be missing, so each value has a fallback.
 */
import { Image, StyleSheet, View } from 'react-native';
import { logos } from '@/components/images/logos';
import { Text } from '@/components/primitives/Text';
import type { WalletCard, WalletCardOffer } from '@/hooks/digitalWallet/walletCards';
import {
  formattedVirtualCardProgramProviderMapper,
  VirtualCardProvider,
  virtualCardProgramProviderMapper,
} from '@/hooks/digitalWallet/walletPrograms';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** "Sutton Bank - Visa": who issues the card, and its network. */
export function offerLabel(offer: WalletCardOffer | undefined): { title: string; network?: string } {
  const issuer = formattedVirtualCardProgramProviderMapper(offer?.external_offer_store_id);
  // The offer's own text wins, and an empty one falls back to the issuer's name. "Some Bank -
  // Network" splits at the hyphen into two parts, which are trimmed below; further parts are
  // dropped. With no text at all the title is empty and the network undefined.
  const [title = '', network] = (offer?.redemption_information || issuer || '').split('-');
  return { title: title.trim(), network: network?.trim() };
}

interface Props {
  /** Missing for a card of an offer that is gone. */
  offer: WalletCardOffer | undefined;
  /** Shows the digits of this card in place of its issuer. */
  card?: WalletCard;
}

/** A card for the phone's wallet, or the offer of one. */
export function CardItem({ offer, card }: Props) {
  const { title, network } = offerLabel(offer);
  // Matters only for an offer without a picture: `MASTERCARD` gets its own logo, and any other
  // result the second one.
  const provider = virtualCardProgramProviderMapper(offer?.external_offer_store_id);
  // The card's rate stands in when the offer is gone or has none. A rate of 0 counts as a rate and
  // is shown; only a missing one drops the "Earn" part, so that 1.5 gives "Earn 1.5%" after the
  // network.
  const rate = offer?.max_user_reward_value ?? card?.max_user_reward_value;
  return (
    <View style={styles.item}>
      {offer?.small_image ? (
        <Image source={{ uri: offer.small_image }} resizeMode="contain" style={styles.picture} />
      ) : (
        <Image
          source={provider === VirtualCardProvider.MASTERCARD ? logos.Mastercard : logos.Visa}
          resizeMode="contain"
          style={styles.logo}
        />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={typo.title4}>
          {card ? `**** ${card.virtual_card_last_4}` : title}
        </Text>
        <Text style={styles.small}>{`${network ?? ''}${rate === undefined ? '' : ` • Earn ${rate}%`}`}</Text>
      </View>
    </View>
  );
}

/**
 * The item and its texts both flex, so a long title is cut to one line within the row instead of
 * widening it.
 */
const styles = StyleSheet.create({
  item: { ...layout.row.init, ...layout.row.vCenter, flex: 1, gap: size.fixed.small },
  picture: { width: 73, height: 46, borderRadius: 5 },
  logo: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  small: { ...typo.cardBody2, color: colors.secondaryText },
});
