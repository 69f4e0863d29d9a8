/** Chargebacks, refunds and the recovery of losses. */

import { names } from './names';

/**
 * Two statuses hold a space where the key has an underscore: IN_PROGRESS is IN PROGRESS. The email
 * words are a separate set in lower case, with canceled spelt with one l, and WON has no
 * counterpart among the statuses.
 */
export const chargebacks = {
  ChargebackStatus: {
    NEW: 'NEW',
    REVERSED: 'REVERSED',
    SETTLED: 'SETTLED',
    LOST: 'LOST',
    IN_PROGRESS: 'IN PROGRESS',
    EVIDENCE_SUBMITTED: 'EVIDENCE SUBMITTED',
    DECLINED: 'DECLINED',
    EXPIRED: 'EXPIRED',
    CANCELLED: 'CANCELLED',
  },
  ChargebackIsVanillaCC: names('YES', 'NO', 'UNKNOWN'),
  ChargebackRequestType: names('CREATE', 'UPDATE'),
  ChargebackStatusEmail: {
    OPENED: 'opened',
    REVERSED: 'reversed',
    WAS_LOST: 'was lost',
    WON: 'won',
    SETTLED: 'settled',
    CANCELLED: 'canceled',
  },
} as const;

export const preChargebackAlerts = {
  PreChargebackAlertSource: names('VERIFI', 'ETHOCA'),
  PreChargebackAlertTypes: names('DISPUTE', 'ETHOCA_DISPUTE', 'ETHOCA_FRAUD'),
  PreChargebackAlertStatus: names('RECEIVED', 'RESOLVED', 'DECLINED', 'ERROR', 'EXPIRED'),
} as const;

/**
 * APPROVED, CLEARED and REFUNDED are separate statuses, so none of them stands for the others.
 */
export const refunds = {
  RefundStatus: names('APPROVED', 'CLEARED', 'DENIED', 'ERROR', 'PENDING', 'REFUNDED', 'REVIEW'),
  RefundMethodType: names('ORIGINAL', 'VIDAZAVU'),
  RefundEmailType: names('REQUESTED', 'ISSUED', 'DENIED'),
  RefundType: names('GIFT_CARD', 'VIRTUAL_CARD', 'CASH_BALANCE', 'RESERVE_BALANCE', 'GIFT_CARD_BALANCE'),
} as const;

/**
 * IN_PROGRESS has its underscore here, unlike the value of the chargeback status of that name.
 */
export const transactionRecovery = {
  TransactionRecoveryLogsStatus: names('IN_PROGRESS', 'SETTLED', 'FAILED'),
  TransactionRecoveryLogsRecoveryType: names(
    'CHARGEBACK',
    'PRE_CHARGEBACK_ALERT',
    'POTENTIAL_CHARGEBACK',
    'REFUND',
  ),
} as const;
