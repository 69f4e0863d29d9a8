import { useEffect } from 'react';
import { byItself } from '@/api/byItself';
import { system } from '@/platform/system';
import { useSteady } from '../generic/useSteady';

/** Does something whenever the app comes to the front, whichever page shows. What one page needs it does by `useOnReturn`. */
export function useOnAppReturn(work: () => unknown): void {
  const run = useSteady(() => void work());
  useEffect(
    () =>
      system.onAppState((state) => {
        if (state === 'active') byItself(run);
      }),
    [run],
  );
}
