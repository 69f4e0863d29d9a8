/*
 * Stacks the backgrounds of all pages behind the content and cross-fades them as position moves.
 * Each page derives its own opacity from the one shared value, so the layers need no state or
 * timing between them.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import type { MaximizePage } from './maximizePages';

interface BackgroundProps {
  /**
   * The titles serve as keys and so have to differ.
   */
  pages: MaximizePage[];
  /** The page that shows; between two pages a fraction. */
  position: SharedValue<number>;
}

/** The ground of each page, which fades into that of the next one. */
export const AnimatedBackground = ({ pages, position }: BackgroundProps) => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    {pages.map((page, index) => (
      <PageBackground key={page.title} page={page} index={index} position={position} />
    ))}
  </View>
);

interface PageBackgroundProps extends Pick<BackgroundProps, 'position'> {
  page: MaximizePage;
  index: number;
}

function PageBackground({ page: { bgImage, theme }, index, position }: PageBackgroundProps) {
  // Opaque at its own index and gone one page away. At position 1.25, page 1 has 0.75, page 2 has
  // 0.25, and the clamp keeps page 0 at 0 instead of letting it go negative.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [index - 1, index, index + 1], [0, 1, 0], 'clamp'),
  }));
  // Comes after the hook, which has to run on every render. A picture takes precedence over a
  // theme.
  if (!bgImage && !theme) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      {bgImage ? (
        <PictureBackground source={bgImage} style={StyleSheet.absoluteFill} />
      ) : (
        <GradientBackground theme={theme} style={StyleSheet.absoluteFill} />
      )}
    </Animated.View>
  );
}
