import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { byItself } from '@/api/byItself';
import { system } from '@/platform/system';
import { useAskAgain } from '../generic/useAskAgain';
import { useSteady } from '../generic/useSteady';
import { useFocusEffect, useNavigation } from './navigationHooks';

const OLD_MS = 5 * 60_000;
const MINUTE_MS = 60_000;

export const isOld = (since: number) =>
  Date.now() - since > OLD_MS || new Date(since).toDateString() !== new Date().toDateString();

const listeners = new Set<() => void>();
let stopWatching: (() => void) | undefined;

/** Tells when the member comes back to the app, and when the day turns in front of them. One clock serves all pages. */
function onReturnOrNewDay(listener: () => void): () => void {
  const tellAll = () => {
    for (const tell of [...listeners]) byItself(tell);
  };
  listeners.add(listener);
  if (!stopWatching) {
    let day = new Date().toDateString();
    // Whoever looks at it while the day turns would read yesterday's "today", and last month's "this month".
    const clock = setInterval(() => {
      const today = new Date().toDateString();
      if (today === day || !system.isActive()) return;
      day = today;
      tellAll();
    }, MINUTE_MS);
    const stopHearing = system.onAppState((state) => {
      if (state === 'active') tellAll();
    });
    stopWatching = () => {
      clearInterval(clock);
      stopHearing();
    };
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

/**
 * Loads again, at most every few minutes and once on each day. The first load is its owner's. One that answers false has brought
 * nothing: it is made up for later.
 */
function useReload(load: () => unknown, isOn: boolean, isInFront: () => boolean) {
  const loadedAt = useRef(0);
  const [isBehind, setIsBehind] = useState(false);
  const reload = useSteady(async () => {
    loadedAt.current = Date.now();
    const hasCome = (await load()) !== false;
    if (!hasCome) loadedAt.current = 0;
    setIsBehind(!hasCome);
  });
  const look = useSteady(() => {
    if (isOn && isInFront() && system.isActive() && isOld(loadedAt.current)) void reload();
  });
  useAskAgain(isBehind, look);
  useEffect(() => {
    loadedAt.current = Date.now();
  }, [isOn]);
  useEffect(() => onReturnOrNewDay(look), [look]);
  return { look, reload };
}

/**
 * Loads again what a page shows of the member's standing or of what is on, when they come back to it after a while or on
 * another day. Phones keep the app for days, and the tabs stay for as long as it runs. Beneath another page and in the
 * background nothing is asked for. Queries of `useQuery` and `usePagedQuery` do so by themselves.
 */
export function useKeepFresh(load: () => unknown, isOn = true): void {
  // What stands in no page is never beneath another one.
  const page = useContext(NavigationContext);
  const { look } = useReload(load, isOn, () => page?.isFocused() !== false);
  useEffect(() => page?.addListener('focus', look), [page, look]);
}

/**
 * The same for a page that loads whenever the member comes to it, since they may have changed on another one what it shows. The
 * first load is among these. Answers what loads at once.
 */
export function useLoadAtVisits(load: () => unknown): () => Promise<void> {
  const page = useNavigation();
  const { reload } = useReload(load, true, page.isFocused);
  useFocusEffect(useCallback(() => void reload(), [reload]));
  return reload;
}

const always = () => true;

/** The same for what the whole app reads, whichever page is in front. */
export function useKeepAppFresh(load: () => unknown): void {
  useReload(load, true, always);
}
