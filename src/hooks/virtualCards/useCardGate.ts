import { MerchantStatus } from '@/constants/appEnums';
import { isHalted, owesDocuments } from '@/store/records/member';
import type { Merchant } from '@/store/records/merchants';
import { setSelectedVirtualCardOffer } from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { soon } from '@/utils/within';
import { useNavigation } from '../app/navigationHooks';
import { loadMissingSources } from '../funding/loadFundingSources';
import { whyNoBankPays } from './cardFunding';
import { heldBanks } from './heldCards';
import { useCardPages } from './useCardPages';
import { useHaltNotice } from './useHaltNotice';

/** Lets a member make a card for a merchant, or tells them why that cannot be, and what to do. */
export function useCardGate() {
  const navigation = useNavigation();
  const pages = useCardPages();
  const tellIfKeptOut = useHaltNotice((member) => isHalted(member) || owesDocuments(member));

  return async function openPurchase(merchant: Merchant): Promise<void> {
    if (await tellIfKeptOut()) return;
    const isPaused =
      merchant.merchantSettingsByMerchantIdList?.[0]?.merchantStatus !== MerchantStatus.ACTIVE ||
      merchant.offerByActiveOffer?.status === 'OFF';
    if (isPaused) return pages.navigateToMaintenance();

    await soon(loadMissingSources());
    if (!navigation.isFocused()) return;
    const trouble = store.getState().payment.walletLoaded && whyNoBankPays(heldBanks());
    if (trouble === 'NO_BANK') return pages.navigateToLinkACH();
    if (trouble === 'CUT_OFF') return pages.navigateToReLinkBank();
    // Where the banks lack something else, the list to choose from says what.
    store.dispatch(setSelectedVirtualCardOffer(merchant));
    navigation.navigate('PurchaseVirtualCard');
  };
}
