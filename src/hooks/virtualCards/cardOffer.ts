import { CardLinkedOfferPromoStatus, CardLinkedOfferStatus, PaymentMethodType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { Merchant } from '@/store/records/merchants';
import { addAmounts, percentOf } from '@/utils/money';

const { BANK_ACCOUNT, VIDAZAVU } = PaymentMethodType;

/** The amounts that a merchant's card can be made for, and what may pay it. */
export function getOfferDenominationsAndPaymentMethod(merchant: Merchant | null | undefined) {
  const rates = merchant?.offerByActiveOffer?.offerRatesByOfferIdList?.[0];
  const named = rates?.allowedPaymentMethods as PaymentMethodType[] | null | undefined;
  // An offer that names none takes whatever can pay for a card.
  const allowedPaymentMethods = named?.length ? named : [BANK_ACCOUNT, VIDAZAVU];
  return {
    offerDenominations: rates?.denominations,
    allowedPaymentMethods,
    allowVidazAvu: allowedPaymentMethods.includes(VIDAZAVU),
  };
}

/** The merchant that a card was made for; none once its offer is over. */
export const merchantOfOffer = (merchants: readonly Merchant[], offerId: string | null | undefined) =>
  offerId ? merchants.find((each) => each.offerByActiveOffer?.offerId === offerId) : undefined;

type CardLinkedOffer = NonNullable<Merchant['cardLinkedOffersByMerchantIdList']>[number];

/** A merchant's own offer can pay more for a while, on what a member spends up to a cap. */
export const isPromoted = (offer: Partial<CardLinkedOffer> | null | undefined): boolean =>
  offer?.status === CardLinkedOfferStatus.ON &&
  offer.isArchived === false &&
  offer.promoStatus === CardLinkedOfferPromoStatus.ON;

export const promotionOf = (merchant: Merchant | null | undefined) =>
  merchant?.cardLinkedOffersByMerchantIdList?.find(isPromoted);

/** Per cent that a one-time card earns at a merchant, before the fee of what pays. */
export function cardRatesOf(merchant: Merchant | null | undefined, spent: Decimal = 0) {
  const rates = merchant?.offerByActiveOffer?.offerRatesByOfferIdList?.[0];
  const promotion = promotionOf(merchant);
  const offered = rates?.displayBoostReward ? rates.boostRewardValue : rates?.maxUserRewardValue;
  const usual = Number(promotion?.promoBaseReward ?? offered ?? 0);
  /** Dollars on which the merchant still pays more. */
  const left = Math.max(0, addAmounts(promotion?.promoMaxCap ?? 0, -Number(spent)));
  const best = left > 0 ? Number(promotion?.promoReward ?? usual) : usual;
  return {
    usual,
    best,
    /** Dollars that come on top of the usual rate. */
    promotedReward: (amount: number) => percentOf(Math.min(amount, left), addAmounts(best, -usual)),
  };
}

/** "Earn 3%", or "Earn up to 10%" where that holds for a part only. */
export const earnText = ({ usual, best }: { usual: number; best: number }) =>
  best > usual ? `Earn up to ${best}%` : `Earn ${usual}%`;

/** Sells cards that pay anywhere, under a name of its own. */
export const ISSUER = 'Virtual Card';

type Named = { name?: string | null } | null | undefined;

/** What a card is called, which is where it can be used. */
export const cardNameOf = (merchant: Named) => (merchant?.name === ISSUER ? 'Any store' : merchant?.name);

/** The same within a sentence. */
export const placeOf = (merchant: Named): string =>
  merchant?.name === ISSUER ? 'any store' : (merchant?.name ?? '');
