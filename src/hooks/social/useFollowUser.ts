import { emitEvent } from '@/api/eventBus';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import type { ChangeContext } from '../generic/change';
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

async function sendFollow(userId: string, context: ChangeContext) {
  const { data } = await graphqlClient.mutate({
    mutation: FOLLOW_USERS,
    variables: { userIds: [userId] },
    context: { ...socialContext, ...context },
  });
  return data?.followUsersByUserIds?.success;
}

async function sendUnfollow(userId: string, context: ChangeContext) {
  const { data } = await graphqlClient.mutate({
    mutation: UNFOLLOW_USER,
    variables: { userId },
    context: { ...socialContext, ...context },
  });
  return data?.unfollowUserByUserId?.success;
}

async function askFollowing(userId: string, context: ChangeContext) {
  const { data } = await graphqlClient.query({
    query: IS_FOLLOWED,
    variables: { userId },
    context: { ...socialContext, ...context },
    fetchPolicy: 'no-cache',
  });
  return data?.socialUserByUserId?.isUserFollowedByAuth;
}

async function setFollowing({ userId }: Followed, isOn: boolean): Promise<void> {
  if (!userId) return;
  const ending = await switchAtOnce({
    of: choiceOf.following(userId),
    to: isOn,
    show: (isFollowed) => showFollowing(userId, isFollowed),
    send: (context) => (isOn ? sendFollow(userId, context) : sendUnfollow(userId, context)),
    ask: (context) => askFollowing(userId, context),
  });
  if (ending === 'refused') {
    logErrorMessage({ fileName: 'useFollowUser', functionName: isOn ? 'followUser' : 'unfollowUser' });
  }
}

/** Every page shows it at once. No failure reaches the caller. */
export const useFollowUser = () => ({
  followUser: (user: Followed) => setFollowing(user, true),
  unfollowUser: (user: Followed) => setFollowing(user, false),
});
