import { type ColorValue, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useInsets } from '../modals/insets';

interface ClockGroundProps {
  offset: SharedValue<number>;
  /** Of the coloured head that the page begins with, which the clock can be read on. */
  headHeight: number;
  color: ColorValue;
}

/** What the clock and the battery stand on once the page's head has gone: texts pass beneath them, not through them. */
export function ClockGround({ offset, headHeight, color }: ClockGroundProps) {
  const { top } = useInsets();
  const after = Math.max(0, headHeight - top);
  const motion = useAnimatedStyle(() => ({ opacity: offset.get() > after ? 1 : 0 }));
  return <Animated.View style={[styles.ground, { height: top, backgroundColor: color }, motion]} />;
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
