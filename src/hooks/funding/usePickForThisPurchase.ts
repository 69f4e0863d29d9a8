import { useEffect } from 'react';
import { TransactionType } from '@/constants/appEnums';
import { setFundingSource } from '@/store/actions';
import { store } from '@/store/store';

/** What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. */
export function usePickForThisPurchase(): void {
  useEffect(() => () => void store.dispatch(setFundingSource(null, TransactionType.GIFT_CARD)), []);
}
