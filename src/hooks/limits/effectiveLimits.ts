import { LimitsAndStats, LimitType, TransactionType } from '@/constants/appEnums';
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { addAmounts } from '@/utils/money';

/** The limit that an entered amount is compared with. */
export interface EffectiveLimit {
  type: LimitType;
  limit: Partial<LimitsAndStatsValue>;
}

export interface EffectiveLimits {
  effectiveMinLimit?: EffectiveLimit;
  effectiveMaxLimit?: EffectiveLimit;
}

/** The member's money in dollars, as far as it caps an amount. */
export interface Means {
  withdrawableBalance: number;
  /** 0 while rewards may not be withdrawn. */
  effectiveRewardsBalance: number;
  /** What the balance adds to a virtual card: 0 unless the member applies it. */
  appliedBalance: number;
  /** Of the bank account behind a virtual card. */
  bankBalanceCap?: number | null;
}

export function effectiveMinimum(minLimit?: LimitsAndStatsValue): EffectiveLimit | undefined {
  return minLimit && { type: LimitType.MIN, limit: minLimit };
}

export function effectiveMaximum(
  transactionType: TransactionType,
  maxLimit: LimitsAndStatsValue | undefined,
  means: Means,
): EffectiveLimit | undefined {
  if (transactionType === TransactionType.WITHDRAW) return withdrawalMaximum(maxLimit, means);
  if (!maxLimit) return undefined;
  const isVirtualCard = transactionType === TransactionType.VIRTUAL_CARD;
  return { type: LimitType.MAX, limit: isVirtualCard ? virtualCardMaximum(maxLimit, means) : maxLimit };
}

const remainderOf = ({ remainingAmount }: LimitsAndStatsValue) => Math.max(0, Number(remainingAmount ?? 0));

/** Rewards are withdrawn beside the limit, but nobody withdraws more than there is. */
function withdrawalMaximum(
  maxLimit: LimitsAndStatsValue | undefined,
  { withdrawableBalance, effectiveRewardsBalance }: Means,
): EffectiveLimit {
  const allowed = maxLimit
    ? addAmounts(remainderOf(maxLimit), effectiveRewardsBalance)
    : Number.POSITIVE_INFINITY;
  return {
    type: LimitType.WITHDRAWABLE_BALANCE,
    limit: {
      limitType: LimitType.WITHDRAWABLE_BALANCE,
      remainingAmount: Math.min(allowed, withdrawableBalance),
    },
  };
}

/** The card's money is the bank account's and the applied balance; the limit stays above both. */
function virtualCardMaximum(
  maxLimit: LimitsAndStatsValue,
  { bankBalanceCap, appliedBalance }: Means,
): Partial<LimitsAndStatsValue> {
  const remainder = remainderOf(maxLimit);
  const funds = bankBalanceCap ? addAmounts(bankBalanceCap, appliedBalance) : Number.POSITIVE_INFINITY;
  if (funds < remainder) {
    return {
      limitType: LimitsAndStats.LimitType.BANK_ACCOUNT,
      limitAmount: funds,
      remainingAmount: funds,
      isLimitTypeWithStats: false,
      usedAmount: 0,
    };
  }
  const { limitType, limitAmount, usedAmount } = maxLimit;
  return { limitType, limitAmount, usedAmount, remainingAmount: remainder, isLimitTypeWithStats: true };
}
