import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import type { RootState } from '@/store/store';
import { usePagedQuery } from '../generic/usePagedQuery';
import { useAfterPayments } from '../payments/runningPayments';
import {
  getSortedUniqArray,
  groupTransactionsIntoMonths,
  type TransactionHistoryItem,
  type TransactionMonthSection,
} from './transactionHistory';

interface PageInput {
  offset: number;
  limit: number;
}

/** One kind of history: how it is asked for, and what its records become. */
export interface HistoryKind<Data, Item> {
  document: TypedDocumentNode<Data, { input: PageInput }>;
  /** Sent with every page. */
  input?: object;
  itemsOf: (data: Data) => readonly Item[] | null | undefined;
  toRows: (items: readonly Item[]) => TransactionHistoryItem[];
  /** For the log. */
  name: string;
  failure: string;
}

/** How a list of the history stands. `TransactionHistoryList` takes it as it is. */
export interface HistoryPages {
  /** Nothing is known yet. */
  isLoading: boolean;
  isRefreshing?: boolean;
  isLoadingMore?: boolean;
  failed?: 'rows' | 'nextPage';
  refetchData?: () => void;
  /** Missing once the last record is there. */
  loadMoreData?: () => void;
}

type Grouped<Group extends boolean> = Group extends true
  ? TransactionMonthSection[]
  : TransactionHistoryItem[];

/**
 * One kind of the member's history, page by page, the newest first. Nothing is loaded before `fetch` is called. The next
 * page starts behind the last record, not the last row: some records have no row, and some share one.
 */
export function useHistoryPages<Data, Item, Group extends boolean>(
  { document, input, itemsOf, toRows, name, failure }: HistoryKind<Data, Item>,
  limit: number,
  group: Group,
) {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const [isStarted, setIsStarted] = useState(false);
  const pages = usePagedQuery(document, {
    skip: !isStarted,
    pageSize: limit,
    variables: (offset, count) => ({ input: { offset, limit: count, ...input } }),
    rowsOf: itemsOf,
  });

  useAfterPayments(pages.renew, !!pages.rows);

  // A past does not vanish: after an empty answer the account's known rows stay.
  const [held, setHeld] = useState({ accountId, items: pages.rows });
  const isOther = held.accountId !== accountId;
  if (isOther || (pages.rows?.length && pages.rows !== held.items)) {
    setHeld({ accountId, items: pages.rows });
  }
  const items = pages.rows?.length || isOther ? pages.rows : held.items;

  const rows = getSortedUniqArray(toRows(items ?? []));
  // Whoever shows a few rows without a list needs them too.
  const shown = useRef({ items: 0, rows: 0 });
  useEffect(() => {
    const count = items?.length ?? 0;
    // Fewer records than before: the list has started anew.
    const before = count > shown.current.items ? shown.current.rows : 0;
    shown.current = { items: count, rows: rows.length };
    if (count && rows.length <= before) pages.onNextPage?.();
  }, [items?.length]);

  useEffect(() => {
    if (pages.failed) logErrorMessage({ fileName: name, functionName: name, loggerMsg: failure });
  }, [pages.failed, name, failure]);

  return {
    list: (group ? groupTransactionsIntoMonths(rows) : rows) as Grouped<Group>,
    fetch: () => (isStarted ? pages.onRefresh?.() : setIsStarted(true)),
    isLoading: !pages.rows && !pages.failed,
    isRefreshing: pages.isRefreshing,
    isLoadingMore: pages.isLoadingMore,
    failed: pages.failed,
    refetchData: pages.onRefresh,
    loadMoreData: pages.onNextPage,
  };
}
