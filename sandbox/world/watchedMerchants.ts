/*
 * Keeps for each account the merchants it follows, as a list of ids with the latest first. The
 * seed and the gift turn shop names into ids and set the whole list, while watch changes one
 * merchant at a time on top of what watchedBy reads.
 */
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { merchantNamed } from './merchants.ts';

export interface WatchedMerchantsState {
  /** Ids of the merchants that an account follows, the latest first. */
  watchedMerchants: Map<string, string[]>;
}

declare module './world.ts' {
  interface World extends WatchedMerchantsState {}
  interface Gifts {
    /** Names of the shops that the member follows. */
    watchedMerchants: string[];
  }
}

const idsOf = (names: string[]) => names.map((name) => merchantNamed(name).merchantId);

export const domain: Domain<WatchedMerchantsState> = {
  empty: () => ({ watchedMerchants: new Map() }),
  seed: (world) => {
    const accountId = seedId(`account of ${seedId('Ada')}`);
    world.watchedMerchants.set(accountId, idsOf(['Quickstep', 'Harbor Coffee', 'Copper Pan']));
  },
  give: {
    watchedMerchants: (world, { accountId }, names) => {
      world.watchedMerchants.set(accountId, idsOf(names));
    },
  },
};

export const watchedBy = (world: WatchedMerchantsState, accountId: string) =>
  world.watchedMerchants.get(accountId) ?? [];

export function watch(world: WatchedMerchantsState, accountId: string, merchantId: string, isOn: boolean) {
  // Taking the merchant out first keeps it from standing twice, and following it again moves it to
  // the front: B on [A, B] gives [B, A], or [A] when isOn is false.
  const others = watchedBy(world, accountId).filter((id) => id !== merchantId);
  world.watchedMerchants.set(accountId, isOn ? [merchantId, ...others] : others);
}
