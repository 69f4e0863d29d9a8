import type { Decimal } from './amounts';

export interface GiftCard {
  giftCardId?: string;
  purchaseValue?: Decimal | null;
  completionStatus?: string | null;
  merchantByOfferingMerchantId?: { name?: string | null; logoUrl?: string | null } | null;
  offerByOfferId?: { externalOfferStoreId?: string | null; barcodeType?: string | null } | null;
  userPurchaseByPurchasedGiftCardId?: { purchaseId?: string | null; seatRewardValue?: Decimal | null } | null;
}
