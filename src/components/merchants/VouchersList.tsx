import { useVoucherOffers } from '@/hooks/boosts/useVoucherOffers';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { PayMerchantList, type PayMerchantListProps } from './PayMerchantList';

interface VouchersListProps extends Pick<PayMerchantListProps, 'contentContainerStyle'> {
  hasMore?: boolean;
}

/** Shops where boosts count, as many as are loaded. With `hasMore` the row loads on as it is scrolled. */
export function VouchersList({ hasMore = false, contentContainerStyle }: VouchersListProps) {
  const { voucherOffers, loading, fetchMore } = useVoucherOffers();
  const { selectMerchant } = useMerchant();
  return (
    <PayMerchantList
      hideHeader
      forceShowVoucherRate
      listData={voucherOffers}
      selectMerchant={selectMerchant}
      onEndReachedThreshold={0.5}
      contentContainerStyle={contentContainerStyle}
      onEndReached={() => {
        if (hasMore && !loading) fetchMore();
      }}
    />
  );
}
