import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { VirtualCardTransactionStatus } from '@/constants/appEnums';
import { useIsFocused } from '@/hooks';
import { fetchQuery } from '@/hooks/generic/fetchQuery';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import {
  getVirtualCardTransactionActivitiesToDisplay,
  mapVirtualCardTransactionActivity,
} from '@/hooks/virtualCards/cardActivity';
import { holdCard, refetchCardLists } from '@/hooks/virtualCards/heldCards';
import { getVirtualCardById } from '@/hooks/virtualCards/loadCards';
import { GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY } from '@/hooks/virtualCards/queryDocuments';
import { useVirtualCardTransactionActivityPoll } from '@/hooks/virtualCards/useVirtualCardTransactionActivityPoll';
import type { VirtualCardActivity, VirtualCardView } from '@/store/records/virtualCards';
import {
  setLatestVirtualCardTransactionActivity,
  setTransactionActivityHistoryList,
} from '@/store/slices/virtualCards';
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
  const rows = mapVirtualCardTransactionActivity(
    answer.getVirtualCardTransactionActivity?.virtualCardTransactionActivity,
  );
  store.dispatch(setTransactionActivityHistoryList(Array.isArray(rows) ? rows : []));
  return true;
}

/** Follows what happens with a card at the shop, for as long as its page shows and it can still be used. */
export function useCardWatch({ isActive, virtualCard }: VirtualCardView) {
  const virtualCardId = virtualCard?.virtualCardId;
  const isFocused = useIsFocused();
  const { startTransactionActivityPolling: start, stopTransactionActivityPolling: stop } =
    useVirtualCardTransactionActivityPoll(virtualCardId);
  const latest = useSelector(
    ({ virtualCards }: RootState) => virtualCards.latestVirtualCardTransactionActivity,
  );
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

  const load = async () => {
    if (virtualCardId) setKnown((await loadActivities(virtualCardId)) ? 'all' : 'nothing');
  };
  useEffect(() => {
    // They may be another card's.
    store.dispatch(setLatestVirtualCardTransactionActivity({}));
    store.dispatch(setTransactionActivityHistoryList([]));
    void load();
  }, []);
  useAskAgain(known === 'nothing', load);

  async function takeNews(cardId: string): Promise<void> {
    if (latest.transactionStatus === VirtualCardTransactionStatus.DECLINED) setDeclined(latest);
    const [card] = await Promise.all([getVirtualCardById(cardId), loadActivities(cardId)]);
    const { selectedVirtualCardPurchase: held } = store.getState().virtualCards;
    if (!card || held?.purchaseId !== card.purchaseId) return;
    holdCard(card);
    if (!card.isActive) refetchCardLists();
  }
  const latestId = latest.virtualCardTransactionId;
  useEffect(() => {
    const isNews =
      known === 'all' &&
      !!latestId &&
      !activities.some(({ virtualCardTransactionId }) => virtualCardTransactionId === latestId);
    if (isNews && virtualCardId) void takeNews(virtualCardId);
  }, [latestId, known]);

  return {
    activities: getVirtualCardTransactionActivitiesToDisplay(activities),
    /** A payment that was declined while the member looked on. */
    declined,
    forgetDeclined: () => setDeclined(undefined),
  };
}
