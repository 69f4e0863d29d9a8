import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';

/** What starts a deposit and a withdrawal. Pages hand both on, so they go by the standing at the press. */
export function useMoveMoney() {
  const { navigate } = useNavigation();

  function onWithdraw() {
    if (store.getState().user.user.trustStatus !== TrustStatus.PASS)
      return navigate('ReviewAndVerifications');
    navigate('WithdrawLanding');
  }

  return { onDeposit: () => navigate('CashDepositAmountEntry'), onWithdraw };
}
