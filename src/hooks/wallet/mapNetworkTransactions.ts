/*
 * Makes rows for what a member earns through others. mapNetworkTransactions adds a row for each
 * earning, with the buyer as its owner, while mapCashbacks first filters by status and labels the
 * row with how the invitation came about. Both ask isPrivate about the buyer, but only
 * mapCashbacks can give it the account and the inviter.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { TransactionStatusType } from '@/constants/appEnums';
import { isPrivate } from '@/utils/names';
import type { CashbackFragment, getNetworkTransactions } from './networkDocuments';
import { type TransactionHistoryItem, toDollars } from './transactionHistory';

type Answer = NonNullable<ResultOf<typeof getNetworkTransactions>['getNetworkTransactions']>;
export type NetworkTransaction = NonNullable<Answer['transactions']>[number];
export type Cashback = ResultOf<typeof CashbackFragment>;

export function mapNetworkTransactions(rows: TransactionHistoryItem[], earning: NetworkTransaction) {
  const merchant = earning.offerByOfferId?.merchantByOfferingMerchantId;
  const purchase = earning.userPurchaseByPurchaseId;
  const buyer = purchase?.userByPurchaserUserId;
  // Name and logo are shown together or not at all. A merchant with a name but no logo leaves
  // storeName and storeThumb undefined, though the row's merchant field still holds it.
  const shown = merchant?.name && merchant.logoUrl ? merchant : undefined;
  rows.push({
    transactionType: 'NETWORK',
    transactionId: earning.cashbackId,
    purchaseId: earning.purchaseId,
    dateTime: earning.createdAt,
    status: earning.status,
    earnedAmount: toDollars(earning.amount),
    merchant: merchant ?? {},
    storeName: shown?.name,
    storeThumb: shown?.logoUrl,
    owner: {
      userId: buyer?.userId,
      firstName: buyer?.firstName,
      lastName: buyer?.lastName,
      userName: buyer?.userName,
      thumb: buyer?.accountByOwnedAccountId?.accountAvatarUrl,
    },
    isPrivate: isPrivate(buyer?.privateMode, undefined, undefined),
    cardType: purchase?.cashbackVouchersByPurchaseIdList?.length ? 'VOUCHER_APPLIED' : null,
  });
  return rows;
}

/**
 * The wide element type lets includes take any status, null too. Null is not in the list, so such
 * a cashback adds no row.
 */
const counted: readonly (string | null)[] = [TransactionStatusType.COMPLETE, TransactionStatusType.PENDING];
const inviteTypes: Record<string, 'Direct' | 'Indirect' | undefined> = {
  INVITER: 'Direct',
  NETWORK: 'Indirect',
};

/** A cashback that was taken back adds no row. */
export function mapCashbacks(rows: TransactionHistoryItem[], cashback: Cashback) {
  if (!counted.includes(cashback.status)) return rows;
  const purchase = cashback.userPurchaseByPurchaseId;
  const purchaser = purchase?.userByPurchaserUserId;
  const inviterId = cashback.seatBySeatId?.seatByReferrerSeatId?.seatOwnerId;
  // The cashback is spread first so that the fields below win over its own of the same name.
  // Whatever else the fragment selects also lands on the row.
  rows.push({
    ...cashback,
    transactionType: 'ROYALTY',
    transactionId: cashback.cashbackId,
    dateTime: cashback.purchasingDate,
    earnedAmount: toDollars(cashback.amount),
    purchaseAmount: purchase && toDollars(purchase.purchaseAmount),
    seatRewardValue: purchase && toDollars(purchase.seatRewardValue),
    purchaseStatus: purchase?.status,
    merchant: cashback.offerByOfferId?.merchantByOfferingMerchantId,
    purchaser,
    inviteeUserId: purchaser?.userId,
    isPrivate: isPrivate(purchaser?.privateMode, cashback.accountId, inviterId),
    inviteType: inviteTypes[cashback.type ?? ''] ?? '',
  });
  return rows;
}
