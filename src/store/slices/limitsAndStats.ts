import { createReducer, replacer } from '../createReducer';
import type { LimitCategories, LimitsAndStatsValue } from '../records/limits';

export const UPDATE_LIMITS_AND_STATS = 'limits-and-stats/UPDATE_LIMITS_AND_STATS';
export const UPDATE_TRANSACTION_CATEGORY = 'limits-and-stats/UPDATE_TRANSACTION_CATEGORY';
export const SET_MIN_LIMIT = 'limits-and-stats/SET_MIN_LIMIT';
export const SET_MAX_LIMIT = 'limits-and-stats/SET_MAX_LIMIT';
export const STORE_TIER_SPEND = 'limits-and-stats/STORE_TIER_SPEND';
export const REMOVE_TIER_SPEND = 'limits-and-stats/REMOVE_TIER_SPEND';
export const STORE_OFFER = 'limits-and-stats/STORE_OFFER';
export const REMOVE_OFFER = 'limits-and-stats/REMOVE_OFFER';
export const SET_LOADING = 'limits-and-stats/SET_LOADING';
export const SET_LOADED = 'limits-and-stats/SET_LOADED';
export const SET_FAILED = 'limits-and-stats/SET_FAILED';
export const RESET_LIMITS_AND_STATS = 'limits-and-stats/RESET_LIMITS_AND_STATS';

/** The limits of the amount being entered. */
export interface LimitsAndStatsState {
  limitsAndStats: LimitCategories;
  /** The smallest and the largest amount that all the limits together allow. */
  minLimit?: LimitsAndStatsValue;
  maxLimit?: LimitsAndStatsValue;
  loading: boolean;
  loaded: boolean;
  /** The last try to load them brought nothing. */
  failed: boolean;
}

const initialState = (): LimitsAndStatsState => ({
  limitsAndStats: {},
  loading: false,
  loaded: false,
  failed: false,
});

const withCategories = (state: LimitsAndStatsState, categories: LimitCategories): LimitsAndStatsState => ({
  ...state,
  limitsAndStats: { ...state.limitsAndStats, ...categories },
});

function withoutCategory(state: LimitsAndStatsState, category: 'tierSpend' | 'offer'): LimitsAndStatsState {
  const { [category]: _removed, ...limitsAndStats } = state.limitsAndStats;
  return { ...state, limitsAndStats };
}

const replace = replacer<LimitsAndStatsState>();

export default createReducer(initialState, {
  [UPDATE_LIMITS_AND_STATS]: (state, { limitsAndStats }: { limitsAndStats: LimitCategories }) =>
    withCategories(state, limitsAndStats),
  [UPDATE_TRANSACTION_CATEGORY]: (state, { transaction }: Pick<LimitCategories, 'transaction'>) =>
    withCategories(state, { transaction }),
  [STORE_TIER_SPEND]: (state, { tierSpend }: Pick<LimitCategories, 'tierSpend'>) =>
    withCategories(state, { tierSpend }),
  [STORE_OFFER]: (state, { offer }: Pick<LimitCategories, 'offer'>) => withCategories(state, { offer }),
  [REMOVE_TIER_SPEND]: (state) => withoutCategory(state, 'tierSpend'),
  [REMOVE_OFFER]: (state) => withoutCategory(state, 'offer'),
  [SET_MIN_LIMIT]: replace('minLimit'),
  [SET_MAX_LIMIT]: replace('maxLimit'),
  [SET_LOADING]: replace('loading'),
  [SET_LOADED]: replace('loaded'),
  [SET_FAILED]: replace('failed'),
  [RESET_LIMITS_AND_STATS]: initialState,
  /** Sent at logout, so that the next member does not meet the last one's limits. */
  RESET_STATS: initialState,
});

export const updateLimitsAndStats = (limitsAndStats: LimitCategories) =>
  ({ type: UPDATE_LIMITS_AND_STATS, limitsAndStats }) as const;
export const updateTransactionCategory = (transaction: LimitCategories['transaction']) =>
  ({ type: UPDATE_TRANSACTION_CATEGORY, transaction }) as const;
export const setMinLimit = (minLimit?: LimitsAndStatsValue) => ({ type: SET_MIN_LIMIT, minLimit }) as const;
export const setMaxLimit = (maxLimit?: LimitsAndStatsValue) => ({ type: SET_MAX_LIMIT, maxLimit }) as const;
export const storeTierSpend = (tierSpend: LimitCategories['tierSpend']) =>
  ({ type: STORE_TIER_SPEND, tierSpend }) as const;
export const removeTierSpend = () => ({ type: REMOVE_TIER_SPEND }) as const;
export const storeOffer = (offer: LimitCategories['offer']) => ({ type: STORE_OFFER, offer }) as const;
export const removeOffer = () => ({ type: REMOVE_OFFER }) as const;
export const setLoading = (loading: boolean) => ({ type: SET_LOADING, loading }) as const;
export const setLoaded = (loaded: boolean) => ({ type: SET_LOADED, loaded }) as const;
export const setFailed = (failed: boolean) => ({ type: SET_FAILED, failed }) as const;
export const resetLimitsAndStats = () => ({ type: RESET_LIMITS_AND_STATS }) as const;
