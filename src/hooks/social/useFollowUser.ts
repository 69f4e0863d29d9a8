import { emitEvent } from '@/api/eventBus';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import type { Line } from '../generic/change';
import { markConnection } from './connections';
import { choiceOf, followingEvent } from './socialChoices';
import { switchAtOnce } from './switchAtOnce';

export const FOLLOW_USERS = socialGraphql(`
  mutation followUsersByUserIds($userIds: [String!]!) {
    followUsersByUserIds(userIds: $userIds) {
      success
    }
  }
`);

export const UNFOLLOW_USER = socialGraphql(`
  mutation unfollowUserByUserId($userId: String!) {
    unfollowUserByUserId(userId: $userId) {
      success
    }
  }
`);

/** Another phone may have changed it, and an answer can get lost. */
const IS_FOLLOWED = socialGraphql(`
  query isFollowed($userId: String!) {
    socialUserByUserId(userId: $userId) {
      userId
      isUserFollowedByAuth
    }
  }
`);

interface Followed {
  userId?: string;
}

/** The answers say nothing of the member, so lists that are read from the cache would show them as before. */
function showFollowing(userId: string, isFollowed: boolean): void {
  const { cache } = graphqlClient;
  cache.modify({
    id: cache.identify({ __typename: 'User', userId }),
    fields: { isUserFollowedByAuth: () => isFollowed },
  });
  markConnection(userId, isFollowed);
  emitEvent(followingEvent(userId, isFollowed));
}

async function sendFollow(userId: string, { mutate }: Line) {
  const data = await mutate(FOLLOW_USERS, { userIds: [userId] }, socialContext);
  return data?.followUsersByUserIds?.success;
}

async function sendUnfollow(userId: string, { mutate }: Line) {
  const data = await mutate(UNFOLLOW_USER, { userId }, socialContext);
  return data?.unfollowUserByUserId?.success;
}

async function askFollowing(userId: string, { query }: Line) {
  const data = await query(IS_FOLLOWED, { userId }, socialContext);
  return data?.socialUserByUserId?.isUserFollowedByAuth;
}

async function setFollowing({ userId }: Followed, isOn: boolean): Promise<void> {
  if (!userId) return;
  await switchAtOnce({
    of: choiceOf.following(userId),
    to: isOn,
    show: (isFollowed) => showFollowing(userId, isFollowed),
    send: (line) => (isOn ? sendFollow(userId, line) : sendUnfollow(userId, line)),
    ask: (line) => askFollowing(userId, line),
    // It goes back, which says enough.
    tell: () =>
      logErrorMessage({ fileName: 'useFollowUser', functionName: isOn ? 'followUser' : 'unfollowUser' }),
  });
}

export const followUser = (user: Followed) => setFollowing(user, true);
export const unfollowUser = (user: Followed) => setFollowing(user, false);

const operations = { followUser, unfollowUser };

/** Every page shows it at once. No failure reaches the caller. */
export const useFollowUser = () => operations;
