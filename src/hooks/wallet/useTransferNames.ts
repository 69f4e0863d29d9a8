import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import type { TransactionHistoryItem } from './transactionHistory';
import { getTransactionsByUserId } from './transferRequests';

/**
 * The history knows transfers between members by their ids alone. This loads who is behind them once they are there, and
 * answers what completes a row.
 */
export function useTransferNames(areNeeded: boolean) {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const [known, setKnown] = useState<ReadonlyMap<string, TransactionHistoryItem>>(new Map());

  useEffect(() => {
    if (!areNeeded || !userId) return;
    let isAwaited = true;
    getTransactionsByUserId(userId).then(
      (rows) => isAwaited && setKnown(new Map(rows.map((row) => [row.transactionId, row]))),
      () => {}, // It has been reported, and the rows stand without names.
    );
    return () => {
      isAwaited = false;
    };
  }, [areNeeded, userId]);

  return (row: TransactionHistoryItem): TransactionHistoryItem => known.get(row.transactionId) ?? row;
}
