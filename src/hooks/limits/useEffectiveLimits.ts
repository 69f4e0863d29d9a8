/*
 * Joins the minimum and maximum held in the store with the balances that can cap an amount, and
 * draws its caller again when one of them changes. Only the maximum depends on the transaction
 * type and the balances.
 */
import { useSelector } from 'react-redux';
import type { TransactionType } from '@/constants/appEnums';
import type { StoreState } from '@/store/store';
import { type EffectiveLimits, effectiveMaximum, effectiveMinimum } from './effectiveLimits';
import { useWithdrawableBalance } from './useWithdrawableBalance';

/** The limits that hold for an amount of this kind. The bank balance is that of the account behind a virtual card. */
export function useEffectiveLimits(
  transactionType: TransactionType,
  bankBalanceCap: number | null = null,
): EffectiveLimits {
  const minLimit = useSelector(({ limitsAndStats }: StoreState) => limitsAndStats.minLimit);
  const maxLimit = useSelector(({ limitsAndStats }: StoreState) => limitsAndStats.maxLimit);
  // Counts only while the balance is applied to the virtual card, and is 0 otherwise. A stored
  // "25.50" becomes 25.5 here.
  const appliedBalance = useSelector(({ payment, wallet }: StoreState) =>
    payment.fundingSources.VIRTUAL_CARD.applyBalance ? Number(wallet.totalAvailableBalance) : 0,
  );
  const { withdrawableBalance, effectiveRewardsBalance } = useWithdrawableBalance();
  return {
    effectiveMinLimit: effectiveMinimum(minLimit),
    effectiveMaxLimit: effectiveMaximum(transactionType, maxLimit, {
      withdrawableBalance,
      effectiveRewardsBalance,
      appliedBalance,
      bankBalanceCap,
    }),
  };
}
