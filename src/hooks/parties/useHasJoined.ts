import { useSelector } from 'react-redux';
import type { PartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';

/** Whether the member has joined a party by now. Its record may be older than an RSVP made on another page. */
export const useHasJoined = ({
  exclusive_rate_id: id,
  isRsvped,
}: Pick<PartyRecord, 'exclusive_rate_id' | 'isRsvped'>): boolean =>
  useSelector(({ party }: RootState) => {
    const { currentPartyData: viewed, usersCurrentParties, usersUpcomingParties } = party;
    return (
      isRsvped === true ||
      (viewed?.exclusive_rate_id === id && viewed.is_rsvp === true) ||
      [usersUpcomingParties, usersCurrentParties].some((parties) =>
        parties.some(({ exclusive_rate_id }) => exclusive_rate_id === id),
      )
    );
  });
