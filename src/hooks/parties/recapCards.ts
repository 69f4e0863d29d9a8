import type { PurchasePartyRecord } from '@/store/records/parties';
import { hasReachedGoal } from './partyGoal';
import { numberOf } from './partyRecords';

export type RecapCard =
  'endedEarly' | 'soldOut' | 'earned' | 'earnedWithBonus' | 'bonus' | 'noCashback' | 'soClose';

type Outcome = Pick<
  PurchasePartyRecord,
  | 'tiers'
  | 'contributed_amount'
  | 'denominations'
  | 'user_total_party_spent'
  | 'total_max_cap_spend'
  | 'status'
>;

/** What a party that is over has to tell this member. Who knows neither of spending nor of none is told nothing. */
export function recapCardsOf(party: Outcome): RecapCard[] {
  const spend = numberOf(party.user_total_party_spent);
  const hasSpent = spend > 0;
  const hasSpentNothing = spend === 0;
  const isGoalMet = hasReachedGoal(party);
  const isCapReached = party.contributed_amount >= numberOf(party.total_max_cap_spend);

  const cards: Record<RecapCard, boolean> = {
    endedEarly: isGoalMet && (hasSpentNothing || (hasSpent && isCapReached)),
    soldOut: hasSpentNothing && party.status === 'INACTIVE',
    earned: !isGoalMet && hasSpent,
    earnedWithBonus: isGoalMet && hasSpent,
    bonus: isGoalMet && hasSpent,
    noCashback: hasSpentNothing,
    // Without tiers there was nothing to miss.
    soClose:
      !isGoalMet && party.tiers.length > 0 && party.status === 'COMPLETED' && (hasSpent || hasSpentNothing),
  };
  return (Object.keys(cards) as RecapCard[]).filter((card) => cards[card]);
}
