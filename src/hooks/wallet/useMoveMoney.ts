import { useApolloClient } from '@apollo/client/react';
import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { knownWalletStats } from './useWalletScreenData';

/** What starts a deposit and a withdrawal. Pages hand both on, so they go by what holds when they are pressed. */
export function useMoveMoney() {
  const client = useApolloClient();
  const { navigate } = useNavigation();

  function onWithdraw() {
    if (store.getState().user.user.trustStatus !== TrustStatus.PASS)
      return navigate('ReviewAndVerifications');
    const stats = knownWalletStats(client);
    // Without figures the withdrawal looks for its own: nobody is told to have $0.00 while they load.
    const accountBalanceData = stats && {
      totalAvailableBalance: stats.totalAvailableBalance,
      availableCashBalance: stats.availableCashBalance,
      availableRewardsBalance: stats.availableRewardsBalance,
      canUseRewardsBalance: stats.canUseRewardsBalance,
      totalAvailableWithdrawBalance: stats.totalAvailableWithdrawBalance,
    };
    navigate('WithdrawLanding', { withdrawLandingData: { accountBalanceData } });
  }

  return { onDeposit: () => navigate('CashDepositAmountEntry'), onWithdraw };
}
