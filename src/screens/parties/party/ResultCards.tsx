/*
 * Renders a horizontal strip of cards that sum up an ended party for one member. The texts,
 * pictures and buttons of the possible cards are prepared in a table keyed by card name, and
 * recapCardsOf decides which of them appear and in what order. A card for following the merchant
 * closes the strip when the party has a merchant. The small helpers above the component build the
 * parts the cards have in common.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { illustrations } from '@/components/images/illustrations';
import { walletImages } from '@/components/images/wallet';
import { atRate } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { type RecapCard, recapCardsOf } from '@/hooks/parties/recapCards';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { EndedPartyCard, type EndedPartyCardProps } from './EndedPartyCard';
import { FollowCard } from './FollowCard';

const { black_400, powder } = colors.quarla.functional;

/**
 * Reading styles here, before its declaration further down, works because the function first runs
 * at render time, when the whole module has been evaluated.
 */
const picture = (source: ImageSourcePropType) => (
  <Image source={source} resizeMode="contain" style={styles.picture} />
);

/** Some words of a title in another colour. */
const marked = (before: string, words: ReactNode, after: string) => (
  <Text style={styles.title}>
    {before}
    <Text style={styles.marked}>{words}</Text>
    {after}
  </Text>
);

/** A strip of what this member has got out of the party, and a way to hear of the next one. */
export function ResultCards({ party }: { party: PurchasePartyRecord }) {
  const navigation = useNavigation();
  const { instant_rate, tiers, user_total_party_earned } = party;
  // Just the first tier supplies the bonus rate. With no tiers the rate is undefined, and that is
  // what atRate receives.
  const bonusRate = tiers[0]?.rewardRatePercent;
  const cashback = atRate(instant_rate, 'cashback');
  // The bonus card tests this text and drops the amount when it is empty, so its sentence then
  // ends right after the rate.
  const earned = formatCurrency(user_total_party_earned);

  // Both history buttons lead to the same screen and differ in the tab it opens on: purchases for
  // the cards about earned cashback, bonuses for the bonus card.
  const history = (buttonText: string, initialTab: 'PURCHASE' | 'BONUS') => (
    <RoundedButton
      size="button3"
      presentation="accent"
      buttonText={buttonText}
      onPress={() => navigation.navigate('TransactionHistory', { initialTab })}
    />
  );

  // The Record type makes the compiler ask for an entry whenever RecapCard gains a name, so the
  // lookup in the strip cannot miss. The entries are all built on each render, even those that are
  // not shown, so they must cope with parties they do not fit, such as one without tiers.
  const cards: Record<RecapCard, EndedPartyCardProps> = {
    endedEarly: {
      leftElement: picture(illustrations.IceCreamBowl),
      title: 'The party was hopping',
      body: 'Everyone scooped up the cash so we had to end early.',
    },
    soldOut: {
      leftElement: picture(illustrations.IceCreamBowl),
      title: 'The party was hopping',
      body: 'Supplies were limited and this party sold out.',
    },
    earned: {
      leftElement: picture(walletImages.Coin),
      rightElement: history('View', 'PURCHASE'),
      title: marked('You earned ', earned, ' at this party. Nice.'),
    },
    earnedWithBonus: {
      leftElement: picture(walletImages.Coin),
      rightElement: history('View', 'PURCHASE'),
      title: marked('You earned ', earned, ' at this party. Pretty sweet.'),
    },
    bonus: {
      leftElement: picture(illustrations.PartiesCropped),
      rightElement: history('View bonus', 'BONUS'),
      title: 'Treat yourself to something nice.',
      body: `Enjoy your ${atRate(bonusRate, 'party bonus')}${earned ? ` of ${earned}` : ''}.`,
    },
    noCashback: {
      leftElement: picture(illustrations.CoinStack),
      title: "You didn't get cashback at this party.",
      body: "But there's always next time.",
    },
    soClose: {
      title: marked('So close, but ', cashback, ' isn’t too bad.'),
      body: (
        <Text numberOfLines={4} style={styles.body}>
          {`There weren’t enough shoppers to unlock ${atRate(bonusRate, 'cashback')}. But everyone still walked away with ${cashback}, so that’s pretty cool.`}
        </Text>
      ),
    },
  };

  // The card name is the React key, so recapCardsOf has to give a name at most once. The follow
  // card stands outside that list and depends on merchant_id alone.
  return (
    <View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {recapCardsOf(party).map((card) => (
          <EndedPartyCard key={card} {...cards[card]} style={styles.card} />
        ))}
        {!!party.merchant_id && <FollowCard party={party} style={styles.card} />}
      </ScrollView>
    </View>
  );
}

/**
 * The cards have a fixed width, so the strip grows with their number: two cards need 265 + 20 +
 * 265, and 40 more for the padding at both ends, which makes 590.
 */
const styles = StyleSheet.create({
  strip: { gap: 20, paddingHorizontal: 20 },
  card: { width: 265 },
  picture: { width: 40, height: 40 },
  title: { ...typo.h6, color: powder },
  marked: { color: colors.quarla.gradient.blue_300 },
  body: { ...typo.c3, color: black_400 },
});
