import { graphql, type ResultOf } from '@/api/graphql/graphql';

export const BUSINESSES = graphql(`
  fragment businesses on User {
    businessAccountsByUserIdList(first: 20) {
      businessAccountId
      accountId
      businessByBusinessId {
        businessId
        businessName
      }
    }
  }
`);

/** As which business somebody acts with this account. Nothing when it is their own. */
export const businessNameOf = (
  owner: ResultOf<typeof BUSINESSES> | null | undefined,
  accountId: string | null | undefined,
) =>
  owner?.businessAccountsByUserIdList.find((each) => each.accountId === accountId)?.businessByBusinessId
    .businessName;
