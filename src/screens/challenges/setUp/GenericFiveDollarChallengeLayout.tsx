/*
 * Draws the frame that the set-up's steps share: a gradient, a top bar with the way back, clouds,
 * the step's content and its buttons. The order of the elements is also the order of painting. The
 * gradient comes first and lies beneath everything, and the clouds come before the content and the
 * buttons, which are painted over them. The bar stands before the clouds and needs its zIndex to
 * stay on top.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { SetUpStepLabel } from '@/components/challenges/SetUpStepLabel';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { TopNavigation } from '@/components/headers/TopNavigation';
import { challengeImages } from '@/components/images/challenges';
import { colors } from '@/theme/colors';
import type { GradientSpec } from '@/theme/gradients';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';

interface LayoutProps {
  /** Without one the page is opened for something else than the account set-up. */
  stepNumber?: number;
  /**
   * Has no default here: left out, GradientBackground receives undefined. Like customGradient, it
   * has an effect only while withBackground is true.
   */
  theme?: ThemeChoice;
  /** Replaces the theme's gradient field by field. */
  customGradient?: Partial<GradientSpec>;
  /** The step's buttons. */
  bottomContent: ReactNode;
  /** What the step is about. */
  children: ReactNode;
  /**
   * True unless switched off. Neither the outer view nor the safe area has a colour of its own, so
   * without it whatever lies behind the page shows through.
   */
  withBackground?: boolean;
  /**
   * True unless switched off, and independent of withBackground.
   */
  withClouds?: boolean;
}

/** A step of the account set-up. */
export function GenericFiveDollarChallengeLayout({
  stepNumber,
  theme,
  customGradient,
  bottomContent,
  children,
  withBackground = true,
  withClouds = true,
}: LayoutProps) {
  // The step number is tested for truth, so 0 leaves the label out just as undefined does.
  return (
    <View style={styles.page}>
      {withBackground && (
        <GradientBackground theme={theme} customGradient={customGradient} style={StyleSheet.absoluteFill} />
      )}
      <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
        <TopNavigation
          accessoryLeft={<BackButton backgroundColor={colors.white} />}
          accessoryRight={stepNumber ? <SetUpStepLabel step={stepNumber} /> : undefined}
          style={styles.bar}
        />
        {withClouds && <Clouds />}
        <View style={styles.page}>{children}</View>
        <View style={styles.bottom}>{bottomContent}</View>
      </SafeAreaView>
    </View>
  );
}

/** They frame the page. On a small phone its words come that far out, and so lie above them. */
const Clouds = () => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Image source={challengeImages.CloudTopLeft} resizeMode="contain" style={styles.topLeft} />
    <Image source={challengeImages.CloudTopRight} resizeMode="contain" style={styles.topRight} />
    <Image source={challengeImages.CloudBottomLeft} resizeMode="contain" style={styles.bottomLeft} />
    <Image
      source={challengeImages.CloudBottomLeftSmall}
      resizeMode="contain"
      style={styles.bottomLeftSmall}
    />
    <Image source={challengeImages.CloudBottomRight} resizeMode="contain" style={styles.bottomRight} />
  </View>
);

/**
 * Negative offsets push the clouds partly over the edge. The one at the bottom left is 170 wide
 * and begins at -60, so 110 points of its box remain in view.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { zIndex: 1, paddingVertical: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
  bottom: { gap: size.fixed.small, padding: size.fixed.regular },
  topLeft: { position: 'absolute', top: 60, left: -30, width: 110, height: 70 },
  topRight: { position: 'absolute', top: 90, right: -40, width: 130, height: 80 },
  bottomLeft: { position: 'absolute', bottom: 70, left: -60, width: 170, height: 100 },
  bottomLeftSmall: { position: 'absolute', bottom: 10, left: 20, width: 90, height: 50 },
  bottomRight: { position: 'absolute', bottom: 40, right: -60, width: 170, height: 100 },
});
