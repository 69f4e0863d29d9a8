import type { RateServiceOfferEntry } from '@/store/records/merchants';

/** Leaves out the gift cards of which none is left. What is not counted is always there. */
export function filterGiftCardOffersWithoutStock(
  entries: RateServiceOfferEntry[] | null | undefined,
): RateServiceOfferEntry[] | undefined {
  return entries?.filter(({ type, has_stock_info, stockInfo }) => {
    if (type !== 'GIFT_CARD_OFFER' || !has_stock_info) return true;
    return Object.values(stockInfo ?? {}).some((count) => count !== '0');
  });
}
