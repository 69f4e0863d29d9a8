import { useQuery } from '../generic/useQuery';
import { GET_ACCOUNT_NETWORK_QUALIFICATIONS } from './royaltyDocuments';

/** What the account has spent and whom it has brought in, by which its royalty level is decided. */
export function useAccountNetworkQualifications() {
  const { data, loading } = useQuery(GET_ACCOUNT_NETWORK_QUALIFICATIONS, {
    variables: { input: { dateTime: null } },
  });
  return { data, loading, networkQualification: data ?? null };
}
