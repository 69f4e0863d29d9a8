import { useEffect, useReducer } from 'react';
import { useSteady } from '../generic/useSteady';
import { useIsAppActive } from './useIsAppActive';
import { useIsCovered } from './useIsCovered';

const MINUTE_MS = 60_000;

/**
 * What a function answers that goes by the clock: "5m", a month's first day, whether a party is on. It is asked whenever the
 * component draws, when the page or the app comes to the front again, and every minute while it is there. A plain call would
 * go on saying what it said first: the React Compiler keeps an answer as long as the arguments stay the same.
 */
export function useByClock<Answer>(read: () => Answer, everyMs = MINUTE_MS): Answer {
  'use no memo';
  const isAppActive = useIsAppActive();
  const isCovered = useIsCovered();
  const isInFront = isAppActive && !isCovered;
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const answer = read();

  const look = useSteady(() => {
    if (read() !== answer) drawAnew();
  });
  useEffect(() => {
    if (!isInFront) return undefined;
    const timer = setInterval(look, everyMs);
    return () => clearInterval(timer);
  }, [isInFront, everyMs, look]);

  return answer;
}
