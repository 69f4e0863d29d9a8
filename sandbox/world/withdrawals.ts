import { type AccountsState, seatsOf } from './accounts.ts';
import { book, type LedgerState, pocketCents } from './balances.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';

export interface Withdrawal {
  withdrawId: string;
  accountId: string;
  seatId: string | null;
  method: string;
  /** Where the money goes: a bank account, a PayPal vault or a phone number. */
  to: string;
  cents: number;
  status: 'PENDING' | 'COMPLETED' | 'FAILED';
  payoutId: string;
  at: string;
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
  const rewards = pocketCents(world, accountId, 'rewards');
  return [
    { pocket: 'cash' as const, cents: cash },
    { pocket: 'rewards' as const, cents: rewards.lifetime >= REWARDS_FROM_CENTS ? rewards.available : 0 },
  ];
}

export const withdrawableCents = (world: LedgerState, accountId: string) =>
  withdrawablePockets(world, accountId).reduce((sum, { cents }) => sum + cents, 0);

/** The money leaves the balance at once; the payout follows. */
export function withdraw(
  world: WithdrawalsState & LedgerState & AccountsState,
  wanted: Pick<Withdrawal, 'accountId' | 'method' | 'to' | 'cents'>,
): Withdrawal {
  let open = wanted.cents;
  for (const { pocket, cents } of withdrawablePockets(world, wanted.accountId)) {
    const taken = Math.min(open, cents);
    if (taken > 0) book(world, { accountId: wanted.accountId, pocket, cents: -taken, reason: 'Withdrawal' });
    open -= taken;
  }
  const withdrawal: Withdrawal = {
    ...wanted,
    withdrawId: newId(),
    payoutId: newId(),
    seatId: seatsOf(world, wanted.accountId)[0]?.seatId ?? null,
    status: 'PENDING',
    at: new Date().toISOString(),
  };
  world.withdrawals.push(withdrawal);
  return withdrawal;
}
