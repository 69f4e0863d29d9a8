/** A step of a challenge. */
export interface MilestoneDefinition {
  milestoneId?: string | null;
  name?: string | null;
  title?: string | null;
  longDescription?: string | null;
  shortDescription?: string | null;
  /** Its place in the challenge. */
  level?: number | null;
  reward?: number | null;
  type?: string | null;
  instructions?: string | null;
  imageUrl?: string | null;
  rewardType?: string | null;
  merchantId?: string | null;
  merchantByMerchantId?: { name?: string | null } | null;
}

/** A milestone with the member's progress. */
export interface ChallengeMilestone extends MilestoneDefinition {
  challengeProgressId?: string | null;
  current?: number | null;
  goal?: number | null;
  status?: string | null;
  updatedAt?: string | null;
}

interface ChallengeDefinition {
  challengeId?: string | null;
  /** Only the first one counts. */
  audienceType?: string[] | null;
  name?: string | null;
  milestoneActivation?: string | null;
  updatedAt?: string | null;
  reward?: number | null;
  rewardType?: string | null;
  imageUrl?: string | null;
  /** The name of a gradient theme. */
  color?: string | null;
  displayName?: string | null;
  description?: string | null;
  instructions?: string | null;
  termsAndConditions?: string | null;
  payoutOnChallengeComplete?: boolean | null;
  payoutOnMilestoneComplete?: boolean | null;
  preRequisiteChallengeId?: string | null;
  fineprint?: string | null;
}

/** One of the member's challenges, or one still locked behind another, which has no `userChallengeId`. */
export interface UserChallenge extends ChallengeDefinition {
  userChallengeId?: string | null;
  accountId?: string | null;
  seatId?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  merchantId?: string | null;
  isNew?: boolean;
  status?: string | null;
  challengeMilestonesByChallengeIdList?: ChallengeMilestone[];
  challengeMilestonesByChallengeId?: MilestoneDefinition[];
  preRequisiteChallengeDisplayName?: string | null;
}

/** A progress row on the card of the top challenge. */
export interface TopChallengeRow extends ChallengeMilestone {
  userChallengeId?: string | null;
}

interface StatusGroup {
  name?: string | null;
  /** The member's account, when it belongs to the group. */
  userGroupMembersByGroupIdList?: { accountId?: string | null }[] | null;
}

/** The challenge behind the reward status. An empty record until loaded. */
export interface RewardStatusUserChallenge {
  userChallengeId?: string | null;
  challengeId?: string | null;
  status?: string | null;
  accountId?: string | null;
  seatId?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  challengeByChallengeId?: ChallengeDefinition | null;
  challengeProgressesByUserChallengeIdList?:
    | {
        challengeProgressId?: string | null;
        milestoneId?: string | null;
        current?: number | null;
        target?: number | null;
        status?: string | null;
        updatedAt?: string | null;
        challengeMilestoneByMilestoneId?: MilestoneDefinition | null;
      }[]
    | null;
  silverGroup?: StatusGroup | null;
  goldGroup?: StatusGroup | null;
  platinumGroup?: StatusGroup | null;
}
