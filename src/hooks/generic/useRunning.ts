import { useState } from 'react';

/** Whether some of the work that goes through `run` is still going on. */
export function useRunning() {
  const [count, setCount] = useState(0);

  async function run<Answer>(work: () => Promise<Answer>): Promise<Answer> {
    setCount((running) => running + 1);
    try {
      return await work();
    } finally {
      setCount((running) => running - 1);
    }
  }

  return [count > 0, run] as const;
}
