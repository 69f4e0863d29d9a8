/*
 * Makes one-time cards to order, and later cancels them or changes their limit or what pays for
 * them. An order passes its checks, then leaves a purchase and a card that belongs to it: the
 * purchase stands at 0 cents, while the card holds the limit and the split between balance and
 * bank that payWithCard reads when a shop charges. Later changes need a card that is still active
 * and make their checks before they write, so a refusal leaves card and purchase as they were.
 */
import { refuse } from '../refusal.ts';
import { seatsOf } from './accounts.ts';
import { requireWithinLimits } from './amountLimits.ts';
import { centsOf } from './balances.ts';
import { ownBankAccount } from './bankAccounts.ts';
import { cardOfferOnSale } from './cardOffers.ts';
import { newId } from './ids.ts';
import { notYours } from './ownership.ts';
import { paySource } from './paySources.ts';
import type { Purchase } from './purchases.ts';
import type { SignedIn } from './sessions.ts';
import { profileOf } from './social.ts';
import { addVirtualCard, cardStatusOf, isForWallet, usedCents, type VirtualCard } from './virtualCards.ts';
import type { World } from './world.ts';

export interface CardOrder {
  seatId: string;
  offerId: string;
  orderAmount: number;
  bankAccountId?: string | null;
  /** Stands behind the bank. */
  bankCardId?: string | null;
  /**
   * In dollars, the most that the balance pays; null counts as nothing.
   */
  vidazavuAmount?: number | null;
  postPrivacy?: Purchase['postPrivacy'] | null;
}

export function requireTrusted({ trustStatus }: SignedIn['member']): void {
  if (['REVIEW', 'LOCKED', 'FAIL'].includes(trustStatus)) throw refuse('US-0001');
}

/** Makes a one-time card for a shop. Nothing is charged before it is used. */
export function orderCard(world: World, buyer: SignedIn, order: CardOrder): Purchase {
  const { member, session } = buyer;
  const { accountId } = session;
  requireTrusted(member);
  if (!seatsOf(world, accountId).some(({ seatId }) => seatId === order.seatId)) throw notYours();
  const offer = cardOfferOnSale(order.offerId);
  const cents = centsOf(order.orderAmount);
  const [least = 0, most = 0] = offer?.denominations ?? [];
  // The negated form also refuses an amount that is not a number, since every comparison with NaN
  // is false.
  if (!offer || !(cents >= centsOf(least) && cents <= centsOf(most))) throw refuse('ARG-0001');
  // Capped at the order: for a card of 50 dollars, 80 from the balance becomes 5000 cents, and 20
  // becomes 2000, which then needs a bank account for the rest.
  const balanceCents = Math.min(cents, centsOf(order.vidazavuAmount ?? 0));
  const { bankAccountId = null, bankCardId = null } = order;
  if (!bankAccountId && balanceCents < cents) throw refuse('BA-0002');
  // Called for its refusals alone; the result is dropped.
  if (bankAccountId) paySource(world, buyer, { bankAccountId, bankCardId });
  const movement = { accountId, cents, transactionType: 'VIRTUAL_CARD', paymentMethodType: 'BANK_ACCOUNT' };
  requireWithinLimits(world, member, movement);

  const purchase: Purchase = {
    purchaseId: newId(),
    accountId,
    userId: member.userId,
    seatId: order.seatId,
    merchantId: offer.offeringMerchantId,
    offerId: offer.offerId,
    type: 'VIRTUAL_CARD',
    status: 'PROCESSING',
    cents: 0,
    balanceCents: 0,
    rewardCents: 0,
    paymentMethods: [...(balanceCents > 0 ? ['VIDAZAVU'] : []), ...(bankAccountId ? ['BANK_ACCOUNT'] : [])],
    sourceId: bankAccountId,
    postPrivacy: order.postPrivacy || profileOf(world, member).postPrivacy,
    at: new Date().toISOString(),
  };
  world.purchases.push(purchase);
  const card = { status: 'ACTIVE', limitCents: cents, balanceCents, bankAccountId, bankCardId } as const;
  addVirtualCard(world, purchase, card);
  return purchase;
}

function requireLive(card: VirtualCard): void {
  if (cardStatusOf(card) !== 'ACTIVE') throw refuse('ARG-0001');
}

/**
 * A plain error and not a refusal, as a card without its purchase means broken data, not a bad
 * request.
 */
const purchaseOf = (world: World, card: VirtualCard): Purchase => {
  const purchase = world.purchases.find(({ purchaseId }) => purchaseId === card.purchaseId);
  if (!purchase) throw new Error(`Card ${card.virtualCardId} was never bought.`);
  return purchase;
};

export function cancelCard(world: World, card: VirtualCard): Purchase {
  requireLive(card);
  card.status = 'CANCELLED';
  return Object.assign(purchaseOf(world, card), { status: 'CANCELLED' });
}

/** What has been spent with the card cannot be taken back. */
export function changeLimit(
  world: World,
  { member, session }: SignedIn,
  card: VirtualCard,
  dollars: number,
): Purchase {
  requireLive(card);
  const cents = centsOf(dollars);
  // The limit may drop to exactly what is used, but not below.
  if (!(cents > 0 && cents >= usedCents(card))) throw refuse('ARG-0001');
  requireWithinLimits(world, member, {
    accountId: session.accountId,
    cents,
    transactionType: 'VIRTUAL_CARD',
    paymentMethodType: 'BANK_ACCOUNT',
  });
  // A balance that was to pay all of it goes on doing so.
  if (card.balanceCents >= card.limitCents) card.balanceCents = cents;
  // Set only after the comparison above, which needs the old limit. From 5000 to 8000 cents, a
  // balance share of 5000 grows to 8000, while one of 2000 stays.
  card.limitCents = cents;
  // A lower limit pulls the share down with it: 2000 becomes 1500 under a limit of 1500.
  card.balanceCents = Math.min(card.balanceCents, cents);
  return purchaseOf(world, card);
}

interface CardFunding {
  bankAccountId?: string | null;
  isBalanceApplied: boolean;
}

/** Something has to pay. */
export function changeFunding(
  world: World,
  card: VirtualCard,
  { bankAccountId = null, isBalanceApplied }: CardFunding,
): Purchase {
  requireLive(card);
  if (!bankAccountId && !isBalanceApplied) throw refuse('ARG-0001');
  if (bankAccountId && ownBankAccount(world, card, bankAccountId).status !== 'ENABLED') {
    throw refuse('BA-0002');
  }
  card.bankAccountId = bankAccountId;
  // All or nothing: the balance may pay up to the whole limit, and the bank covers what it lacks
  // at payment.
  card.balanceCents = isBalanceApplied ? card.limitCents : 0;
  const purchase = purchaseOf(world, card);
  // Payments with a wallet card get purchases of their own, each with its own source.
  if (!isForWallet(card)) purchase.sourceId = bankAccountId;
  return purchase;
}
