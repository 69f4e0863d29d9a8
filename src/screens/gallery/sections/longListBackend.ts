/*
 * Imitates the server for a very long list, so that paging can be tried without a network. An
 * Apollo client with the app's own cache is joined to a link that makes up rows from their index
 * alone, which gives the same rows at every request. The caller can switch the line between
 * answering, answering with nothing and failing, or fill the cache in one go.
 */
import { ApolloClient, gql, type TypedDocumentNode } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { from } from 'rxjs';
import { createCache } from '@/api/graphql/cache';
import { delay } from '@/utils/dates';

export const kinds = ['Purchases', 'Members', 'Posts'] as const;
export type Kind = (typeof kinds)[number];
export type Line = 'online' | 'empty' | 'offline';

export const COUNT = 5000;

interface Member {
  userId: string;
  firstName: string;
  lastName: string;
}

/** A row as its page asks for it: a few fields of the record, of those beside it, and of the short lists within it. */
export interface LongListRow {
  purchaseId: string;
  cents: number;
  shares: { cents: number }[];
  seats: { seatId: string }[];
  merchant: { merchantId: string; name: string };
  member: Member;
}

interface Variables {
  offset: number;
  limit: number;
  type: Kind;
}

/**
 * The selection must match LongListRow and what rowAt builds. The cast is unchecked, so a field
 * added to one has to be added to the others by hand.
 */
export const LONG_LIST = gql`
  query longList($offset: Int, $limit: Int, $type: String) {
    getActiveZeltoCards(offset: $offset, limit: $limit, type: $type) {
      purchaseId
      cents
      shares { cents }
      seats { seatId }
      merchant { merchantId name }
      member { userId firstName lastName }
    }
  }
` as TypedDocumentNode<{ getActiveZeltoCards: LongListRow[] }, Variables>;

const shops = ['Bluebird Coffee', 'Maple Grocery', 'Northside Books', 'Harbor Sports', 'Lantern Home'];
const firstNames = ['Ada', 'Ben', 'Cleo', 'Dina', 'Emil', 'Finn', 'Gia'];
const lastNames = ['Almeida', 'Brook', 'Castle', 'Dorn', 'Eriksen'];
/**
 * Wraps around, so any index from 0 up finds a text; the empty string is for the type checker and
 * for an empty list.
 */
const pick = (texts: string[], index: number) => texts[index % texts.length] ?? '';

/**
 * Ids carry the kind as well as the index, so rows of two kinds don't merge in the cache, which
 * tells records apart with the help of __typename. Cents run from 250 to 9249: index 66 gives
 * 9042, wraps to 42 and ends as 292.
 */
const rowAt = (type: Kind, index: number) => ({
  __typename: 'UserPurchase',
  purchaseId: `${type} ${index + 1}`,
  cents: 250 + ((index * 137) % 9000),
  shares: [{ __typename: 'Share', cents: index }],
  seats: [{ __typename: 'Seat', seatId: `${type} seat ${index}` }],
  merchant: { __typename: 'Merchant', merchantId: `${type} shop ${index}`, name: pick(shops, index) },
  member: {
    __typename: 'User',
    userId: `${type} member ${index}`,
    firstName: pick(firstNames, index),
    lastName: pick(lastNames, index),
  },
});

/**
 * At offset 4990 with limit 50 only 10 rows are left, and from 5000 on the page is empty; the
 * outer max keeps the length from going negative.
 */
const pageOf = ({ offset, limit, type }: Variables) => ({
  getActiveZeltoCards: Array.from({ length: Math.max(0, Math.min(limit, COUNT - offset)) }, (_, index) =>
    rowAt(type, offset + index),
  ),
});

/** The app's own cache in front of a backend that answers after a moment, page by page, or not at all. */
export function longListClient() {
  // An object, so that setLine reaches requests already under way: the line is read after the
  // delay, not when the request starts.
  const backend = { line: 'online' as Line };
  const answer = async (variables: Variables) => {
    await delay(600);
    if (backend.line === 'offline') throw new Error('The line is cut.');
    return { data: backend.line === 'empty' ? { getActiveZeltoCards: [] } : pageOf(variables) };
  };
  // Apollo expects an observable from a link, so the promise is wrapped; a rejection arrives as a
  // network error.
  const link = new ApolloLink(({ variables }) => from(answer(variables as Variables)));
  const client = new ApolloClient({ cache: createCache(), link });
  return {
    client,
    setLine: (line: Line) => {
      backend.line = line;
    },
    /** As if the member had scrolled through all of it. */
    loadAll: (type: Kind) => {
      // Writes 4900 rows straight into the cache, without link or delay, and leaves the last 100
      // to be fetched.
      const variables = { offset: 0, limit: COUNT - 100, type };
      client.writeQuery({ query: LONG_LIST, variables, data: pageOf(variables) });
    },
  };
}
