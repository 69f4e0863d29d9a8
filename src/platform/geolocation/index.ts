import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';
import { standIns } from '../standIns';
import { onSettingsChange } from '../standIns/settings';
import { hasPage } from '../standIns/storage';
import type { Coordinates, Geolocation } from './types';

const EARTH_RADIUS_METRES = 6371000;

/** The browser would ask by itself, which this facility promises not to do. */
async function allowed(ios: Permission, android: Permission) {
  const state = await permissions.check(standIns.get('os') === 'ios' ? ios : android);
  return state === 'granted' || state === 'limited';
}

/**
 * Treats the ground as flat, which serves for short moves, and narrows the longitude by the cosine
 * of the mean latitude. From latitude 0 to 0.001 on one meridian, `dy` is about 0.00001745, which
 * makes about 111 metres.
 */
function distance(from: Coordinates, to: Coordinates) {
  const radians = Math.PI / 180;
  const dx =
    (to.longitude - from.longitude) * radians * Math.cos(((from.latitude + to.latitude) / 2) * radians);
  const dy = (to.latitude - from.latitude) * radians;
  return Math.hypot(dx, dy) * EARTH_RADIUS_METRES;
}

function plain({ coords }: GeolocationPosition): Coordinates {
  return { longitude: coords.longitude, latitude: coords.latitude };
}

export const geolocation: Geolocation = {
  async position({ highAccuracy, maximumAgeMs, timeoutMs }) {
    if (!(await allowed('ios.locationAlways', 'android.fineLocation')))
      throw new Error('The location permission is not granted.');
    const told = standIns.get('position');
    if (told) return told;
    return new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition((position) => resolve(plain(position)), reject, {
        enableHighAccuracy: highAccuracy,
        maximumAge: maximumAgeMs,
        timeout: timeoutMs,
      });
    });
  },
  watch({ distanceFilterMetres, highAccuracy }, onMove, onFailure) {
    let last: Coordinates | undefined;
    const report = (position: Coordinates | null) => {
      // The first position passes because `last` is unset. Later ones are measured from the last
      // one reported, so small steps add up: with a filter of 100 metres and steps of 60 in a
      // straight line, the first step is dropped and the second, at 120, is reported.
      if (!position || (last && distance(last, position) < distanceFilterMetres)) return;
      last = position;
      onMove(position);
    };
    let ended = false;
    const ends = [onSettingsChange(() => report(standIns.get('position')))];
    allowed('ios.locationWhenInUse', 'android.coarseLocation').then((granted) => {
      // The watch may have been stopped while the permission was looked up. A browser watch begun
      // now would never be cleared, since `ends` has already been run through.
      if (ended) return;
      if (!granted) return onFailure(new Error('The location permission is not granted.'));
      report(standIns.get('position'));
      if (!hasPage) return;
      const id = navigator.geolocation.watchPosition(
        (position) => {
          // A chosen position outranks the browser's, which would otherwise make the reports jump
          // between two places.
          if (!standIns.get('position')) report(plain(position));
        },
        onFailure,
        { enableHighAccuracy: highAccuracy },
      );
      ends.push(() => navigator.geolocation.clearWatch(id));
    });
    return () => {
      ended = true;
      for (const end of ends) end();
    };
  },
};
