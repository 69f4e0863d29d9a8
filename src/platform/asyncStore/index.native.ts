/*
 * Keeps values in an encrypted MMKV store, opened at first use through one promise that
 * simultaneous calls share.
 */
import type { MMKV } from 'react-native-mmkv';
import { openEncrypted } from '../syncStore/encryptedStorage';
import type { AsyncStore } from './types';

let storage: Promise<MMKV> | undefined;

async function open(): Promise<MMKV> {
  storage ??= openEncrypted('zelto-async');
  try {
    return await storage;
  } catch (error) {
    // A kept rejection would make every later call fail as well.
    storage = undefined;
    throw error;
  }
}

export const asyncStore: AsyncStore = {
  get: async (key) => (await open()).getString(key) ?? null,
  set: async (key, value) => (await open()).set(key, value),
  async remove(key) {
    (await open()).remove(key);
  },
};
