import type { DeepPartial } from '@apollo/client/utilities';
import { useSelector } from 'react-redux';
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import type { RootState } from '@/store/store';
import { useQuery } from '../generic/useQuery';
import { balanceFields, balanceFigures } from './balance';
import { areRewardsUnlocked, earningStats, lifetimeEarningsFields } from './earningStats';
import { accountStatisticsFields, statisticsFigures } from './useAccountStatistics';

export const GET_WALLET_SCREEN_DATA = graphql(`
  query getWalletScreenData(
    $accountBalanceInput: GetAccountBalanceInput!
    $lifetimeTransactionalStats: GetAccountLifetimeTransactionalStatsInput!
    $accountStatisticsInput: GetAccountStatisticsInput!
  ) {
    accountBalance: getAccountBalance(input: $accountBalanceInput) { ${balanceFields} }
    lifetimeTransactionalStats: getLifetimeTransactionalStats(input: $lifetimeTransactionalStats) {
      ${lifetimeEarningsFields}
    }
    accountStatistics: getAccountStatistics(input: $accountStatisticsInput) { ${accountStatisticsFields} }
  }
`);

type Answer = ResultOf<typeof GET_WALLET_SCREEN_DATA>;

const variablesFor = (accountId = '') => ({
  accountBalanceInput: {},
  lifetimeTransactionalStats: { accountId },
  accountStatisticsInput: {},
});

/** Whatever is not known is 0. */
function figuresOf(answer?: DeepPartial<Answer> | null) {
  const accountStatistics = statisticsFigures(answer?.accountStatistics);
  const inviteEarningStats = earningStats(answer?.lifetimeTransactionalStats, accountStatistics.bonusEarned);
  return {
    walletStats: {
      ...balanceFigures({ getAccountBalance: answer?.accountBalance }),
      inviteEarningStats,
      canUseRewardsBalance: areRewardsUnlocked(inviteEarningStats),
    },
    accountStatistics,
  };
}

/**
 * All figures of the wallet's pages from one request. Those that the phone knows already, such as the balance that the
 * header shows, are there from the first moment; `loading` tells that others are not.
 */
export function useWalletScreenData() {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { data, dataState, loading, error, refetch } = useQuery(GET_WALLET_SCREEN_DATA, {
    variables: variablesFor(accountId),
    skip: !accountId,
    returnPartialData: true,
  });
  const answer = accountId ? data : undefined;
  // A record that is null tells of no figure, not of 0.
  const isWhole = dataState === 'complete' && Object.values(answer ?? {}).every((record) => record !== null);
  return {
    data: figuresOf(answer),
    loading: loading && dataState !== 'complete',
    /** Before that, another page's total is better than none. */
    isBalanceKnown: !!answer?.accountBalance,
    failed: !loading && !isWhole && (!!error || dataState === 'complete'),
    retry: () => void refetch().catch(() => {}),
  };
}
