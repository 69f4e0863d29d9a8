import { useSelector } from 'react-redux';
import type { StoreState } from '@/store/store';

/** What a withdrawal may draw on, in dollars. The store holds balances as text. */
export function useWithdrawableBalance() {
  const withdrawableBalance = useSelector(({ wallet }: StoreState) =>
    Number(wallet.totalAvailableWithdrawBalance),
  );
  const effectiveRewardsBalance = useSelector(({ payment, wallet }: StoreState) =>
    payment.canUseRewardsBalance ? Number(wallet.availableRewardsBalance) : 0,
  );
  const availableCashBalance = useSelector(({ wallet }: StoreState) => Number(wallet.availableCashBalance));
  return { withdrawableBalance, effectiveRewardsBalance, availableCashBalance };
}
