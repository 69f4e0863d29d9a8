/*
 * Answers queries about accounts, seats, balances and referral links from the world's records. The
 * queries check that an id named by the client is the member's own, and fall back to the session's
 * account without one. The resolvers of each type then add what depends on other records or on the
 * host, such as counts, nested lists and addresses. Balances are kept in cents and leave as
 * dollars.
 */
import {
  type Account,
  accountOf,
  avatarUrl,
  linksOf,
  linksOfAccount,
  networkSize,
  type ReferralLink,
  registrationCount,
  type Seat,
  seatsOf,
} from '../world/accounts.ts';
import { dollarsOf, earnedCents, pocketCents } from '../world/balances.ts';
import { bankPaymentsOf } from '../world/funding.ts';
import { ownersOf, seenBy } from '../world/members.ts';
import { ownAccountId, ownSeat } from '../world/ownership.ts';
import type { World } from '../world/world.ts';
import type { Resolvers } from './service.ts';

export const accounts: Resolvers = {
  Query: {
    getAccount: (_, _args, { world, session }) => accountOf(world, session.accountId),
    // The answer is a list either way: the one seat that was asked for, or all of the account's.
    getSeatsByAccount: (_, { seatId }, { world, member, session }) =>
      seatId ? [ownSeat(world, member, seatId)] : seatsOf(world, session.accountId),
    getAccountBalance: (_, { input }, { world, member, session }) =>
      balanceOf(world, input.accountId ? ownAccountId(member, input.accountId) : session.accountId),
  },
  Account: {
    accountAvatarUrl: (account: Account, _, { host }) => avatarUrl(host, account),
    achTransactionsCount: (account: Account, _, { world }) => bankPaymentsOf(world, account.accountId),
    // The order is turned before the cut: of three seats, SEAT_NUMBER_DESC with `first` 1 gives
    // the third. This counts on `seatsOf` listing them by ascending number.
    seatsBySeatOwnerIdList: (account: Account, { first, orderBy }, { world }) => {
      const seats = seatsOf(world, account.accountId);
      if (orderBy?.[0] === 'SEAT_NUMBER_DESC') seats.reverse();
      // `first` may be null, which `slice` would take as 0 and return nothing; undefined returns
      // everything.
      return seats.slice(0, first ?? undefined);
    },
    referralLinksGosByAccountIdList: (account: Account, { first }, { world }) =>
      linksOfAccount(world, account.accountId).slice(0, first ?? undefined),
  },
  Seat: {
    referralLinksGosBySeatIdList: (seat: Seat, { first }, { world }) =>
      linksOf(world, seat.seatId).slice(0, first ?? undefined),
    accountBySeatOwnerId: (seat: Seat, _, { world }) => accountOf(world, seat.seatOwnerId),
    // Each owner passes through `seenBy` with the member who asks, so what is shown can differ
    // from one asker to another.
    usersBySeatOwnerIdList: (seat: Seat, { first }, { world, member }) =>
      ownersOf(world, seat)
        .map((owner) => seenBy(member, owner))
        .slice(0, first ?? undefined),
    seatByReferrerSeatId: (seat: Seat, _, { world }) =>
      seat.referrerSeatId ? world.seats.get(seat.referrerSeatId) : null,
  },
  ReferralLink: {
    referralUrl: (link: ReferralLink, _, { host }) => `${host}/invite/${link.referralCode}`,
    registrationCount: (link: ReferralLink, _, { world }) => registrationCount(world, link.seatId),
    networkSize: (link: ReferralLink, _, { world }) => networkSize(world, link.seatId),
  },
};

/**
 * The lifetime figure for rewards comes from `earnedCents`, while cash and gift card take theirs
 * from the pocket itself. Rewards have no pending figure.
 */
function balanceOf(world: World, accountId: string) {
  const rewards = pocketCents(world, accountId, 'rewards');
  const cash = pocketCents(world, accountId, 'cash');
  const giftCard = pocketCents(world, accountId, 'giftCard');
  return {
    availableRewardsBalance: dollarsOf(rewards.available),
    totalRewardsBalance: dollarsOf(rewards.total),
    lifetimeRewardsBalance: dollarsOf(earnedCents(world, accountId)),
    availableCashBalance: dollarsOf(cash.available),
    totalCashBalance: dollarsOf(cash.total),
    pendingCashBalance: dollarsOf(cash.pending),
    lifetimeCashBalance: dollarsOf(cash.lifetime),
    availableGiftCardBalance: dollarsOf(giftCard.available),
    totalGiftCardBalance: dollarsOf(giftCard.total),
    pendingGiftCardBalance: dollarsOf(giftCard.pending),
    lifetimeGiftCardBalance: dollarsOf(giftCard.lifetime),
  };
}
