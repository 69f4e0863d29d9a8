import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { delay } from '@/utils/dates';
import { whenIdle } from '@/utils/whenIdle';
import { firstRoutes } from './firstRoutes';
import type { Route } from './routes';

type AllRoutes = typeof import('./allRoutes');

const RETRY_AFTER_MS = 1000;

let loading: Promise<AllRoutes> | undefined;
let loaded: AllRoutes | undefined;

async function fetchAllRoutes(): Promise<AllRoutes> {
  try {
    loaded = await import('./allRoutes');
    return loaded;
  } catch (error) {
    logError(error, { fileName: 'loadRoutes', functionName: 'fetchAllRoutes' });
    await delay(RETRY_AFTER_MS);
    return fetchAllRoutes();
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
