/*
 * Checks ids from requests against what a member holds, and hands back the member's own record. An
 * unknown id and somebody else's get the same 403, so the answer doesn't tell them apart.
 */
import { Refusal } from '../refusal.ts';
import type { AccountsState, Seat } from './accounts.ts';
import { type Address, accountIdsOf, type Member } from './members.ts';

/** Every id in a request goes through here: it must belong to the member whose token came with it. */
export const notYours = () => new Refusal(403, 'This does not belong to you.');

export function requireSelf(member: Member, userId: unknown): Member {
  if (userId !== member.userId) throw notYours();
  return member;
}

export function ownAccountId(member: Member, accountId: unknown): string {
  const own = accountIdsOf(member).find((id) => id === accountId);
  if (!own) throw notYours();
  return own;
}

/**
 * Ownership goes by the seat's owner account, which may be any of the member's accounts, not by
 * their user id.
 */
export function ownSeat(world: AccountsState, member: Member, seatId: unknown): Seat {
  const seat = world.seats.get(String(seatId));
  if (!seat || !accountIdsOf(member).includes(seat.seatOwnerId)) throw notYours();
  return seat;
}

export function ownAddress(member: Member, addressId: unknown): Address {
  const address = member.addresses.find((each) => each.addressId === addressId);
  if (!address) throw notYours();
  return address;
}
