import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';

/** What a withdrawal may draw on, in dollars. The store holds balances as text. */
export function useWithdrawableBalance() {
  const withdrawableBalance = useSelector(({ wallet }: RootState) =>
    Number(wallet.totalAvailableWithdrawBalance),
  );
  const effectiveRewardsBalance = useSelector(({ payment, wallet }: RootState) =>
    payment.canUseRewardsBalance ? Number(wallet.availableRewardsBalance) : 0,
  );
  const availableCashBalance = useSelector(({ wallet }: RootState) => Number(wallet.availableCashBalance));
  return { withdrawableBalance, effectiveRewardsBalance, availableCashBalance };
}
