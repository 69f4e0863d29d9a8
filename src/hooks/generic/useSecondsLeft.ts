import { useEffect, useState } from 'react';

const startWait = (seconds: number) => ({ secondsLeft: seconds, endsAt: Date.now() + seconds * 1000 });

/**
 * Counts down to 0, once a second. The wait before another code may be asked for; `restart(0)` ends it. A phone stops the
 * app's timers while the member reads the message with the code in another app: that time counts as well.
 */
export function useSecondsLeft(from: number) {
  const [{ secondsLeft, endsAt }, setWait] = useState(() => startWait(from));

  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => {
      const byClock = Math.round((endsAt - Date.now()) / 1000);
      setWait({ secondsLeft: Math.max(0, Math.min(secondsLeft - 1, byClock)), endsAt });
    }, 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft, endsAt]);

  return { secondsLeft, restart: (seconds = from) => setWait(startWait(seconds)) };
}
