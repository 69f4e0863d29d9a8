import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';

export interface ShakeHandle {
  /** Plays when an entry is refused. A second one begins anew. */
  shake: () => void;
}

const SHAKE = [-5, 5, 0, -5, 5, 0];
const STEP_MS = 50;

/** Fills the handle, and answers the style of what shakes. */
export function useShake(ref?: Ref<ShakeHandle>) {
  const [offset] = useState(() => new Animated.Value(0));
  useImperativeHandle(ref, () => ({
    shake: () => {
      const steps = SHAKE.map((toValue) =>
        Animated.timing(offset, { toValue, duration: STEP_MS, useNativeDriver: true }),
      );
      Animated.sequence(steps).start();
    },
  }));
  return { transform: [{ translateX: offset }] };
}
