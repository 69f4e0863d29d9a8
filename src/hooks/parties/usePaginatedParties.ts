import { useSelector } from 'react-redux';
import type { PartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { usePagedQuery } from '../generic/usePagedQuery';
import { besideJoining } from './joinedParties';
import {
  GET_ACTIVE_PARTIES,
  GET_FEATURED_PARTIES,
  GET_PAST_PARTIES,
  GET_UPCOMING_PARTIES,
  GET_USERS_PAST_PARTIES,
  type ListedParty,
} from './partyDocuments';
import { mapParty } from './partyRecords';

const documents = {
  active: GET_ACTIVE_PARTIES,
  featured: GET_FEATURED_PARTIES,
  past: GET_PAST_PARTIES,
  upcoming: GET_UPCOMING_PARTIES,
  users_past: GET_USERS_PAST_PARTIES,
} as const;

/** A party keeps its record, so that a list that has grown draws only what is new. */
const known = new WeakMap<ListedParty, PartyRecord>();
function recordOf(party: ListedParty): PartyRecord {
  const record = known.get(party) ?? mapParty(party);
  known.set(party, record);
  return record;
}

/** One of the long lists, page by page. */
export function usePaginatedParties(list: keyof typeof documents, pageSize = 10) {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { rows: listed, ...rest } = usePagedQuery(documents[list] as typeof GET_PAST_PARTIES, {
    variables: (offset, limit) => ({ offset, limit, userId: userId ?? '' }),
    rowsOf: ({ parties }) => parties,
    context: besideJoining,
    pageSize,
  });
  const rows = listed?.map(recordOf);
  return {
    rows,
    ...rest,
    parties: rows ?? [],
    isLoading: !rows && !rest.failed,
    isFetchMoreLoading: !!rest.isLoadingMore,
    fetchMore: () => (!rows && rest.failed ? void rest.onRefresh() : rest.onNextPage?.()),
  };
}
