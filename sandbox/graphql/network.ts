/*
 * Answers questions about the seats and members below an account: who was invited, what they
 * spent, what was earned from them and which months brought royalties. A seat id sent to a query
 * or mutation first goes through ownSeat, and the work then continues with the seat that returns.
 * Lists of members are sorted, then paged, and pass through asOthers so that the viewer gets only
 * what seenBy lets through. Sums are kept in cents until dollarsOf turns them into the answer.
 * Goals for a seat live in world.networkGoals, written by one mutation and read by ReferralLink.
 */
import { type Account, linksOf, type ReferralLink, type Seat } from '../world/accounts.ts';
import { dollarsOf } from '../world/balances.ts';
import { inDays } from '../world/days.ts';
import { cashbacksOf } from '../world/earnings.ts';
import { rewardInvitation } from '../world/inviteBonuses.ts';
import { type Member, ownersOf, seenBy } from '../world/members.ts';
import { monthStart } from '../world/months.ts';
import {
  centsOfAll,
  changeReferCode,
  earnedFrom,
  exemptionOf,
  invitedSeats,
  isAtRisk,
  moveSeat,
  networkList,
  networkOf,
  purchasesOfSeat,
  qualifiedReferrals,
  type RoyaltyMonth,
  royaltyMonths,
  seatsBelow,
  spentBetween,
} from '../world/network.ts';
import { ownAccountId, ownSeat } from '../world/ownership.ts';
import { purchasesOf } from '../world/purchases.ts';
import type { World } from '../world/world.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface Page {
  first?: number | null;
  offset?: number | null;
}

/**
 * The count is added to the offset because slice wants an end: offset 20 and count 10 give rows 20
 * to 29. A count of 0 gives an empty page, while null runs to the end.
 */
const pageOf = <Row>(rows: Row[], offset?: number | null, count?: number | null): Row[] =>
  rows.slice(offset ?? 0, count == null ? undefined : (offset ?? 0) + count);

/** Whoever lacks a name stands last, in either direction. */
function byName(field: 'firstName' | 'lastName', direction: 1 | -1) {
  return (one: Member, other: Member) => {
    const [name, otherName] = [one[field], other[field]];
    // With only the first name missing this is 1 - 0, which puts that member second; with both
    // missing it is 0 and they keep their order. The direction is left out of it on purpose of the
    // rule above.
    if (!name || !otherName) return Number(!name) - Number(!otherName);
    return direction * name.localeCompare(otherName);
  };
}

const spentBy = (world: World, { accountId }: Member) => centsOfAll(purchasesOf(world, accountId));

/**
 * Only the first entry of the order list counts. Without one the given array itself comes back,
 * otherwise a sorted copy.
 */
function sorted(world: World, members: Member[], [order]: (string | null)[] = []): Member[] {
  if (order === 'LIFETIME_SPENT_DESC') {
    // Totals are worked out once per member beforehand, since a sort compares the same member many
    // times and would add up the purchases again each time.
    const spent = new Map(members.map((member) => [member, spentBy(world, member)]));
    return members.toSorted((one, other) => (spent.get(other) ?? 0) - (spent.get(one) ?? 0));
  }
  if (!order) return members;
  // An order that does not start with FIRST goes by last name, and one that does not end with DESC
  // runs upwards.
  const field = order.startsWith('FIRST') ? 'firstName' : 'lastName';
  return members.toSorted(byName(field, order.endsWith('DESC') ? -1 : 1));
}

const asOthers = ({ member }: GraphqlContext, members: Member[]) =>
  members.map((other) => seenBy(member, other));

export const network: Resolvers = {
  Query: {
    // The link is looked up for the seat that ownSeat returns, not for the id as it was sent. An
    // account without a link for the seat gets null.
    getReferralLinkBySeatId: (_, { seatId }, { world, member }) =>
      linksOf(world, ownSeat(world, member, seatId).seatId)[0] ?? null,
    getNetworkSeatsStartingFrom: (_, { input }, { world, member }) => ({
      seats: pageOf(
        seatsBelow(world, ownSeat(world, member, input.seatId).seatId),
        input.offset,
        input.numSeats,
      ),
    }),
    getMySeatInvites: (_, { input }, { world, member }) => ({
      invitedSeats: pageOf(
        invitedSeats(world, ownSeat(world, member, input.seatId).seatId),
        input.offset,
        input.limit,
      ),
    }),
    getAccountNetworkQualification: (_, _args, { world, session: { accountId } }) => {
      const [month, end, always] = [monthStart(), inDays(1), ''];
      // The year is taken from the start of the month, so both periods follow the same clock: a
      // month in 2031 gives 2031-01-01T05:00:00.000Z.
      const newYear = `${month.slice(0, 4)}-01-01T05:00:00.000Z`;
      return {
        accountYearlySpentAmount: dollarsOf(spentBetween(world, accountId, newYear, end)),
        accountLifetimeQualifiedReferralCount: qualifiedReferrals(world, accountId, always, end),
        accountQualifiedReferralCountByMonth: qualifiedReferrals(world, accountId, month, end),
        accountMonthlySpentAmount: dollarsOf(spentBetween(world, accountId, month, end)),
        dateTime: inDays(0),
      };
    },
    // An account id that is sent goes through ownAccountId; without one the session's account is
    // counted.
    getAccountQualifiedReferralCountByMonth: (_, { accountid }, { world, member, session }) =>
      qualifiedReferrals(
        world,
        accountid ? ownAccountId(member, accountid) : session.accountId,
        monthStart(),
        inDays(1),
      ),
    getDescendantsNetworkList: (_, { input }, context) => {
      const { world, session } = context;
      // There may be no list, in which case the answer has a null lastUpdated, a count of 0 and no
      // users. Only an explicit true asks for a refresh.
      const list = networkList(world, session.accountId, input.forceRefresh === true);
      const text = input.filter?.trim().toLowerCase() ?? '';
      // First and last name are joined before the search, so a text that spans both, such as "ann
      // le" for Ann Lee, is found. A missing part is dropped and leaves no stray space.
      const found = (list?.users ?? []).filter(({ firstName, lastName, userName }) =>
        [[firstName, lastName].filter(Boolean).join(' '), userName].some((name) =>
          name.toLowerCase().includes(text),
        ),
      );
      // Members who are left out are removed after paging, not before: a page of 10 with 2 of them
      // returns 8, and the next offset still counts all 10.
      const page = pageOf(sorted(world, found, input.orderBy ?? []), input.offset, input.first);
      // The number of descendants is that of the whole list, whatever the search text or page.
      return {
        lastUpdated: list?.at ?? null,
        numDescendantUsers: list?.users.length ?? 0,
        descendantUsers: asOthers(
          context,
          page.filter(({ isLeftOut }) => !isLeftOut),
        ),
      };
    },
    getUsersNearCompression: (_, _args, context) => {
      const { world, session } = context;
      return asOthers(
        context,
        networkOf(world, session.accountId).filter((member) => isAtRisk(world, member)),
      );
    },
  },
  Mutation: {
    moveSeatByReferralCode: (_, { input }, { world, member }) => {
      const seat = moveSeat(world, member, ownSeat(world, member, input.seatId), input.referralCode);
      // Comes after the move and uses the seat it returned, so a move that throws rewards nobody.
      if (input.triggerInviteChallenges) rewardInvitation(world, seat);
      return { seat };
    },
    updateNetworkGoalOnSeat: (_, { input }, { world, member }) => {
      const { seatId } = ownSeat(world, member, input.seatId);
      const { inviteEffortGoal, growthPercent } = input;
      // Replaces both goals together: one that was not sent is stored as undefined, and
      // ReferralLink then answers null for it.
      world.networkGoals.set(seatId, { inviteEffortGoal, growthPercent });
      return { seatId };
    },
    createCustomReferralCode: (_, { input }, { world, member }) =>
      changeReferCode(world, ownSeat(world, member, input.seatId), input.newReferralCode),
  },
  ReferralLink: {
    inviteEffortGoal: ({ seatId }: ReferralLink, _, { world }) =>
      world.networkGoals.get(seatId)?.inviteEffortGoal ?? null,
    growthGoalPercent: ({ seatId }: ReferralLink, _, { world }) =>
      world.networkGoals.get(seatId)?.growthPercent ?? null,
  },
  Seat: {
    invites: ({ seatId }: Seat, _, { world }) => invitedSeats(world, seatId).length,
    // Takes the first seat of the list, so the date is right only as long as invitedSeats puts the
    // latest first. The last purchase date leans on purchasesOfSeat in the same way.
    lastInviteDate: ({ seatId }: Seat, _, { world }) => invitedSeats(world, seatId)[0]?.createdAt ?? null,
    lastPurchaseDate: (seat: Seat, _, { world }) => purchasesOfSeat(world, seat)[0]?.at ?? null,
    totalPurchaseCount: (seat: Seat, _, { world }) => purchasesOfSeat(world, seat).length,
    totalSpentAmount: (seat: Seat, _, { world }) => dollarsOf(centsOfAll(purchasesOfSeat(world, seat))),
    // Cashbacks belong to the owner of the seat, and of those only the INVITER ones are added up.
    earnedFromInvites: ({ seatOwnerId }: Seat, _, { world }) =>
      dollarsOf(centsOfAll(cashbacksOf(world, seatOwnerId).filter(({ type }) => type === 'INVITER'))),
    // The seat of the one who earned must pass ownSeat; the seat being resolved is the one earned
    // from.
    earnedFromSeatByInvokerSeatId: ({ seatOwnerId }: Seat, { invokerSeatId }, { world, member }) =>
      dollarsOf(earnedFrom(world, ownSeat(world, member, invokerSeatId).seatOwnerId, seatOwnerId)),
    // Counts seats, not purchases: three invited seats with 5, 0 and 1 purchases give 2.
    myPurchasingInvites: ({ seatId }: Seat, _, { world }) => ({
      totalCount: invitedSeats(world, seatId).filter((seat) => purchasesOfSeat(world, seat).length > 0)
        .length,
    }),
  },
  User: {
    ownedAccountId: ({ accountId }: Member) => accountId,
    lifetimeSpent: (user: Member, _, { world }) => dollarsOf(spentBy(world, user)),
  },
  Account: {
    usersByOwnedAccountIdList: ({ accountId }: Account, { first }: Page, context) =>
      asOthers(context, ownersOf(context.world, { seatOwnerId: accountId })).slice(0, first ?? undefined),
    networkDescendantsUsersList: (account: Account, { first, offset, orderBy }, context) => {
      const { world, member } = context;
      // An Account can also be reached through another member's user, so its id is checked here
      // again before the network is read.
      const accountId = ownAccountId(member, account.accountId);
      const below = sorted(world, networkOf(world, accountId), orderBy ?? []);
      return asOthers(context, pageOf(below, offset, first));
    },
    nextNetworkCompressionDate: () => monthStart(undefined, 1),
    networkCompressionExemptionEventByNetworkCompressionExemptionEventId: (
      { accountId }: Account,
      _,
      { world },
    ) => exemptionOf(world, accountId),
    accountNetworkMembershipsByAccountIdList: (
      { accountId }: Account,
      { filter, first, offset, orderBy },
      { world },
    ) => {
      const rows = royaltyMonths(world, accountId, filter?.membershipMonth?.greaterThanOrEqualTo ?? '');
      // The rows are turned round before paging, so the offset counts in the order that is sent.
      // toReversed leaves the array from royaltyMonths as it was.
      return pageOf(orderBy ? rows : rows.toReversed(), offset, first);
    },
  },
  NetworkCompressionExemptionEvent: {
    // Both are compared as texts, and an exemption that ends at this very moment is already
    // expired.
    status: ({ validUntil }: { validUntil: string }) => (validUntil > inDays(0) ? 'ACTIVE' : 'EXPIRED'),
  },
  AccountNetworkMembership: {
    // Unlocked and held royalties stay apart, each with an amount in dollars and a plain count.
    networkDistributionAmount: ({ unlockedCents }: RoyaltyMonth) => dollarsOf(unlockedCents),
    networkDistributionCount: ({ unlockedCount }: RoyaltyMonth) => unlockedCount,
    networkDistributionStash: ({ heldCents }: RoyaltyMonth) => dollarsOf(heldCents),
    networkDistributionStashCount: ({ heldCount }: RoyaltyMonth) => heldCount,
    networkMembershipLevelByNetworkMembershipLevelId: ({ level }: RoyaltyMonth) => level,
  },
  NetworkMembershipLevel: {
    levelLogoUrl: () => null,
  },
};
