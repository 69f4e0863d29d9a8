/*
 * Runs the native rating code against a sheet that is available but fails on request, and checks
 * that only `openStoreOnFailure` leads on to the store.
 */
import { Linking, Platform } from 'react-native';
import type { StoreRating } from './types';

jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  // As where the store's app is too old, or has nobody signed in.
  requestReview: () => Promise.reject(new Error('Android ReviewManager task was not successful')),
}));

test('a rating sheet that does not open leads to the store, where the member has asked for it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Named with its `.native` ending, so that this version is loaded and not the browser's.
  const { storeRating }: { storeRating: StoreRating } = jest.requireActual('./index.native');
  // Keeps the test from opening a real address, and counts the attempts.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  expect(await storeRating.rate({ openStoreOnFailure: false })).toMatchObject({ success: false });
  expect(open).not.toHaveBeenCalled();
  expect(await storeRating.rate({ openStoreOnFailure: true })).toEqual({ success: true });
  expect(open).toHaveBeenCalledTimes(1);
});
