/*
 * Splits the offers in two: at the top those with no card in the phone's wallet yet, drawn by
 * Offers with a button to add one, and below them those that have a card, with a tick. The offers,
 * the cards and the adding itself come from useAddFromList. An offer moves from the upper part to
 * the lower once a card with its offer_id is among the cards.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { icons } from '@/components/icons/icons';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { walletOf } from '@/components/virtualCards/walletNames';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { CardItem } from './CardItem';
import { Offers } from './DigitalWalletCards';
import { useAddFromList } from './useAddFromList';
import { WalletBar, walletList } from './WalletBar';

/** The cards that can be added to the phone's wallet, and those that were. */
export function DigitalWalletCardAdd() {
  const list = useAddFromList('DigitalWalletCardAdd');
  const { virtualCards, cards, isMissing, getVirtualCards } = list;
  const { name } = walletOf();
  const offers = virtualCards?.vcMerchants ?? [];
  // Goes by the offer, not by the card: two cards of one offer still make one row below. No
  // campaign is asked here, unlike in DigitalWalletCards, so an offer with a card is not offered a
  // second time.
  const isAdded = (id: string) => cards.some(({ offer_id }) => offer_id === id);

  // Each row of the lower part is accessible as a whole, so a screen reader takes the card and its
  // tick as one element.
  return (
    <PageSafeArea style={plainPage.page}>
      <WalletBar />
      <ScrollView contentContainerStyle={walletList.content}>
        <Text accessibilityRole="header" style={typo.h5}>{`Add a new card to ${name}`}</Text>
        {isMissing && <NotLoaded onRetry={() => void getVirtualCards()} />}
        <Offers {...list} offers={offers.filter(({ offer_id }) => !isAdded(offer_id))} />
        {cards.length > 0 && (
          <Text accessibilityRole="header" style={typo.h7}>{`Already added to ${name}`}</Text>
        )}
        {offers
          .filter(({ offer_id }) => isAdded(offer_id))
          .map((offer) => (
            <View key={offer.offer_id} accessible style={walletList.row}>
              <CardItem offer={offer} />
              <PaddedGradientBorder
                theme="multi2"
                direction="secondaryGradient"
                borderThickness={1.5}
                backgroundColor={black_500}
                style={styles.ring}
                contentStyle={styles.ring}
              >
                <CircleButton size="sm" disabled accessibilityLabel="Added">
                  <icons.navigation.Check width={12} height={12} color={black_100} />
                </CircleButton>
              </PaddedGradientBorder>
            </View>
          ))}
      </ScrollView>
    </PageSafeArea>
  );
}

/**
 * Read when the page renders, after the module has run to its end, so it can stand below the
 * component.
 */
const { black_100, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({ ring: { borderRadius: 20 } });
