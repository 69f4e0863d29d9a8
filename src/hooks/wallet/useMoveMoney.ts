import { useNavigation } from '../app/navigationHooks';

/** What starts a deposit and a withdrawal. Whom these pages are not for, their doors lead on, by the standing at the press. */
export function useMoveMoney() {
  const { navigate } = useNavigation();
  return {
    onDeposit: () => navigate('CashDepositAmountEntry'),
    onWithdraw: () => navigate('WithdrawLanding'),
  };
}
