/*
 * Sorts a merchant's offers into fixed card values and a variable amount, and tells whether the
 * buyer can switch between the two. `buildOffer` picks the source offer and the fixed list, and
 * `withAllValues` gives each fixed rate the values of all. Without any offers both parts are
 * undefined and there is no toggle.
 */
import type { Merchant, Offer } from '@/store/records/merchants';
import { isVariableKind } from './selectedOffer';

export interface BuiltOffers {
  fixedOffers?: FixedOffer[];
  variableOffer?: Offer;
  defaultDenomType?: string;
  shouldShowDenomTypeToggle: boolean;
}

type Rate = NonNullable<Offer['offerRatesByOfferIdList']>[number];

/** Lists the card values of all fixed offers; its own are kept beside them. */
type FixedOffer = Omit<Offer, 'offerRatesByOfferIdList'> & {
  offerRatesByOfferIdList: (Rate & { debugDenominations: number[] })[];
};

function withAllValues(offers: Offer[]): FixedOffer[] {
  const ratesOf = ({ offerRatesByOfferIdList }: Offer) => offerRatesByOfferIdList ?? [];
  const values = offers.flatMap(ratesOf).flatMap(({ denominations }) => denominations.map(Number));
  // Rates with 50, 10 and 10, 100 give 10, 50, 100. The compare function matters: the default
  // order is by text and puts 100 before 50.
  const denominations = [...new Set(values)].sort((one, other) => one - other);
  return offers.map((offer) => ({
    ...offer,
    offerRatesByOfferIdList: ratesOf(offer).map((rate) => ({
      ...rate,
      denominations,
      debugDenominations: rate.denominations,
    })),
  }));
}

/** What a merchant sells, or what one vendor sells for a party. */
export function buildOffer(merchant: Merchant, isParty: boolean): BuiltOffers {
  const source = (isParty ? merchant.partyOffer?.[0] : merchant.offerByActiveOffer) ?? undefined;
  const fixed = (isParty ? merchant.partyOffer : merchant.fixedOfferDetails) ?? [];
  // For a party, a variable first offer rules out the fixed list, whatever offers follow it.
  const hasFixed = fixed.length > 0 && !(isParty && source?.denominationsType === 'VARIABLE');
  const variableOffer = isVariableKind(source?.denominationsType) ? source : undefined;
  return {
    fixedOffers: hasFixed ? withAllValues(fixed) : undefined,
    variableOffer,
    defaultDenomType: source?.denominationsType,
    shouldShowDenomTypeToggle: !!variableOffer && hasFixed,
  };
}
