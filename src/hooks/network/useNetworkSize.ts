import { useQuery } from '../generic/useQuery';
import { SEATS_BY_AUTH } from '../session/memberDocuments';

/**
 * How many people stand below the account's seats now. The lists of them can be an older copy, so no page counts by those.
 * Undefined until it is known.
 */
export function useNetworkSize() {
  const { data, refetch } = useQuery(SEATS_BY_AUTH);
  const size = data?.getSeatsByAccount?.reduce(
    (sum, { referralLinksGosBySeatIdList: [link] }) => sum + (link?.networkSize ?? 0),
    0,
  );
  // The client reports a failure, and what is known stays.
  return { size, renewSize: () => void refetch().catch(() => {}) };
}
