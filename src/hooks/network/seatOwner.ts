import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { getShortName } from '@/utils/names';
import { BUSINESSES, businessNameOf } from '../members/businessNames';

export const SEAT_OWNER = graphql(
  `
  fragment seatOwner on Seat {
    usersBySeatOwnerIdList(first: 20) {
      userId
      firstName
      lastName
      ...businesses
    }
    accountBySeatOwnerId {
      accountAvatarUrl
      accountId
    }
  }
`,
  [BUSINESSES],
);

type Seat = ResultOf<typeof SEAT_OWNER>;

/** Who has a seat. A business has the same owner as that member's own seat, and stands in the network by its own name. */
export function ownerOfSeat({ usersBySeatOwnerIdList: [owner], accountBySeatOwnerId: account }: Seat) {
  if (!owner) return undefined;
  const { userId, firstName, lastName } = owner;
  const business = businessNameOf(owner, account?.accountId);
  return business
    ? { userId, firstName: business, lastName: null, shortName: business }
    : { userId, firstName, lastName, shortName: getShortName(firstName, lastName) };
}
