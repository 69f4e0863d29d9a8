import { useSelector } from 'react-redux';
import type { Seat } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { useQuery } from '../generic/useQuery';
import { SEATS_BY_AUTH } from '../session/memberDocuments';
import { besideMoves } from './useCanMoveNode';

/**
 * How many people stand below the account's seats now. The lists of them can be an older copy, so no page counts by those.
 * Undefined until it is known.
 */
export function useNetworkSize() {
  // Whatever else watches the seats is given this answer too.
  const { data, refetch } = useQuery(SEATS_BY_AUTH, { context: besideMoves });
  // The app has loaded them at its start. Without a number, people without a list would read that they have nobody.
  const known = useSelector(({ accountSeats }: RootState) => accountSeats.allSeats);
  const seats: readonly Seat[] | undefined =
    data?.getSeatsByAccount ?? (known.length > 0 ? known : undefined);
  const size = seats?.reduce(
    (sum, { referralLinksGosBySeatIdList: links }) => sum + (links?.[0]?.networkSize ?? 0),
    0,
  );
  // The client reports a failure, and what is known stays.
  return { size, renewSize: () => void refetch().catch(() => {}) };
}
