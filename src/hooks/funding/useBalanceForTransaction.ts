import type { TransactionType } from '@/constants/appEnums';
import { useKnownBalance } from '@/store/known';
import { getAvailableBalanceForTransaction } from './transactionValidations';

/** What the member's balance can give to a transaction of this kind, once it is known. */
export function useBalanceForTransaction(transactionType: TransactionType): number | undefined {
  const spendable = useKnownBalance('totalAvailableBalance');
  const withdrawable = useKnownBalance('totalAvailableWithdrawBalance');
  return getAvailableBalanceForTransaction(transactionType, spendable, withdrawable);
}
