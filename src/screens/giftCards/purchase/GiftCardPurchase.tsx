import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GiftCardPurchaseHeader } from '@/components/giftCards/GiftCardPurchaseHeader';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import type { BankLinkNews } from '@/hooks/app/returnRoute';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { getMerchantsAndOffersRSBatched, renewRates, useFreshRates } from '@/hooks/merchants/rateBatches';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { typo } from '@/theme/typo';
import { GiftCardPurchasePage } from './GiftCardPurchasePage';

export interface GiftCardAmountEntryParams extends BankLinkNews {
  /** The merchant, which has been selected by then. */
  merchantId?: string;
  /** The member comes back to a purchase that they were about to confirm. */
  isConfirmationModalOpen?: boolean;
}

/** Sells a gift card of the merchant that is selected as the page opens. */
export function GiftCardPurchase() {
  const selectedId = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant.merchantId);
  const [ownId] = useState(selectedId);
  const merchantId = ownId ?? '';
  const merchant = useSelector(({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId]);
  // What is paid is the store's choice, so the page ends with it, whatever has chosen another shop.
  const isOver = selectedId !== ownId;
  useCloseIf(isOver);

  if (isOver) return null;
  return merchant ? <Sale merchant={merchant} /> : <WithoutRates merchantId={merchantId} />;
}

function Sale({ merchant }: { merchant: MerchantAndOffersRS }) {
  useFreshRates(merchant.merchant_id);
  const { isMaintenance } = useEarnRS(merchant);
  // Whoever buys the last card still sees it.
  const [wasOffline] = useState(isMaintenance);
  if (!wasOffline) return <GiftCardPurchasePage merchant={merchant} />;
  return (
    <PageSafeArea style={plainPage.page}>
      <GiftCardPurchaseHeader logoUrl={merchant.logo_url} />
      <View style={styles.middle}>
        <Text center style={typo.p1}>
          {`${merchant.name ?? 'This shop'} is offline. Check back later.`}
        </Text>
      </View>
    </PageSafeArea>
  );
}

/** Nobody knows yet what the merchant sells. A link may also open the page before the member has chosen one. */
function WithoutRates({ merchantId }: { merchantId: string }) {
  const isWaiting = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRSLoaded[merchantId] === false,
  );
  const load = () => void (merchantId && getMerchantsAndOffersRSBatched([merchantId]));
  useEffect(load, []);
  return (
    <PageSafeArea style={plainPage.page}>
      <GiftCardPurchaseHeader />
      <View style={styles.middle}>
        {!merchantId && (
          <Text center style={typo.p1}>
            Failed to find merchant.
          </Text>
        )}
        {!!merchantId &&
          (isWaiting ? <Loader onRetry={() => void renewRates(merchantId)} /> : <NotLoaded onRetry={load} />)}
      </View>
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
