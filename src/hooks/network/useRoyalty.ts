import { useState } from 'react';
import { useQuery } from '../generic/useQuery';
import type { RoyaltyRecord } from './royalty';
import { GET_ROYALTIES } from './royaltyDocuments';
import { useRequestStep } from './useRequestStep';

const none: RoyaltyRecord = {};
const withoutMonths = (account: RoyaltyRecord): RoyaltyRecord => ({
  ...account,
  accountNetworkMembershipsByAccountIdList: [],
});

/** The account with its months of royalties since one of them. It may have none yet. */
export function useRoyalty(first = 1, greaterThanOrEqualTo = '') {
  const { step, take } = useRequestStep<'loadMore' | 'refetchRoyalty'>('useRoyalty');
  const { data, error, loading, fetchMore, refetch } = useQuery(GET_ROYALTIES, {
    variables: { filter: { membershipMonth: { greaterThanOrEqualTo } }, offset: 0, first },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const account = data?.getAccount;
  const months = account?.accountNetworkMembershipsByAccountIdList ?? [];
  const [held, setHeld] = useState<RoyaltyRecord>();
  if (account && account !== held) setHeld(account);
  return {
    data: account ? data : undefined,
    loading,
    /** Nothing has come, and nothing is on its way. An answer without the account says nothing of it. */
    failed: (!!error || !!data) && !account && !loading,
    // Until a month that has just begun is known, the network and the eligibility are what they were.
    royaltyData: account ?? (held ? withoutMonths(held) : none),
    loadMore: () => take('loadMore', () => fetchMore({ variables: { first, offset: months.length } })),
    loadingMore: step === 'loadMore',
    refetchRoyalty: () => take('refetchRoyalty', () => refetch()),
    refetchIsLoading: step === 'refetchRoyalty',
  };
}
