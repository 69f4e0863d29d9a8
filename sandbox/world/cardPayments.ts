import { refuse } from '../refusal.ts';
import { centsOf } from './balances.ts';
import { bankAccountsOf, loginOf } from './bankAccounts.ts';
import { cardRewardCents } from './cardOffers.ts';
import { charge } from './funding.ts';
import { newId } from './ids.ts';
import { memberBehind } from './members.ts';
import { findMerchant } from './merchants.ts';
import { bookPurchase, findPurchase, type Purchase } from './purchases.ts';
import { payRoyalties } from './royalties.ts';
import {
  addVirtualCard,
  cardStatusOf,
  type DeclinedPayment,
  isForWallet,
  usedCents,
  type VirtualCard,
} from './virtualCards.ts';
import { spendableParts, takeOut } from './withdrawals.ts';
import type { World } from './world.ts';

/** Why an issuer says no, as its network names it. */
export const declineReasons = [
  'ACCOUNT_STATE_TRANSACTION_FAIL',
  'BANK_CONNECTION_ERROR',
  'BANK_NOT_VERIFIED',
  'CARD_PAUSED',
  'CARD_CLOSED',
  'FRAUD_ADVICE',
  'GLOBAL_MONTHLY_LIMIT',
  'GLOBAL_TRANSACTION_LIMIT',
  'GLOBAL_WEEKLY_LIMIT',
  'INACTIVE_ACCOUNT',
  'INCORRECT_PIN',
  'INSUFFICIENT_FUNDS',
  'INSUFFICIENT_FUNDS_PRELOAD',
  'INVALID_CARD_DETAILS',
  'INVALID_TRANSACTION',
  'MERCHANT_BLACKLIST',
  'ORIGINAL_NOT_FOUND',
  'SINGLE_USE_RECHARGED',
  'SWITCH_INOPERATIVE_ADVICE',
  'UNAUTHORIZED_MERCHANT',
  'UNKNOWN',
  'UNKNOWN_HOST_TIMEOUT',
  'USER_TRANSACTION_LIMIT',
];

/** Dollars for one of each. */
export const exchangeRates: Record<string, number> = { USD: 1, EUR: 1.1, GBP: 1.25, CAD: 0.75 };

export interface AtTheShop {
  merchantId: string;
  /** In the shop's own money. */
  amount: number;
  currency?: string;
  /** The issuer declines for this reason, whatever the card could bear. */
  reason?: string;
  /** Dollars that the balance pays at most, in place of what the card was made with. */
  fromBalance?: number;
}

const closed: Partial<Record<VirtualCard['status'], string>> = {
  USED: 'SINGLE_USE_RECHARGED',
  CANCELLED: 'CARD_CLOSED',
  EXPIRED: 'INACTIVE_ACCOUNT',
};

/** How the money would be taken, or why it cannot be. */
function coverOf(world: World, card: VirtualCard, cents: number, mostFromBalance: number) {
  const { accountId } = card;
  const hasEnded = closed[cardStatusOf(card)];
  if (hasEnded) return hasEnded;
  if (cents + (isForWallet(card) ? 0 : usedCents(card)) > card.limitCents) return 'USER_TRANSACTION_LIMIT';
  const parts = spendableParts(world, accountId, Math.min(cents, mostFromBalance));
  const rest = cents - parts.reduce((sum, part) => sum + part.cents, 0);
  if (rest === 0) return { parts, rest };
  const bank = bankAccountsOf(world, card).find((each) => each.bankAccountId === card.bankAccountId);
  if (!bank) return 'INSUFFICIENT_FUNDS';
  if (bank.status !== 'ENABLED' || loginOf(world, bank).loginExpired) return 'BANK_CONNECTION_ERROR';
  return bank.cents < rest ? 'INSUFFICIENT_FUNDS' : { parts, rest };
}

/** What a card in the phone's wallet pays is a purchase of its own each time. */
function purchaseAtShop(world: World, card: VirtualCard, merchantId: string): Purchase {
  const ordered = findPurchase(world, card.purchaseId);
  if (!ordered) throw new Error(`Card ${card.virtualCardId} was never bought.`);
  if (!isForWallet(card)) return ordered;
  const purchase = { ...ordered, purchaseId: newId(), type: 'VIRTUAL_CARD' as const, merchantId };
  world.purchases.push(purchase);
  return purchase;
}

/**
 * A shop charges a card: the balance and the bank pay to the cent, or nothing happens but a line that says why. Answers the
 * reason of a decline.
 */
export function payWithCard(world: World, card: VirtualCard, wanted: AtTheShop): string | undefined {
  const { merchantId, amount, currency = 'USD', reason } = wanted;
  const rate = exchangeRates[currency];
  if (!findMerchant(merchantId) || !rate || !(amount > 0)) throw refuse('ARG-0001');
  const cents = centsOf(amount * rate);
  const at = new Date().toISOString();
  const payment = {
    virtualCardTransactionId: newId(),
    merchantId,
    cents,
    isCollected: true,
    at,
    currency,
    amount,
  };
  const fromBalance = wanted.fromBalance === undefined ? card.balanceCents : centsOf(wanted.fromBalance);
  const cover = reason || coverOf(world, card, cents, fromBalance);
  if (typeof cover === 'string') {
    card.declines.unshift({ ...payment, reason: cover } satisfies DeclinedPayment);
    return cover;
  }

  const { accountId, bankAccountId } = card;
  const { parts, rest } = cover;
  const purchase = purchaseAtShop(world, card, merchantId);
  const rewardCents = cardRewardCents(world, purchase, cents);
  if (rest > 0 && bankAccountId) {
    charge(world, {
      accountId,
      payment_method_type: 'BANK_ACCOUNT',
      payment_method_id: bankAccountId,
      cents: rest,
    });
  }
  const { purchaseId } = purchase;
  if (parts.length > 0) {
    takeOut(world, { accountId, purchaseId, at, method: 'VIDAZAVU', to: null, status: 'COMPLETED', parts });
  }
  Object.assign(purchase, {
    status: 'COMPLETED',
    cents,
    balanceCents: cents - rest,
    rewardCents,
    paymentMethods: [...(parts.length > 0 ? ['VIDAZAVU'] : []), ...(rest > 0 ? ['BANK_ACCOUNT'] : [])],
    sourceId: rest > 0 ? bankAccountId : null,
    at,
  } satisfies Partial<Purchase>);
  card.payments.unshift(payment);
  if (isForWallet(card)) addUse(world, purchase, card);
  else card.status = 'USED';
  bookPurchase(world, purchase);
  if (memberBehind(world, accountId)) payRoyalties(world, purchase);
  return undefined;
}

/** The history lists cards that were used up: a card in the phone's wallet leaves one behind each time. */
function addUse(world: World, purchase: Purchase, { payments: _, ...card }: VirtualCard): void {
  const { purchaseId, cents, at } = purchase;
  const use = {
    virtualCardId: newId(),
    purchaseId,
    status: 'USED',
    runsOutAt: at,
    limitCents: cents,
  } as const;
  addVirtualCard(world, purchase, { ...card, ...use, declines: [] });
}
