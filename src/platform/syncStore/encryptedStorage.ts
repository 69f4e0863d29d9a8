/*
 * Opens encrypted storages with one random key, which is made at the first need and kept in the
 * phone's secure store.
 */
import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';

const KEY_NAME = 'storage-key';
const KEY_LENGTH = 32;
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

const options: SecureStore.SecureStoreOptions = {
  keychainService: 'ZeltoStorage',
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

let key: Promise<string> | undefined;

async function readKey(): Promise<string> {
  const known = await SecureStore.getItemAsync(KEY_NAME, options);
  if (known) return known;
  // 256 byte values spread evenly over 64 letters, four to each: byte 65 gives index 1, a `B`.
  const fresh = Array.from(getRandomBytes(KEY_LENGTH), (byte) => LETTERS.charAt(byte % 64)).join('');
  await SecureStore.setItemAsync(KEY_NAME, fresh, options);
  return fresh;
}

/** Rejects while the keychain cannot be read; a later call tries again. */
export async function openEncrypted(id: string): Promise<MMKV> {
  // The promise is shared, so that two early callers cannot each make a key and overwrite the
  // other's.
  key ??= readKey();
  try {
    return createMMKV({ id, encryptionKey: await key, encryptionType: 'AES-256' });
  } catch (error) {
    // A kept rejection would fail every later call as well.
    key = undefined;
    throw error;
  }
}
