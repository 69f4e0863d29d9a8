import { refuse } from '../refusal.ts';
import { type AccountsState, seatsOf } from './accounts.ts';
import { requireWithinLimits } from './amountLimits.ts';
import { book, type LedgerState, pocketCents } from './balances.ts';
import type { Domain } from './domain.ts';
import { newId } from './ids.ts';
import type { Member } from './members.ts';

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

/** The money leaves the balance at once; the payout follows. */
export function withdraw(
  world: WithdrawalsState & LedgerState & AccountsState,
  wanted: Pick<Withdrawal, 'accountId' | 'method' | 'to' | 'cents'>,
): Withdrawal {
  let open = wanted.cents;
  for (const { pocket, cents } of withdrawablePockets(world, wanted.accountId)) {
    const taken = Math.min(open, cents);
    if (taken > 0) {
      const counted = pocket === 'cash' && {
        transactionType: 'WITHDRAW',
        paymentMethodType: kindOf(wanted.method),
      };
      book(world, {
        accountId: wanted.accountId,
        pocket,
        cents: -taken,
        reason: 'Withdrawal',
        ...counted,
      });
    }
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
