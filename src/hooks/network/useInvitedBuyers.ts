import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useQuery } from '../generic/useQuery';
import { GET_INVITED_BUYERS } from './networkDocuments';

/** How many of those whom the selected seat has invited have bought something. */
export function useInvitedBuyers(): { activeBuyers: number } {
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  const { data, loading } = useQuery(GET_INVITED_BUYERS, {
    variables: { seatId },
  });
  const [seat] = data?.getSeatsByAccount ?? [];
  return { activeBuyers: loading ? 0 : (seat?.myPurchasingInvites?.totalCount ?? 0) };
}
