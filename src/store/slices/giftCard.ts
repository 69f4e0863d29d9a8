import { createReducer, replacer } from '../createReducer';
import type { GiftCard } from '../records/giftCards';
import type { Merchant, Offer, RateServiceOffer } from '../records/merchants';

export const SET_GIFT_CARD_MERCHANT = 'gift-card/SET_GIFT_CARD_MERCHANT';
export const SET_GIFT_CARD_OFFER = 'gift-card/SET_GIFT_CARD_OFFER';
export const SET_PARTY_GIFT_CARD_OFFER = 'gift-card/SET_PARTY_GIFT_CARD_OFFER';
export const SET_REFETCH_ACTIVE_CARDS = 'gift-card/SET_REFETCH_ACTIVE_CARDS';
export const SET_REFETCH_INACTIVE_CARDS = 'gift-card/SET_REFETCH_INACTIVE_CARDS';

/** A list's record, the whole merchant, or its id alone while it loads. */
export type SelectedMerchant = Merchant;
export type SelectedOffer = Offer | RateServiceOffer;

/** Empty records stand for nothing selected. */
export interface GiftCardState {
  userActiveGiftCards: GiftCard[];
  userArchivedGiftCards: GiftCard[];
  totalActiveCount?: number;
  selectedGiftCardMerchant: SelectedMerchant;
  selectedGiftCardOffer: SelectedOffer;
  selectedPartyGiftCardOffer: SelectedOffer;
  /** The card just bought, then its revealed details. */
  selectedGiftCard: GiftCard;
  /** Each list raises the other's flag when a card moves over to it. */
  shouldRefetchActiveCards: boolean;
  shouldRefetchInactiveCards: boolean;
}

const initialState = (): GiftCardState => ({
  userActiveGiftCards: [],
  userArchivedGiftCards: [],
  selectedGiftCardMerchant: {},
  selectedGiftCardOffer: {},
  selectedPartyGiftCardOffer: {},
  selectedGiftCard: {},
  shouldRefetchActiveCards: false,
  shouldRefetchInactiveCards: false,
});

const without = (cards: GiftCard[], giftCardId: string) =>
  cards.some((card) => card.giftCardId === giftCardId)
    ? cards.filter((card) => card.giftCardId !== giftCardId)
    : cards;

const replace = replacer<GiftCardState>();

export default createReducer(initialState, {
  SET_GIFT_CARDS: (state, action: Partial<GiftCardState>) => {
    const { type: _type, ...fields } = action as Partial<GiftCardState> & { type: string };
    return { ...state, ...fields };
  },
  UPDATE_GIFT_CARD: (state, { giftCardId }: { giftCardId: string }) => ({
    ...state,
    userActiveGiftCards: without(state.userActiveGiftCards, giftCardId),
    userArchivedGiftCards: without(state.userArchivedGiftCards, giftCardId),
  }),
  SET_SELECTED_GIFT_CARD: replace('selectedGiftCard'),
  [SET_GIFT_CARD_MERCHANT]: replace('selectedGiftCardMerchant'),
  [SET_GIFT_CARD_OFFER]: replace('selectedGiftCardOffer'),
  [SET_PARTY_GIFT_CARD_OFFER]: replace('selectedPartyGiftCardOffer'),
  [SET_REFETCH_ACTIVE_CARDS]: replace('shouldRefetchActiveCards', 'shouldRefetch'),
  [SET_REFETCH_INACTIVE_CARDS]: replace('shouldRefetchInactiveCards', 'shouldRefetch'),
  RESET_GIFT_CARDS: initialState,
});

export const setGiftCardMerchant = (selectedGiftCardMerchant: SelectedMerchant) =>
  ({ type: SET_GIFT_CARD_MERCHANT, selectedGiftCardMerchant }) as const;
export const setGiftCardOffer = (selectedGiftCardOffer: SelectedOffer) =>
  ({ type: SET_GIFT_CARD_OFFER, selectedGiftCardOffer }) as const;
export const setGiftCardPartyOffer = (selectedPartyGiftCardOffer: SelectedOffer) =>
  ({ type: SET_PARTY_GIFT_CARD_OFFER, selectedPartyGiftCardOffer }) as const;
export const setRefetchActiveCards = (shouldRefetch: boolean) =>
  ({ type: SET_REFETCH_ACTIVE_CARDS, shouldRefetch }) as const;
export const setRefetchInactiveCards = (shouldRefetch: boolean) =>
  ({ type: SET_REFETCH_INACTIVE_CARDS, shouldRefetch }) as const;
