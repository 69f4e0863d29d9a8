import type { Gifts, World } from './world.ts';

/** Whom a gift is for. */
export interface Receiver {
  userId: string;
  accountId: string;
}

/** What a domain's file exports as `domain`; the sandbox finds it there. */
export interface Domain<State extends Partial<World> = Partial<World>> {
  /** Its part of a world in which nothing has happened. */
  empty: () => State;
  /** What people who try the app find. The members exist by then. */
  seed?: (world: World) => void;
  /** File names of other domains whose seeds these build on. */
  seedsAfter?: string[];
  /** Afterwards the member has exactly this of the kind, whatever the seeds held. */
  give?: { [Kind in keyof Gifts]?: (world: World, to: Receiver, gift: Gifts[Kind]) => void };
}
