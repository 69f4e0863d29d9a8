/*
 * A table that gives each balance its title, its figure, the kinds of transactions to ask for and,
 * where needed, a text for pending money and a rule for the rows that belong to it. The functions
 * work on the figures or the row handed to them and keep no state.
 */
import { isDiamondReward } from '@/components/wallet/transactionTexts';
import {
  PaymentMethodType,
  TransactionListType,
  TransactionType,
  WalletModalType,
} from '@/constants/appEnums';
import { paymentMethodsOf } from '@/hooks/funding/historyTitles';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import type { TransactionKind } from '@/hooks/wallet/useMonthlyTransactions';
import { formatCurrency } from '@/utils/money';

interface Figures {
  availableGiftCardBalance: number;
  pendingGiftCardBalance: number;
  availableCashBalance: number;
  pendingCashBalance: number;
  availableRewardsBalance: number;
}

interface Configuration {
  title: string;
  balance: (figures: Figures) => number;
  /** What is not there yet. */
  pending?: (figures: Figures) => string;
  transactionTypes: readonly TransactionKind[];
  listType: TransactionListType;
  /** Which of the member's transactions concern this balance. All without it. */
  filterFunc?: (row: TransactionHistoryItem) => boolean;
}

export type BalanceType = 'GIFT_CARD_BALANCE' | 'CASH_BALANCE' | 'REWARD_BALANCE';

/**
 * Zero gives an empty text, so nobody reads of a pending amount that does not exist.
 */
const amountText = (amount: number, what: string) => (amount ? `${formatCurrency(amount)} ${what}` : '');

/**
 * Widened to strings so that `includes` accepts any method a row may name.
 */
const fromBalance: readonly string[] = [PaymentMethodType.CASH_BALANCE, PaymentMethodType.VIDAZAVU];

export const balanceConfigurations: Record<BalanceType, Configuration> = {
  [WalletModalType.GIFT_CARD_BALANCE]: {
    title: 'Gift Card Balance',
    balance: ({ availableGiftCardBalance }) => availableGiftCardBalance,
    pending: ({ pendingGiftCardBalance }) => amountText(pendingGiftCardBalance, 'pending'),
    transactionTypes: ['Purchases', 'Transfers'],
    listType: TransactionListType.WALLET,
    // A gift card belongs here however it was paid, even by a bank card alone.
    filterFunc: (row) => row.type === TransactionType.GIFT_CARD || isDiamondReward(row),
  },
  [WalletModalType.CASH_BALANCE]: {
    title: 'Cash Balance',
    balance: ({ availableCashBalance }) => availableCashBalance,
    pending: ({ pendingCashBalance }) => amountText(pendingCashBalance, 'in transit'),
    transactionTypes: ['Purchases', 'Bonuses', 'Transfers'],
    listType: TransactionListType.CASH_BALANCE,
    // One matching method is enough: a purchase paid by BANK_CARD and VIDAZAVU counts. The Diamond
    // reward is ruled out first, since it can name VIDAZAVU as well and would otherwise stand
    // under two balances.
    filterFunc: (row) =>
      !isDiamondReward(row) && paymentMethodsOf(row).some((method) => fromBalance.includes(method)),
  },
  [WalletModalType.REWARD_BALANCE]: {
    title: 'Rewards Balance',
    balance: ({ availableRewardsBalance }) => availableRewardsBalance,
    transactionTypes: ['Purchases', 'Bonuses', 'Royalties'],
    listType: TransactionListType.REWARDS,
  },
};
