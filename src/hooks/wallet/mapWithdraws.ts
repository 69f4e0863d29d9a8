/*
 * Turns withdrawal records from the server into rows of the member's history. Each record becomes
 * one negative row, with its destination put into words and a logo. Records that paid for a
 * purchase in the app are then dropped, because the purchase row tells of them already. One export
 * stops there, while the other goes on to drop repeated records and add up those that share a
 * payout. The filter runs before the merge, so a dropped record never reaches a payout's total.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { VidazavuOptions } from '@/constants/appEnums';
import { addAmounts } from '@/utils/money';
import { maskedDigits } from '@/utils/text';
import { getSmallCardIcon, smallIcons } from '../funding/paymentPictures';
import { cardNameOf } from '../virtualCards/cardOffer';
import { rowsBy } from './historyRows';
import {
  asPaymentMethods,
  filterWithdrawalForPurchases,
  type HistoryPicture,
  type TransactionHistoryItem,
  toDollars,
} from './transactionHistory';
import type { WithdrawFragment } from './withdrawDocuments';

export type Withdraw = ResultOf<typeof WithdrawFragment>;

interface Destination {
  storeName?: string | null;
  bankLogo: HistoryPicture;
  paymentMethods: string;
}

/**
 * The fallback picture, looked up once when the module loads and shared by the destinations that
 * have no logo of their own.
 */
const unknown = getSmallCardIcon();

/** Where the money went. */
function destinationOf(withdraw: Withdraw): Destination {
  switch (withdraw.withdrawMethod) {
    case 'VIDAZAVU':
      return {
        storeName: cardNameOf(
          withdraw.userPurchaseByPurchaseId?.offerByPurchaseOfferId?.merchantByOfferingMerchantId,
        ),
        bankLogo: unknown,
        paymentMethods: asPaymentMethods('VIDAZAVU'),
      };
    case 'PREPAID_VISA':
      return {
        storeName: 'Visa virtual debit card',
        bankLogo: getSmallCardIcon('VISA'),
        paymentMethods: asPaymentMethods('PREPAID_VISA'),
      };
    case 'PAYPAL':
      return {
        storeName: 'PayPal account',
        bankLogo: getSmallCardIcon('PAYPAL'),
        paymentMethods: asPaymentMethods('PAYPAL'),
      };
    case 'VENMO':
      return {
        storeName: 'Venmo account',
        bankLogo: getSmallCardIcon('VENMO'),
        paymentMethods: asPaymentMethods('VENMO'),
      };
    case 'CHARGEBACK_SETTLEMENT':
      return {
        storeName: 'Available balance',
        bankLogo: smallIcons.balance,
        paymentMethods: asPaymentMethods('CHARGEBACK_SETTLEMENT'),
      };
    // The digits decide whether the account is named at all: "Everyday Checking" with 1001 reads
    // "Everyday Checking ****1001", but without digits the text is just "Bank Account", even if a
    // name is known.
    case 'BANK_ACH': {
      const account = withdraw.bankAccountByBankAccountId;
      return {
        storeName: account?.lastFour
          ? `${account.accountName || 'Bank Account'} ${maskedDigits(account.lastFour)}`
          : 'Bank Account',
        bankLogo: account?.plaidCredentialByPlaidCredentialId?.institutionLogo || unknown,
        paymentMethods: asPaymentMethods('BANK_ACCOUNT'),
      };
    }
    // A method that has no case here still gets a row, with a neutral text and the fallback
    // picture.
    default:
      return { storeName: 'account', bankLogo: unknown, paymentMethods: '' };
  }
}

/** One row for each record: what one balance and seat gave. */
export function mapWithdraws(rows: TransactionHistoryItem[], withdraw: Withdraw) {
  const purchase = withdraw.userPurchaseByPurchaseId;
  const account = withdraw.bankAccountByBankAccountId;
  // Negative because the money leaves the member: an amount of 20.2 or "20.2" gives -20.2. A
  // missing amount counts as zero.
  const paidOut = -toDollars(withdraw.amount);
  // What names no balance came out of the rewards.
  const withdrawSource = withdraw.withdrawSource ?? VidazavuOptions.REWARDS_BALANCE;
  rows.push({
    transactionType: 'WITHDRAW',
    transactionId: withdraw.withdrawId ?? '',
    dateTime: withdraw.createdAt,
    triggerDate: withdraw.triggerDate,
    ...destinationOf(withdraw),
    paypalEmail: withdraw.withdrawMethod === 'PAYPAL' ? withdraw.emailAddress : '',
    earnedAmount: paidOut,
    purchaseAmount: paidOut,
    amount: withdraw.amount,
    isPrivate: false,
    status: withdraw.displayStatus,
    externalTransactionId: withdraw.externalTransactionId,
    payoutId: withdraw.payoutId,
    purchaseId: withdraw.purchaseId,
    purchaseStatus: purchase?.status,
    withdrawMethod: withdraw.withdrawMethod,
    bankAccountName: account?.accountName,
    bankLastFourDigits: account?.lastFour,
    paymentMethodSubType: account?.type,
    vidazavuAmount: withdrawSource === VidazavuOptions.CASH_BALANCE ? paidOut : 0,
    seatWithdrawList: [{ purchaseAmount: paidOut, withdrawSource }],
    lastUpdated: withdraw.updatedAt,
    transactionDisplayId: purchase?.purchaseDisplayId,
    bankCardType: purchase?.bankCardByPurchaseBankCardId?.cardProcesser,
    merchant: purchase?.offerByPurchaseOfferId?.merchantByOfferingMerchantId,
    giftCard: purchase && {
      giftCardId: purchase.purchasedGiftCardId,
      status: purchase.giftCardByPurchasedGiftCardId?.status,
    },
  });
  // The same array that came in, so calls can be chained to collect many records in one list.
  return rows;
}

/** What the records of one payout share. A bank gives its reference only when it has taken the money. */
export function payoutOf(
  row: Pick<TransactionHistoryItem, 'withdrawMethod' | 'externalTransactionId' | 'payoutId'>,
): string | null | undefined {
  // For these two methods payoutId is ignored, so records with the same payoutId stay apart until
  // externalTransactionId is there.
  const isAtBank = row.withdrawMethod === 'BANK_ACH' || row.withdrawMethod === 'PREPAID_VISA';
  return isAtBank ? row.externalTransactionId : row.payoutId;
}

/** One row for each payout, in the place of its first record. Pages may overlap: each record counts once. */
function mergePayouts(rows: readonly TransactionHistoryItem[]): TransactionHistoryItem[] {
  // Repeats must go before anything is added up, or a record that came on two pages would count
  // twice in its payout's total.
  const seen = new Set<string>();
  const merged = new Map<string, TransactionHistoryItem>();
  for (const row of rows) {
    if (seen.has(row.transactionId)) continue;
    seen.add(row.transactionId);
    const payout = payoutOf(row);
    // The method is part of the key, so equal references from two methods do not meet. A record
    // without a reference is keyed by its own id and stays a row by itself.
    const key = payout ? `${row.withdrawMethod} ${payout}` : row.transactionId;
    const first = merged.get(key);
    // Setting a key that a Map already holds keeps its position, which leaves the joined row where
    // the payout's first record stood.
    merged.set(key, first ? joinPayout(first, row) : row);
  }
  return [...merged.values()];
}

const recordRows = rowsBy(mapWithdraws);

/** The member's withdrawals, each record in a row of its own. */
export const withdrawalRecordRows = (records: readonly Withdraw[] | null | undefined) =>
  filterWithdrawalForPurchases(recordRows(records));

/** The member's withdrawals, one row for each payout. */
export const withdrawalRows = (records: readonly Withdraw[] | null | undefined) =>
  mergePayouts(withdrawalRecordRows(records));

/** Two records of one payout. */
export const joinPayout = (
  one: TransactionHistoryItem,
  other: TransactionHistoryItem,
): TransactionHistoryItem => ({
  ...one,
  earnedAmount: addAmounts(one.earnedAmount ?? 0, other.earnedAmount ?? 0),
  purchaseAmount: addAmounts(one.purchaseAmount ?? 0, other.purchaseAmount ?? 0),
  vidazavuAmount: addAmounts(one.vidazavuAmount ?? 0, other.vidazavuAmount ?? 0),
  amount: addAmounts(one.amount ?? 0, other.amount ?? 0),
  seatWithdrawList: [...(one.seatWithdrawList ?? []), ...(other.seatWithdrawList ?? [])],
});
