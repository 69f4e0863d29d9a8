import type { Decimal } from './amounts';

/** How a gift card was paid for, and what it earned. */
export interface GiftCardPurchase {
  purchaseId?: string | null;
  /** "REFUNDED" when the money went back. */
  status?: string | null;
  /** The order number that the member sees. */
  purchaseDisplayId?: string | null;
  /** Cashback in dollars. */
  seatRewardValue?: Decimal | null;
  /** A JSON list of payment kinds. */
  paymentMethod?: string | null;
  bankCardByPurchaseBankCardId?: NetworkCard | null;
  paypalByPaypalVaultId?: { email?: string | null } | null;
  /** Only the first entry counts. */
  achTransactionsByPurchaseIdList?: BankDebit[] | null;
}

export interface NetworkCard {
  cardProcesser?: string | null;
  lastFourDigits?: string | null;
}

export interface BankDebit {
  achStatus?: string | null;
  /** Is charged when the bank does not pay. */
  bankCardByBackupBankCardId?: NetworkCard | null;
  bankAccountByBankAccountId?: {
    lastFour?: string | null;
    /** The logo is a PNG in Base64. */
    plaidCredentialByPlaidCredentialId?: { institutionLogo?: string | null } | null;
  } | null;
}

export interface GiftCardMerchant {
  name?: string | null;
  type?: string | null;
  logoUrl?: string | null;
  websiteUrl?: string | null;
  balanceCheckSteps?: string | null;
  balanceCheckPhoneNumber?: string | null;
  balanceCheckUrl?: string | null;
}

/** A bought card as far as it is known: its id alone until it has been revealed. Its code is never among this. */
export interface GiftCard {
  giftCardId?: string;
  /** The account that it was bought with. Only that one may change it. */
  accountId?: string | null;
  status?: string | null;
  /** The balance as the member keeps it. */
  currentValue?: Decimal | null;
  purchaseValue?: Decimal | null;
  completionStatus?: string | null;
  updatedAt?: string | null;
  startDate?: string | null;
  /** The first day on which the card is worth nothing. */
  endDate?: string | null;
  merchantByOfferingMerchantId?: GiftCardMerchant | null;
  offerByOfferId?: {
    externalOfferStoreId?: string | null;
    barcodeType?: string | null;
    termsAndConditions?: string | null;
    vendorByOfferingVendorId?: { name?: string | null } | null;
  } | null;
  userPurchaseByPurchasedGiftCardId?: GiftCardPurchase | null;
}
