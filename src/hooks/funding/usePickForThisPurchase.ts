import { useLayoutEffect, useState } from 'react';
import { ofSession } from '@/api/sessionState';
import { TransactionType } from '@/constants/appEnums';
import { setFundingSource } from '@/store/actions';
import type { FundingSelection, PreferredPaymentMethods } from '@/store/records/funding';
import { setFundingSelection } from '@/store/slices/payment';
import { store } from '@/store/store';
import { useIsFocused } from '../app/navigationHooks';

const { GIFT_CARD } = TransactionType;

interface Purchase {
  /** What paid when another purchase came over this one, and what the member preferred then. */
  left?: { selection: FundingSelection; preferred: PreferredPaymentMethods };
}

/** In the order in which the member was last at them. The store holds what pays for the last one. */
const purchases = ofSession((): Purchase[] => []);

function pay({ left }: Purchase): void {
  if (!left) {
    store.dispatch(setFundingSource(null, GIFT_CARD));
    return;
  }
  const { selection, preferred } = left;
  // What the app has picked gives way when the member prefers another source.
  const isOutdated = selection.isDefault && preferred !== store.getState().payment.preferredPaymentMethods;
  const current = isOutdated ? { ...selection, selectedFundingSource: null } : selection;
  store.dispatch(setFundingSelection(current, GIFT_CARD));
}

function comeTo(purchase: Purchase): void {
  const last = purchases().at(-1);
  if (last === purchase) return;
  if (last) {
    const { fundingSources, preferredPaymentMethods: preferred } = store.getState().payment;
    last.left = { selection: fundingSources.GIFT_CARD, preferred };
    // A card that was just added pays for the first purchase.
    pay(purchase);
  }
  forget(purchase);
  purchases().push(purchase);
}

function forget(purchase: Purchase): void {
  const place = purchases().indexOf(purchase);
  if (place >= 0) purchases().splice(place, 1);
}

function leave(purchase: Purchase): void {
  const wasLast = purchases().at(-1) === purchase;
  forget(purchase);
  if (wasLast) pay(purchases().at(-1) ?? {});
}

/**
 * What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. One that waits
 * below has its own again as soon as the one above is gone: its list of sources may be what the member comes back to.
 */
export function usePickForThisPurchase(): void {
  const isFocused = useIsFocused();
  const [purchase] = useState((): Purchase => ({}));
  // Before the page's own parts pick anything.
  useLayoutEffect(() => {
    if (isFocused) comeTo(purchase);
  }, [isFocused]);
  useLayoutEffect(() => () => leave(purchase), []);
}
