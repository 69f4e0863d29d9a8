import * as ExpoSecureStore from 'expo-secure-store';
import type { SecureEntry, SecureStore } from './types';

const NAME = 'entry';

/** Readable after the first unlock, so that a push can wake the app; never copied to another phone. */
function options(service: string): ExpoSecureStore.SecureStoreOptions {
  return {
    keychainService: service,
    keychainAccessible: ExpoSecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  };
}

export const secureStore: SecureStore = {
  async get(service) {
    const entry = await ExpoSecureStore.getItemAsync(NAME, options(service));
    return entry === null ? null : (JSON.parse(entry) as SecureEntry);
  },
  set: (service, username, password) =>
    ExpoSecureStore.setItemAsync(NAME, JSON.stringify({ username, password }), options(service)),
  remove: (service) => ExpoSecureStore.deleteItemAsync(NAME, options(service)),
};
