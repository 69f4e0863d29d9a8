import { Refusal } from '../refusal.ts';
import type { Domain } from './domain.ts';

export interface TriesState {
  /** When each limited thing was last tried, by what is limited. */
  tries: Map<string, number[]>;
}

declare module './world.ts' {
  interface World extends TriesState {}
}

export const domain: Domain<TriesState> = {
  empty: () => ({ tries: new Map() }),
};

const MINUTE = 60_000;

/** Counts one try and refuses it when there were too many in the time before. */
export function limitTries(world: TriesState, what: string, most: number, minutes = 1): void {
  const since = Date.now() - minutes * MINUTE;
  const recent = (world.tries.get(what) ?? []).filter((at) => at > since);
  if (recent.length >= most) throw new Refusal(429, 'Too many tries.');
  world.tries.set(what, [...recent, Date.now()]);
}

export function forgetTries(world: TriesState, what: string): void {
  world.tries.delete(what);
}
