/*
 * Runs prepareMonths against a cache that holds a short history, and watches what reaches it and
 * when. The months are prepared first, and join the history only when the function that comes back
 * is called. A watcher notes the length of the history at each change, so that steps in between
 * show up too.
 */
import { ApolloClient, ApolloLink, gql, type TypedDocumentNode } from '@apollo/client';
import { createCache } from './cache';
import { prepareMonths } from './prepareMonths';

interface Purchase {
  __typename: string;
  purchaseId: string;
}
type Shown = { getMonthlyTransactions: { userPurchases: Purchase[] } };
type Variables = { input: { status: string }; userPurchases: boolean; refetch: boolean };

const query: TypedDocumentNode<Shown, Variables> = gql`
  query months($input: Input, $userPurchases: Boolean!) {
    getMonthlyTransactions(input: $input) { userPurchases @include(if: $userPurchases) { purchaseId } }
  }
`;
const question = { query, variables: { input: { status: '' }, userPurchases: true, refetch: true } };

/**
 * Ids run on from first: monthOf(2, 23) gives 2 to 24, and monthOf(25, 1) only 25.
 */
const monthOf = (first: number, count: number) => ({
  __typename: 'GetMonthlyTransactionsPayload',
  userPurchases: Array.from({ length: count }, (_, place) => ({
    __typename: 'UserPurchase',
    purchaseId: String(first + place),
  })),
});

function historyWith(count: number) {
  const client = new ApolloClient({ cache: createCache(), link: ApolloLink.empty() });
  client.writeQuery({ ...question, data: { getMonthlyTransactions: monthOf(0, count) } });
  const lengths: (number | undefined)[] = [];
  // Set up after the first write and without asking for an immediate call, so lengths starts out
  // empty.
  client.cache.watch<Shown>({
    ...question,
    query: client.cache.transformDocument(query),
    optimistic: true,
    callback: ({ result }) => lengths.push((result as Shown).getMonthlyTransactions.userPurchases.length),
  });
  return {
    client,
    lengths,
    rows: () => client.readQuery(question, true)?.getMonthlyTransactions.userPurchases,
  };
}

test('months join the history in one step, which finds their records read already', async () => {
  const { client, lengths, rows } = historyWith(2);
  const ahead = jest.spyOn(client, 'readQuery');
  const add = await prepareMonths(client, question, [monthOf(2, 23), monthOf(25, 1)], () => true);
  // Taken before rows() is called, which goes through the same spied readQuery and would add its
  // own results.
  const read = ahead.mock.results.flatMap(
    ({ value }) => (value as Shown).getMonthlyTransactions.userPurchases,
  );
  expect(lengths).toEqual([]);
  add?.();
  // Months added one by one, each with its own broadcast, would have left 25 and then 26.
  expect(lengths).toEqual([26]);
  expect(rows()?.map(({ purchaseId }) => purchaseId)).toEqual(
    Array.from({ length: 26 }, (_, id) => String(id)),
  );
  // The very same objects: nothing was put together anew.
  expect(
    rows()
      ?.slice(2)
      .every((row, place) => row === read[place]),
  ).toBe(true);
});

test('months for which nobody waits any more leave the history as it was', async () => {
  const { client, lengths, rows } = historyWith(2);
  await expect(prepareMonths(client, question, [monthOf(2, 23)], () => false)).resolves.toBeUndefined();
  // A month written and taken back would leave two rows as well, but lengths would tell.
  expect([rows()?.length, lengths]).toEqual([2, []]);
});
