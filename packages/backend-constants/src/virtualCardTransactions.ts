/** What happens with the money on a virtual card. */

import { names } from './names';

/**
 * Three levels of status are kept apart: the activity itself, the issuer's answer to a
 * transaction, and how far its processing has come. A refusal is 'DENIED' on the first and
 * 'DECLINED' on the second.
 */
export const virtualCardActivity = {
  VirtualCardActivityType: names('REFUND', 'PURCHASE', 'DISPUTE'),
  VirtualCardActivityTransactionType: names('AUTH', 'CAPTURE', 'REVERSAL', 'VOID'),
  VirtualCardActivityStatus: names('COMPLETED', 'PROCESSING', 'DENIED'),
  VirtualCardActivityTransactionStatus: names('APPROVED', 'DECLINED'),
  VirtualCardActivityProcessedStatus: names('IN_PROGRESS', 'SUCCESS', 'FAIL'),
} as const;

/**
 * `VirtualCardTransactionListStatus` is written out, as its key `COMPLETE` holds 'COMPLETED'.
 * Looking it up by that value finds nothing, while `PROCESSING` works as key and value alike.
 */
export const virtualCardTransactions = {
  VirtualCardTransactionSource: names('WEBHOOK', 'TRANSACTION_HISTORY', 'EXPIRED_AUTH_CLOUD_FUNCTION'),
  VirtualCardTransactionType: names('POS_PURCHASE', 'POS_SIGNATURE_RETURN', 'UNKNOWN'),
  VirtualCardTransactionSubType: names(
    'PRE_AUTH',
    'AUTH_ADVICE',
    'CAPTURE',
    'REVERSAL',
    'SERVICE_FEE',
    'UNKNOWN',
    'VOID',
    'REFUND_VOID',
  ),
  VirtualCardTransactionDeclinedReason: names(
    'UNKNOWN',
    'INSUFFICIENT_FUNDS',
    'PROGRAM_DOWN',
    'CARD_CLOSED',
    'INCORRECT_DETAILS',
    'AVS_TO_OTHER_MERCHANT',
    'CONTACT_SUPPORT',
    'DO_NOT_SEND',
    'INVALID_MERCHANT',
  ),
  VirtualCardTransactionListType: names('PURCHASE', 'REFUND', 'DECLINE'),
  VirtualCardTransactionListStatus: {
    COMPLETE: 'COMPLETED',
    PROCESSING: 'PROCESSING',
    PROCESSING_REFUND: 'PROCESSING_REFUND',
    PENDING_REFUND: 'PENDING_REFUND',
    CANCELLED: 'CANCELLED',
    DECLINED: 'DECLINED',
  },
} as const;

/**
 * Both lists repeat words from `virtualCardActivity` but are built separately, so a word added
 * there does not appear here.
 */
export const virtualCardAuthorizations = {
  VirtualCardTransactionAuthResult: names('APPROVED', 'DECLINED'),
  VirtualCardTransactionAuthProcessingStatus: names('IN_PROGRESS', 'SUCCESS', 'FAIL'),
} as const;

/**
 * Three statuses are shared with `VirtualCardTransactionListStatus`, but a finished reversal is
 * 'SUCCESS' where the list says 'COMPLETED'.
 */
export const reversals = {
  ReversalStatus: names('SUCCESS', 'FAIL', 'PENDING_REFUND', 'PROCESSING_REFUND', 'CANCELLED'),
  ReversalDestination: names(
    'CASH_BALANCE',
    'REWARDS_BALANCE',
    'GIFT_CARD_BALANCE',
    'BANK_ACCOUNT',
    'BANK_CARD',
  ),
} as const;
