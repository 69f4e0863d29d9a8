import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking, Platform } from 'react-native';
import { storePage } from '../services/storePage';
import type { StoreRating } from './types';

async function openStore() {
  const page = storePage();
  if (!page) throw new Error('EXPO_PUBLIC_APP_STORE_ID is not set.');
  await Linking.openURL(Platform.OS === 'ios' ? `${page}?action=write-review` : page);
}

export const storeRating: StoreRating = {
  async rate({ openStoreOnFailure }) {
    try {
      if (await isAvailableAsync()) await requestReview();
      else if (openStoreOnFailure) await openStore();
      else return { success: false, error: 'This phone has no rating sheet.' };
      return { success: true };
    } catch (error) {
      return { success: false, error: String(error) };
    }
  },
};
