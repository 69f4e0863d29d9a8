import { settings } from '@/constants/settings';
import { ClientError, FetchError } from '@/errors';
import { secureStore } from '@/platform/secureStore';
import { syncStore } from '@/platform/syncStore';
import { FORGET_ACCOUNT } from '@/store/rootReducer';
import { store } from '@/store/store';
import { appClientAuthorization } from './appClient';
import { cache } from './graphql/cache';
import { logDebug, logError } from './logger';
import { failureJson } from './redact';
import fetchRest from './rest';
import { serverNow } from './serverClock';
import { currentSession, forceLogout, ofSession, startNewSession } from './sessionState';

const ACCESS_TOKEN_KEY = 'zeltoAccessToken';
const CLOCK_ERROR_KEY = 'zeltoClockError';
const ACCOUNT_KEY = 'zeltoAccountOfSession';
const KEYCHAIN_SERVICE = 'ZeltoAuth';
const KEYCHAIN_USER = 'ZELTOREFRESH';

/** A token this close to its end could run out on its way to the server. */
const SECONDS_TO_SPARE = 30;

export const getAccessToken = (): string | null => syncStore.get(ACCESS_TOKEN_KEY);

/** The newest token of this run, and when it came by a clock that nobody sets. */
let newest: { token: string; at: number } | undefined;

/** A new token tells the server's time: how far the phone's clock is ahead, in milliseconds. */
function learnClockError(accessToken: string) {
  const issuedAt = claim(accessToken, 'iat');
  if (typeof issuedAt === 'number') syncStore.set(CLOCK_ERROR_KEY, String(Date.now() - issuedAt * 1000));
  else syncStore.remove(CLOCK_ERROR_KEY);
}

export function saveAccessToken(accessToken: string | null | undefined): void {
  if (!accessToken) return;
  logDebug('Success Fetching access Token');
  learnClockError(accessToken);
  newest = { token: accessToken, at: performance.now() };
  syncStore.set(ACCESS_TOKEN_KEY, accessToken);
}

/** The ordinary logout removes it too; `resetToken` alone does not. */
export function removeAccessToken(): void {
  syncStore.remove(ACCESS_TOKEN_KEY);
}

/** Whether this installation holds a session: known at once, as long as the phone lets its storage be read. */
export const holdsSession = (): boolean => syncStore.get(ACCOUNT_KEY) !== null;

/** An iPhone keeps the entry of a deleted app, and whoever installs it again may be somebody else. */
async function ownEntry() {
  const entry = await secureStore.get(KEYCHAIN_SERVICE);
  if (!entry || holdsSession()) return entry;
  // Storage that is still closed tells nothing.
  await syncStore.ready();
  if (holdsSession()) return entry;
  await secureStore.remove(KEYCHAIN_SERVICE).catch((failure) => logError(failure, { fileName: 'tokens' }));
  return null;
}

/** Null also when the keychain could not be read, as on a locked phone. `isRefreshTokenMissing` tells. */
export async function getRefreshToken(): Promise<string | null> {
  let failure: unknown;
  try {
    const entry = await ownEntry();
    if (entry) return entry.password;
  } catch (error) {
    failure = error;
  }
  logError(`Error getting Token: no token in keychain/keystore${failure ? failureJson(failure) : ''}`);
  return null;
}

/** Only "missing" means that nobody is signed in. */
export async function refreshTokenState(): Promise<'held' | 'missing' | 'unreadable'> {
  try {
    return (await ownEntry()) ? 'held' : 'missing';
  } catch {
    return 'unreadable';
  }
}

export const isRefreshTokenMissing = async () => (await refreshTokenState()) === 'missing';

export async function resetToken(): Promise<void> {
  startNewSession();
  // First: without it the entry counts for nothing, even if the keychain refuses to give it up.
  syncStore.remove(ACCOUNT_KEY);
  try {
    await secureStore.remove(KEYCHAIN_SERVICE);
  } catch (failure) {
    logError(`Reset Token Error: ${failureJson(failure)}`);
  }
}

/** Nobody is signed in on this phone any more. */
export async function forgetTokens(): Promise<void> {
  await resetToken();
  removeAccessToken();
}

/** The account for which the refresh token counts, as far as it was noted. The token itself does not say. */
export const accountOfSession = (): string | null => syncStore.get(ACCOUNT_KEY) || null;

/** An empty note where the account is not known: what counts is that there is a session. */
const noteAccount = (accountId: unknown) =>
  syncStore.set(ACCOUNT_KEY, typeof accountId === 'string' ? accountId : '');

/**
 * The refresh token comes first: an access token alone runs out, and then the phone would act as the earlier account
 * again. Should the app be closed right here, no access token lies beside it, and the note tells whose records may show.
 */
async function saveRefreshToken(refreshToken: string, accountId: unknown) {
  const held = getAccessToken();
  const heldNote = syncStore.get(ACCOUNT_KEY);
  removeAccessToken();
  noteAccount(accountId);
  try {
    await secureStore.set(KEYCHAIN_SERVICE, KEYCHAIN_USER, refreshToken);
  } catch (failure) {
    logError(`Error Saving Token: ${failureJson(failure)}`);
    if (held) syncStore.set(ACCESS_TOKEN_KEY, held);
    if (heldNote === null) syncStore.remove(ACCOUNT_KEY);
    else noteAccount(heldNote);
    throw new ClientError('Your phone did not let us keep your sign-in. Please unlock it and try again.', {
      user_friendly: true,
      notification_details: { title: 'We couldn’t sign you in.' },
    });
  }
}

/** Opens a session. Rejects when the keychain refuses it; an earlier session then goes on. */
export async function saveToken(refreshToken: string, accessToken: string): Promise<void> {
  await saveRefreshToken(refreshToken, claim(accessToken, 'account_id'));
  startNewSession();
  // Before the token: nothing of an earlier account, nor what its PIN allowed, may ever stand beside it.
  store.dispatch({ type: FORGET_ACCOUNT });
  saveAccessToken(accessToken);
  // Screens that still show an earlier account ask again, now with the new token.
  await cache.reset().catch((failure) => logError(`Error Saving Token: ${failureJson(failure)}`));
}

/** What the token says. Throws when it is none. */
export function tokenPayload(accessToken: string): Record<string, unknown> {
  const payload = accessToken.split('.')[1] ?? '';
  const base64 = payload.replace(/-/g, '+').replace(/_/g, '/');
  return JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
}

/** One field of what the token says; nothing when it cannot be read. */
export function claim(accessToken: string | null, name: string): unknown {
  try {
    return accessToken ? tokenPayload(accessToken)[name] : undefined;
  } catch {
    return undefined;
  }
}

/**
 * By the server's clock. A token from the future means that the phone's clock was set back, so nothing is known. Set back
 * by less, as when a phone finds the right time, it must not make the token younger: the server would end the session.
 */
export function isTokenValid(accessToken = getAccessToken()): boolean {
  const now = (Date.now() - Number(syncStore.get(CLOCK_ERROR_KEY))) / 1000;
  const [issuedAt, expiry] = [claim(accessToken, 'iat'), claim(accessToken, 'exp')];
  if (typeof expiry !== 'number') return false;
  if (typeof issuedAt !== 'number') return expiry - SECONDS_TO_SPARE > now;
  const secondsHeld = newest?.token === accessToken ? (performance.now() - newest.at) / 1000 : 0;
  return issuedAt <= now && expiry - SECONDS_TO_SPARE > Math.max(now, issuedAt + secondsHeld);
}

function whyRefused(refreshToken: string, failure: FetchError): string | undefined {
  if (failure.errorRecord?.user_friendly) return failure.errorRecord.message;
  const expiry = claim(refreshToken, 'exp');
  // Nobody has used the app for months.
  if (typeof expiry === 'number' && expiry * 1000 <= serverNow()) return undefined;
  return 'We noticed a login on your account from a different device. For security reasons, we logged you out';
}

/** The member signed in elsewhere, the backend withdrew the session, or it has run out. */
async function endSession(refusedSession: number, refreshToken: string, failure: FetchError) {
  if (refusedSession !== currentSession()) return;
  // A sign-in whose records never came: nobody has just been logged out, and whatever shows stays.
  const { user, accountSeats } = store.getState();
  const isSomebodyIn = !!user.user.userId || !!accountSeats.account.accountId;
  if (isSomebodyIn && !forceLogout(refusedSession, whyRefused(refreshToken, failure))) return;
  await forgetTokens();
}

/** One refresh request. Resolves to nothing when it failed; rejects only without a refresh token. */
export async function fetchAccessToken(): Promise<Response | undefined> {
  const session = currentSession();
  const refreshToken = await getRefreshToken();
  if (!refreshToken) {
    logError('Missing Refresh token');
    throw new Error('Missing Refresh token');
  }
  try {
    return await fetchRest(`${settings.apiHost}/api/v2/app-client/token/refresh`, {
      method: 'POST',
      cache: 'no-cache',
      headers: { Authorization: appClientAuthorization(), 'Content-Type': 'application/json' },
      body: JSON.stringify({ refreshToken }),
    });
  } catch (failure) {
    logError(`Error Fetching Token: ${failureJson(failure)}`);
    if (failure instanceof FetchError && failure.status_code === 401)
      await endSession(session, refreshToken, failure);
    return undefined;
  }
}

async function refreshAccessToken(session: number): Promise<string | null> {
  const response = await fetchAccessToken();
  // The sign-in page of a hotel's network answers too. The parser's own error would quote what came.
  const answer = await response?.json().catch(() => logError('Error Fetching Token: unreadable answer'));
  const accessToken = answer?.accessToken;
  // A sign-in, a logout or a change of account may have come first: the answer then belongs to nobody.
  if (!accessToken || session !== currentSession()) return null;
  saveAccessToken(accessToken);
  return accessToken;
}

const refresh = ofSession((): { token?: Promise<string | null> } => ({}));

/** A usable access token, or null. Never rejects; callers that come during a refresh share it. */
export async function getToken(): Promise<string | null> {
  try {
    const stored = getAccessToken();
    if (stored && isTokenValid(stored)) return stored;
    const own = refresh();
    own.token ??= refreshAccessToken(currentSession()).finally(() => {
      own.token = undefined;
    });
    return await own.token;
  } catch {
    // `fetchAccessToken` has logged why.
    return null;
  }
}

/** The server refused this access token before its time. One that has come since stays. */
export function forgetAccessToken(refused: string | null | undefined): void {
  if (refused && refused === getAccessToken()) removeAccessToken();
}

/**
 * The token for a request; null for a visitor. Rejects when the member's token could not be renewed for the moment:
 * sent without one, the request would be refused as if the session were over.
 */
export async function tokenForRequest(): Promise<string | null> {
  const token = await getToken();
  if (token || (await isRefreshTokenMissing())) return token;
  throw new FetchError(503, 'There is no access token for the moment.');
}
