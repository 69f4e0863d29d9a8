import { type EarningsState, payBonus } from './earnings.ts';
import { earnedRateOf, hasEnded, type Party, purchasesIn, spentIn } from './parties.ts';
import type { PurchasesState } from './purchases.ts';
import type { World } from './world.ts';

/** Per cent on top of what each purchase has earned at once. */
function bonusRate(world: PurchasesState, party: Party): number {
  const spent = spentIn(world, party);
  const reached = party.tiers.filter(({ minCents }) => minCents <= spent);
  return Math.max(0, ...reached.map(({ rewardRatePercent }) => rewardRatePercent - earnedRateOf(party)));
}

/** A party that is over pays everybody who has bought in it, once. */
export function payPartyBonuses(world: World): void {
  for (const party of world.parties) {
    if (party.isPaidOut || !hasEnded(party)) continue;
    party.isPaidOut = true;
    const rate = bonusRate(world, party);
    const purchases = purchasesIn(world, party);
    for (const accountId of new Set(purchases.map((purchase) => purchase.accountId))) {
      const cents = Math.floor((spentIn(world, party, accountId) * rate) / 100);
      if (cents === 0) continue;
      const { exclusiveRateId, endDate: at } = party;
      const purchaseId = purchases.find((purchase) => purchase.accountId === accountId)?.purchaseId ?? null;
      payBonus(world, { accountId, type: 'Zelto Party', cents, purchaseId, exclusiveRateId, at });
    }
  }
}

/** What parties have paid at their end: one of them or all, to one account or to everybody. */
export const bonusesPaid = ({ bonuses }: EarningsState, party?: Party, accountId?: string): number =>
  bonuses
    .filter(({ exclusiveRateId }) => (party ? exclusiveRateId === party.exclusiveRateId : exclusiveRateId))
    .filter((bonus) => !accountId || bonus.accountId === accountId)
    .reduce((sum, { cents }) => sum + cents, 0);
