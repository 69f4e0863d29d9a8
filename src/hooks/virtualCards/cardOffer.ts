import { PaymentMethodType } from '@/constants/appEnums';
import type { Merchant } from '@/store/records/merchants';

const { BANK_ACCOUNT, VIDAZAVU } = PaymentMethodType;

/** The amounts that a merchant's card can be made for, and what may pay it. */
export function getOfferDenominationsAndPaymentMethod(merchant: Merchant | null | undefined) {
  const rates = merchant?.offerByActiveOffer?.offerRatesByOfferIdList?.[0];
  const allowedPaymentMethods = (rates?.allowedPaymentMethods ?? [
    BANK_ACCOUNT,
    VIDAZAVU,
  ]) as PaymentMethodType[];
  return {
    offerDenominations: rates?.denominations,
    allowedPaymentMethods,
    allowVidazAvu: allowedPaymentMethods.includes(VIDAZAVU),
  };
}

/** Per cent that a one-time card earns at a merchant, before the fee of what pays. */
export function cardRateOf(merchant: Merchant | null | undefined): number {
  const rates = merchant?.offerByActiveOffer?.offerRatesByOfferIdList?.[0];
  return Number((rates?.displayBoostReward ? rates.boostRewardValue : rates?.maxUserRewardValue) ?? 0);
}

/** Sells cards that pay anywhere, under a name of its own. */
export const ISSUER = 'Virtual Card';

/** Where a new card can be used. */
export const placeOf = (merchant: Merchant | null | undefined): string =>
  merchant?.name === ISSUER ? 'any store' : (merchant?.name ?? '');
