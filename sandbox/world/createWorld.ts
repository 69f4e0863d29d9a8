/*
 * Builds a new world on each call: fixed settings and empty collections first, then the seeds on
 * top.
 */
import { seed } from './seeds.ts';
import type { World } from './world.ts';

export function createWorld(): World {
  const world: World = {
    settings: {
      accessTokenSeconds: 900,
      codeSeconds: 600,
      pinTokenSeconds: 600,
      existenceChecksPerMinute: 60,
    },
    members: new Map(),
    accounts: new Map(),
    seats: new Map(),
    referralLinks: new Map(),
    ledger: [],
    bankLogins: [],
    bankAccounts: [],
    devices: [],
    proofs: new Map(),
    confirmedPhones: new Set(),
    signUps: new Map(),
    revokedSessions: new Set(),
    pinTokens: new Map(),
    outbox: [],
    keyedRequests: new Map(),
    tries: new Map(),
  };
  // The return value is not used, so seeding has to write into this very object.
  seed(world);
  return world;
}
