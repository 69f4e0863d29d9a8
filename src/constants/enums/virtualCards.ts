import type { ValueOf } from './valueOf';

/** Life state of a virtual card. */
export const VirtualCardStatus = {
  PENDING: 'PENDING',
  ACTIVE: 'ACTIVE',
  USED: 'USED',
  CANCELLED: 'CANCELLED',
  REFUNDED: 'REFUNDED',
  EXPIRED: 'EXPIRED',
  DISPUTED: 'DISPUTED',
} as const;
export type VirtualCardStatus = ValueOf<typeof VirtualCardStatus>;

/** How far a request for a virtual card got. */
export const VirtualCardProcessedStatus = {
  IN_PROGRESS: 'IN_PROGRESS',
  SUCCESS: 'SUCCESS',
  FAIL: 'FAIL',
} as const;
export type VirtualCardProcessedStatus = ValueOf<typeof VirtualCardProcessedStatus>;

export const VirtualCardTransactionStatus = {
  APPROVED: 'APPROVED',
  DECLINED: 'DECLINED',
} as const;
export type VirtualCardTransactionStatus = ValueOf<typeof VirtualCardTransactionStatus>;

/** Which operation on a virtual card is under way; LOADED when none is. */
export const VirtualCardLoadingType = {
  CREATE_CARD: 'CREATE_CARD',
  CANCEL_CARD: 'CANCEL_CARD',
  FETCH_CARD_DETAIL: 'FETCH_CARD_DETAIL',
  UPDATE_CARD_LIMIT: 'UPDATE_CARD_LIMIT',
  LOADED: 'LOADED',
  UPDATE_CARD_FUNDING_SOURCE: 'UPDATE_CARD_FUNDING_SOURCE',
} as const;
export type VirtualCardLoadingType = ValueOf<typeof VirtualCardLoadingType>;

/** Why creating a card stops for review, and so which notice is shown. */
export const VirtualCardReviewType = {
  TERMS_AND_CONDITION: 'TERMS_AND_CONDITION',
  IN_REVIEW: 'IN_REVIEW',
  IDENTITY_VERIFICATION: 'IDENTITY_VERIFICATION',
  LOCKED_ACCOUNT: 'LOCKED_ACCOUNT',
  MFA_VERIFICATION: 'MFA_VERIFICATION',
  CIP_VERIFICATION: 'CIP_VERIFICATION',
  MAINTENANCE: 'MAINTENANCE',
  RELINK_BANK_ACCOUNT: 'RELINK_BANK_ACCOUNT',
  UNABLE_TO_CREATE_CARD: 'UNABLE_TO_CREATE_CARD',
  NO_VALID_ACCOUNTS: 'NO_VALID_ACCOUNTS',
} as const;
export type VirtualCardReviewType = ValueOf<typeof VirtualCardReviewType>;

/** The processor that issued the card. */
export const VirtualCardVendor = {
  LITHIC: 'LITHIC',
  I2C: 'I2C',
} as const;
export type VirtualCardVendor = ValueOf<typeof VirtualCardVendor>;

/** Why an operation on a virtual card failed in the app. */
export const VirtualCardDeclineType = {
  UNABLE_TO_OPEN_CARD_DETAILS: 'UNABLE_TO_OPEN_CARD_DETAILS',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  CARD_DECLINED: 'CARD_DECLINED',
  UNABLE_TO_RESET_CARD: 'UNABLE_TO_RESET_CARD',
  BACKUP_PAYMENT_REQUIRED: 'BACKUP_PAYMENT_REQUIRED',
} as const;
export type VirtualCardDeclineType = ValueOf<typeof VirtualCardDeclineType>;

/** Why the issuer declined a purchase made with a virtual card. */
export const VirtualCardTransactionDeclineType = {
  ACCOUNT_STATE_TRANSACTION_FAIL: 'ACCOUNT_STATE_TRANSACTION_FAIL',
  BANK_CONNECTION_ERROR: 'BANK_CONNECTION_ERROR',
  BANK_NOT_VERIFIED: 'BANK_NOT_VERIFIED',
  CARD_PAUSED: 'CARD_PAUSED',
  CARD_CLOSED: 'CARD_CLOSED',
  FRAUD_ADVICE: 'FRAUD_ADVICE',
  GLOBAL_MONTHLY_LIMIT: 'GLOBAL_MONTHLY_LIMIT',
  GLOBAL_TRANSACTION_LIMIT: 'GLOBAL_TRANSACTION_LIMIT',
  GLOBAL_WEEKLY_LIMIT: 'GLOBAL_WEEKLY_LIMIT',
  INACTIVE_ACCOUNT: 'INACTIVE_ACCOUNT',
  INCORRECT_PIN: 'INCORRECT_PIN',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  INSUFFICIENT_FUNDS_PRELOAD: 'INSUFFICIENT_FUNDS_PRELOAD',
  INVALID_CARD_DETAILS: 'INVALID_CARD_DETAILS',
  INVALID_TRANSACTION: 'INVALID_TRANSACTION',
  MERCHANT_BLACKLIST: 'MERCHANT_BLACKLIST',
  ORIGINAL_NOT_FOUND: 'ORIGINAL_NOT_FOUND',
  SINGLE_USE_RECHARGED: 'SINGLE_USE_RECHARGED',
  SWITCH_INOPERATIVE_ADVICE: 'SWITCH_INOPERATIVE_ADVICE',
  UNAUTHORIZED_MERCHANT: 'UNAUTHORIZED_MERCHANT',
  UNKNOWN: 'UNKNOWN',
  UNKNOWN_HOST_TIMEOUT: 'UNKNOWN_HOST_TIMEOUT',
  USER_TRANSACTION_LIMIT: 'USER_TRANSACTION_LIMIT',
} as const;
export type VirtualCardTransactionDeclineType = ValueOf<typeof VirtualCardTransactionDeclineType>;
