import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { delay } from '@/utils/dates';
import { getMonthlyMergedData, monthlyEntry } from './cache';

/** Stands beside the queries' own answers while a month arrives. */
const ARRIVING = 'ARRIVING_MONTHS';

const RECORDS_AT_ONCE = 4;
/** So much of each frame a month may take. */
const BUSY_MS = 5;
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
 * Prepares further months for the history that this question shows. To store so many records and to read them stops whatever moves,
 * so both are done a few at a time out of sight, and the phone draws in between. Answers what adds them: the history grows at once
 * then, and finds its new records read already. Answers nothing when nobody waits for them any more.
 */
export async function prepareMonths<Data, Variables extends { input: { status?: string | null } }>(
  client: ApolloClient,
  { query, variables }: { query: TypedDocumentNode<Data, Variables>; variables: Variables },
  months: readonly object[],
  isAwaited: () => boolean,
): Promise<(() => void) | undefined> {
  const { cache } = client;
  const answer = (lists: Lists) => ({ getMonthlyTransactions: lists }) as never;
  const question = { id: ARRIVING, query, variables };
  let stored: Lists = {};
  let frameAt = Date.now();
  for (const portion of inPortions(months)) {
    client.writeQuery({ ...question, data: answer(portion), broadcast: false });
    const isWhole = !!client.readQuery(question, true);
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
    // In the history it would be missing without a word.
    if (!isWhole) throw new Error('A month cannot be read back.');
    if (Date.now() - frameAt < BUSY_MS) continue;
    await delay(FRAME_MS);
    if (!isAwaited()) break;
    frameAt = Date.now();
  }
  if (!isAwaited()) return undefined;
  return () => {
    cache.modify({
      broadcast: false,
      fields: { [monthlyEntry(variables)]: (held) => getMonthlyMergedData(held as Lists, stored) },
    });
    // An answer without records: only the client's own writing tells the pages at once.
    const { id: _, ...none } = getMonthlyMergedData({}, {});
    client.writeQuery({ query, variables: { ...variables, refetch: false }, data: answer(none) });
  };
}
