import { useEffect } from 'react';
import { currentSession } from '@/api/sessionState';
import { TransactionType } from '@/constants/appEnums';
import { setFundingSource } from '@/store/actions';
import type { FundingSelection } from '@/store/slices/payment';
import { store } from '@/store/store';
import { useHasBeenInFront } from '../app/useHasBeenInFront';

const { GIFT_CARD } = TransactionType;

interface Purchase {
  session: number;
  /** What the member had picked on the page below, whose purchase waits. */
  waiting: FundingSelection['selectedFundingSource'];
}

/** The pages that sell something, in the order in which the member came to them. */
const open: Purchase[] = [];

/** What the member has picked. The app picks again by itself. */
function ownPick(): Purchase['waiting'] {
  const { selectedFundingSource, isDefault, pickSetAside } =
    store.getState().payment.fundingSources.GIFT_CARD;
  return isDefault ? (pickSetAside ?? null) : selectedFundingSource;
}

const pick = (source: Purchase['waiting']) => store.dispatch(setFundingSource(source, GIFT_CARD));

/**
 * What is picked on a page that sells something is picked for this purchase, whichever way the member leaves it. A purchase that
 * waits below has its own pick again then.
 */
export function usePickForThisPurchase(): void {
  const hasBegun = useHasBeenInFront();
  useEffect(() => {
    if (!hasBegun) return;
    const isFirst = open.length === 0;
    const purchase: Purchase = { session: currentSession(), waiting: isFirst ? null : ownPick() };
    // A card that was just added pays for the first.
    if (!isFirst) pick(null);
    open.push(purchase);
    return () => {
      const place = open.indexOf(purchase);
      open.splice(place, 1);
      const above = open[place];
      if (above) above.waiting = purchase.waiting;
      else pick(purchase.session === currentSession() ? purchase.waiting : null);
    };
  }, [hasBegun]);
}
