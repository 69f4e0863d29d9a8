/*
 * Loads the member's account with its descendants and copies each list that names somebody to the
 * store. `count`, the number of rows held, decides whether an answer is taken over and where the
 * next page starts. Both ways of loading run through `take`, whose `step` tells which one is under
 * way.
 */
import { useEffect, useState } from 'react';
import type { VariablesOf } from '@/api/graphql/graphql';
import { useDispatch } from '@/store/useDispatch';
import { useQuery } from '../generic/useQuery';
import { GET_NETWORK_LIST } from './networkDocuments';
import { useRequestStep } from './useRequestStep';

type Order = NonNullable<VariablesOf<typeof GET_NETWORK_LIST>['orderBy']>[number];

/** The member's account with everybody below it in the network, page by page. */
export function useNetworkList(first = 1, orderBy: Order = 'LIFETIME_SPENT_DESC') {
  const dispatch = useDispatch();
  const { step, take } = useRequestStep<'loadMore' | 'refetchNetwork'>('useNetworkList');
  const { data, loading, fetchMore, refetch } = useQuery(GET_NETWORK_LIST, {
    variables: { offset: 0, first, orderBy: [orderBy] },
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const networkDescendantsUsersList = data?.getAccount?.networkDescendantsUsersList ?? [];
  const count = networkDescendantsUsersList.length;

  // An answer that names nobody takes nothing away.
  const account = count > 0 ? data?.getAccount : undefined;
  const [networkData, setNetworkData] = useState(account);
  // Setting state during render makes React render again at once; the comparison ends this after
  // one round.
  if (account && account !== networkData) setNetworkData(account);

  useEffect(() => {
    if (count > 0) dispatch({ type: 'SET_NETWORK_DESCENDANTS_USERS_LIST', networkDescendantsUsersList });
  }, [data]);

  return {
    data,
    loading,
    networkData,
    // With 10 rows loaded, the next page starts at offset 10.
    loadMore: () => take('loadMore', () => fetchMore({ variables: { first, offset: count } })),
    loadingMore: step === 'loadMore',
    refetchNetwork: () => take('refetchNetwork', () => refetch()),
    refetchIsLoading: step === 'refetchNetwork',
  };
}
