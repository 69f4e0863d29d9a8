/*
 * Puts a new member into the world together with an account, its first seat and a referral link.
 * addMember fills in defaults, stores the member and then calls openAccount, which can also open
 * an account by itself. Account, seat and link ids are derived in a chain from the user id, so a
 * fixed user id gives the same ids in every run.
 */
import { newId, seedId } from './ids.ts';
import { type Member, nothingPrivate } from './members.ts';
import { choicesOf } from './notifications.ts';
import type { World } from './world.ts';

/** An account comes with its first seat and that seat's referral link. */
export function openAccount(
  world: World,
  details: {
    accountId: string;
    createdAt: string;
    code: string;
    avatarUrl?: string;
    referrerSeatId?: string;
  },
): void {
  // A missing referrer becomes null here, and that null is what makes the seat movable below.
  const { accountId, createdAt, referrerSeatId = null } = details;
  // Derived from the account, so opening the same account again replaces its seat and link instead
  // of adding more.
  const seatId = seedId(`seat of ${accountId}`);
  const referralLinkId = seedId(`referral link of ${accountId}`);
  world.accounts.set(accountId, { accountId, createdAt, accountAvatarUrl: details.avatarUrl ?? null });
  world.seats.set(seatId, {
    seatId,
    createdAt,
    seatOwnerId: accountId,
    seatNumber: 1,
    seatCanBeMoved: referrerSeatId === null,
    referrerSeatId,
  });
  world.referralLinks.set(referralLinkId, {
    referralLinkId,
    seatId,
    referralCode: details.code,
    expired: false,
  });
}

type NewMember = Pick<Member, 'firstName' | 'lastName' | 'emailAddress' | 'phoneNumber'> & Partial<Member>;

/**
 * The details override the defaults, but the account ids are set after them, so an accountId
 * passed in has no effect.
 */
export function addMember(world: World, details: NewMember, referrerSeatId?: string): Member {
  const userId = details.userId ?? newId();
  const accountId = seedId(`account of ${userId}`);
  const createdAt = details.createdAt ?? new Date().toISOString();
  // Keeps only a to z: Zoë-Ann becomes zoann. A name without such letters leaves an empty text,
  // not member.
  const name = (details.firstName ?? 'member').toLowerCase().replace(/[^a-z]/g, '');
  const member: Member = {
    ...nothingPrivate(),
    userName: `${name}${userId.slice(0, 4)}`,
    emailAddressVerified: false,
    phoneNumberVerified: true,
    password: null,
    mustChangePassword: false,
    knownEverywhere: false,
    appleId: null,
    googleId: null,
    facebookId: null,
    privateMode: 'PUBLIC',
    notifications: choicesOf('ALL'),
    setUpPaidAt: null,
    hasEverySetUpStep: false,
    renewsRefreshTokens: false,
    hasLeast: false,
    walletIsBehind: false,
    isLeftOut: false,
    signedOutAt: 0,
    deletionRequestedAt: null,
    ...details,
    userId,
    createdAt,
    accountId,
    actingAccountId: accountId,
  };
  world.members.set(userId, member);
  // Up to six letters and four characters of the id: Christopher with an id starting 3f9c gets
  // CHRIST3F9C.
  openAccount(world, {
    accountId,
    createdAt,
    referrerSeatId,
    code: `${name.slice(0, 6).toUpperCase()}${userId.slice(0, 4).toUpperCase()}`,
  });
  return member;
}
