import { useQuery } from '@apollo/client/react';
import { useKeepFresh } from '../app/useKeepFresh';
import { GET_ACCOUNT_NETWORK_QUALIFICATIONS } from './royaltyDocuments';

/** What the account has spent and whom it has brought in, by which its royalty level is decided. */
export function useAccountNetworkQualifications() {
  const { data, loading, refetch } = useQuery(GET_ACCOUNT_NETWORK_QUALIFICATIONS, {
    variables: { input: { dateTime: null } },
    fetchPolicy: 'cache-and-network',
  });
  useKeepFresh(() => refetch().catch(() => {}));
  return { data, loading, networkQualification: data ?? null };
}
