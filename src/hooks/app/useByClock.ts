import { useEffect, useReducer } from 'react';
import { useSteady } from '../generic/useSteady';
import { useIsInFront } from './useIsInFront';

const MINUTE_MS = 60_000;

/**
 * What a function answers that goes by the clock: "5m", a month's first day, whether a party is on. It is asked whenever the
 * component draws, when the page or the app comes to the front again, and while it is there as often as `wait` says: so many
 * milliseconds, or what a function says is left until the answer may change. Once a minute in any case.
 *
 * A plain call would go on saying what it said first: the React Compiler keeps an answer as long as the arguments stay the same.
 */
export function useByClock<Answer>(
  read: () => Answer,
  wait: number | (() => number | undefined) = MINUTE_MS,
): Answer {
  'use no memo';
  const isInFront = useIsInFront();
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);
  const answer = read();

  const look = useSteady(() => {
    if (read() !== answer) drawAnew();
  });
  const pause = useSteady(() => {
    const left = typeof wait === 'number' ? wait : wait();
    return Math.max(1, Math.min(left ?? MINUTE_MS, MINUTE_MS));
  });
  // After each drawing anew: what has come by then may change sooner than what the wait was for.
  useEffect(() => {
    if (!isInFront) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const rest = () => {
      timer = setTimeout(() => {
        look();
        rest();
      }, pause());
    };
    rest();
    return () => clearTimeout(timer);
  });

  return answer;
}
