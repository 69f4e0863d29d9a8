import { newId } from './ids.ts';

type Pocket = 'rewards' | 'cash' | 'giftCard';

export interface LedgerState {
  ledger: Entry[];
}

/** One movement of money, in cents: what comes in is positive. Entries are never changed, only settled. */
export interface Entry {
  entryId: string;
  accountId: string;
  pocket: Pocket;
  cents: number;
  at: string;
  pending: boolean;
  reason: string;
}

export function book(
  world: LedgerState,
  entry: Pick<Entry, 'accountId' | 'pocket' | 'cents' | 'reason'> & { pending?: boolean; at?: string },
): Entry {
  if (!Number.isSafeInteger(entry.cents)) throw new Error(`Not an amount in cents: ${entry.cents}`);
  const booked = { pending: false, at: new Date().toISOString(), ...entry, entryId: newId() };
  world.ledger.push(booked);
  return booked;
}

/** Money going out counts at once, money coming in only when it has settled. */
export function pocketCents(world: LedgerState, accountId: string, pocket: Pocket) {
  const sums = { available: 0, pending: 0, lifetime: 0 };
  for (const entry of world.ledger) {
    if (entry.accountId !== accountId || entry.pocket !== pocket) continue;
    if (entry.pending && entry.cents > 0) sums.pending += entry.cents;
    else sums.available += entry.cents;
    if (!entry.pending && entry.cents > 0) sums.lifetime += entry.cents;
  }
  return { ...sums, total: sums.available + sums.pending };
}
