import { MerchantStatus, TrustStatus } from '@/constants/appEnums';
import type { Merchant } from '@/store/records/merchants';
import { setSelectedVirtualCardOffer } from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { loadMissingSources } from '../funding/loadFundingSources';
import { canFundCard, isLinked } from './cardFunding';
import { useCardPages } from './useCardPages';
import { useHaltNotice } from './useHaltNotice';

/** Lets a member make a card for a merchant, or tells them why that cannot be, and what to do. */
export function useCardGate() {
  const navigation = useNavigation();
  const pages = useCardPages();
  const tellIfHalted = useHaltNotice();

  return async function openPurchase(merchant: Merchant): Promise<void> {
    if (tellIfHalted()) return;
    const { trustStatus } = store.getState().user.user;
    if (trustStatus === TrustStatus.PENDING_DOCUMENTS) return pages.navigateToIdentityVerification();
    const isPaused =
      merchant.merchantSettingsByMerchantIdList?.[0]?.merchantStatus !== MerchantStatus.ACTIVE ||
      merchant.offerByActiveOffer?.status === 'OFF';
    if (isPaused) return pages.navigateToMaintenance();

    await loadMissingSources();
    if (!navigation.isFocused()) return;
    const { payment, banking } = store.getState();
    if (payment.walletLoaded) {
      if (payment.achAccounts.length === 0) return pages.navigateToLinkACH();
      // Where the banks lack something else, the list to choose from says what.
      const banks = { ...banking, achAccounts: payment.achAccounts };
      const canPay = banks.achAccounts.some((account) => canFundCard(account, banks));
      const isCutOff = banks.achAccounts.some((account) => !isLinked(account, banks));
      if (!canPay && isCutOff) return pages.navigateToReLinkBank();
    }
    store.dispatch(setSelectedVirtualCardOffer(merchant));
    navigation.navigate('PurchaseVirtualCard');
  };
}
