import { setFundingSource } from '@/store/actions';
import { availableTransactionTypes } from '@/store/records/funding';
import { store } from '@/store/store';

/** A source that is gone pays for nothing any more. */
export function forgetPicks(id: string): void {
  for (const type of availableTransactionTypes) {
    const { selectedFundingSource } = store.getState().payment.fundingSources[type];
    if (selectedFundingSource?.id === id) store.dispatch(setFundingSource(null, type));
  }
}
