import { useSelector } from 'react-redux';
import {
  PaymentMethodType,
  TransactionType,
  TransactionTypeErrors,
  TransactionValidationEntry,
} from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import { type AvailableTransactionType, availableTransactionTypes } from '@/store/records/funding';
import type { StoreState } from '@/store/store';
import { type TransactionValidationError, validations } from './transactionValidations';
import { useFundingSources } from './useFundingSources';
import { useSelectedFundingSource } from './useSelectedFundingSource';

export interface FundedTransaction {
  transactionType: TransactionType;
  allowedPaymentMethodTypes: readonly PaymentMethodType[];
  orderAmount?: Decimal;
  /** Per cent that the offer earns at best, and that of a voucher in use. */
  maxPercentageRate?: Decimal | null;
  cashbackVoucherRewardValue?: number | null;
  rateService?: boolean;
}

/** Under which the choice is kept. What is bought in any other way is paid like a gift card. */
export const selectionTypeOf = (type: TransactionType): AvailableTransactionType =>
  availableTransactionTypes.find((each) => each === type) ?? TransactionType.GIFT_CARD;

/** Always the same, so that nothing is drawn anew for it. */
const noProblems: TransactionValidationError[] = [];

/** All that a page says of what pays: the source in use, the options beside it, and what is wrong. */
export function useTransactionFunding({
  transactionType,
  allowedPaymentMethodTypes,
  orderAmount,
  maxPercentageRate,
  cashbackVoucherRewardValue,
  rateService = false,
}: FundedTransaction) {
  const selectionType = selectionTypeOf(transactionType);
  const selected = useSelectedFundingSource({
    transactionType: selectionType,
    allowVidazAvu: allowedPaymentMethodTypes.includes(PaymentMethodType.VIDAZAVU),
    orderAmount,
    maxPercentageRate,
    voucherPercentageRate: cashbackVoucherRewardValue ?? 0,
  });
  const { availableFundingSources, unavailableFundingSources } = useFundingSources({
    transactionType: selectionType,
    allowedPaymentMethodTypes,
    rateService,
  });
  const hasSources = useSelector(
    ({ payment }: StoreState) =>
      payment.achAccounts.length + payment.bankCards.length + payment.paypalAccounts.length > 0,
  );

  const isBalanceOnlyMethod = selected.allowVidazAvu && allowedPaymentMethodTypes.length === 1;
  function problemsAt(place: TransactionValidationEntry) {
    const found = selected.validationErrors.filter(({ validationLocation }) =>
      validationLocation.includes(place),
    );
    return found.length > 0 ? found : noProblems;
  }

  /** Whoever has sources is not told to add a first one, but that none of them will do. */
  function problemsBeforeConfirming(): TransactionValidationError[] {
    const problems = problemsAt(TransactionValidationEntry.PRE_CONFIRM);
    const type = TransactionTypeErrors.NO_VALID_ACCOUNTS;
    if (problems.length === 0 && isBalanceOnlyMethod) return problems;
    const withoutAdvice = problems.filter((problem) => problem.type !== TransactionTypeErrors.NO_ACCOUNTS);
    // Where the balance alone may pay, adding a source would not help.
    if (isBalanceOnlyMethod) return withoutAdvice;
    const noneIsValid = validations[transactionType]?.[type];
    const isNoneLeft = hasSources && availableFundingSources?.length === 0 && !selected.balanceOnly;
    if (!noneIsValid || !isNoneLeft) return problems;
    return [{ ...noneIsValid, type }, ...withoutAdvice];
  }

  return {
    ...selected,
    selectionType,
    /** Nothing else may pay, so there is no source to add. */
    isBalanceOnlyMethod,
    /** Dollars that the balance lacks where nothing else may pay. */
    missingBalance: isBalanceOnlyMethod && selected.applyBalance ? selected.chargeAmount : 0,
    availableFundingSources,
    unavailableFundingSources,
    problemsBeforeConfirming: problemsBeforeConfirming(),
    problemsOnConfirming: problemsAt(TransactionValidationEntry.CONFIRM),
  };
}

export type TransactionFunding = ReturnType<typeof useTransactionFunding>;
