/*
 * Shows the cards in the phone's wallet, each with a way to manage it, and under them the offers
 * from which another can be added. useAddFromList supplies the offers, the cards and the adding;
 * isOnePerOffer then decides whether an offer that already has a card is offered again. Offers
 * draws the rows to add and also serves DigitalWalletCardAdd, so a change to it shows on both
 * pages.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { walletOf } from '@/components/virtualCards/walletNames';
import {
  MULTIPLE_VIRTUAL_CARD_BINS,
  VC_CFSB_Bank,
  VC_CFSB_Bank_Redemption_Information,
  VC_Pathward_Bank,
  VC_Pathward_Bank_Redemption_Information,
  VC_Sutton_Bank,
  VC_Sutton_Bank_Redemption_Information,
} from '@/constants/campaignNames';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import type { WalletCardOffer } from '@/hooks/digitalWallet/walletCards';
import { typo } from '@/theme/typo';
import { CardItem } from './CardItem';
import { useAddFromList } from './useAddFromList';
import { WalletBar, walletList } from './WalletBar';

/**
 * Pairs of a campaign and the redemption text of its bank. A bank counts only while its own
 * campaign is active.
 */
const banks = [
  [VC_CFSB_Bank, VC_CFSB_Bank_Redemption_Information],
  [VC_Pathward_Bank, VC_Pathward_Bank_Redemption_Information],
  [VC_Sutton_Bank, VC_Sutton_Bank_Redemption_Information],
] as const;

/** Whether one card of an offer is enough. An offer without a text names no bank; an empty one names each. */
export function isOnePerOffer(
  offer: WalletCardOffer,
  isActive: (campaign: string) => boolean | null,
): boolean {
  // The first campaign settles it for each offer, whatever its text. Otherwise the offer's text
  // has to be found within the text of a bank whose campaign is active. The !! turns a null from
  // isActive into false.
  const { redemption_information: text } = offer;
  return (
    !!isActive(MULTIPLE_VIRTUAL_CARD_BINS) ||
    banks.some(([campaign, bank]) => typeof text === 'string' && !!isActive(campaign) && bank.includes(text))
  );
}

/** The cards in the phone's wallet, and those that can be added. */
export function DigitalWalletCards() {
  const navigation = useNavigation();
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const list = useAddFromList('DigitalWalletCards');
  const { virtualCards, cards, isLoading, isMissing, getVirtualCards } = list;
  const { name } = walletOf();
  const offers = virtualCards?.vcMerchants ?? [];
  // An offer without a card stays in any case; one with a card stays only if it may have several.
  // With offers A and B and a card of A, this leaves B alone when A is one per offer, and both
  // when it is not.
  const open = offers.filter(
    (offer) =>
      !cards.some(({ offer_id }) => offer_id === offer.offer_id) ||
      !isOnePerOffer(offer, hasCampaignAccessActive),
  );

  // The order of the cases matters: isLoading is asked along with isMissing, so that a retry shows
  // the loader again and not the failure. The list is reached only with virtualCards there.
  return (
    <PageSafeArea style={plainPage.page}>
      <WalletBar />
      {isMissing && !isLoading ? (
        <NotLoaded onRetry={() => void getVirtualCards()} />
      ) : isLoading || !virtualCards ? (
        <Loader onRetry={() => void getVirtualCards()} />
      ) : (
        <ScrollView contentContainerStyle={walletList.content}>
          <Text accessibilityRole="header" style={typo.h5}>
            {`${cards.length} cards added to ${name} wallet`}
          </Text>
          {cards.map((card) => {
            // Undefined when the card's offer is not among those loaded. The row is drawn all the
            // same, and the result page gets the card without an offer.
            const offer = offers.find(({ offer_id }) => offer_id === card.offer_id);
            // Keyed by the card, since two cards can share an offer.
            return (
              <View key={card.virtual_card_id} style={walletList.row}>
                <CardItem offer={offer} card={card} />
                <RoundedButton
                  presentation="heavy"
                  buttonText="Manage"
                  accessibilityLabel={`Manage card ending in ${card.virtual_card_last_4}`}
                  onPress={() =>
                    navigation.navigate('DigitalWalletResult', {
                      selectedVirtualCardData: { data: card, offer },
                    })
                  }
                />
              </View>
            );
          })}
          {cards.length > 0 && list.hasWallet && (
            <Text
              accessibilityRole="header"
              style={[typo.h7, styles.more]}
            >{`Add new cards to ${name}`}</Text>
          )}
          <Offers {...list} offers={open} />
        </ScrollView>
      )}
    </PageSafeArea>
  );
}

/**
 * Picked from what the hook returns, so that both pages can spread their whole list into Offers
 * and the types follow the hook.
 */
interface OffersProps extends Pick<ReturnType<typeof useAddFromList>, 'hasWallet' | 'add' | 'isAdding'> {
  offers: WalletCardOffer[];
}

/** Cards to add, or why there are none. */
export function Offers({ hasWallet, add, isAdding, offers }: OffersProps) {
  // Undefined means that it is not known yet whether the wallet takes cards. Nothing is shown
  // then, since the sentence below would be too early.
  if (hasWallet === undefined) return null;
  if (!hasWallet) {
    return <Text style={typo.p3}>{`${walletOf().name} on this phone does not take Zelto cards yet.`}</Text>;
  }
  // isAdding is asked for each offer, so the spinner belongs to a row and not to the whole list.
  return offers.map((offer) => (
    <View key={offer.offer_id} style={walletList.row}>
      <CardItem offer={offer} />
      <RoundedButton
        presentation="heavy"
        spinnerColor="white"
        buttonText="Add"
        fullLoading={isAdding(offer)}
        onPress={() => add(offer)}
      />
    </View>
  ));
}

const styles = StyleSheet.create({ more: { marginTop: 10 } });
