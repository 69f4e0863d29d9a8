/*
 * Pages through the seats below the selected seat and passes them to NetworkMemberList with the
 * quantity from useNetwork.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { usePagedQuery } from '@/hooks/generic/usePagedQuery';
import { GET_NETWORK_SEATS } from '@/hooks/network/networkDocuments';
import { useNetwork } from '@/hooks/network/useNetwork';
import type { RootState } from '@/store/store';
import { NetworkMemberList } from './NetworkMemberList';
import { networkScreenConstants } from './networkScreenConstants';

/** Everybody below the member's seat. What has been loaded is there at once when the tab opens again. */
export function NetworkFull() {
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId) ?? '';
  const { networkQuantity } = useNetwork();
  // While no seat id is known, skip holds the query back. The id goes out twice, inside input and
  // as a variable of its own.
  const list = usePagedQuery(GET_NETWORK_SEATS, {
    variables: (offset, numSeats) => ({ input: { seatId, offset, numSeats }, seatId }),
    rowsOf: (data) => data.getNetworkSeatsStartingFrom?.seats,
    pageSize: networkScreenConstants.fullNetworkPerPage,
    skip: !seatId,
  });
  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.NETWORK), []);
  // The spread comes last, so a title or quantity inside list would replace the ones written
  // before it.
  return <NetworkMemberList title="My network" quantity={networkQuantity} {...list} />;
}
