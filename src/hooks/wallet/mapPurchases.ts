/*
 * Turns purchases into history rows, with separate ways for virtual cards and for everything else.
 * mapPurchases first rejects what does not belong in the history, then takes the merchant from
 * merchantOfUse for a virtual card, based on its earliest activity, or from merchantOf, based on
 * the offer. purchaseDate is exported so that other code can place a purchase by the same date the
 * row shows.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { TransactionType, VirtualCardStatus } from '@/constants/appEnums';
import { toTitleCase } from '@/utils/text';
import { cardNameOf } from '../virtualCards/cardOffer';
import type { PurchaseFragment } from './purchaseHistoryDocuments';
import { type HistoryMerchant, type TransactionHistoryItem, toDollars } from './transactionHistory';

export type UserPurchase = ResultOf<typeof PurchaseFragment>;
type VirtualCard = NonNullable<UserPurchase['virtualCardByVirtualCardId']>;
type Activity = NonNullable<VirtualCard['virtualCardTransactionActivitiesByVirtualCardIdList']>[number];

/** When a card was first used. What has no date comes last. */
export function getEarliestTransactionActivity<Use extends { transactionDate: string | null }>(
  activities: readonly Use[] | null | undefined,
): Use | undefined {
  const time = ({ transactionDate }: Use) =>
    transactionDate ? Date.parse(transactionDate) : Number.POSITIVE_INFINITY;
  // On equal times the one earlier in the list stays; an empty or null list gives undefined. For
  // no date, 3 May, 1 May the pick moves from the first to 3 May, as infinity is not below it, and
  // ends at 1 May.
  return activities?.reduce<Use | undefined>(
    (earliest, each) => (earliest && time(earliest) <= time(each) ? earliest : each),
    undefined,
  );
}

type MerchantFields = Pick<TransactionHistoryItem, 'storeName' | 'merchant' | 'storeThumb'>;

function merchantOf({ offerByPurchaseOfferId }: UserPurchase): MerchantFields {
  const merchant = offerByPurchaseOfferId?.merchantByOfferingMerchantId;
  if (!merchant) return {};
  const name = cardNameOf(merchant);
  // Only an unchanged merchant name is put in title case; a different name from cardNameOf is kept
  // as written. storeName has the name without title case either way.
  return {
    storeName: name,
    merchant: { ...merchant, name: name === merchant.name ? toTitleCase(name) : name },
    storeThumb: merchant.logoUrl,
  };
}

/** Where a virtual card was used is known from the card network alone. */
function merchantOfUse(use: Activity | undefined): MerchantFields {
  const place = use?.descriptorByDescriptorId;
  const known = place?.merchantByConfirmedMerchantId;
  // The relation and both ids are taken out so that address holds just the remaining fields of the
  // place. The empty object keeps this working for a card without any activity.
  const { merchantByConfirmedMerchantId: _, confirmedMerchantId, descriptorId: __, ...address } = place ?? {};
  const name = known?.name ? toTitleCase(known.name) : place?.descriptor;
  const merchant: HistoryMerchant = { ...address, name, merchantId: confirmedMerchantId };
  // Without a confirmed merchant the raw descriptor is the store's name. The merchant object is
  // there even when no place is known, with its name and id undefined.
  return {
    storeName: confirmedMerchantId ? name : place?.descriptor,
    merchant,
    storeThumb: known?.logoUrl,
  };
}

/** Where a purchase stands in the history. The shop may take days to collect what a virtual card paid. */
export const purchaseDate = ({ type, processedDate, transactionDate }: UserPurchase): string | null =>
  (type === 'VIRTUAL_CARD' && processedDate) || transactionDate;

/** What has been paid with it stays in the history, also when the money came back. */
const used: readonly unknown[] = [
  VirtualCardStatus.USED,
  VirtualCardStatus.DISPUTED,
  VirtualCardStatus.REFUNDED,
];

/** A virtual card enters the history once it has been used. A new card for the phone's wallet has bought nothing. */
export function mapPurchases(rows: TransactionHistoryItem[], purchase: UserPurchase) {
  const virtualCard = purchase.virtualCardByVirtualCardId;
  const isVirtual = purchase.type === 'VIRTUAL_CARD';
  // A virtual purchase whose card is missing has an undefined status, which is not in the list, so
  // it is left out as well.
  if (isVirtual && !used.includes(virtualCard?.status)) return rows;
  if (purchase.type === TransactionType.MULTI_USE_VIRTUAL_CARD_RESERVATION) return rows;

  const card = purchase.bankCardByPurchaseBankCardId;
  const account = purchase.achTransactionsByPurchaseIdList?.[0]?.bankAccountByBankAccountId;
  const party = purchase.exclusiveRateTransactionsByPurchaseId?.nodes[0];
  const firstUse = getEarliestTransactionActivity(
    virtualCard?.virtualCardTransactionActivitiesByVirtualCardIdList,
  );
  // A virtual card shows the clearing amount, other purchases the purchase amount. The first use
  // supplies the merchant only, not the date. giftCard and virtualCard are set on every row, so
  // test the id inside them, not the object.
  rows.push({
    transactionType: 'PURCHASE',
    transactionId: purchase.purchaseId,
    dateTime: purchaseDate(purchase),
    ...(isVirtual ? merchantOfUse(firstUse) : merchantOf(purchase)),
    earnedAmount: toDollars(purchase.seatRewardValue),
    purchaseAmount: toDollars(isVirtual ? purchase.clearingAmount : purchase.purchaseAmount),
    isPrivate: false,
    type: purchase.type,
    status: purchase.status,
    purchaseDisplayId: purchase.purchaseDisplayId,
    bankCardType: card?.cardProcesser,
    cardLastFourDigits: card?.lastFourDigits,
    bankAccountType: card?.cardType,
    cardType: purchase.cashbackVouchersByPurchaseIdList?.length ? 'VOUCHER_APPLIED' : null,
    paymentMethods: purchase.paymentMethod,
    vidazavuAmount: toDollars(purchase.vidazavuAmount),
    bankLogo: account?.bank?.institutionLogo ?? account?.bankInstitution?.logo,
    bankAccountName: account?.accountName,
    bankLastFourDigits: account?.lastFour,
    paypalEmail: purchase.paypalByPaypalVaultId?.email,
    seatWithdrawList: purchase.withdrawsByPurchaseIdList?.map(({ amount, withdrawSource }) => ({
      purchaseAmount: toDollars(amount),
      withdrawSource,
    })),
    giftCard: { giftCardId: purchase.purchasedGiftCardId, status: purchase.giftCard?.status },
    virtualCard: { virtualCardId: purchase.virtualCardId },
    isParty: party?.exclusiveRateByExclusiveRateId?.type === 'PARTY',
    exclusiveRateId: party?.exclusiveRateId,
  });
  return rows;
}
