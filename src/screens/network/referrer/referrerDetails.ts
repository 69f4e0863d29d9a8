import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_SEATS_BY_ACCOUNT } from '@/hooks/network/useCanMoveNode';
import { getShortName } from '@/utils/names';

export type ReferredSeat = NonNullable<
  NonNullable<ResultOf<typeof GET_SEATS_BY_ACCOUNT>['getSeatsByAccount']>[number]
>;

/** Who referred a seat, and who referred them. */
export function getReferrerDetails({ referrerSeatId, seatByReferrerSeatId: referrer }: ReferredSeat) {
  const owner = referrer?.usersBySeatOwnerIdList[0];
  const account = referrer?.accountBySeatOwnerId;
  const link = account?.referralLinksGosByAccountIdList.find(({ seatId }) => seatId === referrerSeatId);
  const above = referrer?.seatByReferrerSeatId;
  const theirReferrer = above?.usersBySeatOwnerIdList[0];
  return {
    referralThumb: account?.accountAvatarUrl,
    referralFirstName: owner?.firstName,
    referralLastName: owner?.lastName,
    referralUserId: owner?.userId,
    referralShortname: getShortName(owner?.firstName, owner?.lastName),
    referralCreatedAt: owner && new Date(owner.createdAt).toLocaleDateString('en-US'),
    referralFullNetwork: link?.networkSize,
    referralDirectInvites: link?.registrationCount,
    referralOfTheReferral: theirReferrer && {
      ...theirReferrer,
      thumb: above?.accountBySeatOwnerId?.accountAvatarUrl,
      shortName: getShortName(theirReferrer.firstName, theirReferrer.lastName),
    },
  };
}

export type ReferrerDetails = ReturnType<typeof getReferrerDetails>;
