/*
 * Pages through the seats invited by the selected seat and passes them to NetworkMemberList with
 * their quantity.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { usePagedQuery } from '@/hooks/generic/usePagedQuery';
import { GET_MY_SEAT_INVITES } from '@/hooks/network/networkDocuments';
import { useNetwork } from '@/hooks/network/useNetwork';
import type { RootState } from '@/store/store';
import { NetworkMemberList } from './NetworkMemberList';
import { networkScreenConstants } from './networkScreenConstants';

/** Those who came by the member's own link. */
export function NetworkMyInvites() {
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId) ?? '';
  const { invitesQuantity } = useNetwork();
  const list = usePagedQuery(GET_MY_SEAT_INVITES, {
    // The page size is called limit here but numSeats in NetworkFull; each name has to fit its own
    // document.
    variables: (offset, limit) => ({ input: { seatId, offset, limit }, seatId }),
    rowsOf: (data) => data.getMySeatInvites?.invitedSeats,
    pageSize: networkScreenConstants.myInvitestPerPage,
    skip: !seatId,
  });
  // The empty dependency list logs the view once per mount, not again for a further page or
  // another seat.
  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.INVITES), []);
  return <NetworkMemberList title="My invites" quantity={invitesQuantity} {...list} />;
}
