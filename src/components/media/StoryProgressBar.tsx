import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/theme/colors';

export interface StoryProgressBarProps {
  index: number;
  currentIndex: number;
  /** 0 for a story to come, 1 for the one on show, 2 for one already seen. */
  active: 0 | 1 | 2;
  isLoaded: boolean;
  duration: number;
  next: () => void;
}

const START_DELAY_MS = 100;

/** The bar's run is the clock of its story: when it is full, the next story comes. */
export function StoryProgressBar({ active, isLoaded, duration, next }: StoryProgressBarProps) {
  const filled = useSharedValue(0);

  // The end may have been reported just before a tap: by now another bar may be running.
  const finish = useEffectEvent(() => {
    if (active === 1 && isLoaded) next();
  });
  const reportEnd = () => finish();

  useEffect(() => {
    if (active !== 1 || !isLoaded) {
      filled.set(active === 2 ? 1 : 0);
      return;
    }
    // Not decoration but time: with reduced motion every story would be over at once.
    const run = { duration, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };
    filled.set(
      withDelay(
        START_DELAY_MS,
        withTiming(1, run, (finished) => {
          if (finished) scheduleOnRN(reportEnd);
        }),
        ReduceMotion.Never,
      ),
    );
  }, [active, isLoaded, duration]);

  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: filled.get() }] }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

export { StoryProgressBar as ProgressBar };

const styles = StyleSheet.create({
  track: { flex: 1, height: 3, margin: 2, overflow: 'hidden', backgroundColor: colors.darkGrey },
  fill: { width: '100%', height: 3, transformOrigin: 'left', backgroundColor: colors.white },
});
