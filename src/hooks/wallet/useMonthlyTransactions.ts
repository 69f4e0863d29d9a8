import { useQuery } from '@apollo/client/react';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ResultOf, VariablesOf } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import type { RootState } from '@/store/store';
import { rowsBy } from './historyRows';
import { mapCashDeposit } from './mapCashDeposit';
import { mapDeposits } from './mapDeposits';
import { mapCashbacks } from './mapNetworkTransactions';
import { mapPurchases } from './mapPurchases';
import { mapWithdraws } from './mapWithdraws';
import getMonthlyTransactions, { mapP2PTransactions } from './monthlyDocument';
import {
  filterVirtualCardGeneration,
  filterWithdrawalForPurchases,
  getSortedUniqArray,
  groupTransactionsIntoMonths,
  type TransactionHistoryItem,
  type TransactionMonthSection,
} from './transactionHistory';
import type { HistoryPages } from './useHistoryPages';
import { useTransferNames } from './useTransferNames';

export type TransactionKind = 'Purchases' | 'Royalties' | 'Bonuses' | 'Transfers';

interface Options {
  /** All kinds when there is none. */
  types?: TransactionKind | '' | readonly TransactionKind[];
  status?: string;
  /** "YYYY-M": that month alone. */
  date?: string;
  /** Goes back month by month until there are so many rows. */
  minimumCount?: number;
  filterFunc?: (row: TransactionHistoryItem) => boolean;
}

interface Month {
  year: number;
  /** 1 to 12. */
  month: number;
}

type Variables = VariablesOf<typeof getMonthlyTransactions>;
type Answer = ResultOf<typeof getMonthlyTransactions>['getMonthlyTransactions'];

/** Which lists the server sends. */
export function getActiveTypes(types: Options['types']): Omit<Variables, 'input'> {
  const has = (kind: TransactionKind) => !types || [types].flat().includes(kind);
  return {
    userPurchases: has('Purchases'),
    cashbacks: has('Royalties'),
    deposits: has('Bonuses'),
    p2pTransactions: has('Transfers'),
    withdraws: has('Transfers'),
    cashBalanceDeposits: has('Transfers'),
  };
}

/** Split, not parsed: a date without a time is UTC, and in America still the month before. */
function monthOf(date?: string): Month {
  const [year, month] = (date ?? '').split('-').map(Number);
  if (year && month) return { year, month };
  const now = new Date();
  const local = { year: now.getFullYear(), month: now.getMonth() + 1 };
  const utc = { year: now.getUTCFullYear(), month: now.getUTCMonth() + 1 };
  // The server counts months by UTC: on a month's last evening in America, what happens belongs to the next one.
  return utc.year * 12 + utc.month > local.year * 12 + local.month ? utc : local;
}

const before = ({ year, month }: Month): Month =>
  month === 1 ? { year: year - 1, month: 12 } : { year, month: month - 1 };

/** Nothing happened before the member joined. */
const hasEarlier = (createdAt: string | undefined, { year, month }: Month) =>
  !!createdAt && new Date(createdAt) <= new Date(year, month - 1);

const rowsOf = {
  userPurchases: rowsBy(mapPurchases),
  cashbacks: rowsBy(mapCashbacks),
  deposits: rowsBy(mapDeposits),
  cashBalanceDeposits: rowsBy(mapCashDeposit),
  withdraws: rowsBy(mapWithdraws),
  p2pTransactions: rowsBy(mapP2PTransactions),
};

/** Every kind in one list, the newest first. */
function historyOf(
  answer: Answer | undefined,
  withNames: (row: TransactionHistoryItem) => TransactionHistoryItem,
) {
  const rows = getSortedUniqArray([
    ...rowsOf.userPurchases(answer?.userPurchases),
    ...rowsOf.cashbacks(answer?.cashbacks),
    ...rowsOf.deposits(answer?.deposits),
    ...rowsOf.cashBalanceDeposits(answer?.cashBalanceDeposits),
    ...rowsOf.withdraws(answer?.withdraws),
    ...rowsOf.p2pTransactions(answer?.p2pTransactions).map(withNames),
  ]);
  return filterVirtualCardGeneration(filterWithdrawalForPurchases(rows));
}

interface Progress {
  /** The choice that this is about. */
  choice: string;
  /** The month that was loaded last. */
  month: Month;
  asking?: 'rows' | 'nextPage';
  failed?: 'rows' | 'nextPage';
}

/**
 * The member's history, month by month. The months of one choice of kinds and status share an entry in the cache,
 * which a first month starts anew and every other one adds to.
 */
export function useMonthlyTransactions({
  types,
  status = '',
  date,
  minimumCount = 10,
  filterFunc = () => true,
}: Options = {}) {
  const createdAt = useSelector(({ user }: RootState) => user.user.createdAt ?? undefined);
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const flags = getActiveTypes(types);
  const choice = JSON.stringify([accountId, flags, status, date]);

  const [start, setStart] = useState({ choice, month: monthOf(date) });
  if (start.choice !== choice) setStart({ choice, month: monthOf(date) });
  // The cache reads `refetch`. No document declares it, so it never leaves the phone.
  const ask = (month: Month, refetch: boolean) =>
    ({ input: { ...month, status }, ...flags, refetch }) as Variables;

  const { data, error, loading, client } = useQuery(getMonthlyTransactions, {
    variables: ask(start.month, true),
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const [latest, setLatest] = useState<Progress>({ choice, month: start.month });
  const progress: Progress = latest.choice === choice ? latest : { choice, month: start.month };
  const shown = useRef(choice);
  useLayoutEffect(() => {
    shown.current = choice;
  }, [choice]);

  /** A month that could not be loaded does not count: it is the next one to be asked for. */
  async function load(month: Month, step: 'rows' | 'nextPage') {
    const session = currentSession();
    const isAwaited = () => shown.current === choice && session === currentSession();
    setLatest({ choice, month: progress.month, asking: step });
    const variables = ask(month, step === 'rows');
    try {
      const answer = await client.query({
        query: getMonthlyTransactions,
        variables,
        fetchPolicy: 'no-cache',
      });
      if (!isAwaited()) return;
      client.writeQuery({ query: getMonthlyTransactions, variables, data: answer.data });
      setLatest({ choice, month });
    } catch {
      if (isAwaited()) setLatest({ choice, month: progress.month, failed: step });
    }
  }

  const isBusy = loading || !!progress.asking;
  const failed = progress.failed ?? (error && !loading ? 'rows' : undefined);
  const answer = data?.getMonthlyTransactions;
  const isComplete = !!date || !hasEarlier(createdAt, progress.month);
  const loadMoreData =
    answer && !isComplete
      ? () => {
          if (!isBusy) void load(before(progress.month), 'nextPage');
        }
      : undefined;

  const withNames = useTransferNames(!!answer?.p2pTransactions?.length);
  const rows = historyOf(answer ?? undefined, withNames).filter(filterFunc);

  const isShort = rows.length < minimumCount;
  useEffect(() => {
    if (isShort && !isBusy && !failed) loadMoreData?.();
  }, [isShort, isBusy, failed, choice, progress.month.month]);

  useEffect(() => {
    const name = 'useMonthlyTransactions';
    const loggerMsg = 'Something went wrong getting monthly transactions';
    if (failed) logErrorMessage({ fileName: name, functionName: name, loggerMsg });
  }, [failed]);

  return {
    monthlyTransactionsList: groupTransactionsIntoMonths(rows),
    isLoading: !answer && !failed,
    isLoadingMore: progress.asking === 'nextPage' || (isShort && !isComplete && !failed && !!answer),
    isRefreshing: progress.asking === 'rows',
    failed,
    loadMoreData,
    /** Begins again with the latest month. */
    refetchData: () => {
      if (!isBusy) void load(monthOf(date), 'rows');
    },
  } satisfies HistoryPages & { monthlyTransactionsList: TransactionMonthSection[] };
}
