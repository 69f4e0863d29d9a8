export interface GiftCard {
  giftCardId?: string;
}
