import { useQuery } from '@apollo/client/react';
import type { RoyaltyRecord } from './royalty';
import { GET_ROYALTIES } from './royaltyDocuments';
import { useRequestStep } from './useRequestStep';

const none: RoyaltyRecord = {};

/** The account with its months of royalties since one of them. Without a month there is no record. */
export function useRoyalty(first = 1, greaterThanOrEqualTo = '') {
  const { step, take } = useRequestStep<'loadMore' | 'refetchRoyalty'>('useRoyalty');
  const { data, error, loading, fetchMore, refetch } = useQuery(GET_ROYALTIES, {
    variables: { filter: { membershipMonth: { greaterThanOrEqualTo } }, offset: 0, first },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const months = data?.getAccount?.accountNetworkMembershipsByAccountIdList ?? [];
  return {
    data,
    loading,
    /** Nothing has come, and nothing is on its way. */
    failed: !!error && !data && !loading,
    royaltyData: (months.length > 0 && data?.getAccount) || none,
    loadMore: () => take('loadMore', () => fetchMore({ variables: { first, offset: months.length } })),
    loadingMore: step === 'loadMore',
    refetchRoyalty: () => take('refetchRoyalty', () => refetch()),
    refetchIsLoading: step === 'refetchRoyalty',
  };
}
