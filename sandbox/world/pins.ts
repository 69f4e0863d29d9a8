import { Refusal, refuse } from '../refusal.ts';
import { type CodesState, requireProof, spendProof } from './codes.ts';
import { type DevicesState, findDevice } from './devices.ts';
import type { Domain } from './domain.ts';
import { newSecret } from './ids.ts';
import type { Member, MembersState } from './members.ts';
import type { SettingsState } from './settings.ts';

export interface PinsState {
  pinTokens: Map<string, { userId: string; expiresAt: number }>;
}

declare module './world.ts' {
  interface World extends PinsState {}
}

export const domain: Domain<PinsState> = {
  empty: () => ({ pinTokens: new Map() }),
};

const MOST_WRONG_PINS = 5;
const PROVEN_MINUTES = 10;

/** Only a new PIN ends the lock, and only a password or a code allows a new PIN. */
function requireOpen({ pin }: Member): void {
  if (pin.wrongTries >= MOST_WRONG_PINS) throw refuse('AUTH-0032');
}

export function checkPin(member: Member, digits: unknown): boolean {
  requireOpen(member);
  if (member.pin.digits !== null && digits === member.pin.digits) {
    member.pin.wrongTries = 0;
    return true;
  }
  member.pin.wrongTries += 1;
  requireOpen(member);
  return false;
}

/** The phone itself checked face or finger: that counts only where the member switched it on. */
export function checkBiometrics(world: DevicesState, member: Member, deviceId: unknown): boolean {
  requireOpen(member);
  const device = findDevice(world, member.userId, deviceId);
  return device?.active === true && device.biometrics;
}

export function setPin(member: Member, digits: unknown): void {
  if (typeof digits !== 'string' || !/^\d{4}$/.test(digits)) throw refuse('ARG-0001');
  member.pin = { digits, wrongTries: 0, provenUntil: 0 };
}

/** The first PIN needs nothing; a later one needs a proof from the last few minutes. */
export function createPin(member: Member, digits: unknown): void {
  if (member.pin.digits !== null && member.pin.provenUntil <= Date.now()) throw refuse('AUTH-0033');
  setPin(member, digits);
}

export function acceptProof(member: Member): void {
  member.pin.provenUntil = Date.now() + PROVEN_MINUTES * 60_000;
}

/** The code must have been sent to this member's own number, and for this. */
export function checkResetCode(world: CodesState, member: Member, mfaToken: unknown, code: unknown): void {
  const proof = requireProof(world, String(mfaToken), 'pin');
  if (proof.userId !== member.userId || proof.to !== member.phoneNumber) {
    throw new Refusal(401, 'This code was sent to someone else.');
  }
  spendProof(world, proof, code);
}

/** What a request that moves money or reveals a card has to carry. */
export function issuePinToken(world: PinsState & SettingsState, member: Member): string {
  const token = newSecret();
  const expiresAt = Date.now() + world.settings.pinTokenSeconds * 1000;
  world.pinTokens.set(token, { userId: member.userId, expiresAt });
  return token;
}

export function requirePinToken(world: PinsState, member: Member, token: unknown): void {
  const issued = world.pinTokens.get(String(token));
  if (issued?.userId !== member.userId || issued.expiresAt <= Date.now()) {
    throw refuse('AUTH-0035');
  }
}

/** The same, for an app that asks for the PIN anew when the proof is too old. */
export function ownerOfFreshPinToken(world: PinsState & MembersState, token: unknown): Member {
  const member = world.members.get(world.pinTokens.get(String(token))?.userId ?? '');
  if (!member) throw refuse('AUTH-0035');
  requirePinToken(world, member, token);
  return member;
}

/** For requests that carry a PIN token in place of an access token. */
export function ownerOfPinToken(world: PinsState & MembersState, token: unknown): Member {
  const issued = world.pinTokens.get(String(token));
  const member = issued && issued.expiresAt > Date.now() && world.members.get(issued.userId);
  if (!member) throw new Refusal(401, 'This proof has expired.');
  return member;
}
