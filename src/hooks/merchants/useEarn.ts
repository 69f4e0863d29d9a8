/*
 * Brings two differently shaped merchant records to the same `EarnTerms` and lets `earnFigures`
 * work out what a purchase earns. `termsOfOffer` reads the merchant's own record and
 * `termsOfRates` that of the rate service; neither is a hook, so both can be called outside
 * components. `useFigures` adds the fees, blocked payment types and voucher state, so a change in
 * these renders the calling component again.
 */
import { useSelector } from 'react-redux';
import type { Merchant, MerchantAndOffersRS, Offer, RateServiceOffer } from '@/store/records/merchants';
import type { StoreState } from '@/store/store';
import { useHasBoost } from '../boosts/useBoosts';
import { rateAtOnce } from '../parties/partyRates';
import { type EarnData, type EarnTerms, earnFigures, type PayingSource } from './earnFigures';
import { filterGiftCardOffersWithoutStock } from './giftCardStock';

/** Rates come as numbers or as text. */
const rate = (value: number | string | null | undefined) => Number(value ?? 0) || 0;

interface Party {
  instant_rate?: number | string | null;
  allowed_payment_methods?: readonly string[] | null;
}

/** A merchant without a gift card may still pay for purchases with a linked card. */
function isOffline(merchant: Merchant | null | undefined, offer: Offer | null | undefined): boolean {
  // Only the first settings entry counts. No merchant or no settings means offline.
  const [settings] = merchant?.merchantSettingsByMerchantIdList ?? [];
  if (settings?.merchantStatus !== 'ACTIVE') return true;
  // An offer decides alone; the linked card is looked at only where there is none.
  if (offer) return offer.status === 'OFF';
  const [linkedOffer] = merchant?.cardLinkedOffersByMerchantIdList ?? [];
  return !linkedOffer || linkedOffer.status === 'OFF';
}

/**
 * With a regular reward of 4, a displayed boost reward of 6 and a voucher reward of 5, `baseRate`
 * is 6 and `isVoucher` is false, since 5 beats 4 but not 6. Missing rates, or text that is no
 * number, count as 0.
 */
export function termsOfOffer(
  merchant: Merchant | null | undefined,
  givenOffer?: Offer | null,
  party?: Party | null,
): EarnTerms {
  const offer = givenOffer ?? merchant?.offerByActiveOffer;
  const rates = offer?.offerRatesByOfferIdList?.[0];
  const regularRate = rateAtOnce(party?.instant_rate, rate(rates?.maxUserRewardValue));
  // For a party the special rate is off, whatever the offer displays, so `baseRate` stays the
  // regular one.
  const isSpecial = !party && !!rates?.displayBoostReward;
  const specialRate = rate(rates?.boostRewardValue);
  const boostRate = rate(rates?.cashbackVoucherRewardValue);
  return {
    regularRate,
    baseRate: isSpecial ? specialRate : regularRate,
    boostRate,
    boostRewardValue: isSpecial ? specialRate : 0,
    isSpecial,
    isVoucher: boostRate > 0 && boostRate > specialRate && boostRate > regularRate,
    isMaintenance: isOffline(merchant, offer),
    storeId: offer?.externalOfferStoreId,
    allowedMethods: party?.allowed_payment_methods ?? rates?.allowedPaymentMethods,
  };
}

/** The best gift card that is left, or the one that is being bought. */
function entryOf(merchant: MerchantAndOffersRS | null | undefined, offer?: RateServiceOffer | null) {
  const entries = merchant?.mappedRateServiceOffers?.giftCardOffers;
  // The first entry is taken as it comes, so the choice rests on the order of the filtered list.
  if (!offer) return filterGiftCardOffersWithoutStock(entries)?.[0];
  // An offer without an id must match nothing: two missing ids would be equal, and some other card
  // would be taken for it.
  return entries?.find((entry) => !!offer.offer_id && entry.offer?.offer_id === offer.offer_id);
}

/**
 * Without an entry, as when no card is left, the terms still come back, with `isMaintenance` set.
 */
export function termsOfRates(
  merchant: MerchantAndOffersRS | null | undefined,
  givenOffer?: RateServiceOffer | null,
): EarnTerms {
  const entry = entryOf(merchant, givenOffer);
  const rates = entry?.offer?.offer_rates?.[0];
  // A rate of 0 on the given offer is kept; only null or undefined falls back to the entry's.
  const baseRate = rate(givenOffer?.rateServiceRate ?? entry?.rate);
  // For a warehouse card the base rate serves as the regular one too, and `max_user_reward_value`
  // is not used.
  const isFromWarehouse = !!entry?.warehouseOfferDetails?.gc_warehouse_merchant_id;
  const boostRate = rate(rates?.cashback_voucher_reward_value);
  return {
    regularRate: isFromWarehouse ? baseRate : rate(rates?.max_user_reward_value),
    baseRate,
    boostRate,
    boostRewardValue: baseRate,
    isSpecial: !!rates?.display_boost_reward,
    isVoucher: boostRate > 0 && boostRate > baseRate,
    isMaintenance:
      !entry ||
      entry.offer?.status === 'OFF' ||
      merchant?.merchant_settings?.[0]?.merchant_status !== 'ACTIVE',
    storeId: entry?.offer?.external_offer_store_id,
    allowedMethods: rates?.allowed_payment_methods,
  };
}

function useFigures(terms: EarnTerms, forceShowVoucherRate: boolean, fundingSource?: PayingSource | null) {
  // Each value has a selector of its own: one selector that built a new object would render the
  // component again after every dispatch.
  const fees = useSelector(({ payment }: StoreState) => payment.feePercentages.GIFT_CARD);
  const blockedPaymentTypes = useSelector(({ payment }: StoreState) => payment.blockedPaymentTypes);
  const cbvEnabled = useSelector(({ earn }: StoreState) => earn.cbvEnabled);
  const hasVoucher = useHasBoost();
  return earnFigures(terms, {
    fees,
    fundingSource,
    blockedPaymentTypes,
    cbvEnabled,
    hasVoucher,
    forceShowVoucherRate,
  });
}

/** What a purchase earns by the merchant's own record; a party pays its own rate. */
export const useEarn = (
  merchant: Merchant | null | undefined,
  forceShowVoucherRate = false,
  offer?: Offer | null,
  fundingSource?: PayingSource | null,
  party?: Party | null,
): EarnData => useFigures(termsOfOffer(merchant, offer, party), forceShowVoucherRate, fundingSource);

/** What a purchase earns by the rate service, which knows what is left and each member's rate. */
export function useEarnRS(
  merchant: MerchantAndOffersRS | null | undefined,
  forceShowVoucherRate = false,
  offer?: RateServiceOffer | null,
  fundingSource?: PayingSource | null,
) {
  // Found with the same arguments as in `termsOfRates`, so the entry returned is the one behind
  // the figures.
  const entry = entryOf(merchant, offer);
  return {
    ...useFigures(termsOfRates(merchant, offer), forceShowVoucherRate, fundingSource),
    isFlashDeal: entry?.isFlashDeal,
    bestGCOfferWithStock: entry,
  };
}
