import { BonusType, RewardStatusMilestoneRewardReason } from '@/constants/appEnums';
import { getPaymentMethodSubTitleFromTransaction } from '@/hooks/funding/historyTitles';
import type { HistoryMember, TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import {
  isUndone,
  type Outcome,
  type TransactionState,
  transactionState,
} from '@/hooks/wallet/transactionStates';
import { colors } from '@/theme/colors';
import { bankCardProcessorEnumToName } from '@/utils/cardNetworks';
import { formatRate } from '@/utils/numbers';
import { toTitleCase } from '@/utils/text';

const { red_100 } = colors.quarla.gradient;
const { orange_100, green_100 } = colors;

const colorOf: Record<Outcome, string> = { undone: red_100, waiting: orange_100, well: green_100 };

/** How far money has come that was paid in or out, for the page that tells everything of it. */
export function movementState(status?: string | null): TransactionState | undefined {
  if (status === 'AVAILABLE' || status === 'SUCCESS') return { label: 'Completed', outcome: 'well' };
  return status === 'PENDING' ? { label: 'In transit', outcome: 'waiting' } : transactionState(status);
}

/** A royalty can be spent once the purchase behind it has settled. */
export const isRoyaltyLocked = ({ status }: Pick<TransactionHistoryItem, 'status'>) => status === 'PENDING';

/** The purchase was given back, and with it what others had earned by it. */
export const isTakenBack = ({ status }: Pick<TransactionHistoryItem, 'status'>) =>
  isUndone(status) || status === 'REFUNDED';

/** What is worth saying of a status: a transaction that went as it should has no label. */
export function getTransactionStatus(status?: string | null, availabilityType?: string | null) {
  if (status === 'AVAILABLE' && availabilityType === 'INSTANT') return { label: 'Instant', color: green_100 };
  const state = transactionState(status);
  return state && { label: state.label, color: colorOf[state.outcome] };
}

/** These bonuses are for setting up the account. */
export const shouldIncludeAcctSetupBonus = (depositType?: string | null) =>
  depositType === BonusType.CHALLENGE || depositType === '$5 Quickstart';

export const isDiamondReward = ({ reason }: Pick<TransactionHistoryItem, 'reason'>) =>
  reason === RewardStatusMilestoneRewardReason.DIAMOND_REWARD;

/** How much of a purchase came back, in per cent. */
export const cashbackRate = ({
  earnedAmount,
  purchaseAmount,
}: Pick<TransactionHistoryItem, 'earnedAmount' | 'purchaseAmount'>): number =>
  Number(purchaseAmount) ? formatRate(Number(earnedAmount ?? 0), Number(purchaseAmount)) : 0;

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

/** "Royalty from Harbor Coffee", or "Royalty" alone when nobody knows from whom. */
const withName = (text: string, link: string, name: string | null | undefined) =>
  name ? `${text} ${link} ${name}` : text;

function transferTitle(row: TransactionHistoryItem, isInitiator: boolean): string {
  const sender = fullName({ firstName: row.sender_first_name, lastName: row.sender_last_name });
  const receiver = fullName({ firstName: row.receiver_first_name, lastName: row.receiver_last_name });
  if (row.transfer_type === 'REQUEST')
    return isInitiator ? withName('Request', 'to', sender) : withName('Request', 'from', receiver);
  return isInitiator ? withName('Payment', 'to', receiver) : withName('Payment', 'from', sender);
}

function depositTitle({ cashBalanceDepositType, availabilityType }: TransactionHistoryItem): string {
  if (cashBalanceDepositType !== 'CASH_BALANCE') return 'Prepayment';
  return availabilityType ? `${toTitleCase(availabilityType)} Deposit` : 'Deposit';
}

const isPartyBonus = ({ depositType }: TransactionHistoryItem) => depositType === BonusType.PARTY;

/** A payment that the member has disputed and lost comes off the balance, and goes nowhere. */
export const isChargeback = ({ withdrawMethod }: TransactionHistoryItem) =>
  withdrawMethod === 'CHARGEBACK_SETTLEMENT';
export const chargebackLine = 'taken from your balance';

/** `isInitiator`: the member began this transfer. */
export function getTransactionTitle(row: TransactionHistoryItem, isInitiator = false): string {
  if (isDiamondReward(row)) return 'Diamond bonus';
  switch (row.transactionType) {
    case 'PURCHASE':
      return row.storeName || 'Purchase';
    case 'WITHDRAW':
      return isChargeback(row) ? 'Chargeback' : 'Withdrawal';
    case 'DEPOSIT':
      return depositTitle(row);
    case 'BONUS':
      if (shouldIncludeAcctSetupBonus(row.depositType)) return 'Account Setup Bonus';
      return isPartyBonus(row) ? 'After party bonus' : 'Bonus';
    case 'INVITE_BONUS':
      return 'Invite bonus';
    case 'NETWORK':
      if (row.isPrivate) return 'Earned with a private user';
      return withName('Earned', 'with', row.owner?.userName ? `@${row.owner.userName}` : fullName(row.owner));
    case 'REFUND':
      return withName('Refund', 'at', row.storeName);
    case 'P2P':
      return transferTitle(row, isInitiator);
    case 'ROYALTY':
      return withName('Royalty', 'from', row.merchant?.name);
    default:
      return '';
  }
}

function royaltySubTitle({ isPrivate, inviteType, purchaser }: TransactionHistoryItem): string | undefined {
  if (isPrivate && inviteType === 'Direct') return 'Earned with a friend';
  if (isPrivate && inviteType === 'Indirect') return 'Earned with a friend of a friend';
  const buyer = isPrivate ? 'a private user' : fullName(purchaser);
  return buyer ? `Earned with ${buyer}` : undefined;
}

export function getTransactionSubTitle(row: TransactionHistoryItem): string | undefined {
  if (isDiamondReward(row)) return 'for reaching Diamond status';
  switch (row.transactionType) {
    case 'DEPOSIT':
      return withName('Deposit', 'from', row.storeName ? toTitleCase(row.storeName) : row.paymentMethod);
    case 'WITHDRAW':
      if (isChargeback(row)) return chargebackLine;
      return withdrawnTo(row) ? `to ${withdrawnTo(row)}` : undefined;
    case 'BONUS': {
      const giver = row.merchant?.name || row.storeName;
      if (shouldIncludeAcctSetupBonus(row.depositType) || !giver) return undefined;
      return isPartyBonus(row) ? `from the ${toTitleCase(giver)} party` : `from the ${giver}`;
    }
    case 'INVITE_BONUS': {
      const invitee = fullName({ firstName: row.inviteeFirstName, lastName: row.inviteeLastName });
      return invitee ? `for invite ${toTitleCase(invitee)}` : undefined;
    }
    case 'ROYALTY':
      return royaltySubTitle(row);
    default:
      return getPaymentMethodSubTitleFromTransaction(row) || row.depositType || undefined;
  }
}
