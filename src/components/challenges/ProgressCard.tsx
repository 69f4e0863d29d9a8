import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { pushRoute } from '@/hooks/app/pushRoute';
import type { EarnBadge, MilestoneAction } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { useResolvedTheme } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { CircleButton } from '../buttons/CircleButton';
import { GradientBorderView } from '../gradients/GradientBorderView';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { GradientProgressBar } from '../progress/GradientProgressBar';
import { EarnLabel } from './EarnLabel';
import { MilestoneIcon } from './MilestoneIcon';

const { black_200, black_400, black_500 } = colors.quarla.functional;

export interface ProgressCardProps {
  /** A gradient theme's name. */
  theme?: string;
  title?: string | null;
  instructions?: string | null;
  /** In per cent. */
  progress?: number;
  /** Of a step of the account set-up: it has a mark before its text. */
  leftLabel?: boolean;
  topRightLabel?: EarnBadge | false;
  rightLabel?: EarnBadge | false;
  isSlider?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  isHomePage?: boolean;
  isCompleted?: boolean;
  isExpired?: boolean;
  shouldShowProgressBar?: boolean;
  isDisabled?: boolean;
  milestoneId?: string;
  /** A key of `challenges.list`. */
  userChallengeId?: string;
  action?: MilestoneAction;
  payoutOnMilestoneComplete?: boolean;
  reward?: number | null;
  /** It belongs to the account set-up. */
  isRegistrationChallenge?: boolean;
  hasRightChevron?: boolean;
  onPress?: () => void;
}

/** A milestone, or a whole challenge, with what it pays and how far it is. */
export function ProgressCard({
  theme,
  title,
  instructions,
  progress,
  leftLabel,
  topRightLabel,
  rightLabel,
  isSlider = false,
  isFirst = false,
  isLast = false,
  isHomePage = false,
  isCompleted = false,
  isExpired = false,
  shouldShowProgressBar = true,
  isDisabled = false,
  milestoneId,
  userChallengeId,
  action,
  payoutOnMilestoneComplete = false,
  reward,
  isRegistrationChallenge = false,
  hasRightChevron = false,
  onPress,
}: ProgressCardProps) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();

  function pressOf(): (() => void) | undefined {
    if (isDisabled) return undefined;
    if (isRegistrationChallenge) {
      return action ? () => pushRoute(navigation, action.navigateTo, action.params) : onPress;
    }
    if (!milestoneId || !userChallengeId) return onPress;
    return () => pushRoute(navigation, 'MilestoneDetail', { milestoneId, userChallengeId });
  }

  const hasReward = (reward ?? 0) > 0;
  const rewardProps = {
    theme,
    isExpired,
    isMarked: isCompleted && (!payoutOnMilestoneComplete || !hasReward),
    isShown: isSlider || (hasReward && payoutOnMilestoneComplete),
  };
  const showsInstructions = !(isRegistrationChallenge && isCompleted);
  const showsLeftLabel = !!leftLabel && isRegistrationChallenge && showsInstructions;
  const showsBar = shouldShowProgressBar && !showsLeftLabel;
  const margins = {
    marginLeft: isHomePage ? 0 : isSlider && !isFirst ? size.fixed.extraSmall : size.fixed.regular,
    marginRight: isSlider && !isLast ? 0 : size.fixed.regular,
  };

  return (
    <Touchable
      keepsTouches={!isSlider}
      activeOpacity={isSlider ? 0.7 : 0.2}
      onPress={pressOf()}
      style={[margins, { width: isHomePage ? 243 : isSlider ? width - 80 : undefined }]}
    >
      <Frame theme={theme} isCompleted={isCompleted}>
        {showsLeftLabel && <MilestoneIcon />}
        <View style={styles.middle}>
          {!!title && !!instructions && (
            <View style={styles.row}>
              <View style={styles.texts}>
                <Text numberOfLines={1} style={isRegistrationChallenge ? typo.title5 : typo.title4}>
                  {title}
                </Text>
                {showsInstructions && (
                  <Text style={[typo.cardBody4, (!showsBar || isRegistrationChallenge) && styles.muted]}>
                    {instructions}
                  </Text>
                )}
              </View>
              {hasRightChevron && (
                <CircleButton size="sm" backgroundColor={black_400}>
                  <Icon type="Zelto" name="ChevronRight" size={12} />
                </CircleButton>
              )}
              {!isRegistrationChallenge && <Reward badge={topRightLabel} {...rewardProps} />}
            </View>
          )}
          {showsBar && (
            <GradientProgressBar
              theme={theme}
              percent={progress}
              progressColor={isExpired && black_200}
              backgroundColor={black_400}
            />
          )}
        </View>
        {!isRegistrationChallenge && <Reward badge={rightLabel} {...rewardProps} />}
      </Frame>
    </Touchable>
  );
}

function Frame({
  theme,
  isCompleted,
  children,
}: Pick<ProgressCardProps, 'theme' | 'isCompleted'> & { children: React.ReactNode }) {
  const { secondaryGradient } = useResolvedTheme(theme, 'dual1');
  if (!isCompleted) return <View style={styles.card}>{children}</View>;
  return (
    <GradientBorderView gradientProps={secondaryGradient} style={[styles.card, styles.framed]}>
      {children}
    </GradientBorderView>
  );
}

interface RewardProps extends Pick<ProgressCardProps, 'theme' | 'isExpired'> {
  badge?: EarnBadge | false;
  /** What is done without a reward of its own gets a check mark. */
  isMarked: boolean;
  isShown: boolean;
}

function Reward({ badge, theme, isExpired, isMarked, isShown }: RewardProps) {
  if (!badge) return null;
  if (!isMarked) return isShown && <EarnLabel {...badge} />;
  const ground = isExpired ? { backgroundColor: black_200 } : { theme };
  return (
    <CircleButton size="sm" accessibilityLabel="Done" {...ground}>
      <Icon type="Zelto" name="Check" size={12} />
    </CircleButton>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    minHeight: 80,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  framed: { borderWidth: 1.5 },
  middle: { flex: 1, gap: size.fixed.extraSmall },
  row: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  texts: { flex: 1 },
  muted: { color: black_200 },
});
