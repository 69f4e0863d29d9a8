import { milestoneActivation } from '@/constants/enums/challenges';
import type { ChallengeMilestone, UserChallenge } from '@/store/records/challenges';
import { differenceInUnitOfTime, formatDate } from '@/utils/dates';

const MOST_DAYS = 30;

/** How long a challenge still runs, in its last month. Its last hours, and the first ones after, are 0 days. */
export function leftDates(endDate: string | Date | null | undefined): string | undefined {
  const days = endDate ? differenceInUnitOfTime(endDate, 'day') : -1;
  return days >= 0 && days <= MOST_DAYS ? `${days} DAYS LEFT` : undefined;
}

/** Stands in for the date of what has none, so that it sorts last. No page shows it. */
export const NEVER = '2000-01-01T00:00:00+00:00';

const shortDate = (date: string | null | undefined) =>
  date && date !== NEVER ? formatDate(date, 'M/D/YY') : '';

/** "COMPLETED 3/8/27", or without the day when nobody knows it. */
export const withDate = (word: string, date: string | null | undefined) =>
  `${word} ${shortDate(date)}`.trimEnd();

/** The name of a challenge's gradient: the backend writes "multi_1" for "multi1". */
export const themeOf = ({ color }: UserChallenge) => color?.replace('_', '');

/** What a challenge's card and page show of it. */
export function mapChallengeDetails(challenge: UserChallenge) {
  const { status, challengeMilestonesByChallengeIdList, challengeMilestonesByChallengeId } = challenge;
  const isLocked = status === 'LOCKED';
  const isExpired = status === 'EXPIRED';
  const milestones: ChallengeMilestone[] =
    (isLocked ? challengeMilestonesByChallengeId : challengeMilestonesByChallengeIdList) ?? [];
  return {
    milestones,
    mappedList: challenge.milestonesData ?? [],
    challengeDisplayName: challenge.displayName,
    challengeShortDescription: challenge.instructions,
    challengeLongDescription: challenge.description,
    challengeFineprint: challenge.fineprint,
    challengeName: challenge.name,
    challengeReward: challenge.reward,
    rewardType: challenge.rewardType,
    imageUrl: challenge.imageUrl,
    termsAndConditions: challenge.termsAndConditions,
    payoutOnMilestoneComplete: challenge.payoutOnMilestoneComplete,
    payoutOnChallengeComplete: challenge.payoutOnChallengeComplete,
    challengeId: challenge.challengeId,
    userChallengeId: challenge.userChallengeId,
    merchantId: challenge.merchantId,
    milestoneActivationType: challenge.milestoneActivation,
    challengeIsCompleted: status === 'COMPLETED',
    challengeIsExpired: isExpired,
    challengeIsLocked: isLocked,
    challengeIsUpComing: status === 'UPCOMING',
    theme: isExpired ? 'simple5' : themeOf(challenge),
    challengeCompletedDate: shortDate(challenge.updatedAt),
    challengeEndDate: shortDate(challenge.endDate),
    challengeLeftDate: leftDates(challenge.endDate),
    showProgressItems: challenge.milestoneActivation === milestoneActivation.SEQUENTIAL,
    preRequisiteChallengeDisplayName: isLocked && challenge.preRequisiteChallengeDisplayName,
    preRequisiteChallengeId: isLocked && challenge.preRequisiteChallengeId,
    smallCardMilestones: challenge.smallCardChallengeData?.milestones ?? [],
  };
}

export type ChallengeDetails = ReturnType<typeof mapChallengeDetails>;
