import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs once the calls have paused for so long, as the last one asked; never after the component has gone. */
export function useDebounced<Args extends unknown[]>(run: (...args: Args) => void, pauseMs: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useEffectEvent(run);
  const due = useRef<(...args: Args) => void>(undefined);
  useEffect(() => {
    due.current = (...args) => latest(...args);
    return () => clearTimeout(timer.current);
  }, []);
  return (...args: Args): void => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => due.current?.(...args), pauseMs);
  };
}
