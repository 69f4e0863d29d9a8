/** Members' purchases, and the cashback and vouchers that come of them. */

import { names } from './names';

/**
 * 'PENDING' and 'AVAILABLE' also occur in `CashbackVoucherStatus`, but the ends differ: a cashback
 * is cancelled or refunded, a voucher is used or expires.
 */
export const cashbacks = {
  CashbackStatus: names('PENDING', 'AVAILABLE', 'CANCELLED', 'REFUNDED'),
  CashbackType: names('PURCHASER', 'INVITER', 'NETWORK', 'ZELTO'),
} as const;

export const cashbackVouchers = {
  CashbackVoucherType: names('INVITE', 'SIGNUP', 'GOODWILL', 'ZELTOTOKEN', 'CHALLENGE', 'MILESTONE'),
  CashbackVoucherStatus: names('AVAILABLE', 'USED', 'PENDING', 'EXPIRED'),
  CashbackVoucherRewardType: names('VOUCHER', 'CASH'),
} as const;

export const networkCompression = {
  NetworkCompressionExemptionStatus: names('PENDING', 'ACTIVE', 'REVOKED'),
  NetworkCompressionExemptionEventType: names(
    'PURCHASE',
    'REFERRAL',
    'REGISTRATION',
    'PREMIER_SEAT',
    'GOODWILL',
  ),
} as const;

/**
 * Two values hold a space where their key has an underscore: 'REMOVED DUPE' and 'NOT DISTRIBUTED'.
 * That is why these tables are written out, and why a check for 'REMOVED' by equality does not
 * cover duplicates. `UserPurchaseType` has 'CARD_LINK', without the '_OFFER' ending that
 * `OfferType` uses.
 */
export const purchases = {
  UserPurchaseStatus: {
    PLACED: 'PLACED',
    PROCESSING: 'PROCESSING',
    COMPLETED: 'COMPLETED',
    CANCELLED: 'CANCELLED',
    REFUNDED: 'REFUNDED',
    AUTHORIZED: 'AUTHORIZED',
    CLEARED: 'CLEARED',
    REMOVED: 'REMOVED',
    REMOVED_DUPE: 'REMOVED DUPE',
    REVIEW: 'REVIEW',
  },
  UserPurchaseNetworkDistributionStatus: { DISTRIBUTED: 'DISTRIBUTED', NOT_DISTRIBUTED: 'NOT DISTRIBUTED' },
  UserPaymentMethods: names(
    'CREDIT_CARD',
    'BANK_ACCOUNT',
    'VIDAZAVU',
    'PAYPAL',
    'APPLE_PAY',
    'GOOGLE_PAY',
    'VENMO',
  ),
  UserPurchaseType: names(
    'GIFT_CARD',
    'VIRTUAL_CARD',
    'CARD_LINK',
    'PARTY',
    'MULTI_USE_VIRTUAL_CARD_RESERVATION',
  ),
} as const;
