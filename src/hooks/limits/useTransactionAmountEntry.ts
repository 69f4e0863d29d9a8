import { type RefObject, useEffect } from 'react';
import type { TransactionType } from '@/constants/appEnums';
import { haptics } from '@/platform/haptics';
import { amountToShow, isEntryRefused, longestAmount } from './amountEntry';
import { nothingEntered, useTyping } from './typedAmount';
import { useTransactionValidator } from './useTransactionValidator';

/**
 * Stands between an amount screen's keypad and its amount: a refused key is felt and seen, and no amount above the
 * maximum is ever shown. Amounts are text, as typed.
 */
export function useTransactionAmountEntry(
  transactionType: TransactionType,
  shakeRef?: RefObject<{ shake: () => void } | null>,
  onValidAmount?: (amount: string) => void,
  initialAmount = '0',
  bankBalanceCap: number | null = null,
) {
  const { checkTransactionAmountValid, effectiveLimits } = useTransactionValidator(
    transactionType,
    bankBalanceCap,
  );
  const { effectiveMinLimit, effectiveMaxLimit } = effectiveLimits;
  const { typed, held, change, isAhead, catchUp } = useTyping(initialAmount);

  /** What the screen makes of an entry. One that cannot be shown leaves the amount as it is. */
  function judge(entry: string) {
    const answer = checkTransactionAmountValid(entry);
    const shown = amountToShow(entry, answer, effectiveMaxLimit);
    const { isDisabled } = shown === undefined ? answer : checkTransactionAmountValid(shown);
    return { answer: { ...answer, isDisabled }, amount: shown ?? typed.latest().amount };
  }

  function enter(entry: string, isBackspacePressed: boolean, isTyped: boolean) {
    // Not what the page holds: a second key may come before the first one is drawn.
    const previousAmount = typed.latest().entered.amount;
    const { answer, amount } = judge(entry);
    change({ entered: { amount: entry, isBackspacePressed }, amount, isTyped, disabled: answer.isDisabled });
    if (answer.isDisabled || isEntryRefused(answer, { isBackspacePressed, previousAmount })) {
      haptics.heavyImpact();
      shakeRef?.current?.shake();
    } else if (answer.isValid) {
      haptics.selection();
      onValidAmount?.(entry);
    }
    return { isValid: answer.isValid };
  }

  /** Limits that arrive late also hold for what was typed before them. */
  useEffect(() => {
    const shown = typed.latest().amount;
    const { answer, amount } = judge(shown);
    if (amount !== shown) change({ amount });
    if (answer.isValid) onValidAmount?.(shown);
  }, [
    effectiveMinLimit?.limit.limitType,
    effectiveMinLimit?.limit.remainingAmount,
    effectiveMaxLimit?.limit.limitType,
    effectiveMaxLimit?.limit.remainingAmount,
  ]);

  return {
    enteredAmount: held.entered,
    transactionAmount: held.amount,
    disabled: held.disabled,
    /** For a keypad. */
    onEnteredAmount: (entry: string, isBackspacePressed: boolean) => enter(entry, isBackspacePressed, true),
    /** For an amount that is chosen whole. */
    pickAmount: (amount: string) => enter(amount, false, false),
    resetAmounts: () => change({ entered: { ...nothingEntered }, amount: nothingEntered.amount }),
    getMaxNumpadCharacters: () => longestAmount(effectiveMaxLimit),
    effectiveLimits,
    checkTransactionAmountValid,
    /** For whoever shows the digits, and for the button that leads on. */
    typed,
    isAhead,
    catchUp,
  };
}
