import type { RateServiceOffer } from '@/store/records/merchants';

/** Offers by card value, as the shortest decimal text. */
export type Denominations = Record<string, RateServiceOffer>;

export const GiftCardDenominationsSort = { TOTAL: 'total', CASHBACK: 'cashback' } as const;

export interface SortChoice {
  sortBy: (typeof GiftCardDenominationsSort)[keyof typeof GiftCardDenominationsSort];
  sortDirection: 'asc' | 'desc';
}

export const usualSort: SortChoice = { sortBy: 'total', sortDirection: 'asc' };

/** Another order begins with what is most; the same one again turns round. */
export const nextSort = (held: SortChoice, sortBy: SortChoice['sortBy']): SortChoice => ({
  sortBy,
  sortDirection: held.sortBy === sortBy && held.sortDirection === 'desc' ? 'asc' : 'desc',
});

export function splitDenominations(offers: Denominations | null | undefined) {
  const all = Object.entries(offers ?? {});
  return {
    flash: Object.fromEntries(all.filter(([, offer]) => offer.isFlashDeal === true)),
    common: Object.fromEntries(all.filter(([, offer]) => offer.isFlashDeal !== true)),
  };
}

/** The cards in the order in which they are offered. Equal ones: the better rate first, then the smaller amount. */
export function sortedTiles(offers: Denominations, { sortBy, sortDirection }: SortChoice) {
  const tiles = Object.entries(offers).map(([denomination, offer]) => ({
    denomination,
    amount: Number(denomination),
    rate: Number(offer.rateServiceRate ?? 0),
    inStock: !!offer.inStock,
  }));
  const sign = sortDirection === 'asc' ? 1 : -1;
  return tiles.sort((one, other) =>
    sortBy === 'total'
      ? sign * (one.amount - other.amount) || other.rate - one.rate
      : sign * (one.rate - other.rate) || one.amount - other.amount,
  );
}
