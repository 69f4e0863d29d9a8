import type { ResultOf } from '@/api/graphql/graphql';
import { useQuery } from '../generic/useQuery';
import { GET_USERS_NEAR_COMPRESSION } from './royaltyDocuments';

export type AtRiskMember = NonNullable<
  ResultOf<typeof GET_USERS_NEAR_COMPRESSION>['getUsersNearCompression']
>[number];

/** Those of the member's network who are about to lose their place in it. Who that is the backend decides. */
export function useNetworkUsersAtRisk() {
  const { data, loading } = useQuery(GET_USERS_NEAR_COMPRESSION);
  return { data, networkUsersAtRisk: data, isLoading: loading && !data };
}
