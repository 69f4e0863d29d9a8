import type { Decimal } from '@/store/records/amounts';
import { addAmounts, formatCurrency } from '@/utils/money';

export interface DepositLimit {
  limitType?: string | null;
  limitAmount?: Decimal | null;
}

const UNKNOWN = '--';

/**
 * What may be deposited at once, and what is left of today. `limits` is whatever the server's answer held, and nothing
 * before there is one.
 */
export function depositLimitTexts(limits: unknown, depositedToday: Decimal | null | undefined) {
  if (limits === undefined) return { perTransfer: UNKNOWN, perDay: UNKNOWN };
  const list: DepositLimit[] = Array.isArray(limits) ? limits : [];
  const amountOf = (type: string) => list.find(({ limitType }) => limitType === type)?.limitAmount;
  const daily = amountOf('DAILY');
  const isKnown = daily != null && depositedToday != null;
  const left = isKnown ? Math.max(0, addAmounts(daily, -Number(depositedToday))) : undefined;
  return {
    perTransfer: `${formatCurrency(amountOf('MAXIMUM_SINGLE') ?? 0)}/ Transfer`,
    perDay: left === undefined ? UNKNOWN : `${formatCurrency(left)} / Day`,
  };
}
