import type { MilestoneData, UserChallenge } from '@/store/records/challenges';

/** "Earn $1,000", "3 Boosts Expired": what a milestone's challenge pays, and how the milestone stands. */
export function missionTitle(
  { reward, rewardType }: Pick<UserChallenge, 'reward' | 'rewardType'>,
  { isCompleted, isExpired }: Pick<MilestoneData, 'isCompleted' | 'isExpired'>,
): string {
  const amount = Number(reward ?? 0);
  const written = amount.toLocaleString();
  let title = `${written} ${amount > 1 ? 'Boosts' : 'Boost'}`;
  if (rewardType === 'CASH') title = `$${written}`;
  if (rewardType === 'GIFT_CARD_PREPAYMENT') title = `$${written} Bonus`;
  if (isCompleted) return `${title} Earned`;
  return isExpired ? `${title} Expired` : `Earn ${title}`;
}
