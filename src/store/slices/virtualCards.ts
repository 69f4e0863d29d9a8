/*
 * Holds what the app knows of the member's virtual cards: the cards themselves, the offers and the
 * selection made among them, the progress of work on cards, and the activity shown for them. The
 * action creators at the end build plain actions, and the reducer copies their fields into the
 * state. Only the loading status has a handler of its own, because it is filed both for the slice
 * as a whole and by card. The fields are set independently, so a caller that changes one also
 * updates those that should go with it.
 */
import { VirtualCardLoadingType } from '@/constants/appEnums';
import { createReducer, replacer } from '../createReducer';
import type { Merchant } from '../records/merchants';
import type { PostPrivacy } from '../records/social';
import type { InfoVideoStory } from '../records/stories';
import type { VirtualCardActivity, VirtualCardView } from '../records/virtualCards';

export const SET_ACTIVE_VIRTUAL_CARD = 'virtual-card/SET_ACTIVE_VIRTUAL_CARD';
export const SET_PREVIOUS_VIRTUAL_CARDS = 'virtual-card/SET_PREVIOUS_VIRTUAL_CARDS';
export const SET_PREVIEW_EXPERIENCE_SEEN = 'virtual-card/SET_PREVIEW_EXPERIENCE_SEEN';
export const SET_VC_ONBOARDING_COMPLETED = 'virtual-card/SET_VC_ONBOARDING_COMPLETED';
export const SET_HAS_ACCESS_TO_ORDER_VIRTUAL_CARDS = 'virtual-card/SET_HAS_ACCESS_TO_ORDER_VIRTUAL_CARDS';
export const SET_VIRTUAL_CARD_OFFERS = 'virtual-card/SET_VIRTUAL_CARD_OFFERS';
export const SET_SELECTED_VIRTUAL_CARD_OFFER = 'virtual-card/SET_SELECTED_VIRTUAL_CARD_OFFER';
export const SET_SELECTED_VIRTUAL_CARD_PURCHASE = 'virtual-card/SET_SELECTED_VIRTUAL_CARD_PURCHASE';
export const SET_VIRTUAL_CARD_LOADING_STATUS = 'virtual-card/SET_VIRTUAL_CARD_LOADING_STATUS';
export const SET_VIRTUAL_CARD_POST_PRIVACY = 'virtual-card/SET_VIRTUAL_CARD_POST_PRIVACY';
export const SET_VIRTUAL_CARD_BALANCE = 'virtual-card/SET_VIRTUAL_CARD_BALANCE';
export const SET_VIRTUAL_CARD_VENDOR = 'virtual-card/SET_VIRTUAL_CARD_VENDOR';
export const SET_VIRTUAL_CARD_ENROLLMENT_CAMPAIGN_STORIES =
  'virtual-card/SET_VIRTUAL_CARD_ENROLLMENT_CAMPAIGN_STORIES';
export const SET_LATEST_VIRTUAL_CARD_TRANSACTION_ACTIVITY =
  'virtual-card/SET_LATEST_VIRTUAL_CARD_TRANSACTION_ACTIVITY';
export const SET_TRANSACTION_ACTIVITY_HISTORY_LIST = 'virtual-card/SET_TRANSACTION_ACTIVITY_HISTORY_LIST';
export const RESET_VIRTUAL_CARDS_DEFAULTS = 'virtual-card/RESET_VIRTUAL_CARDS_DEFAULTS';

export interface VirtualCardsState {
  /**
   * Replacing the active card touches no other field: the old one is not moved to
   * previousVirtualCards, and balance, vendor and selections stay as they were.
   */
  activeVirtualCard: VirtualCardView | null;
  previousVirtualCards: VirtualCardView[];
  /** These three are all that is stored of the slice. */
  previewExperienceSeen: boolean;
  onboardingCompleted: boolean;
  /** Who is to see the post of the latest card for which that was picked. A card that takes its place makes another post. */
  pickedPrivacy: { virtualCardId: string; postPrivacy: PostPrivacy } | null;
  /**
   * Starts as true, unlike the other flags, so access is assumed until an action says otherwise.
   */
  hasAccessToOrderVirtualCards: boolean;
  /** Merchants with the offer that a card can be created for. */
  virtualCardOffers: Merchant[];
  /**
   * A whole merchant and not an id, so a new list of offers does not refresh it.
   */
  selectedVirtualCardOffer: Merchant | null;
  selectedVirtualCardPurchase: VirtualCardView | null;
  /** The latest work on any card. */
  virtualCardLoadingStatus: VirtualCardLoadingType;
  /** What is being done to each card, by its id. */
  workOnCards: Record<string, VirtualCardLoadingType>;
  /** Dollars on the card in view, and who issued it. */
  cardBalance: number | null;
  /**
   * Balance and vendor have separate actions, so switching to another card takes one for each.
   */
  vendorName: string | null;
  virtualCardEnrollmentCampaignStories: InfoVideoStory[];
  /**
   * Starts as {} and not null, so reading a field before the first set gives undefined instead of
   * throwing.
   */
  latestVirtualCardTransactionActivity: VirtualCardActivity;
  /**
   * Replaced whole by its action; whoever adds entries passes the earlier ones along.
   */
  transactionActivityHistoryList: VirtualCardActivity[];
}

/**
 * A function, so that each call makes new arrays and objects. It serves as the starting state and
 * as the handler of the reset.
 */
const initialState = (): VirtualCardsState => ({
  activeVirtualCard: null,
  previousVirtualCards: [],
  previewExperienceSeen: false,
  onboardingCompleted: false,
  pickedPrivacy: null,
  hasAccessToOrderVirtualCards: true,
  virtualCardOffers: [],
  selectedVirtualCardOffer: null,
  selectedVirtualCardPurchase: null,
  virtualCardLoadingStatus: VirtualCardLoadingType.LOADED,
  workOnCards: {},
  cardBalance: null,
  vendorName: null,
  virtualCardEnrollmentCampaignStories: [],
  latestVirtualCardTransactionActivity: {},
  transactionActivityHistoryList: [],
});

/**
 * Makes a handler that copies one field of the action into the state. The name is the same on both
 * sides unless a second argument gives the action's, so renaming a field here means renaming it in
 * its action creator too.
 */
const replace = replacer<VirtualCardsState>();

export default createReducer(initialState, {
  [SET_ACTIVE_VIRTUAL_CARD]: replace('activeVirtualCard'),
  [SET_PREVIOUS_VIRTUAL_CARDS]: replace('previousVirtualCards'),
  [SET_PREVIEW_EXPERIENCE_SEEN]: replace('previewExperienceSeen'),
  [SET_VC_ONBOARDING_COMPLETED]: replace('onboardingCompleted'),
  [SET_HAS_ACCESS_TO_ORDER_VIRTUAL_CARDS]: replace('hasAccessToOrderVirtualCards'),
  [SET_VIRTUAL_CARD_OFFERS]: replace('virtualCardOffers'),
  [SET_SELECTED_VIRTUAL_CARD_OFFER]: replace('selectedVirtualCardOffer', 'virtualCardOffer'),
  [SET_SELECTED_VIRTUAL_CARD_PURCHASE]: replace('selectedVirtualCardPurchase'),
  // Without a card id, or with an empty one, only the overall status changes. With an id the same
  // value is also filed under that card: LOADED for card 'a' makes the overall status LOADED while
  // the entry of card 'b' stays as it was. Entries are overwritten but not removed until the
  // reset. The payload type comes from the action creator, so the two cannot drift apart.
  [SET_VIRTUAL_CARD_LOADING_STATUS]: (
    state,
    { virtualCardLoadingStatus, virtualCardId }: ReturnType<typeof setVirtualCardLoadingStatus>,
  ) => ({
    ...state,
    virtualCardLoadingStatus,
    ...(virtualCardId && {
      workOnCards: { ...state.workOnCards, [virtualCardId]: virtualCardLoadingStatus },
    }),
  }),
  [SET_VIRTUAL_CARD_POST_PRIVACY]: replace('pickedPrivacy'),
  [SET_VIRTUAL_CARD_BALANCE]: replace('cardBalance'),
  [SET_VIRTUAL_CARD_VENDOR]: replace('vendorName'),
  [SET_VIRTUAL_CARD_ENROLLMENT_CAMPAIGN_STORIES]: replace('virtualCardEnrollmentCampaignStories'),
  [SET_LATEST_VIRTUAL_CARD_TRANSACTION_ACTIVITY]: replace('latestVirtualCardTransactionActivity'),
  [SET_TRANSACTION_ACTIVITY_HISTORY_LIST]: replace('transactionActivityHistoryList'),
  [RESET_VIRTUAL_CARDS_DEFAULTS]: initialState,
});

export const setActiveVirtualCard = (activeVirtualCard: VirtualCardView | null) =>
  ({ type: SET_ACTIVE_VIRTUAL_CARD, activeVirtualCard }) as const;
export const setPreviousVirtualCards = (previousVirtualCards: VirtualCardView[]) =>
  ({ type: SET_PREVIOUS_VIRTUAL_CARDS, previousVirtualCards }) as const;
export const setPreviewExperienceSeen = (previewExperienceSeen: boolean) =>
  ({ type: SET_PREVIEW_EXPERIENCE_SEEN, previewExperienceSeen }) as const;
/**
 * Fills onboardingCompleted, in spite of the different word in its name.
 */
export const setVirtualCardOnboardingSeen = (onboardingCompleted: boolean) =>
  ({ type: SET_VC_ONBOARDING_COMPLETED, onboardingCompleted }) as const;
export const setHasAccessToOrderVirtualCards = (hasAccessToOrderVirtualCards: boolean) =>
  ({ type: SET_HAS_ACCESS_TO_ORDER_VIRTUAL_CARDS, hasAccessToOrderVirtualCards }) as const;
export const setVirtualCardOffers = (virtualCardOffers: Merchant[]) =>
  ({ type: SET_VIRTUAL_CARD_OFFERS, virtualCardOffers }) as const;
/**
 * Carries virtualCardOffer, which the handler stores as selectedVirtualCardOffer; null clears the
 * selection.
 */
export const setSelectedVirtualCardOffer = (virtualCardOffer: Merchant | null) =>
  ({ type: SET_SELECTED_VIRTUAL_CARD_OFFER, virtualCardOffer }) as const;
export const setSelectedVirtualCardPurchase = (selectedVirtualCardPurchase: VirtualCardView | null) =>
  ({ type: SET_SELECTED_VIRTUAL_CARD_PURCHASE, selectedVirtualCardPurchase }) as const;
/**
 * Leave out the id for work that belongs to no single card; workOnCards then stays unchanged.
 */
export const setVirtualCardLoadingStatus = (
  virtualCardLoadingStatus: VirtualCardLoadingType,
  virtualCardId?: string | null,
) => ({ type: SET_VIRTUAL_CARD_LOADING_STATUS, virtualCardLoadingStatus, virtualCardId }) as const;
/**
 * The id is stored with the choice but not compared with the active card here, so a reader checks
 * that it matches before using the privacy. Null withdraws the choice.
 */
export const setVirtualCardPostPrivacy = (pickedPrivacy: VirtualCardsState['pickedPrivacy']) =>
  ({ type: SET_VIRTUAL_CARD_POST_PRIVACY, pickedPrivacy }) as const;
/**
 * Null says that no balance is held, which is different from a balance of 0.
 */
export const setVirtualCardBalance = (cardBalance: number | null) =>
  ({ type: SET_VIRTUAL_CARD_BALANCE, cardBalance }) as const;
export const setVirtualCardVendor = (vendorName: string | null) =>
  ({ type: SET_VIRTUAL_CARD_VENDOR, vendorName }) as const;
export const setVirtualCardEnrollmentCampaignStories = (
  virtualCardEnrollmentCampaignStories: InfoVideoStory[],
) => ({ type: SET_VIRTUAL_CARD_ENROLLMENT_CAMPAIGN_STORIES, virtualCardEnrollmentCampaignStories }) as const;
export const setLatestVirtualCardTransactionActivity = (
  latestVirtualCardTransactionActivity: VirtualCardActivity,
) => ({ type: SET_LATEST_VIRTUAL_CARD_TRANSACTION_ACTIVITY, latestVirtualCardTransactionActivity }) as const;
export const setTransactionActivityHistoryList = (transactionActivityHistoryList: VirtualCardActivity[]) =>
  ({ type: SET_TRANSACTION_ACTIVITY_HISTORY_LIST, transactionActivityHistoryList }) as const;
/**
 * Also returns the three stored fields to false, false and null, and sets
 * hasAccessToOrderVirtualCards back to true.
 */
export const resetVirtualCardDefaults = () => ({ type: RESET_VIRTUAL_CARDS_DEFAULTS }) as const;
