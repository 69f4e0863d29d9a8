import { useEffect } from 'react';
import { usePagination } from '@/hooks/generic/usePagination';

/** The beginning of a long list, to which "See more" adds three and which "See less" makes short again. */
export function usePagesOfThree<Item>(items: readonly Item[], isLoading = false) {
  const { currentData, currentPage, maxPage, nextPage, jumpPage } = usePagination(items, 3);

  useEffect(() => {
    if (!isLoading && currentPage !== 1) jumpPage(1);
    // Only another list begins anew.
  }, [items.length]);

  const hasMore = currentPage < maxPage;
  const isAll = currentPage === maxPage && currentPage > 1;
  return {
    shown: currentData(),
    more: hasMore
      ? { title: 'See more', onPress: nextPage }
      : isAll
        ? { title: 'See less', onPress: () => jumpPage(1) }
        : undefined,
  };
}
