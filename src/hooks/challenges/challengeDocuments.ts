/*
 * Holds the two GraphQL queries for challenges, put together from shared strings of field names.
 * The smaller strings go into the larger ones: the fields of a challenge and of a milestone into
 * those of a member's challenge, and all of these into what is asked per audience. The templates
 * are filled in while the module loads, so each string has to stand above the ones that use it.
 * The answer's types are derived from the same text, which is why a field added or dropped here
 * also changes what mapUserChallenges.ts can read.
 */
import { graphql } from '@/api/graphql/graphql';

/**
 * Without fineprint, which the reward status query does not ask for. The other selections add it
 * themselves.
 */
const challengeFields = `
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
`;

const milestoneFields = `
  name
  title
  longDescription
  shortDescription
  level
  reward
  type
  instructions
  imageUrl
`;

/**
 * A template with insertions has the type string unless it is marked as const. The literal type
 * has to survive up to the graphql call, or no result type could be derived from it.
 */
const userChallengeFields = `
  userChallengeId
  challengeId
  status
  accountId
  seatId
  startDate
  endDate
  challengeByChallengeId {
    ${challengeFields}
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
      ${milestoneFields}
      rewardType
      merchantId
      merchantByMerchantId {
        name
      }
    }
  }
` as const;

/**
 * A locked challenge is a bare definition with no member's record around it. Its milestones
 * therefore come straight from the definition, under nodes, and not by way of progress entries.
 */
const categoryFields = `
  userChallenges { ${userChallengeFields} }
  lockedChallenges {
    ${challengeFields}
    fineprint
    challengeMilestonesByChallengeId(first: 20) {
      nodes {
        milestoneId
        ${milestoneFields}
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
` as const;

/**
 * Serves only as the type of everyCategory below, whose own text already contains the SPEND part.
 */
const spendCategory = `SPEND { ${categoryFields} }` as const;

/** All six ask for the same. The compiler works the types out from one of them: six would take it seconds more. */
const everyCategory = ['REGISTRATION', 'INFLUENCER', 'RESCUE', 'SEASONAL', 'LEADER', 'SPEND']
  .map((audience) => `${audience} { ${categoryFields} }`)
  .join('\n') as typeof spendCategory;

/**
 * Live challenges come grouped by audience, with order ranking the audiences, while the ended ones
 * are flat lists. All three select the same fields, so that mapChallenge can take any of them.
 */
export const GET_USER_CHALLENGES = graphql(`
  query {
    getMaximizeUserChallenges {
      liveUserChallenges {
        order
        userChallengesMap {
          ${everyCategory}
        }
      }
      completedUserChallenges { ${userChallengeFields} }
      expiredUserChallenges { ${userChallengeFields} }
    }
  }
`);

/** Whether an account belongs to a group is asked through the groups' own member lists. */
export const GET_REWARD_STATUS_USER_CHALLENGE = graphql(`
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
        ${challengeFields}
      }
      challengeProgressesByUserChallengeIdList(first: 20) {
        challengeProgressId
        milestoneId
        current
        target
        status
        updatedAt
        challengeMilestoneByMilestoneId {
          ${milestoneFields}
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
`);
