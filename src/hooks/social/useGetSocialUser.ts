import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useSelector } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { type ResultOf, socialContext } from '@/api/graphql/graphql';
import { logError, logErrorMessage } from '@/api/logger';
import { failureJson } from '@/api/redact';
import type { SocialMember, SocialUser } from '@/store/records/social';
import { type RootState, store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { loadPage } from '../generic/usePagedQuery';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import { silently } from '../generic/useQuery';
import { loadUserBesideChoices } from './socialChoices';
import {
  GET_PUBLIC_PROFILE,
  GET_USER_FOLLOWER,
  GET_USER_FOLLOWING,
  USER_SOCIAL_PROFILE,
} from './socialDocuments';

const PAGE = 15;
/** Of a list of members. */
const ROWS = 20;

/** At every run: with a later policy a list would be refreshed from the cache. */
const fromService = { fetchPolicy: 'cache-and-network', context: socialContext } as const;

/** Answers further pages of what has been asked for, whatever is asked for since. Rejects when one does not come. */
const furtherPages =
  <Data, Variables extends OperationVariables>(query: TypedDocumentNode<Data, Variables>, first: Variables) =>
  async (page: Partial<Variables> & { offset: number }): Promise<Data | undefined> => {
    const variables = { ...first, ...page };
    const answer = await loadPage(graphqlClient, { query, variables, context: socialContext });
    if (!answer) throw new Error('A further page could not be loaded.');
    return answer.data;
  };

export type MorePosts = (page: {
  offset: number;
  first: number;
}) => Promise<ResultOf<typeof GET_PUBLIC_PROFILE> | undefined>;

interface NetworkPage {
  socialUserByUserId: SocialUser | null;
}

/** A member of a list as the latest answer tells them, whichever page has asked for it. */
export function latestMember(member: SocialMember): SocialMember {
  const latest = graphqlClient.readFragment({
    id: graphqlClient.cache.identify({ __typename: 'User', userId: member.userId }),
    fragment: USER_SOCIAL_PROFILE,
    fragmentName: 'UserSocialProfileFragment',
  });
  return latest && !isSameData(latest, member) ? (latest as SocialMember) : member;
}

/** Somebody whom the member has just followed may be missing in their list. A longer one has them further down. */
function withFollowed(user: SocialUser, userId: string): SocialUser {
  const { following } = user;
  if (!following || following.length >= ROWS || following.some((each) => each.userId === userId)) return user;
  const member = latestMember({ userId } as SocialMember);
  return member.username
    ? { ...user, following: [{ ...member, isUserFollowedByAuth: true }, ...following] }
    : user;
}

export type MoreMembers = (page: { offset: number }) => Promise<NetworkPage | undefined>;

/** A member's social profile; the signed-in member's own one without an id. That one is also kept in the store. */
export function useGetSocialUser(userId?: string) {
  const ownUserId = useSelector(({ user }: RootState) => user.user.userId);
  const isOwningUser = !userId || userId === ownUserId;
  const [askProfile] = usePromisedQuery(GET_PUBLIC_PROFILE, fromService);
  // One each: a list that is asked for while the other is on its way would get the other's answer.
  const [askFollowers] = usePromisedQuery(GET_USER_FOLLOWER, fromService);
  const [askFollowing] = usePromisedQuery(GET_USER_FOLLOWING, fromService);

  /**
   * Nothing when the service knows no such member. Rejects with the query's error, for the caller to show. More posts than a
   * page of them come by themselves: a profile that is asked for with another number is read anew, with all posts held. Of a
   * failure `isQuiet` says nothing.
   */
  async function loadUserPublicProfile({ skipPublicProfile = false, first = PAGE, isQuiet = false } = {}) {
    const asked = { userId: userId ?? ownUserId, offset: 0, skipPublicProfile, first: PAGE };
    const question = isQuiet ? silently(asked) : asked;
    const user = await loadUserBesideChoices(async () => {
      const more = { query: GET_PUBLIC_PROFILE, variables: { ...question, first }, context: socialContext };
      if (first > PAGE) await loadPage(graphqlClient, more);
      const { data, error } = await askProfile(question);
      if (!error) return data?.socialUserByUserId ?? undefined;
      logErrorMessage({ fileName: 'useGetSocialUser', functionName: 'loadUserPublicProfile' });
      throw error;
    });
    if (!user) return undefined;
    if (isOwningUser) {
      store.dispatch({ type: 'SET_SOCIAL_USER', user, blockedUsers: user.blockedUsers });
    }
    const fetchMore: MorePosts = furtherPages(GET_PUBLIC_PROFILE, asked);
    return { user, fetchMore };
  }

  /**
   * One of the two lists that belong to a profile. `keyword` is an expression that names have to fit. Whoever only brings a list up to
   * date says how many of its rows they hold, and is told of no failure.
   */
  async function loadUserNetwork(list: string, keyword?: string, heldRows?: number) {
    const asked = { userId, offset: 0, keyword };
    const question = heldRows === undefined ? asked : silently(asked);
    const isFollowing = list === 'following';
    const pagesOf = (first: typeof asked): MoreMembers =>
      isFollowing ? furtherPages(GET_USER_FOLLOWING, first) : furtherPages(GET_USER_FOLLOWER, first);
    const isWholeList = isOwningUser && !keyword;
    const user = await loadUserBesideChoices(async () => {
      for (let offset = ROWS; offset < (heldRows ?? 0); offset += ROWS) await pagesOf(question)({ offset });
      const answer: { data?: NetworkPage; error?: unknown } = await (isFollowing
        ? askFollowing(question)
        : askFollowers(question));
      if (!answer.error) return answer.data?.socialUserByUserId ?? undefined;
      logError(`loadUserNetwork${failureJson(answer.error)}`);
      throw answer.error;
    }, isWholeList && withFollowed);
    if (!user) return undefined;
    // What a search has found is not the member's whole list.
    if (isWholeList) store.dispatch({ type: 'SET_SOCIAL_USER', user });
    return { user, fetchMore: pagesOf(asked) };
  }

  return { loadUserPublicProfile, loadUserNetwork, isOwningUser };
}
