import { useRef } from 'react';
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
    try {
      await run(work);
    } finally {
      isTaken.current = false;
    }
  }

  return [isRunning, runAlone] as const;
}
