/** Synchronous storage, encrypted with a random key that lies in the keychain. */
export interface SyncStore {
  /** Resolves once the encryption key is there; the root component waits for it before anything reads. */
  ready(): Promise<void>;
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
}
