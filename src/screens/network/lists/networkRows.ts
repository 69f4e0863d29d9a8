/*
 * Turns the seats of both network queries into rows of one shape, and a row into the words of the
 * chosen statistic. mapNetworkSeats keeps the row it made for a seat object; networkFigure then
 * looks up a function in figures by the key from the store. Since the table holds functions, a
 * text such as "Last invite" with its timeAgo is worked out at the call and does not age inside a
 * kept row.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_MY_SEAT_INVITES, GET_NETWORK_SEATS } from '@/hooks/network/networkDocuments';
import { ownerOfSeat } from '@/hooks/network/seatOwner';
import { timeAgo } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { getShortName } from '@/utils/names';

type Invite = NonNullable<ResultOf<typeof GET_MY_SEAT_INVITES>['getMySeatInvites']>['invitedSeats'][number];
type Descendant = NonNullable<
  ResultOf<typeof GET_NETWORK_SEATS>['getNetworkSeatsStartingFrom']
>['seats'][number];

/** Somebody in the network, as either list asks for them. */
export type NetworkSeat = Invite | Descendant;

function mapNetworkSeat(seat: NetworkSeat) {
  const owner = ownerOfSeat(seat);
  // The two queries do not ask for the same fields, so the check happens at run time. Without the
  // field there is no referrer, and the figure becomes "Autofill".
  const referrerSeat = 'seatByReferrerSeatId' in seat ? seat.seatByReferrerSeatId : null;
  const referrer = referrerSeat && ownerOfSeat(referrerSeat);
  // Number makes NaN of undefined and 0 of null; both are falsy, which the figures use to tell
  // that there is no amount.
  return {
    seatId: seat.seatId,
    userId: owner?.userId,
    firstName: owner?.firstName,
    lastName: owner?.lastName,
    shortName: owner?.shortName ?? getShortName(null, null),
    referrerName: referrer?.firstName && referrer.lastName ? referrer.shortName : null,
    thumb: seat.accountBySeatOwnerId?.accountAvatarUrl,
    joined: seat.createdAt,
    invites: seat.invites,
    lastInvite: seat.lastInviteDate,
    yourEarn: Number(seat.earnedFromSeatByInvokerSeatId),
    lastPurchase: 'lastPurchaseDate' in seat ? seat.lastPurchaseDate : undefined,
    totalSpentAmount: Number(seat.totalSpentAmount),
    totalPurchaseCount: seat.totalPurchaseCount,
  };
}

export type NetworkMemberRow = ReturnType<typeof mapNetworkSeat>;

/**
 * The key is the seat object and not its seatId: a changed seat that arrives as a new object gets
 * a new row, while one altered in place would keep the old. Weak keys let a row go together with
 * its seat.
 */
const rows = new WeakMap<NetworkSeat, NetworkMemberRow>();

/** A seat that has not changed stays the same row, so that a further page draws only what it brings. */
export const mapNetworkSeats = (seats: readonly NetworkSeat[] | null | undefined): NetworkMemberRow[] =>
  (seats ?? []).map((seat) => {
    const row = rows.get(seat) ?? mapNetworkSeat(seat);
    rows.set(seat, row);
    return row;
  });

export interface NetworkFigure {
  title?: string;
  subTitle?: string;
  titleIsEmpty?: boolean;
}

const none = (title: string, subTitle?: string): NetworkFigure => ({ title, subTitle, titleIsEmpty: true });
const invites = (count: number) => `${count} ${count === 1 ? 'invite' : 'invites'}`;

/**
 * A key without an entry gives an empty figure and no error. The hasOwn check in networkFigure
 * keeps inherited names such as toString from passing as statistics.
 */
const figures: Record<string, (row: NetworkMemberRow) => NetworkFigure> = {
  inviteCount: (row) => (row.invites ? { title: invites(row.invites) } : none('0 invites')),
  lastInvite: ({ lastInvite }) =>
    lastInvite ? { title: timeAgo(lastInvite), subTitle: 'Last invite' } : none('No invites'),
  yourEarn: ({ yourEarn }) => {
    const subTitle = "You've earned";
    if (!yourEarn) return none('$0.00', subTitle);
    // An amount of 0.004 is told in words, since as currency it would look like nothing; 12.5 and
    // negative amounts go to formatCurrency.
    return { title: yourEarn > 0 && yourEarn < 0.01 ? 'less than 0.01' : formatCurrency(yourEarn), subTitle };
  },
  lastPurchase: ({ lastPurchase }) =>
    lastPurchase ? { title: timeAgo(lastPurchase), subTitle: 'Last purchase' } : none('No purchases'),
  totalTransactions: ({ totalPurchaseCount }) =>
    totalPurchaseCount
      ? { title: String(totalPurchaseCount), subTitle: 'Purchase count' }
      : none('No purchases'),
  totalSpentAmount: ({ totalSpentAmount }) =>
    totalSpentAmount
      ? { title: formatCurrency(totalSpentAmount), subTitle: 'Total spent' }
      : none('No purchases'),
  referrerName: ({ referrerName }) =>
    referrerName ? { title: referrerName, subTitle: 'Invited by' } : none('Autofill'),
};

/** What a row says on its right, by the statistic that is chosen for its list. */
export const networkFigure = (stateView: string, row: NetworkMemberRow): NetworkFigure =>
  Object.hasOwn(figures, stateView) ? (figures[stateView]?.(row) ?? {}) : {};
