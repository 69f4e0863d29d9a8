import { useSelector } from 'react-redux';
import { createSelector } from 'reselect';
import { askAgainLater } from '@/api/askAgain';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import type {
  FeaturedBanner,
  FeaturedBannerEntry,
  MerchantCategoryEntry,
  MerchantListRecord,
} from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { fetchQuery } from '../generic/fetchQuery';
import { getFeaturedBanners, getMerchantCategories } from './discoverDocuments';
import { getMerchantsForSearch, merchantsFilter } from './merchantPages';
import { getMerchantData } from './merchantService';
import { getMerchantsAndOffersRSBatched } from './rateBatches';

const rankOf = ({ rank }: MerchantListRecord) => rank ?? Number.POSITIVE_INFINITY;

/** The best known first; equals by name, as texts compare. */
function byRank(one: MerchantListRecord, other: MerchantListRecord): number {
  if (rankOf(one) !== rankOf(other)) return rankOf(one) < rankOf(other) ? -1 : 1;
  const [name, otherName] = [one.name ?? '', other.name ?? ''];
  return name < otherName ? -1 : Number(name > otherName);
}

/**
 * Loads the collections with their merchants, and starts on the rates. What cannot be loaded leaves the held ones.
 * Answers whether they came.
 */
export async function initCategories(): Promise<boolean> {
  const session = currentSession();
  const categories = (await fetchQuery(getMerchantCategories))?.getMerchantCategories?.categories;
  if (!categories) return false;
  const merchantsIds = [...new Set(categories.flatMap((category) => category.merchantIds))];
  const merchants = (await getMerchantData({ merchantsIds }))?.merchants;
  if (!merchants || session !== currentSession()) return false;

  const merchantCategories: MerchantCategoryEntry[] = categories.map((category) => {
    const ids = new Set(category.merchantIds);
    return { category, merchants: merchants.filter(({ merchantId }) => ids.has(merchantId)) };
  });
  if (isSameData(merchantCategories, store.getState().merchants.merchantCategories)) return true;
  store.dispatch({ type: 'SET_CATEGORIES', merchantCategories });
  void getMerchantsAndOffersRSBatched([...merchants].sort(byRank).map(({ merchantId }) => merchantId));
  return true;
}

/** The banners change rarely: what another page has loaded will do, unless they are asked for `isAnew`. */
export async function initFeaturedBanners(isAnew = false): Promise<void> {
  const policy = isAnew ? 'network-only' : 'cache-first';
  const featuredBanners = (await fetchQuery(getFeaturedBanners, undefined, policy))?.getFeaturedBanners;
  if (!featuredBanners) {
    askAgainLater(askForBanners);
    return;
  }
  if (isSameData(featuredBanners, store.getState().merchants.featuredBanners)) return;
  store.dispatch({ type: 'SET_FEATURED_BANNERS', featuredBanners });
}

/** The same function each time, so that it waits only once. */
const askForBanners = () => initFeaturedBanners(true);

function isShowing({ isActive, showIn, startDate, endDate }: FeaturedBanner): boolean {
  const now = Date.now();
  return (
    isActive === true &&
    showIn === 'MOBILE_DISCOVER' &&
    (!startDate || Date.parse(startDate) < now) &&
    (!endDate || Date.parse(endDate) > now)
  );
}

/** Made anew when the banners or the rates change; no clock brings a banner in or takes it away. */
const selectFeaturedBanners = createSelector(
  [
    ({ merchants }: RootState) => merchants.featuredBanners,
    ({ merchants }: RootState) => merchants.merchantsAndOffersRS,
  ],
  (banners, rates): FeaturedBannerEntry[] | undefined => {
    try {
      const showing = (banners ?? []).filter(isShowing);
      if (showing.length === 0 || Object.keys(rates).length === 0) return undefined;
      return showing.flatMap(({ merchantId }) => {
        const rateServiceData = rates[merchantId ?? ''];
        const first = showing.find((banner) => banner.merchantId === merchantId);
        return rateServiceData ? [{ ...first, rateServiceData }] : [];
      });
    } catch (error) {
      logError(error, {
        fileName: 'useMerchants',
        loggerMsg: 'Something went wrong getting featured banners.',
      });
      return undefined;
    }
  },
);

const merchantUtils = {
  initCategories,
  merchantsFilter,
  getMerchantsForSearch,
  getMerchantsAndOffersRSBatched,
};

/** The merchant directory and the rates that each merchant gives this member. */
export const useMerchants = () => ({
  merchantUtils,
  featuredBannersUtils: { initFeaturedBanners, featuredBannersList: useSelector(selectFeaturedBanners) },
});
