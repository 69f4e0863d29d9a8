import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ResultOf, VariablesOf } from '@/api/graphql/graphql';
import { prepareMonths } from '@/api/graphql/prepareMonths';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import type { RootState } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { useAskAgain } from '../generic/useAskAgain';
import { silently, useQueryInParts } from '../generic/useQuery';
import { useAfterPayments } from '../payments/runningPayments';
import { rowsBy } from './historyRows';
import { mapCashDeposit } from './mapCashDeposit';
import { mapDeposits } from './mapDeposits';
import { mapCashbacks } from './mapNetworkTransactions';
import { mapPurchases, purchaseDate } from './mapPurchases';
import { withdrawalRecordRows } from './mapWithdraws';
import getMonthlyTransactions, { mapP2PTransactions } from './monthlyDocument';
import {
  filterVirtualCardGeneration,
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

/** The month in which the server counts a moment: it goes by UTC. */
const monthOf = (moment: Date): Month => ({
  year: moment.getUTCFullYear(),
  month: moment.getUTCMonth() + 1,
});

const before = ({ year, month }: Month): Month =>
  month === 1 ? { year: year - 1, month: 12 } : { year, month: month - 1 };

const isEarlier = (one: Month, other: Month) => one.year * 12 + one.month < other.year * 12 + other.month;

/** Nothing happened before that moment. */
const hasEarlier = (from: Date | undefined, { year, month }: Month) =>
  !!from && from.getTime() < Date.UTC(year, month - 1);

/**
 * A month of the phone's calendar. Split, not parsed: a date without a time is UTC, and in America still the month
 * before.
 */
function calendarMonth(date?: string): { from: Date; to: Date } | undefined {
  const [year, month] = (date ?? '').split('-').map(Number);
  return year && month ? { from: new Date(year, month - 1), to: new Date(year, month) } : undefined;
}

/** What the member looks at since a choice was made. */
function startOf(choice: string, date?: string) {
  const only = calendarMonth(date);
  // Where it is not UTC, the server has the last evening or the first morning of a month in the one beside it.
  return { choice, only, month: monthOf(only ? new Date(only.to.getTime() - 1) : new Date()) };
}

type Start = ReturnType<typeof startOf>;

const rowsOf = {
  userPurchases: rowsBy(mapPurchases),
  cashbacks: rowsBy(mapCashbacks),
  deposits: rowsBy(mapDeposits),
  cashBalanceDeposits: rowsBy(mapCashDeposit),
  withdraws: withdrawalRecordRows,
  p2pTransactions: rowsBy(mapP2PTransactions),
};

/** Every kind in one list, the newest first. */
function historyOf(
  answer: Answer | undefined,
  only: Start['only'],
  withNames: (row: TransactionHistoryItem) => TransactionHistoryItem,
) {
  function within<Item>(items: readonly Item[] | null | undefined, dateOf: (item: Item) => string | null) {
    return items?.filter((item) => {
      const moment = new Date(dateOf(item) ?? '');
      return !only || !(moment < only.from || moment >= only.to);
    });
  }
  const rows = getSortedUniqArray([
    ...rowsOf.userPurchases(within(answer?.userPurchases, purchaseDate)),
    ...rowsOf.cashbacks(within(answer?.cashbacks, (item) => item.purchasingDate)),
    ...rowsOf.deposits(within(answer?.deposits, (item) => item.createdAt)),
    ...rowsOf.cashBalanceDeposits(within(answer?.cashBalanceDeposits, (item) => item.transactionDate)),
    ...rowsOf.withdraws(within(answer?.withdraws, (item) => item.createdAt)),
    ...rowsOf.p2pTransactions(within(answer?.p2pTransactions, (item) => item.createdAt)).map(withNames),
  ]);
  return filterVirtualCardGeneration(rows);
}

/** The server counts a purchase in the month in which it was made; the history shows when the shop collected it. */
const COLLECTED_WITHIN_MS = 7 * 86_400_000;

interface Counted {
  transactionDate?: string | null;
  purchasingDate?: string | null;
  createdAt?: string | null;
}

/** Newer months in place of what is held of them, before all that is older. */
function withNewer(held: NonNullable<Answer>, newer: NonNullable<Answer>[], since: Month) {
  const start = Date.UTC(since.year, since.month - 1);
  const isOlder = ({ transactionDate, purchasingDate, createdAt }: Counted) =>
    new Date(transactionDate ?? purchasingDate ?? createdAt ?? '').getTime() < start;
  const kinds = Object.keys(rowsOf) as (keyof typeof rowsOf)[];
  const lists = kinds.flatMap((kind) => {
    const older = held[kind]?.filter((record: Counted) => isOlder(record));
    return older ? [[kind, [...newer.flatMap((month): Counted[] => month[kind] ?? []), ...older]]] : [];
  });
  return { ...held, ...Object.fromEntries(lists) } as NonNullable<Answer>;
}

/** How many months may be asked for at once. */
const MONTHS_AT_ONCE = 8;

interface Progress {
  /** What this is about: who comes back to an earlier choice starts anew. */
  start: Start;
  /** The month that was loaded last, and how many were with it. */
  month: Month;
  /** The newest one that is held, when it is another than at the start. */
  newest?: Month;
  count?: number;
  /** How many rows there were before it. */
  rowsBefore?: number;
  asking?: 'rows' | 'nextPage';
  failed?: 'rows' | 'nextPage';
}

/**
 * The member's history, month by month. The months of one choice of kinds and status share an entry in the cache,
 * which a first month starts anew and every other one adds to.
 */
export function useMonthlyTransactions({
  types,
  status,
  date,
  minimumCount = 10,
  filterFunc = () => true,
}: Options = {}) {
  const createdAt = useSelector(({ user }: RootState) => user.user.createdAt);
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const flags = getActiveTypes(types);
  const choice = JSON.stringify([accountId, flags, status, date]);

  const [start, setStart] = useState(() => startOf(choice, date));
  if (start.choice !== choice) setStart(() => startOf(choice, date));
  // The cache reads `refetch` and `date`. No document declares them, so they never leave the phone.
  const ask = (month: Month, refetch: boolean) =>
    ({ input: { ...month, status }, ...flags, refetch, date }) as Variables;

  const { data, error, loading, client } = useQueryInParts(getMonthlyTransactions, {
    variables: ask(start.month, true),
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const [latest, setLatest] = useState<Progress>({ start, month: start.month });
  const progress: Progress = latest.start === start ? latest : { start, month: start.month };
  const shown = useRef(start);
  useLayoutEffect(() => {
    shown.current = start;
  }, [start]);

  /** What is pulled down overtakes a further month. */
  const newestLoad = useRef<object>(undefined);

  /** A month that could not be loaded does not count: it is the next one to be asked for. */
  async function load(months: [Month, ...Month[]], step: 'rows' | 'nextPage') {
    const session = currentSession();
    const own = {};
    newestLoad.current = own;
    const isAwaited = () => shown.current === start && newestLoad.current === own;
    setLatest({ start, month: progress.month, asking: step });
    const questions = months.map((month) => ({
      query: getMonthlyTransactions,
      variables: ask(month, step === 'rows'),
    }));
    try {
      const answers = await Promise.all(
        questions.map((question) => client.query({ ...question, fetchPolicy: 'no-cache' })),
      );
      const arrived = answers.flatMap(({ data }) => data?.getMonthlyTransactions ?? []);
      if (arrived.length < answers.length) throw new Error('No history came.');
      if (!isAwaited()) return;
      if (step === 'nextPage') {
        const question = { query: getMonthlyTransactions, variables: ask(start.month, true) };
        const mayGoOn = () => isAwaited() && session === currentSession();
        const add = await prepareMonths(client, question, arrived, mayGoOn);
        if (!add) throw new Error('Nobody waits for it.');
        add();
      } else {
        questions.forEach((question, index) => {
          client.writeQuery({ ...question, data: answers[index]?.data });
        });
      }
      setLatest({
        start,
        month: months.at(-1) ?? months[0],
        count: months.length,
        rowsBefore: rows.length,
      });
    } catch {
      if (isAwaited()) setLatest({ start, month: progress.month, failed: step });
    }
  }

  const bringsLatest = loading || progress.asking === 'rows';
  const isBusy = bringsLatest || !!progress.asking;
  const answer = data?.getMonthlyTransactions;
  const isMissing = !!(error || (data && !answer)) && !loading;
  const failed = progress.failed ?? (isMissing ? 'rows' : undefined);
  const from = start.only
    ? new Date(start.only.from.getTime() - (flags.userPurchases ? COLLECTED_WITHIN_MS : 0))
    : createdAt
      ? new Date(createdAt)
      : undefined;
  const isComplete = !hasEarlier(from, progress.month);
  /** Years in which little happened are over soon: each step that brings too few rows is followed by a larger one. */
  function nextMonths(): [Month, ...Month[]] {
    const months: [Month, ...Month[]] = [before(progress.month)];
    const isInVain = isShort || progress.rowsBefore === rows.length;
    const count = isInVain ? Math.min(2 * (progress.count ?? 0), MONTHS_AT_ONCE) : 1;
    for (let month = months[0]; months.length < count && hasEarlier(from, month); ) {
      month = before(month);
      months.push(month);
    }
    return months;
  }
  const loadMoreData =
    answer && !isComplete
      ? () => {
          if (!isBusy) void load(nextMonths(), 'nextPage');
        }
      : undefined;

  const withNames = useTransferNames(
    answer?.p2pTransactions?.map((transfer) => transfer.p2PTransactionId) ?? [],
  );
  const rowsIn = (held: typeof answer) =>
    historyOf(held ?? undefined, start.only, withNames).filter(filterFunc);
  const rows = rowsIn(answer);

  const isShort = !!start.only || rows.length < minimumCount;
  const isFilling = isShort && !isComplete;
  // Begun anew, the list holds its latest month alone, of a few days perhaps. What stood below stays until it is full again.
  const [full, setFull] = useState({ choice, answer });
  if (answer && answer !== full.answer && !(isFilling && full.answer && full.choice === choice)) {
    setFull({ choice, answer });
  }
  const isCut = isFilling && full.choice === choice && answer !== full.answer;
  const shownRows =
    isCut && answer && full.answer ? rowsIn(withNewer(full.answer, [answer], progress.month)) : rows;
  useEffect(() => {
    if (isShort && !isBusy && !failed) loadMoreData?.();
  }, [isShort, isBusy, failed, progress.month]);

  useEffect(() => {
    const name = 'useMonthlyTransactions';
    const loggerMsg = 'Something went wrong getting monthly transactions';
    if (failed) logErrorMessage({ fileName: name, functionName: name, loggerMsg });
  }, [failed]);

  /** Begins again with the latest month. */
  const refetchData = async () => {
    if (!bringsLatest) await load([startOf(choice, date).month], 'rows');
  };

  /** What has come since, and what may have arrived of the month before. All that is older stays where it is being read. */
  async function renew(): Promise<boolean> {
    if (bringsLatest) return true;
    const since = before(progress.newest ?? start.month);
    const newest = startOf(choice, date).month;
    const months = [newest];
    for (let month = newest; isEarlier(since, month); ) {
      month = before(month);
      months.push(month);
    }
    const questions = months.map((month) => ({
      query: getMonthlyTransactions,
      variables: silently(ask(month, true)),
    }));
    try {
      const answers = await Promise.all(
        questions.map((question) => client.query({ ...question, fetchPolicy: 'no-cache' })),
      );
      const newer = answers.flatMap(({ data }) => data?.getMonthlyTransactions ?? []);
      const question = { query: getMonthlyTransactions, variables: ask(newest, true) };
      const held = client.readQuery(question)?.getMonthlyTransactions;
      if (newer.length < months.length || !held || shown.current !== start) return false;
      client.writeQuery({ ...question, data: { getMonthlyTransactions: withNewer(held, newer, since) } });
      setLatest((now) => {
        const own = now.start === start ? now : progress;
        return { ...own, newest, month: isEarlier(since, own.month) ? since : own.month };
      });
      return true;
    } catch {
      return false;
    }
  }
  useKeepFresh(renew, !!answer);
  useAfterPayments(renew, !!answer && !isBusy);
  useAskAgain(!!progress.failed, () => (progress.failed === 'nextPage' ? loadMoreData?.() : refetchData()));

  const isLoading = !answer && !failed;
  return {
    monthlyTransactionsList: groupTransactionsIntoMonths(shownRows),
    isLoading,
    loading: isLoading,
    isLoadingMore: progress.asking === 'nextPage' || (isFilling && !failed && !!answer),
    isRefreshing: progress.asking === 'rows',
    failed,
    loadMoreData,
    refetchData,
  } satisfies HistoryPages & { monthlyTransactionsList: TransactionMonthSection[]; loading: boolean };
}
