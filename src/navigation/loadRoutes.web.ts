import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { delay } from '@/utils/dates';
import { whenIdle } from '@/utils/whenIdle';
import { firstRoutes } from './firstRoutes';
import type { Route } from './routes';

type AllRoutes = typeof import('./allRoutes');

/** A developer's slip takes longer to mend than a line, and each try is told in the terminal. */
const RETRY_AFTER_MS = __DEV__ ? 5000 : 1000;

let loading: Promise<AllRoutes> | undefined;
let loaded: AllRoutes | undefined;

async function fetchAllRoutes(hasFailed = false): Promise<AllRoutes> {
  try {
    loaded = await import('./allRoutes');
    // The developer's error window would stay.
    if (__DEV__ && hasFailed) window.location.reload();
    return loaded;
  } catch (error) {
    logError(error, { fileName: 'loadRoutes', functionName: 'fetchAllRoutes' });
    // Opens the developer's error window.
    if (__DEV__) reportError(error);
    await delay(RETRY_AFTER_MS);
    return fetchAllRoutes(true);
  }
}

/** A browser reads a whole script before it runs any of it, so the code of all screens stands in one of its own. */
export function loadAllRoutes(): Promise<AllRoutes> {
  loading ??= fetchAllRoutes();
  return loading;
}

/** The first ones at once, and the others, unless they are there, as soon as the first screen has been drawn. */
export function useMainRoutes(): { routes: Route[]; areAll: boolean } {
  const [all, setAll] = useState(loaded);
  const areAll = !!all;

  useEffect(() => {
    if (!areAll) return whenIdle(() => void loadAllRoutes().then(setAll));
  }, [areAll]);

  return { routes: all?.mainRoutes ?? firstRoutes, areAll };
}
