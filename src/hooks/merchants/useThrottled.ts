import { useRef } from 'react';

const WINDOW_MS = 3000;

/**
 * Runs at most once in three seconds: a double tap opens one page. A call that comes too early does nothing and gets
 * the result of the one before.
 */
export function useThrottled<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const last = useRef<{ at: number; result: Result }>(undefined);
  return (...args: Args): Result => {
    if (!last.current || Date.now() - last.current.at >= WINDOW_MS) {
      last.current = { at: Date.now(), result: run(...args) };
    }
    return last.current.result;
  };
}
