import { book, type LedgerState } from './balances.ts';
import type { Domain } from './domain.ts';
import { type GiftCardsState, giftCardOf } from './giftCards.ts';
import { newId } from './ids.ts';
import type { Purchase } from './purchases.ts';
import type { WithdrawalsState } from './withdrawals.ts';

/** Money that went back for a purchase: to what had paid, the balance included. */
export interface Refund {
  refundId: string;
  purchaseId: string;
  cents: number;
  balanceCents: number;
  /** What the shop kept. */
  restockingCents: number;
  at: string;
}

export interface RefundsState {
  refunds: Refund[];
}

declare module './world.ts' {
  interface World extends RefundsState {}
}

export const domain: Domain<RefundsState> = { empty: () => ({ refunds: [] }) };

/** The cashback goes the other way. */
export function refundPurchase(
  world: RefundsState & LedgerState & WithdrawalsState & GiftCardsState,
  purchase: Purchase,
  { restockingCents = 0, at = new Date().toISOString() } = {},
): Refund {
  const { purchaseId, accountId, cents, rewardCents } = purchase;
  const parts = world.withdrawals
    .filter((withdrawal) => withdrawal.purchaseId === purchaseId)
    .flatMap((withdrawal) => withdrawal.parts);
  const paidByBalance = parts.reduce((sum, part) => sum + part.cents, 0);
  // The shop keeps its fee of what a card or bank paid, and only then of what the balance did.
  let kept = Math.max(0, restockingCents - (cents - paidByBalance));
  const balanceCents = paidByBalance - kept;
  for (const part of parts) {
    const back = Math.max(0, part.cents - kept);
    kept -= part.cents - back;
    if (back) book(world, { accountId, pocket: part.pocket, cents: back, at, reason: 'Refund' });
  }
  const reward = { accountId, pocket: 'rewards', earnedThrough: 'OWN', at, reason: 'Refund' } as const;
  if (rewardCents) book(world, { ...reward, cents: -rewardCents });
  const refund: Refund = {
    refundId: newId(),
    purchaseId,
    cents: cents - restockingCents,
    balanceCents,
    restockingCents,
    at,
  };
  purchase.status = 'REFUNDED';
  const card = giftCardOf(world, purchaseId);
  if (card) card.status = 'CANCELLED';
  world.refunds.push(refund);
  return refund;
}

export const refundOf = (world: RefundsState, purchaseId: string): Refund | undefined =>
  world.refunds.find((refund) => refund.purchaseId === purchaseId);
