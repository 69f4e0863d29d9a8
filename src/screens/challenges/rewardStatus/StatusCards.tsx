/*
 * Draws the two cards of a member's reward status: the level held now, and the way to the next
 * one. Both take fields of a RewardStatusSummary as props and keep no state. The first card
 * settles on one level name and passes a title and picture to StatusRow. The second asks
 * getSubCardPropertiesForRewardLevel for its wording and pictures, adds a progress bar, and leads
 * to the shop. StatusRow serves both.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { LockedPile } from '@/components/challenges/LockedPile';
import { picturesOf } from '@/components/challenges/rewardLevels';
import { Text } from '@/components/primitives/Text';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { nextYear, type RewardStatusSummary } from '@/hooks/challenges/rewardStatus';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getSubCardPropertiesForRewardLevel } from './nextLevel';

const { black_200, black_400, black_500 } = colors.quarla.functional;

/**
 * Changes the first letter only, so 'gold' becomes 'Gold', while an empty string stays empty.
 */
const withCapital = (level: string) => level.charAt(0).toUpperCase() + level.slice(1);

type CurrentStatusProps = Pick<
  RewardStatusSummary,
  'currentYearRewardLevelName' | 'highestGroupAchievedName' | 'isMaintainingStatus'
>;

/** The status that the member has now. Whoever has none sees nothing of it. */
export function RewardStatusCardWithDropdown({
  currentYearRewardLevelName: yearsLevel,
  highestGroupAchievedName: held,
  isMaintainingStatus,
}: CurrentStatusProps) {
  // Hooks must run in the same order on each render, so this one stands before the early return.
  const year = useByClock(nextYear);
  // The two sources spell "none" differently: lower case for the group, upper case for the year's
  // level. Both have to say none before the card disappears.
  if (held === 'no_status' && yearsLevel === 'NO_STATUS') return null;
  // Someone who maintains a status sees the level of the group, not what this year's spending has
  // reached. With held 'gold', yearsLevel 'silver' and isMaintainingStatus true, the title reads
  // "Current status: Gold".
  const shown = isMaintainingStatus ? held : yearsLevel.toLowerCase();
  // A name other than these two falls back to silver, so picturesOf and the title get one of three
  // known levels.
  const level = ['gold', 'platinum'].includes(shown) ? shown : 'silver';
  return (
    <StatusRow
      title={
        isMaintainingStatus
          ? `Current status: ${withCapital(level)}`
          : `You have ${withCapital(level)} status through ${year}`
      }
      subtitle={isMaintainingStatus ? 'Expires at the end of the year' : undefined}
      picture={picturesOf(level).pile}
    />
  );
}

interface StatusRowProps {
  title: string;
  /**
   * Left out or empty, the line is not drawn at all, so it takes no gap below the title.
   */
  subtitle?: string;
  picture: ImageSourcePropType;
}

const StatusRow = ({ title, subtitle, picture }: StatusRowProps) => (
  <View style={[styles.card, styles.row]}>
    <View style={styles.texts}>
      <Text style={typo.h8}>{title}</Text>
      {!!subtitle && <Text style={styles.muted}>{subtitle}</Text>}
    </View>
    <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

type RewardSubCardProps = Pick<
  RewardStatusSummary,
  | 'milestoneInProgress'
  | 'isMaintainingStatus'
  | 'isMaintainingStatusInProgress'
  | 'currentYearRewardLevelName'
>;

/** What is missing to the next level. After the highest there is none. */
export function RewardSubCard({ milestoneInProgress, ...status }: RewardSubCardProps) {
  // The hooks down to the texts also run for platinum, because the null return may come only after
  // them.
  const navigation = useNavigation();
  const { currentYearRewardLevelName: yearsLevel, isMaintainingStatus } = status;
  const year = useByClock(nextYear);
  // Without a milestone in progress both values are undefined; the card then has no amounts and
  // its bar stays at zero.
  const { target: goal, current } = milestoneInProgress ?? {};
  const { image, coin, spentText, remainingText, howToText } = useByClock(() =>
    getSubCardPropertiesForRewardLevel({ ...status, goal, current }),
  );
  // The null hides the "unlocked" row as well, not just the card for the next level.
  if (yearsLevel === 'platinum') return null;
  return (
    <>
      {isMaintainingStatus && yearsLevel !== 'NO_STATUS' && (
        <StatusRow
          title={`${withCapital(yearsLevel)} status unlocked`}
          subtitle={`for ${year}`}
          picture={coin}
        />
      )}
      <View style={styles.card}>
        <LockedPile picture={image} size={110} />
        <Text center style={typo.title3}>
          {howToText}
        </Text>
        <GradientProgressBar
          theme="dual6"
          height={15}
          backgroundColor={black_400}
          percent={goal && current ? (current / goal) * 100 : 0}
        />
        {!!spentText && (
          <View style={styles.row}>
            <Text style={styles.muted}>{spentText}</Text>
            <Text style={styles.muted}>{remainingText}</Text>
          </View>
        )}
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="gradient-horizontal"
          theme="multi2"
          buttonText="Shop to unlock"
          onPress={() => navigation.navigate('TabPay', { screen: 'Shop' })}
        />
      </View>
    </>
  );
}

/**
 * The row style is used in two ways: over card in StatusRow, and alone to push the spent and
 * remaining amounts to opposite edges.
 */
const styles = StyleSheet.create({
  card: { gap: size.fixed.small, padding: size.fixed.regular, borderRadius: 20, backgroundColor: black_500 },
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  texts: { flex: 1, gap: 4 },
  muted: { ...typo.cardBody3, color: black_200 },
  picture: { width: 60, height: 60 },
});
