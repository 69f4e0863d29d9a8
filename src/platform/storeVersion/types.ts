export interface StoreVersion {
  /** Null when the store could not tell. */
  hasNewer(installed: string): Promise<boolean | null>;
}
