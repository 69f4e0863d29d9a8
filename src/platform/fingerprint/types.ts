export interface Fingerprint {
  /** Nothing where no service is set. */
  collect(): Promise<unknown>;
}
