import { isDiamondReward, isPaidAsCash } from '@/components/wallet/transactionTexts';
import {
  PaymentMethodType,
  TransactionListType,
  VidazavuOptions,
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

const amountText = (amount: number, what: string) => (amount ? `${formatCurrency(amount)} ${what}` : '');

const fromBalance: readonly string[] = [PaymentMethodType.CASH_BALANCE, PaymentMethodType.VIDAZAVU];

/** Whether a transaction has put money into this balance, or taken some. */
function concerns(balance: 'cash' | 'giftCard', row: TransactionHistoryItem): boolean {
  const isCash = balance === 'cash';
  if (row.seatWithdrawList?.length) {
    const source = isCash ? VidazavuOptions.CASH_BALANCE : VidazavuOptions.GIFT_CARD_BALANCE;
    return row.seatWithdrawList.some(({ withdrawSource }) => withdrawSource === source);
  }
  if (isDiamondReward(row)) return !isCash;
  switch (row.transactionType) {
    case 'P2P':
      // Nothing moves before somebody agrees to what was asked of them.
      return isCash && !(row.transfer_type === 'REQUEST' && row.status === 'PENDING');
    case 'DEPOSIT':
    case 'NETWORK':
    case 'BONUS':
      return isPaidAsCash(row) ? isCash : !isCash && row.transactionType === 'DEPOSIT';
    default:
      // The balance paid, and nobody knows which one.
      return paymentMethodsOf(row).some((method) => fromBalance.includes(method));
  }
}

export const balanceConfigurations: Record<BalanceType, Configuration> = {
  [WalletModalType.GIFT_CARD_BALANCE]: {
    title: 'Gift Card Balance',
    balance: ({ availableGiftCardBalance }) => availableGiftCardBalance,
    pending: ({ pendingGiftCardBalance }) => amountText(pendingGiftCardBalance, 'pending'),
    transactionTypes: ['Purchases', 'Transfers'],
    listType: TransactionListType.WALLET,
    filterFunc: (row) => concerns('giftCard', row),
  },
  [WalletModalType.CASH_BALANCE]: {
    title: 'Cash Balance',
    balance: ({ availableCashBalance }) => availableCashBalance,
    pending: ({ pendingCashBalance }) => amountText(pendingCashBalance, 'in transit'),
    transactionTypes: ['Purchases', 'Bonuses', 'Transfers'],
    listType: TransactionListType.CASH_BALANCE,
    filterFunc: (row) => concerns('cash', row),
  },
  [WalletModalType.REWARD_BALANCE]: {
    title: 'Rewards Balance',
    balance: ({ availableRewardsBalance }) => availableRewardsBalance,
    transactionTypes: ['Purchases', 'Bonuses', 'Royalties'],
    listType: TransactionListType.REWARDS,
    filterFunc: (row) => !isPaidAsCash(row),
  },
};
