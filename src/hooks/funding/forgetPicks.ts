import { setFundingSource } from '@/store/actions';
import { availableTransactionTypes } from '@/store/records/funding';
import type { PreferredPaymentMethods } from '@/store/slices/payment';
import { store } from '@/store/store';

/** A source that is gone pays for nothing any more, and is preferred for nothing. */
export function forgetPicks(id: string): void {
  for (const type of availableTransactionTypes) {
    const { selectedFundingSource } = store.getState().payment.fundingSources[type];
    if (selectedFundingSource?.id === id) store.dispatch(setFundingSource(null, type));
  }
  const roles = Object.entries(store.getState().payment.preferredPaymentMethods);
  if (!roles.some(([, method]) => method.id === id)) return;
  const preferredPaymentMethods = Object.fromEntries(
    roles.map(([role, method]) => [role, method.id === id ? {} : method]),
  ) as unknown as PreferredPaymentMethods;
  store.dispatch({ type: 'UPDATE_PAYMENT_ACCOUNTS', preferredPaymentMethods });
}
