import { book, type LedgerState, type Pocket } from './balances.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

/** What the service pays a member for something that they did. */
export interface Bonus {
  depositId: string;
  accountId: string;
  /** Its name, such as "$5 Invite". */
  type: string;
  category: 'BONUS' | 'MILESTONE' | 'CHALLENGE' | 'REFUND';
  cents: number;
  /** Who came by the member's invitation. */
  inviteeUserId: string | null;
  /** The purchase in a party that earned it. */
  purchaseId: string | null;
  exclusiveRateId: string | null;
  at: string;
}

/** What a member earns when somebody in their network buys something. */
export interface Cashback {
  cashbackId: string;
  accountId: string;
  purchaseId: string;
  /** "INVITER": the buyer is the member's own invitee. */
  type: 'INVITER' | 'NETWORK';
  status: 'AVAILABLE' | 'PENDING' | 'CANCELLED';
  /** Who sees the post that it made. */
  postPrivacy?: 'PUBLIC' | 'PRIVATE' | 'INVITE';
  cents: number;
  at: string;
}

export interface EarningsState {
  bonuses: Bonus[];
  cashbacks: Cashback[];
}

declare module './world.ts' {
  interface World extends EarningsState {}
}

export const domain: Domain<EarningsState> = { empty: () => ({ bonuses: [], cashbacks: [] }) };

type State = EarningsState & LedgerState;

export function payBonus(
  world: State,
  wanted: Pick<Bonus, 'accountId' | 'type' | 'cents'> & Partial<Bonus>,
  pocket: Pocket = 'rewards',
): Bonus {
  const bonus: Bonus = {
    depositId: newId(),
    category: 'BONUS',
    inviteeUserId: null,
    purchaseId: null,
    exclusiveRateId: null,
    ...wanted,
    at: wanted.at ?? new Date().toISOString(),
  };
  const { accountId, cents, at, type } = bonus;
  book(world, { accountId, pocket, cents, at, reason: type, earnedThrough: 'BONUS' });
  world.bonuses.push(bonus);
  return bonus;
}

export function payCashback(
  world: State,
  wanted: Omit<Cashback, 'cashbackId' | 'at' | 'status'> & Partial<Cashback>,
): Cashback {
  const cashback: Cashback = {
    cashbackId: newId(),
    status: 'AVAILABLE',
    ...wanted,
    at: wanted.at ?? new Date().toISOString(),
  };
  const { accountId, cents, at, status } = cashback;
  if (status !== 'CANCELLED') {
    book(world, {
      accountId,
      pocket: 'rewards',
      cents,
      at,
      pending: status === 'PENDING',
      reason: 'Network purchase',
      earnedThrough: cashback.type === 'INVITER' ? 'INVITES' : 'NETWORK',
    });
  }
  world.cashbacks.push(cashback);
  return cashback;
}

const newestFirst = (one: { at: string }, other: { at: string }) => other.at.localeCompare(one.at);

export const bonusesOf = (world: EarningsState, accountId: string): Bonus[] =>
  world.bonuses.filter((bonus) => bonus.accountId === accountId).sort(newestFirst);

export const cashbacksOf = (world: EarningsState, accountId: string): Cashback[] =>
  world.cashbacks.filter((cashback) => cashback.accountId === accountId).sort(newestFirst);
