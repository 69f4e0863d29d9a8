/*
 * Turns the seats of a paged query into rows for PagedList, whichever of the two queries they come
 * from. Banner and filter bar stand above only when there are rows.
 */
import type { ReactNode } from 'react';
import { PagedList } from '@/components/lists/PagedList';
import type { PagedRows } from '@/hooks/generic/usePagedQuery';
import { NetworkEmpty } from './NetworkEmpty';
import { NetworkFilterbar } from './NetworkFilterbar';
import { NetworkListItem } from './NetworkListItem';
import { NetworkTopBanner } from './NetworkTopBanner';
import { mapNetworkSeats, type NetworkMemberRow, type NetworkSeat } from './networkRows';

interface NetworkMemberListProps extends PagedRows<NetworkSeat> {
  title: string;
  quantity?: number;
}

/**
 * This and renderRow stay outside the component, so PagedList gets the same functions on every
 * render.
 */
const keyOf = ({ seatId }: NetworkMemberRow): string => seatId;
const renderRow = (row: NetworkMemberRow): ReactNode => <NetworkListItem details={row} />;

/** One list of the network, with the way to more people above it. */
export function NetworkMemberList({ title, quantity, rows, ...list }: NetworkMemberListProps) {
  // Missing rows stay missing and do not become an empty array, so PagedList still receives the
  // difference.
  const members = rows && mapNetworkSeats(rows);
  return (
    <PagedList
      {...list}
      rows={members}
      keyOf={keyOf}
      renderRow={renderRow}
      top={
        members?.length ? (
          <>
            <NetworkTopBanner />
            <NetworkFilterbar title={title} invites={quantity} />
          </>
        ) : null
      }
      empty={<NetworkEmpty />}
    />
  );
}
