import type { ResultOf } from '@/api/graphql/graphql';
import type {
  CHALLENGE_CATEGORY_FRAGMENT,
  GET_REWARD_STATUS_USER_CHALLENGE,
  USER_CHALLENGE_FRAGMENT,
} from '@/hooks/challenges/challengeDocuments';

type LoadedChallenge = ResultOf<typeof USER_CHALLENGE_FRAGMENT>;
type Progress = LoadedChallenge['challengeProgressesByUserChallengeIdList'][number];
type LockedChallenge = ResultOf<typeof CHALLENGE_CATEGORY_FRAGMENT>['lockedChallenges'][number];

/** A step of a challenge. */
type MilestoneDefinition = Partial<
  Progress['challengeMilestoneByMilestoneId'] &
    LockedChallenge['challengeMilestonesByChallengeId']['nodes'][number]
>;

/** A milestone with the member's progress. */
export interface ChallengeMilestone
  extends MilestoneDefinition,
    Partial<Pick<Progress, 'challengeProgressId' | 'current' | 'status' | 'updatedAt'>> {
  goal?: Progress['target'];
}

/** One of the member's challenges, or one still locked behind another, which has no `userChallengeId`. */
export interface UserChallenge
  extends Partial<LoadedChallenge['challengeByChallengeId']>,
    Partial<Omit<LoadedChallenge, 'challengeByChallengeId' | 'challengeProgressesByUserChallengeIdList'>> {
  /** Of its first milestone. */
  merchantId?: string | null;
  isNew?: boolean;
  challengeMilestonesByChallengeIdList?: ChallengeMilestone[];
  challengeMilestonesByChallengeId?: MilestoneDefinition[];
  preRequisiteChallengeDisplayName?: string | null;
}

/** A progress row on the card of the top challenge. */
export interface TopChallengeRow extends ChallengeMilestone {
  userChallengeId?: string | null;
}

type RewardStatus = ResultOf<typeof GET_REWARD_STATUS_USER_CHALLENGE>;

/** The challenge behind the reward status, and the groups that say which status it is. Empty until loaded. */
export type RewardStatusUserChallenge = Partial<
  NonNullable<RewardStatus['getRewardStatusUserChallenge']> &
    Omit<RewardStatus, 'getRewardStatusUserChallenge'>
>;
