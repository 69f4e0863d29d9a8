import { LimitsAndStats, LimitType, TransactionType } from '@/constants/appEnums';
import type { EffectiveLimit, EffectiveLimits } from '@/hooks/limits/effectiveLimits';
import { formatCurrency } from '@/utils/money';

/** Whole amounts need no cents. */
const shortText = (amount: number) => formatCurrency(amount, Number.isInteger(amount) ? 0 : 2);
const shortAmount = ({ limit }: EffectiveLimit) => shortText(Number(limit.remainingAmount));

export function limitsText({ effectiveMinLimit, effectiveMaxLimit }: EffectiveLimits): string {
  const parts = [
    effectiveMinLimit && `Min ${shortAmount(effectiveMinLimit)}`,
    effectiveMaxLimit && `Max ${shortAmount(effectiveMaxLimit)}`,
  ];
  return parts.filter(Boolean).join(' - ');
}

export function violationText({ type, limit }: EffectiveLimit): string {
  if (type === LimitType.MIN) return `Enter no less than ${formatCurrency(Number(limit.limitAmount))}`;
  const amount = formatCurrency(Number(limit.remainingAmount));
  return limit.isCIPLimit ? `Verify to spend more than ${amount}` : `Enter no more than ${amount}`;
}

const spending: TransactionType[] = [TransactionType.GIFT_CARD, TransactionType.VIRTUAL_CARD];

/** A small balance is no limit that the member has used up. */
export function exhaustedText(
  transactionType: TransactionType,
  { effectiveMinLimit }: EffectiveLimits,
  withdrawableBalance: number,
): string {
  const least = Number(effectiveMinLimit?.limit.limitAmount ?? 0);
  if (transactionType === TransactionType.WITHDRAW && withdrawableBalance < least) {
    return `You need at least ${shortText(least)} to withdraw`;
  }
  const word = spending.includes(transactionType) ? 'spend' : transactionType.toLowerCase();
  return `You've exceeded your ${word} limits`;
}

/** Nothing is left, or less than the smallest amount allowed. */
export function isAllLimitsExhausted({ effectiveMinLimit, effectiveMaxLimit }: EffectiveLimits): boolean {
  if (!effectiveMaxLimit) return false;
  const left = Number(effectiveMaxLimit.limit.remainingAmount);
  return left <= 0 || (!!effectiveMinLimit && left < Number(effectiveMinLimit.limit.limitAmount));
}

const isTierLimit = ({ limit }: EffectiveLimit) => limit.category === LimitsAndStats.Category.TIER_SPEND;

/** The button under the line, which leads to what would raise the limit. */
export function remedyTitle(maximum: EffectiveLimit | undefined): string | undefined {
  if (!maximum) return undefined;
  if (isTierLimit(maximum)) return 'Limited funding source';
  return maximum.limit.isCIPLimit ? 'Increase your limit' : undefined;
}

/** The screen behind that button. */
export function remedyRoute(limit?: EffectiveLimit) {
  if (!limit) return undefined;
  if (isTierLimit(limit)) return 'PaymentMethodsLimitedList';
  return limit.limit.isCIPLimit ? 'VerifyCIPEntry' : undefined;
}

/** What the info icon opens: a sheet of the line, or a screen. The identity check is not offered twice. */
export function explanationOf(limit: EffectiveLimit | undefined, hasRemedyButton: boolean) {
  if (limit?.type === LimitType.WITHDRAWABLE_BALANCE) return 'withdrawableBalance';
  const route = remedyRoute(limit);
  return !route || (route === 'VerifyCIPEntry' && hasRemedyButton) ? 'availableToSpend' : route;
}
