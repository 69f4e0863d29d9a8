/*
 * Shows a member how long their eligibility holds. Both dates come in as props, and whatever
 * depends on the present moment is worked out through useByClock. Without an end date the card
 * shows the newcomers' row, with one that has run out the expired row, and otherwise Eligible with
 * its ring. A status of EXPIRING SOON adds a second row that warns of losing the network.
 */
import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { GradientProgressCircle } from '@/components/progress/GradientProgressCircle';
import { ProgressCircle } from '@/components/progress/ProgressCircle';
import { useByClock } from '@/hooks/app/useByClock';
import { getRoyaltyStatus, RoyaltyLevels, type RoyaltyStatus } from '@/hooks/network/royalty';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { TimeLeft } from '../networkLabels';
import { eligibilityTexts, expiredTexts, newcomersTexts, remainingPercent } from './eligibility';

interface RoyaltiesEligibilityCardProps {
  /** Where the card leads on. */
  onPress?: () => void;
  /**
   * Null, undefined and an empty string all read as never having had an eligibility, since the
   * branches below only ask whether it is truthy.
   */
  userExemptionValidUntil?: string | null;
  /**
   * Serves only the share on the ring; the label, the time left and the texts do without it.
   */
  userExemptionCreatedAt?: string | null;
  /**
   * Compared with the highest level and nothing else; a missing name shows the card as usual.
   */
  levelName?: string | null;
}

const { black_100, black_350, black_400, black_500, yellow } = colors.quarla.functional;

/** Whether the account keeps its network, and for how long. At the highest level that is never in question. */
export function RoyaltiesEligibilityCard({
  onPress,
  userExemptionValidUntil: validUntil,
  userExemptionCreatedAt: createdAt,
  levelName,
}: RoyaltiesEligibilityCardProps) {
  // Both hooks have to stay above the early return: React needs the same hooks in the same order
  // on each render, and the level can change between two of them.
  const status = useByClock(() => getRoyaltyStatus(validUntil));
  // With 180 days between the two dates and 45 of them left this gives 25. It is undefined when a
  // date is missing or the period is not longer than zero.
  const percent = useByClock(() => remainingPercent(createdAt, validUntil));
  if (levelName === RoyaltyLevels.PREMIER) return null;
  return (
    <Touchable onPress={onPress} style={styles.card}>
      {validUntil ? (
        <>
          <View style={styles.head}>
            <View style={styles.labels}>
              <StatusLabel status={status} />
              <TimeLeft until={validUntil} hasBorder={false} />
            </View>
            {onPress ? <ForwardCircle isOnCard /> : null}
          </View>
          <RuleDivider size="sm" color={black_400} />
        </>
      ) : null}
      {validUntil && status !== 'EXPIRED' ? (
        <Eligible status={status} validUntil={validUntil} percent={percent} />
      ) : (
        <Row
          ring={
            <View style={styles.greyRing}>
              <Icon type="Feather" name="alert-circle" size={18} />
            </View>
          }
          {...(validUntil ? expiredTexts : newcomersTexts)}
        />
      )}
      {status === 'EXPIRING SOON' ? (
        <>
          <RuleDivider size="sm" color={black_400} />
          <Row
            ring={
              <View style={styles.star}>
                <Icon type="Feather" name="star" size={18} />
                <View style={styles.badge} />
              </View>
            }
            title="Network at risk"
            text={'If your eligibility expires, you’ll lose this\nnetwork & the royalties that come from it.'}
          />
        </>
      ) : null}
    </Touchable>
  );
}

function StatusLabel({ status }: { status: RoyaltyStatus }) {
  // The status is itself the text of the label, so only the look is chosen here: a gradient while
  // ACTIVE, grey once EXPIRED, and yellow for what lies between.
  const look =
    status === 'ACTIVE'
      ? ({ theme: 'dual7', presentation: 'horizontal-gradient' } as const)
      : { presentation: 'dynamic', backgroundColor: status === 'EXPIRED' ? black_350 : yellow };
  return <Label size="label4" hasBorder={false} text={status} {...look} />;
}

interface EligibleProps {
  status: RoyaltyStatus;
  validUntil: string;
  percent?: number;
}

/**
 * Rendered only with an end date that has not run out, so two rings are enough. The gradient ring
 * takes an unknown share as it is, while the plain one needs a number and falls back to 0.
 */
function Eligible({ status, validUntil, percent }: EligibleProps) {
  // Both lines follow from the end date: the title names its month, and the text below it the
  // month after.
  const { through, expires } = useByClock(() => eligibilityTexts(validUntil));
  const check = <Icon type="Feather" name="check" size={18} color={black_100} />;
  return (
    <Row
      ring={
        status === 'ACTIVE' ? (
          <GradientProgressCircle size={40} theme="dual7" percent={percent}>
            {check}
          </GradientProgressCircle>
        ) : (
          <ProgressCircle
            size={40}
            thickness={5}
            color={yellow}
            unfilledColor={black_400}
            progress={percent ?? 0}
          >
            {check}
          </ProgressCircle>
        )
      }
      title={through}
      text={expires}
    />
  );
}

/**
 * The texts take the width that the ring leaves. Each ring passed in here is 40 wide, which keeps
 * the texts of stacked rows in line.
 */
const Row = ({ ring, title, text }: { ring: React.ReactNode; title: string; text: string }) => (
  <View style={styles.row}>
    {ring}
    <View style={styles.texts}>
      <Text style={typo.title5}>{title}</Text>
      <Text textColor={colors.secondaryText} style={typo.cardBody3}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * The circles are squares whose radius is half their side, 20 of 40 and 6 of 12, so both numbers
 * have to change together. The badge is placed absolutely and so does not push the star off its
 * centre.
 */
const styles = StyleSheet.create({
  card: { gap: size.fixed.small, padding: size.fixed.small, borderRadius: 10, backgroundColor: black_500 },
  head: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  labels: { ...layout.row.init, flexWrap: 'wrap', flexShrink: 1, gap: 6 },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  texts: { flex: 1, gap: 2 },
  greyRing: {
    ...layout.center,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 5,
    borderColor: black_400,
  },
  star: { ...layout.center, width: 40, height: 40, borderRadius: 20, backgroundColor: black_400 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: yellow,
  },
});
