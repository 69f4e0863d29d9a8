import type { PaymentMethodType } from '@/constants/appEnums';
import { formatDate } from '@/utils/dates';
import type { TransactionSource } from '../funding/historyTitles';

type Text = string | null;
type Amount = number | null;

/** An address, a picture by its address, or one that is shipped with the app. */
export type HistoryPicture = string | { uri: string } | number | null;

export interface HistoryMerchant {
  merchantId?: Text;
  name?: Text;
  logoUrl?: Text;
  /** What the card network tells of the shop where a virtual card was used. */
  descriptor?: Text;
  merchantPhoneNumber?: Text;
  merchantStreetAddress?: Text;
  merchantCity?: Text;
  merchantState?: Text;
  merchantPostalCode?: Text;
  merchantCountry?: Text;
}

/** Another member behind a row. Who hides has no name here. */
export interface HistoryMember {
  userId?: Text;
  userName?: Text;
  firstName?: Text;
  lastName?: Text;
  thumb?: Text;
  accountByOwnedAccountId?: { accountAvatarUrl?: Text } | null;
}

/** A share that one of the member's balances had in a purchase or a withdrawal. */
export interface BalanceShare {
  purchaseAmount: number;
  withdrawSource: Text;
}

/** A part of a deposit. Its fields win over those of the deposit. */
export interface Settlement {
  cashBalanceSettlementId: string;
  amount: Amount;
  availabilityType: Text;
  status: Text;
  earnedAmount: Amount;
  transactionId: string;
  transactionDisplayId: Text;
}

export type HistoryKindName =
  'PURCHASE' | 'WITHDRAW' | 'NETWORK' | 'DEPOSIT' | 'BONUS' | 'INVITE_BONUS' | 'REFUND' | 'P2P' | 'ROYALTY';

/**
 * One row of the member's history, whatever happened. Which fields it has depends on its kind. Amounts are dollars;
 * what leaves the member in a withdrawal is negative.
 */
export interface TransactionHistoryItem extends TransactionSource {
  transactionType: HistoryKindName;
  /** The row's identity in its list. */
  transactionId: string;
  /** Missing while it is still to come. */
  dateTime?: Text;
  status?: Text;
  earnedAmount?: Amount;
  purchaseAmount?: Amount;
  storeName?: Text;
  storeThumb?: HistoryPicture;
  merchant?: HistoryMerchant | null;
  isPrivate?: boolean;
  /** "GIFT_CARD" and the like for a purchase, for a royalty how it was earned. */
  type?: Text;
  purchaseDisplayId?: Text;
  transactionDisplayId?: Text;
  /** The last change. */
  lastUpdated?: Text;

  // Purchases and refunds
  /** What the balances paid of a purchase. */
  vidazavuAmount?: Amount;
  seatWithdrawList?: BalanceShare[];
  cardType?: 'VOUCHER_APPLIED' | null;
  bankLogo?: HistoryPicture;
  giftCard?: { giftCardId?: Text; status?: Text } | null;
  virtualCard?: { virtualCardId?: Text } | null;
  isParty?: boolean;
  exclusiveRateId?: Text;
  refundedToBalance?: Amount;
  restockingFee?: Amount;

  // Withdrawals
  withdrawMethod?: Text;
  /** Of a withdrawal what was paid out, of a royalty what the cashback came to. */
  amount?: Amount;
  triggerDate?: Text;
  purchaseStatus?: Text;
  externalTransactionId?: Text;
  payoutId?: Text;
  purchaseId?: Text;

  // Deposits
  reason?: Text;
  depositAmount?: Amount;
  depositFee?: Amount;
  cashBalanceDepositType?: Text;
  paymentMethodType?: Text;
  cashBalanceSettlements?: Settlement[];
  availabilityType?: Text;
  availableDate?: Text;
  expectedDate?: Text;
  merchantCodeCategory?: Text;
  achStatus?: Text;
  /** The first debit of the bank, as it came. */
  achTransactions?: object;
  bankCardNickname?: Text;
  bankAccountNickname?: Text;
  bankCardByBackupBankCardId?: { cardProcesser?: Text; lastFourDigits?: Text } | null;
  /** What paid, in words, and what would have to if that fails. */
  paymentMethod?: string;
  backupPaymentMethod?: string;

  // Bonuses
  depositType?: Text;
  depositCategory?: Text;
  purchaseDescription?: string;
  seatId?: Text;
  seatNumber?: number | null;
  /** For others: no page here asks. */
  hasDetails?: false;
  inviteeUserId?: Text;
  inviteeFirstName?: Text;
  inviteeLastName?: Text;
  inviteeUserName?: Text;
  inviteeAvatarUrl?: Text;

  // Earnings from others' purchases
  /** The reward of that purchase's buyer. */
  seatRewardValue?: Amount;
  owner?: HistoryMember;
  purchaser?: HistoryMember | null;
  inviteType?: 'Direct' | 'Indirect' | '';
  updatedAt?: Text;

  // Transfers between members, as the transfer service calls it
  p2p_transaction_id?: Text;
  transfer_type?: Text;
  sender_user_id?: Text;
  initiator_user_id?: Text;
  sender_first_name?: Text;
  sender_last_name?: Text;
  receiver_first_name?: Text;
  receiver_last_name?: Text;
}

/** The rows of one month. One block without a heading has the title "". */
export interface TransactionMonthSection {
  title: string;
  data: TransactionHistoryItem[];
}

/** The page size of the history's lists. */
export const dataFetchLimit = 10;

/** The one method that paid, as the field `paymentMethods` holds it. */
export const asPaymentMethods = (type: PaymentMethodType | 'PREPAID_VISA' | 'CHARGEBACK_SETTLEMENT') =>
  JSON.stringify([type]);

/** The server sends amounts as numbers or as texts. */
export const toDollars = (amount: unknown): number => Number(amount ?? 0) || 0;

/** What happened in the same moment: a purchase stands before the withdrawal that paid for it. */
const rank = ({ transactionType }: TransactionHistoryItem) => (transactionType === 'PURCHASE' ? 0 : 1);

function newestFirst(one: TransactionHistoryItem, other: TransactionHistoryItem): number {
  const [date, otherDate] = [one.dateTime ?? '', other.dateTime ?? ''];
  if (date === otherDate) return rank(one) - rank(other);
  return date > otherDate ? -1 : 1;
}

/** Sorts the list, the newest first and what has no date last, and answers one row for each transaction. */
export function getSortedUniqArray(rows: TransactionHistoryItem[]): TransactionHistoryItem[] {
  const seen = new Set<string>();
  return rows
    .sort(newestFirst)
    .filter(({ transactionId }) => !seen.has(transactionId) && seen.add(transactionId));
}

/**
 * Several lists as one, of which each may go on. It ends before the moment at which the next page of any of them begins:
 * nothing comes in above what the member has read already, and no payout shows only the records that have arrived.
 */
export function joinPages(
  ...lists: { rows: readonly TransactionHistoryItem[]; goesOn: boolean }[]
): TransactionHistoryItem[] {
  const ends = lists.flatMap(({ rows, goesOn }) => (goesOn && rows.at(-1)?.dateTime) || []);
  const end = ends.sort().at(-1) ?? '';
  const all = getSortedUniqArray(lists.flatMap(({ rows }) => rows));
  const known = end ? all.filter(({ dateTime }) => (dateTime ?? '') > end) : all;
  return known.length > 0 ? known : all;
}

/** Months of the phone's time zone, in the order in which they come first. What has no date follows the last row. */
export function groupTransactionsIntoMonths(
  rows: readonly TransactionHistoryItem[],
): TransactionMonthSection[] {
  const months = new Map<number, TransactionMonthSection>();
  let last: TransactionMonthSection | undefined;
  for (const row of rows) {
    const date = row.dateTime ? new Date(row.dateTime) : undefined;
    const month = date && date.getFullYear() * 12 + date.getMonth();
    let section = month === undefined ? last : months.get(month);
    if (!section) {
      section = { title: date ? formatDate(date, 'MMMM YYYY') : '', data: [] };
      months.set(month ?? -1, section);
    }
    section.data.push(row);
    last = section;
  }
  return [...months.values()];
}

/**
 * What the balance paid of a purchase is told by the purchase alone, whatever was bought. Money can leave it for one in other ways
 * too, such as a chargeback.
 */
export const filterWithdrawalForPurchases = (rows: readonly TransactionHistoryItem[]) =>
  rows.filter(
    ({ transactionType, withdrawMethod, purchaseId }) =>
      transactionType !== 'WITHDRAW' || withdrawMethod !== 'VIDAZAVU' || !purchaseId,
  );

export const filterVirtualCardGeneration = (rows: readonly TransactionHistoryItem[]) =>
  rows.filter(({ type }) => type !== 'MULTI_USE_VIRTUAL_CARD_RESERVATION');
