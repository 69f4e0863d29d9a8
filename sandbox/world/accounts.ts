import type { World } from './world.ts';

export interface Account {
  accountId: string;
  createdAt: string;
  accountAvatarUrl: string | null;
}

/** A place in the referral network. Its owner is an account. */
export interface Seat {
  seatId: string;
  createdAt: string;
  seatOwnerId: string;
  seatNumber: number;
  seatCanBeMoved: boolean;
  referrerSeatId: string | null;
}

export interface ReferralLink {
  referralLinkId: string;
  referralCode: string;
  seatId: string;
  expired: boolean;
}

export function accountOf(world: World, accountId: string): Account {
  const account = world.accounts.get(accountId);
  if (!account) throw new Error(`No account ${accountId}`);
  return account;
}

export function seatsOf(world: World, accountId: string): Seat[] {
  return [...world.seats.values()]
    .filter((seat) => seat.seatOwnerId === accountId)
    .sort((a, b) => a.seatNumber - b.seatNumber);
}

export function linksOf(world: World, seatId: string): ReferralLink[] {
  return [...world.referralLinks.values()].filter((link) => link.seatId === seatId);
}

export function linksOfAccount(world: World, accountId: string): ReferralLink[] {
  return seatsOf(world, accountId).flatMap((seat) => linksOf(world, seat.seatId));
}

const invitedBy = (world: World, seatId: string) =>
  [...world.seats.values()].filter((seat) => seat.referrerSeatId === seatId);

/** Everyone below a seat, on all levels. */
export function networkSize(world: World, seatId: string): number {
  return invitedBy(world, seatId).reduce((size, seat) => size + 1 + networkSize(world, seat.seatId), 0);
}

export function registrationCount(world: World, seatId: string): number {
  return invitedBy(world, seatId).length;
}

export function findReferral(
  world: World,
  wanted: { code?: unknown; referralLinkId?: unknown },
): ReferralLink | undefined {
  const code = typeof wanted.code === 'string' ? wanted.code.toUpperCase() : undefined;
  return [...world.referralLinks.values()].find(
    (link) =>
      !link.expired &&
      (link.referralLinkId === wanted.referralLinkId || (code && link.referralCode === code)),
  );
}
