/*
 * Draws one pressable card in either of two looks that share the same block of texts. That block
 * is built once, then `hasGradientBackground` picks the branch: a gradient over the whole card
 * with a dark button, or a panel in the page's own colour with a gradient ring around a white
 * button. The ground is read before the branch and colours the plain look, while the gradient look
 * sets its texts on a light ground of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { Ground, useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { raiseInitials } from '@/utils/text';

export interface AddBannerCardProps {
  title?: string;
  subTitle?: string;
  /**
   * Upper-cased by its style. It stands above the title on the plain card, and as a dark tag over
   * the top edge on the gradient one.
   */
  label?: string;
  onPress?: () => void;
  /**
   * Colours the whole card or only the ring, whichever look is drawn.
   */
  theme?: ThemeChoice;
  /** Fills the card with the theme's gradient; otherwise only the button has a ring of it. */
  hasGradientBackground?: boolean;
  /** The label's and the subtitle's, on the plain card. */
  secondaryTextColor?: string;
  /** In place of the plus, on the plain card. */
  actionIcon?: ReactNode;
}

const { black_100, white } = colors.quarla.functional;

const plus = (color: string) => <icons.navigation.Plus width={12} height={12} color={color} />;

/** Stands at the foot of a list of accounts and invites to add one more. */
export function AddBannerCard({
  title,
  subTitle,
  label,
  onPress,
  theme = 'multi2',
  hasGradientBackground = false,
  secondaryTextColor,
  actionIcon,
}: AddBannerCardProps) {
  // A hook has to run on each render, so this stays above the early return for the gradient. It
  // gives the ground around the card, not the light one set inside.
  const ground = useGround();
  // Only null and undefined fall back to the ground's text colour.
  const secondary = { color: secondaryTextColor ?? ground.text };
  // The label is left out here on a gradient, as that branch draws it as a tag and it would show
  // twice. The `!!` turns an empty string into false, since React Native wants strings inside a
  // Text and not loose in a View.
  const texts = (
    <View style={styles.texts}>
      {!hasGradientBackground && !!label && <Text style={[styles.label, secondary]}>{label}</Text>}
      <Text style={typo.title4}>{raiseInitials(title)}</Text>
      {!!subTitle && <Text style={[typo.p5, !hasGradientBackground && secondary]}>{subTitle}</Text>}
    </View>
  );

  if (hasGradientBackground) {
    // The tag is a sibling of the gradient, not its child: it starts 8 above the top edge, and the
    // card's `overflow: 'hidden'` would cut that part off.
    return (
      <Touchable onPress={onPress}>
        <GradientBackground theme={theme} direction="vertical" style={styles.card}>
          <Ground name="light">{texts}</Ground>
          <CircleButton size="sm" hasBackground backgroundColor={black_100}>
            {plus(white)}
          </CircleButton>
        </GradientBackground>
        {!!label && (
          <View style={styles.tag}>
            <Text style={[styles.label, { color: white }]}>{label}</Text>
          </View>
        )}
      </Touchable>
    );
  }
  // Here the Touchable itself is the card. The disc inside the ring is white on any ground, so the
  // plus is black_100 and not white.
  return (
    <Touchable onPress={onPress} style={[styles.card, { backgroundColor: ground.panel }]}>
      {texts}
      <PaddedGradientBorder
        theme={theme}
        borderThickness={1.5}
        style={styles.ring}
        contentStyle={styles.disc}
        backgroundColor={white}
      >
        <CircleButton size="sm">{actionIcon ?? plus(black_100)}</CircleButton>
      </PaddedGradientBorder>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    paddingVertical: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    borderRadius: 15,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  label: { ...typo.label5, textTransform: 'uppercase' },
  tag: {
    position: 'absolute',
    top: -8,
    left: size.fixed.regular,
    paddingVertical: 3,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: black_100,
  },
  ring: { borderRadius: 100 },
  disc: { borderRadius: 100, overflow: 'hidden' },
});
