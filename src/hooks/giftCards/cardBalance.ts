import type { Decimal } from '@/store/records/amounts';
import type { GiftCard } from '@/store/records/giftCards';
import { addAmounts, roundToCents } from '@/utils/money';

const cents = (amount: Decimal | null | undefined) => roundToCents(Number(amount ?? 0));

/** An amount while it is typed: digits, one point, and at most two characters behind it. */
export function parseCheck(typed: string): string {
  const [whole = '', ...parts] = typed
    .slice(0, endOfCents(typed))
    .replace(/[^\d.,]/g, '')
    .split('.');
  return parts.length > 0 ? `${whole}.${parts.join('')}` : whole;
}

function endOfCents(typed: string): number {
  const point = typed.indexOf('.');
  return point < 0 ? typed.length : point + 3;
}

/** What is left on a card once the member has typed what was spent, or what remains. Undefined for what is no amount. */
export function balanceAfter(
  typed: string,
  isSpent: boolean,
  { currentValue, purchaseValue }: Pick<GiftCard, 'currentValue' | 'purchaseValue'>,
): number | undefined {
  const amount = typed.trim() ? cents(typed) : Number.NaN;
  if (!(amount >= 0)) return undefined;
  if (!isSpent) return Math.min(amount, Number(purchaseValue ?? amount));
  // A card that nobody has edited may say only what it was bought for.
  const before = currentValue ?? purchaseValue;
  return before == null ? undefined : Math.max(0, addAmounts(cents(before), -amount));
}
