/*
 * Lists who waits for a campaign, page by page, and finds the signed-in member among them. Each
 * entry wraps a member, from which its fields are read.
 */
import { displayNameOf, isFollowing } from '../world/social.ts';
import { type Waiting, waitingFor } from '../world/waitlists.ts';
import { pictureOf } from './posts.ts';
import type { Resolvers } from './service.ts';

export const waitlists: Resolvers = {
  Query: {
    waitListUsersByAuth: (_, { campaignName, first, offset }, { world }) => {
      const from = offset ?? 0;
      // Offset 20 with first 10 gives entries 20 to 29; without first the rest follows.
      return waitingFor(world, campaignName).slice(from, first == null ? undefined : from + first);
    },
    // Compares the member objects themselves, so a copy of the member would not be found.
    waitListUserByAuth: (_, { campaignName }, { world, member }) =>
      waitingFor(world, campaignName).find((waiting) => waiting.member === member) ?? null,
  },
  WaitListUser: {
    userId: (waiting: Waiting) => waiting.member.userId,
    displayName: (waiting: Waiting, _, { world }) => displayNameOf(world, waiting.member),
    avatarUrl: (waiting: Waiting, _, context) => pictureOf(waiting.member, context),
    relationship: (waiting: Waiting, _, { world, member }) =>
      isFollowing(world, member, waiting.member) ? 'FOLLOWING' : null,
  },
};
