import {
  chargebackLine,
  fullName,
  isChargeback,
  isDiamondReward,
  withdrawnTo,
} from '@/components/wallet/transactionTexts';
import { BonusType } from '@/constants/appEnums';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { truncateDecimals } from '@/utils/money';

const cardKinds: readonly string[] = ['GIFT_CARD', 'VIRTUAL_CARD', 'MULTI_USE_VIRTUAL_CARD_RESERVATION'];

export const isCardPurchase = ({ type }: TransactionHistoryItem) => cardKinds.includes(type ?? '');

export const transactionDetailTitles: Record<string, string | undefined> = {
  GIFT_CARD: 'Gift Card',
  VIRTUAL_CARD: 'Virtual card',
  MULTI_USE_VIRTUAL_CARD_RESERVATION: 'Virtual Card',
  BONUS: 'Bonus',
  [BonusType.CHALLENGE]: 'Bonus',
  [BonusType.INVITE]: 'Invite Bonus',
  [BonusType.PARTY]: 'Party Bonus',
  DEPOSIT: 'Deposit',
  WITHDRAW: 'Withdrawal',
  ROYALTY: 'Royalty',
  NETWORK: 'Earnings',
  REFUND: 'Refund',
};

export function detailTitle(row: TransactionHistoryItem): string {
  const { type, transactionType, depositType, cashBalanceDepositType } = row;
  if (isDiamondReward(row)) return 'Diamond bonus';
  if (transactionType === 'DEPOSIT' && cashBalanceDepositType !== 'CASH_BALANCE') return 'Prepayment';
  if (isChargeback(row)) return 'Chargeback';
  const key = isCardPurchase(row) ? type : transactionType;
  return transactionDetailTitles[key ?? ''] ?? transactionDetailTitles[depositType ?? ''] ?? '';
}

function royaltyLine({ isPrivate, inviteType, purchaser }: TransactionHistoryItem): string {
  if (!isPrivate) return fullName(purchaser) && `from ${fullName(purchaser)}'s purchase`;
  if (inviteType === 'Direct') return 'Earned with a friend';
  return inviteType === 'Indirect' ? 'Earned with a friend of a friend' : "from a private user's purchase";
}

/** What a royalty came to before it was adjusted. */
export const formerRoyalty = ({ amount, earnedAmount }: TransactionHistoryItem) =>
  amount != null && Number(amount) !== Number(earnedAmount ?? 0) ? Number(amount) : undefined;

/** Every line says only what is known. */
const joined = (link: string, name: string) => name && `${link} ${name}`;

/** The line under the title: with whom or what it happened. */
export function detailLine(row: TransactionHistoryItem): string {
  const { storeName, depositType, transactionType } = row;
  if (isDiamondReward(row)) return 'for reaching Diamond status';
  if (depositType === BonusType.CHALLENGE) return `for completing ${storeName ?? ''}`;
  if (depositType === BonusType.INVITE) {
    const invitee = fullName({ firstName: row.inviteeFirstName, lastName: row.inviteeLastName });
    return joined('for inviting', invitee);
  }
  switch (transactionType) {
    case 'BONUS':
      return joined('from the', storeName ?? '');
    case 'DEPOSIT':
      return row.cashBalanceDepositType === 'CASH_BALANCE' ? 'to Cash Balance' : 'to Gift Card Balance';
    case 'WITHDRAW':
      return isChargeback(row) ? chargebackLine : joined('to', withdrawnTo(row));
    case 'ROYALTY':
      return royaltyLine(row);
    case 'NETWORK':
      return joined(' From', row.isPrivate ? '@private' : fullName(row.owner));
    default:
      return storeName ?? '';
  }
}

/** How much of a purchase came back, in per cent cut to two decimals. As doubles 2.2 would be a little less, and lose a hundredth. */
export function cashbackPercent({ earnedAmount, purchaseAmount }: TransactionHistoryItem): string {
  const rate = Number(purchaseAmount) ? (Number(earnedAmount ?? 0) / Number(purchaseAmount)) * 100 : 0;
  return `${Number(truncateDecimals(rate.toFixed(6)))}%`;
}

/**
 * A purchase comes from a merchant's own history with fewer fields, and anything may come half-filled: what is missing
 * is taken from what there is.
 */
export function completed(row: Partial<TransactionHistoryItem> & { transactionDate?: string | null } = {}) {
  return {
    ...row,
    transactionType: row.transactionType ?? 'PURCHASE',
    transactionId: row.transactionId ?? row.purchaseId ?? '',
    storeName: row.storeName ?? row.merchant?.name,
    dateTime: row.dateTime ?? row.transactionDate,
    isPrivate: row.isPrivate ?? false,
  } satisfies TransactionHistoryItem;
}

/** Whoever reads on finds more of the same: where, or with whom. */
export function recentLine(row: TransactionHistoryItem): string {
  switch (row.transactionType) {
    case 'INVITE_BONUS':
      return joined('with', fullName({ firstName: row.inviteeFirstName, lastName: row.inviteeLastName }));
    case 'ROYALTY':
      return joined('with', fullName(row.purchaser));
    case 'WITHDRAW':
      return isChargeback(row) ? chargebackLine : joined('to', withdrawnTo(row));
    case 'NETWORK':
      return joined('with', fullName(row.owner));
    default:
      return joined('at', row.merchant?.name || (row.storeName ?? ''));
  }
}
