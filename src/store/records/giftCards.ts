import type { HeldGiftCard } from '@zelto/backend-constants/giftCardAnswer';

/** A bought card as far as it is known: its id alone until it has been revealed. */
export type GiftCard = Partial<HeldGiftCard>;
