import type { MerchantCategoryEntry, MerchantListRecord, WatchedMerchant } from '@/store/records/merchants';
import { store } from '@/store/store';
import { getMerchantData } from './merchantService';

export interface MerchantSearch {
  offset: number;
  limit?: number;
  keyword: string;
  /** False for the merchants of categories. */
  isSearch: boolean;
  /** Only merchants that the member follows. */
  showWatched: boolean;
  categories: MerchantCategoryEntry[];
  selectedCategories: string[];
}

export interface MerchantPage {
  offers: (MerchantListRecord | WatchedMerchant)[];
  /** Across all pages. */
  totalCount: number;
  /** Nobody knows whether there are any. */
  hasFailed?: boolean;
}

/** The merchants for which the test holds. With ids they follow their order, after those that are not among them. */
export function merchantsFilter<Merchant extends { merchantId: string }>(
  isWanted: (merchant: Merchant) => boolean,
  merchants: Merchant[] | null | undefined,
  merchantIds: string[] = [],
): Merchant[] | undefined {
  if (!merchants?.length) return undefined;
  const wanted = merchants.filter(isWanted);
  if (merchantIds.length === 0) return wanted;
  const places = new Map(merchantIds.map((id, place) => [id, place]));
  const placeOf = ({ merchantId }: Merchant) => places.get(merchantId) ?? -1;
  return wanted.sort((one, other) => placeOf(one) - placeOf(other));
}

/** Each merchant once, in the order of the categories. */
function merchantsOf({ categories, selectedCategories }: MerchantSearch): MerchantListRecord[] {
  const selected = categories.filter(({ category }) => selectedCategories.includes(category.name));
  const merchants = new Map<string, MerchantListRecord>();
  for (const merchant of selected.flatMap((entry) => entry.merchants)) {
    if (merchant && !merchants.has(merchant.merchantId)) merchants.set(merchant.merchantId, merchant);
  }
  return [...merchants.values()];
}

/** All merchants that the phone itself can name. Undefined for a search that only the backend can answer. */
export function findOnPhone(
  search: MerchantSearch,
  watchedMerchants: WatchedMerchant[],
): MerchantPage['offers'] | undefined {
  const { isSearch, showWatched, keyword } = search;
  if (isSearch) {
    const wanted = keyword.toLowerCase();
    return showWatched
      ? watchedMerchants.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted))
      : undefined;
  }
  const listed = merchantsOf(search);
  if (!showWatched) return listed;
  if (listed.length === 0) return watchedMerchants;
  const watchedIds = new Set(watchedMerchants.map(({ merchantId }) => merchantId));
  return listed.filter(({ merchantId }) => watchedIds.has(merchantId));
}

/** One page of merchants. Only a search among all of them asks the backend. */
export async function getMerchantsForSearch(search: MerchantSearch): Promise<MerchantPage> {
  const { offset, limit = 20, keyword } = search;
  const found = findOnPhone(search, store.getState().earn.watchedMerchants);
  if (found) return { offers: found.slice(offset, offset + limit), totalCount: found.length };
  const answer = await getMerchantData({ limit, offset, keyword });
  if (!answer) return { offers: [], totalCount: 0, hasFailed: true };
  return { offers: answer.merchants ?? [], totalCount: answer.total_count ?? 0 };
}
