import { useSelector } from 'react-redux';
import { PaymentMethodType, TransactionType, TransactionTypesRequiringBackup } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { AvailableTransactionType, FundingSourceOption } from '@/store/records/funding';
import type { StoreState } from '@/store/store';
import { addAmounts, percentOf, roundToCents } from '@/utils/money';
import { VOUCHER_CAP_AMOUNT } from '../merchants/earnFigures';
import { getRateReductionAndSettlementDelay } from './dynamicRates';
import { isValidBackup } from './findProblems';
import { balanceAlone } from './fundingSourceKinds';
import { amountLeft } from './tierRules';
import { useValidations } from './useValidations';

interface Transaction {
  transactionType: TransactionType;
  /** The in-app balance may pay. */
  allowVidazAvu?: boolean;
  orderAmount?: Decimal;
  /** Per cent that the offer earns at best. */
  maxPercentageRate?: Decimal | null;
  /** Per cent of a voucher that applies. */
  voucherPercentageRate?: number;
}

/** Dollars a day from which on a payment needs a backup. */
const DAILY_SPEND_LIMIT = 1000;

/** A half-typed amount such as "." is nothing yet; without any the figures are no numbers. */
const orderIn = (amount: Decimal | undefined) =>
  typeof amount === 'string' ? Number(amount) || 0 : Number(amount);

/**
 * What pays for a transaction, what it is charged and what the member earns by it. A page asks once, and hands the answer to
 * whatever else needs it.
 */
export function useSelectedFundingSource({
  transactionType,
  allowVidazAvu = false,
  orderAmount,
  maxPercentageRate,
  voucherPercentageRate = 0,
}: Transaction) {
  const selection = useSelector(
    ({ payment }: StoreState) => payment.fundingSources[transactionType as AvailableTransactionType],
  );
  const rates = useSelector(({ payment }: StoreState) => payment.feePercentages[transactionType]);
  const backupPaymentMethod = useSelector(
    ({ payment }: StoreState) => payment.preferredPaymentMethods.backupPaymentMethod,
  );
  const dailySpent = useSelector(({ payment }: StoreState) => payment.limits.dailySpent);
  const availableBalance = useSelector(({ wallet }: StoreState) => Number(wallet.totalAvailableBalance));
  const isBalanceKnown = useSelector(({ wallet }: StoreState) => wallet.isKnown);
  const bankBalances = useSelector(({ banking }: StoreState) => banking.bankBalances);
  const { runValidations } = useValidations(transactionType);

  const isBalanceBlocked = useSelector(({ payment }: StoreState) =>
    payment.blockedPaymentTypes.includes(PaymentMethodType.VIDAZAVU),
  );
  const mayBalancePay = allowVidazAvu && !isBalanceBlocked;

  const order = orderIn(orderAmount);
  const selectedFundingSource = selection?.selectedFundingSource ?? null;
  // The last purchase may have spent it all. An empty balance is no second source.
  const isBalanceSpent = isBalanceKnown && availableBalance <= 0;
  const applyBalance = mayBalancePay && !isBalanceSpent && !!selection?.applyBalance;
  // A virtual card is charged later, so it always needs a source behind it.
  const balanceOnly =
    applyBalance && order <= availableBalance && transactionType !== TransactionType.VIRTUAL_CARD;
  const fundingSourceInUse: FundingSourceOption | null = balanceOnly ? balanceAlone : selectedFundingSource;
  const balanceApplied = applyBalance ? availableBalance : 0;

  const bankAccountId = fundingSourceInUse?.bankAccountId;
  const balance = bankAccountId
    ? bankBalances.find(({ bank_account_id }) => bank_account_id === bankAccountId)
    : undefined;

  const row =
    fundingSourceInUse && rates ? getRateReductionAndSettlementDelay(fundingSourceInUse, rates) : undefined;
  const feePercentage = Number(row?.fee_percent ?? 0);
  const calculatedRate = addAmounts(Number(maxPercentageRate ?? 0), -feePercentage);

  function getExtraAmount(amount: Decimal): number {
    const voucher = Math.min(VOUCHER_CAP_AMOUNT, percentOf(amount, voucherPercentageRate));
    const extra = addAmounts(percentOf(amount, calculatedRate), voucher);
    // A fee is what is charged beyond the deposit, in whole cents.
    return transactionType === TransactionType.DEPOSIT ? roundToCents(extra) : extra;
  }
  const extraAmount = getExtraAmount(order);
  const chargeAmount =
    transactionType === TransactionType.DEPOSIT
      ? addAmounts(order, -extraAmount)
      : amountLeft(order, balanceApplied);

  const dailySpendLimitExceeded = addAmounts(Number(dailySpent), order) >= DAILY_SPEND_LIMIT;
  const backupPaymentMethodRequired = fundingSourceInUse?.backupPaymentMethodRequired;

  return {
    selectedFundingSource,
    selectedBackupFundingSource: selection?.selectedBackupFundingSource,
    /** The balance may pay: both this transaction and the member allow it. */
    allowVidazAvu: mayBalancePay,
    applyBalance,
    balanceOnly,
    fundingSourceInUse,
    isFundingSourceValid: balanceOnly || !!selectedFundingSource,
    availableBalance,
    balance,
    feePercentage,
    settlementDelayDays: row?.settlement_delay_days ?? 0,
    calculatedRate,
    getExtraAmount,
    extraAmount,
    chargeAmount,
    dailySpendLimitExceeded,
    transactionRequiresBackup:
      TransactionTypesRequiringBackup.includes(transactionType) &&
      (!!backupPaymentMethodRequired || dailySpendLimitExceeded),
    isBackupValid: !backupPaymentMethodRequired || isValidBackup(backupPaymentMethod),
    backupPaymentMethod,
    hasBackupPayment: !!backupPaymentMethod.bankCardId,
    defaultBackupPaymentSet: backupPaymentMethod.system_created,
    backupPaymentMethodRequired,
    authChargeBackupPaymentMethod: selectedFundingSource?.authChargeBackupPaymentMethod,
    allPaymentMethodsUsed: selectedFundingSource && !balanceOnly ? [selectedFundingSource] : [],
    validationErrors: runValidations({ orderAmount: order, balanceOnly, balance, balanceApplied }),
  };
}

export type SelectedFunding = ReturnType<typeof useSelectedFundingSource>;
