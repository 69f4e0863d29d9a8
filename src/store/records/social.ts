import type { ResultOf } from '@/api/graphql/graphql';
import type {
  GET_POST,
  GET_PUBLIC_PROFILE,
  GET_USER_FOLLOWER,
  GET_USER_FOLLOWING,
} from '@/hooks/social/socialDocuments';

type Profile = NonNullable<ResultOf<typeof GET_PUBLIC_PROFILE>['socialUserByUserId']>;
type WithFollowers = NonNullable<ResultOf<typeof GET_USER_FOLLOWER>['socialUserByUserId']>;
type WithFollowing = NonNullable<ResultOf<typeof GET_USER_FOLLOWING>['socialUserByUserId']>;

/** As a member stands in a list of others. */
export type SocialMember = WithFollowers['followers'][number];

/** A member's profile on the social service, under the same user id. */
export type SocialUser = Partial<
  Pick<Profile, keyof Profile> &
    Pick<SocialMember, 'privacySetting' | 'isUserFollowedByAuth'> &
    Pick<WithFollowers, 'followers'> &
    Pick<WithFollowing, 'following'>
>;

type ListedPost = NonNullable<Profile['posts']>[number];

type InThread = Pick<
  Extract<NonNullable<ResultOf<typeof GET_POST>['postByPostId']>, { purchaserNetworkRewardPosts: unknown }>,
  'purchaserNetworkRewardPosts'
>;

/** What a member earned, and where. The others who earned on it come with its thread. */
export type RewardPost = Extract<ListedPost, { rewardType: unknown }> & Partial<InThread>;

/** What others see of a post that its author hides. */
export type PrivatePost = Exclude<ListedPost, { rewardType: unknown }>;

export type Post = RewardPost | PrivatePost;

export const isHidden = (post: Post): post is PrivatePost => post.__typename === 'PrivatePost';

/** Who sees a post or a profile. */
export type PostPrivacy = NonNullable<SocialUser['postPrivacySetting']>;
