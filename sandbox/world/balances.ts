import type { Domain } from './domain.ts';
import { newId, seedId } from './ids.ts';
import { JOINED } from './people.ts';

/** "outside": money that went past the balances, such as the part of a purchase that a card paid. */
export type Pocket = 'rewards' | 'cash' | 'giftCard' | 'outside';

export interface LedgerState {
  ledger: Entry[];
}

declare module './world.ts' {
  interface World extends LedgerState {}
  interface Gifts {
    /** Balances in dollars; of a pair the second part is still pending. */
    cash: Dollars;
    rewards: Dollars;
    giftCardBalance: Dollars;
  }
}

type Dollars = number | [available: number, pending: number];

export const domain: Domain<LedgerState> = {
  empty: () => ({ ledger: [] }),
  seed: (world) => {
    for (const name of ['Ada', 'Ben', 'Gia', 'Jo', 'Noa']) {
      const to = { accountId: seedId(`account of ${seedId(name)}`) };
      setBalance('cash')(world, to, [120.5, 19.99]);
      setBalance('rewards')(world, to, 23.45);
      setBalance('giftCard')(world, to, 40);
    }
    setBalance('cash')(world, { accountId: seedId('account of the bakery') }, 2500);
    setBalance('cash')(world, { accountId: seedId(`account of ${seedId('Cleo')}`) }, 75);
    setBalance('rewards')(world, { accountId: seedId(`account of ${seedId('Lia')}`) }, 9.5);
  },
  give: {
    cash: setBalance('cash'),
    rewards: setBalance('rewards'),
    giftCardBalance: setBalance('giftCard'),
  },
};

function setBalance(pocket: Pocket) {
  return (world: LedgerState, { accountId }: { accountId: string }, dollars: Dollars) => {
    const [available, pending] = [dollars].flat();
    world.ledger = world.ledger.filter((entry) => entry.accountId !== accountId || entry.pocket !== pocket);
    const opening = {
      accountId,
      pocket,
      reason: 'Opening balance',
      at: JOINED,
      earnedThrough: pocket === 'rewards' ? ('OWN' as const) : undefined,
    };
    if (available) book(world, { ...opening, cents: centsOf(available) });
    if (pending) book(world, { ...opening, cents: centsOf(pending), pending: true });
  };
}

export const centsOf = (dollars: number) => Math.round(dollars * 100);
export const dollarsOf = (cents: number) => cents / 100;

/** One movement of money, in cents: what comes in is positive. Entries are never changed, only settled. */
export interface Entry {
  entryId: string;
  accountId: string;
  pocket: Pocket;
  cents: number;
  at: string;
  pending: boolean;
  reason: string;
  /** What the member did, so that limits count it: "WITHDRAW", "DEPOSIT", "GIFT_CARD", "VIRTUAL_CARD". */
  transactionType?: string;
  paymentMethodType?: string;
  merchantId?: string;
  /** What earned it: the member's own purchases, those of invitees or of others in the network, or a bonus. */
  earnedThrough?: 'OWN' | 'INVITES' | 'NETWORK' | 'BONUS';
}

export function book(
  world: LedgerState,
  entry: Omit<Entry, 'entryId' | 'at' | 'pending'> & { pending?: boolean; at?: string },
): Entry {
  if (!Number.isSafeInteger(entry.cents)) throw new Error(`Not an amount in cents: ${entry.cents}`);
  const booked = { pending: false, at: new Date().toISOString(), ...entry, entryId: newId() };
  world.ledger.push(booked);
  return booked;
}

/** What an account has earned for good, whichever balance it went to. This much unlocks the rewards. */
export const earnedCents = (
  { ledger }: LedgerState,
  accountId: string,
  through?: Entry['earnedThrough'],
): number =>
  ledger
    .filter((entry) => entry.accountId === accountId && !entry.pending)
    .filter(({ earnedThrough }) => earnedThrough && (!through || earnedThrough === through))
    .reduce((sum, { cents }) => sum + cents, 0);

/** Money going out counts at once, money coming in only when it has settled. */
export function pocketCents(world: LedgerState, accountId: string, pocket: Pocket) {
  const sums = { available: 0, pending: 0, lifetime: 0 };
  const now = new Date().toISOString();
  for (const entry of world.ledger) {
    // What is only scheduled has not moved yet.
    if (entry.accountId !== accountId || entry.pocket !== pocket || entry.at > now) continue;
    if (entry.pending && entry.cents > 0) sums.pending += entry.cents;
    else sums.available += entry.cents;
    if (!entry.pending && entry.cents > 0) sums.lifetime += entry.cents;
  }
  return { ...sums, total: sums.available + sums.pending };
}
