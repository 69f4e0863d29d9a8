/*
 * Holds fixed texts for merchants, their card-linked offers, the home page's next-up card and
 * pending actions. Each table is a const object paired with a type of the same name. The three
 * card-linked offer tables are compared with the backend's package in appEnums.test.ts, so their
 * values cannot change here alone.
 */
import type { ValueOf } from './valueOf';

export const MerchantStatus = {
  ACTIVE: 'ACTIVE',
  MAINTENANCE: 'MAINTENANCE',
} as const;
export type MerchantStatus = ValueOf<typeof MerchantStatus>;

export const CardLinkedOfferStatus = {
  ON: 'ON',
  OFF: 'OFF',
} as const;
export type CardLinkedOfferStatus = ValueOf<typeof CardLinkedOfferStatus>;

/**
 * Has the same ON and OFF as CardLinkedOfferStatus, so the compiler does not notice when one is
 * used for the other.
 */
export const CardLinkedOfferPromoStatus = {
  ON: 'ON',
  OFF: 'OFF',
} as const;
export type CardLinkedOfferPromoStatus = ValueOf<typeof CardLinkedOfferPromoStatus>;

/** Period of the cap on a card-linked offer's earnings. */
export const CardLinkedOfferCapType = {
  DAILY: 'DAILY',
  WEEKLY: 'WEEKLY',
  MONTHLY: 'MONTHLY',
  PER_TRANSACTION: 'PER_TRANSACTION',
  LIFETIME: 'LIFETIME',
} as const;
/**
 * LIFETIME is one word here, while TransactionLimitType writes LIFE_TIME; the two do not match.
 */
export type CardLinkedOfferCapType = ValueOf<typeof CardLinkedOfferCapType>;

/** Shown as the card's header, hence the blanks. */
export const HomePageNextUpEnum = {
  NEXT_MILESTONE: 'NEXT MILESTONE',
  ROYALTY_LEVEL: 'ROYALTY LEVEL',
} as const;
export type HomePageNextUpEnum = ValueOf<typeof HomePageNextUpEnum>;

export const PendingActionEvents = {
  ACCOUNT_SETUP: 'ACCOUNT_SETUP',
  BANK_CONNECT_STATUS_CHANGED: 'BANK_CONNECT_STATUS_CHANGED',
  USER_PENDING_DOCUMENTS: 'USER_PENDING_DOCUMENTS',
  USER_REGISTERED_CIP_ENCOURAGED: 'USER_REGISTERED_CIP_ENCOURAGED',
  VIRTUAL_CARD_EXPIRED: 'VIRTUAL_CARD_EXPIRED',
  VIRTUAL_CARD_GENERATED: 'VIRTUAL_CARD_GENERATED',
  VIRTUAL_CARD_TRANSACTION_DECLINED: 'VIRTUAL_CARD_TRANSACTION_DECLINED',
  PARTY_INVITE: 'PARTY_INVITE',
  PARTY_WITH_WATCHED_MERCHANT_ACTIVE: 'PARTY_WITH_WATCHED_MERCHANT_ACTIVE',
  BOOST_EXPIRING: 'BOOST_EXPIRING',
} as const;
export type PendingActionEvents = ValueOf<typeof PendingActionEvents>;
