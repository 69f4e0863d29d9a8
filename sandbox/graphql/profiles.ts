import { accountOf, avatarUrl, seatsOf } from '../world/accounts.ts';
import { type Member, memberBehind } from '../world/members.ts';
import type { Resolvers } from './service.ts';

/** Nobody follows anyone and nothing has been posted in this world yet. */
export const profiles: Resolvers = {
  Query: {
    socialUserByUserId: (_, { userId }, { world, member }) =>
      userId ? (world.members.get(userId) ?? null) : member,
  },
  User: {
    avatarUrl: (user: Member, _, { world, host }) => avatarUrl(host, accountOf(world, user.accountId)),
    username: (user: Member) => user.userName,
    displayName: (user: Member) => [user.firstName, user.lastName].filter(Boolean).join(' '),
    bio: () => null,
    followingUserCount: () => 0,
    followedByUserCount: () => 0,
    postPrivacySetting: () => 'PUBLIC',
    privacySetting: (user: Member) => user.privateMode,
    isUserFollowedByAuth: () => false,
    blockedUsers: () => [],
    referrer: (user: Member, _, { world }) => {
      const [seat] = seatsOf(world, user.accountId);
      const inviter = memberBehind(world, world.seats.get(seat?.referrerSeatId ?? '')?.seatOwnerId);
      return inviter ? { inviter } : null;
    },
    createdAt: (user: Member) => ({ formatted: user.createdAt }),
    posts: () => [],
    followers: () => [],
    following: () => [],
  },
  Post: {
    __resolveType: () => 'RewardPost',
  },
};
