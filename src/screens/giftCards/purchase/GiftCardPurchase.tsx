import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { getMerchantsAndOffersRSBatched } from '@/hooks/merchants/rateBatches';
import type { RootState } from '@/store/store';
import { GiftCardPurchasePage } from './GiftCardPurchasePage';

export interface GiftCardAmountEntryParams {
  /** The member comes back to a purchase that they were about to confirm. */
  isConfirmationModalOpen?: boolean;
}

/** Sells a gift card of the selected merchant. */
export function GiftCardPurchase() {
  const merchantId = useSelector(
    ({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant.merchantId ?? '',
  );
  const merchant = useSelector(({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId]);
  // Another merchant is another purchase.
  if (merchant) return <GiftCardPurchasePage key={merchantId} merchant={merchant} />;
  return <WithoutRates key={merchantId} merchantId={merchantId} />;
}

/** Nobody knows yet what the merchant sells. */
function WithoutRates({ merchantId }: { merchantId: string }) {
  const isWaiting = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRSLoaded[merchantId] === false,
  );
  const load = () => void (merchantId && getMerchantsAndOffersRSBatched([merchantId]));
  useEffect(load, []);
  return (
    <PageSafeArea style={plainPage.page}>
      <GiftCardPurchaseHeader />
      <View style={styles.middle}>{isWaiting ? <Loader /> : <NotLoaded onRetry={load} />}</View>
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
