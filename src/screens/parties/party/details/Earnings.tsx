/*
 * Explains the earnings of a party in two steps: the rate paid on a purchase, and the bonus that
 * may follow at the end, joined by a vertical line. The chosen payment kind is the only state. It
 * picks the instant rate shown here and is passed on to RatesAndLimits, whose selection sets it
 * again. The progress props go untouched through Earnings to Bonus, which draws the goal bar once
 * the party has started.
 */
import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { illustrations } from '@/components/images/illustrations';
import { parties } from '@/components/images/parties';
import { bonusText, earnAt } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { bonusRateOf, instantRateFor, type PaymentKind } from '@/hooks/parties/partyRates';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { GoalBar, GoalCounts } from '../GoalPanel';
import { RatesAndLimits } from './RatesAndLimits';

const { black_120, powder, yellow } = colors.quarla.functional;

interface EarningsProps {
  party: PurchasePartyRecord;
  hasStarted: boolean;
  status?: 'live' | 'upcoming';
  hasPartyGoalBeenMet?: boolean;
  goalPercent?: number;
  peopleShoppedSoFar?: number;
}

/** What a purchase pays at once, what it may pay when the party ends, and how much can be spent. */
export function Earnings({ party, hasStarted, status, ...progress }: EarningsProps) {
  // Held at this level because the rate row above and the limits below must agree on the kind.
  // Choosing another one there updates both.
  const [kind, setKind] = useState<PaymentKind>('Bank account');
  const earn = earnAt(instantRateFor(party.instant_rate, kind));
  // The line is longer in this case, as the second row is taller with its "BONUS UNLOCKED" badge.
  // Starting at 25, it ends at 120 instead of 112. The flag here comes from the party record,
  // whereas the badge follows the hasPartyGoalBeenMet prop.
  const isUnlockedLive = party.has_party_goal_been_met && status === 'live';
  return (
    <>
      <View style={styles.panel}>
        <LinearTextGadient theme="multi12" gradientDirection="vertical" style={typo.h7}>
          The bigger the crowd, the better the earnings.
        </LinearTextGadient>
        <Text style={typo.cardBody2}>
          When enough people show up and shop the party, everyone earns a higher cashback rate after it's
          over.
        </Text>
        <View style={styles.rates}>
          {party.tiers.length > 0 && (
            <View style={[styles.connector, { height: isUnlockedLive ? 95 : 87 }]} />
          )}
          <RateRow
            picture={<RoundPicture source={illustrations.Coin} />}
            title={hasStarted ? `${earn} now` : earn}
            text={hasStarted ? 'Earn this instantly when you buy now' : 'Get this rate when the party starts'}
          />
          <Bonus party={party} hasStarted={hasStarted} {...progress} />
        </View>
      </View>
      <RatesAndLimits party={party} kind={kind} onSelect={setKind} />
    </>
  );
}

function Bonus({
  party,
  hasStarted,
  hasPartyGoalBeenMet = false,
  goalPercent = 0,
  peopleShoppedSoFar = 0,
}: Omit<EarningsProps, 'status'>) {
  // Only the first tier is checked. With an empty list nothing is rendered, and the connecting
  // line in Earnings goes by the same list, so it never leads to a missing row.
  const [tier] = party.tiers;
  if (!tier) return null;
  // The caller may omit the progress values, and a started party then shows a bar at 0 percent.
  // The number of missing shoppers is rounded up, so 2.4 appears as 3 and the display does not
  // fall short of the goal.
  return (
    <>
      <RateRow
        picture={
          hasPartyGoalBeenMet ? (
            <BorderGradient isCircle theme="multi12" direction="horizontal" size={CIRCLE}>
              <RoundPicture source={parties.Cake} />
            </BorderGradient>
          ) : (
            <RoundPicture hasRing source={illustrations.Lock} />
          )
        }
        above={
          hasPartyGoalBeenMet && (
            <View style={styles.unlocked}>
              <Text textColor={yellow} style={typo.label4}>
                BONUS UNLOCKED
              </Text>
              <Image source={illustrations.Target} resizeMode="contain" style={styles.target} />
            </View>
          )
        }
        title={bonusText(bonusRateOf(party))}
        text="You’ll get bonus cashback on your spend when the party ends."
      />
      {hasStarted && (
        <View style={styles.progress}>
          <GoalBar percent={goalPercent} isMet={hasPartyGoalBeenMet} />
          {party.has_party_goal_been_met ? (
            <Text style={typo.cardBody3}>Bonus will be paid when the party ends</Text>
          ) : (
            <GoalCounts shopped={peopleShoppedSoFar} missing={Math.ceil(party.people_still_needed_to_shop)} />
          )}
        </View>
      )}
    </>
  );
}

/**
 * The ring's border counts towards the fixed size of the circle, which leaves 47 of 50 inside,
 * still ample for the picture of 32. Rows with and without a ring therefore line up.
 */
const RoundPicture = ({ source, hasRing = false }: { source: ImageSourcePropType; hasRing?: boolean }) => (
  <View style={[styles.circle, hasRing && styles.ring]}>
    <Image source={source} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * The texts take the width the picture leaves. Anything given as above stacks over the title and
 * makes the row taller, which the length of the connecting line has to allow for.
 */
function RateRow({
  picture,
  above,
  title,
  text,
}: {
  picture: ReactNode;
  above?: ReactNode;
  title: string;
  text: string;
}) {
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.texts}>
        {above}
        <Text style={typo.h7}>{title}</Text>
        <Text numberOfLines={2} style={typo.cardBody3}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * The circles, the gradient border and the connecting line are all measured from this value, so
 * the line stays centred if it changes: (50 - 1.5) / 2 puts its left edge at 24.25, and it starts
 * at 25, the middle of the first circle. The line's two heights are plain numbers and would need
 * adjusting by hand.
 */
const CIRCLE = 50;
const LINE = 1.5;

/**
 * Bonus returns a fragment, so its progress block is a direct child of rates and gets the large
 * gap above it. The negative margin takes part of that back, which keeps the bar close to the row
 * it belongs to.
 */
const styles = StyleSheet.create({
  panel: { gap: size.fixed.small, padding: size.fixed.regular, borderRadius: 20, backgroundColor: black_120 },
  rates: { gap: size.fixed.large },
  // From one round picture to the next, which both cover its ends.
  connector: {
    position: 'absolute',
    top: CIRCLE / 2,
    left: (CIRCLE - LINE) / 2,
    width: LINE,
    backgroundColor: powder,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  circle: {
    ...layout.center,
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: black_120,
  },
  ring: { borderWidth: 1.5, borderColor: powder },
  picture: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  unlocked: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  target: { width: 14, height: 14 },
  progress: { gap: size.fixed.extraSmall, marginTop: -size.fixed.small },
});
