/*
 * Puts the member's position into the store, either by one reading or by a watch that reports
 * until the component goes. `initLocation` may ask for permission and then calls `startWatch`,
 * whose record in the ref tells whether a watch is starting, running or failed. The flag
 * `watchingLocation` in the store turns true only with a position, and false on a failure or at
 * the end.
 */
import { useEffect, useRef } from 'react';
import { logError } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { deviceInfo } from '@/platform/deviceInfo';
import { geolocation } from '@/platform/geolocation';
import type { Coordinates } from '@/platform/geolocation/types';
import { permissions } from '@/platform/permissions';
import { store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { useIsThere } from '../generic/useIsThere';
import { usePermissions } from '../permissions/usePermissions';

const isIos = () => deviceInfo.os === 'ios';

function storePosition({ longitude, latitude }: Coordinates): void {
  const location = { longitude, latitude };
  // An equal position is not dispatched, so whoever selects from the merchants does not render for
  // nothing.
  if (isSameData(location, store.getState().merchants.location)) return;
  store.dispatch({ type: 'SET_LOCATION', location });
}

function setWatching(watchingLocation: boolean): void {
  if (store.getState().privacy.watchingLocation === watchingLocation) return;
  store.dispatch({ type: 'SET_LOCATION_WATCHING', watchingLocation });
}

/** Reads the position once, in the background. */
async function setCurrentLocation(): Promise<void> {
  // Only checks and never prompts. On iOS nothing less than the permanent permission will do.
  const state = await permissions.check(isIos() ? 'ios.locationAlways' : 'android.fineLocation');
  if (state !== 'granted') return;
  // Not awaited: the caller goes on before the position is there. One up to 10 minutes old will
  // do, and the attempt ends after 1 minute.
  geolocation
    .position({ highAccuracy: false, maximumAgeMs: 600_000, timeoutMs: 60_000 })
    .then(storePosition, (error) => logError(`reset location error: ${failureJson(error)}`));
}

interface Watch {
  stop(): void;
  hasFailed?: boolean;
}

/** Follows the member's larger moves for as long as the component is there. */
export function useLocation() {
  const { requestLocationPermission } = usePermissions();
  const isThere = useIsThere();
  const watch = useRef<Watch>(undefined);

  useEffect(
    () => () => {
      // A component without a watch leaves the flag alone, as it may belong to another component's
      // watch.
      if (!watch.current) return;
      setWatching(false);
      watch.current.stop();
      watch.current = undefined;
    },
    [],
  );

  async function startWatch(): Promise<void> {
    // One that waits for its first position counts. One that has failed makes room.
    if (watch.current && !watch.current.hasFailed) return;
    watch.current?.stop();
    // Held in the ref before the first wait, so that a second call meanwhile finds it and returns.
    // Its `stop` does nothing until the real watch exists.
    const started: Watch = { stop: () => {} };
    watch.current = started;
    const state = await permissions.check(isIos() ? 'ios.locationWhenInUse' : 'android.coarseLocation');
    // The page may have closed meanwhile, and nobody would ever end the watch.
    if (watch.current !== started) return;
    if (state !== 'granted' && state !== 'limited') {
      // Makes room, so that a later call can try again once permission is given.
      watch.current = undefined;
      return;
    }
    started.stop = geolocation.watch(
      { distanceFilterMetres: 400, highAccuracy: true },
      (position) => {
        started.hasFailed = false;
        storePosition(position);
        setWatching(true);
      },
      (error) => {
        // The watch is not stopped here: a later position clears the mark, and otherwise the next
        // `startWatch` ends it.
        started.hasFailed = true;
        logError(`init location error: ${failureJson(error)}`);
        setWatching(false);
      },
    );
  }

  /** Asks for the permission only when told to. */
  async function initLocation(asksPermission = false): Promise<void> {
    if (asksPermission && store.getState().privacy.locationPermission !== 'granted') {
      await requestLocationPermission();
    }
    // The flag is shared through the store, so a watch that already reports for another component
    // is enough.
    if (isThere() && !store.getState().privacy.watchingLocation) await startWatch();
  }

  return { initLocation, setCurrentLocation };
}
