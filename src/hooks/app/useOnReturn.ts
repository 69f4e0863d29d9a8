import { useEffect } from 'react';
import { system } from '@/platform/system';
import { useSteady } from '../generic/useSteady';
import { useFocusEffect } from './navigationHooks';

/** Does something whenever the member comes to the page, or back to the app from another one. */
export function useOnReturn(work: () => unknown): void {
  const run = useSteady(() => void work());

  useFocusEffect(run);

  useEffect(() => {
    let wasAway = false;
    return system.onAppState((state) => {
      if (state === 'active' && wasAway) run();
      wasAway = state !== 'active';
    });
  }, [run]);
}
