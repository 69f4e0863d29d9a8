/*
 * Runs two timings side by side from one effect: one moves the animation through its frames, the
 * other fades the whole layer out at the end. Touches pass through, and screen readers skip it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { layout } from '@/theme/layout';
import celebrationAnimation from '../../../assets/animations/celebration.json';

const PLAYS_MS = 3000;
const FADES_MS = 300;

/** Plays once over a page that can be used meanwhile. */
export function CelebrationAnimation() {
  // Kept in state so that a new render goes on with the same values.
  const [progress] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const options = { useNativeDriver: true, isInteraction: false };
    // The fade waits 3000 - 300 = 2700 ms, so both timings end together at 3000 ms.
    const play = Animated.parallel([
      Animated.timing(progress, { ...options, toValue: 1, duration: PLAYS_MS, easing: Easing.linear }),
      Animated.timing(opacity, {
        ...options,
        toValue: 0,
        duration: FADES_MS,
        delay: PLAYS_MS - FADES_MS,
      }),
    ]);
    play.start();
    return () => play.stop();
  }, []);

  return (
    <Animated.View aria-hidden pointerEvents="none" style={[layout.absolute, { opacity }]}>
      <VectorAnimation
        source={celebrationAnimation}
        progress={progress}
        resizeMode="cover"
        style={layout.absolute}
      />
    </Animated.View>
  );
}
