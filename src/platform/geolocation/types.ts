export interface Coordinates {
  longitude: number;
  latitude: number;
}

/** Never asks for permission. */
export interface Geolocation {
  position(options: { highAccuracy: boolean; maximumAgeMs: number; timeoutMs: number }): Promise<Coordinates>;
  /**
   * Reports a new position after each move of at least the given distance, and when it cannot tell one. It may go on
   * after that. Returns the way to stop.
   */
  watch(
    options: { distanceFilterMetres: number; highAccuracy: boolean },
    onMove: (position: Coordinates) => void,
    onFailure: (error: unknown) => void,
  ): () => void;
}
