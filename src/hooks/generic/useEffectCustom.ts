import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** An effect that can leave out its run after the first drawing. */
export function useEffectCustom(
  { skipInitialRender = false }: { skipInitialRender?: boolean },
  effect: EffectCallback,
  dependencies?: DependencyList,
): void {
  const isFirstRun = useRef(true);
  useEffect(() => {
    const skip = skipInitialRender && isFirstRun.current;
    isFirstRun.current = false;
    return skip ? undefined : effect();
  }, dependencies);
}
