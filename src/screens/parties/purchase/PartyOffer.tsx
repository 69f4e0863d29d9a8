import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { chooseForPurchase } from '@/hooks/merchants/useMerchant';
import { useMerchantOffer } from '@/hooks/merchants/useMerchantOffer';
import { isChosenInParty } from '@/hooks/parties/useStoredParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';

/** Whether the offer that a purchase would use is one of the party's. */
export const useIsPartyOfferChosen = (party: PurchasePartyRecord): boolean =>
  useSelector(({ giftCard }: RootState) => isChosenInParty(giftCard, party));

/**
 * Chooses the party's shop and offer, and does so again when another page has chosen others. The choice is the whole app's,
 * so a page shows this only while it is in front.
 */
export function PartyOffer({ party }: { party: PurchasePartyRecord }) {
  const { exclusive_rate_id: id, merchant_id: merchantId, vendor_id, denominations_type } = party;
  const { merchant, initMerchantDefaultOfferForParty } = useMerchantOffer();
  const isShopChosen = merchant.merchantId === merchantId;
  const isOfferChosen = useIsPartyOfferChosen(party);

  useEffect(() => {
    if (merchantId) chooseForPurchase({ merchantId, name: party.merchant_name, logoUrl: party.logo_url.uri });
  }, [merchantId]);

  useEffect(() => {
    if (!isShopChosen || isOfferChosen) return;
    void initMerchantDefaultOfferForParty(id, vendor_id ?? '', denominations_type ?? '');
  }, [isShopChosen, isOfferChosen, id, vendor_id, denominations_type]);

  return null;
}
