import type { PartyTier, PurchasePartyRecord } from '@/store/records/parties';
import { addDecimals } from '@/utils/decimals';
import { addAmounts, percentOf } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { bonusRateOf } from './partyRates';
import { numberOf } from './partyRecords';

/** What all have spent. Nobody knows of a party whose record says nothing. */
const spentIn = ({ contributed_amount }: Pick<PurchasePartyRecord, 'contributed_amount'>) =>
  numberOf(contributed_amount) || 0;

/** Members who still have to join before the instant rate is paid. */
export const rsvpsMissing = ({
  rsvp_min,
  partyTotalParticipants,
}: Pick<PurchasePartyRecord, 'rsvp_min' | 'partyTotalParticipants'>): number =>
  Math.max((rsvp_min ?? 0) - (partyTotalParticipants ?? 0), 0);

type Ladder = Pick<PurchasePartyRecord, 'tiers' | 'contributed_amount'>;

/** How much of the way to a tier is done, from the one before it. Below 0 and above 1 for those further away. */
export function getProgressFromTierToTier(party: Ladder, tier: PartyTier, index: number): number {
  const spent = spentIn(party);
  if (tier.status === 'COMPLETED') return 1;
  if (spent === 0) return 0;
  const before = tier.tierNumber === 1 ? 0 : numberOf(party.tiers[index - 1]?.minAmount) || 0;
  return (spent - before) / (numberOf(tier.minAmount) - before);
}

/** The tiers as marks on the way, each with what is still to be spent for it. */
export const tierSteps = (party: Ladder) =>
  party.tiers.map((tier, index) => {
    const minimum = numberOf(tier.minAmount);
    return {
      tierNumber: tier.tierNumber,
      rate: tier.rewardRatePercent ?? 0,
      minimum: formatNumber(minimum),
      isReached: spentIn(party) >= minimum,
      left: formatNumber(addDecimals([minimum, -spentIn(party)]).toFixed(2)),
      progress: Math.min(1, Math.max(0, getProgressFromTierToTier(party, tier, index) || 0)),
    };
  });

type MemberPart = Pick<
  PurchasePartyRecord,
  'tiers' | 'instant_rate' | 'user_total_party_spent' | 'user_total_party_earned'
>;

/** What each tier brings the member, as far as it tells them anything: of those passed only the first and the last do. */
export function getTierInfo({ tiers, instant_rate, ...member }: MemberPart) {
  const spent = numberOf(member.user_total_party_spent) || 0;
  const earned = numberOf(member.user_total_party_earned) || 0;
  return tiers.map((tier, index) => {
    const { tierNumber, status } = tier;
    const extraRate = bonusRateOf({ instant_rate, tiers: [tier] });
    const amount =
      extraRate === undefined ? undefined : addAmounts(percentOf(spent, Math.max(0, extraRate)), earned);
    const [before, next] = [tiers[index - 1], tiers[index + 1]];
    const isTop = !!before && tierNumber > before.tierNumber && (!next || next.status === 'LOCKED');
    const isLocked = status === 'LOCKED';
    return { tierNumber, amount, isLocked, isShown: isLocked || isTop || tierNumber === 1 };
  });
}
