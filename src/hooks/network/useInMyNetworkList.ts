import { useEffect, useEffectEvent, useState } from 'react';
import type { ResultOf, VariablesOf } from '@/api/graphql/graphql';
import { useIsInFront } from '../app/useIsInFront';
import { fetchQuery } from '../generic/fetchQuery';
import { usePagedQuery } from '../generic/usePagedQuery';
import { useQuery } from '../generic/useQuery';
import { GET_DESCENDANTS_NETWORK_LIST } from './royaltyDocuments';
import { useNetworkSize } from './useNetworkSize';

type Answer = ResultOf<typeof GET_DESCENDANTS_NETWORK_LIST>;
export type DescendantUser = NonNullable<Answer['getDescendantsNetworkList']>['descendantUsers'][number];
export type NetworkOrder = NonNullable<
  NonNullable<VariablesOf<typeof GET_DESCENDANTS_NETWORK_LIST>['orderBy']>[number]
>;

/** Most of a network came by the invitation of somebody else in it. */
export const isInvitedBy = (accountId: string | undefined, { accountByOwnedAccountId }: DescendantUser) =>
  !!accountId &&
  !!accountByOwnedAccountId?.seatsBySeatOwnerIdList.some(
    ({ seatByReferrerSeatId }) => seatByReferrerSeatId?.seatOwnerId === accountId,
  );

const nobody: readonly DescendantUser[] = [];

/** While the backend makes a new copy, it is looked for this often, and no longer than that. */
const LOOK_AGAIN_MS = 3000;
const GIVE_UP_MS = 60_000;
const UNDATED_LOOKS = 2;

async function askCopy(forceRefresh: boolean) {
  const orderBy: NetworkOrder[] = ['FIRST_NAME_ASC'];
  const variables = { forceRefresh, filter: '', first: 1, offset: 0, orderBy };
  const answer = await fetchQuery(GET_DESCENDANTS_NETWORK_LIST, variables, 'no-cache');
  return answer?.getDescendantsNetworkList;
}

/**
 * Everybody below the member, page by page. The backend keeps the list as a copy, without those who have joined since. Pulling
 * it down orders a new one, as does `forceRefresh`, and so does the list itself where the copy names nobody. `list` is what a
 * `PagedList` takes.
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
  const { size: total, renewSize } = useNetworkSize();
  /** While a new copy is awaited: when the one was made that it is to replace, as soon as that is known. */
  const [renewal, setRenewal] = useState<{ outdated?: string | null; looks?: number }>();
  const isRenewing = renewal !== undefined;
  /** No new copy has come in time, and none is awaited any more. */
  const [hasGivenUp, setHasGivenUp] = useState(false);
  const isInFront = useIsInFront();
  const look = useEffectEvent(async () => {
    const outdated = renewal?.outdated;
    const answer = outdated === undefined ? undefined : await askCopy(false);
    if (!answer) return;
    const isUnmade = !answer.numDescendantUsers && !!total;
    if (isUnmade || (outdated ? answer.lastUpdated === outdated : !answer.lastUpdated)) {
      // A copy without a date never tells that it is new, but one that names nobody has yet to be made.
      const { looks = 1 } = renewal ?? {};
      if (outdated || isUnmade || looks < UNDATED_LOOKS)
        return setRenewal((now) => now && { ...now, looks: looks + 1 });
    }
    setRenewal(undefined);
    // Once: whoever has scrolled on meanwhile would lose their place each time.
    list.onRefresh?.();
  });
  useEffect(() => {
    if (!isRenewing || !isInFront) return;
    const looking = setInterval(() => void look(), LOOK_AGAIN_MS);
    const end = setTimeout(() => {
      setRenewal(undefined);
      setHasGivenUp(true);
    }, GIVE_UP_MS);
    return () => {
      clearInterval(looking);
      clearTimeout(end);
    };
  }, [isRenewing, isInFront]);

  async function orderCopy() {
    // The backend may have made one since the list was loaded, and that is not the one that is ordered here.
    const latest = (await askCopy(false)) ?? data?.getDescendantsNetworkList;
    setRenewal((now) => now && { outdated: latest?.lastUpdated ?? null });
    await askCopy(true);
  }

  function order(): void {
    if (isRenewing) return;
    setRenewal({});
    setHasGivenUp(false);
    void orderCopy();
  }
  function renew(): void {
    list.onRefresh?.();
    renewSize();
    order();
  }

  /** There are people, and no copy that names any of them: it was made before the first one joined, or never. */
  const isMissing = data?.getDescendantsNetworkList?.numDescendantUsers === 0 && !!total;
  const orderMissing = useEffectEvent(order);
  useEffect(() => {
    if (isMissing && isInFront) orderMissing();
  }, [isMissing, isInFront]);
  const isBeingMade = isMissing && !hasGivenUp;
  const rows = isMissing ? undefined : list.rows;
  const failed = list.failed ?? (isMissing && hasGivenUp ? 'rows' : undefined);

  return {
    data,
    list: { ...list, rows, failed, isRefreshing: list.isRefreshing || isRenewing, onRefresh: renew },
    networkData: rows ?? nobody,
    /** How many there are, loaded or not, with those whom the copy lacks. */
    total,
    loading: !rows && !failed,
    /** The first copy is on its way, which can take a minute. A page need not wait for it. */
    isBeingMade,
    loadMore: () => list.onNextPage?.(),
    loadingMore: !!list.isLoadingMore,
  };
}
