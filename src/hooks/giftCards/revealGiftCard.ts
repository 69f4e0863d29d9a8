import type { GiftCardAnswer } from '@zelto/backend-constants/giftCardAnswer';
import { patchedFetch } from '@/api/rest';
import { settings } from '@/constants/settings';
import { store } from '@/store/store';

/**
 * Asks once for a card's secrets. The proof of the PIN takes the place of the access token, so this goes out by the plain
 * fetch, and a refusal is final: the page closes, and the next card asks for the PIN again.
 */
export async function revealGiftCard(
  giftCardId: string,
  pinToken = store.getState().pay.pinAuthToken,
): Promise<GiftCardAnswer> {
  const response = await patchedFetch(`${settings.apiHost}/api/v2/user/gift-card/query`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      Authorization: `Bearer ${pinToken ?? ''}`,
      'cache-control': 'no-cache',
    },
    body: JSON.stringify({ zeltoRequest: true, giftCardId }),
  });
  return response.json();
}
