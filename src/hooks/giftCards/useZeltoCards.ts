import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { VariablesOf } from '@/api/graphql/graphql';
import { setRefetchActiveCards, setRefetchInactiveCards } from '@/store/slices/giftCard';
import { type RootState, store } from '@/store/store';
import { useKeepFresh } from '../app/useKeepFresh';
import { useQueryInParts } from '../generic/useQuery';
import { GET_ACTIVE_ZELTO_CARDS_QUERY, GET_INACTIVE_ZELTO_CARDS_QUERY } from './cardDocuments';
import { besideSavedCards, noteListedCard } from './savedCards';
import { type CardPurchase, deleteGCFromList, mapZeltoCards, type RemoveZeltoCard } from './zeltoCards';

const CARDS_PER_PAGE = 30;

/** The whole pages that so many cards fill. Fewer than are held would cut the list for good where one of them is left out. */
const stretchOf = (cards: number) => Math.max(1, Math.ceil(cards / CARDS_PER_PAGE)) * CARDS_PER_PAGE;

/** As long as the two lists tell a card or a shop differently, each answer changes the other list, which then asks again. */
const PAUSE_MS = 2000;

type Variables = VariablesOf<typeof GET_ACTIVE_ZELTO_CARDS_QUERY>;

type RefetchAction = ReturnType<typeof setRefetchActiveCards | typeof setRefetchInactiveCards>;

interface List<Data> {
  document: TypedDocumentNode<Data, Variables>;
  rowsOf: (data: Data) => CardPurchase[] | null;
  isRefetchWanted: (state: RootState) => boolean;
  setRefetch: (shouldRefetch: boolean) => RefetchAction;
  setRefetchOther: (shouldRefetch: boolean) => RefetchAction;
}

/** The client has told the member of a failure, and the held list stays. */
const ignoreFailure = () => undefined;

/** One of the two lists of bought cards. Whoever shows the same list shares what the others have loaded. */
function useCardList<Data>(type: string, list: List<Data>) {
  const { data, error, loading, refetch, fetchMore, client } = useQueryInParts(list.document, {
    variables: { limit: CARDS_PER_PAGE, offset: 0, type },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: false,
    // Asking again for the first page must leave those behind it.
    refetchWritePolicy: 'merge',
    context: besideSavedCards,
  } as useQueryInParts.Options<Data, Variables>);
  const held = data ? list.rowsOf(data as Data) : undefined;

  const askedFor = useRef<number>(undefined);
  // Bound to the answer itself: anything made of it is new at each drawing, and this would never end.
  useEffect(() => {
    const rows = held?.length ?? 0;
    function ask(): void {
      askedFor.current = rows;
      // All that is held: the backend may leave cards out of a page, and a short one cuts the list.
      refetch({ limit: stretchOf(rows), type }).catch(ignoreFailure);
    }
    if (askedFor.current !== rows) {
      ask();
      return undefined;
    }
    const timer = setTimeout(ask, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [data, type]);

  const isWanted = useSelector(list.isRefetchWanted);
  function renew(): Promise<boolean> {
    // Whole pages: there may be one card more by now, which must not push the last one out.
    return refetch({ offset: 0, limit: stretchOf((held?.length ?? 0) + 1), type }).then(
      () => true,
      () => false,
    );
  }
  useKeepFresh(renew, !!held);
  const serveRequest = useEffectEvent(() => {
    void renew();
    store.dispatch(list.setRefetch(false));
  });
  useEffect(() => {
    if (isWanted) serveRequest();
  }, [isWanted]);

  const [loadMoreLoading, setLoadMoreLoading] = useState(false);
  // The length of the list does not tell: a card that is marked as spent leaves it at any moment.
  // Another page that opens with the same list may cut it, and then it goes on again.
  const [completeAt, setCompleteAt] = useState(Number.POSITIVE_INFINITY);
  const [isCut, setIsCut] = useState(false);
  async function loadMoreCards(options: { variables: Partial<Variables> }): Promise<void> {
    setLoadMoreLoading(true);
    setIsCut(false);
    try {
      // Else it would ask for as many as were renewed last.
      const variables = { limit: CARDS_PER_PAGE, ...options.variables };
      const { data: page } = await fetchMore({ variables } as Parameters<typeof fetchMore>[0]);
      const rows = page ? list.rowsOf(page as Data) : undefined;
      const known = new Set(held?.map(({ purchaseId }) => purchaseId));
      const isNew = rows?.some(({ purchaseId }) => !known.has(purchaseId));
      setCompleteAt(isNew ? Number.POSITIVE_INFINITY : known.size);
    } catch {
      setIsCut(true);
    } finally {
      setLoadMoreLoading(false);
    }
  }

  const removeFromList = deleteGCFromList(held, client, () => store.dispatch(list.setRefetchOther(true)));
  const removeZeltoCardFromList: RemoveZeltoCard = (card, newStatus) => {
    const row = held?.find(({ purchaseId }) => purchaseId === card.purchaseId);
    if (row) noteListedCard(row);
    removeFromList(card, newStatus);
  };

  return {
    cards: mapZeltoCards(held) ?? [],
    loading,
    /** What could not be loaded while nothing is known of it. */
    failed: error && !loading && !data ? ('rows' as const) : isCut ? ('nextPage' as const) : undefined,
    refetch: async (variables?: Partial<Variables>): Promise<void> => {
      await refetch(variables);
    },
    loadMoreCards,
    loadMoreLoading,
    /** Until a page has brought nothing new. */
    hasMore: !!held?.length && held.length < completeAt,
    removeZeltoCardFromList,
  };
}

const activeList = {
  document: GET_ACTIVE_ZELTO_CARDS_QUERY,
  rowsOf: (data: { getActiveZeltoCards: CardPurchase[] | null }) => data.getActiveZeltoCards,
  isRefetchWanted: ({ giftCard }: RootState) => giftCard.shouldRefetchActiveCards,
  setRefetch: setRefetchActiveCards,
  setRefetchOther: setRefetchInactiveCards,
};

const inactiveList = {
  document: GET_INACTIVE_ZELTO_CARDS_QUERY,
  rowsOf: (data: { getInactiveZeltoCards: CardPurchase[] | null }) => data.getInactiveZeltoCards,
  isRefetchWanted: ({ giftCard }: RootState) => giftCard.shouldRefetchInactiveCards,
  setRefetch: setRefetchInactiveCards,
  setRefetchOther: setRefetchActiveCards,
};

/** The bought cards of one type that can still be used. */
export function useActiveZeltoCards(type: string) {
  const { cards, ...rest } = useCardList(type, activeList);
  return { ...rest, activeCards: cards };
}

/** Those that are spent, expired or otherwise over. */
export function useInactiveZeltoCards(type: string) {
  const { cards, ...rest } = useCardList(type, inactiveList);
  return { ...rest, inactiveCards: cards };
}
