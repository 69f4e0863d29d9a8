import { useEffect, useRef } from 'react';
import type { TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import type { TransactionType } from '@/constants/appEnums';
import { useLimitsAndStats, useTransactionAmountEntry } from '@/hooks';

/** The amount that is being typed on a page that moves money, held to the limits of the moment. */
export function useTransferAmount(transactionType: TransactionType) {
  const ref = useRef<TransactionAmountHandle>(null);
  const entry = useTransactionAmountEntry(transactionType, ref);
  const { transactionAmount, enteredAmount, typed } = entry;
  const limits = useLimitsAndStats(transactionType, false, transactionAmount);
  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
  }, []);

  return {
    /** For `useWayOn`. */
    entry,
    transactionAmount,
    isLoadingLimits: limits.isLoadingLimitsAndStats,
    canGoOn:
      limits.isLoadedLimitsAndStats &&
      !limits.isLoadingLimitsAndStats &&
      entry.checkTransactionAmountValid(transactionAmount).isValid,
    /** For `TransactionAmount`, and for the `AmountKeys` below it. */
    display: { ref, transactionType, displayedAmount: transactionAmount, enteredAmount, typed },
    keypad: {
      typed,
      maxCharacters: entry.getMaxNumpadCharacters(),
      onPress: entry.onEnteredAmount,
    },
  };
}
