/*
 * Turns one limit record into the texts and the percentage that the spend header shows, without
 * keeping any state.
 */
import { LimitsAndStats } from '@/constants/appEnums';
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { addAmounts, formatCurrency } from '@/utils/money';

const { Category, LimitType } = LimitsAndStats;

const periodWords: Partial<Record<string, string>> = {
  [LimitType.DAILY]: 'daily',
  [LimitType.WEEKLY]: 'weekly',
  [LimitType.MONTHLY]: 'monthly',
};

/** What the header says about a limit. Only a period's budget has a bar. */
export function spendFigures({ category, limitType, ...limit }: LimitsAndStatsValue) {
  // Missing amounts count as 0. With a limit of 500 and 125 remaining, spent is 375 and percent is
  // 375 * 100 / 500 = 75.
  const limitAmount = Number(limit.limitAmount ?? 0);
  const remainingAmount = Number(limit.remainingAmount ?? 0);
  const spent = addAmounts(limitAmount, -remainingAmount);
  const available = formatCurrency(remainingAmount);
  const isPeriod = category === Category.TRANSACTION || category === Category.USER_SPEND;
  // With a limit of 0 and nothing spent, 0 / 0 is NaN and || 0 turns it into 0. A limitType
  // without a word in periodWords is filtered out, leaving the amount and 'brand limit'.
  return {
    available,
    period: isPeriod
      ? {
          label: `LIMIT RESETS ${limitType}`,
          percent: (spent * 100) / limitAmount || 0,
          spent: `${formatCurrency(spent)} spent`,
          limit: [formatCurrency(limitAmount), periodWords[limitType], 'brand limit']
            .filter(Boolean)
            .join(' '),
        }
      : undefined,
    denomination: category === Category.OFFER ? `${available} gift card denomination limit` : undefined,
  };
}
