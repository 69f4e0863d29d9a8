/*
 * Asks for the account's statistics and hands them to components as plain numbers, together with a
 * flag for whether they are real and a way to ask again. The query's fields set the figure names,
 * and `statisticsFigures` turns any answer, even a missing one, into a full set.
 */
import { useSelector } from 'react-redux';
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import type { RootState } from '@/store/store';
import { useQuery } from '../generic/useQuery';

export const accountStatisticsFields = `
  unsettledInstantCashBalance
  unsettledInstantGiftCardBalance
  bonusEarned
  boostsEarned
  p2pCount
  receivedBalance
  sentBalance
  cashBalanceDepositsAmount
  withdrawsAmount
`;

const GET_ACCOUNT_STATISTICS = graphql(`
  query getAccountStatistics($input: GetAccountStatisticsInput!) {
    getAccountStatistics(input: $input) { ${accountStatisticsFields} }
  }
`);

/**
 * Derived from the query, so a field added there must also get a line in `statisticsFigures`, or
 * `satisfies` fails to compile.
 */
export type AccountStatistics = Record<
  Exclude<keyof NonNullable<ResultOf<typeof GET_ACCOUNT_STATISTICS>['getAccountStatistics']>, '__typename'>,
  number
>;

/** What an account has earned, moved and is still owed, as numbers. Whatever is not known is 0. */
export function statisticsFigures(answer?: { [Name in keyof AccountStatistics]?: unknown } | null) {
  // Null and undefined become 0, and a numeric text is converted: "12.50" gives 12.5.
  const figure = (name: keyof AccountStatistics) => Number(answer?.[name] ?? 0);
  return {
    unsettledInstantCashBalance: figure('unsettledInstantCashBalance'),
    unsettledInstantGiftCardBalance: figure('unsettledInstantGiftCardBalance'),
    bonusEarned: figure('bonusEarned'),
    boostsEarned: figure('boostsEarned'),
    p2pCount: figure('p2pCount'),
    receivedBalance: figure('receivedBalance'),
    sentBalance: figure('sentBalance'),
    cashBalanceDepositsAmount: figure('cashBalanceDepositsAmount'),
    withdrawsAmount: figure('withdrawsAmount'),
  } satisfies AccountStatistics;
}

export function useAccountStatistics() {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  // The input names no account; the id only holds the query back until an account is known. Until
  // then the figures are 0 and `isKnown` is false, which tells them from a real 0.
  const { data, loading, refetch } = useQuery(GET_ACCOUNT_STATISTICS, {
    variables: { input: {} },
    skip: !accountId,
  });
  return {
    ...statisticsFigures(data?.getAccountStatistics),
    /** The figures are the account's own. */
    isKnown: !!data?.getAccountStatistics,
    getAccountStatisticsDataLoading: loading,
    /** However it ends: the client has reported a failure, and the figures stay. */
    refreshBalance: () =>
      refetch().then(
        () => {},
        () => {},
      ),
  };
}
