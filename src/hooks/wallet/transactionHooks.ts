/*
 * Defines five kinds of wallet history plus network earnings, and gives each a hook that pages
 * through it. A kind pairs a GraphQL document with the way to pick records from the answer and
 * turn them into rows; `useHistoryPages` does the paging, sorting, grouping and logging for them
 * all. The hooks only rename its `list` and `fetch`, so one screen can use several side by side.
 * Nothing loads until the renamed fetch function is called; later calls refresh the list.
 */
import { getAccountDepositHistory, getAccountRefundHistory, getCashDepositHistory } from './depositDocuments';
import { rowsBy } from './historyRows';
import { mapCashDeposit } from './mapCashDeposit';
import { mapDeposits, mapRefunds } from './mapDeposits';
import { mapNetworkTransactions } from './mapNetworkTransactions';
import { mapPurchases } from './mapPurchases';
import { withdrawalRows } from './mapWithdraws';
import { getNetworkTransactions } from './networkDocuments';
import { getAccountPurchaseHistory } from './purchaseHistoryDocuments';
import { type HistoryKind, useHistoryPages } from './useHistoryPages';
import { getAccountWithdrawHistory } from './withdrawDocuments';

/**
 * Returns its argument unchanged. The call lets TypeScript infer `Data` and `Item` for each kind,
 * so `itemsOf` and `toRows` are checked against the document's own answer.
 */
const kind = <Data, Item>(each: HistoryKind<Data, Item>) => each;

const purchases = kind({
  document: getAccountPurchaseHistory,
  itemsOf: (data) => data.getAccountTransactionHistory?.purchase,
  toRows: rowsBy(mapPurchases),
  name: 'usePurchaseTransactions',
  failure: 'Something went wrong getting purchase transactions',
});

const cashDeposits = kind({
  document: getCashDepositHistory,
  itemsOf: (data) => data.getAccountTransactionHistory?.cashDeposit,
  toRows: rowsBy(mapCashDeposit),
  name: 'useCashDepositTransactions',
  failure: 'Something went wrong getting cash deposit transactions.',
});

/**
 * `input` is merged into the paging input of every request, which becomes { offset, limit,
 * depositCategoryToFilterOut: 'REFUND' }. It is spread last, so a key named `offset` or `limit`
 * here would override the paging.
 */
const deposits = kind({
  document: getAccountDepositHistory,
  input: { depositCategoryToFilterOut: 'REFUND' },
  itemsOf: (data) => data.getAccountTransactionHistory?.deposits,
  toRows: rowsBy(mapDeposits),
  name: 'useDepositTransactions',
  failure: 'Something went wrong getting deposit transactions.',
});

/**
 * Refunds come from the same `purchase` field as purchases. The status in `input` and the mapper
 * `mapRefunds` set them apart.
 */
const refunds = kind({
  document: getAccountRefundHistory,
  input: { purchaseStatus: 'REFUNDED' },
  itemsOf: (data) => data.getAccountTransactionHistory?.purchase,
  toRows: rowsBy(mapRefunds),
  name: 'useRefundTransactions',
  failure: 'Something went wrong getting refund transactions',
});

/**
 * `withdrawalRows` takes the whole list of records itself, so it is not wrapped in `rowsBy` like
 * the other mappers.
 */
const withdrawals = kind({
  document: getAccountWithdrawHistory,
  itemsOf: (data) => data.getAccountTransactionHistory?.withdraw,
  toRows: withdrawalRows,
  name: 'useWithdrawalTransactions',
  failure: 'Something went wrong getting withdrawal transactions',
});

const earnings = kind({
  document: getNetworkTransactions,
  itemsOf: (data) => data.getNetworkTransactions?.transactions,
  toRows: rowsBy(mapNetworkTransactions),
  name: 'useNetworkTransactions',
  failure: 'Something went wrong getting network transactions',
});

// Each takes the page size, and whether the list comes in months.

export function usePurchaseTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  // Without `group` the value is undefined, which `useHistoryPages` treats like false: a flat list
  // of rows, matching the default type. The cast bridges that gap; true gives month sections
  // instead.
  const { list, fetch, ...pages } = useHistoryPages(purchases, limit, group as Group);
  return { ...pages, purchaseTransactionList: list, fetchPurchaseTransactions: fetch };
}

/** Deposits into a balance, and money that other members sent. */
export function useCashDepositTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  const { list, fetch, ...pages } = useHistoryPages(cashDeposits, limit, group as Group);
  return { ...pages, cashDepositTransactionList: list, fetchCashDepositTransactions: fetch };
}

/** Bonuses. */
export function useDepositTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  const { list, fetch, ...pages } = useHistoryPages(deposits, limit, group as Group);
  return { ...pages, depositTransactionList: list, fetchDepositTransactions: fetch };
}

export function useRefundTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  const { list, fetch, ...pages } = useHistoryPages(refunds, limit, group as Group);
  return { ...pages, refundTransactionList: list, fetchRefundTransactions: fetch };
}

export function useWithdrawalTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  const { list, fetch, ...pages } = useHistoryPages(withdrawals, limit, group as Group);
  return { ...pages, withdrawalTransactionList: list, fetchWithdrawalTransactions: fetch };
}

/** What others' purchases earned the member. */
export function useNetworkTransactions<Group extends boolean = false>(limit: number, group?: Group) {
  const { list, fetch, ...pages } = useHistoryPages(earnings, limit, group as Group);
  return { ...pages, networkTransactionList: list, fetchNetworkTransactions: fetch };
}
