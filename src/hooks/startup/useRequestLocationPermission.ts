/*
 * Listens on the event bus for requests for the location permission and passes them on to the
 * permission hook, unless the store already has the permission as granted.
 */
import { EventName, getStreamForEvent } from '@/api/eventBus';
import { store } from '@/store/store';
import { useObservable } from '../generic/useObservable';
import { RESULTS, usePermissions } from '../permissions/usePermissions';

/**
 * Created once outside the hook, so every render observes the same stream.
 */
const requests = getStreamForEvent(EventName.REQUEST_LOCATION_PERMISSION);

/** An in-app message may ask for the location. */
export function useRequestLocationPermission(): void {
  const { requestLocationPermission } = usePermissions();
  useObservable(requests, () => {
    if (store.getState().privacy.locationPermission !== RESULTS.GRANTED) void requestLocationPermission();
  });
}
