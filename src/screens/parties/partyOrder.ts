import type { FeaturedEntry, PartyRecord } from '@/store/records/parties';

const endOf = ({ end_date }: PartyRecord) => (end_date ? Date.parse(end_date) : Number.POSITIVE_INFINITY);
const byEnd = (one: PartyRecord, other: PartyRecord) => Math.sign(endOf(one) - endOf(other)) || 0;

const isParty = (entry: FeaturedEntry): entry is PartyRecord => 'exclusive_rate_id' in entry;

/** Those that run or will run, the soonest to end first, and then those that are paused. All others are left out. */
export const openParties = (parties: readonly FeaturedEntry[]): PartyRecord[] =>
  ['ACTIVE', 'INACTIVE'].flatMap((status) =>
    parties
      .filter(isParty)
      .filter((party) => party.status === status)
      .sort(byEnd),
  );

export const latestFirst = (parties: readonly PartyRecord[]): PartyRecord[] =>
  [...parties].sort((one, other) => byEnd(other, one));
