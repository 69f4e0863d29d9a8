import { useEarnRS } from '../merchants/useEarn';
import { useMerchantOfferRS } from '../merchants/useMerchantOfferRS';
import { useGiftCardSale } from './useGiftCardSale';

/** Buys the selected offer of the selected merchant, as the rate service knows them. The amount is text as typed. */
export function usePurchaseGiftCardRS(amount: number | string, partyId?: string) {
  const { merchant, offer, offers } = useMerchantOfferRS();
  const earn = useEarnRS(merchant, false, offer);
  return useGiftCardSale({
    amount,
    partyId,
    merchantName: merchant?.name,
    offerId: offer.offer_id,
    storeId: offer.external_offer_store_id,
    currency: offer.currency,
    earn,
    fixedOffers: offers?.fixed,
  });
}
