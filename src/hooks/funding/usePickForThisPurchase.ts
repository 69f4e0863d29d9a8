import { useEffect, useLayoutEffect, useRef } from 'react';
import { TransactionType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { setDefaultFundingSource, setFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import { useRoute } from '../app/navigationHooks';

const { GIFT_CARD } = TransactionType;

/** Without an id there is no pick any more. Else the page on which it was made finds what can pay by now. */
function pickAgain(id?: string | null): void {
  store.dispatch(setFundingSource(id ? { id } : null, GIFT_CARD));
  if (id) store.dispatch(setDefaultFundingSource(null, GIFT_CARD));
}

/**
 * What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. A party that lies
 * below has its own pick again.
 */
export function usePickForThisPurchase({ isOther = false } = {}): void {
  const own = useRoute().key;
  const below = useRef<{ party: string; pick?: string | null }>(undefined);
  // Before the page's own parts pick anything.
  useLayoutEffect(() => {
    const [party] = NavigationService.upFrom(({ name, key }) => name === 'Party' && key !== own);
    if (!party || NavigationService.keyInFront() !== own) return;
    below.current = { party, pick: store.getState().payment.pickedIds.GIFT_CARD };
    if (isOther) pickAgain();
  }, []);
  useEffect(
    () => () => {
      const { party = '', pick } = below.current ?? {};
      pickAgain(NavigationService.openPages().includes(party) ? pick : undefined);
    },
    [],
  );
}

/** The same for a shop or a party that may lie over another party: what was picked there pays there alone. */
export const usePickForThisShop = () => usePickForThisPurchase({ isOther: true });
