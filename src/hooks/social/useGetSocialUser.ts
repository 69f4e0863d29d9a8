import { useSelector } from 'react-redux';
import { socialContext } from '@/api/graphql/graphql';
import { logErrorMessage } from '@/api/logger';
import { type RootState, store } from '@/store/store';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import { GET_PUBLIC_PROFILE } from './socialDocuments';
import { loadAfterTaps } from './socialTaps';

/** A member's social profile; the signed-in member's own one without an id. That one is also kept in the store. */
export function useGetSocialUser(userId?: string) {
  const ownUserId = useSelector(({ user }: RootState) => user.user.userId);
  const isOwningUser = !userId || userId === ownUserId;
  const [askProfile] = usePromisedQuery(GET_PUBLIC_PROFILE, {
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: socialContext,
  });

  /** Nothing when the service knows no such member. Rejects with the query's error, for the caller to show. */
  async function loadUserPublicProfile({ skipPublicProfile = false } = {}) {
    const { data, error, fetchMore } = await loadAfterTaps(() =>
      askProfile({ userId: userId ?? ownUserId, offset: 0, skipPublicProfile }),
    );
    if (error) {
      logErrorMessage({ fileName: 'useGetSocialUser', functionName: 'loadUserPublicProfile' });
      throw error;
    }
    const user = data?.socialUserByUserId;
    if (!user) return undefined;
    if (isOwningUser) {
      store.dispatch({ type: 'SET_SOCIAL_USER', user, blockedUsers: user.blockedUsers });
    }
    return { user, fetchMore };
  }

  return { loadUserPublicProfile, isOwningUser };
}
