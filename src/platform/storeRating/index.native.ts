/*
 * Asks for a rating in the in-app sheet and, if the caller allows it, falls back to the store's
 * page. Failures come back as a result with `success: false`, so `rate` does not reject.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { storePage } from '../services/storePage';
import type { StoreRating } from './types';

async function openStore() {
  const page = storePage();
  if (!page) throw new Error('EXPO_PUBLIC_APP_STORE_ID is not set.');
  await Linking.openURL(Platform.OS === 'ios' ? `${page}?action=write-review` : page);
}

/** Android's store may refuse it, also where there is one. */
async function openSheet() {
  if (!(await isAvailableAsync())) throw new Error('This phone has no rating sheet.');
  await requestReview();
}

export const storeRating: StoreRating = {
  async rate({ openStoreOnFailure }) {
    try {
      // Catches a missing sheet and a refused request alike. If the store cannot be opened either,
      // its error goes on to the outer catch.
      await openSheet().catch((error) => {
        if (!openStoreOnFailure) throw error;
        return openStore();
      });
      return { success: true };
    } catch (error) {
      return { success: false, error: String(error) };
    }
  },
};
