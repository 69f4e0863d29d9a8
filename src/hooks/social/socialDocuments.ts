import { socialGraphql } from '@/api/graphql/graphql';

const USER_SELF_PROFILE = socialGraphql(`
  fragment UserSelfProfileFragment on User {
    userId
    avatarUrl
    username
    displayName
    bio
    followingUserCount
    followedByUserCount
    postPrivacySetting
    blockedUsers {
      userId
      username
      displayName
    }
  }
`);

const USER_PUBLIC_PROFILE = socialGraphql(`
  fragment UserPublicProfileFragment on User {
    privacySetting
    isUserFollowedByAuth
  }
`);

/** As a member stands in a list of others. */
export const USER_SOCIAL_PROFILE = socialGraphql(
  `
    fragment UserSocialProfileFragment on User {
      ...UserSelfProfileFragment
      ...UserPublicProfileFragment
    }
  `,
  [USER_SELF_PROFILE, USER_PUBLIC_PROFILE],
);

const USER_REFERRER = socialGraphql(`
  fragment UserReferFragment on User {
    referrer {
      inviter {
        displayName
        userId
        avatarUrl
      }
    }
    createdAt {
      formatted
    }
  }
`);

export const POST_INTERFACE = socialGraphql(`
  fragment PostInterfaceFragment on Post {
    postId
    privacySetting
    createdAt {
      formatted
    }
    author {
      userId
      username
      avatarUrl
      displayName
    }
    ... on PrivatePost {
      rewardAmount
      networkRewardCount
      purchase {
        purchaser {
          username
          userId
        }
        merchant {
          name
          logoUrl
        }
      }
    }
  }
`);

export const REWARD_POST = socialGraphql(`
  fragment RewardPostFragment on RewardPost {
    isPostLikedByAuth
    likesCount
    purchaserNetworkRewardCount
    rewardAmount
    rewardType
    usedVoucher
    hasInviteReward
    networkRewardCount
    purchase {
      purchaser {
        username
        userId
      }
      merchant {
        name
        logoUrl
      }
    }
  }
`);

/** The basics of a profile; the rest and the first posts only when they are not skipped. */
export const GET_PUBLIC_PROFILE = socialGraphql(
  `
    query socialUserByUserId($userId: String, $skipPublicProfile: Boolean!, $offset: Int, $first: Int = 15) {
      socialUserByUserId(userId: $userId) {
        ...UserSelfProfileFragment
        ...UserPublicProfileFragment @skip(if: $skipPublicProfile)
        ...UserReferFragment
        posts(first: $first, offset: $offset) @skip(if: $skipPublicProfile) {
          ...PostInterfaceFragment
          ... on RewardPost {
            ...RewardPostFragment
          }
        }
      }
    }
  `,
  [USER_SELF_PROFILE, USER_PUBLIC_PROFILE, USER_REFERRER, POST_INTERFACE, REWARD_POST],
);

/** The 20 members who are followed most, from the offset on, of those whose name fits the keyword. */
export const GET_USER_FOLLOWER = socialGraphql(
  `
    query socialUserByUserId($userId: String, $offset: Int, $keyword: String) {
      socialUserByUserId(userId: $userId) {
        userId
        followingUserCount
        followedByUserCount
        followers(
          first: 20
          offset: $offset
          orderBy: followedByUserCount_desc
          filter: { OR: [{ username_regexp: $keyword }, { displayName_regexp: $keyword }] }
        ) {
          ...UserSocialProfileFragment
        }
      }
    }
  `,
  [USER_SOCIAL_PROFILE],
);

export const GET_USER_FOLLOWING = socialGraphql(
  `
    query socialUserByUserId($userId: String, $offset: Int, $keyword: String) {
      socialUserByUserId(userId: $userId) {
        userId
        followingUserCount
        followedByUserCount
        following(
          first: 20
          offset: $offset
          orderBy: followedByUserCount_desc
          filter: { OR: [{ username_regexp: $keyword }, { displayName_regexp: $keyword }] }
        ) {
          ...UserSocialProfileFragment
        }
      }
    }
  `,
  [USER_SOCIAL_PROFILE],
);

/** A post with those of the members who earned on the same purchase. */
export const GET_POST = socialGraphql(
  `
    query postByPostId($postId: String!) {
      postByPostId(postId: $postId) {
        ...PostInterfaceFragment
        ... on RewardPost {
          ...RewardPostFragment
          purchaserNetworkRewardPosts {
            ...PostInterfaceFragment
            ... on RewardPost {
              ...RewardPostFragment
            }
          }
        }
      }
    }
  `,
  [POST_INTERFACE, REWARD_POST],
);
