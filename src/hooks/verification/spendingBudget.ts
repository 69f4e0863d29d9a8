/*
 * Turns the verification status and the amounts spent into the figures and the message of one
 * budget. The status alone picks the limit, the period and which spent amount counts, so these
 * have to switch together: 10,000 a day when verified, 2,000 a month otherwise.
 */
import { addAmounts, formatCurrency } from '@/utils/money';
import type { DocumentStatus } from './documentStatus';

export interface SpendingBudget {
  userVerified: boolean;
  totalBudgetLimit: number;
  budgetLimitTimeRange: 'Day' | 'Month';
  totalBudgetSpent: number;
  /**
   * Not capped at 100: 2,500 spent of 2,000 gives 125, with -500 remaining.
   */
  percentageSpent: number;
  /** Below zero when more was spent. */
  remainingBudget: number;
  remainingBudgetMsg: string;
}

interface Spent {
  userIDVerificationStatus: DocumentStatus;
  dailySpent?: number | null;
  monthlySpent?: number | null;
}

/** What the whole account may spend. It grows once the member has proven who they are. */
export function spendingBudget({
  userIDVerificationStatus,
  dailySpent,
  monthlySpent,
}: Spent): SpendingBudget {
  const userVerified = userIDVerificationStatus === 'VERIFIED';
  const totalBudgetLimit = userVerified ? 10_000 : 2000;
  // An amount that is null or missing counts as nothing spent, which leaves the full limit.
  const totalBudgetSpent = (userVerified ? dailySpent : monthlySpent) ?? 0;
  const remainingBudget = addAmounts(totalBudgetLimit, -totalBudgetSpent);
  return {
    userVerified,
    totalBudgetLimit,
    budgetLimitTimeRange: userVerified ? 'Day' : 'Month',
    totalBudgetSpent,
    percentageSpent: (totalBudgetSpent * 100) / totalBudgetLimit,
    remainingBudget,
    remainingBudgetMsg: `${formatCurrency(remainingBudget)} Remaining ${userVerified ? 'Today' : 'This Month'}`,
  };
}
