/*
 * Sums up in a box how a party's shared goal turned out. A missed goal gets a plain border and
 * names the instant rate that people earned anyway, a reached one gets a gradient border, a medal
 * and the first tier's rate. Both end in the bar from GoalPanel.
 */
import { StyleSheet, View } from 'react-native';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { illustrations } from '@/components/images/illustrations';
import { atRate } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { goalPercentOf, hasReachedGoal } from '@/hooks/parties/partyGoal';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatNumber } from '@/utils/numbers';
import { GoalBar } from './GoalPanel';

const { powder, yellow } = colors.quarla.functional;

/** What all have reached together. */
export function GoalResult({ party }: { party: PurchasePartyRecord }) {
  const [tier] = party.tiers;
  // Without a tier there was no goal, so there is no result to tell.
  if (!tier) return null;
  // A missing count is taken as 0.
  const people = party.partyTotalParticipants ?? 0;
  const percent = goalPercentOf(party);

  // The wording follows the count: 0 and 1 give "person" and a bare full stop, while 2 and more
  // give "people" and "together."
  if (!hasReachedGoal(party)) {
    return (
      <View style={[styles.box, styles.missed]}>
        <Text style={typo.h6}>
          {`${formatNumber(people)} ${people < 2 ? 'person' : 'people'} earned`}
          <Text style={styles.rate}>{` ${atRate(party.instant_rate, 'cashback')} `}</Text>
          {people > 1 ? ' together.' : '.'}
        </Text>
        <GoalBar percent={percent} isMet={false} progressColor={powder} />
      </View>
    );
  }
  return (
    <PaddedGradientBorder
      theme="multi12"
      borderThickness={1.5}
      backgroundColor={colors.quarla.functional.black_100}
      style={styles.frame}
      contentStyle={[styles.frame, styles.box]}
    >
      <Image source={illustrations.Medal} resizeMode="contain" style={styles.medal} />
      <Text style={[typo.h6, styles.besideMedal]}>
        {`${people} people unlocked`}
        <Text style={styles.rate}>{` ${atRate(tier.rewardRatePercent, 'cashback')} `}</Text>
        together.
      </Text>
      <GoalBar percent={percent} isMet />
    </PaddedGradientBorder>
  );
}

/**
 * Width and height of the medal, from which the offsets are derived. A quarter, 60, sticks out on
 * the right and at the bottom, where the frame cuts it off. The text keeps a third, 80, free on
 * its right.
 */
const MEDAL = 240;

/**
 * The missed box has a border of 1.5, the same as the gradient's thickness, so both results are
 * framed equally.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 20, overflow: 'hidden' },
  box: { gap: size.fixed.regular, padding: size.fixed.regular, borderRadius: 20 },
  missed: { borderWidth: 1.5, borderColor: powder },
  rate: { color: yellow },
  besideMedal: { marginBottom: size.fixed.extraLarge, marginRight: MEDAL / 3 },
  medal: { position: 'absolute', right: -MEDAL / 4, bottom: -MEDAL / 4, width: MEDAL, height: MEDAL },
});
