import type { Decimal } from '@/store/records/amounts';
import type { MerchantAndOffersRS, RateServiceOffer } from '@/store/records/merchants';
import type { PartyMedia, PurchasePartyRecord } from '@/store/records/parties';
import { decimalText } from '@/utils/decimals';

type SoldParty = Pick<PurchasePartyRecord, 'denominations' | 'denominations_type' | 'offer_id'>;

const cardValue = (amount: Decimal) => decimalText(Number(amount));

const entryOf = (party: SoldParty, merchant: MerchantAndOffersRS | undefined) =>
  merchant?.mappedRateServiceOffers?.giftCardOffers?.find(
    ({ offer }) => !!party.offer_id && offer?.offer_id === party.offer_id,
  );

/**
 * What can be bought in a party: its card values as far as the shop has them, or the lowest and highest amount. Where the rates
 * say nothing of the party's offer, none is known to be missing. A vendor that has many more values sells all that lie between
 * the party's first and last.
 */
export function amountsOf(party: SoldParty, merchant: MerchantAndOffersRS | undefined): string[] {
  const amounts = (party.denominations ?? []).map(cardValue);
  if (party.denominations_type !== 'FIXED') return amounts;
  const entry = entryOf(party, merchant);
  if (!entry) return amounts;
  const { stockInfo, has_stock_info, isBypassVendor } = entry;
  const stock = (Array.isArray(stockInfo) ? stockInfo : Object.keys(stockInfo ?? {}))
    .map(cardValue)
    .sort((one, other) => Number(one) - Number(other));
  if (!isBypassVendor) return has_stock_info ? amounts.filter((amount) => stock.includes(amount)) : amounts;
  const [first, last] = [Number(amounts[0]), Number(amounts.at(-1))];
  return first && last ? stock.filter((value) => Number(value) >= first && Number(value) <= last) : [];
}

/** The cards of such values, all at the party's own rate. */
export function cardsOf(
  party: SoldParty,
  merchant: MerchantAndOffersRS | undefined,
  rateServiceRate: number,
): Record<string, RateServiceOffer> {
  const { has_stock_info, stockInfo } = entryOf(party, merchant) ?? {};
  const soldOut =
    has_stock_info && stockInfo && !Array.isArray(stockInfo)
      ? Object.keys(stockInfo)
          .filter((value) => Number(stockInfo[value]) === 0)
          .map(cardValue)
      : [];
  return Object.fromEntries(
    amountsOf(party, merchant).map((value) => [
      value,
      { offer_id: party.offer_id ?? undefined, rateServiceRate, inStock: !soldOut.includes(value) },
    ]),
  );
}

/** What can be bought in a party now. */
export const amountsLeft = (party: SoldParty, merchant: MerchantAndOffersRS): string[] =>
  party.denominations_type === 'FIXED'
    ? Object.entries(cardsOf(party, merchant, 0)).flatMap(([value, { inStock }]) => (inStock ? [value] : []))
    : amountsOf(party, merchant);

/** None for a party that does not say which of its pictures are meant. */
export function picturesOf(media: PartyMedia | null | undefined): PartyMedia['live_media'] {
  const isSame = media?.is_rsvp_and_live_media_same;
  if (isSame == null) return undefined;
  return isSame ? media?.rsvp_media : media?.live_media;
}
