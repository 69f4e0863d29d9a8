import { useLazyQuery } from '@apollo/client/react';
import { graphql } from '@/api/graphql/graphql';

const GET_CATEGORY_OF_ACCOUNT = graphql(`
  query getMerchantCategoryCodeByCCMerchantAccountId($ccMerchantAccountId: UUID!) {
    getMerchantCategoryCodeByCCMerchantAccountId(ccMerchantAccountId: $ccMerchantAccountId) {
      id
      displayDescription
    }
  }
`);

/** The category under which card networks file a shop, by its account at the card gateway. */
export function useMerchantCategoryCodeByAccount() {
  const [getMcc, { data, loading }] = useLazyQuery(GET_CATEGORY_OF_ACCOUNT);
  return { getMcc, data, loading };
}
