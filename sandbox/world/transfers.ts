/*
 * Records payments and requests between members and moves the cash of those that are completed.
 * transfer builds the record, lets moveMoney book it out of one account and into the other, and
 * only then stores it. Reading and cancelling go through transfersOf, so a member reaches only
 * transfers in which they take part.
 */
import { Refusal, refuse } from '../refusal.ts';
import { book, type LedgerState, pocketCents } from './balances.ts';
import { type CashDepositsState, depositCash } from './cashDeposits.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';
import type { Member, MembersState } from './members.ts';

/** Money from one member to another, or the request for it. */
export interface Transfer {
  p2pTransactionId: string;
  type: 'PAYMENT' | 'REQUEST';
  status: 'PENDING' | 'COMPLETED' | 'CANCELLED';
  /** Who pays. */
  senderUserId: string;
  receiverUserId: string;
  cents: number;
  /** All that may change afterwards. */
  note: string | null;
  at: string;
  updatedAt: string;
}

export interface TransfersState {
  transfers: Transfer[];
}

declare module './world.ts' {
  interface World extends TransfersState {}
}

export const domain: Domain<TransfersState> = { empty: () => ({ transfers: [] }) };

type State = TransfersState & LedgerState & CashDepositsState & MembersState;

/** A payment moves the money at once, a request when its receiver agrees. */
export function transfer(
  world: State,
  wanted: Pick<Transfer, 'type' | 'senderUserId' | 'receiverUserId' | 'cents'> & Partial<Transfer>,
): Transfer {
  const at = wanted.at ?? new Date().toISOString();
  // The defaults stand before `wanted`, so a caller may set id, status or note. `at` comes last,
  // or an explicit undefined in `wanted` would wipe it out.
  const made: Transfer = {
    p2pTransactionId: newId(),
    status: wanted.type === 'PAYMENT' ? 'COMPLETED' : 'PENDING',
    note: null,
    updatedAt: at,
    ...wanted,
    at,
  };
  // Before the push, so a payment that is refused leaves no record.
  if (made.status === 'COMPLETED') moveMoney(world, made);
  world.transfers.push(made);
  return made;
}

function moveMoney(world: State, { senderUserId, receiverUserId, p2pTransactionId, cents, at }: Transfer) {
  const sender = world.members.get(senderUserId);
  const receiver = world.members.get(receiverUserId);
  // Both sides must be known before the first booking, or money would leave one account without
  // reaching another.
  if (!sender || !receiver) throw refuse('ARG-0001');
  book(world, { accountId: sender.accountId, pocket: 'cash', cents: -cents, at, reason: 'To a member' });
  depositCash(world, {
    accountId: receiver.accountId,
    cents,
    at,
    paymentMethodType: 'CASH_BALANCE',
    p2pTransactionId,
  });
}

/**
 * filter makes a new array, so sorting leaves the stored order alone. The latest comes first; ISO
 * times in UTC sort correctly as text.
 */
export const transfersOf = (world: TransfersState, { userId }: Pick<Member, 'userId'>): Transfer[] =>
  world.transfers
    .filter(({ senderUserId, receiverUserId }) => userId === senderUserId || userId === receiverUserId)
    .sort((one, other) => other.at.localeCompare(one.at));

/** Nobody learns of a transfer between others, not even that it exists. */
export function ownTransfer(world: TransfersState, member: Member, id: unknown): Transfer {
  const found = transfersOf(world, member).find(({ p2pTransactionId }) => p2pTransactionId === id);
  if (!found) throw new Refusal(404, 'There is no such transfer.');
  return found;
}

export function cancelTransfer(world: TransfersState, member: Member, id: unknown): Transfer {
  const found = ownTransfer(world, member, id);
  if (found.status !== 'PENDING') throw refuse('ARG-0001');
  // Changes the stored record itself, not a copy. No money goes back, as a pending transfer has
  // moved none.
  found.status = 'CANCELLED';
  found.updatedAt = new Date().toISOString();
  return found;
}

export function requireCash(world: LedgerState, { accountId }: Member, cents: number): void {
  // An amount equal to what is available passes.
  if (pocketCents(world, accountId, 'cash').available < cents) throw refuse('W-0001');
}
