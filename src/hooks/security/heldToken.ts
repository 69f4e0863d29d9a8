import { ofSession } from '@/api/sessionState';
import { isTokenValid } from '@/api/tokens';
import { setPIN } from '@/store/slices/auth';
import { resetBiometrySession, setBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';

const LIFETIME_MS = 300_000;

/** When each proof was given, by the clock that nobody sets. That one may stand still while the phone sleeps. */
const givenAt = ofSession(() => new Map<number, number>());

/** What a PIN or a sensor proved counts for a while. A clock that was set back must not make it last. */
function isYoung(since: number): boolean {
  const age = Date.now() - since;
  if (age < 0) return false;
  const given = givenAt();
  if (!given.has(since)) given.set(since, performance.now() - age);
  const lastingAge = performance.now() - (given.get(since) ?? 0);
  return Math.max(age, lastingAge) < LIFETIME_MS && isTokenValid();
}

/** The token of the last typed PIN while nobody has to type it again. */
export function heldPinToken(): string | null {
  const { pin, pinSince } = store.getState().auth;
  return pin && isYoung(pinSince) ? pin : null;
}

/** The digits themselves, for as long. A card in the phone's wallet takes them as its own. */
export function heldPin(): string {
  const { inputPin, pinSince } = store.getState().auth;
  return isYoung(pinSince) ? inputPin : '';
}

/** The token of the running biometric session. One that is over is forgotten here. */
export function sessionToken(): string | null {
  const session = store.getState().biometry.isBiometrySession || null;
  if (session?.token && isYoung(new Date(session.startTime).getTime())) return session.token;
  store.dispatch(resetBiometrySession());
  return null;
}

/** Spares the member the next question. A token that was held already does not get any younger by this. */
export function startBiometrySession(token: string): void {
  const { pin, pinSince } = store.getState().auth;
  store.dispatch(setBiometrySession(token, new Date(token === pin ? pinSince : Date.now())));
  // Its age counts from now, also by the clock that nobody sets.
  sessionToken();
}

/** After a refused prompt only a PIN typed from now on may count. */
export function forgetHeldTokens(): void {
  store.dispatch(resetBiometrySession());
  store.dispatch(setPIN());
  store.dispatch({ type: 'SET_PINAUTH_TOKEN' });
}
