/** What the pages that sell gift cards are made of. */

export { AlertModal } from './AlertModal';
export { GiftCardDenominationsSort } from './denominations';
export { GiftCardAmount } from './GiftCardAmount';
export { GiftCardBottomNavBar } from './GiftCardBottomNavBar';
export { GiftCardBottomSheet } from './GiftCardBottomSheet';
export { GiftCardConfirmationModal } from './GiftCardConfirmationModal';
export { GiftCardEarnBadge } from './GiftCardEarnBadge';
export { GiftCardEarnWithFlashDeal } from './GiftCardEarnWithFlashDeal';
export { GiftCardFixedDenominations } from './GiftCardFixedDenominations';
export { GiftCardFixedDenominationsContent } from './GiftCardFixedDenominationsContent';
export { GiftCardPurchaseHeader } from './GiftCardPurchaseHeader';
export { GiftCardSortByBottomSheet } from './GiftCardSortByBottomSheet';
export { GiftCardWhatAreFlashDeals } from './GiftCardWhatAreFlashDeals';
export { ADDITIONAL_BOTTOM_SPACE, TOP_PADDING } from './purchaseLayout';
