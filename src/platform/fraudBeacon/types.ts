export interface FraudBeacon {
  /** False when the build has no beacon; every other call is then skipped. */
  isAvailable(): boolean;
  start(shop: string, session: string, debug: boolean): void;
  getCookie(onCookie: (cookie: string) => void, onFailure: (error: unknown) => void): void;
  logRequest(path: string): void;
}
