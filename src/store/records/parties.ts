import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_USER_PARTY_METRICS, ListedParty, PartyAnswer } from '@/hooks/parties/partyDocuments';

type Listed = ListedParty;
type Viewed = PartyAnswer['party'];
type Settings = Listed['partySettingsByExclusiveRateIdList'][number];
type Offer = NonNullable<Listed['offerByOfferId']>;
type Shop = NonNullable<Offer['merchantByOfferingMerchantId']>;

export type PartyTier = Listed['exclusiveRateTiersByExclusiveRateIdList'][number];

/** An address, or a picture of the app's own. */
type PartyPicture = { url?: string | number | null };

export interface PartyMedia {
  featured_image?: PartyPicture[] | null;
  rsvp_media?: PartyPicture[] | null;
  live_media?: PartyPicture[] | null;
  is_rsvp_and_live_media_same?: boolean | null;
}

type Guest = NonNullable<
  Viewed['exclusiveRatesMembershipsByExclusiveRateIdList'][number]['userGroupByGroupId']
>['userGroupMembersByGroupIdList'][number];

/** Somebody who has joined. Lists know only the id. */
export interface PartyMember {
  userId: Guest['userId'];
  userByUserId?: Pick<
    NonNullable<Guest['userByUserId']>,
    'firstName' | 'lastName' | 'userName' | 'accountByOwnedAccountId'
  > | null;
}

interface PartyBase {
  exclusive_rate_id: string;
  merchant_id?: Shop['merchantId'];
  merchant_name?: Shop['name'];
  vendor_id?: Offer['offeringVendorId'];
  name: Listed['name'];
  status: Listed['status'];
  start_date: Listed['startDate'];
  end_date: Listed['endDate'];
  is_paused: boolean;
  party_media?: PartyMedia | null;
  rsvp_start_date?: Settings['rsvpStartDate'];
  rsvp_min?: Settings['rsvpMin'];
  rsvp_max?: Settings['rsvpMax'];
  /** Members who have joined. */
  partyTotalParticipants: Listed['partyTotalParticipants'];
  logo_url: { uri?: string };
  total_max_cap_spend?: Listed['totalMaxCap'];
  tiers: PartyTier[];
  instant_rate: Listed['instantRate'];
  denominations: Listed['denominations'];
  denominations_type?: Offer['denominationsType'];
  has_party_goal_been_met: boolean;
}

/** A party in a list. */
export interface PartyRecord extends PartyBase {
  is_featured: Listed['isFeatured'];
  description?: Settings['partyDescription'];
  /** The signed-in member has joined. */
  isRsvped: Listed['isRsvped'];
  /** The best rate of all tiers. */
  earning_potential?: number;
  allowed_payment_methods: Listed['allowedPaymentMethods'];
  users: Pick<PartyMember, 'userId'>[];
  people_needed_to_shop: number;
}

/** Opens the featured parties, and is none itself. */
export interface PartyPromo {
  name: string;
  subtitle: string;
  /** No date: never sort by it or show it. */
  end_date: string;
  is_featured: true;
  party_media: PartyMedia;
}

export type FeaturedEntry = PartyRecord | PartyPromo;

/** The party being viewed or bought, with the member's own part in it. */
export interface PurchasePartyRecord extends PartyBase {
  offer_id?: Offer['offerId'];
  /** Not a number when nobody knows. */
  contributed_amount: number;
  party_description?: Settings['partyDescription'];
  /** Members still missing. */
  rsvp_min_met: number;
  party_spend_limit_per_user?: Settings['partySpendLimitPerUser'];
  user_total_party_spent?: NonNullable<PartyAnswer['partySpent']>['partyUserSpent'];
  user_total_party_earned?: NonNullable<PartyAnswer['partySpent']>['partyUserEarned'];
  users: PartyMember[];
  users_count: Viewed['partyTotalParticipants'];
  party_is_full: boolean;
  is_rsvp: PartyAnswer['isRSVPed'];
  total_party_earned: PartyAnswer['totalPartyEarned'];
  people_still_needed_to_shop: number;
}

export type UserPartyMetrics = Partial<
  Omit<NonNullable<ResultOf<typeof GET_USER_PARTY_METRICS>['getUserPartyMetrics']>, '__typename'>
>;
