import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { graphql } from '@/api/graphql/graphql';
import { useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import { balanceFigures } from './balance';
import { earningStats, lifetimeEarningsFields } from './earningStats';
import { accountStatisticsFields } from './useAccountStatistics';
import { renewBalance, useBalance } from './useBalance';

const GET_EARNINGS_BY_SOURCE = graphql(`
  query getWalletStats($input: GetAccountLifetimeTransactionalStatsInput!) {
    getLifetimeTransactionalStats(input: $input) { ${lifetimeEarningsFields} }
    getAccountStatistics(input: {}) { ${accountStatisticsFields} }
  }
`);

/**
 * The account's balances with its lifetime earnings. Neither waits for the other: what is not known is 0. Without `load`
 * everything is, and only the balances in the store are brought up to date.
 */
export function useWalletStats(load = false) {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { isLoading: _, refreshBalance: __, ...balance } = useBalance(false);
  const isBalanceKnown = useKnownBalance('totalBalance') !== undefined;
  const [askEarnings, { data, loading }] = usePromisedQuery(GET_EARNINGS_BY_SOURCE, {
    fetchPolicy: 'cache-and-network',
  });
  const earnings = data?.getLifetimeTransactionalStats;
  const inviteEarningStats = earningStats(earnings, data?.getAccountStatistics?.bonusEarned);

  function ask(): void {
    if (!load || !accountId) return;
    void renewBalance();
    void askEarnings({ input: { accountId } });
  }
  useEffect(ask, [load, accountId]);
  useKeepFresh(ask);

  return {
    walletStats: { ...(load && isBalanceKnown ? balance : balanceFigures(undefined)), inviteEarningStats },
    /** Before that the balances are nobody's. */
    isKnown: isBalanceKnown,
    areEarningsKnown: !!earnings && !!data?.getAccountStatistics,
    loading: load && loading,
  };
}
