import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useSelector } from 'react-redux';
import { graphql } from '@/api/graphql/graphql';
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import type { RootState } from '@/store/store';
import { balanceFigures } from './balance';
import { earningStats } from './earningStats';
import { AccountStatisticsFragment, statisticsFigures } from './useAccountStatistics';

export const GET_WALLET_SCREEN_DATA = graphql(
  `
    query getWalletScreenData(
      $accountBalanceInput: GetAccountBalanceInput!
      $lifetimeTransactionalStats: GetAccountLifetimeTransactionalStatsInput!
      $accountStatisticsInput: GetAccountStatisticsInput!
    ) {
      accountBalance: getAccountBalance(input: $accountBalanceInput) {
        availableRewardsBalance
        totalRewardsBalance
        lifetimeRewardsBalance
        availableCashBalance
        totalCashBalance
        pendingCashBalance
        lifetimeCashBalance
        availableGiftCardBalance
        totalGiftCardBalance
        pendingGiftCardBalance
        lifetimeGiftCardBalance
      }
      lifetimeTransactionalStats: getLifetimeTransactionalStats(input: $lifetimeTransactionalStats) {
        lifetimeEarnings
        accountOnlyEarnings
        earningsFromInvites
        invitedSeatsTotalSpent
      }
      accountStatistics: getAccountStatistics(input: $accountStatisticsInput) {
        ...AccountStatistics
      }
    }
  `,
  [AccountStatisticsFragment],
);

/** All figures of the wallet's pages from one request. Whatever is not known is 0. */
export function useWalletScreenData(fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { data, loading } = useQuery(GET_WALLET_SCREEN_DATA, {
    variables: {
      accountBalanceInput: {},
      lifetimeTransactionalStats: { accountId: accountId ?? '' },
      accountStatisticsInput: {},
    },
    skip: !accountId,
    fetchPolicy,
  });
  const answer = accountId ? data : undefined;
  const inviteEarningStats = earningStats(answer?.lifetimeTransactionalStats);
  return {
    data: {
      walletStats: {
        ...balanceFigures(answer && { getAccountBalance: answer.accountBalance }),
        inviteEarningStats,
        canUseRewardsBalance: inviteEarningStats.earningTotal >= MINIMUM_BALANCE_FOR_WITHDRAWAL,
      },
      accountStatistics: statisticsFigures(answer?.accountStatistics),
    },
    loading: loading && !answer,
  };
}
