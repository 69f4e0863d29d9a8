/** Kinds of transaction, their limits and logs. */

import { names } from './names';

/**
 * The `as const` binds the type checker only: the groups are readonly in types, but nothing here
 * freezes the object at run time.
 */
export const transactionTypes = {
  TransactionLimitType: names(
    'MAXIMUM_SINGLE',
    'MINIMUM_SINGLE',
    'DAILY',
    'MONTHLY',
    'INSTANT',
    'MAXIMUM_CASH_BALANCE',
    'WEEKLY',
    'YEARLY',
    'LIFE_TIME',
  ),
  TransactionType: names(
    'DEPOSIT',
    'GIFT_CARD',
    'VIRTUAL_CARD',
    'WITHDRAW',
    'RESERVE_DEPOSIT',
    'P2P_DEPOSIT',
    'P2P_WITHDRAW',
    'BILL_PAY',
  ),
  TransactionTypeStatus: names('ACTIVE', 'INACTIVE', 'ARCHIVED'),
} as const;

/**
 * The words are not those of `TransactionType`: money going out is 'WITHDRAWAL' here and
 * 'WITHDRAW' there, so a value needs translating between them.
 */
export const transactionLogs = {
  TransactionLogStatus: names('FAIL', 'SUCCESS', 'CREATED', 'CANCELLED'),
  TransactionActionType: names('DEPOSIT', 'PURCHASE', 'TRANSFER', 'WITHDRAWAL', 'PAYOUT'),
} as const;

/**
 * Of these results only 'FAIL' also occurs in `TransactionLogStatus`.
 */
export const validationLogs = {
  ValidationLogStatus: names('PASS', 'FAIL'),
  ValidationLogUpdateType: names(
    'AUTHORIZE_ORDER',
    'CANCEL_ORDER',
    'CHECKOUT_DENIED',
    'CREATE_ORDER',
    'POST_DECISION',
    'REFUND_ORDER',
    'ADVISE_ORDER',
  ),
} as const;
