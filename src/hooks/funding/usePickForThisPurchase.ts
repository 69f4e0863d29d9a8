import { useEffect, useLayoutEffect } from 'react';
import { TransactionType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { setFundingSource } from '@/store/actions';
import { store } from '@/store/store';

const forgetPick = () => void store.dispatch(setFundingSource(null, TransactionType.GIFT_CARD));

/** What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. */
export function usePickForThisPurchase(): void {
  useEffect(() => forgetPick, []);
}

/** The same for a shop's page, which may lie over a party: what was picked there pays there. */
export function usePickForThisShop(): void {
  usePickForThisPurchase();
  // Before the page's own parts pick anything.
  useLayoutEffect(() => {
    if (NavigationService.isOpen('Party')) forgetPick();
  }, []);
}
