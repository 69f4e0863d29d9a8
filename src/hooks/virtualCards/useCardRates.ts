import { useState } from 'react';
import type { Merchant } from '@/store/records/merchants';
import { useOnReturn } from '../app/useOnReturn';
import { cardRatesOf, promotionOf } from './cardOffer';
import { getTotalUserCardLinkedOfferPurchaseAmount } from './loadCards';

/**
 * What a one-time card earns this member at a page's merchant. Until it is known what they have spent towards the cap of its
 * promotion, it is what the merchant pays at best.
 */
export function useCardRates(merchant: Merchant | null) {
  const { cardLinkedOfferId, capType } = promotionOf(merchant) ?? {};
  const [spent, setSpent] = useState<number>();

  useOnReturn(async () => {
    if (!cardLinkedOfferId || !capType) return;
    // A failure has been reported, and what is held stays.
    const counted = await getTotalUserCardLinkedOfferPurchaseAmount(cardLinkedOfferId, capType).catch(
      () => undefined,
    );
    if (counted) setSpent(counted.spent);
  });

  return cardRatesOf(merchant, spent);
}
