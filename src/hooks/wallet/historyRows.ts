import type { TransactionHistoryItem } from './transactionHistory';

type Mapper<Item> = (rows: TransactionHistoryItem[], item: Item) => TransactionHistoryItem[];

/**
 * Makes the rows of a whole list. An item keeps its row for as long as it is the same record, so that a list that has
 * grown draws only what is new.
 */
export function rowsBy<Item extends object>(mapper: Mapper<Item>) {
  const known = new WeakMap<Item, TransactionHistoryItem[]>();
  return (items: readonly Item[] | null | undefined): TransactionHistoryItem[] =>
    (items ?? []).flatMap((item) => {
      const rows = known.get(item) ?? mapper([], item);
      known.set(item, rows);
      return rows;
    });
}
