/*
 * Flattens the nested seat from the query into the values that the referrer page displays. Two
 * levels are read: the seat that referred this one, and the seat above that. Every step tolerates
 * a missing seat, so an answer holding only the referrer's id still gives an object, with a
 * fallback short name and the rest empty.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import { ownerOfSeat } from '@/hooks/network/seatOwner';
import type { GET_SEATS_BY_ACCOUNT } from '@/hooks/network/useCanMoveNode';
import { getShortName } from '@/utils/names';

export type ReferredSeat = NonNullable<
  NonNullable<ResultOf<typeof GET_SEATS_BY_ACCOUNT>['getSeatsByAccount']>[number]
>;

/** Who referred a seat, and who referred them. */
export function getReferrerDetails({ referrerSeatId, seatByReferrerSeatId: referrer }: ReferredSeat) {
  const owner = referrer && ownerOfSeat(referrer);
  const joined = referrer?.usersBySeatOwnerIdList[0]?.createdAt;
  const account = referrer?.accountBySeatOwnerId;
  // Among the links of the referrer's account, the one for this very seat is picked. If none
  // matches, both counts taken from it are undefined.
  const link = account?.referralLinksGosByAccountIdList.find(({ seatId }) => seatId === referrerSeatId);
  const above = referrer?.seatByReferrerSeatId;
  const theirReferrer = above && ownerOfSeat(above);
  return {
    referralThumb: account?.accountAvatarUrl,
    referralFirstName: owner?.firstName,
    referralLastName: owner?.lastName,
    referralUserId: owner?.userId,
    referralShortname: owner?.shortName ?? getShortName(null, null),
    referralCreatedAt: joined && new Date(joined).toLocaleDateString('en-US'),
    referralFullNetwork: link?.networkSize,
    referralDirectInvites: link?.registrationCount,
    referralOfTheReferral: theirReferrer && {
      ...theirReferrer,
      thumb: above?.accountBySeatOwnerId?.accountAvatarUrl,
    },
  };
}

export type ReferrerDetails = ReturnType<typeof getReferrerDetails>;
