import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The same function at every drawing, which does what the latest one would. What it is handed to need not be drawn anew
 * whenever something that the function uses has changed, such as an amount that is being typed. For events only.
 */
export function useSteady<Args extends unknown[], Result>(run: (...args: Args) => Result) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  const [steady] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return steady;
}
