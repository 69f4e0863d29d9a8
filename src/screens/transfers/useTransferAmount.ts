import { useEffect, useRef } from 'react';
import type { TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useLimitsOf } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';

/**
 * The amount that is being typed on a page that moves money, held to the limits of the moment. Those of money that goes out
 * depend on the kind of account to which it goes.
 */
export function useTransferAmount(transactionType: TransactionType, payoutType?: PaymentMethodType) {
  const ref = useRef<TransactionAmountHandle>(null);
  const entry = useTransactionAmountEntry(transactionType, ref);
  const { transactionAmount, enteredAmount, typed } = entry;
  const { fundingSourceInUse } = useSelectedFundingSource({
    transactionType,
    orderAmount: transactionAmount,
  });
  const source = payoutType ? { payment_method_type: payoutType } : fundingSourceInUse;
  const limits = useLimitsOf({ transactionType, source });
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
