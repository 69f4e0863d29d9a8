import { useEffect, useState } from 'react';

/** Counts down to 0, once a second. The wait before another code may be asked for; `restart(0)` ends it. */
export function useSecondsLeft(from: number) {
  const [secondsLeft, setSecondsLeft] = useState(from);

  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return { secondsLeft, restart: (seconds = from) => setSecondsLeft(seconds) };
}
