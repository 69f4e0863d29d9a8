import { type ColorValue, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useInsets } from '../modals/insets';

interface ClockGroundProps {
  offset: SharedValue<number>;
  color: ColorValue;
}

/** What the clock and the battery stand on as soon as the page has scrolled: it passes beneath them, not through them. */
export function ClockGround({ offset, color }: ClockGroundProps) {
  const { top } = useInsets();
  const motion = useAnimatedStyle(() => ({ opacity: offset.get() > 0 ? 1 : 0 }));
  return <Animated.View style={[styles.ground, { height: top, backgroundColor: color }, motion]} />;
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
