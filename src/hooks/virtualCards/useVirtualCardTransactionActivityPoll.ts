import { useEffect } from 'react';
import { VirtualCardStatus } from '@/constants/appEnums';
import type { VirtualCardActivity } from '@/store/records/virtualCards';
import { setLatestVirtualCardTransactionActivity } from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { useQuery } from '../generic/useQuery';
import { mapVirtualCardTransactionActivity } from './cardActivity';
import { GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY } from './queryDocuments';

const virtualCardStatuses = [VirtualCardStatus.USED, VirtualCardStatus.ACTIVE];

/**
 * Watches what shops take from a card, or try to. Asks once, and again at the interval that the page starts; a failure ends
 * that. Without a card nothing is asked.
 */
export function useVirtualCardTransactionActivityPoll(virtualCardId?: string | null) {
  const { data, error, loading, startPolling, stopPolling } = useQuery(
    GET_VIRTUAL_CARD_TRANSACTION_ACTIVITY,
    {
      variables: { input: { virtualCardId, virtualCardStatuses, limit: 1 } },
      skip: !virtualCardId,
      fetchPolicy: 'network-only',
      notifyOnNetworkStatusChange: true,
    },
  );

  const rows = mapVirtualCardTransactionActivity(
    data?.getVirtualCardTransactionActivity?.virtualCardTransactionActivity,
  );
  const latest: VirtualCardActivity = Array.isArray(rows) ? (rows[0] ?? {}) : {};
  useEffect(() => {
    if (data) store.dispatch(setLatestVirtualCardTransactionActivity(latest));
  }, [data]);

  useEffect(() => {
    if (error) stopPolling();
  }, [error]);

  return {
    /** Of this card. What the store holds may be another one's. */
    latest,
    startTransactionActivityPolling: startPolling,
    stopTransactionActivityPolling: stopPolling,
    loadingTransactionActivityPolling: loading,
    hasFailed: !!error,
  };
}
