import { graphql } from '@/api/graphql/graphql';

const CHALLENGE_FRAGMENT = graphql(`
  fragment ChallengeFragment on Challenge {
    challengeId
    audienceType
    name
    milestoneActivation
    updatedAt
    reward
    rewardType
    imageUrl
    color
    displayName
    description
    instructions
    termsAndConditions
    payoutOnChallengeComplete
    payoutOnMilestoneComplete
    preRequisiteChallengeId
  }
`);

const MILESTONE_FRAGMENT = graphql(`
  fragment MilestoneFragment on ChallengeMilestone {
    name
    title
    longDescription
    shortDescription
    level
    reward
    type
    instructions
    imageUrl
  }
`);

export const USER_CHALLENGE_FRAGMENT = graphql(
  `
    fragment UserChallengeFragment on UserChallenge {
      userChallengeId
      challengeId
      status
      accountId
      seatId
      startDate
      endDate
      challengeByChallengeId {
        ...ChallengeFragment
        fineprint
      }
      challengeProgressesByUserChallengeIdList(first: 20) {
        challengeProgressId
        milestoneId
        current
        target
        status
        updatedAt
        challengeMilestoneByMilestoneId {
          ...MilestoneFragment
          rewardType
          merchantId
          merchantByMerchantId {
            name
          }
        }
      }
    }
  `,
  [CHALLENGE_FRAGMENT, MILESTONE_FRAGMENT],
);

export const CHALLENGE_CATEGORY_FRAGMENT = graphql(
  `
    fragment ChallengeCategoryFragment on ChallengeCategory {
      userChallenges {
        ...UserChallengeFragment
      }
      lockedChallenges {
        ...ChallengeFragment
        fineprint
        challengeMilestonesByChallengeId(first: 20) {
          nodes {
            milestoneId
            ...MilestoneFragment
            merchantId
            merchantByMerchantId {
              name
            }
          }
        }
        challengeByPreRequisiteChallengeId {
          name
          displayName
        }
      }
    }
  `,
  [USER_CHALLENGE_FRAGMENT, CHALLENGE_FRAGMENT, MILESTONE_FRAGMENT],
);

export const GET_USER_CHALLENGES = graphql(
  `
    query {
      getMaximizeUserChallenges {
        liveUserChallenges {
          order
          userChallengesMap {
            REGISTRATION {
              ...ChallengeCategoryFragment
            }
            INFLUENCER {
              ...ChallengeCategoryFragment
            }
            RESCUE {
              ...ChallengeCategoryFragment
            }
            SEASONAL {
              ...ChallengeCategoryFragment
            }
            LEADER {
              ...ChallengeCategoryFragment
            }
            SPEND {
              ...ChallengeCategoryFragment
            }
          }
        }
        completedUserChallenges {
          ...UserChallengeFragment
        }
        expiredUserChallenges {
          ...UserChallengeFragment
        }
      }
    }
  `,
  [CHALLENGE_CATEGORY_FRAGMENT, USER_CHALLENGE_FRAGMENT],
);

/** Whether an account belongs to a group is asked through the groups' own member lists. */
export const GET_REWARD_STATUS_USER_CHALLENGE = graphql(
  `
    query getRewardStatusUserChallenge(
      $accountId: UUID!
      $goldGroupName: String!
      $silverGroupName: String!
      $platinumGroupName: String!
    ) {
      getRewardStatusUserChallenge {
        userChallengeId
        challengeId
        status
        accountId
        seatId
        startDate
        endDate
        challengeByChallengeId {
          ...ChallengeFragment
        }
        challengeProgressesByUserChallengeIdList(first: 20) {
          challengeProgressId
          milestoneId
          current
          target
          status
          updatedAt
          challengeMilestoneByMilestoneId {
            ...MilestoneFragment
            rewardType
          }
        }
      }
      goldGroup: userGroupByName(name: $goldGroupName) {
        name
        userGroupMembersByGroupIdList(first: 1, condition: { accountId: $accountId }) {
          accountId
        }
      }
      silverGroup: userGroupByName(name: $silverGroupName) {
        name
        userGroupMembersByGroupIdList(first: 1, condition: { accountId: $accountId }) {
          accountId
        }
      }
      platinumGroup: userGroupByName(name: $platinumGroupName) {
        name
        userGroupMembersByGroupIdList(first: 1, condition: { accountId: $accountId }) {
          accountId
        }
      }
    }
  `,
  [CHALLENGE_FRAGMENT, MILESTONE_FRAGMENT],
);
