import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { delay } from '@/utils/dates';
import { whenIdle } from '@/utils/whenIdle';
import { firstRoutes } from './firstRoutes';
import type { Route } from './routes';

type AllRoutes = typeof import('./allRoutes');

const RETRY_AFTER_MS = 1000;

let loading: Promise<AllRoutes> | undefined;

async function fetchAllRoutes(): Promise<AllRoutes> {
  try {
    return await import('./allRoutes');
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

/** The first ones at once, and the others as soon as the first screen has been drawn. */
export function useMainRoutes(): { routes: Route[]; areAll: boolean } {
  const [all, setAll] = useState<Route[]>();

  useEffect(() => {
    const load = () => void loadAllRoutes().then(({ mainRoutes }) => setAll(mainRoutes));
    return whenIdle(load);
  }, []);

  return { routes: all ?? firstRoutes, areAll: !!all };
}
