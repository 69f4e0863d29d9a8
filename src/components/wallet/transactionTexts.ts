import { BonusType, RewardStatusMilestoneRewardReason } from '@/constants/appEnums';
import { getPaymentMethodSubTitleFromTransaction } from '@/hooks/funding/historyTitles';
import type { HistoryMember, TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { colors } from '@/theme/colors';
import { bankCardProcessorEnumToName } from '@/utils/cardNetworks';
import { toTitleCase } from '@/utils/text';

const { red_100 } = colors.quarla.gradient;
const { orange_100, green_100 } = colors;

const statuses: Record<string, { label: string; color: string } | undefined> = {
  CANCELLED: { label: 'Cancelled', color: red_100 },
  DECLINED: { label: 'Declined', color: red_100 },
  EXPIRED: { label: 'Expired', color: red_100 },
  FAILED: { label: 'Failed', color: red_100 },
  PROCESSING: { label: 'Processing', color: orange_100 },
  PENDING: { label: 'Pending', color: orange_100 },
  READY: { label: 'Unclaimed', color: green_100 },
  REFUNDED: { label: 'Refunded', color: green_100 },
};

/** What is worth saying of a status: a transaction that went as it should has no label. */
export function getTransactionStatus(status?: string | null, availabilityType?: string | null) {
  if (status === 'AVAILABLE' && availabilityType === 'INSTANT') return { label: 'Instant', color: green_100 };
  return statuses[status ?? ''];
}

/** These bonuses are for setting up the account. */
export const shouldIncludeAcctSetupBonus = (depositType?: string | null) =>
  depositType === BonusType.CHALLENGE || depositType === '$5 Quickstart';

export const isDiamondReward = ({ reason }: Pick<TransactionHistoryItem, 'reason'>) =>
  reason === RewardStatusMilestoneRewardReason.DIAMOND_REWARD;

export const fullName = (member: HistoryMember | null | undefined) =>
  `${member?.firstName ?? ''} ${member?.lastName ?? ''}`.trim();

/** Banks shout. What has small letters is spelled as its owner spells it: "PayPal". */
const asName = (text: string) =>
  text.replace(/\S+/g, (word) =>
    /[a-z]/.test(word) ? word.charAt(0).toUpperCase() + word.slice(1) : toTitleCase(word),
  );

/** Where a withdrawal went. */
export const withdrawnTo = ({ storeName, withdrawMethod }: TransactionHistoryItem) =>
  storeName ? asName(storeName) : (bankCardProcessorEnumToName[withdrawMethod ?? ''] ?? '');

function transferTitle(row: TransactionHistoryItem, isInitiator: boolean): string {
  const sender = fullName({ firstName: row.sender_first_name, lastName: row.sender_last_name });
  const receiver = fullName({ firstName: row.receiver_first_name, lastName: row.receiver_last_name });
  if (row.transfer_type === 'REQUEST')
    return isInitiator ? `Request to ${sender}` : `Request from ${receiver}`;
  return isInitiator ? `Payment to ${receiver}` : `Payment from ${sender}`;
}

function depositTitle({ cashBalanceDepositType, availabilityType }: TransactionHistoryItem): string {
  if (cashBalanceDepositType !== 'CASH_BALANCE') return 'Prepayment';
  return availabilityType ? `${toTitleCase(availabilityType)} Deposit` : 'Deposit';
}

/** `isInitiator`: the member began this transfer. */
export function getTransactionTitle(row: TransactionHistoryItem, isInitiator = false): string {
  if (isDiamondReward(row)) return 'Diamond bonus';
  switch (row.transactionType) {
    case 'PURCHASE':
      return row.storeName ?? '';
    case 'WITHDRAW':
      return 'Withdrawal';
    case 'DEPOSIT':
      return depositTitle(row);
    case 'BONUS':
      return shouldIncludeAcctSetupBonus(row.depositType) ? 'Account Setup Bonus' : 'After party bonus';
    case 'INVITE_BONUS':
      return 'Invite bonus';
    case 'NETWORK':
      return `Earned with ${row.isPrivate ? 'a private user' : `@${row.owner?.userName ?? ''}`}`;
    case 'REFUND':
      return `Refund at ${row.storeName ?? ''}`;
    case 'P2P':
      return transferTitle(row, isInitiator);
    case 'ROYALTY':
      return `Royalty from ${row.merchant?.name ?? ''}`;
    default:
      return '';
  }
}

function royaltySubTitle({ isPrivate, inviteType, purchaser }: TransactionHistoryItem): string {
  if (isPrivate && inviteType === 'Direct') return 'Earned with a friend';
  if (isPrivate && inviteType === 'Indirect') return 'Earned with a friend of a friend';
  return `Earned with ${isPrivate ? 'a private user' : fullName(purchaser)}`;
}

export function getTransactionSubTitle(row: TransactionHistoryItem): string | undefined {
  if (isDiamondReward(row)) return 'for reaching Diamond status';
  switch (row.transactionType) {
    case 'DEPOSIT':
      return `Deposit from ${row.storeName ? toTitleCase(row.storeName) : (row.paymentMethod ?? '')}`;
    case 'WITHDRAW':
      return `to ${withdrawnTo(row)}`;
    case 'BONUS':
      if (shouldIncludeAcctSetupBonus(row.depositType)) return undefined;
      return `from the ${toTitleCase(row.merchant?.name || row.storeName)} party`;
    case 'INVITE_BONUS':
      return `for invite ${toTitleCase(fullName({ firstName: row.inviteeFirstName, lastName: row.inviteeLastName }))}`;
    case 'ROYALTY':
      return royaltySubTitle(row);
    default:
      return getPaymentMethodSubTitleFromTransaction(row) || row.depositType || undefined;
  }
}
