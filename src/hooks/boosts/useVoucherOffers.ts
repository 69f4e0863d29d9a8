import { useEffect, useState } from 'react';
import { useIsFocused } from '../app/navigationHooks';
import { usePagedQuery } from '../generic/usePagedQuery';
import { getMerchantsAndOffersRSBatched } from '../merchants/rateBatches';
import { GET_GIFT_CARD_VOUCH_OFFERS } from './boostDocuments';

const CARD_LOADING_LIMIT = 5;

/**
 * The shops where a boost counts. All pages share the list, however far one of them has loaded it. A page that is made
 * behind another one takes what that has asked for.
 */
export function useVoucherOffers() {
  const isFocused = useIsFocused();
  const [fetchPolicy] = useState<'cache-and-network' | 'cache-first'>(
    isFocused ? 'cache-and-network' : 'cache-first',
  );
  const { rows, isLoadingMore, isRefreshing, failed, onNextPage, onRefresh } = usePagedQuery(
    GET_GIFT_CARD_VOUCH_OFFERS,
    {
      variables: (offset, limit) => ({ input: offset ? { limit, offset } : { limit } }),
      rowsOf: (data) => data.getVouchMerchants?.merchants,
      pageSize: CARD_LOADING_LIMIT,
      fetchPolicy,
    },
  );
  const voucherOffers = rows ?? [];
  const shopIds = voucherOffers.map(({ merchantId }) => merchantId);
  useEffect(() => {
    if (shopIds.length > 0) void getMerchantsAndOffersRSBatched(shopIds);
  }, [shopIds.length]);

  return {
    voucherOffers,
    loading: (!rows && !failed) || !!isLoadingMore || !!isRefreshing,
    fetchMore: () => onNextPage?.(),
    refetch: () => onRefresh?.(),
  };
}
