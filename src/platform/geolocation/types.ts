export interface Coordinates {
  longitude: number;
  latitude: number;
}

/** Never asks for permission. */
export interface Geolocation {
  position(options: { highAccuracy: boolean; maximumAgeMs: number; timeoutMs: number }): Promise<Coordinates>;
  /** Reports a new position after each move of at least the given distance. Returns the way to stop. */
  watch(options: { distanceFilterMetres: number }, handler: (position: Coordinates) => void): () => void;
}
