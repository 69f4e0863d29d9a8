import { logDebug } from '@/api/logger';
import type { SelectedOffer } from '@/store/slices/giftCard';
import { setGiftCardOffer } from '@/store/slices/giftCard';
import { store } from '@/store/store';

export type OfferKind = 'FIXED' | 'VARIABLE';

export const isVariableKind = (kind: string | null | undefined) =>
  kind === 'VARIABLE' || kind === 'VARIABLENOCENTS';

/** The one offer that a purchase uses. An empty record clears the choice. Pages choose anew with each key of an amount. */
export function setSelectedOffer(offer: SelectedOffer): void {
  if (offer === store.getState().giftCard.selectedGiftCardOffer) return;
  store.dispatch(setGiftCardOffer(offer));
  logDebug(`Set Offer Debug:${JSON.stringify(offer)}`);
}
