import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getMerchantsAndOffersRSBatched, useFreshRates } from '@/hooks/merchants/rateBatches';
import { getMaxPrice, purchaseObstacle } from '@/hooks/parties/liveParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { amountsLeft } from './partyCards';

/** What the member can pay at once in a running party, by what its shop has left. */
export function usePartyPrice(party: PurchasePartyRecord) {
  const merchantId = party.merchant_id ?? '';
  const merchant = useSelector(({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId]);
  useEffect(() => {
    if (merchantId) void getMerchantsAndOffersRSBatched([merchantId]);
  }, [merchantId]);
  useFreshRates(merchantId);

  // Until the shop has told what it has, all that the party lists counts.
  const budget = { ...party, denominations: merchant ? amountsLeft(party, merchant) : party.denominations };
  return { price: getMaxPrice(budget), obstacle: purchaseObstacle(budget) };
}
