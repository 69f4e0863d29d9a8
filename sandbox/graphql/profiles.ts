import { accountOf } from '../world/accounts.ts';
import type { Member } from '../world/members.ts';
import type { Resolvers } from './service.ts';

/** Nobody follows anyone and nothing has been posted in this world yet. */
export const profiles: Resolvers = {
  Query: {
    socialUserByUserId: (_, { userId }, { world, member }) =>
      userId ? (world.members.get(userId) ?? null) : member,
  },
  User: {
    avatarUrl: (user: Member, _, { world }) => accountOf(world, user.accountId).accountAvatarUrl,
    username: (user: Member) => user.userName,
    displayName: (user: Member) => [user.firstName, user.lastName].filter(Boolean).join(' '),
    bio: () => null,
    followingUserCount: () => 0,
    followedByUserCount: () => 0,
    postPrivacySetting: () => 'PUBLIC',
    privacySetting: () => 'PUBLIC',
    isUserFollowedByAuth: () => false,
    blockedUsers: () => [],
    referrer: (user: Member, _, { world }) => {
      const seat = [...world.seats.values()].find(({ seatOwnerId }) => seatOwnerId === user.accountId);
      const referrerSeat = seat?.referrerSeatId ? world.seats.get(seat.referrerSeatId) : undefined;
      if (!referrerSeat) return null;
      const inviter = [...world.members.values()].find(
        ({ accountId }) => accountId === referrerSeat.seatOwnerId,
      );
      return { inviter };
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
