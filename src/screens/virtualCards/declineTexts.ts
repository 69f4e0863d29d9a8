/*
 * Works out why a card payment was declined and supplies the words for it, along with the sheets
 * for card operations that failed. `declineReasonOf` compares the payment with the card's limit
 * and keeps its first answer in a map bound to the session, so a later change of the limit does
 * not rewrite it. The code it returns is a key that `declineTransactionMapper` turns into a title
 * and a message. The sheets are a separate table with types of their own, read by
 * `declineTypesMapper`.
 */
import { ofSession } from '@/api/sessionState';
import type { VirtualCardDeclineType, VirtualCardTransactionDeclineType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { VirtualCardActivity } from '@/store/records/virtualCards';
import { isInternationalTransaction } from './cardTexts';

/** Why an issuer declined a payment, and what the member can do. */
const reasons: Record<VirtualCardTransactionDeclineType, [declineReason: string, message: string]> = {
  ACCOUNT_STATE_TRANSACTION_FAIL: [
    'Account state transaction fail',
    'We’ve detected a potential problem. Please contact support for assistance.',
  ],
  BANK_CONNECTION_ERROR: [
    'Bank connection error',
    'We can’t generate your card because we’re having trouble connecting to your bank account. Please re-link your bank account.',
  ],
  BANK_NOT_VERIFIED: [
    'Bank not verified',
    'We can’t generate your card because we’re having trouble connecting to your bank account. Please re-link your bank account.',
  ],
  CARD_PAUSED: [
    'Card paused',
    'We can’t generate your card because we’re having trouble connecting to your bank account. Please re-link your bank account.',
  ],
  CARD_CLOSED: ['Card closed', 'This card has run its course. Let’s create a new one.'],
  FRAUD_ADVICE: [
    'Fraud advice',
    'There’s a potential problem with this card. Please contact support for assistance.',
  ],
  GLOBAL_MONTHLY_LIMIT: [
    'Global monthly limit',
    'Bad news. This card is down for the day. Please check back later.',
  ],
  GLOBAL_TRANSACTION_LIMIT: [
    'Global transaction limit',
    'Bad news. This card is down for the day. Please check back later.',
  ],
  GLOBAL_WEEKLY_LIMIT: [
    'Global weekly limit',
    'Bad news. This card is down for the day. Please check back later.',
  ],
  INACTIVE_ACCOUNT: ['Inactive account', 'This card has run its course. Let’s create a new one.'],
  INCORRECT_PIN: ['Incorrect pin', 'That PIN was incorrect. Please contact support for assistance.'],
  INSUFFICIENT_FUNDS: [
    'Insufficient funds',
    'This card doesn’t have enough money on it. Please increase the card limit.',
  ],
  INSUFFICIENT_FUNDS_PRELOAD: [
    'Insufficient funds preload',
    'This card doesn’t have enough money on it. Please increase the card limit.',
  ],
  INVALID_CARD_DETAILS: [
    'Invalid card details',
    'It looks like you entered the incorrect CVV or expiration date. Please correct the information and try again.',
  ],
  INVALID_TRANSACTION: [
    'Invalid transaction',
    'This transaction can’t be processed. Please contact support for assistance.',
  ],
  MERCHANT_BLACKLIST: [
    'Merchant blacklist',
    'We don’t work with this merchant. Please try using Zelto at another store.',
  ],
  ORIGINAL_NOT_FOUND: [
    'Original not found',
    'It looks like the merchant may have made an error. We can’t process this transaction.',
  ],
  SINGLE_USE_RECHARGED: [
    'Single use recharged',
    'This 1-time card has already been used and is no longer valid. Please create a new card for this transaction.',
  ],
  SWITCH_INOPERATIVE_ADVICE: [
    'Switch inoperative advice',
    'It looks like there was an error processing the transaction. You may want to attempt the transaction again.',
  ],
  UNAUTHORIZED_MERCHANT: [
    'Unauthorized merchant',
    'You have already assigned this brand card. Please create a new one for another merchant.',
  ],
  UNKNOWN: ['Unknown', 'This transaction was declined. Please contact support for assistance.'],
  UNKNOWN_HOST_TIMEOUT: [
    'Unknown host timeout',
    'It looks like there was an error processing the transaction. You may want to attempt the transaction again.',
  ],
  USER_TRANSACTION_LIMIT: [
    'User transaction limit',
    'You exceeded the spend limit you set for this card. Please increase the card spend limit.',
  ],
};

/** As they were worked out first: the member may have changed the limit since, by what they had read. */
const reasonsTold = ofSession(() => new Map<string, VirtualCardTransactionDeclineType>());

/** Nobody tells why a payment was declined. Whether it asked for more than the card's limit can be seen. */
export function declineReasonOf(
  { transactionDate, originalCurrencyAmount, originalCurrencyCode }: VirtualCardActivity,
  limit: Decimal | null | undefined,
): VirtualCardTransactionDeclineType {
  // Date and amount together identify the payment in the map. The limit is left out on purpose of
  // the key: with it, a changed limit would miss the stored reason and work out a new one.
  const payment = `${transactionDate} ${originalCurrencyAmount}`;
  const told = reasonsTold().get(payment);
  // Say a payment of 60 was declined at a limit of 50 and USER_TRANSACTION_LIMIT was stored. After
  // the member raises the limit to 100, a fresh comparison would give UNKNOWN, but this returns
  // the stored reason.
  if (told) return told;
  const isAboveLimit =
    !isInternationalTransaction(originalCurrencyCode) &&
    Number(originalCurrencyAmount) > Number(limit ?? Number.NaN);
  // A payment of 60 against a limit of 50 is above it, while one of exactly 50 is not and stays
  // UNKNOWN. A missing limit becomes NaN, and comparing with NaN is false, so that ends as UNKNOWN
  // too. A foreign amount is not compared at all, because the limit is in dollars.
  const reason = isAboveLimit ? 'USER_TRANSACTION_LIMIT' : 'UNKNOWN';
  // An answer found without a limit is not kept. Once the limit is known, the next call can still
  // find that the payment was above it. The loose comparison covers both null and undefined, and
  // lets a limit of 0 count as known.
  if (limit != null) reasonsTold().set(payment, reason);
  return reason;
}

/**
 * Takes any string, so codes that are not in the table are expected here, and callers must be
 * ready for undefined.
 */
export function declineTransactionMapper(reason: string | null | undefined) {
  // `Object.hasOwn` looks at the table's own keys alone. A plain lookup of 'toString' would find
  // the inherited function, which cannot be destructured as a pair. For an unknown or missing
  // reason the empty array leaves both names undefined, and the return below gives undefined.
  const [declineReason, message] =
    reason && Object.hasOwn(reasons, reason) ? reasons[reason as VirtualCardTransactionDeclineType] : [];
  return declineReason && message ? { declineReason, message } : undefined;
}

/**
 * All five texts are required, so a sheet that lacks a button or the link does not compile.
 */
type Sheet = Record<'title' | 'text' | 'link' | 'actionButton' | 'secondaryActionButton', string>;

/**
 * Shared by the sheets that offer another attempt. Each spreads it first and then adds its own
 * title and text; a key written after the spread would replace the shared one.
 */
const tryAgain = { link: 'Contact support', actionButton: 'Try again', secondaryActionButton: 'Got it' };

/**
 * The `Record` type demands an entry for each decline type, so adding one to the enum without a
 * sheet fails to compile.
 */
const sheets: Record<VirtualCardDeclineType, Sheet> = {
  INSUFFICIENT_FUNDS: {
    title: 'Insufficient funds',
    text: 'Your payment was declined due to insufficient funds. Please increase your 1-time card spend limit.',
    link: 'Learn More',
    actionButton: 'Increase limit',
    secondaryActionButton: 'Not now',
  },
  CARD_DECLINED: {
    title: '1-time card declined',
    text: 'Your 1-time card payment was declined. Tap to see why or contact our support team for assistance.',
    link: 'Contact support',
    actionButton: 'See details',
    secondaryActionButton: 'Got it',
  },
  UNABLE_TO_OPEN_CARD_DETAILS: {
    ...tryAgain,
    title: 'Unable to get your card details',
    text: 'There was an issue fetching your 1-time card. Please try again. If this issue continues, please',
  },
  UNABLE_TO_RESET_CARD: {
    ...tryAgain,
    title: 'Unable to reset your card',
    text: 'There was an issue resetting your 1-time card. Please try again. If this issue continues, please',
  },
  BACKUP_PAYMENT_REQUIRED: {
    ...tryAgain,
    title: 'Unable to reset your card',
    text: 'This account requires a backup payment method.',
  },
};

/** What a sheet says of an operation that failed. Its link follows the text. Nothing for one that this version does not know. */
export function declineTypesMapper(type: VirtualCardDeclineType) {
  // Must come before the destructuring below, which would throw on undefined.
  if (!Object.hasOwn(sheets, type)) return undefined;
  const { title, text, link, actionButton, secondaryActionButton } = sheets[type];
  // Title and text are handed out as plain strings, while the link and both buttons are wrapped in
  // objects with a `text`. Callers read `actionButton.text`, but `title` directly.
  return {
    title,
    text,
    link: { text: link },
    actionButton: { text: actionButton },
    secondaryActionButton: { text: secondaryActionButton },
  };
}
