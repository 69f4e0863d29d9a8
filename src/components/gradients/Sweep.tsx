import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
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
 * The light that runs through a placeholder: its middle colour sweeps from 20% to 80% of the width and back. Two gradients
 * that meet at that colour are stretched, which costs no repaint and needs no script.
 */
export function Sweep() {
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
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.fromLeft, before]}>
        <GradientView {...across} colors={[gray_100, gray_200]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.fromRight, after]}>
        <GradientView {...across} colors={[gray_200, gray_300]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  fromLeft: { transformOrigin: 'left' },
  fromRight: { transformOrigin: 'right' },
});
