import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { GradientView } from './GradientView';

const { gray_100, gray_200, gray_300 } = colors.quarla.gradient;
const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 }, locations: [0, 1] };

/**
 * The shimmer that stands in for content while it loads. Its middle colour sweeps from 20% to 80% of the width
 * and back. Two gradients that meet at that colour are stretched, which costs no repaint and needs no script.
 */
export function PlaceholderGraidnet({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  const sweep = useSharedValue(0);
  useEffect(() => {
    sweep.value = withRepeat(
      withSequence(
        withTiming(1, { duration: 600, easing: Easing.in(Easing.exp) }),
        withTiming(0, { duration: 600, easing: Easing.out(Easing.ease) }),
      ),
      -1,
    );
    return () => cancelAnimation(sweep);
  }, [sweep]);
  const before = useAnimatedStyle(() => ({ transform: [{ scaleX: 0.2 + 0.6 * sweep.value }] }));
  const after = useAnimatedStyle(() => ({ transform: [{ scaleX: 0.8 - 0.6 * sweep.value }] }));
  return (
    <View style={[styles.box, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.fromLeft, before]}>
        <GradientView {...across} colors={[gray_100, gray_200]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.fromRight, after]}>
        <GradientView {...across} colors={[gray_200, gray_300]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The middle colour lies behind both halves, so that no seam shows where they meet.
  box: { opacity: 0.25, overflow: 'hidden', backgroundColor: gray_200 },
  fromLeft: { transformOrigin: 'left' },
  fromRight: { transformOrigin: 'right' },
});
