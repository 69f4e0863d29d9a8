export interface Fingerprint {
  collect(): Promise<unknown>;
}
