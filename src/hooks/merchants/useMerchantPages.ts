import { useEffect, useRef, useState } from 'react';
import { useKnownCategories, useKnownWatched } from '@/store/known';
import { useIsFocused } from '../app/navigationHooks';
import type { PagedRows } from '../generic/usePagedQuery';
import { findOnPhone, getMerchantsForSearch, type MerchantPage, type MerchantSearch } from './merchantPages';
import { getMerchantsAndOffersRSBatched } from './rateBatches';
import { initCategories } from './useMerchants';
import { loadWatchedMerchants } from './useWatchedMerchants';

const PAGE = 40;

type Rows = MerchantPage['offers'];

interface Found {
  /** What was searched: an answer counts for nothing else. */
  keyword: string;
  rows?: Rows;
  isComplete?: boolean;
  isLoadingMore?: boolean;
  failed?: 'rows' | 'nextPage';
}

/** Pages of the backend's search, for the keyword of this moment. Without a keyword nothing is asked. */
function useSearch(keyword: string | undefined): PagedRows<Rows[number]> {
  const [found, setFound] = useState<Found>();
  const latest = useRef<object>(undefined);
  const current: Found = found?.keyword === keyword && found ? found : { keyword: keyword ?? '' };
  const { rows = [], isLoadingMore } = current;

  async function load(wanted: string, held: Rows) {
    const run = {};
    latest.current = run;
    const isFirst = held.length === 0;
    setFound({ keyword: wanted, rows: isFirst ? undefined : held, isLoadingMore: !isFirst });
    const page = await getMerchantsForSearch({
      offset: held.length,
      limit: PAGE,
      keyword: wanted,
      isSearch: true,
      showWatched: false,
      categories: [],
      selectedCategories: [],
    });
    if (latest.current !== run) return;
    if (page.hasFailed) {
      setFound({ keyword: wanted, ...(isFirst ? { failed: 'rows' } : { rows: held, failed: 'nextPage' }) });
      return;
    }
    const all = [...held, ...page.offers];
    setFound({
      keyword: wanted,
      rows: all,
      isComplete: page.offers.length === 0 || all.length >= page.totalCount,
    });
  }

  useEffect(() => {
    if (keyword !== undefined) void load(keyword, []);
    return () => {
      latest.current = undefined;
    };
  }, [keyword]);

  return {
    rows: current.rows,
    isLoadingMore,
    failed: current.failed,
    onRefresh: () => void load(keyword ?? '', []),
    onNextPage:
      current.rows && !current.isComplete
        ? () => {
            if (!isLoadingMore) void load(keyword ?? '', rows);
          }
        : undefined,
  };
}

/** Merchants that the phone knows itself, a page at a time: only those that show need their rates. */
function usePagesOf(merchants: Rows | undefined, list: string): PagedRows<Rows[number]> | undefined {
  const [shown, setShown] = useState({ list, count: PAGE });
  const count = shown.list === list ? shown.count : PAGE;
  if (!merchants) return undefined;
  return {
    rows: merchants.slice(0, count),
    onNextPage: count < merchants.length ? () => setShown({ list, count: count + PAGE }) : undefined,
  };
}

/** A list that the phone should know and does not: it is loaded for whoever looks. Undefined when none is missing. */
function useMissing(load: (() => Promise<boolean>) | undefined): PagedRows<never> | undefined {
  const [failed, setFailed] = useState<typeof load>();
  const ask = async () => {
    setFailed(undefined);
    await load?.();
    // What has come is missing no more, and then this says nothing. An empty answer leaves it missing.
    setFailed(() => load);
  };
  useEffect(() => void ask(), [load]);
  return load && { failed: failed === load ? 'rows' : undefined, onRefresh: () => void ask() };
}

type Wanted = Omit<MerchantSearch, 'offset' | 'limit' | 'categories'>;

/**
 * The merchants of a search, or those of the selected categories. They always belong to what is asked for now, and
 * follow the categories and the followed merchants when these arrive or change. The rates of those that show are
 * loaded with them.
 */
export function useMerchantPages(wanted: Wanted): PagedRows<Rows[number]> {
  const categories = useKnownCategories();
  const watchedMerchants = useKnownWatched();
  const isFocused = useIsFocused();
  const { showWatched, isSearch, selectedCategories } = wanted;
  const needsCategories = !isSearch && (!showWatched || selectedCategories.length > 0);
  const missing = useMissing(
    (showWatched && !watchedMerchants && loadWatchedMerchants) ||
      (needsCategories && !categories && initCategories) ||
      undefined,
  );
  const onPhone = findOnPhone({ ...wanted, offset: 0, categories: categories ?? [] }, watchedMerchants ?? []);
  const searched = useSearch(onPhone ? undefined : wanted.keyword);
  const held = usePagesOf(onPhone, JSON.stringify(wanted));
  const pages = missing ?? held ?? searched;

  // Also for whoever comes back: what has failed is asked for again, all else is skipped.
  const shownIds = (pages.rows ?? []).map(({ merchantId }) => merchantId);
  useEffect(() => {
    if (isFocused) void getMerchantsAndOffersRSBatched(shownIds, PAGE);
  }, [shownIds.join(), isFocused]);

  return pages;
}
