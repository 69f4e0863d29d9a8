import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { system } from '@/platform/system';
import { useFocusEffect } from './navigationHooks';

/** Does something whenever the member comes to the page, or back to the app from another one. */
export function useOnReturn(work: () => unknown): void {
  const latest = useRef(work);
  useEffect(() => {
    latest.current = work;
  });
  const run = useEffectEvent(() => void work());

  useFocusEffect(useCallback(() => void latest.current(), []));

  useEffect(() => {
    let wasAway = false;
    return system.onAppState((state) => {
      if (state === 'active' && wasAway) run();
      wasAway = state !== 'active';
    });
  }, []);
}
