import { Refusal, refuse } from '../refusal.ts';
import type { DeviceFacts } from './devices.ts';
import type { Domain } from './domain.ts';
import { newCode, newSecret } from './ids.ts';
import { limitTries, type TriesState } from './limits.ts';
import { type OutboxState, send } from './outbox.ts';
import type { SettingsState } from './settings.ts';

export interface CodesState {
  proofs: Map<string, Proof>;
  /** Phone numbers that were confirmed with a code: a sign-up needs it. */
  confirmedPhones: Set<string>;
}

declare module './world.ts' {
  interface World extends CodesState {}
}

export const domain: Domain<CodesState> = {
  empty: () => ({ proofs: new Map(), confirmedPhones: new Set() }),
};

/**
 * What a code proves. The app says only "send a code to this number"; whose number it is decides whether the code
 * can serve a sign-up ("phone") or a member's PIN reset ("pin").
 */
type Purpose = 'device' | 'password' | 'new-password' | 'phone' | 'email' | 'pin' | 'new-phone';

/** A two-factor token together with what it stands for. */
export interface Proof {
  token: string;
  purpose: Purpose;
  userId: string | null;
  channel: 'sms' | 'email';
  to: string;
  device: DeviceFacts;
  code: string;
  wrongTries: number;
  expiresAt: number;
}

const MOST_WRONG_TRIES = 5;
const MOST_CODES_PER_HOUR = 30;

export function startProof(
  world: CodesState & SettingsState,
  details: Pick<Proof, 'purpose' | 'userId' | 'channel' | 'to'> & { device?: DeviceFacts },
): Proof {
  const proof: Proof = {
    device: { deviceId: '', name: '' },
    ...details,
    token: newSecret(),
    code: newCode(),
    wrongTries: 0,
    expiresAt: Date.now() + world.settings.codeSeconds * 1000,
  };
  world.proofs.set(proof.token, proof);
  return proof;
}

export function sendCode(world: OutboxState & TriesState, proof: Proof): void {
  limitTries(world, `codes to ${proof.to}`, MOST_CODES_PER_HOUR, 60);
  // Nobody has this number: the caller must not notice.
  if (proof.purpose === 'password' && !proof.userId) return;
  proof.code = newCode();
  send(world, {
    channel: proof.channel,
    to: proof.to,
    code: proof.code,
    text: `${proof.code} is your Zelto code. Never share it with anyone.`,
  });
}

export function requireProof(world: CodesState, token: string | undefined, ...purposes: Purpose[]): Proof {
  const proof = token ? world.proofs.get(token) : undefined;
  if (!proof || proof.expiresAt <= Date.now()) throw new Refusal(401, 'This code has expired.');
  if (purposes.length > 0 && !purposes.includes(proof.purpose)) {
    throw new Refusal(401, 'This code was sent for something else.');
  }
  return proof;
}

/** A right code uses the token up; the fifth wrong one does too. */
export function spendProof(world: CodesState, proof: Proof, code: unknown): void {
  if (code === proof.code) {
    world.proofs.delete(proof.token);
    return;
  }
  proof.wrongTries += 1;
  if (proof.wrongTries < MOST_WRONG_TRIES) throw refuse('AUTH-0031');
  world.proofs.delete(proof.token);
  throw refuse('AUTH-0030');
}
