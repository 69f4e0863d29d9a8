import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import type { VectorAnimationProps } from '@/platform/vectorAnimation/types';

interface Props extends Omit<VectorAnimationProps, 'progress' | 'loop'> {
  durationMs: number;
  /** Not called when the animation is taken away before its end. */
  onEnd?: () => void;
}

/** Plays an animation a single time, in the given time whatever the file's own clock says. */
export function PlayedOnce({ durationMs, onEnd, ...animation }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const drive = Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      useNativeDriver: true,
      // Work that waits for the member's gestures to end need not wait for this.
      isInteraction: false,
    });
    drive.start(({ finished }) => {
      if (finished) end();
    });
    return () => drive.stop();
  }, [progress, durationMs]);

  return <VectorAnimation {...animation} progress={progress} />;
}
