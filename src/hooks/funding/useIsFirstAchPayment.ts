import { useSelector } from 'react-redux';
import { graphql } from '@/api/graphql/graphql';
import type { RootState } from '@/store/store';
import { useQuery } from '../generic/useQuery';

const FIRST_ACH = graphql(`
  query getAccount {
    getAccount {
      achTransactionsCount
      accountId
    }
  }
`);

/** Whether the account has never paid from a bank account. Taken to be so while that is not known. */
export function useIsFirstAchPayment() {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { data, loading } = useQuery(FIRST_ACH, { skip: !accountId, errorPolicy: 'ignore' });
  const count = data?.getAccount?.achTransactionsCount ?? 0;
  return { firstTimeAch: count === 0, loading: loading && !data };
}
