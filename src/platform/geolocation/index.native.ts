import * as Location from 'expo-location';
import type { Coordinates, Geolocation } from './types';

const plain = ({ coords }: Location.LocationObject): Coordinates => ({
  longitude: coords.longitude,
  latitude: coords.latitude,
});

function failAfter(timeoutMs: number): { failure: Promise<never>; cancel(): void } {
  let timer: ReturnType<typeof setTimeout>;
  const failure = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time.')), timeoutMs);
  });
  return { failure, cancel: () => clearTimeout(timer) };
}

export const geolocation: Geolocation = {
  async position({ highAccuracy, maximumAgeMs, timeoutMs }) {
    const limit = failAfter(timeoutMs);
    const find = async () => {
      const recent =
        maximumAgeMs > 0 ? await Location.getLastKnownPositionAsync({ maxAge: maximumAgeMs }) : null;
      if (recent) return recent;
      return Location.getCurrentPositionAsync({
        accuracy: highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
        mayShowUserSettingsDialog: false,
      });
    };
    try {
      return plain(await Promise.race([find(), limit.failure]));
    } finally {
      limit.cancel();
    }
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
      if (ended) stop();
    }, onFailure);
    return () => {
      ended = true;
      stop();
    };
  },
};
