/*
 * Shows the bonus that the party's first tier offers and how far its members are from it. The
 * party's own flag, not the percentage, decides between the two looks: the unlocked one with a
 * note on the payout, or the open one with counts. GoalBar is shared with GoalResult, which shows
 * the same bar once the party is over.
 */
import { StyleSheet, View } from 'react-native';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { atRate } from '@/components/parties/partyTexts';
import { Text } from '@/components/primitives/Text';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { goalPercentOf, peopleShoppedIn } from '@/hooks/parties/partyGoal';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** How near all are to the bonus that they can only earn together. */
export function GoalPanel({ party }: { party: PurchasePartyRecord }) {
  const { tiers, has_party_goal_been_met: isMet, people_still_needed_to_shop } = party;
  // Only the first tier counts here, whatever others the party has.
  const [tier] = tiers;
  // Without a tier there is no rate to promise, so the whole panel is left out.
  if (!tier) return null;
  return (
    <View style={styles.panel}>
      {isMet ? (
        <LinearTextGadient theme="multi12" gradientDirection="vertical" style={typo.h7}>
          {atRate(tier.rewardRatePercent, 'total cashback unlocked')}
        </LinearTextGadient>
      ) : (
        <Text style={typo.h7}>{`Unlock ${atRate(tier.rewardRatePercent, 'total cashback')}`}</Text>
      )}
      <GoalBar percent={goalPercentOf(party)} isMet={isMet} />
      {isMet ? (
        <Text style={typo.cardBody3}>Bonus will be paid when the party ends</Text>
      ) : (
        <GoalCounts shopped={peopleShoppedIn(party)} missing={Math.round(people_still_needed_to_shop)} />
      )}
    </View>
  );
}

/** Full from 100 on. */
export const GoalBar = ({
  percent,
  isMet,
  progressColor,
}: {
  /**
   * May exceed 100, since the bar cuts it off: 130 is drawn as 100, while 80 stays 80. Nothing
   * limits it from below.
   */
  percent: number;
  /**
   * Alone decides whether the words lie over the bar. A percentage of 100 does not bring them up
   * by itself.
   */
  isMet: boolean;
  /**
   * Passed straight on to the bar. GoalResult uses it to colour the bar of a missed goal.
   */
  progressColor?: string;
}) => (
  <View>
    <GradientProgressBar
      theme="multi12"
      height={25}
      percent={Math.min(percent, 100)}
      progressColor={progressColor}
    />
    {isMet && (
      <View style={styles.over}>
        <Ground name="light">
          <Text center style={styles.unlocked}>
            PARTY BONUS UNLOCKED
          </Text>
        </Ground>
      </View>
    )}
  </View>
);

/**
 * Prints both numbers as they come, so the caller has to round them. GoalPanel rounds the missing
 * people, which turns 2.4 into 2.
 */
export const GoalCounts = ({ shopped, missing }: { shopped: number; missing: number }) => (
  <View style={styles.counts}>
    <Text style={typo.cardBody3}>{`${shopped} people shopped so far`}</Text>
    <Text right style={[typo.cardBody3, styles.missing]}>{`${missing} more to unlock bonus`}</Text>
  </View>
);

/**
 * The layer over the bar ignores touches. The text on the right may shrink, so a long one wraps
 * instead of leaving the row.
 */
const styles = StyleSheet.create({
  panel: { gap: size.fixed.extraSmall },
  over: { ...StyleSheet.absoluteFill, ...layout.center, pointerEvents: 'none' },
  unlocked: { ...typo.label4, color: colors.quarla.functional.black_100 },
  counts: { ...layout.row.init, justifyContent: 'space-between', gap: size.fixed.extraSmall },
  missing: { flexShrink: 1 },
});
