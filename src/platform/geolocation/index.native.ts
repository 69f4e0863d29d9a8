/*
 * Reads the phone's position once or keeps watching it, and reduces each answer to longitude and
 * latitude. A watch begins asynchronously, yet its stop function is returned at once.
 */
import * as Location from 'expo-location';
import { inTime } from '../services/inTime';
import type { Coordinates, Geolocation } from './types';

const plain = ({ coords }: Location.LocationObject): Coordinates => ({
  longitude: coords.longitude,
  latitude: coords.latitude,
});

export const geolocation: Geolocation = {
  async position({ highAccuracy, maximumAgeMs, timeoutMs }) {
    const find = async () => {
      // A known position that is recent enough spares a new measurement; a maximum age of 0 skips
      // the lookup.
      const recent =
        maximumAgeMs > 0 ? await Location.getLastKnownPositionAsync({ maxAge: maximumAgeMs }) : null;
      if (recent) return recent;
      return Location.getCurrentPositionAsync({
        accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
        mayShowUserSettingsDialog: false,
      });
    };
    // The time limit covers the lookup and the measurement together, not each of them.
    return plain(await inTime(find(), timeoutMs, 'No position in time.'));
  },
  watch({ distanceFilterMetres, highAccuracy }, onMove, onFailure) {
    let ended = false;
    let stop = () => {};
    Location.watchPositionAsync(
      {
        accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
        distanceInterval: distanceFilterMetres,
        mayShowUserSettingsDialog: false,
      },
      (position) => onMove(plain(position)),
      onFailure,
    ).then((subscription) => {
      stop = () => subscription.remove();
      // The caller may have stopped before the subscription arrived, when `stop` still did
      // nothing. Without this check the late subscription would go on reporting with nobody able
      // to remove it.
      if (ended) stop();
    }, onFailure);
    return () => {
      ended = true;
      stop();
    };
  },
};
