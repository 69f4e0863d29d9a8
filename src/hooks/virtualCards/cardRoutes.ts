import type { VirtualCardReviewType } from '@/constants/appEnums';
import type { VirtualCardView } from '@/store/records/virtualCards';

/** The card-linked offer of the page that led here, handed on as it is. */
export type CloDetails = object;

/** The tabs of the page that led here. */
export interface TabState {
  tabSelection?: unknown;
  setTabSelection?: unknown;
}

export interface CardOptions extends TabState {
  cloDetails?: CloDetails;
}

/** What the card's page shows: a card, or why there is none. */
export interface CardDetails extends CardOptions {
  virtualCard?: VirtualCardView | null;
  /** From the pending actions: a card too, or its id. */
  virtualCardId?: VirtualCardView | string | null;
  reviewType?: VirtualCardReviewType;
  /** What the notice's button does. A restored history has lost it. */
  reviewAction?: () => void;
  spendLimitType?: string;
}
