import type { KeyedRequest } from '../http/once.ts';
import type { Account, ReferralLink, Seat } from './accounts.ts';
import type { Entry } from './balances.ts';
import type { BankAccount } from './bankAccounts.ts';
import type { Proof } from './codes.ts';
import type { Device } from './devices.ts';
import type { Member } from './members.ts';
import type { OutboxMessage } from './outbox.ts';
import { seed } from './seeds.ts';

/** Everything the backend knows. Facts only: a balance, a network size or a lock is worked out from them. */
export interface World {
  settings: {
    accessTokenSeconds: number;
    codeSeconds: number;
    pinTokenSeconds: number;
    existenceChecksPerMinute: number;
  };
  members: Map<string, Member>;
  accounts: Map<string, Account>;
  seats: Map<string, Seat>;
  referralLinks: Map<string, ReferralLink>;
  ledger: Entry[];
  bankAccounts: BankAccount[];
  devices: Device[];
  proofs: Map<string, Proof>;
  /** Phone numbers that were confirmed with a code: a sign-up needs it. */
  confirmedPhones: Set<string>;
  /** Sign-ups in the portal that wait for their code, by its token. */
  signUps: Map<string, { details: Record<string, unknown>; referral: Record<string, unknown> }>;
  revokedSessions: Set<string>;
  pinTokens: Map<string, { userId: string; expiresAt: number }>;
  outbox: OutboxMessage[];
  /** Requests that came with an idempotency key, by member and key. */
  keyedRequests: Map<string, KeyedRequest>;
  /** When each limited thing was last tried, by what is limited. */
  tries: Map<string, number[]>;
}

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
  seed(world);
  return world;
}
