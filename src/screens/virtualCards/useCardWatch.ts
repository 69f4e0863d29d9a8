import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { VirtualCardTransactionStatus } from '@/constants/appEnums';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { fetchQuery } from '@/hooks/generic/fetchQuery';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useLookOnceMore } from '@/hooks/generic/useLookOnceMore';
import { isCardJustSaved } from '@/hooks/giftCards/savedCards';
import { renewAfterPayment } from '@/hooks/payments/renewAfterPayment';
import {
  getVirtualCardTransactionActivitiesToDisplay,
  mapVirtualCardTransactionActivity,
} from '@/hooks/virtualCards/cardActivity';
import { cardInView } from '@/hooks/virtualCards/heldCards';
import { GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY } from '@/hooks/virtualCards/queryDocuments';
import { refreshCard } from '@/hooks/virtualCards/refreshCard';
import { useVirtualCardTransactionActivityPoll } from '@/hooks/virtualCards/useVirtualCardTransactionActivityPoll';
import type { VirtualCardActivity, VirtualCardView } from '@/store/records/virtualCards';
import { setTransactionActivityHistoryList } from '@/store/slices/virtualCards';
import { type RootState, store } from '@/store/store';

const LOOKS_EVERY_MS = 5000;

/** Answers whether they came. */
async function loadActivities(virtualCardId: string): Promise<boolean> {
  const answer = await fetchQuery(
    GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY,
    { input: { virtualCardId } },
    'no-cache',
  );
  if (!answer) return false;
  if (!cardInView(virtualCardId)) return true;
  const rows = mapVirtualCardTransactionActivity(
    answer.getVirtualCardTransactionActivity?.virtualCardTransactionActivity,
  );
  store.dispatch(setTransactionActivityHistoryList(Array.isArray(rows) ? rows : []));
  return true;
}

/** Follows what happens with a card at the shop, for as long as its page shows and it can still be used. */
export function useCardWatch({ isActive, isUsed, virtualCard }: VirtualCardView) {
  const virtualCardId = virtualCard?.virtualCardId;
  const isFocused = useIsFocused();
  const {
    latest,
    startTransactionActivityPolling: start,
    stopTransactionActivityPolling: stop,
    hasFailed,
  } = useVirtualCardTransactionActivityPoll(virtualCardId);
  const activities = useSelector(
    ({ virtualCards }: RootState) => virtualCards.transactionActivityHistoryList,
  );
  const [declined, setDeclined] = useState<VirtualCardActivity>();
  /** What had happened before the member came is known: anything else is news. */
  const [known, setKnown] = useState<'loading' | 'all' | 'nothing'>('loading');

  useEffect(() => {
    if (!isFocused || !isActive) return;
    start(LOOKS_EVERY_MS);
    return stop;
  }, [isFocused, isActive]);
  // A failure has ended it. The answers may not know yet of a card that was just made.
  const hasEnded = hasFailed && isFocused && !!isActive;
  useAskAgain(hasEnded, () => start(LOOKS_EVERY_MS));
  useLookOnceMore(hasEnded, () => start(LOOKS_EVERY_MS));

  useOnReturn(() => {
    // It runs out after a day, which no shop tells.
    if (isActive) void refreshCard(virtualCardId);
  });

  const load = async () => {
    if (!virtualCardId) return;
    const hasCome = await loadActivities(virtualCardId);
    // Of a card that was just made there is nothing to know.
    setKnown(hasCome || isCardJustSaved(virtualCardId) ? 'all' : 'nothing');
  };
  useEffect(() => {
    // They may be another card's.
    store.dispatch(setTransactionActivityHistoryList([]));
    void load();
  }, []);
  useAskAgain(known === 'nothing', load);
  useLookOnceMore(known === 'nothing', load);

  async function takeNews(cardId: string): Promise<void> {
    if (latest.transactionStatus === VirtualCardTransactionStatus.DECLINED) setDeclined(latest);
    renewAfterPayment();
    await Promise.all([refreshCard(cardId), loadActivities(cardId)]);
  }
  const { transactionDate, transactionStatus } = latest;
  useEffect(() => {
    const isNews =
      known === 'all' &&
      !!transactionDate &&
      !activities.some(
        (each) => each.transactionDate === transactionDate && each.transactionStatus === transactionStatus,
      );
    if (isNews && virtualCardId) void takeNews(virtualCardId);
  }, [transactionDate, transactionStatus, known]);

  return {
    activities: getVirtualCardTransactionActivitiesToDisplay(activities),
    /** A payment that was declined while the member looked on, until another one has gone through. */
    declined: isUsed ? undefined : declined,
    forgetDeclined: () => setDeclined(undefined),
  };
}
