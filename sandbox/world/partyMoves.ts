/*
 * Lets a person push a party along by hand: moveParty finds the party, checks the name of the move
 * and runs it. Moves change the party in place or go through joinParty and buyInParty.
 */
import { Refusal } from '../refusal.ts';
import { crowdOf } from './crowd.ts';
import { buyInParty, findParty, isRunning, joinParty, type Party } from './parties.ts';
import type { World } from './world.ts';

const SOON_MS = 20_000;
const HOUR_MS = 3_600_000;

const inMs = (ms: number) => new Date(Date.now() + ms).toISOString();

/** What a person can make happen to a party without waiting for it. */
const moves = {
  // Leaves 20 seconds before the start, opens joining if it isn't open yet, and keeps at least an
  // hour until the end. ISO texts in UTC sort by time, so comparing strings is enough.
  start(_world: World, party: Party) {
    party.startDate = inMs(SOON_MS);
    if (!party.rsvpStartDate || party.rsvpStartDate > inMs(0)) party.rsvpStartDate = inMs(-1);
    if (party.endDate < inMs(SOON_MS + HOUR_MS)) party.endDate = inMs(SOON_MS + HOUR_MS);
  },
  // A party still ahead is started first, so that its start never lies after its end.
  end(_world: World, party: Party) {
    if (party.startDate > inMs(0)) party.startDate = inMs(-1);
    party.endDate = inMs(SOON_MS);
  },
  pause(_world: World, party: Party) {
    party.isPaused = !party.isPaused;
  },
  // Joins up to three of the crowd. joinParty may refuse midway: with one place left, the first is
  // in and the second throws.
  join(world: World, party: Party) {
    const isIn = (id: string) => party.guests.some(({ accountId }) => accountId === id);
    const others = crowdOf(world).filter(({ accountId }) => !isIn(accountId));
    for (const { userId, accountId } of others.slice(0, 3)) {
      joinParty(world, party.exclusiveRateId, { userId, accountId });
    }
  },
  buy(world: World, party: Party) {
    if (!isRunning(party)) throw new Refusal(409, 'Nobody can buy in a party that is not running.');
    const played = new Set(crowdOf(world).map(({ accountId }) => accountId));
    // The two who joined last among the crowd; a member who isn't of it never buys here.
    const buyers = party.guests.filter(({ accountId }) => played.has(accountId)).slice(-2);
    if (buyers.length < 2) throw new Refusal(409, 'Let some members join first.');
    for (const buyer of buyers)
      buyInParty(world, party, buyer, Math.round((party.denominations[0] ?? 0) * 100));
  },
};

export type PartyMove = keyof typeof moves;

export function moveParty(world: World, id: unknown, move: unknown): void {
  const party = findParty(world, id);
  if (!party) throw new Refusal(404, 'There is no such party.');
  // Own keys only, so an inherited name such as toString is refused as well.
  if (!Object.hasOwn(moves, String(move))) throw new Refusal(400, `Nothing is called ${move} here.`);
  moves[move as PartyMove](world, party);
}
