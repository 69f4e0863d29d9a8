import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewProps } from 'react-native';

const listeners = new Set<() => void>();

/** For the app's root: hears every touch, in windows above it too, and leaves it to whom it is meant for. */
export const touchWatch: ViewProps = {
  onStartShouldSetResponderCapture: () => {
    for (const listener of listeners) listener();
    return false;
  },
};

/** Tells of every touch outside the view that gets the answered properties. */
export function useTouchElsewhere(onTouch: () => void) {
  const isInside = useRef(false);
  const report = useEffectEvent(onTouch);

  useEffect(() => {
    // The root hears of a touch before the view does.
    const hear = () => {
      isInside.current = false;
      queueMicrotask(() => {
        if (!isInside.current) report();
      });
    };
    listeners.add(hear);
    return () => void listeners.delete(hear);
  }, []);

  return {
    onStartShouldSetResponderCapture: () => {
      isInside.current = true;
      return false;
    },
  } satisfies ViewProps;
}
