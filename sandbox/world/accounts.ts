/*
 * Keeps accounts, seats and referral links in three maps of the world and answers questions by
 * scanning them. An account owns seats through seatOwnerId, a seat hangs below another through
 * referrerSeatId, and a link names its seat. Lookups therefore go from account to seats to links,
 * or down the tree of seats.
 */
import type { Domain } from './domain.ts';

export interface Account {
  accountId: string;
  createdAt: string;
  /** A whole address, or a path of the sandbox's. */
  accountAvatarUrl: string | null;
}

export interface AccountsState {
  accounts: Map<string, Account>;
  seats: Map<string, Seat>;
  referralLinks: Map<string, ReferralLink>;
}

declare module './world.ts' {
  interface World extends AccountsState {}
}

export const domain: Domain<AccountsState> = {
  empty: () => ({ accounts: new Map(), seats: new Map(), referralLinks: new Map() }),
};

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

export function accountOf(world: AccountsState, accountId: string): Account {
  const account = world.accounts.get(accountId);
  if (!account) throw new Error(`No account ${accountId}`);
  return account;
}

export function avatarUrl(host: string, { accountAvatarUrl: address }: Account): string | null {
  // For null the optional call yields undefined, so the null itself is returned; "/a.png" gets the
  // host in front.
  return address?.startsWith('/') ? host + address : address;
}

export function seatsOf(world: AccountsState, accountId: string): Seat[] {
  // The order by seatNumber carries over to linksOfAccount.
  return [...world.seats.values()]
    .filter((seat) => seat.seatOwnerId === accountId)
    .sort((a, b) => a.seatNumber - b.seatNumber);
}

export function linksOf(world: AccountsState, seatId: string): ReferralLink[] {
  return [...world.referralLinks.values()].filter((link) => link.seatId === seatId);
}

export function linksOfAccount(world: AccountsState, accountId: string): ReferralLink[] {
  return seatsOf(world, accountId).flatMap((seat) => linksOf(world, seat.seatId));
}

const invitedBy = (world: AccountsState, seatId: string) =>
  [...world.seats.values()].filter((seat) => seat.referrerSeatId === seatId);

/** Everyone below a seat, on all levels. */
export function networkSize(world: AccountsState, seatId: string): number {
  // Each direct invitee counts as 1 plus its own network: two invitees, one of whom invited one
  // more, give 2 + 1 = 3. Referrers must not form a loop, or the recursion would not end.
  return invitedBy(world, seatId).reduce((size, seat) => size + 1 + networkSize(world, seat.seatId), 0);
}

export function registrationCount(world: AccountsState, seatId: string): number {
  return invitedBy(world, seatId).length;
}

export function findReferral(
  world: AccountsState,
  wanted: { code?: unknown; referralLinkId?: unknown },
): ReferralLink | undefined {
  // A code in small letters matches too, provided the stored referralCode is in capitals.
  const code = typeof wanted.code === 'string' ? wanted.code.toUpperCase() : undefined;
  // The first unexpired link in insertion order wins; a missing or empty code matches none.
  return [...world.referralLinks.values()].find(
    (link) =>
      !link.expired &&
      (link.referralLinkId === wanted.referralLinkId || (code && link.referralCode === code)),
  );
}
