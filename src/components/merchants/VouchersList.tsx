import { useVoucherOffers } from '@/hooks/boosts/useVoucherOffers';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { PayMerchantList } from './PayMerchantList';

/** Shops where boosts count, as many as are loaded. With `hasMore` the row loads on as it is scrolled. */
export function VouchersList({ hasMore = false }: { hasMore?: boolean }) {
  const { voucherOffers, loading, fetchMore } = useVoucherOffers();
  const { selectMerchant } = useMerchant();
  return (
    <PayMerchantList
      hideHeader
      forceShowVoucherRate
      listData={voucherOffers}
      selectMerchant={selectMerchant}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        if (hasMore && !loading) fetchMore();
      }}
    />
  );
}
