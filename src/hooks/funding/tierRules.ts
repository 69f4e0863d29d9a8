import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import { addAmounts } from '@/utils/money';

/** Dollars: all sources of tier 1 together, and each source of tier 2. */
export const TIER_LIMIT = 500;

/** What is left to pay, never less than nothing. */
export const amountLeft = (amount: Decimal, paid: Decimal = 0): number =>
  Math.max(0, addAmounts(Number(amount), -Number(paid)));

export const exceedsTier1 = (spent: Decimal | null | undefined, charge: number): boolean =>
  addAmounts(Number(spent ?? 0), charge) > TIER_LIMIT;

/** Of a source of tier 2. */
export const ownTierLeft = ({ limitedTierSpent }: PaymentMethod): number =>
  addAmounts(TIER_LIMIT, -Number(limitedTierSpent ?? 0));
