import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type { View, ViewProps } from 'react-native';

/** The page itself hears every touch. */
export const touchWatch: ViewProps = {};

/** Tells of every touch outside the view that gets the answered properties. */
export function useTouchElsewhere(onTouch: () => void) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const report = useEffectEvent(onTouch);

  useEffect(() => {
    const hear = ({ target }: PointerEvent) => {
      if (!(view.current as unknown as Node | null)?.contains(target as Node)) report();
    };
    document.addEventListener('pointerdown', hear, true);
    return () => document.removeEventListener('pointerdown', hear, true);
  }, []);

  return { ref: view };
}
