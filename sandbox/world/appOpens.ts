/*
 * Logs when an account opens the app and works out giveaway entries from that log on demand. New
 * opens are appended with the current time, while the seed adds past ones. Counting replays one
 * account's opens in log order, so no total is stored.
 */
import { daysAgo } from './days.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import { dayOf } from './months.ts';
import { heldLevel } from './rewardStatus.ts';
import type { World } from './world.ts';

export interface AppOpensState {
  appOpens: { accountId: string; at: string }[];
}

declare module './world.ts' {
  interface World extends AppOpensState {}
}

export const domain: Domain<AppOpensState> = { empty: () => ({ appOpens: [] }), seed: seedOpens };

const COUNT_A_DAY = 3;

export function noteAppOpen(world: AppOpensState, accountId: string): void {
  world.appOpens.push({ accountId, at: new Date().toISOString() });
}

/** The entries that opening the app has brought for this month's giveaway. A reward status multiplies them. */
export function giveawayEntries(world: World, accountId: string) {
  const today = dayOf(new Date());
  const month = today.slice(0, 7);
  const days = new Map<string, number>();
  let monthlyEntries = 0;
  let dailyEntries = 0;
  for (const { at } of world.appOpens.filter((open) => open.accountId === accountId)) {
    const day = dayOf(at);
    const opens = (days.get(day) ?? 0) + 1;
    days.set(day, opens);
    // The open is counted before this check, so a day's fourth open is skipped.
    if (!day.startsWith(month) || opens > COUNT_A_DAY) continue;
    // A level of 2 makes an open worth 3 entries, at most 9 a day.
    const entries = 1 + heldLevel(world, accountId, at);
    monthlyEntries += entries;
    if (day === today) dailyEntries += entries;
  }
  return { dailyEntries, monthlyEntries };
}

function seedOpens(world: World): void {
  const accountId = seedId(`account of ${seedId('Ada')}`);
  // Runs from 40 days ago down to 1, which gives 27 opens, oldest first.
  for (let days = 40; days > 0; days -= 1.5) world.appOpens.push({ accountId, at: daysAgo(days) });
}
