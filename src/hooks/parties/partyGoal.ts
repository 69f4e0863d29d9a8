import type { PurchasePartyRecord } from '@/store/records/parties';
import { numberOf, wholeCents } from './partyRecords';

type Goal = Pick<PurchasePartyRecord, 'tiers' | 'contributed_amount' | 'denominations'>;

/** What all have spent of what the first tier asks for. It may be more than 100. */
export function goalPercentOf({ tiers, contributed_amount }: Goal): number {
  const percent = (100 * contributed_amount) / numberOf(tiers[0]?.minAmount);
  return Number.isNaN(percent) ? 0 : percent;
}

/** As many as have bought if each took a card of the first value. */
export function peopleShoppedIn({ denominations, contributed_amount }: Goal): number {
  const people = Math.ceil(wholeCents(contributed_amount) / wholeCents(numberOf(denominations?.[0])));
  return Number.isFinite(people) ? people : 0;
}

/** All together have spent what the first tier asks for. Without tiers there is no goal. */
export const hasReachedGoal = ({ tiers, contributed_amount }: Goal): boolean =>
  contributed_amount >= numberOf(tiers[0]?.minAmount);
