import { useEffect, useState } from 'react';
import type { Merchant } from '@/store/records/merchants';
import { cardRatesOf, promotionOf } from './cardOffer';
import { getTotalUserCardLinkedOfferPurchaseAmount } from './loadCards';

/**
 * What a one-time card earns this member at a merchant. Until it is known what they have spent towards the cap of its promotion,
 * it is what the merchant pays at best.
 */
export function useCardRates(merchant: Merchant | null) {
  const { cardLinkedOfferId: id, capType } = promotionOf(merchant) ?? {};
  const [counted, setCounted] = useState<{ id: string; spent?: number }>();

  useEffect(() => {
    if (!id || !capType) return;
    getTotalUserCardLinkedOfferPurchaseAmount(id, capType).then(
      ({ spent }) => setCounted({ id, spent }),
      // It has been reported.
      () => {},
    );
  }, [id, capType]);

  return cardRatesOf(merchant, counted?.id === id ? counted?.spent : 0);
}
