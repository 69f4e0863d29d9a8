import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Merchant } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { useAskAgain } from '../generic/useAskAgain';
import { merchantOfOffer } from './cardOffer';
import { getVirtualCardMerchants } from './loadCards';

/**
 * The merchant that the card in view was made for. Its offer limits the card, and none of the pages that lead to one needs to
 * have loaded the offers. Undefined until they have come, null for a card whose offer is over.
 */
export function useCardMerchant() {
  const held = useSelector(({ virtualCards }: RootState) =>
    merchantOfOffer(virtualCards.virtualCardOffers, virtualCards.selectedVirtualCardPurchase?.offerId),
  );
  const [hasCome, setHasCome] = useState<boolean>();
  const load = async () => {
    setHasCome(undefined);
    setHasCome(!!(await getVirtualCardMerchants()));
  };
  useEffect(() => {
    if (!held) void load();
  }, []);
  const hasFailed = hasCome === false;
  useAskAgain(hasFailed, load);

  const merchant: Merchant | null | undefined = held ?? (hasCome ? null : undefined);
  return { merchant, hasFailed, load };
}
