/*
 * Answers queries about the signed-in member and applies the changes they send to their own
 * details. Results come from the member, world and session in the request context, and the User
 * resolvers then derive nested fields from the member object handed down as parent. An update runs
 * through changeDetails, which collects checked values in a separate object and writes them to the
 * member in one step at the end.
 */
import { refuse } from '../refusal.ts';
import { accountOf, seatsOf } from '../world/accounts.ts';
import { findCategory } from '../world/categories.ts';
import { tier1SpentCents } from '../world/funding.ts';
import { hasVerifiedId, type Member, requireFreeEmail, requireName } from '../world/members.ts';
import { ownSeat, requireSelf } from '../world/ownership.ts';
import { noteStep } from '../world/setUpChallenge.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

export const members: Resolvers = {
  Query: {
    userByUserId: (_, { userId }, { member }) => requireSelf(member, userId),
    getAccountUserSeats: (_, { input }, { world, member, session }) => {
      const seats = seatsOf(world, session.accountId);
      return {
        user: member,
        account: accountOf(world, session.accountId),
        allSeats: input.orderSeats === 'DESC' ? seats.reverse() : seats,
      };
    },
  },
  Mutation: {
    updateUserDetails: (_, { input }, context) => ({ user: changeDetails(context, input) }),
    upgradeToBusinessAccount: (_, _args, { member }) => {
      // The check keeps the tag from being listed twice when the mutation is repeated.
      if (!member.tags.includes('BUSINESS_ACCOUNT_LEAD')) member.tags.push('BUSINESS_ACCOUNT_LEAD');
      return { isLinkedBusinessAccount: true };
    },
  },
  User: {
    hasPinCode: (user: Member) => user.pin.digits !== null,
    isVerified: hasVerifiedId,
    // Cents become dollars here: 12345 gives 123.45.
    totalTier1LimitSpent: (_user, _, { world, session }) => tier1SpentCents(world, session.accountId) / 100,
    verificationType: (user: Member) => (user.businesses.length > 0 ? 'business' : 'individual'),
    accountByOwnedAccountId: (user: Member, _, { world }) => accountOf(world, user.accountId),
    merchantCategoryCodeByPreferredMccId: (user: Member) => findCategory(user.preferredMccId),
    // A first of null or none becomes undefined, so slice runs to the end; 0 is kept by ?? and
    // gives an empty list.
    userVerificationsByUserIdList: (user: Member, { first }) =>
      user.verifications.slice(0, first ?? undefined),
    userTagsMembershipsByUserId: (user: Member, { first }) => ({
      nodes: user.tags.slice(0, first ?? undefined).map((name) => ({ userTagByUserTagId: { name } })),
    }),
    businessAccountsByUserIdList: (user: Member, { first }) => user.businesses.slice(0, first ?? undefined),
  },
  BusinessAccount: {
    type: () => 'BUSINESS_PRIMARY_OWNER',
    businessByBusinessId: (business) => business,
  },
};

/** Only what a member may change, and only the fields that were sent. Nothing changes when one is refused. */
function changeDetails({ world, member }: GraphqlContext, input: Record<string, unknown>): Member {
  if (input.userId != null) requireSelf(member, input.userId);
  if (input.seatId != null) ownSeat(world, member, input.seatId);

  const changes: Partial<Member> = {};
  if (input.firstName != null) changes.firstName = requireName(input.firstName);
  if (input.lastName != null) changes.lastName = requireName(input.lastName);
  if (input.dateOfBirth != null) changes.dateOfBirth = requireDate(input.dateOfBirth);
  // Has to follow the three fields above, since it compares their parsed values, and to precede
  // any write to the member.
  requireUnproven(member, changes);
  if (input.emailAddress != null) {
    changes.emailAddress = requireFreeEmail(world, input.emailAddress, member);
    // A verified address stays verified only if the accepted text equals the stored one.
    changes.emailAddressVerified =
      member.emailAddressVerified && changes.emailAddress === member.emailAddress;
  }
  // Null is a value of its own here, unlike in the fields above, which skip it: it gets past the
  // refusal and can clear the category.
  if (input.preferredMccId !== undefined) {
    const category = findCategory(input.preferredMccId);
    if (input.preferredMccId && !category) throw refuse('ARG-0001');
    changes.preferredMccId = category?.id ?? null;
  }
  if (input.allowCreditReporting != null) {
    // Anything but true is stored as false. The checks above have passed by now, so an update they
    // refuse notes no step.
    changes.allowCreditReporting = input.allowCreditReporting === true;
    // Either choice counts as one.
    noteStep(member, 'BUILD_CREDIT');
  }
  if (input.referredLinkParams !== undefined) changes.referredLinkParams = input.referredLinkParams;
  return Object.assign(member, changes);
}

/** What an identity check has compared with official records stays as it is until the next check. */
function requireUnproven(member: Member, changes: Partial<Member>): void {
  // The lock holds only while the status starts with PASS and no further verification is required.
  if (!member.kycStatus.startsWith('PASS') || member.requireCipVerification) return;
  const proven = ['firstName', 'lastName', 'dateOfBirth'] as const;
  // A field that is still empty may be filled in, and sending the stored value again is no change.
  const isChanged = proven.some((name) => member[name] && name in changes && changes[name] !== member[name]);
  if (isChanged) throw refuse('US-0011');
}

/** A day without a time zone, such as 05/17/1990, is the same day everywhere. */
function requireDate(value: unknown): string {
  const day = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(String(value));
  // 05/17/1990 becomes 1990-05-17, which Date reads as midnight UTC, so the result is
  // 1990-05-17T00:00:00.000Z whatever the machine's zone. Texts of another form go to Date as they
  // are.
  const date = new Date(day ? `${day[3]}-${day[1]}-${day[2]}` : String(value));
  if (Number.isNaN(date.getTime())) throw refuse('ARG-0001');
  return date.toISOString();
}
