export interface SecureEntry {
  username: string;
  password: string;
}

/** Secrets in the phone's keychain or keystore. No access control, so a background start can read them. */
export interface SecureStore {
  /** Null when there is no entry. Rejects when the keychain could not be read, which is not the same thing. */
  get(service: string): Promise<SecureEntry | null>;
  set(service: string, username: string, password: string): Promise<void>;
  remove(service: string): Promise<void>;
}
