/*
 * Selects the people and the account behind a seat, and picks the first person as its owner, with
 * a short name added.
 */
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { getShortName } from '@/utils/names';

export const SEAT_OWNER = graphql(`
  fragment seatOwner on Seat {
    usersBySeatOwnerIdList(first: 20) {
      userId
      firstName
      lastName
    }
    accountBySeatOwnerId {
      accountAvatarUrl
      accountId
    }
  }
`);

type Seat = ResultOf<typeof SEAT_OWNER>;

/** Who has a seat. */
export function ownerOfSeat({ usersBySeatOwnerIdList: [owner] }: Seat) {
  // A seat without users has no owner.
  if (!owner) return undefined;
  const { userId, firstName, lastName } = owner;
  return { userId, firstName, lastName, shortName: getShortName(firstName, lastName) };
}
