import { refuse } from '../refusal.ts';
import { inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { newId, seedId } from './ids.ts';
import { findMerchant } from './merchants.ts';
import { type Purchase, remember } from './purchases.ts';
import type { World } from './world.ts';

export interface BoostsState {
  boosts: Boost[];
}

declare module './world.ts' {
  interface World extends BoostsState {}
  interface Gifts {
    /** `days` until it lapses, 30 unless told; in the past for one that has. */
    boosts: BoostGift[];
  }
}

interface BoostGift extends Partial<Boost> {
  days?: number;
  usedAt?: { shop: string; dollars: number };
}

/** A member's one-off reward. Referral rewards that are paid in cash stand here too. */
export interface Boost {
  cashbackVoucherId: string;
  accountId: string;
  type: 'SIGNUP' | 'INVITE' | 'CHALLENGE' | 'MILESTONE' | 'GOODWILL' | 'ZELTOTOKEN';
  rewardType: 'VOUCHER' | 'CASH';
  createdAt: string;
  expiryDate: string;
  /** The invited member has not earned it yet. */
  isPending: boolean;
  /** The purchase that it went into, and when that was paid. */
  purchaseId: string | null;
  spentAt?: string;
  invitedSeatId: string | null;
  reminded: boolean;
  challenge?: string;
  milestone?: string;
  /** The member's own run of that challenge. */
  userChallengeId?: string;
}

/** The most that a boost adds to one purchase. */
const MOST_CENTS = 250;

/** From its payment until a purchase is completed. Only then is its boost listed as used. */
const COMPLETION_MS = 5000;

export const domain: Domain<BoostsState> = {
  empty: () => ({ boosts: [] }),
  seed: seedBoosts,
  seedsAfter: ['historySeeds'],
  give: { boosts: giveBoosts },
};

export const boostFor = (
  { accountId }: Pick<Receiver, 'accountId'>,
  days: number,
  more: Partial<Boost>,
): Boost => ({
  cashbackVoucherId: newId(),
  accountId,
  type: 'GOODWILL',
  rewardType: 'VOUCHER',
  createdAt: inDays(days - 60),
  expiryDate: inDays(days),
  isPending: false,
  purchaseId: null,
  invitedSeatId: null,
  reminded: false,
  ...more,
});

function seedBoosts(world: World): void {
  const accountId = seedId(`account of ${seedId('Ada')}`);
  const seatOf = (name: string) => seedId(`seat of ${seedId(`account of ${seedId(name)}`)}`);
  const invitedSeatId = seatOf('Finn');
  const add = (name: string, days: number, more: Partial<Boost>) =>
    world.boosts.push(boostFor({ accountId }, days, { cashbackVoucherId: seedId(name), ...more }));
  add('boost for Finn', 21, { type: 'INVITE', invitedSeatId });
  add('boost as a gift', 45, { type: 'GOODWILL' });
  add('boost for signing up', -200, { type: 'SIGNUP' });
  add('boost for Platinum', -20, { type: 'MILESTONE', challenge: 'Reward status', milestone: 'Platinum' });
  add('boost as a token', 60, { type: 'ZELTOTOKEN', isPending: true });
  add('cash for Finn', 28, { type: 'INVITE', rewardType: 'CASH', invitedSeatId, isPending: true });
  for (const [name, days] of Object.entries({ 'Leo Visser': 2, 'Jada Haddou': -10 }))
    add(`cash for ${name}`, days, {
      type: 'INVITE',
      rewardType: 'CASH',
      invitedSeatId: seatOf(name),
      isPending: true,
    });
  for (const { purchaseId, isBoosted } of world.purchases)
    if (isBoosted)
      add(`boost of ${purchaseId}`, -3, { type: 'CHALLENGE', challenge: 'First steps', purchaseId });
}

export function giveBoosts(world: World, to: Receiver, gift: BoostGift[]): void {
  world.boosts = world.boosts.filter(({ accountId }) => accountId !== to.accountId);
  for (const { days = 30, usedAt, ...more } of gift) {
    const boost = boostFor(to, days, more);
    world.boosts.push(boost);
    if (usedAt) spendBoost(world, remember(world, to, { ...usedAt, days: 1 }), boost.cashbackVoucherId);
  }
}

export function statusOf({ purchaseId, spentAt, isPending, expiryDate }: Boost) {
  if (purchaseId && !(spentAt && Date.parse(spentAt) > Date.now() - COMPLETION_MS)) return 'USED';
  if (Date.parse(expiryDate) < Date.now()) return 'EXPIRED';
  return isPending ? 'PENDING' : 'AVAILABLE';
}

/** Those that a purchase can use, or could have used. */
export const boostsOf = (world: BoostsState, accountId: string): Boost[] =>
  world.boosts.filter((boost) => boost.accountId === accountId && boost.rewardType === 'VOUCHER');

/** A boost counts once, and for its owner alone. */
export function usableBoost(world: BoostsState, accountId: string, cashbackVoucherId: string): Boost {
  const boost = boostsOf(world, accountId).find((each) => each.cashbackVoucherId === cashbackVoucherId);
  if (!boost) throw refuse('CBV-0004');
  if (boost.purchaseId || statusOf(boost) !== 'AVAILABLE') throw refuse('CBV-0001');
  return boost;
}

/** Adds what a boost pays to a purchase. */
export function spendBoost(world: BoostsState, purchase: Purchase, cashbackVoucherId: string): void {
  const boost = usableBoost(world, purchase.accountId, cashbackVoucherId);
  const offer = findMerchant(purchase.merchantId)?.offers.find(({ offerId }) => offerId === purchase.offerId);
  boost.purchaseId = purchase.purchaseId;
  boost.spentAt = purchase.at;
  purchase.isBoosted = true;
  purchase.rewardCents += Math.min(MOST_CENTS, Math.floor((purchase.cents * (offer?.boostRate ?? 0)) / 100));
}
