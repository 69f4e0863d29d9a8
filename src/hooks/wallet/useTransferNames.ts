import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useAskAgain } from '../generic/useAskAgain';
import type { TransactionHistoryItem } from './transactionHistory';
import { getTransactionsByUserId } from './transferRequests';

type Row = TransactionHistoryItem;

/** Adds names to a row and keeps all that it says itself, which may be newer. A row gets the same answer each time. */
function completer(named: readonly Row[]) {
  const known = new Map(named.map((row) => [row.transactionId, row]));
  const done = new WeakMap<Row, Row>();
  return {
    isKnown: (id: string) => known.has(id),
    complete(row: Row): Row {
      const whole = done.get(row) ?? { ...known.get(row.transactionId), ...row };
      done.set(row, whole);
      return whole;
    },
  };
}

/**
 * The history knows transfers between members by their ids alone. This loads who is behind them, again whenever there is one
 * that it does not know, and answers what completes a row.
 */
export function useTransferNames(ids: readonly string[]): (row: Row) => Row {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const [names, setNames] = useState(() => completer([]));
  const [hasFailed, setHasFailed] = useState(false);
  const missing = ids.filter((id) => !names.isKnown(id)).join();

  async function load(isAwaited = () => true): Promise<void> {
    if (!userId) return;
    // What fails has been reported, and the rows stand without names.
    const rows = await getTransactionsByUserId(userId).catch(() => undefined);
    if (!isAwaited()) return;
    setHasFailed(!rows);
    if (rows) setNames(completer(rows));
  }

  useEffect(() => {
    if (!missing) return;
    let isAwaited = true;
    void load(() => isAwaited);
    return () => {
      isAwaited = false;
    };
  }, [missing, userId]);
  useAskAgain(hasFailed, load);

  return names.complete;
}
