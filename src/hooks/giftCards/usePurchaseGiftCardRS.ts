import { useEarnRS } from '../merchants/useEarn';
import { useMerchantOfferRS } from '../merchants/useMerchantOfferRS';
import { type Sale, useCardFunding, useGiftCardSale } from './useGiftCardSale';

/** The selected offer of the selected merchant, as the rate service knows them. */
export const saleOf = ({ merchant, offer, offers }: ReturnType<typeof useMerchantOfferRS>) =>
  ({
    merchantId: merchant?.merchant_id,
    merchantName: merchant?.name,
    offerId: offer.offer_id,
    storeId: offer.external_offer_store_id,
    currency: offer.currency,
    fixedOffers: offers?.fixed,
  }) satisfies Partial<Sale>;

/** Buys it. The amount is text as typed. */
export function usePurchaseGiftCardRS(amount: number | string, partyId?: string) {
  const selection = useMerchantOfferRS();
  const earn = useEarnRS(selection.merchant, false, selection.offer);
  const funding = useCardFunding(amount, earn);
  return useGiftCardSale({ ...saleOf(selection), amount, partyId, earn, funding });
}
