import { showAlert } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { socialContext, socialGraphql, type VariablesOf } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import { store } from '@/store/store';
import { tellNotSaved } from '../members/useUpdateUserDetails';
import { sendTap } from './socialTaps';
import { useAvatarChange } from './useAvatarChange';

export const IS_USERNAME_TAKEN = socialGraphql(`
  query isUsernameTaken($username: String!) {
    isUsernameTaken(username: $username)
  }
`);

export const UPDATE_USER = socialGraphql(`
  mutation updateUserByAuth($updateUserInput: UpdateUserInput!) {
    updateUserByAuth(updateUserInput: $updateUserInput) {
      success
      user {
        userId
        avatarUrl
        username
        displayName
        bio
        postPrivacySetting
        privacySetting
      }
    }
  }
`);

export const UPDATE_PAST_POSTS_PRIVACY = socialGraphql(`
  mutation updateAllPostsPrivacyByAuth($privacySetting: UserPrivacySetting!) {
    updateAllPostsPrivacyByAuth(privacySetting: $privacySetting) {
      success
    }
  }
`);

export type ProfileChanges = VariablesOf<typeof UPDATE_USER>['updateUserInput'];
type PrivacySetting = VariablesOf<typeof UPDATE_PAST_POSTS_PRIVACY>['privacySetting'];

const fileName = 'useUpdateSocialUser';

/** Changes the member's own profile. Without notifications it says neither that it has worked nor that it has not. */
export function useUpdateSocialUser(showNotification = true) {
  const report = { showNotification };

  function failed(functionName: string, what: string, session: number) {
    logErrorMessage({ fileName, functionName });
    if (showNotification) tellNotSaved(what, session);
  }

  /** Answers the saved profile, or nothing. */
  async function updateSocialUser(updateUserInput: ProfileChanges) {
    const session = currentSession();
    try {
      const answer = await sendTap(() =>
        graphqlClient.mutate({
          mutation: UPDATE_USER,
          variables: withErrorOptions({ updateUserInput }, report),
          context: socialContext,
        }),
      );
      const { success, user } = answer?.data?.updateUserByAuth ?? {};
      if (success && user) {
        store.dispatch({ type: 'SET_SOCIAL_USER', user });
        if (showNotification) showAlert({ level: 'success', message: 'Profile updated.', duration: 3000 });
        return user;
      }
    } catch {
      // The client has reported what the service said.
    }
    failed('updateSocialUser', 'your profile', session);
    return undefined;
  }

  /** Nothing when it could not be found out. */
  async function isUsernameTaken(username: string): Promise<boolean | undefined> {
    const fallbackError = new ClientError('Sorry, we cannot verify your username.', {
      user_friendly: true,
      notification_details: { type: AlertType.ALERT, level: ZeltoNotificationLevel.WARNING },
    });
    try {
      const { data } = await graphqlClient.query({
        query: IS_USERNAME_TAKEN,
        variables: withErrorOptions({ username }, { ...report, fallbackError }),
        context: socialContext,
        fetchPolicy: 'network-only',
      });
      return data?.isUsernameTaken;
    } catch {
      logErrorMessage({ fileName, functionName: 'isUsernameTaken' });
      return undefined;
    }
  }

  /** Answers whether all posts have been changed. */
  async function updatePastPosts(privacySetting: PrivacySetting): Promise<boolean> {
    const session = currentSession();
    try {
      const answer = await sendTap(() =>
        graphqlClient.mutate({
          mutation: UPDATE_PAST_POSTS_PRIVACY,
          variables: withErrorOptions({ privacySetting }, report),
          context: socialContext,
        }),
      );
      if (answer?.data?.updateAllPostsPrivacyByAuth?.success) {
        forgetOwnPosts();
        if (showNotification) showAlert({ level: 'success', message: 'Past posts updated.' });
        return true;
      }
    } catch {
      // The client has reported what the service said.
    }
    failed('updatePastPosts', 'this for your past posts', session);
    return false;
  }

  const avatar = useAvatarChange(updateSocialUser, showNotification);
  return { updateSocialUser, isUsernameTaken, updatePastPosts, ...avatar };
}

/** A profile that is loaded anew renews its first posts only, and would show the others as they were. */
function forgetOwnPosts() {
  const { cache } = graphqlClient;
  const { userId } = store.getState().user.user;
  cache.evict({ id: cache.identify({ __typename: 'User', userId }), fieldName: 'posts' });
}
