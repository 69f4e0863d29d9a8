/*
 * Sorts the wallet's payment methods into five lists: three by limit level 0, 1 or 2, and two for
 * methods without such a level, split by whether they count as verified. A blocked payment type
 * overrides a method's own level and sends it to level 0. Cards are placed first, then bank
 * accounts, PayPal accounts and the fixed rows, which sets the order within a list. The lists are
 * built anew on each call.
 */
import { PaymentMethodType } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import type { PaymentState } from '@/store/slices/payment';
import { thumbnails } from '../funding/paymentPictures';

export interface PaymentMethodsByLimitTier {
  /** They may not pay at all. */
  limit_tier_0: PaymentMethod[];
  limit_tier_1: PaymentMethod[];
  limit_tier_2: PaymentMethod[];
  no_tier_verified: PaymentMethod[];
  no_tier_unverified: PaymentMethod[];
}

/** Ways to pay that the member does not hold as a record. They are listed only while they are blocked. */
const blockedRows: [PaymentMethodType, PaymentMethod][] = [
  [PaymentMethodType.APPLE_PAY, { image: thumbnails.applePay, title: 'Apple Pay' }],
  [PaymentMethodType.GOOGLE_PAY, { image: thumbnails.googlePay, title: 'Google Pay' }],
  [PaymentMethodType.VIDAZAVU, { image: thumbnails.balance, title: 'Zelto Pay' }],
];

type Wallet = Pick<PaymentState, 'bankCards' | 'achAccounts' | 'paypalAccounts' | 'blockedPaymentTypes'>;

/** Where each payment method stands with the security review. */
export function paymentMethodsByTier(wallet: Wallet): PaymentMethodsByLimitTier {
  const { bankCards, achAccounts, paypalAccounts, blockedPaymentTypes } = wallet;
  const sorted: PaymentMethodsByLimitTier = {
    limit_tier_0: [],
    limit_tier_1: [],
    limit_tier_2: [],
    no_tier_verified: [],
    no_tier_unverified: [],
  };
  // With BANK_CARD blocked, a card of level 2 gets 0. Otherwise the method's own level comes back,
  // which may be null or undefined.
  const levelOf = (method: PaymentMethod, type: PaymentMethodType) =>
    blockedPaymentTypes.includes(type) ? 0 : method.limitedTierLevel;

  // `isVerified` counts only when the level is none of 0, 1 and 2. The level 0 entry is a copy, so
  // the record in the wallet keeps its spent amount.
  function place(method: PaymentMethod, level: number | null | undefined, isVerified: boolean) {
    // Nothing can be spent there, whatever was spent before.
    if (level === 0) sorted.limit_tier_0.push({ ...method, limitedTierSpent: null });
    else if (level === 1) sorted.limit_tier_1.push(method);
    else if (level === 2) sorted.limit_tier_2.push(method);
    else sorted[isVerified ? 'no_tier_verified' : 'no_tier_unverified'].push(method);
  }

  for (const card of bankCards) {
    place(card, levelOf(card, PaymentMethodType.BANK_CARD), !!card.authChargeVerified);
  }
  for (const account of achAccounts) place(account, levelOf(account, PaymentMethodType.BANK_ACCOUNT), true);
  for (const account of paypalAccounts) {
    const level = levelOf(account, PaymentMethodType.PAYPAL);
    // A PayPal account without a level is left out altogether, where a card or bank account would
    // go to a no-tier list.
    if (level !== null && level !== undefined) place(account, level, false);
  }
  for (const [type, row] of blockedRows) {
    if (blockedPaymentTypes.includes(type)) sorted.limit_tier_0.push(row);
  }
  return sorted;
}
