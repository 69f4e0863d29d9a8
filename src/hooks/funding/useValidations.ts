import { shallowEqual, useSelector } from 'react-redux';
import type { TransactionType } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { AvailableTransactionType } from '@/store/records/funding';
import { isIdentityInReview } from '@/store/records/member';
import type { BankBalance } from '@/store/slices/banking';
import type { StoreState } from '@/store/store';
import { findProblems } from './findProblems';
import { balanceAlone } from './fundingSourceKinds';
import type { TransactionValidationError } from './transactionValidations';

interface Funding {
  orderAmount: Decimal;
  /** The in-app balance pays all of it. */
  balanceOnly: boolean;
  /** What the bank says of the source in use. */
  balance?: BankBalance;
  /** What the in-app balance pays. Without it, all of the balance once the member applies it. */
  balanceApplied?: Decimal;
}

/** Checks what is to pay a transaction of this kind. */
export function useValidations(transactionType: TransactionType) {
  const { selection, backup, hasNoMethods } = useSelector(
    ({ payment }: StoreState) => ({
      selection: payment.fundingSources[transactionType as AvailableTransactionType],
      backup: payment.preferredPaymentMethods.backupPaymentMethod,
      // Nobody is told to add a first source before it is known that there is none.
      hasNoMethods: payment.walletLoaded && payment.bankCards.length + payment.achAccounts.length === 0,
    }),
    shallowEqual,
  );
  const verifyMembers = useSelector(({ banking }: StoreState) => banking.verifyMembers);
  const hasShownIdentity = useSelector(
    ({ user }: StoreState) => !!user.user.isKycVerified || isIdentityInReview(user.user),
  );
  const tier1Spent = useSelector(({ user }: StoreState) => user.user.totalTier1LimitSpent);
  const availableBalance = useSelector(({ wallet }: StoreState) => wallet.totalAvailableBalance);
  const remainingAllowance = useSelector(
    ({ limitsAndStats }: StoreState) =>
      limitsAndStats.limitsAndStats.userSpend?.userSpend?.values?.[0]?.remainingAmount,
  );

  function runValidations({
    orderAmount,
    balanceOnly,
    balance,
    balanceApplied,
  }: Funding): TransactionValidationError[] {
    return findProblems({
      transactionType,
      source: balanceOnly ? balanceAlone : (selection?.selectedFundingSource ?? null),
      orderAmount,
      balanceApplied: balanceApplied ?? (selection?.applyBalance ? availableBalance : 0),
      bankAmount: balance?.amount,
      brokenLogins: verifyMembers,
      backup,
      hasNoMethods,
      hasShownIdentity,
      remainingAllowance,
      tier1Spent,
    });
  }

  return { runValidations };
}
