import { refuse } from '../refusal.ts';
import { type AccountsState, seatsOf } from './accounts.ts';
import { requireWithinLimits } from './amountLimits.ts';
import { book, earnedCents, type LedgerState, pocketCents } from './balances.ts';
import { type CashBalanceSettingsState, cashBalanceSettingsOf } from './cashBalanceSettings.ts';
import { DAY_MS } from './days.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';
import type { Member } from './members.ts';

export interface Withdrawal {
  withdrawId: string;
  accountId: string;
  seatId: string | null;
  /** "VIDAZAVU" pays a purchase. */
  method: string;
  /** Where the money goes: a bank account, a PayPal vault or a phone number. */
  to: string | null;
  cents: number;
  status: 'PENDING' | 'COMPLETED' | 'FAILED';
  payoutId: string;
  /** The purchase that it paid for, or a part of it. */
  purchaseId: string | null;
  /** The history lists each part by itself. */
  parts: WithdrawalPart[];
  at: string;
  /** When the money leaves the balance, if not at once. */
  triggerDate: string;
  updatedAt: string;
}

export interface WithdrawalPart {
  pocket: 'cash' | 'rewards' | 'giftCard';
  seatId: string | null;
  cents: number;
}

export interface WithdrawalsState {
  withdrawals: Withdrawal[];
}

declare module './world.ts' {
  interface World extends WithdrawalsState {}
}

export const domain: Domain<WithdrawalsState> = { empty: () => ({ withdrawals: [] }) };

/** Rewards can be paid out once this much has been earned. */
const REWARDS_FROM_CENTS = 1500;

function withdrawablePockets(world: LedgerState, accountId: string) {
  const cash = pocketCents(world, accountId, 'cash').available;
  const rewards = pocketCents(world, accountId, 'rewards').available;
  return [
    { pocket: 'cash' as const, cents: cash },
    { pocket: 'rewards' as const, cents: earnedCents(world, accountId) >= REWARDS_FROM_CENTS ? rewards : 0 },
  ];
}

const withdrawableCents = (world: LedgerState, accountId: string) =>
  withdrawablePockets(world, accountId).reduce((sum, { cents }) => sum + cents, 0);

/** Earned money is paid out beside the limits. */
const unlimitedCents = (world: LedgerState, accountId: string) =>
  withdrawablePockets(world, accountId).find(({ pocket }) => pocket === 'rewards')?.cents ?? 0;

const kindOf = (method: string) => (method === 'BANK_ACH' ? 'BANK_ACCOUNT' : method);

/** Refuses what the limits of the day, the month or the way of payment do not allow. */
export function requireWithdrawable(
  world: LedgerState,
  member: Member,
  { accountId, method, cents }: Pick<Withdrawal, 'accountId' | 'method' | 'cents'>,
): void {
  if (cents > withdrawableCents(world, accountId)) throw refuse('W-0001');
  requireWithinLimits(world, member, {
    accountId,
    cents,
    unlimitedCents: unlimitedCents(world, accountId),
    transactionType: 'WITHDRAW',
    paymentMethodType: kindOf(method),
  });
}

type Wanted = Pick<Withdrawal, 'accountId' | 'method' | 'to' | 'cents'>;

type State = WithdrawalsState & LedgerState & AccountsState;

const SWEPT_AFTER_MS = 3 * DAY_MS;

/** A paused account's cash goes out some days later, all at once. Another destination takes the place of the first. */
export function scheduleSweep(
  world: State & CashBalanceSettingsState,
  { trustStatus, userId }: Member,
  wanted: Omit<Wanted, 'method'>,
): Withdrawal {
  const { accountId, cents } = wanted;
  const isAll = cents === pocketCents(world, accountId, 'cash').available;
  const isAllowed = trustStatus === 'FAIL' && cashBalanceSettingsOf(world, userId).allowWithdraw;
  if (!isAllowed || !isAll) throw refuse('AUTH-0035');
  const now = new Date().toISOString();
  const isScheduled = (each: Withdrawal) => each.accountId === accountId && each.triggerDate > now;
  world.withdrawals = world.withdrawals.filter((each) => !isScheduled(each));
  world.ledger = world.ledger.filter((entry) => entry.accountId !== accountId || entry.at <= now);
  return takeOut(world, {
    ...wanted,
    method: 'BANK_ACH',
    parts: [{ pocket: 'cash', seatId: seatsOf(world, accountId)[0]?.seatId ?? null, cents }],
    triggerDate: new Date(Date.now() + SWEPT_AFTER_MS).toISOString(),
  });
}

function partsOf(
  world: AccountsState,
  { accountId, cents }: Pick<Withdrawal, 'accountId' | 'cents'>,
  pockets: Pick<WithdrawalPart, 'pocket' | 'cents'>[],
): WithdrawalPart[] {
  const seatId = seatsOf(world, accountId)[0]?.seatId ?? null;
  const parts: WithdrawalPart[] = [];
  let open = cents;
  for (const { pocket, cents } of pockets) {
    const taken = Math.min(open, cents);
    if (taken > 0) parts.push({ pocket, seatId, cents: taken });
    open -= taken;
  }
  return parts;
}

/** The money leaves the balance at once; the payout follows. One that fails at once takes nothing. */
export const withdraw = (world: State, wanted: Wanted & Partial<Withdrawal>): Withdrawal =>
  takeOut(world, { ...wanted, parts: partsOf(world, wanted, withdrawablePockets(world, wanted.accountId)) });

/** As much of a payment as the balances can bear. What can only be spent goes first. */
export function spendableParts(world: State, accountId: string, cents: number): WithdrawalPart[] {
  const giftCard = {
    pocket: 'giftCard' as const,
    cents: pocketCents(world, accountId, 'giftCard').available,
  };
  return partsOf(world, { accountId, cents }, [giftCard, ...withdrawablePockets(world, accountId)]);
}

/** Takes these parts of the balances, whatever the limits say. Earned money is paid out beside them. */
export function takeOut(
  world: WithdrawalsState & LedgerState,
  wanted: Omit<Wanted, 'cents'> & Pick<Withdrawal, 'parts'> & Partial<Withdrawal>,
): Withdrawal {
  const at = wanted.at ?? new Date().toISOString();
  const withdrawal: Withdrawal = {
    withdrawId: newId(),
    payoutId: newId(),
    seatId: wanted.parts[0]?.seatId ?? null,
    status: 'PENDING',
    purchaseId: null,
    updatedAt: at,
    triggerDate: at,
    ...wanted,
    at,
    cents: wanted.parts.reduce((sum, { cents }) => sum + cents, 0),
  };
  const { accountId, method, purchaseId, triggerDate } = withdrawal;
  for (const { pocket, cents } of withdrawal.status === 'FAILED' ? [] : withdrawal.parts) {
    const transactionType = purchaseId ? 'GIFT_CARD' : pocket === 'cash' ? 'WITHDRAW' : undefined;
    const counted = { transactionType, paymentMethodType: kindOf(method) };
    book(world, { accountId, pocket, cents: -cents, at: triggerDate, reason: 'Withdrawal', ...counted });
  }
  world.withdrawals.push(withdrawal);
  return withdrawal;
}

const ARRIVES_AFTER_MS = 3 * DAY_MS;

/** How far it has come by now. */
export const stateOf = ({ status, triggerDate }: Withdrawal): Withdrawal['status'] =>
  status === 'PENDING' && Date.parse(triggerDate) < Date.now() - ARRIVES_AFTER_MS ? 'COMPLETED' : status;

export const withdrawalsOf = (world: WithdrawalsState, accountId: string): Withdrawal[] =>
  world.withdrawals
    .filter((withdrawal) => withdrawal.accountId === accountId)
    .sort((one, other) => other.at.localeCompare(one.at));
