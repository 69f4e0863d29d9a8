/*
 * Holds the member's spending figures in state and judges amounts by them together with the
 * effective limits. The figures are loaded at first and whenever the member or transaction type
 * changes, and are renewed through useKeepFresh in between.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { TransactionType } from '@/constants/appEnums';
import { isProven } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { allowanceLeft, checkAmount, type EnteredAmount } from './amountRules';
import { useEffectiveLimits } from './useEffectiveLimits';
import { postSpendingAndLimitation, type SpendingAndLimitation } from './useTrust';

/** Judges amounts by the member's limits, and by what may be spent without the identity check. */
export function useTransactionValidator(
  transactionType: TransactionType,
  bankBalanceCap: number | null = null,
) {
  const effectiveLimits = useEffectiveLimits(transactionType, bankBalanceCap);
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const isCheckOpen = useSelector(
    ({ user }: RootState) => user.user.kycStatus === 'NOT_REQUIRED' && !isProven(user.user),
  );
  const [figures, setFigures] = useState<SpendingAndLimitation>({});

  async function ask(): Promise<SpendingAndLimitation | undefined> {
    // An empty object means there is no member to ask about, while undefined means that no figures
    // came.
    if (!userId) return {};
    const method = transactionType === TransactionType.VIRTUAL_CARD ? 'VIRTUAL_CARD' : 'PURCHASES';
    const answer = await postSpendingAndLimitation(userId, method, 0);
    return (answer?.success && answer.data) || undefined;
  }
  useEffect(() => {
    let isCurrent = true;
    void ask().then((found) => {
      // Without an answer the figures are emptied, since those held may belong to the previous
      // member or type.
      if (isCurrent) setFigures(found ?? {});
    });
    // A late answer for the previous member or type is dropped.
    return () => {
      isCurrent = false;
    };
  }, [userId, transactionType]);
  // What was spent today is yesterday's tomorrow.
  useKeepFresh(async () => {
    const found = await ask();
    // Unlike the effect above, a failed renewal leaves the held figures in place.
    if (found) setFigures(found);
    return !!found;
  });

  // For a proven member, or any other status, figures still in state play no part.
  const openFigures = isCheckOpen ? figures : {};
  return {
    checkTransactionAmountValid: (amount: EnteredAmount) =>
      checkAmount(amount, transactionType, effectiveLimits, openFigures),
    allowanceLeft: allowanceLeft(openFigures),
    effectiveLimits,
  };
}
