import { useEffect, useRef } from 'react';
import { useSteady } from '../generic/useSteady';
import { useByClock } from './useByClock';
import { useOnAppReturn } from './useOnAppReturn';
import { useOnReturn } from './useOnReturn';

const OLD_MS = 5 * 60_000;

export const isOld = (since: number) =>
  Date.now() - since > OLD_MS || new Date(since).toDateString() !== new Date().toDateString();

/** Loads at most every few minutes, and once on each day. The first load is its owner's. */
function useNotTooOften(load: () => unknown): () => void {
  const loadedAt = useRef<number>(undefined);
  useEffect(() => {
    loadedAt.current = Date.now();
  }, []);
  return useSteady(() => {
    if (loadedAt.current === undefined || !isOld(loadedAt.current)) return;
    loadedAt.current = Date.now();
    void load();
  });
}

/**
 * Loads again what a page shows of the member's standing or of what is on, when they come back to it after a while or on
 * another day. Phones keep the app for days, and the tabs stay for as long as it runs.
 */
export function useKeepFresh(load: () => unknown): void {
  const reload = useNotTooOften(load);
  useOnReturn(reload);
  // Whoever looks at it while the day turns would read yesterday's "today", and last month's "this month".
  const day = useByClock(() => new Date().toDateString());
  useEffect(reload, [day]);
}

/** The same for what the whole app reads, whichever page is in front. */
export function useKeepAppFresh(load: () => unknown): void {
  useOnAppReturn(useNotTooOften(load));
}
