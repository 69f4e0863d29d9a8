import { rewardDollars } from '@/hooks/challenges/challengeDisplay';
import type { MilestoneData, UserChallenge } from '@/store/records/challenges';

/** "Earn $1,000", "3 Boosts Expired": what a milestone's challenge pays, and how the milestone stands. */
export function missionTitle(
  { reward, rewardType }: Pick<UserChallenge, 'reward' | 'rewardType'>,
  { isCompleted, isExpired }: Pick<MilestoneData, 'isCompleted' | 'isExpired'>,
): string {
  const amount = Number(reward ?? 0);
  const dollars = rewardDollars(amount);
  let title = `${amount.toLocaleString()} ${amount > 1 ? 'Boosts' : 'Boost'}`;
  if (rewardType === 'CASH') title = dollars;
  if (rewardType === 'GIFT_CARD_PREPAYMENT') title = `${dollars} Bonus`;
  if (isCompleted) return `${title} Earned`;
  return isExpired ? `${title} Expired` : `Earn ${title}`;
}
