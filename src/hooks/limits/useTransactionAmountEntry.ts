import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TransactionType } from '@/constants/appEnums';
import { haptics } from '@/platform/haptics';
import { amountToShow, isEntryRefused, longestAmount } from './amountEntry';
import { useTransactionValidator } from './useTransactionValidator';

/** The last entry of the keypad, whatever the screen made of it. */
export interface AmountEntry {
  amount: string;
  isBackspacePressed: boolean;
}

const nothingEntered: AmountEntry = { amount: '0', isBackspacePressed: false };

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
  const [enteredAmount, setEnteredAmount] = useState(nothingEntered);
  const [transactionAmount, setTransactionAmount] = useState(initialAmount);
  const [disabled, setDisabled] = useState(false);
  // A second key may come before the first one is drawn.
  const lastAmount = useRef(nothingEntered.amount);

  function adopt(amount: string) {
    const answer = checkTransactionAmountValid(amount);
    const shown = amountToShow(amount, answer, effectiveMaxLimit);
    if (shown === undefined) return answer;
    setTransactionAmount(shown);
    return { ...answer, isDisabled: checkTransactionAmountValid(shown).isDisabled };
  }

  function onEnteredAmount(amount: string, isBackspacePressed: boolean) {
    const previousAmount = lastAmount.current;
    lastAmount.current = amount;
    setEnteredAmount({ amount, isBackspacePressed });

    const answer = adopt(amount);
    setDisabled(answer.isDisabled);
    if (answer.isDisabled || isEntryRefused(answer, { isBackspacePressed, previousAmount })) {
      haptics.heavyImpact();
      shakeRef?.current?.shake();
    } else if (answer.isValid) {
      haptics.selection();
      onValidAmount?.(amount);
    }
    return { isValid: answer.isValid };
  }

  /** Limits that arrive late also hold for what was typed before them. */
  useEffect(() => {
    if (adopt(transactionAmount).isValid) onValidAmount?.(transactionAmount);
  }, [
    effectiveMinLimit?.limit.limitType,
    effectiveMinLimit?.limit.remainingAmount,
    effectiveMaxLimit?.limit.limitType,
    effectiveMaxLimit?.limit.remainingAmount,
  ]);

  function resetAmounts() {
    lastAmount.current = nothingEntered.amount;
    setEnteredAmount({ ...nothingEntered });
    setTransactionAmount(nothingEntered.amount);
  }

  return {
    enteredAmount,
    transactionAmount,
    disabled,
    onEnteredAmount,
    resetAmounts,
    getMaxNumpadCharacters: () => longestAmount(effectiveMaxLimit),
    effectiveLimits,
    checkTransactionAmountValid,
  };
}
