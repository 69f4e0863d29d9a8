import type { RewardStatusUserChallenge } from '@/store/records/challenges';
import { BUSINESS_GROUP_MAP, CONSUMER_GROUP_MAP, REWARD_STATUS } from './rewardGroups';

type Milestone = NonNullable<RewardStatusUserChallenge['challengeProgressesByUserChallengeIdList']>[number];

const levelOf = (milestone: Milestone) => milestone.challengeMilestoneByMilestoneId.level;
const nameOf = (milestone: Milestone) => milestone.challengeMilestoneByMilestoneId.name.toLowerCase();

/** The status that the account holds by its groups. Somebody with gold is in the silver group too. */
function heldStatus(record: RewardStatusUserChallenge, isBusiness: boolean) {
  const { silver, gold, platinum } = isBusiness ? BUSINESS_GROUP_MAP : CONSUMER_GROUP_MAP;
  const isIn = (group: RewardStatusUserChallenge['goldGroup']) =>
    !!group?.userGroupMembersByGroupIdList?.length;
  if (isIn(record.platinumGroup)) return platinum;
  if (isIn(record.goldGroup)) return gold;
  return isIn(record.silverGroup) ? silver : REWARD_STATUS.NO_STATUS;
}

/**
 * Reads the reward status out of its challenge, whose milestones are the levels with what this year's purchases have to
 * come to, and out of the groups. The two differ: a status lasts until the end of the year after the one that earned it.
 */
export function rewardStatusMap(record: RewardStatusUserChallenge, isBusiness: boolean) {
  // A level without a name is none that anybody could hold.
  const milestones = (record.challengeProgressesByUserChallengeIdList ?? []).filter(
    (each) => !!each?.challengeMilestoneByMilestoneId?.name,
  );
  const ascending = [...milestones].sort((one, other) => levelOf(one) - levelOf(other));
  const descending = [...milestones].sort((one, other) => levelOf(other) - levelOf(one));
  const milestoneInProgress = ascending.find(({ status }) => status === 'IN_PROGRESS');
  const highestCompletedMilestone = descending.find(({ status }) => status === 'COMPLETED');

  const goalOf = (level: string) =>
    milestones.find((milestone) => nameOf(milestone) === (isBusiness ? `business ${level}` : level))?.target;
  const reached = highestCompletedMilestone && nameOf(highestCompletedMilestone);
  const currentYearRewardLevelName = (isBusiness ? reached?.split(' ')[1] : reached) || 'NO_STATUS';

  const held = heldStatus(record, isBusiness);
  const levelInProgress = milestoneInProgress && levelOf(milestoneInProgress);
  // In a new year nothing may be counted yet, while the status of the last one still holds.
  const hasBegun = !!milestoneInProgress || !!highestCompletedMilestone;
  const isMaintainingStatus = hasBegun
    ? levelInProgress !== undefined && held.level >= levelInProgress
    : held.level > 0;
  return {
    milestones,
    milestoneInProgress,
    highestCompletedMilestone,
    /** What this year's purchases have reached. */
    currentYearRewardLevelName,
    silverGoal: goalOf('silver'),
    goldGoal: goalOf('gold'),
    platinumGoal: goalOf('platinum'),
    highestGroupAchievedName: held.name,
    /** The status held is at least the one that is worked on, so that it shows until the year is over. */
    isMaintainingStatus,
    isMaintainingStatusInProgress: held.level === levelInProgress,
    currentRewardLevelName: isMaintainingStatus ? held.name : currentYearRewardLevelName.toLowerCase(),
  };
}

export type RewardStatusSummary = ReturnType<typeof rewardStatusMap>;

/** Every answer holds at least the groups. */
export const isRewardStatusKnown = (record: RewardStatusUserChallenge): boolean =>
  Object.keys(record).length > 0;

/** A status lasts through the next year, by the phone's calendar. */
export const nextYear = () => String(new Date().getFullYear() + 1);
