import { useState } from 'react';
import { endAfter } from '@/utils/endAfter';

/** Whether some of the work that goes through `run` is still going on. */
export function useRunning() {
  const [count, setCount] = useState(0);

  function run<Answer>(work: () => Promise<Answer>): Promise<Answer> {
    setCount((running) => running + 1);
    return endAfter(work, () => setCount((running) => running - 1));
  }

  return [count > 0, run] as const;
}
