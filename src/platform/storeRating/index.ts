/*
 * Plays the rating sheet by asking for its outcome.
 */
import { askOutcome } from '../standIns/ask';
import type { StoreRating } from './types';

export const storeRating: StoreRating = {
  async rate({ openStoreOnFailure }) {
    const outcome = await askOutcome('storeRating', 'Enjoying Zelto?', 'The store asks for a rating here.');
    // A failure with the fallback allowed still counts as success, as if the store's page had
    // opened.
    if (outcome !== 'fail' || openStoreOnFailure) return { success: true };
    return { success: false, error: 'The rating sheet could not open.' };
  },
};
