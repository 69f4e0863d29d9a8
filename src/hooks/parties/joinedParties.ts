import { besideChanges } from '../generic/change';
import type { ListedParty } from './partyDocuments';

export const joiningOf = (partyId: string): string => `party/${partyId}`;

type Parties = readonly ListedParty[] | null;

/** A list that may not know yet what the member has joined. */
export const withJoined = (parties: Parties, of: string, hasJoined: unknown): ListedParty[] | null =>
  parties?.map((party) =>
    hasJoined === true && of === joiningOf(party.exclusiveRateId) ? { ...party, isRsvped: true } : party,
  ) ?? null;

/** For the queries of the long lists. */
export const besideJoining = besideChanges(({ parties }: { parties: Parties }, of, hasJoined) => ({
  parties: withJoined(parties, of, hasJoined),
}));
