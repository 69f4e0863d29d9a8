import { useEffect } from 'react';
import { system } from '@/platform/system';
import { useSteady } from '../generic/useSteady';

/** What somebody has typed of a card or of their number lies open on its page no longer than this. */
export const LONGEST_ABSENCE_MS = 5 * 60_000;

function onLongAbsence(atLeastMs: number, run: () => void): () => void {
  let leftAt: number | undefined;
  return system.onAppState((state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const away = leftAt === undefined ? 0 : Date.now() - leftAt;
    leftAt = undefined;
    // A clock that was set back does not tell for how long.
    if (away < 0 || away >= atLeastMs) run();
  });
}

/** Does something when the app comes back to the front after at least this time: by then somebody else may hold the phone. */
export function useLongAbsence(atLeastMs: number, work: () => void): void {
  const run = useSteady(work);
  useEffect(() => onLongAbsence(atLeastMs, run), [atLeastMs, run]);
}
