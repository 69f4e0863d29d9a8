import { currentSession } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';

import type { Merchant } from '@/store/records/merchants';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { MERCHANT_BY_MERCHANT_ID } from './merchantDocuments';
import { useThrottled } from './useThrottled';

/** Asks the backend anew. Nothing when it does not know the merchant or did not answer. */
async function getMerchantByMerchantId(merchantId?: string | null): Promise<Merchant | undefined> {
  if (!merchantId) return undefined;
  return (await fetchQuery(MERCHANT_BY_MERCHANT_ID, { merchantId }))?.merchantByMerchantId ?? undefined;
}

function select(merchant?: Merchant | null, navigate = true, isChallengeMerchant = false): void {
  store.dispatch(setGiftCardMerchant(merchant ?? {}));
  if (!merchant?.merchantId || !navigate) return;
  void NavigationService.navigate('MerchantDetails', { merchantData: merchant, isChallengeMerchant });
}

/** The page opens at once and is given the merchant when it has come. */
async function fetchAndSelect(merchantId: string, navigate = true): Promise<Merchant | undefined> {
  const session = currentSession();
  if (navigate) {
    store.dispatch(setGiftCardMerchant({ merchantId }));
    void NavigationService.navigate('MerchantDetails', { isLoading: true });
  }
  const merchant = await getMerchantByMerchantId(merchantId);
  if (session !== currentSession()) return undefined;
  if (merchant) select(merchant, navigate);
  else void NavigationService.navigate('MerchantDetails', { merchantData: null });
  return merchant;
}

/** Loads merchants, and chooses one to buy from: its page opens, and purchases read it from the store. */
export const useMerchant = () => ({
  getMerchantByMerchantId,
  selectMerchant: useThrottled(select),
  fetchAndSelectMerchantByMerchantId: useThrottled(fetchAndSelect),
});
