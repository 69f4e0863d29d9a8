import { InvalidTransactionAmountReason } from '@/constants/appEnums';
import { cutDecimals, decimalText } from '@/utils/decimals';
import type { AmountValidationResponse } from './amountRules';
import type { EffectiveLimit } from './effectiveLimits';

/** The maximum in dollars while none is known. */
export const DEFAULT_MAX_LIMIT_REMAINING_AMOUNT = 9999.99;

/** Cut, never rounded up: a rounded maximum would be above itself. */
function maximumText({ limit }: EffectiveLimit): string {
  const text = decimalText(Math.max(0, Number(limit.remainingAmount)));
  return text.includes('.') ? cutDecimals(text, 2, 'zero') : text;
}

/** What the screen shows after an entry: the entry, or the maximum that it went beyond. Otherwise what it showed. */
export function amountToShow(
  entered: string,
  answer: AmountValidationResponse,
  effectiveMaxLimit?: EffectiveLimit,
): string | undefined {
  if (answer.isAmountExceedsMaxLimit && effectiveMaxLimit) return maximumText(effectiveMaxLimit);
  return answer.isAmountEligibleForDisplay ? entered : undefined;
}

/** Emptying the amount is no mistake, but a further deletion is. */
export function isEntryRefused(
  answer: AmountValidationResponse,
  { isBackspacePressed, previousAmount }: { isBackspacePressed: boolean; previousAmount: string },
): boolean {
  if (answer.isValid) return false;
  const isHopeless =
    !answer.isFutureAmountPotentiallyWithinLimits ||
    answer.invalidReason === InvalidTransactionAmountReason.ZERO;
  return isHopeless && (!isBackspacePressed || previousAmount === '0');
}

/** The most that may be entered, in dollars. */
export const highestAmount = (effectiveMaxLimit?: EffectiveLimit): number =>
  Number(effectiveMaxLimit?.limit.remainingAmount ?? DEFAULT_MAX_LIMIT_REMAINING_AMOUNT);

/** The characters that a maximum has when it is written to the cent. */
export function charactersOf(maximum: number): number {
  if (!Number.isFinite(maximum)) return String(maximum).length + 3;
  return cutDecimals(decimalText(maximum), 2, 'zero').length;
}

export const longestAmount = (effectiveMaxLimit?: EffectiveLimit): number =>
  charactersOf(highestAmount(effectiveMaxLimit));
