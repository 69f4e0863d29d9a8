import { showAlert } from '@/api/alerts';
import graphqlClient from '@/api/graphql/client';
import { type ResultOf, socialContext, socialGraphql, type VariablesOf } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logErrorMessage } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { AlertType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import type { SocialUser } from '@/store/records/social';
import { store } from '@/store/store';
import { change, changeAtOnce } from '../generic/change';
import { choiceOf } from './socialChoices';
import { useAvatarChange } from './useAvatarChange';

export const IS_USERNAME_TAKEN = socialGraphql(`
  query isUsernameTaken($username: String!) {
    isUsernameTaken(username: $username)
  }
`);

const OWN_PROFILE = socialGraphql(`
  fragment OwnProfileFragment on User {
    userId
    avatarUrl
    username
    displayName
    bio
    postPrivacySetting
    privacySetting
  }
`);

export const UPDATE_USER = socialGraphql(
  `
    mutation updateUserByAuth($updateUserInput: UpdateUserInput!) {
      updateUserByAuth(updateUserInput: $updateUserInput) {
        success
        user {
          ...OwnProfileFragment
        }
      }
    }
  `,
  [OWN_PROFILE],
);

export const UPDATE_PAST_POSTS_PRIVACY = socialGraphql(`
  mutation updateAllPostsPrivacyByAuth($privacySetting: UserPrivacySetting!) {
    updateAllPostsPrivacyByAuth(privacySetting: $privacySetting) {
      success
    }
  }
`);

export type ProfileChanges = VariablesOf<typeof UPDATE_USER>['updateUserInput'];

/** What a changed profile has become, for whoever got no answer. */
const GET_OWN_PROFILE = socialGraphql(
  `
    query ownProfile {
      socialUserByUserId {
        ...OwnProfileFragment
      }
    }
  `,
  [OWN_PROFILE],
);

/** Of more posts than a member makes in months. */
const GET_LATEST_PRIVACY = socialGraphql(`
  query latestPrivacy {
    socialUserByUserId {
      userId
      posts(first: 300) {
        postId
        privacySetting
      }
    }
  }
`);

type SavedProfile = NonNullable<ResultOf<typeof GET_OWN_PROFILE>['socialUserByUserId']>;
type PrivacySetting = VariablesOf<typeof UPDATE_PAST_POSTS_PRIVACY>['privacySetting'];

const fileName = 'useUpdateSocialUser';

/** Changes the member's own profile. Without notifications it tells only of a failure, and only to whoever says `what` was saved. */
export function useUpdateSocialUser(showNotification = true) {
  const report = { showNotification };

  const tellOf = (functionName: string, what: string | false) => (cause: unknown) => {
    logErrorMessage({ fileName, functionName });
    if (what) tellCouldNot(cause, `save ${what}`);
  };

  /**
   * Answers the saved profile, or nothing. `what` names it to the member when it could not be saved. A privacy setting shows at
   * once, and none shows while nobody knows which holds.
   */
  async function updateSocialUser(
    updateUserInput: ProfileChanges,
    what: string | false = showNotification && 'your profile',
  ) {
    const fields = Object.keys(updateUserInput) as (keyof ProfileChanges)[];
    // Nothing else: the answer may be from before another change.
    const hold = (user: SocialUser) => {
      const changed = Object.fromEntries(fields.map((field) => [field, user[field]]));
      store.dispatch({ type: 'SET_SOCIAL_USER', user: changed });
    };
    let user: SavedProfile | null | undefined;
    const isPrivacy = fields.every((field) => field.endsWith('rivacySetting'));
    const { ending } = await (isPrivacy ? changeAtOnce : change)({
      of: choiceOf.profile(updateUserInput),
      to: updateUserInput,
      show: (holding) => hold(holding as SocialUser),
      async send({ mutate }) {
        const data = await mutate(UPDATE_USER, withErrorOptions({ updateUserInput }, report), socialContext);
        const { user: saved, success } = data?.updateUserByAuth ?? {};
        user = saved;
        return success && !saved ? undefined : success;
      },
      async ask({ query }) {
        const data = await query(GET_OWN_PROFILE, {}, socialContext);
        const found = data?.socialUserByUserId ?? undefined;
        user = found;
        return found && (Object.fromEntries(fields.map((field) => [field, found[field]])) as ProfileChanges);
      },
      tell: tellOf('updateSocialUser', what),
    });
    if (ending === 'unknown' && isPrivacy) hold({});
    if (ending !== 'holds' || !user) return undefined;
    hold(user);
    if (showNotification) showAlert({ level: 'success', message: 'Profile updated.', duration: 3000 });
    return user;
  }

  /** Undefined when it could not be found out. */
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
    const { ending } = await change({
      // Nobody may take them for private before the service has hidden them.
      isShownLater: true,
      of: choiceOf.postPrivacy(),
      to: privacySetting,
      async send({ mutate }) {
        const data = await mutate(
          UPDATE_PAST_POSTS_PRIVACY,
          withErrorOptions({ privacySetting }, report),
          socialContext,
        );
        return data?.updateAllPostsPrivacyByAuth?.success;
      },
      async ask({ query }) {
        const data = await query(GET_LATEST_PRIVACY, {}, socialContext);
        const posts = data?.socialUserByUserId?.posts;
        // One that is otherwise tells that they have not been changed.
        return (
          posts &&
          (posts.find((post) => post.privacySetting !== privacySetting) ?? { privacySetting }).privacySetting
        );
      },
      show: forgetOwnPosts,
      tell: tellOf('updatePastPosts', showNotification && 'this for your past posts'),
    });
    if (ending !== 'holds') return false;
    forgetOwnPosts();
    if (showNotification) showAlert({ level: 'success', message: 'Past posts updated.' });
    return true;
  }

  const avatar = useAvatarChange(updateSocialUser);
  return { updateSocialUser, isUsernameTaken, updatePastPosts, ...avatar };
}

/** A profile that is loaded anew renews its first posts only, and would show the others as they were. */
function forgetOwnPosts() {
  const { cache } = graphqlClient;
  const { userId } = store.getState().user.user;
  cache.evict({ id: cache.identify({ __typename: 'User', userId }), fieldName: 'posts' });
}
