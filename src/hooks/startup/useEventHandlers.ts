import { useRequestLocationPermission } from './useRequestLocationPermission';

/** Answers what outside services ask of the app, for as long as it runs. */
export function useEventHandlers(): void {
  useRequestLocationPermission();
}
