import type { UserChallenge } from '@/store/records/challenges';

/** What a challenge's card and page show of it. */
export function mapChallengeDetails(challenge: UserChallenge) {
  const { status, color, challengeMilestonesByChallengeIdList, challengeMilestonesByChallengeId } = challenge;
  return {
    milestones:
      (status === 'LOCKED' ? challengeMilestonesByChallengeId : challengeMilestonesByChallengeIdList) ?? [],
    /** The backend writes "multi_1" for "multi1". */
    theme: status === 'EXPIRED' ? 'simple5' : color?.replace('_', ''),
  };
}
