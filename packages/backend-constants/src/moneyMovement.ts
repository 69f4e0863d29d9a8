/** Deposits into balances, withdrawals, and transfers between members. */

import { names } from './names';

/**
 * Status, type, source and reason are independent tables. `CashBalanceDepositType` tells which
 * balance is meant, and its values also occur in `WithdrawSource`, which adds the rewards and
 * bonus balances.
 */
export const cashBalanceDeposits = {
  CashBalanceDepositStatus: names('AVAILABLE', 'FAILED', 'PENDING', 'REFUNDED', 'REVERSED', 'REVIEW'),
  CashBalanceDepositType: names('CASH_BALANCE', 'RESERVE_BALANCE', 'GIFT_CARD_BALANCE'),
  CashBalanceDepositSource: names('USER', 'SYSTEM', 'P2P_USER', 'P2P_SYSTEM'),
  CashBalanceDepositReason: names('VIRTUAL_CARD_REFUND', 'BILL_PAY_REFUND'),
} as const;

export const cashBalanceAvailability = {
  CashBalanceAvailabilityType: names('INSTANT', 'STANDARD'),
} as const;

/**
 * These statuses are not those of `CashBalanceDepositStatus`: only 'AVAILABLE' and 'PENDING' occur
 * in both, so a switch written for one does not cover the other.
 */
export const deposits = {
  DepositCategory: names('BONUS', 'MILESTONE', 'CHALLENGE', 'REFUND'),
  DepositStatus: names('AVAILABLE', 'PENDING', 'RETURNED', 'CANCELLED'),
} as const;

/**
 * `TransferStatus` is written out because `NA` has the value 'N/A', which holds a slash. Every
 * receiver destination is also a sender source, but not the other way round: the wallets, the
 * reward balance and 'SPLIT_PAY' can only send. The sender's 'REWARD_BALANCE' is singular, while
 * `WithdrawSource` has 'REWARDS_BALANCE', so the two texts never match.
 */
export const transfers = {
  TransferType: names('PAY', 'REQUEST'),
  TransferStatus: {
    NA: 'N/A',
    PAID: 'PAID',
    READY: 'READY',
    FAILED: 'FAILED',
    PENDING: 'PENDING',
    EXPIRED: 'EXPIRED',
    SETTLED: 'SETTLED',
    DECLINED: 'DECLINED',
    CANCELLED: 'CANCELLED',
    PROCESSING: 'PROCESSING',
  },
  SenderSourceType: names(
    'REWARD_BALANCE',
    'CASH_BALANCE',
    'BANK_ACCOUNT',
    'GOOGLE_PAY',
    'BANK_CARD',
    'APPLE_PAY',
    'SPLIT_PAY',
    'PAYPAL',
    'VENMO',
  ),
  ReceiverDestinationType: names('CASH_BALANCE', 'BANK_ACCOUNT', 'BANK_CARD', 'PAYPAL', 'VENMO'),
  TransferActionType: names(
    'REFUND',
    'CREATED',
    'REPAYMENT',
    'RISKIFIED',
    'PROCESSING',
    'MONEY_SENT',
    'CANCELLATION',
    'MONEY_RECEIVED',
  ),
  TransferActionInitiator: names(
    'CMS_USER',
    'P2P_SERVICE',
    'P2P_INITIATOR',
    'P2P_RECIPIENT',
    'CLOUD_SERVICE',
    'PURCHASE_SERVICE',
  ),
  ReceiverInContacts: names('IN_CONTACT_LIST', 'NOT_IN_CONTACT_LIST', 'CONTACT_LIST_NOT_LINKED'),
} as const;

/**
 * The display statuses are a table of their own and not a subset: 'CANCELLED' does not occur in
 * `WithdrawStatus`, and values such as 'ONHOLD' or 'UNCLAIMED' have no display value of the same
 * name. Passing a `WithdrawStatus` on as a display status therefore works for some values only.
 */
export const withdrawals = {
  WithdrawStatus: names(
    'NEW',
    'PROCESSING',
    'SUCCESS',
    'PENDING',
    'DENIED',
    'FAILED',
    'UNCLAIMED',
    'REFUNDED',
    'ONHOLD',
    'BLOCKED',
    'RETURNED',
    'REVERSED',
  ),
  WithdrawDisplayStatus: names('PENDING', 'SUCCESS', 'FAILED', 'CANCELLED'),
  WithdrawGateways: names(
    'PAYPAL',
    'VIDAZAVU',
    'PREPAID_VISA',
    'PREPAID_MASTER',
    'BANK_ACH',
    'APPLE_PAY',
    'VENMO',
    'CHARGEBACK_SETTLEMENT',
    'ZELTO_REFUND',
  ),
  WithdrawSource: names(
    'CASH_BALANCE',
    'REWARDS_BALANCE',
    'BONUS_BALANCE',
    'RESERVE_BALANCE',
    'GIFT_CARD_BALANCE',
  ),
} as const;
