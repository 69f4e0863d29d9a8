import type { ValueOf } from './valueOf';

/** Kind of a money movement: keys funding selection, limits and fees, and names the kind of a history row. */
export const TransactionType = {
  PARTY: 'PARTY',
  DEPOSIT: 'DEPOSIT',
  WITHDRAW: 'WITHDRAW',
  GIFT_CARD: 'GIFT_CARD',
  P2P_DEPOSIT: 'P2P_DEPOSIT',
  P2P_WITHDRAW: 'P2P_WITHDRAW',
  VIRTUAL_CARD: 'VIRTUAL_CARD',
  MULTI_USE_VIRTUAL_CARD_RESERVATION: 'MULTI_USE_VIRTUAL_CARD_RESERVATION',
  RESERVE_DEPOSIT: 'RESERVE_DEPOSIT',
  CARD_LINKED_OFFER: 'CARD_LINKED_OFFER',
  BONUS: 'BONUS',
  ROYALTY: 'ROYALTY',
  NETWORK: 'NETWORK',
} as const;
export type TransactionType = ValueOf<typeof TransactionType>;

/** Status of a history row. The backend calls a complete one AVAILABLE. */
export const TransactionStatusType = {
  COMPLETE: 'AVAILABLE',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  PENDING: 'PENDING',
} as const;
export type TransactionStatusType = ValueOf<typeof TransactionStatusType>;

/** Compared with a history row's `depositType`, where the backend sends its display texts. */
export const BonusType = {
  INVITE: '$5 Invite',
  PARTY: 'Zelto Party',
  CHALLENGE: 'Account Setup',
  RESCUE: 'RESCUE',
} as const;
export type BonusType = ValueOf<typeof BonusType>;

/** CLO is a card-linked offer, REGULAR the gift-card offer. */
export const PreferredOfferType = {
  CLO: 'CLO',
  REGULAR: 'REGULAR',
} as const;
export type PreferredOfferType = ValueOf<typeof PreferredOfferType>;

/** VIDAZAVU pays from the balance held in the app. */
export const PaymentMethodType = {
  BANK_ACCOUNT: 'BANK_ACCOUNT',
  BANK_ACH: 'BANK_ACH',
  BANK_CARD: 'BANK_CARD',
  APPLE_PAY: 'APPLE_PAY',
  GOOGLE_PAY: 'GOOGLE_PAY',
  PAYPAL: 'PAYPAL',
  VIDAZAVU: 'VIDAZAVU',
  CASH_BALANCE: 'CASH_BALANCE',
  VENMO: 'VENMO',
  CREDIT_CARD: 'CREDIT_CARD',
} as const;
export type PaymentMethodType = ValueOf<typeof PaymentMethodType>;

export const PaymentMethodSubType = {
  CHECKING: 'CHECKING',
  SAVING: 'SAVING',
  DEBIT: 'DEBIT',
  CREDIT: 'CREDIT',
} as const;
export type PaymentMethodSubType = ValueOf<typeof PaymentMethodSubType>;

/** Why an entered amount is refused. UNDEFINED: no amount, or an identity-verification limit is reached. */
export const InvalidTransactionAmountReason = {
  UNDEFINED: 'UNDEFINED',
  ZERO: 'ZERO',
  ZERO_WITH_DOT: 'ZERO_WITH_DOT',
  NOT_A_NUMBER: 'NOT_A_NUMBER',
  VIOLATES_MIN_LIMIT: 'VIOLATES_MIN_LIMIT',
  VIOLATES_MAX_LIMIT: 'VIOLATES_MAX_LIMIT',
  EXCEEDS_WITHDRAWABLE_BALANCE: 'EXCEEDS_WITHDRAWABLE_BALANCE',
} as const;
export type InvalidTransactionAmountReason = ValueOf<typeof InvalidTransactionAmountReason>;

/** Why a funding source cannot serve a kind of transaction. */
export const TransactionTypeErrors = {
  ACCOUNT_UNLINKED: 'ACCOUNT_UNLINKED',
  BACKUP_REQUIRED: 'BACKUP_REQUIRED',
  EXPIRED_PAYMENT: 'EXPIRED_PAYMENT',
  NO_VALID_ACCOUNTS: 'NO_VALID_ACCOUNTS',
  NO_ACCOUNTS: 'NO_ACCOUNTS',
  INSUFFICIENT_FUNDS: 'INSUFFICIENT_FUNDS',
  VIOLATES_MAX_LIMIT: 'VIOLATES_MAX_LIMIT',
  IS_TIER_LIMITED: 'IS_TIER_LIMITED',
} as const;
export type TransactionTypeErrors = ValueOf<typeof TransactionTypeErrors>;

/** Slots for which a member can prefer a funding source. */
export const PaymentPreferenceOption = {
  BACKUP: 'BACKUP',
  PRIMARY: 'PRIMARY',
  GIFT_CARDS: 'GIFT_CARDS',
  ONE_TIME_CARDS: 'ONE_TIME_CARDS',
  DEPOSITS: 'DEPOSITS',
} as const;
export type PaymentPreferenceOption = ValueOf<typeof PaymentPreferenceOption>;

/** Which slot of a transaction's funding is being chosen. */
export const PaymentSelectionType = {
  MAIN: 'MAIN',
  BACKUP: 'BACKUP',
} as const;
export type PaymentSelectionType = ValueOf<typeof PaymentSelectionType>;

/** When the funding of a transaction is checked: before the confirmation screen or on it. */
export const TransactionValidationEntry = {
  PRE_CONFIRM: 'PRE_CONFIRM',
  CONFIRM: 'CONFIRM',
} as const;
export type TransactionValidationEntry = ValueOf<typeof TransactionValidationEntry>;

/** The three parts of the balance held in the app. */
export const VidazavuOptions = {
  GIFT_CARD_BALANCE: 'GIFT_CARD_BALANCE',
  CASH_BALANCE: 'CASH_BALANCE',
  REWARDS_BALANCE: 'REWARDS_BALANCE',
} as const;
export type VidazavuOptions = ValueOf<typeof VidazavuOptions>;

export const TransactionListType = {
  WALLET: 'WALLET',
  REWARDS: 'REWARDS',
  CASH_BALANCE: 'CASH_BALANCE',
} as const;
export type TransactionListType = ValueOf<typeof TransactionListType>;

/** Which balance the explanation sheet explains. */
export const WalletModalType = {
  CASH_BALANCE: 'CASH_BALANCE',
  ZELTO_BALANCE: 'ZELTO_BALANCE',
  REWARD_BALANCE: 'REWARD_BALANCE',
  GIFT_CARD_BALANCE: 'GIFT_CARD_BALANCE',
  WITHDRAWABLE_BALANCE: 'WITHDRAWABLE_BALANCE',
  AVAILABLE_ZELTO_BALANCE: 'AVAILABLE_ZELTO_BALANCE',
} as const;
export type WalletModalType = ValueOf<typeof WalletModalType>;

/** Kinds of transaction that can ask for a backup funding source. */
export const TransactionTypesRequiringBackup: readonly TransactionType[] = [
  'PARTY',
  'DEPOSIT',
  'GIFT_CARD',
  'P2P_DEPOSIT',
  'RESERVE_DEPOSIT',
  'CARD_LINKED_OFFER',
];
