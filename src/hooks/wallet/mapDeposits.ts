/*
 * Makes history rows for two kinds of money coming back to a member: bonuses, from deposits, and
 * refunds, from purchases. mapDeposits drops deposits of type REFUND and takes wording and picture
 * from lookOf, which reads the bonuses table. mapRefunds works from the purchase and copies its
 * refund, card and bank details into flat fields. Both append to the array they are given and
 * return that same array.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { BonusType } from '@/constants/appEnums';
import { settings } from '@/constants/settings';
import { toTitleCase } from '@/utils/text';
import type { DepositFragment, getAccountRefundHistory } from './depositDocuments';
import { type HistoryPicture, type TransactionHistoryItem, toDollars } from './transactionHistory';

export type Deposit = ResultOf<typeof DepositFragment>;
type History = NonNullable<ResultOf<typeof getAccountRefundHistory>['getAccountTransactionHistory']>;
export type RefundedPurchase = NonNullable<History['purchase']>[number];

const picture = (file: string) => ({ uri: `${settings.bonusPicturesUrl}/${file}` });
/**
 * Gives a pair in the order the bonuses table expects, description first and file second.
 * milestone('$20', 2) yields 'You earned $20 for completing milestone 2 of the 2K Challenge.' and
 * the picture that all milestones share.
 */
const milestone = (reward: string, number: number): [string, string] => [
  `You earned ${reward} for completing milestone ${number} of the 2K Challenge.`,
  '2k-main-logo.png',
];

/** What was rewarded, and its picture, by the bonus's name. */
const bonuses: Record<string, [description: string, file: string] | undefined> = {
  '5 for $10': milestone('$10', 1),
  '10 for $20': milestone('$20', 2),
  '2-by-10 for $50': milestone('$50', 3),
  '$10 for $100': milestone('$100', 4),
  'Real Money': milestone('$500', 5),
  'Zelto-2-K': milestone('$1320', 6),
  '$5 Quickstart': ['You earned the $5 Quickstart reward.', '5-dollar-challenge-new-main.png'],
  [BonusType.INVITE]: ['You earned the $5 Invite Bonus.', '5-invite-bonus.png'],
  [BonusType.CHALLENGE]: ['You completed the account setup', '5-dollar-challenge-new-main.png'],
};

/**
 * A bundled image is required as a number, not as an object with a uri, so storeThumb can hold
 * either form.
 */
const partyCake: number = require('../../../assets/wallet/party_cake.png');

function lookOf(type: string | null): { purchaseDescription?: string; storeThumb?: HistoryPicture } {
  // The empty object adds no keys when spread, so a party's row gets neither description nor
  // picture from here.
  if (type === BonusType.PARTY) return {};
  // Names must match the table's keys exactly. A null or unknown type takes the one-element
  // fallback, which leaves file undefined and so selects the party cake below.
  const [purchaseDescription, file] = bonuses[type ?? ''] ?? ['You earned a reward.'];
  return { purchaseDescription, storeThumb: file ? picture(file) : partyCake };
}

/** A bonus. Refunds have rows of their own. */
export function mapDeposits(rows: TransactionHistoryItem[], deposit: Deposit) {
  const { type, category } = deposit;
  if (type === 'REFUND') return rows;
  // Only the first voucher and the first owner of its invited seat are read. A missing voucher or
  // seat ends the whole chain, the last index included, and leaves the invitee's fields undefined.
  const invitee =
    deposit.cashbackVouchersByRewardDepositIdList?.[0]?.seatByInvitedSeatId?.usersBySeatOwnerIdList[0];
  const party = deposit.exclusiveRateTransactionsByDepositId?.nodes[0];
  const purchase = party?.userPurchaseByPurchaseId;
  rows.push({
    transactionType: type === BonusType.INVITE ? 'INVITE_BONUS' : 'BONUS',
    transactionId: deposit.depositId,
    seatId: deposit.seatId,
    seatNumber: deposit.seatBySeatId?.seatNumber,
    inviteeUserId: invitee?.userId,
    inviteeFirstName: invitee?.firstName,
    inviteeLastName: invitee?.lastName,
    inviteeUserName: invitee?.userName,
    inviteeAvatarUrl: invitee?.accountByOwnedAccountId?.accountAvatarUrl,
    dateTime: deposit.createdAt,
    depositType: type,
    depositCategory: category,
    storeName: `${type ?? ''} ${toTitleCase(category)}`,
    ...lookOf(type),
    hasDetails: false,
    isPrivate: false,
    purchaseAmount: purchase && toDollars(purchase.purchaseAmount),
    exclusiveRateId: party?.exclusiveRateId,
    // Without its transaction a party's bonus has no amount.
    earnedAmount: type === BonusType.PARTY ? party?.bonusAmount : toDollars(deposit.amount),
    merchant: purchase?.offerByPurchaseOfferId?.merchantByOfferingMerchantId,
    seatRewardValue: purchase && toDollars(purchase.seatRewardValue),
  });
  return rows;
}

/** Money that went back for a purchase. */
export function mapRefunds(rows: TransactionHistoryItem[], purchase: RefundedPurchase) {
  const refund = purchase.refundByPurchaseId;
  const merchant = purchase.offerByPurchaseOfferId?.merchantByOfferingMerchantId;
  // Account, logo, backup card and status are all read from this first debit, so they describe the
  // same payment.
  const debit = purchase.achTransactionsByPurchaseIdList?.[0];
  const account = debit?.bankAccountByBankAccountId;
  const card = purchase.bankCardByPurchaseBankCardId;
  const refunded = toDollars(refund?.totalRefundAmount);
  // The row carries the purchase's id, as the row from mapPurchases does. Only transactionType
  // together with the id tells the two apart, which matters for list keys and lookups.
  rows.push({
    transactionType: 'REFUND',
    transactionId: purchase.purchaseId,
    dateTime: refund?.refundDate,
    storeName: merchant?.name,
    purchaseDisplayId: purchase.purchaseDisplayId,
    earnedAmount: refunded,
    purchaseAmount: refunded,
    paymentMethods: purchase.paymentMethod,
    refundedToBalance: refund?.balanceRefundAmount,
    restockingFee: refund?.restockingFee,
    cardLastFourDigits: card?.lastFourDigits,
    bankCardType: card?.cardProcesser,
    bankAccountName: account?.accountName,
    bankLastFourDigits: account?.lastFour,
    bankLogo: account?.plaidCredentialByPlaidCredentialId?.institutionLogo,
    bankCardByBackupBankCardId: debit?.bankCardByBackupBankCardId,
    achStatus: debit?.achStatus,
    merchant,
    paypalEmail: purchase.paypalByPaypalVaultId?.email,
  });
  return rows;
}
