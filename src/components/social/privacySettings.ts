import type { PostPrivacy } from '@/store/records/social';

/** Who sees a post or a profile. */
export type UserPrivacySetting = PostPrivacy;

interface PrivacyOption {
  title: string;
  subtitle?: string;
  /** Told to the owner of a post that not everybody sees. */
  tip?: string;
}

/** In the order in which they are offered. */
export type PrivacySettings = Record<UserPrivacySetting, PrivacyOption>;

/** For the post that one payment makes. */
export const PURCHASE_PRIVACY_SETTING: PrivacySettings = {
  PUBLIC: {
    title: 'Public',
    subtitle: 'This post will be visible on your profile to everyone using Zelto.',
  },
  INVITE: {
    title: 'Connections Only',
    subtitle: 'Only your invite, network and following/followers will see this post.',
    tip: 'Only your connections can see this post',
  },
  PRIVATE: {
    title: 'Private',
    subtitle: 'This post will be hidden to everyone but you.',
    tip: 'Only you can see this post',
  },
};

/** For all posts that are there already. */
export const PAST_POSTS_PRIVACY_SETTING: PrivacySettings = {
  PUBLIC: {
    title: 'Change All to Public',
    subtitle:
      'This changes the privacy settings for past posts that are Private or visible to Connections Only.',
  },
  INVITE: {
    title: 'Change All to Connections Only',
    subtitle: 'This changes the privacy settings for past posts that are Public or Private.',
  },
  PRIVATE: {
    title: 'Change All to Private',
    subtitle: 'This changes the privacy settings for past posts that are Public or Connections Only.',
  },
};

/** For what a profile holds besides the name. */
export const PROFILE_PRIVACY_SETTING: PrivacySettings = {
  PUBLIC: {
    title: 'Public',
    subtitle: 'Your followers, following and posts will be visible to everyone using Zelto.',
  },
  INVITE: {
    title: 'Connections Only',
    subtitle: 'Only your invite, network and following/followers will see followers, following and posts',
  },
  PRIVATE: {
    title: 'Private',
    subtitle: 'Your followers, following and posts will be hidden to everyone but you.',
  },
};

/** For all posts to come. */
export const POST_PRIVACY_SETTING: PrivacySettings = {
  PUBLIC: { title: 'Public', subtitle: 'Your posts will be visible to everyone using Zelto.' },
  INVITE: {
    title: 'Connections Only',
    subtitle: 'Only your invite, network and following/followers will see your posts.',
  },
  PRIVATE: { title: 'Private', subtitle: 'Your posts will be hidden to everyone but you.' },
};
