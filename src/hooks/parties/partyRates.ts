import type { PurchasePartyRecord } from '@/store/records/parties';
import { addDecimals } from '@/utils/decimals';

/** What a party pays at once is less for cards, which cost more. In percentage points. */
export const paymentKinds = {
  'Bank account': 0,
  'Debit card': 1,
  'Credit card & everything else': 3,
} as const;
export type PaymentKind = keyof typeof paymentKinds;

/** Per cent that a purchase in a party earns at once. Only a party that names no rate, not even 0, pays the shop's own. */
export const rateAtOnce = (instantRate: number | string | null | undefined, shopRate: number): number =>
  instantRate == null ? shopRate : Number(instantRate) || 0;

/** Undefined when the party names no rate. */
export const instantRateFor = (
  instantRate: number | null | undefined,
  kind: PaymentKind,
): number | undefined => (instantRate == null ? undefined : addDecimals([instantRate, -paymentKinds[kind]]));

type Rates = Pick<PurchasePartyRecord, 'instant_rate' | 'tiers'>;

/** What the last tier pays. Without tiers all is earned at once. */
export const topRateOf = ({ instant_rate, tiers }: Rates): number | null | undefined =>
  tiers.at(-1)?.rewardRatePercent ?? instant_rate;

/** Per cent that the first tier adds at the end to what was earned at once. Undefined when the party does not tell. */
export function bonusRateOf({ instant_rate, tiers: [tier] }: Rates): number | undefined {
  if (tier?.rewardRatePercent == null || instant_rate == null) return undefined;
  return addDecimals([tier.rewardRatePercent, -instant_rate]);
}
