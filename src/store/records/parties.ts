import type { Decimal } from './amounts';

export interface PartyTier {
  tierNumber?: number | null;
  rewardRatePercent?: Decimal | null;
  /** What all members together must have spent for the tier to begin. */
  minAmount?: Decimal | null;
  status?: string | null;
}

export interface PartyMedia {
  featured_image?: { url?: string | null }[] | null;
  rsvp_media?: { url?: string | null }[] | null;
  live_media?: { url?: string | null }[] | null;
  is_rsvp_and_live_media_same?: boolean | null;
}

export interface PartyMember {
  userId?: string | null;
  userByUserId?: {
    userId?: string | null;
    firstName?: string | null;
    lastName?: string | null;
    userName?: string | null;
    accountByOwnedAccountId?: { accountId?: string | null; accountAvatarUrl?: string | null } | null;
  } | null;
}

interface PartyBase {
  exclusive_rate_id: string;
  merchant_id?: string | null;
  vendor_id?: string | null;
  name?: string | null;
  status?: string | null;
  start_date?: string | null;
  end_date?: string | null;
  is_paused?: boolean;
  party_media?: PartyMedia | null;
  rsvp_start_date?: string | null;
  rsvp_min?: number | null;
  rsvp_max?: number | null;
  /** Members who have joined. */
  partyTotalParticipants?: number | null;
  logo_url?: { uri?: string | null };
  merchant_name?: string | null;
  total_max_cap_spend?: Decimal | null;
  users?: PartyMember[];
  tiers?: PartyTier[] | null;
  instant_rate?: Decimal | null;
  denominations?: Decimal[] | null;
  denominations_type?: string | null;
  has_party_goal_been_met?: boolean;
}

/** A party in a list. */
export interface PartyRecord extends PartyBase {
  is_featured?: boolean | null;
  description?: string | null;
  /** The signed-in member has joined. */
  isRsvped?: boolean | null;
  /** The best rate of all tiers. */
  earning_potential?: number | null;
  allowed_payment_methods?: string[] | null;
  people_needed_to_shop?: number;
}

/** The party being viewed or bought, with the member's own part in it. */
export interface PurchasePartyRecord extends PartyBase {
  offer_id?: string | null;
  contributed_amount?: number;
  party_description?: string | null;
  /** Members still missing. */
  rsvp_min_met?: number;
  party_spend_limit_per_user?: Decimal | null;
  user_total_party_spent?: Decimal | null;
  user_total_party_earned?: Decimal | null;
  users_count?: number | null;
  party_is_full?: boolean;
  is_rsvp?: boolean | null;
  total_party_earned?: Decimal | null;
  people_still_needed_to_shop?: number;
}

export interface UserPartyMetrics {
  userTotalPartyCount?: number | null;
  userTotalPartyPurchaseAmount?: Decimal | null;
  userTotalPartyReward?: Decimal | null;
}
