import { useEffect, useLayoutEffect } from 'react';
import { TransactionType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { setFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import { useRoute } from '../app/navigationHooks';

const forgetPick = () => void store.dispatch(setFundingSource(null, TransactionType.GIFT_CARD));

/** What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. */
export function usePickForThisPurchase(): void {
  useEffect(() => forgetPick, []);
}

/** The same for a shop or a party that may lie over another party: what was picked there pays there. */
export function usePickForThisShop(): void {
  const own = useRoute().key;
  usePickForThisPurchase();
  // Before the page's own parts pick anything.
  useLayoutEffect(() => {
    const parties = NavigationService.upFrom(({ name, key }) => name === 'Party' && key !== own);
    if (parties.length > 0 && NavigationService.keyInFront() === own) forgetPick();
  }, []);
}
