import type { RewardStatusUserChallenge } from './challenges';
import type { PartyRecord } from './parties';
import type { PendingAction } from './standing';

/** A shop as the home page's service writes it. */
export interface HomeMerchant {
  merchant_id: string;
  name?: string | null;
  logo_url?: string | null;
}

/** All that the home page opens with, in the server's own names. Any field may be missing, and all are before the answer. */
export interface HomePageData {
  userInfo?: {
    /** Once it is there, the page is loaded. */
    user_id?: string | null;
    /** In days. */
    ageOfAccount?: number | null;
    created_at?: string | null;
    /** The parameters of the link that brought the member, as JSON. */
    referred_link_params?: string | null;
  } | null;
  userPurchaseCount?: number | null;
  isPurchaserReferred?: boolean | null;
  boostCount?: number | null;
  boostExpiredCount?: number | null;
  /** Per cent. */
  highestNonBoostedRate?: number | null;
  merchants?: HomeMerchant[] | null;
  pendingActions?: (PendingAction | null)[] | null;
  rewardStatusUserChallenge?: RewardStatusUserChallenge | null;
  nextUpParty?: PartyRecord | null;
}
