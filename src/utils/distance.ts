const EARTH_RADIUS_KM = 6371;
const KM_PER_MILE = 1.60934;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance between two places in MILES: the name is older than the unit. */
export function getDistanceFromLatLonInKm(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const haversine =
    Math.sin(radians(lat2 - lat1) / 2) ** 2 +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * Math.sin(radians(lon2 - lon1) / 2) ** 2;
  // Rounding can carry opposite ends of the globe past 1, where the arc sine ends.
  return (2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, Math.sqrt(haversine)))) / KM_PER_MILE;
}
