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

const POST_INTERFACE = socialGraphql(`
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

const REWARD_POST = socialGraphql(`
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
