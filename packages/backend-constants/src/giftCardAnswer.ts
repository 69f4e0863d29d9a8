/**
 * What the backend answers to whoever opens a gift card that they hold, at `/user/gift-card/query`. Every field is always
 * there: one that is added here does not compile until the sandbox sends it.
 */

/** Amounts come as numbers or as text. */
type Amount = number | string;

export interface GiftCardAnswer {
  giftCardReveal: GiftCardCode | null;
  usageInstructions: UsageInstruction[] | null;
  giftCardDetailsById: HeldGiftCard;
}

/** What a card is paid with: as good as cash, so it stays on the page that shows it. */
export interface GiftCardCode {
  /** May be a web address. */
  code: string | null;
  pin: string | null;
  barcodeType: string | null;
  barcode_generator_url: string | null;
  isVisaPrepaid: boolean;
  daysLeft: number | null;
}

/** An entry of a list of instructions; `type` and `order` name it. */
export interface InstructionEntry {
  type: string;
  order: number;
  text: string;
  imageUrl: string | null;
}

/** How to pay with a card in one place: in the shop, online. */
export interface UsageInstruction {
  channel: string;
  video: {
    hasVideo: boolean | null;
    videoUrl: string | null;
    title: string | null;
    imageUrl: string | null;
  } | null;
  steps: InstructionEntry[] | null;
  troubleshoot: InstructionEntry[] | null;
  note: string | null;
}

/** A bought card. Its code is never among this. */
export interface HeldGiftCard {
  giftCardId: string;
  /** The account that it was bought with. Only that one may change it. */
  accountId: string;
  status: string;
  /** The balance as the member keeps it. */
  currentValue: Amount;
  purchaseValue: Amount;
  updatedAt: string | null;
  startDate: string | null;
  /** The first day on which the card is worth nothing. */
  endDate: string | null;
  merchantByOfferingMerchantId: GiftCardMerchant | null;
  offerByOfferId: {
    externalOfferStoreId: string | null;
    termsAndConditions: string | null;
    vendorByOfferingVendorId: { name: string | null } | null;
  } | null;
  userPurchaseByPurchasedGiftCardId: GiftCardPurchase | null;
}

export interface GiftCardMerchant {
  name: string | null;
  type: string | null;
  logoUrl: string | null;
  websiteUrl: string | null;
  balanceCheckSteps: string | null;
  balanceCheckPhoneNumber: string | null;
  balanceCheckUrl: string | null;
}

/** How a gift card was paid for, and what it earned. */
export interface GiftCardPurchase {
  purchaseId: string;
  /** "REFUNDED" when the money went back. */
  status: string | null;
  /** The order number that the member sees. */
  purchaseDisplayId: string | null;
  /** Cashback in dollars. */
  seatRewardValue: Amount | null;
  /** A JSON list of payment kinds. */
  paymentMethod: string | null;
  bankCardByPurchaseBankCardId: NetworkCard | null;
  paypalByPaypalVaultId: { email: string | null } | null;
  /** Only the first entry counts. */
  achTransactionsByPurchaseIdList: BankDebit[] | null;
}

export interface NetworkCard {
  cardProcesser: string | null;
  lastFourDigits: string | null;
}

export interface BankDebit {
  achStatus: string | null;
  /** Is charged when the bank does not pay. */
  bankCardByBackupBankCardId: NetworkCard | null;
  bankAccountByBankAccountId: {
    lastFour: string | null;
    /** The logo is a PNG in Base64. */
    plaidCredentialByPlaidCredentialId: { institutionLogo: string | null } | null;
  } | null;
}
