import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { getShortName } from '@/utils/names';

export const SEAT_OWNER = graphql(`
  fragment seatOwner on Seat {
    usersBySeatOwnerIdList(first: 20) {
      userId
      firstName
      lastName
      businessAccountsByUserIdList(first: 20) {
        businessAccountId
        accountId
        businessByBusinessId {
          businessId
          businessName
        }
      }
    }
    accountBySeatOwnerId {
      accountAvatarUrl
      accountId
    }
  }
`);

type Seat = ResultOf<typeof SEAT_OWNER>;

/** Who has a seat. A business has the same owner as that member's own seat, and stands in the network by its own name. */
export function ownerOfSeat({ usersBySeatOwnerIdList: [owner], accountBySeatOwnerId: account }: Seat) {
  if (!owner) return undefined;
  const { userId, firstName, lastName } = owner;
  const business = owner.businessAccountsByUserIdList.find(
    ({ accountId }) => accountId === account?.accountId,
  )?.businessByBusinessId.businessName;
  return business
    ? { userId, firstName: business, lastName: null, shortName: business }
    : { userId, firstName, lastName, shortName: getShortName(firstName, lastName) };
}
