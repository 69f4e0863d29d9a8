import { PaymentMethodType, VirtualCardStatus } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { DynamicRate, PaymentMethod } from '@/store/records/funding';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { formatDate } from '@/utils/dates';
import { addAmounts } from '@/utils/money';
import { maskedDigits } from '@/utils/text';
import { paymentMethodsOf } from '../funding/historyTitles';
import { cardNameOf } from './cardOffer';
import type { VirtualCardPurchase } from './fragmentDocuments';

type Purchase = VirtualCardPurchase | null | undefined;

interface RewardOfMethod {
  maxRewardPercentage?: Decimal | null;
  paymentMethodType?: string | null;
  paymentMethodSubType?: string | null;
  paymentMethodRateFees?: readonly DynamicRate[] | null;
}

/** The per cent that are left after the fee of what pays. A sub-kind without a row of its own costs nothing. */
export function getRewardPercentageByPaymentMethod({
  maxRewardPercentage,
  paymentMethodType,
  paymentMethodSubType,
  paymentMethodRateFees,
}: RewardOfMethod): Decimal | null | undefined {
  if (!paymentMethodRateFees || !paymentMethodType) return maxRewardPercentage;
  const subType = paymentMethodSubType || 'UNKNOWN';
  const row = paymentMethodRateFees.find(
    (each) => each.payment_method_type === paymentMethodType && each.payment_method_sub_type === subType,
  );
  const maximum = Number(maxRewardPercentage ?? Number.NaN);
  return addAmounts(maximum, -Number(row?.fee_percent || 0)) || 0;
}

/** Whether the balance pays a part, or all. The names may come as a list or in one text. */
const isFromBalance = (settings: { paymentMethod?: string | null } | null | undefined) =>
  !!settings?.paymentMethod?.includes(PaymentMethodType.VIDAZAVU);

const settingsOf = (purchase: Purchase) =>
  purchase?.virtualCardByVirtualCardId?.virtualCardAsaSettingsByVirtualCardIdList?.[0];

const DAY = 'MMMM Do YYYY';

const dayOf = (date: string | null | undefined) => (date ? formatDate(date, DAY) : null);

export function getMerchantFromPurchase(purchase: Purchase) {
  const merchant = purchase?.offerByPurchaseOfferId?.merchantByOfferingMerchantId;
  return { name: cardNameOf(merchant), logoUrl: merchant?.logoUrl };
}

export function getVirtualCardDetailsFromPurchase(purchase: Purchase): VirtualCardView['virtualCard'] {
  const card = purchase?.virtualCardByVirtualCardId;
  return {
    virtualCardId: card?.virtualCardId,
    status: card?.status as VirtualCardStatus | undefined,
    last4: card?.virtualCardLast4,
    expMMYY: card?.expiryMonth && card.expiryYear ? `${card.expiryMonth}/${card.expiryYear}` : null,
    initialAmount: card?.initialAmount,
    usedAmount: card?.usedAmount,
    expiresAt: card?.expiresAt,
    appleWalletEnabled: card?.appleWalletEnabled,
    googleWalletEnabled: card?.googleWalletEnabled,
    lockDate: settingsOf(purchase)?.lockDate,
  };
}

/** The bank account that funds the card. */
function fundingOf(purchase: Purchase, isBalanceApplied: boolean): PaymentMethod | null {
  const [transfer] = purchase?.achTransactionsByPurchaseIdList ?? [];
  const account = purchase?.bankAccountByBankAccountId ?? transfer?.bankAccountByBankAccountId;
  if (!account) return null;
  const { type, bankInstitution, ...fields } = account;
  return {
    ...fields,
    bank: account.bank ?? bankInstitution,
    type: 'achAccounts',
    id: account.bankAccountId,
    payment_method_type: PaymentMethodType.BANK_ACCOUNT,
    payment_method_sub_type: type,
    title: account.accountName,
    text: maskedDigits(account.lastFour),
    hasVidazavu: isBalanceApplied,
  };
}

const notCharged: unknown[] = [
  VirtualCardStatus.EXPIRED,
  VirtualCardStatus.CANCELLED,
  VirtualCardStatus.ACTIVE,
];

/** What paid the purchase, or will. Before a shop has charged the card, all that there is to tell is its limit. */
export function getDisplayPaymentDetailsFromPurchase(
  purchase: Purchase,
): NonNullable<VirtualCardView['paymentDetails']> {
  const [transfer] = purchase?.achTransactionsByPurchaseIdList ?? [];
  const names = paymentMethodsOf({ paymentMethods: purchase?.paymentMethod });
  const type = names.length === 1 ? names[0] : names.find((name) => name !== PaymentMethodType.VIDAZAVU);
  const funding = fundingOf(purchase, isFromBalance(settingsOf(purchase)));
  const card = purchase?.bankCardByPurchaseBankCardId;
  const isBank = type === PaymentMethodType.BANK_ACCOUNT;
  const isCharged =
    !notCharged.includes(purchase?.virtualCardByVirtualCardId?.status) &&
    !['CANCELLED', 'PROCESSING'].includes(purchase?.status ?? '');
  const backup = transfer?.bankCardByBackupBankCardId;
  return {
    mainPaymentMethod: type
      ? { type, subType: isBank ? funding?.payment_method_sub_type : card?.cardType }
      : null,
    backupPaymentMethod: backup ? { ...backup, payment_method_type: PaymentMethodType.BANK_CARD } : null,
    backupChargedInsteadOfMain:
      transfer?.achStatus === 'CANCELLED' && transfer.backupPaymentStatus === 'COMPLETED',
    totalTransactionAmount: isCharged ? purchase?.clearingAmount : purchase?.purchaseAmount,
    vidazavuAmountUsed: isCharged ? purchase?.vidazavuAmount : 0,
    gatewayAmountUsed: isCharged
      ? addAmounts(purchase?.clearingAmount ?? Number.NaN, -(purchase?.vidazavuAmount ?? 0))
      : 0,
    paymentMethodDetails: funding,
  };
}

const used: unknown[] = [VirtualCardStatus.USED, VirtualCardStatus.REFUNDED, VirtualCardStatus.DISPUTED];

/** One purchase as the app shows it. Nothing is known of an absent one, and that is what its record says. */
export function mapVirtualCardPurchaseToView(
  purchase: Purchase,
  paymentMethodRateFees?: readonly DynamicRate[] | null,
): VirtualCardView {
  const status = purchase?.virtualCardByVirtualCardId?.status;
  const settings = settingsOf(purchase);
  const offer = purchase?.offerByPurchaseOfferId;
  const rates = offer?.offerRatesByOfferIdList?.[0];
  const paymentDetails = getDisplayPaymentDetailsFromPurchase(purchase);
  return {
    purchaseId: purchase?.purchaseId,
    purchaseDisplayId: purchase?.purchaseDisplayId,
    isActive: status === VirtualCardStatus.ACTIVE,
    isUsed: used.includes(status),
    isExpired: status === VirtualCardStatus.EXPIRED,
    isCancelled: status === VirtualCardStatus.CANCELLED,
    type: purchase?.type,
    bankAccountId: settings?.bankAccountId,
    purchaseAmount: purchase?.purchaseAmount,
    isVidazavuUsed: settings && isFromBalance(settings),
    purchaseStatus: purchase?.status,
    seatId: purchase?.purchaserSeatId,
    userId: purchase?.purchaserUserId,
    rewardAmount: purchase?.seat_reward_value || 0,
    rewardPercent: rates?.displayBoostReward
      ? rates.boostRewardValue
      : getRewardPercentageByPaymentMethod({
          maxRewardPercentage: rates?.maxUserRewardValue,
          paymentMethodType: paymentDetails.mainPaymentMethod?.type,
          paymentMethodSubType: paymentDetails.mainPaymentMethod?.subType,
          paymentMethodRateFees,
        }),
    orderTransactionDate: purchase?.transactionDate,
    displayTransactionDate: dayOf(purchase?.transactionDate),
    orderProcessedDate: purchase?.processedDate,
    displayOrderProcessedDate: dayOf(purchase?.processedDate),
    paymentDetails,
    merchant: getMerchantFromPurchase(purchase),
    virtualCard: getVirtualCardDetailsFromPurchase(purchase),
    isRefunded: purchase?.refundByPurchaseId?.status === 'REFUNDED',
    vendorName: offer?.vendorByOfferingVendorId?.name,
    bankLogo: offer?.merchantByOfferingMerchantId?.logoUrl,
    offerId: offer?.offerId,
  };
}
