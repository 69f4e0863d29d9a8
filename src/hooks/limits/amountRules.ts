import { InvalidTransactionAmountReason, LimitType, TransactionType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import { decimalText } from '@/utils/decimals';
import { addAmounts } from '@/utils/money';
import type { EffectiveLimit, EffectiveLimits } from './effectiveLimits';
import type { SpendingAndLimitation } from './useTrust';

const Reason = InvalidTransactionAmountReason;

/** As it was typed. "12." and "0." are amounts on the way, which a number would lose. */
export type EnteredAmount = Decimal | null | undefined;

export interface AmountValidationResponse {
  isValid: boolean;
  /** The member must pass the identity check before going on. */
  isDisabled: boolean;
  /** Three quarters of what may be spent without the identity check are reached. */
  isReachedSeventyFive: boolean;
  invalidReason?: InvalidTransactionAmountReason;
  /** The one that the amount violates. */
  limit?: EffectiveLimit;
  /** The text may stand as the amount on the screen. */
  isAmountEligibleForDisplay: boolean;
  isAmountExceedsMaxLimit: boolean;
  /** Further keys could still make the amount valid. */
  isFutureAmountPotentiallyWithinLimits: boolean;
}

/** What a member has spent, and may spend without the identity check. Without figures nothing is limited. */
type Figures = Partial<Pick<SpendingAndLimitation, 'spending' | 'no_cip'>>;

/** Day, month and lifetime, as far as the allowance of each is limited. */
function allowances({ spending, no_cip }: Figures) {
  const lifetime = spending?.this_lifetime ?? spending?.lifetime;
  return [
    { spent: spending?.this_day, allowance: no_cip?.daily },
    { spent: spending?.this_month, allowance: no_cip?.monthly },
    { spent: lifetime, allowance: no_cip?.lifetime },
  ].flatMap(({ spent, allowance }) =>
    spent == null || allowance == null || Number(allowance) === -1 ? [] : [{ spent, allowance }],
  );
}

/** What may still be spent without the identity check. Undefined when that is not limited. */
export function allowanceLeft(figures: Figures): number | undefined {
  const left = allowances(figures).map(({ spent, allowance }) => Math.max(0, addAmounts(allowance, -spent)));
  return left.length > 0 ? Math.min(...left) : undefined;
}

const isBeyondAllowance = (amount: number, figures: Figures) =>
  allowances(figures).some(({ spent, allowance }) => addAmounts(spent, amount) > allowance);

const isNearAllowance = (amount: number, figures: Figures) =>
  allowances(figures).some(({ spent, allowance }) => {
    const total = addAmounts(spent, amount);
    return total >= 0.75 * allowance && total <= allowance;
  });

const isMissing = (amount: EnteredAmount) => amount == null || amount === '';

const displayable: (string | undefined)[] = [
  undefined,
  Reason.VIOLATES_MIN_LIMIT,
  Reason.ZERO,
  Reason.ZERO_WITH_DOT,
  Reason.UNDEFINED,
];
const aboveMaximum: (string | undefined)[] = [Reason.VIOLATES_MAX_LIMIT, Reason.EXCEEDS_WITHDRAWABLE_BALANCE];

type Verdict = Pick<AmountValidationResponse, 'invalidReason' | 'limit'> & { isDisabled?: boolean };

/** Nothing, when the amount may be submitted. The minimum comes before zero: 0 against a minimum is too little. */
function judge(
  amount: EnteredAmount,
  transactionType: TransactionType,
  { effectiveMinLimit, effectiveMaxLimit }: EffectiveLimits,
  figures: Figures,
): Verdict | undefined {
  if (isMissing(amount)) return { invalidReason: Reason.UNDEFINED };
  const value = Number(amount);
  if (Number.isNaN(value)) return { invalidReason: Reason.NOT_A_NUMBER };

  const bound = (limit?: EffectiveLimit) => Number(limit?.limit.remainingAmount ?? Number.NaN);
  if (value < bound(effectiveMinLimit)) {
    return { invalidReason: Reason.VIOLATES_MIN_LIMIT, limit: effectiveMinLimit };
  }
  if (value > bound(effectiveMaxLimit)) {
    const isBalance = effectiveMaxLimit?.type === LimitType.WITHDRAWABLE_BALANCE;
    const invalidReason = isBalance ? Reason.EXCEEDS_WITHDRAWABLE_BALANCE : Reason.VIOLATES_MAX_LIMIT;
    return { invalidReason, limit: effectiveMaxLimit };
  }
  if (value === 0) {
    return { invalidReason: String(amount).includes('.') ? Reason.ZERO_WITH_DOT : Reason.ZERO };
  }
  if (transactionType === TransactionType.WITHDRAW || !isBeyondAllowance(value, figures)) return undefined;
  return {
    invalidReason: Reason.UNDEFINED,
    limit: { type: LimitType.MAX, limit: { remainingAmount: value, isCIPLimit: true } },
    isDisabled: true,
  };
}

/** More digits only raise an amount, and after the point they no longer raise its whole part. */
function canBecomeValid(amount: EnteredAmount, limit?: EffectiveLimit): boolean {
  if (!limit) return true;
  if (limit.type !== LimitType.MIN) return false;
  const text = String(amount);
  if (!text.includes('.')) return true;
  const minimum = decimalText(Number(limit.limit.remainingAmount));
  return Number.parseInt(text, 10) >= Number.parseInt(minimum, 10) && minimum.includes(text);
}

/** Whether an amount may be submitted, and if not, why and what a screen makes of it. */
export function checkAmount(
  amount: EnteredAmount,
  transactionType: TransactionType,
  limits: EffectiveLimits,
  /** Only of a member who has not passed the identity check. */
  figures: Figures = {},
): AmountValidationResponse {
  const verdict = judge(amount, transactionType, limits, figures);
  const invalidReason = verdict?.invalidReason;
  const isDisabled = verdict?.isDisabled ?? false;
  return {
    isValid: !verdict,
    isDisabled,
    isReachedSeventyFive: !isDisabled && isNearAllowance(Number(amount || 0), figures),
    ...(invalidReason && { invalidReason }),
    ...(verdict?.limit && { limit: verdict.limit }),
    isAmountEligibleForDisplay: displayable.includes(invalidReason),
    isAmountExceedsMaxLimit: aboveMaximum.includes(invalidReason),
    isFutureAmountPotentiallyWithinLimits: canBecomeValid(amount, verdict?.limit),
  };
}
