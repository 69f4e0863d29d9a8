import {
  PaymentMethodType,
  type TransactionType,
  TransactionTypeErrors,
  TransactionTypesRequiringBackup,
} from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import { canBackUp, type Obstacle, type PaymentMethod } from '@/store/records/funding';
import { obstaclesTo } from './obstacles';
import { amountLeft, ownTierLeft } from './tierRules';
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
  /** The member has proven who they are, or waits to hear whether they have. */
  hasShownIdentity?: boolean;
  remainingAllowance?: Decimal | null;
  tier1Spent?: Decimal | null;
}

/** A backup that the backend chose by itself does not count: the member has to know of it. */
export const isValidBackup = (backup: PaymentMethod): boolean =>
  !!backup.id && !backup.system_created && canBackUp(backup);

const isStoppedBy =
  (...wanted: Obstacle[]) =>
  ({ source, orderAmount, balanceApplied, ...circumstances }: FundingFacts): boolean =>
    !!source &&
    obstaclesTo(source, { ...circumstances, chargeAmount: amountLeft(orderAmount, balanceApplied) }).some(
      (obstacle) => wanted.includes(obstacle),
    );

/** In the order in which they are told. */
const checks: [TransactionTypeErrors, (facts: FundingFacts) => boolean][] = [
  [TransactionTypeErrors.ACCOUNT_UNLINKED, isStoppedBy('LOGIN_EXPIRED', 'LOGIN_BROKEN')],
  [
    TransactionTypeErrors.BACKUP_REQUIRED,
    ({ source, transactionType, backup }) =>
      !!source?.backupPaymentMethodRequired &&
      TransactionTypesRequiringBackup.includes(transactionType) &&
      !isValidBackup(backup),
  ],
  [TransactionTypeErrors.EXPIRED_PAYMENT, isStoppedBy('CARD_EXPIRED')],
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
  [
    TransactionTypeErrors.IS_TIER_LIMITED,
    (facts) =>
      isStoppedBy('UNAVAILABLE', 'OVER_LIMIT')(facts) &&
      // With its limit just used up a source is offered no more, but stops nothing that it was picked for.
      !(facts.source?.limitedTierLevel === 2 && ownTierLeft(facts.source) === 0),
  ],
];

/** What is wrong with the funding of a transaction. Nothing for kinds of transaction that are not checked. */
export function findProblems(facts: FundingFacts): TransactionValidationError[] {
  const table = validations[facts.transactionType];
  return checks.flatMap(([type, holds]) => {
    const entry = table?.[type];
    if (!entry || !holds(facts)) return [];
    // Nobody is sent to a check that they have been through.
    const isNeedless = facts.hasShownIdentity && entry.buttonLocation === 'MaximizeYourExperience';
    return [{ ...entry, ...(isNeedless && { button: undefined, buttonLocation: undefined }), type }];
  });
}
