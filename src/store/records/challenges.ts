import type { ResultOf } from '@/api/graphql/graphql';
import type { milestonesType } from '@/constants/enums/challenges';
import type {
  GET_REWARD_STATUS_USER_CHALLENGE,
  GET_USER_CHALLENGES,
} from '@/hooks/challenges/challengeDocuments';

type LoadedChallenges = NonNullable<ResultOf<typeof GET_USER_CHALLENGES>['getMaximizeUserChallenges']>;
type LoadedChallenge = LoadedChallenges['completedUserChallenges'][number];
type Progress = LoadedChallenge['challengeProgressesByUserChallengeIdList'][number];
type LockedChallenge =
  LoadedChallenges['liveUserChallenges']['userChallengesMap']['SPEND']['lockedChallenges'][number];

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
  /** What its pages and cards show of it, worked out when it was loaded. */
  isBrandChallenge?: boolean;
  milestonesData?: MilestoneData[];
  smallCardChallengeData?: SmallCardChallengeData;
}

type Reward = Pick<LoadedChallenge['challengeByChallengeId'], 'reward' | 'rewardType'>;

/** What an `EarnLabel` says. */
export interface EarnBadge extends Partial<Reward> {
  /** A gradient theme's name. */
  theme?: string;
  isCompleted?: boolean;
  isExpired?: boolean;
  isTall?: boolean;
}

/** Where a milestone's button leads. */
export interface MilestoneAction {
  navigateTo: keyof ReactNavigation.RootParamList;
  title?: string;
  params?: object;
}

/** What a page or card shows of a milestone. One of a locked challenge has no progress. */
export interface MilestoneData extends Partial<Omit<ChallengeMilestone, 'milestoneId' | 'status' | 'name'>> {
  id?: string;
  theme?: string;
  /** The account set-up shows these with a picture of their own. */
  registrationLeftLabel?: string;
  /** It is still open, which a mark before it says. */
  leftLabel: boolean;
  /** In whole per cent. */
  progress?: number;
  /** Cash stands beside the title, every other reward at the card's right end. */
  rightLabel: EarnBadge | false;
  topRightLabel: EarnBadge | false;
  isCompleted: boolean;
  isExpired: boolean;
  shouldShowProgressBar: boolean;
  action: MilestoneAction;
  challengeIsLocked: boolean;
  challengeIsUpComing: boolean;
  isBrandMilestone: boolean;
  detailPageProgressBarTitle: string;
  milestoneType?: milestonesType;
}

/** What a small card shows of a challenge. */
export interface SmallCardChallengeData {
  milestones: { percentComplete: number; isComplete: boolean; ToYouMilestoneCard?: EarnBadge }[];
  label: string;
  title?: string;
  description?: string | null;
  isNew: boolean;
  startsAt?: Date;
  endsAt: Date;
  isCompleted: boolean;
  isExpired: boolean;
  isLocked: boolean;
  isUpComing: boolean;
}

/** A progress row on the card of the top challenge. */
export interface TopChallengeRow {
  /** Of the milestone, or of the challenge where one row stands for all of them. */
  id?: string;
  title?: string | null;
  shortDescription?: string | null;
  progress: number;
  rightLabel?: EarnBadge;
  topRightLabel?: EarnBadge;
}

type RewardStatus = ResultOf<typeof GET_REWARD_STATUS_USER_CHALLENGE>;

/** The challenge behind the reward status, and the groups that say which status it is. Empty until loaded. */
export type RewardStatusUserChallenge = Partial<
  NonNullable<RewardStatus['getRewardStatusUserChallenge']> &
    Omit<RewardStatus, 'getRewardStatusUserChallenge'>
>;
