import { crowdOf } from './crowd.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';
import type { World } from './world.ts';

interface WaitlistsState {
  /** User ids in the order of the line, by the campaign that opens the feature. */
  waitlists: Map<string, string[]>;
}

declare module './world.ts' {
  interface World extends WaitlistsState {}
  interface Gifts {
    /** The member's place in a line of people, by campaign: { P2P_PAYMENTS: { place: 3, length: 5 } }. */
    waitlists: Record<string, { place?: number; length: number }>;
  }
}

const lineOf = (world: World, { place, length }: { place?: number; length: number }, userId: string) => {
  const line = crowdOf(world).map((member) => member.userId);
  if (place) line.splice(place - 1, 0, userId);
  return line.slice(0, length);
};

export const domain: Domain<WaitlistsState> = {
  empty: () => ({ waitlists: new Map() }),
  seed: (world) => {
    world.waitlists.set('P2P_PAYMENTS', lineOf(world, { place: 3, length: 12 }, seedId('Ada')));
  },
  seedsAfter: ['crowd'],
  give: {
    waitlists: (world, { userId }, lines) => {
      world.waitlists = new Map(
        Object.entries(lines).map(([name, line]) => [name, lineOf(world, line, userId)]),
      );
    },
  },
};

export interface Waiting {
  member: Member;
  position: number;
}

/** Who waits for a feature, the first in line first. */
export const waitingFor = (world: World, campaignName: string): Waiting[] =>
  (world.waitlists.get(campaignName) ?? []).flatMap((userId, index) => {
    const member = world.members.get(userId);
    return member ? { member, position: index + 1 } : [];
  });

/** Puts the member at the end of the line. Whoever stands in it keeps the place. */
export function joinWaitlist(world: WaitlistsState, campaignName: string, { userId }: Member): void {
  const line = world.waitlists.get(campaignName) ?? [];
  if (!line.includes(userId)) world.waitlists.set(campaignName, [...line, userId]);
}
