import {
  PaymentMethodType,
  type TransactionType,
  TransactionTypeErrors,
  TransactionTypesRequiringBackup,
} from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import { amountLeft, exceedsTier1, TIER_LIMIT, tierSpent } from './tierRules';
import { type TransactionValidationError, validations } from './transactionValidations';

/** All that decides whether the funding of a transaction can stop it. */
export interface FundingFacts {
  transactionType: TransactionType;
  /** What pays: a source, the balance alone, or nothing yet. */
  source: PaymentMethod | null;
  orderAmount: Decimal;
  /** The part that the in-app balance pays. */
  balanceApplied: Decimal;
  /** What the bank says lies on the source. */
  bankAmount?: number;
  /** Logins at banks that the member must renew. */
  brokenLogins: readonly { bankInstitutionAuthId: string }[];
  backup: PaymentMethod;
  /** Loaded, and without a card or a bank. */
  hasNoMethods: boolean;
  remainingAllowance?: Decimal | null;
  tier1Spent?: Decimal | null;
}

/** A backup that the backend chose by itself does not count: the member has to know of it. */
export const isChosenBackup = ({ id, system_created }: PaymentMethod): boolean => !!id && !system_created;

function isTierLimited({ source, orderAmount, balanceApplied, tier1Spent }: FundingFacts): boolean {
  switch (source?.limitedTierLevel) {
    case 0:
      return true;
    case 1:
      return exceedsTier1(tier1Spent, amountLeft(orderAmount, balanceApplied));
    case 2:
      return tierSpent(source) > TIER_LIMIT;
    default:
      return false;
  }
}

/** In the order in which they are told. */
const checks: [TransactionTypeErrors, (facts: FundingFacts) => boolean][] = [
  [
    TransactionTypeErrors.ACCOUNT_UNLINKED,
    ({ source, brokenLogins }) =>
      source?.payment_method_type === PaymentMethodType.BANK_ACCOUNT &&
      brokenLogins.some(
        ({ bankInstitutionAuthId }) => bankInstitutionAuthId === source.bankInstitutionAuthId,
      ),
  ],
  [
    TransactionTypeErrors.BACKUP_REQUIRED,
    ({ source, transactionType, backup }) =>
      !!source?.backupPaymentMethodRequired &&
      TransactionTypesRequiringBackup.includes(transactionType) &&
      !isChosenBackup(backup),
  ],
  [TransactionTypeErrors.EXPIRED_PAYMENT, ({ source }) => source?.cardStatus === 'EXPIRED'],
  [TransactionTypeErrors.NO_ACCOUNTS, ({ source, hasNoMethods }) => hasNoMethods && !source],
  [
    TransactionTypeErrors.INSUFFICIENT_FUNDS,
    ({ source, bankAmount, orderAmount, balanceApplied }) =>
      source?.payment_method_type === PaymentMethodType.BANK_ACCOUNT &&
      !!source.bankInstitutionAuthId &&
      // Banks send 0 when they do not tell.
      !!bankAmount &&
      bankAmount < amountLeft(orderAmount, balanceApplied),
  ],
  [
    TransactionTypeErrors.VIOLATES_MAX_LIMIT,
    ({ orderAmount, remainingAllowance }) =>
      remainingAllowance != null && Number(orderAmount) > Number(remainingAllowance),
  ],
  [TransactionTypeErrors.IS_TIER_LIMITED, isTierLimited],
];

/** What is wrong with the funding of a transaction. Nothing for kinds of transaction that are not checked. */
export function findProblems(facts: FundingFacts): TransactionValidationError[] {
  const table = validations[facts.transactionType];
  return checks.flatMap(([type, holds]) => {
    const entry = table?.[type];
    return entry && holds(facts) ? [{ ...entry, type }] : [];
  });
}
