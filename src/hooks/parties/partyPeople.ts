import type { PartyMember, PurchasePartyRecord } from '@/store/records/parties';

/** Everybody who has joined, in that order: the member's connections, and all others. */
export function splitByConnection(
  { users }: Pick<PurchasePartyRecord, 'users'>,
  connectionIds: ReadonlySet<string>,
): { connections: PartyMember[]; others: PartyMember[] } {
  const isConnection = ({ userId }: PartyMember) => connectionIds.has(userId);
  return {
    connections: users.filter(isConnection),
    others: users.filter((user) => !isConnection(user)),
  };
}
