import { useRef } from 'react';
import { endAfter } from '@/utils/endAfter';
import { useRunning } from './useRunning';

/**
 * For work that must not begin again before it is over: until then a call does nothing. It holds from the first tap on, and
 * not only from the next drawing, before which a second one can come.
 */
export function useOneAtATime() {
  const [isRunning, run] = useRunning();
  const isTaken = useRef(false);

  async function runAlone(work: () => Promise<unknown>): Promise<void> {
    if (isTaken.current) return;
    isTaken.current = true;
    await endAfter(
      () => run(work),
      () => {
        isTaken.current = false;
      },
    );
  }

  return [isRunning, runAlone] as const;
}
