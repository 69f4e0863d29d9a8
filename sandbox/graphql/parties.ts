/*
 * Shows parties, their guests and tiers, and what an account spent and earned at them, and lets a
 * member join. The party queries and the mutation first ask hasCampaign whether the member takes
 * part in PARTIES; the metrics query does not. A Party object is handed down as the parent of
 * ExclusiveRate and again of PartySetting, while its guests are split into groups that PartyGroup
 * and PartyGroupMember resolve further. Money is added up in cents and turned into dollars last.
 */
import { refuse } from '../refusal.ts';
import { dollarsOf } from '../world/balances.ts';
import { hasCampaign } from '../world/campaigns.ts';
import { seenBy } from '../world/members.ts';
import { notYours, ownAccountId, requireSelf } from '../world/ownership.ts';
import {
  earnedIn,
  findParty,
  isGuest,
  joinParty,
  mediaOf,
  offerOfParty,
  type Party,
  partiesAttended,
  partyFilters,
  purchasesIn,
  spentIn,
  statusOf,
  tierStatus,
} from '../world/parties.ts';
import { bonusesPaid } from '../world/partyBonuses.ts';
import { purchasesOf } from '../world/purchases.ts';
import type { Resolvers } from './service.ts';

/** Groups of a party's members are no larger. */
const GROUP_SIZE = 20;

/**
 * Starts from 0, so an account without purchases gets a sum of 0 and not an error.
 */
const sum = (amounts: number[]) => amounts.reduce((total, each) => total + each, 0);

export const parties: Resolvers = {
  Query: {
    getUserPartyMetrics: (_, _args, { world, session }) => {
      // An exclusiveRateId on a purchase ties it to a party; purchases without one are left out of
      // all three figures.
      const made = purchasesOf(world, session.accountId).filter(({ exclusiveRateId }) => exclusiveRateId);
      // Rewards and bonuses are added while both are in cents. The set counts a party once even if
      // the account both joined it and bought there.
      return {
        userTotalPartyPurchaseAmount: dollarsOf(sum(made.map(({ cents }) => cents))),
        userTotalPartyReward: dollarsOf(
          sum(made.map(({ rewardCents }) => rewardCents)) + bonusesPaid(world, undefined, session.accountId),
        ),
        // Who has bought was there, and so was who had joined.
        userTotalPartyCount: new Set([
          ...made.map(({ exclusiveRateId }) => exclusiveRateId),
          ...partiesAttended(world, session.accountId).map(({ exclusiveRateId }) => exclusiveRateId),
        ]).size,
      };
    },
    getParties: (_, { partyFilter, limit, offset }, { world, member, session }) => {
      // Parties tell who their guests are, so they are for those who can take part.
      if (!hasCampaign(world, member, 'PARTIES')) return [];
      const from = offset ?? 0;
      // A filter name that is not in the table gives undefined, which is refused below. A known
      // filter that finds no party gives an empty list and passes.
      const listed = partyFilters[partyFilter]?.(world, session.accountId);
      if (!listed) throw refuse('ARG-0001');
      // Offset 10 with limit 5 gives the parties at 10 to 14; without a limit the list runs to its
      // end.
      return listed.slice(from, limit == null ? undefined : from + limit);
    },
    getPartyPurchaseData: (_, { exclusiveRateId }, { world, member, session }) => {
      // Refuses outright, where getParties answers with an empty list.
      if (!hasCampaign(world, member, 'PARTIES')) throw notYours();
      const party = findParty(world, exclusiveRateId);
      const { accountId } = session;
      // Calls with the account id give the member's own share, those without it the figures for
      // the party as a whole. An unknown party gives null.
      return party
        ? {
            party,
            partySpent: {
              partyUserSpent: dollarsOf(spentIn(world, party, accountId)),
              partyUserEarned: dollarsOf(
                earnedIn(world, party, accountId) + bonusesPaid(world, party, accountId),
              ),
            },
            isRSVPed: isGuest(party, { accountId }),
            totalPartyEarned: dollarsOf(earnedIn(world, party) + bonusesPaid(world, party)),
          }
        : null;
    },
  },
  Mutation: {
    createUserGroupMembership: (_, { input }, { world, member, session }) => {
      if (!hasCampaign(world, member, 'PARTIES')) throw notYours();
      // The guest is kept with both ids: isGuest is asked by account, while PartyGroupMember finds
      // the person by user.
      joinParty(world, input.exclusiveRateId, { userId: member.userId, accountId: session.accountId });
      return { success: true };
    },
  },
  ExclusiveRate: {
    status: statusOf,
    // Nobody has promised an order.
    denominations: ({ denominations }: Party) => denominations.map((value) => value.toFixed(2)).reverse(),
    availableToPowerUsers: () => false,
    allowedPaymentMethods: (party: Party) => offerOfParty(party)?.allowedPaymentMethods ?? [],
    partyTotalParticipants: ({ guests }: Party) => guests.length,
    // Only INACTIVE goes out under another word; other states pass unchanged.
    rsvpStatus: (party: Party) => (statusOf(party) === 'INACTIVE' ? 'PAUSED' : statusOf(party)),
    contributedAmount: (party: Party, _, { world }) => dollarsOf(spentIn(world, party)),
    isRsvped: (party: Party, { accountid, userid }, { member, session }) => {
      // An account that is named must be one of the member's own, and then the question is about
      // that account instead of the session's.
      if (accountid) return isGuest(party, { accountId: ownAccountId(member, accountid) });
      // The member has joined with one of their accounts, and only that one is in.
      requireSelf(member, userid);
      return isGuest(party, { accountId: session.accountId });
    },
    offerByOfferId: (party: Party) => offerOfParty(party),
    // The party serves as its own settings, so PartySetting reads straight from it.
    partySettingsByExclusiveRateIdList: (party: Party) => [party],
    // With 45 guests, 45 / 20 rounds up to 3 groups of 20, 20 and 5; without guests there is no
    // group. Here first limits the groups, not the guests in them.
    exclusiveRatesMembershipsByExclusiveRateIdList: ({ guests }: Party, { first }) =>
      Array.from({ length: Math.ceil(guests.length / GROUP_SIZE) }, (_, group) => ({
        userGroupByGroupId: { guests: guests.slice(group * GROUP_SIZE, (group + 1) * GROUP_SIZE) },
      })).slice(0, first ?? undefined),
    // In no order unless one is asked for, so that nobody leans on it.
    exclusiveRateTiersByExclusiveRateIdList: (party: Party, { first, orderBy }, { world }) =>
      (orderBy ? party.tiers : party.tiers.toReversed())
        .map((tier) => ({
          ...tier,
          minAmount: dollarsOf(tier.minCents),
          status: tierStatus(world, party, tier),
        }))
        .slice(0, first ?? undefined),
    // Others' purchases are removed before the list is cut, so they do not use up the limit.
    exclusiveRateTransactionsByExclusiveRateIdList: (party: Party, { first }, { world, session }) =>
      purchasesIn(world, party)
        .filter(({ accountId }) => accountId === session.accountId)
        .map(({ purchaseId, rewardCents }) => ({ purchaseId, bonusAmount: dollarsOf(rewardCents) }))
        .slice(0, first ?? undefined),
  },
  PartySetting: {
    partyDescription: ({ description }: Party) => description,
    // Null stays null, so that a party without a limit is not shown with a limit of zero.
    partySpendLimitPerUser: ({ spendLimitCents }: Party) =>
      spendLimitCents === null ? null : dollarsOf(spendLimitCents),
    partyMedia: (party: Party, _, { host }) => mediaOf(party, host),
  },
  PartyGroup: {
    userGroupMembersByGroupIdList: ({ guests }: Pick<Party, 'guests'>, { first }) =>
      guests.slice(0, first ?? undefined),
  },
  PartyGroupMember: {
    userByUserId: ({ userId }: { userId: string }, _, { world, member }) => {
      // The id may no longer lead to a member, which gives null. One who is found goes out only as
      // seenBy shows them to the viewer.
      const guest = world.members.get(userId);
      return guest ? seenBy(member, guest) : null;
    },
  },
};
