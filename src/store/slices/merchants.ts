import { createReducer, replacer } from '../createReducer';
import type { FeaturedBanner, MerchantAndOffersRS, MerchantCategoryEntry } from '../records/merchants';

export interface MerchantsState {
  merchantCategories: MerchantCategoryEntry[];
  /** Where distances are measured from. */
  location: { longitude: number | null; latitude: number | null };
  /** The names of the categories chosen in the merchant list. */
  categoriesTabs: string[];
  noVoucherModal: boolean;
  /** Absent until first loaded. */
  featuredBanners?: FeaturedBanner[];
  /** By merchant id. */
  merchantsAndOffersRS: Record<string, MerchantAndOffersRS>;
  /** False while a merchant's rates are being asked for, true once answered; no entry: ask. */
  merchantsAndOffersRSLoaded: Record<string, boolean>;
}

const initialState = (): MerchantsState => ({
  merchantCategories: [],
  location: { longitude: null, latitude: null },
  categoriesTabs: [],
  noVoucherModal: false,
  merchantsAndOffersRS: {},
  merchantsAndOffersRSLoaded: {},
});

const replace = replacer<MerchantsState>();

export default createReducer(initialState, {
  SET_LOCATION: (state, { location }: { location: MerchantsState['location'] }) => ({
    ...state,
    location: { longitude: location.longitude, latitude: location.latitude },
  }),
  SET_FEATURED_BANNERS: replace('featuredBanners'),
  SET_CATEGORIES: replace('merchantCategories'),
  SET_CATEGORIES_TABS: replace('categoriesTabs'),
  SET_MODAL_NO_VOUCHER: replace('noVoucherModal'),
  SET_MERCHANTS_AND_OFFERS_RS: (
    state,
    { merchantsAndOffersRS }: { merchantsAndOffersRS: MerchantAndOffersRS[] },
  ) => ({
    ...state,
    merchantsAndOffersRS: {
      ...state.merchantsAndOffersRS,
      ...Object.fromEntries(merchantsAndOffersRS.map((merchant) => [merchant.merchant_id, merchant])),
    },
  }),
  SET_MERCHANTS_AND_OFFERS_RS_LOADED: (
    state,
    action: { ids: string[]; loaded?: boolean; remove?: boolean },
  ) => {
    const marks = { ...state.merchantsAndOffersRSLoaded };
    for (const id of action.ids) {
      if (action.remove) delete marks[id];
      else marks[id] = action.loaded ?? false;
    }
    return { ...state, merchantsAndOffersRSLoaded: marks };
  },
  RESET_RATE_SERVICE_DATA: (state) => ({
    ...state,
    merchantsAndOffersRS: {},
    merchantsAndOffersRSLoaded: {},
  }),
});
