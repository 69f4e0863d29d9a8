import { createReducer, replacer } from '../createReducer';
import type { Merchant } from '../records/merchants';
import type { FeaturedEntry, PartyRecord, PurchasePartyRecord, UserPartyMetrics } from '../records/parties';
import type { InfoVideoStory } from '../records/stories';

export const SET_FEATURED_PARTIES = 'party/SET_FEATURED_PARTIES';
export const SET_ACTIVE_PARTIES = 'party/SET_ACTIVE_PARTIES';
export const SET_PAST_PARTIES = 'party/SET_PAST_PARTIES';
export const SET_UPCOMING_PARTIES = 'party/SET_UPCOMING_PARTIES';
export const SET_USERS_CURRENT_PARTIES = 'party/SET_USERS_CURRENT_PARTIES';
export const SET_USERS_PAST_PARTIES = 'party/SET_USERS_PAST_PARTIES';
export const SET_CURRENT_PARTY_DATA = 'party/SET_CURRENT_PARTY_DATA';
export const SET_INITIAL_PARTY_DATA = 'party/SET_INITIAL_PARTY_DATA';
export const SET_REGULAR_MERCHANT_DATA = 'party/SET_REGULAR_MERCHANT_DATA';
export const SET_USER_PARTY_METRICS_DATA = 'party/SET_USER_PARTY_METRICS_DATA';
export const SET_PARTIES_ENROLLMENT_CAMPAIGN_STORIES = 'party/SET_PARTIES_ENROLLMENT_CAMPAIGN_STORIES';

export interface PartyState {
  activeParties: PartyRecord[];
  featuredParties: FeaturedEntry[];
  pastParties: PartyRecord[];
  upcomingParties: PartyRecord[];
  usersCurrentParties: PartyRecord[];
  usersPastParties: PartyRecord[];
  usersUpcomingParties: PartyRecord[];
  /** The party being viewed, and its merchant outside the party. */
  currentPartyData: PurchasePartyRecord | null;
  regularMerchantData: Merchant | null;
  userPartyMetrics: UserPartyMetrics | null;
  partiesEnrollmentCampaignStories: InfoVideoStory[];
}

type InitialPartyData = Omit<
  PartyState,
  'currentPartyData' | 'regularMerchantData' | 'partiesEnrollmentCampaignStories'
>;

const initialState = (): PartyState => ({
  activeParties: [],
  featuredParties: [],
  pastParties: [],
  upcomingParties: [],
  usersCurrentParties: [],
  usersPastParties: [],
  usersUpcomingParties: [],
  currentPartyData: null,
  regularMerchantData: null,
  userPartyMetrics: {},
  partiesEnrollmentCampaignStories: [],
});

const replace = replacer<PartyState>();

export default createReducer(initialState, {
  [SET_FEATURED_PARTIES]: replace('featuredParties'),
  [SET_ACTIVE_PARTIES]: replace('activeParties'),
  [SET_PAST_PARTIES]: replace('pastParties'),
  [SET_UPCOMING_PARTIES]: replace('upcomingParties'),
  [SET_USERS_CURRENT_PARTIES]: replace('usersCurrentParties'),
  [SET_USERS_PAST_PARTIES]: replace('usersPastParties'),
  [SET_CURRENT_PARTY_DATA]: replace('currentPartyData'),
  [SET_REGULAR_MERCHANT_DATA]: replace('regularMerchantData'),
  [SET_USER_PARTY_METRICS_DATA]: replace('userPartyMetrics'),
  [SET_PARTIES_ENROLLMENT_CAMPAIGN_STORIES]: replace('partiesEnrollmentCampaignStories'),
  [SET_INITIAL_PARTY_DATA]: (state, action: InitialPartyData) => ({
    ...state,
    activeParties: action.activeParties,
    featuredParties: action.featuredParties,
    pastParties: action.pastParties,
    upcomingParties: action.upcomingParties,
    usersCurrentParties: action.usersCurrentParties,
    usersPastParties: action.usersPastParties,
    usersUpcomingParties: action.usersUpcomingParties,
    userPartyMetrics: action.userPartyMetrics,
  }),
});

export const setFeaturedParties = (featuredParties: FeaturedEntry[]) =>
  ({ type: SET_FEATURED_PARTIES, featuredParties }) as const;
export const setActiveParties = (activeParties: PartyRecord[]) =>
  ({ type: SET_ACTIVE_PARTIES, activeParties }) as const;
export const setPastParties = (pastParties: PartyRecord[]) =>
  ({ type: SET_PAST_PARTIES, pastParties }) as const;
export const setUpcomingParties = (upcomingParties: PartyRecord[]) =>
  ({ type: SET_UPCOMING_PARTIES, upcomingParties }) as const;
export const setUsersCurrentParties = (usersCurrentParties: PartyRecord[]) =>
  ({ type: SET_USERS_CURRENT_PARTIES, usersCurrentParties }) as const;
export const setUsersPastParties = (usersPastParties: PartyRecord[]) =>
  ({ type: SET_USERS_PAST_PARTIES, usersPastParties }) as const;
export const setCurrentPartyData = (currentPartyData: PurchasePartyRecord | null) =>
  ({ type: SET_CURRENT_PARTY_DATA, currentPartyData }) as const;
export const setRegularMerchantData = (regularMerchantData: Merchant | null) =>
  ({ type: SET_REGULAR_MERCHANT_DATA, regularMerchantData }) as const;
export const setUserPartyMetrics = (userPartyMetrics: UserPartyMetrics | null) =>
  ({ type: SET_USER_PARTY_METRICS_DATA, userPartyMetrics }) as const;
export const setPartiesEnrollmentCampaignStories = (partiesEnrollmentCampaignStories: InfoVideoStory[]) =>
  ({ type: SET_PARTIES_ENROLLMENT_CAMPAIGN_STORIES, partiesEnrollmentCampaignStories }) as const;

export const setInitialPartyData = (
  activeParties: PartyRecord[],
  featuredParties: FeaturedEntry[],
  pastParties: PartyRecord[],
  upcomingParties: PartyRecord[],
  usersCurrentParties: PartyRecord[],
  usersPastParties: PartyRecord[],
  usersUpcomingParties: PartyRecord[],
  userPartyMetrics: UserPartyMetrics | null,
) =>
  ({
    type: SET_INITIAL_PARTY_DATA,
    activeParties,
    featuredParties,
    pastParties,
    upcomingParties,
    usersCurrentParties,
    usersPastParties,
    usersUpcomingParties,
    userPartyMetrics,
  }) as const;
