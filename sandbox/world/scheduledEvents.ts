/*
 * Keeps the payments set up for later, each tied to a funding source of an account. Adding,
 * listing and cancelling all go through ownSource, which finds the source for the account and
 * supplies the id or type used from there on.
 */
import type { Domain } from './domain.ts';
import { type FundingState, ownSource, type SourceType } from './funding.ts';
import { newId, seedId } from './ids.ts';

/** A payment that a member has set up for later. */
export interface ScheduledEvent {
  scheduledEventId: string;
  accountId: string;
  fundingSourceId: string;
  type: SourceType;
}

interface ScheduledEventsState {
  scheduledEvents: ScheduledEvent[];
}

declare module './world.ts' {
  interface World extends ScheduledEventsState {}
  interface Gifts {
    /** Ids of funding sources that the member was given; each is to pay for something later. */
    scheduledEvents: string[];
  }
}

export const domain: Domain<ScheduledEventsState> = {
  empty: () => ({ scheduledEvents: [] }),
  seedsAfter: ['fundingSeeds'],
  // Each event is built from a source that is looked up, so the funding seeds have to be in place
  // first.
  seed: (world) => {
    const accountId = seedId(`account of ${seedId('Ada')}`);
    for (const digits of ['7730', '1005']) schedule(world, accountId, seedId(`Ada Moreno’s ${digits}`));
  },
  give: {
    scheduledEvents: (world, { accountId }, sources) => {
      // A gift replaces the account's earlier events; those of other accounts stay.
      world.scheduledEvents = world.scheduledEvents.filter((each) => each.accountId !== accountId);
      for (const id of sources) schedule(world, accountId, id);
    },
  },
};

function schedule(world: FundingState & ScheduledEventsState, accountId: string, id: string): void {
  const { type } = ownSource(world, accountId, id);
  world.scheduledEvents.push({ scheduledEventId: newId(), accountId, fundingSourceId: id, type });
}

export function scheduledEventsOf(
  world: FundingState & ScheduledEventsState,
  accountId: string,
  fundingSourceId: unknown,
  type: unknown,
): ScheduledEvent[] {
  const { id } = ownSource(world, accountId, fundingSourceId, type);
  // The account is not compared here; it has already gone into the lookup of the source.
  return world.scheduledEvents.filter((event) => event.fundingSourceId === id);
}

/** Answers how many there were. */
export function cancelScheduledEvents(
  world: FundingState & ScheduledEventsState,
  accountId: string,
  fundingSourceId: unknown,
  type: unknown,
): number {
  const cancelled = scheduledEventsOf(world, accountId, fundingSourceId, type);
  // The matches are removed by identity, and the list is replaced rather than changed in place, so
  // an array fetched earlier still holds them.
  world.scheduledEvents = world.scheduledEvents.filter((event) => !cancelled.includes(event));
  return cancelled.length;
}
