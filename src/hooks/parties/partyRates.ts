import type { DynamicRate } from '@/store/records/funding';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { addDecimals } from '@/utils/decimals';
import { percentOf } from '@/utils/money';
import { numberOf } from './partyRecords';

/** What a party pays at once is less for cards, which cost more. In percentage points, as long as no fees are known. */
export const paymentKinds = {
  'Bank account': 0,
  'Debit card': 1,
  'Credit card & everything else': 3,
} as const;
export type PaymentKind = keyof typeof paymentKinds;

function kindOf({ payment_method_type: type, payment_method_sub_type: subType }: DynamicRate): PaymentKind {
  if (type === 'BANK_ACCOUNT' || type === 'VIDAZAVU') return 'Bank account';
  return type === 'BANK_CARD' && subType === 'DEBIT' ? 'Debit card' : 'Credit card & everything else';
}

/** Per cent that a purchase in a party earns at once. Only a party that names no rate, not even 0, pays the shop's own. */
export const rateAtOnce = (instantRate: number | string | null | undefined, shopRate: number): number =>
  instantRate == null ? shopRate : Number(instantRate) || 0;

/**
 * What is left of a party's rate for a way of paying, by the fees that a purchase goes by too: of several the best. Undefined
 * when the party names no rate.
 */
export function instantRateFor(
  instantRate: number | null | undefined,
  kind: PaymentKind,
  fees: readonly DynamicRate[] | null,
): number | undefined {
  if (instantRate == null) return undefined;
  const own = (fees ?? [])
    .filter((row) => kindOf(row) === kind)
    .map(({ fee_percent }) => Number(fee_percent ?? 0));
  const fee = own.length > 0 ? Math.min(...own) : paymentKinds[kind];
  return Math.max(0, addDecimals([instantRate, -fee]));
}

type Rates = Pick<PurchasePartyRecord, 'instant_rate' | 'tiers'>;

const reached: readonly unknown[] = ['COMPLETED', 'IN_PROGRESS'];

/** Everybody is paid by the highest tier that all have reached together. Lists have the tiers in any order. */
export const reachedTier = (tiers: Rates['tiers']) =>
  [...tiers]
    .sort((one, other) => other.tierNumber - one.tierNumber)
    .find(({ status }) => reached.includes(status));

/** The tier that a party's pages speak of: what has been reached, and until then the first goal. */
export const currentTier = (tiers: Rates['tiers']) => reachedTier(tiers) ?? tiers[0];

/** The most that a party can bring in the end, in per cent. */
export function bestRateOf({ instant_rate, tiers }: Rates): number | undefined {
  const rates = [instant_rate, ...tiers.map(({ rewardRatePercent }) => rewardRatePercent)];
  const known = rates.filter((rate) => rate != null);
  return known.length > 0 ? Math.max(...known) : undefined;
}

/** Per cent that a tier adds at the end to what was earned at once. Undefined when the party does not tell. */
export function bonusRateOf({ instant_rate, tiers }: Rates, tier = currentTier(tiers)): number | undefined {
  if (tier?.rewardRatePercent == null || instant_rate == null) return undefined;
  return Math.max(0, addDecimals([tier.rewardRatePercent, -instant_rate]));
}

/** The same in dollars, for what the member has spent. */
export function bonusOf(
  party: Rates & Pick<PurchasePartyRecord, 'user_total_party_spent'>,
  tier = currentTier(party.tiers),
): number | undefined {
  const rate = bonusRateOf(party, tier);
  return rate === undefined ? undefined : percentOf(numberOf(party.user_total_party_spent) || 0, rate);
}
