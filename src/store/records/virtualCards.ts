import type { VirtualCardStatus } from '@/constants/appEnums';
import type { CardActivityRow } from '@/hooks/virtualCards/queryDocuments';
import type { Decimal } from './amounts';
import type { PaymentMethod } from './funding';

/** A one-time virtual card and its purchase as the screens show them. */
export interface VirtualCardView {
  purchaseId?: string | null;
  purchaseDisplayId?: string | null;
  isActive?: boolean;
  isUsed?: boolean;
  isExpired?: boolean;
  isCancelled?: boolean;
  isRefunded?: boolean;
  type?: string | null;
  bankAccountId?: string | null;
  purchaseAmount?: Decimal | null;
  /** Paid in part from the balance. */
  isVidazavuUsed?: boolean | null;
  purchaseStatus?: string | null;
  seatId?: string | null;
  userId?: string | null;
  rewardAmount?: Decimal;
  rewardPercent?: Decimal | null;
  orderTransactionDate?: string | null;
  displayTransactionDate?: string | null;
  orderProcessedDate?: string | null;
  displayOrderProcessedDate?: string | null;
  paymentDetails?: {
    mainPaymentMethod?: { type?: string | null; subType?: string | null } | null;
    backupPaymentMethod?: PaymentMethod | null;
    backupChargedInsteadOfMain?: boolean;
    totalTransactionAmount?: Decimal | null;
    vidazavuAmountUsed?: Decimal | null;
    gatewayAmountUsed?: Decimal | null;
    paymentMethodDetails?: PaymentMethod | null;
  };
  merchant?: { name?: string | null; logoUrl?: string | null };
  virtualCard?: {
    virtualCardId?: string | null;
    status?: VirtualCardStatus | null;
    last4?: string | null;
    expMMYY?: string | null;
    /** The card's limit. */
    initialAmount?: Decimal | null;
    usedAmount?: Decimal | null;
    expiresAt?: string | null;
    appleWalletEnabled?: boolean | null;
    googleWalletEnabled?: boolean | null;
    lockDate?: string | null;
  };
  vendorName?: string | null;
  bankLogo?: string | null;
  /** What it was made for. */
  offerId?: string | null;
}

/** A payment made with a virtual card, as a row of the transaction history. What paid it stands beside it. */
export interface VirtualCardActivity extends Partial<CardActivityRow> {
  transactionType?: string;
  type?: string;
  dateTime?: string | null;
  storeName?: string | null;
  merchant?: { name?: string | null; logo?: string | null; merchantId?: string | null };
  virtualCard?: { originalCurrencyCode?: string | null; originalCurrencyAmount?: Decimal | null };
  bankAccountId?: string;
  accountName?: string | null;
  lastFour?: string | null;
  bankCardId?: string;
  cardProcesser?: string | null;
  lastFourDigits?: string | null;
}

export interface UserVirtualCardSettings {
  /** The limit in dollars that a new card starts with. */
  defaultCardBalance?: Decimal | null;
}
