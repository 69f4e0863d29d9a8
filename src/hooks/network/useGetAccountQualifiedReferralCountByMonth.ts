import { useQuery } from '../generic/useQuery';
import { GET_ACCOUNT_QUALIFIED_REFERRALS_COUNT_BY_MONTH } from './royaltyDocuments';

/** How many of those whom an account invited have qualified theirs this month. Without an account it is the session's. */
export function useGetAccountQualifiedReferralCountByMonth(accountid?: string | null) {
  const { data, previousData, loading, error } = useQuery(GET_ACCOUNT_QUALIFIED_REFERRALS_COUNT_BY_MONTH, {
    variables: { accountid: accountid ?? null },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  return { data, loading, error, monthQualifed: data ?? previousData };
}
