/** The two lists of members that belong to a profile. */
export const FOLLOWER_NETWORK_TABS = [
  {
    type: 'followers',
    dataKey: 'followedByUserCount',
    profileTab: 'Followers',
    followerListTab: 'Followers',
  },
  {
    type: 'following',
    dataKey: 'followingUserCount',
    profileTab: 'Following',
    followerListTab: 'Following',
  },
] as const;

export type FollowerTab = (typeof FOLLOWER_NETWORK_TABS)[number]['type'];

/** What the author of a post learns of it. */
export const POST_META_TABS = [
  { type: 'purchaserNetworkRewardCount', dataKey: 'purchaserNetworkRewardCount', title: 'Earned' },
  { type: 'likesCount', dataKey: 'likesCount', title: 'Likes' },
] as const;
