/*
 * Pins down how the cache joins pages, months and seat networks into lists, and how it tells
 * records apart. The tests write answers as a server would send them and read them back through
 * queries, so they see what a screen would see. In the tests of paged cards and of networks one
 * letter stands for one record, which lets a whole list be compared as a word.
 */
import { gql } from '@apollo/client';
import { createCache } from './cache';

let cache = createCache();
// The helpers read this variable at each call, so a new cache here keeps lists from leaking
// between tests.
beforeEach(() => {
  cache = createCache();
});

const cards = gql`
  query cards($offset: Int, $limit: Int, $type: String) {
    getActiveZeltoCards(offset: $offset, limit: $limit, type: $type) { purchaseId }
  }
`;
/**
 * The type name has to be there, since the cache needs it to give the record an id of its own.
 */
const card = (purchaseId: string) => ({ __typename: 'UserPurchase', purchaseId });

/**
 * The limit is what was asked for, not what came: 'de' at offset 3 is two rows out of a possible
 * three.
 */
function writeCards(ids: string, offset: number, limit = 3, type = 'GIFT_CARD') {
  cache.writeQuery({
    query: cards,
    variables: { offset, limit, type },
    data: { getActiveZeltoCards: [...ids].map(card) },
  });
}

/**
 * The limit of 3 does not cut the result, which can be 'abcde'. Reading gives all that is held for
 * the type.
 */
function readCards(type = 'GIFT_CARD') {
  const data = cache.readQuery<{ getActiveZeltoCards: { purchaseId: string }[] }>({
    query: cards,
    variables: { offset: 0, limit: 3, type },
  });
  return data?.getActiveZeltoCards.map(({ purchaseId }) => purchaseId).join('');
}

// Each case lists its writes in order as ids, offset and limit, then the list that must remain.
// When a renewed first page shares rows with the old list, the old rows after the last shared one
// stay: after 'c' that is 'def', after 'b' it is 'cdef'. Without a shared row, as with 'xyz', the
// old rows go, since nobody knows how many lie between. 'abce' has four rows where six were asked
// for, so the list ends there.
test.each<[string, [string, number, number?][], string]>([
  [
    'a further page follows',
    [
      ['abc', 0],
      ['de', 3],
    ],
    'abcde',
  ],
  [
    'a renewed first page leaves the rest',
    [
      ['abc', 0],
      ['def', 3],
      ['cxy', 0],
    ],
    'cxydef',
  ],
  [
    'a first page full of new rows hides none of those that come between it and the old ones',
    [
      ['abc', 0],
      ['def', 3],
      ['xyz', 0],
      ['wab', 3],
    ],
    'xyzwab',
  ],
  [
    'a renewed first page with a new row keeps the row that it pushed out',
    [
      ['abc', 0],
      ['def', 3],
      ['xab', 0],
    ],
    'xabcdef',
  ],
  [
    'a renewed list that has shrunk loses its end',
    [
      ['abc', 0],
      ['def', 3],
      ['abce', 0, 6],
    ],
    'abce',
  ],
  [
    'a row that moved into the next page shows once',
    [
      ['abc', 0],
      ['cde', 3],
    ],
    'abcde',
  ],
])('paged lists: %s', (_, pages, held) => {
  // The order matters, because each page is merged into what the earlier ones left.
  for (const page of pages) writeCards(...page);
  expect(readCards()).toBe(held);
});

test('a removed row does not shift the next page, and each kind of card has its own list', () => {
  writeCards('abc', 0);
  writeCards('v', 0, 3, 'VIRTUAL_CARD');
  // Two rows remain, so the next page is asked for at offset 2. If the removed row still counted,
  // that place would belong to 'c', and 'de' would overwrite it.
  cache.evict({ id: cache.identify(card('b')) });
  writeCards('de', 2);
  expect([readCards(), readCards('VIRTUAL_CARD')]).toEqual(['acde', 'v']);
});

test('months are joined list by list until one asks to start anew', () => {
  const months = gql`
    query months($month: String) {
      getMonthlyTransactions(month: $month) { withdraws { amount } deposits { amount } }
    }
  `;
  // Reads without a month or refetch and still finds the joined lists, so neither variable may set
  // entries apart.
  const lists = () =>
    cache.readQuery<{ getMonthlyTransactions: Record<string, { amount: number }[]> }>({ query: months })
      ?.getMonthlyTransactions;
  const write = (month: string, withdraws: number[], refetch?: boolean) =>
    cache.writeQuery({
      query: months,
      variables: { month, refetch },
      data: {
        getMonthlyTransactions: {
          __typename: 'GetMonthlyTransactionsPayload',
          withdraws: withdraws.map((amount) => ({ __typename: 'Withdraw', amount })),
          deposits: [],
        },
      },
    });

  write('May', [1, 2]);
  write('April', [2]);
  // The two equal amounts both stay: these records have no id by which one could pass for a repeat
  // of the other.
  expect(lists()?.withdraws?.map(({ amount }) => amount)).toEqual([1, 2, 2]);
  // The same month with refetch set replaces everything, May included, instead of adding a third
  // 2.
  write('April', [2], true);
  expect(lists()?.withdraws?.map(({ amount }) => amount)).toEqual([2]);
});

test('each seat’s network is a list of its own within the payload, and a list that starts anew loses the rest', () => {
  const network = gql`
    query network($input: Input) { getNetworkSeatsStartingFrom(input: $input) { seats { seatId } } }
  `;
  // With `overwrite`, Apollo gives the merge nothing of what was held before, so the new page
  // stands alone.
  const write = (seatId: string, ids: string, offset = 0, overwrite = false) =>
    cache.writeQuery({
      query: network,
      variables: { input: { seatId, offset, numSeats: 2 } },
      data: {
        getNetworkSeatsStartingFrom: {
          __typename: 'GetNetworkSeatsStartingFromPayload',
          seats: [...ids].map((id) => ({ __typename: 'Seat', seatId: id })),
        },
      },
      overwrite,
    });
  // Only the seat is given here. If offset or numSeats were part of the entry's key, this would
  // find nothing.
  const held = (seatId: string) =>
    cache
      .readQuery<{ getNetworkSeatsStartingFrom: { seats: { seatId: string }[] } }>({
        query: network,
        variables: { input: { seatId } },
      })
      ?.getNetworkSeatsStartingFrom.seats.map((seat) => seat.seatId)
      .join('');
  write('mine', 'ab');
  write('other', 'xy');
  // Offset 2 continues 'ab' although another seat's network was written in between.
  write('mine', 'cd', 2);
  expect([held('mine'), held('other')]).toEqual(['abcd', 'xy']);
  write('mine', 'ab', 0, true);
  expect(held('mine')).toBe('ab');
});

test('records are one by their id; a fragment on Post reads both kinds of post', () => {
  const ids = [
    { __typename: 'User', userId: '1' },
    { __typename: 'Account', accountId: '1' },
    { __typename: 'Merchant', merchantId: 'm1' },
    { __typename: 'RewardPost', postId: 'p1' },
    { __typename: 'Seat', seatId: 's1' },
    { __typename: 'User', firstName: 'without its id' },
  ].map((record) => cache.identify(record));
  // User and Account can share the id 1 because the type is part of their key, while merchants and
  // posts go by the bare id. Without its id a record gets no key and is held inside whatever
  // refers to it.
  expect(ids).toEqual(['User:1', 'Account:1', 'm1', 'p1', 'Seat:s1', undefined]);

  // Neither record is of type Post itself, so the cache has to know both types as kinds of Post;
  // otherwise the fragment would not match and the text would be missing.
  const posts = gql`
    query posts { feed { ...Row } }
    fragment Row on Post { text }
  `;
  const feed = [
    { __typename: 'RewardPost', postId: 'p1', text: 'a' },
    { __typename: 'PrivatePost', postId: 'p2', text: 'b' },
  ];
  cache.writeQuery({ query: posts, data: { feed } });
  expect(cache.readQuery({ query: posts })).toMatchObject({ feed: [{ text: 'a' }, { text: 'b' }] });
});

test('a member’s record and their social profile keep dates of their own', () => {
  const member = gql`{ userByUserId { userId createdAt } }`;
  // Both queries reach the same User:1, but here the date is an object with fields and above it is
  // plain text. In one shared place the later write would replace the earlier, and one of the two
  // could no longer be read.
  const profile = gql`{ socialUserByUserId { userId createdAt { formatted } } }`;
  const user = { __typename: 'User', userId: '1' };
  const formatted = { __typename: 'FormattedDate', formatted: 'May 2024' };
  // The profile is written first, so it is the one that the member's record would spoil.
  cache.writeQuery({ query: profile, data: { socialUserByUserId: { ...user, createdAt: formatted } } });
  cache.writeQuery({ query: member, data: { userByUserId: { ...user, createdAt: '2024-05-01' } } });
  expect(cache.readQuery({ query: profile })).toMatchObject({ socialUserByUserId: { createdAt: formatted } });
  expect(cache.readQuery({ query: member })).toMatchObject({ userByUserId: { createdAt: '2024-05-01' } });
});

test('a further page leaves the thousands of rows before it as they are, in each reading', () => {
  const query = gql`
    query cards($offset: Int, $limit: Int) {
      getActiveZeltoCards(offset: $offset, limit: $limit) {
        purchaseId
        shares { amount }
        refunds { amount }
        seats { seatId }
      }
    }
  `;
  // The rows hold nested lists of three sorts: records without an id, none at all, and records
  // with an id. Each sort has to keep its identity when the list grows.
  const write = (offset: number, limit: number) => {
    const rows = Array.from({ length: limit }, (_, index) => ({
      ...card(`${offset + index}`),
      shares: [{ __typename: 'Share', amount: index }],
      refunds: [],
      seats: [{ __typename: 'Seat', seatId: `${offset + index}` }],
    }));
    cache.writeQuery({ query, variables: { offset, limit }, data: { getActiveZeltoCards: rows } });
  };
  // Reads with or without Apollo's optimistic layers. The limit of 10 does not cut this list
  // either.
  const read = (optimistic: boolean) =>
    cache.diff<{ getActiveZeltoCards: object[] }>({ query, variables: { offset: 0, limit: 10 }, optimistic })
      .result?.getActiveZeltoCards ?? [];

  write(0, 5000);
  const before = read(true);
  write(5000, 10);
  const after = read(true);
  expect(after).toHaveLength(5010);
  // Compares the objects themselves, not their contents: a row that is still the same object gives
  // a screen no reason to draw it again.
  expect(before.every((row, index) => row === after[index])).toBe(true);
  // Both ways of reading must hand out the very same list, not two equal ones.
  expect(read(false)).toBe(after);
});
