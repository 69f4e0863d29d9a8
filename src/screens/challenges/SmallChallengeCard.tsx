/*
 * Draws one challenge as a compact card that can be pressed: a coloured top with the picture and
 * its marks, and below it the label, title, description and progress. The challenge's flags are
 * first reduced to two answers, whether everything is done and whether the card is at rest, and
 * the parts choose by these what they show. At rest the ground is paled and the footer is left
 * out. Otherwise the footer holds a row of check circles when all is done, or else one progress
 * bar for each milestone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { maximizeImages } from '@/components/images/maximize';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { useByClock } from '@/hooks/app/useByClock';
import type { SmallCardChallengeData } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { formatMomentDate } from '@/utils/dates';

const { black_100, black_150, black_400, black_500, white } = colors.quarla.functional;

export interface SmallChallengeCardProps {
  heroImage?: ReactNode;
  /**
   * Only the milestones are required, since the card counts them without a check. A flag that is
   * left out is undefined and works as false.
   */
  challenge: Partial<SmallCardChallengeData> & Pick<SmallCardChallengeData, 'milestones'>;
  width?: number;
  /**
   * Gives way to 'simple5' once the challenge has expired.
   */
  theme?: ThemeChoice;
  onPress?: () => void;
}

/** A challenge in a row of them. */
export function SmallChallengeCard({
  heroImage,
  challenge,
  width = 160,
  theme: ownTheme,
  onPress,
}: SmallChallengeCardProps) {
  const { milestones, label, title, description, isNew, endsAt } = challenge;
  const { isCompleted, isExpired, isLocked, isUpComing } = challenge;
  const theme = isExpired ? 'simple5' : ownTheme;
  // On an empty list every() gives true, so a challenge without milestones would pass as done. The
  // second half prevents that: without milestones isCompleted has to say so. With 2 of 2 complete
  // the card is done even if isCompleted is not set, and with 1 of 2 it is not, even if it is.
  const isAllDone =
    milestones.every(({ isComplete }) => isComplete) && (isCompleted || milestones.length > 0);
  // A card can be at rest and all done at once. It then keeps its sparkles, but shows neither
  // checks nor bars.
  const isResting = isLocked || isUpComing || isExpired;
  // What has ended before its day, or without one, tells no time.
  const expired = useByClock(() =>
    isExpired && endsAt && endsAt.getTime() < Date.now() ? `Expired ${formatMomentDate(endsAt)}` : undefined,
  );
  // Later children lie over earlier ones, so the order is ground, picture, sparkles, corner marks.
  // The sparkles let presses through to the card. The expiry text, when there is one, takes the
  // description's place.
  return (
    <Touchable onPress={onPress} style={[styles.card, { width }]}>
      <View style={styles.top}>
        <GradientBackground theme={theme} style={[StyleSheet.absoluteFill, isResting && styles.pale]} />
        {heroImage}
        {isAllDone && (
          <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
            {sparkles.map(({ side, ...place }) => (
              <View key={side} style={[styles.sparkle, place]}>
                <maximizeImages.CompletedSparklesSmall width={side} height={side} color={white} />
              </View>
            ))}
          </View>
        )}
        <View style={styles.corner}>
          {isNew && !isResting && !isAllDone && <Label presentation="borderless" size="label4" text="NEW" />}
          {isUpComing && <Mark icon="Timer" label="Upcoming" />}
          {isLocked && <Mark icon="Lock" label="Locked" />}
        </View>
      </View>
      <View style={[styles.bottom, !label && styles.unlabelled]}>
        {!!label && (
          <Label
            hasBorder
            theme={theme}
            size="label4"
            presentation={isAllDone ? 'horizontal-gradient' : isExpired ? 'secondary' : 'primary'}
            text={label}
            style={styles.label}
          />
        )}
        <Text center numberOfLines={2} style={typo.title6}>
          {title}
        </Text>
        <Text center style={styles.description}>
          {expired ?? description}
        </Text>
        {!isResting && (
          <View style={styles.footer}>
            {isAllDone ? (
              <Checks count={milestones.length} theme={theme} />
            ) : (
              <Bars {...{ milestones, theme }} />
            )}
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The icon has no text of its own, so the view around it carries the name that a screen reader
 * speaks.
 */
const Mark = ({ icon, label }: { icon: string; label: string }) => (
  <View accessible role="img" aria-label={label}>
    <Label presentation="borderless" size="label4">
      <Icon type="Zelto" name={icon} size={12} color={black_100} />
    </Label>
  </View>
);

type PartProps = Pick<SmallCardChallengeData, 'milestones'> & { theme?: ThemeChoice };

/** One beside the other: they have no id, and keep their places. */
const Bars = ({ milestones, theme }: PartProps) =>
  milestones.map(({ percentComplete }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: see above
    <View key={index} style={styles.bar}>
      <GradientProgressBar
        theme={theme}
        height={5}
        backgroundColor={black_400}
        percent={percentComplete || 0}
      />
    </View>
  ));

/**
 * The diameter. It is 6 more than STEP, so each circle covers a little of the one before.
 */
const CIRCLE = 26;
const STEP = 20;

/**
 * The circles are placed absolutely and give their parent no size, so the width is worked out
 * here: three take 26 + 2 * 20 = 66, one takes 26. Without the check on count, none would still
 * take 26 - 20 = 6.
 */
const Checks = ({ count, theme }: { count: number; theme?: ThemeChoice }) => (
  <View
    accessible
    role="img"
    aria-label="Done"
    style={{ width: count && CIRCLE + (count - 1) * STEP, height: CIRCLE }}
  >
    {Array.from({ length: count }, (_, index) => (
      <GradientBackground
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        key={index}
        theme={theme}
        direction="secondaryGradient"
        style={[styles.check, { left: index * STEP }]}
      >
        <Icon type="Zelto" name="Check" size={10} color={black_100} />
      </GradientBackground>
    ))}
  </View>
);

/**
 * The sparkles below are placed within this height: the lowest starts at 66 and is 28 high, so it
 * ends at 94.
 */
const TOP = 120;

/** Around the picture of what is done. */
const sparkles = [
  { side: 34, top: 10, right: 12 },
  { side: 22, top: 14, left: 18 },
  { side: 18, top: 62, right: 8 },
  { side: 28, top: 66, left: 8 },
];

/**
 * The label is pulled up over the edge by its negative margin; without a label, the padding of
 * unlabelled keeps the title off that edge. The footer's automatic margin pushes it to the bottom
 * when the card is stretched.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: black_500, overflow: 'hidden' },
  top: { ...layout.center, height: TOP },
  pale: { opacity: 0.5 },
  sparkle: { position: 'absolute' },
  corner: { position: 'absolute', top: size.fixed.extraSmall, left: size.fixed.extraSmall },
  bottom: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: size.fixed.extraSmall,
    paddingBottom: size.fixed.small,
  },
  unlabelled: { paddingTop: size.fixed.small },
  // Across the edge of the coloured part.
  label: { marginTop: -13 },
  description: { ...typo.cardBody4, color: black_150 },
  footer: {
    ...layout.row.init,
    justifyContent: 'center',
    alignSelf: 'stretch',
    gap: 4,
    marginTop: 'auto',
    paddingTop: size.fixed.extraSmall,
  },
  bar: { flex: 1 },
  check: {
    ...layout.center,
    position: 'absolute',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: black_500,
    overflow: 'hidden',
  },
});
