/*
 * Holds the amount being typed for a card and works out whether the member can go on with it. The
 * order of the hooks follows the data: the offer's rules shape the funding source, its bank gives
 * the balance that goes into the entry, and the amount from the entry goes on to the limits and
 * the validator. The result is grouped into props for the display and the keypad, which share one
 * typed value.
 */
import { useEffect, useRef } from 'react';
import type { TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import { TransactionType } from '@/constants/appEnums';
import { refreshUserData } from '@/hooks/banks/bankData';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { useTransactionValidator } from '@/hooks/limits/useTransactionValidator';
import { getOfferDenominationsAndPaymentMethod } from '@/hooks/virtualCards/cardOffer';
import { useCardBank } from '@/hooks/virtualCards/useCardPages';
import type { Decimal } from '@/store/records/amounts';
import type { Merchant } from '@/store/records/merchants';
import { decimalText } from '@/utils/decimals';

const { VIRTUAL_CARD } = TransactionType;

/** The limit that is being typed for a one-time card: held to the member's limits, the offer's, and what the bank holds. */
export function useCardAmount(merchant: Merchant | null, initialAmount: Decimal | null | undefined) {
  const ref = useRef<TransactionAmountHandle>(null);
  const { allowVidazAvu, allowedPaymentMethods, offerDenominations } =
    getOfferDenominationsAndPaymentMethod(merchant);
  const funding = useSelectedFundingSource({ transactionType: VIRTUAL_CARD, allowVidazAvu });
  // With `||` an amount of 0 becomes null, just like a missing bank, and
  // `display.selectedBankAccount` is then undefined.
  const balance = useCardBank(funding.selectedFundingSource)?.amount || null;

  // Each digit of "50.00" would have to be deleted, also those that nobody can type here.
  const initial = decimalText(Number(initialAmount ?? 0));
  // The ref given to the entry is the one handed out in `display`, which ties the entry to the
  // component that shows the amount. A missing initial amount counts as 0.
  const entry = useTransactionAmountEntry(VIRTUAL_CARD, ref, undefined, initial, balance);
  const { transactionAmount, enteredAmount, disabled, typed } = entry;
  const { checkTransactionAmountValid } = useTransactionValidator(VIRTUAL_CARD);
  const limits = useLimitsAndStats(
    VIRTUAL_CARD,
    allowVidazAvu,
    transactionAmount,
    merchant,
    offerDenominations,
  );
  // Runs once, on mount. The reset goes before the load, since in the other order it could undo
  // what the load had begun. Neither load is awaited, so the page renders meanwhile.
  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
    void refreshUserData();
  }, []);

  // `canGoOn` needs loaded limits, a source with a bank account id and a valid amount, all at
  // once. It turns false again while the limits are being reloaded.
  return {
    /** For `useWayOn`. */
    entry,
    amount: transactionAmount,
    allowedPaymentMethods,
    funding,
    /** More than may be spent before the identity check. */
    isBeyondCheck: disabled,
    canGoOn:
      limits.isLoadedLimitsAndStats &&
      !limits.isLoadingLimitsAndStats &&
      !!funding.selectedFundingSource?.bankAccountId &&
      checkTransactionAmountValid(transactionAmount).isValid,
    /** For `TransactionAmount`, and for the `AmountKeys` below it. */
    display: {
      ref,
      transactionType: VIRTUAL_CARD,
      displayedAmount: transactionAmount,
      enteredAmount,
      typed,
      isDisabled: disabled,
      selectedBankAccount: balance
        ? { limitAmount: balance, remainingAmount: balance, limitType: 'BANK_ACCOUNT' }
        : undefined,
    },
    keypad: {
      noDecimalPlace: true,
      typed,
      maxCharacters: entry.getMaxNumpadCharacters(),
      onPress: entry.onEnteredAmount,
    },
  };
}
