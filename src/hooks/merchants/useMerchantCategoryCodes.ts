import { useQuery } from '../generic/useQuery';
import { allMerchantCategoryCodesList } from './discoverDocuments';

/** The kinds of shop that a member may prefer, by name. Absent until the first answer. */
export function useMerchantCategoryCodes() {
  const { data, error, refetch } = useQuery(allMerchantCategoryCodesList);
  const merchantCategoryCodeList = data?.allMerchantCategoryCodesList
    ?.filter(({ isVisible }) => isVisible)
    .sort((one, other) => (one.displayDescription < other.displayDescription ? -1 : 1));
  return { merchantCategoryCodeList, hasFailed: !!error && !data, refetch };
}
