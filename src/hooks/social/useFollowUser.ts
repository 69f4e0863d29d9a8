import { emitEvent } from '@/api/eventBus';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { dropConnection } from './connections';
import { switchAtOnce } from './socialTaps';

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
  if (!isFollowed) dropConnection(userId);
  emitEvent({ name: 'update-following-status', userId, operation: isFollowed ? 'follow' : 'unfollow' });
}

async function sendFollow(userId: string): Promise<boolean> {
  const { data } = await graphqlClient.mutate({
    mutation: FOLLOW_USERS,
    variables: { userIds: [userId] },
    context: socialContext,
  });
  return data?.followUsersByUserIds?.success === true;
}

async function sendUnfollow(userId: string): Promise<boolean> {
  const { data } = await graphqlClient.mutate({
    mutation: UNFOLLOW_USER,
    variables: { userId },
    context: socialContext,
  });
  return data?.unfollowUserByUserId?.success === true;
}

async function setFollowing({ userId }: Followed, isOn: boolean): Promise<void> {
  if (!userId) return;
  const isDone = await switchAtOnce({
    of: `following ${userId}`,
    isOn,
    show: (isFollowed) => showFollowing(userId, isFollowed),
    send: () => (isOn ? sendFollow(userId) : sendUnfollow(userId)),
  });
  if (!isDone) {
    logErrorMessage({ fileName: 'useFollowUser', functionName: isOn ? 'followUser' : 'unfollowUser' });
  }
}

/** Every page shows it at once. No failure reaches the caller. */
export const useFollowUser = () => ({
  followUser: (user: Followed) => setFollowing(user, true),
  unfollowUser: (user: Followed) => setFollowing(user, false),
});
