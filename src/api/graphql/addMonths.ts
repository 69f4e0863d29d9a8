import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { delay } from '@/utils/dates';
import { getMonthlyMergedData, monthlyEntry } from './cache';

/** Stands beside the queries' own answers while a month arrives. */
const ARRIVING = 'ARRIVING_MONTHS';

const RECORDS_AT_ONCE = 10;
const FRAME_MS = 16;

type Lists = Record<string, readonly unknown[]>;

/** What came of several months, a few records at a time. */
function* inPortions(months: readonly object[]): Generator<Lists> {
  const lists = months.flatMap((month) =>
    Object.entries(month).filter((entry): entry is [string, unknown[]] => Array.isArray(entry[1])),
  );
  const none = Object.fromEntries(lists.map(([name]) => [name, []]));
  for (const [name, records] of lists) {
    for (let start = 0; start < records.length; start += RECORDS_AT_ONCE) {
      yield { ...none, [name]: records.slice(start, start + RECORDS_AT_ONCE) };
    }
  }
}

/**
 * Adds further months to the history that this question shows. To store so many records and to read them stops whatever moves, so
 * both are done a few at a time out of sight, and the phone draws in between. When the history grows at last, it finds its new
 * records read already. Answers whether somebody still waited for them.
 */
export async function addMonths<Data, Variables extends { input: { status?: string | null } }>(
  client: ApolloClient,
  { query, variables }: { query: TypedDocumentNode<Data, Variables>; variables: Variables },
  months: readonly object[],
  isAwaited: () => boolean,
): Promise<boolean> {
  const { cache } = client;
  const question = { id: ARRIVING, query, variables };
  let stored: Lists = {};
  for (const portion of inPortions(months)) {
    client.writeQuery({
      ...question,
      data: { getMonthlyTransactions: portion } as never,
      broadcast: false,
    });
    client.readQuery(question, true);
    cache.modify({
      id: ARRIVING,
      broadcast: false,
      fields: {
        getMonthlyTransactions: (part) => {
          stored = getMonthlyMergedData(stored, part as Lists);
          return part;
        },
      },
    });
    cache.evict({ id: ARRIVING, broadcast: false });
    await delay(FRAME_MS);
    if (!isAwaited()) return false;
  }
  cache.modify({
    fields: { [monthlyEntry(variables)]: (held) => getMonthlyMergedData(held as Lists, stored) },
  });
  return true;
}
