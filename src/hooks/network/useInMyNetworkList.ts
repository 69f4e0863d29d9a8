import { useQuery } from '@apollo/client/react';
import type { ResultOf, VariablesOf } from '@/api/graphql/graphql';
import { usePagedQuery } from '../generic/usePagedQuery';
import { GET_DESCENDANTS_NETWORK_LIST } from './royaltyDocuments';

type Answer = ResultOf<typeof GET_DESCENDANTS_NETWORK_LIST>;
export type DescendantUser = NonNullable<Answer['getDescendantsNetworkList']>['descendantUsers'][number];
export type NetworkOrder = NonNullable<
  NonNullable<VariablesOf<typeof GET_DESCENDANTS_NETWORK_LIST>['orderBy']>[number]
>;

const nobody: readonly DescendantUser[] = [];

/**
 * Everybody below the member, page by page. The backend keeps the list as a copy, which `forceRefresh` has made anew.
 * `list` is what a `PagedList` takes.
 */
export function useInMyNetworkList(
  forceRefresh = false,
  orderBy: NetworkOrder = 'FIRST_NAME_ASC',
  filter = '',
  first = 10,
) {
  const variables = (offset: number, limit: number) => ({
    forceRefresh,
    filter,
    first: limit,
    offset,
    orderBy: [orderBy],
  });
  const list = usePagedQuery(GET_DESCENDANTS_NETWORK_LIST, {
    variables,
    rowsOf: (answer) => answer.getDescendantsNetworkList?.descendantUsers,
    pageSize: first,
  });
  // What the answer says beside its rows.
  const { data } = useQuery(GET_DESCENDANTS_NETWORK_LIST, {
    variables: variables(0, first),
    fetchPolicy: 'cache-only',
  });
  return {
    data,
    list,
    networkData: list.rows ?? nobody,
    /** How many there are, loaded or not. */
    total: data?.getDescendantsNetworkList?.numDescendantUsers,
    loading: !list.rows && !list.failed,
    loadMore: () => list.onNextPage?.(),
    loadingMore: !!list.isLoadingMore,
  };
}
