import { settings } from '@/constants/settings';
import { ClientError, FetchError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { secureStore } from '@/platform/secureStore';
import { syncStore } from '@/platform/syncStore';
import { updates } from '@/platform/updates';
import { FORGET_ACCOUNT } from '@/store/rootReducer';
import { store } from '@/store/store';
import { appClientAuthorization } from './appClient';
import { cache } from './graphql/cache';
import { logDebug, logError } from './logger';
import { failureJson } from './redact';
import fetchRest from './rest';
import { serverNow } from './serverClock';
import { currentSession, forceLogout, ofSession, startNewSession, tellSwitched } from './sessionState';

const ACCESS_TOKEN_KEY = 'zeltoAccessToken';
const CLOCK_KEY = 'zeltoClockError';
const ACCOUNT_KEY = 'zeltoAccountOfSession';
const KEYCHAIN_SERVICE = 'ZeltoAuth';
const KEYCHAIN_USER = 'ZELTOREFRESH';

/** A token this close to its end could run out on its way to the server. */
const SECONDS_TO_SPARE = 30;

export const getAccessToken = (): string | null => syncStore.get(ACCESS_TOKEN_KEY);

/** The newest token of this run, and when it came by a clock that nobody sets. */
let newest: { token: string; at: number } | undefined;

/**
 * How far the phone's clock is ahead, and what it shows, in milliseconds. A token may be older than the answer that brings it,
 * so it tells the time only where no answer has.
 */
function noteClock(accessToken: string) {
  const issuedAt = claim(accessToken, 'iat');
  const now = Date.now();
  const serverTime = serverNow(typeof issuedAt === 'number' ? issuedAt * 1000 : now);
  syncStore.set(CLOCK_KEY, `${now - serverTime} ${now}`);
}

export function saveAccessToken(accessToken: string | null | undefined): void {
  if (!accessToken) return;
  logDebug('Success Fetching access Token');
  noteClock(accessToken);
  newest = { token: accessToken, at: performance.now() };
  syncStore.set(ACCESS_TOKEN_KEY, accessToken);
}

/** The ordinary logout removes it too; `resetToken` alone does not. */
export function removeAccessToken(): void {
  syncStore.remove(ACCESS_TOKEN_KEY);
}

/** Whether this installation holds a session: known at once, as long as the phone lets its storage be read. */
export const holdsSession = (): boolean => syncStore.get(ACCOUNT_KEY) !== null;

let lastWrite: Promise<unknown> = Promise.resolve();

/** One write to the keychain after the other: a renewed token must never take the place of the next member's. */
function inTurn<Result>(write: () => Promise<Result>): Promise<Result> {
  const turn = lastWrite.then(write);
  lastWrite = turn.catch(() => {});
  return turn;
}

/** An iPhone keeps the entry of a deleted app, and whoever installs it again may be somebody else. */
async function ownEntry() {
  await lastWrite;
  const entry = await secureStore.get(KEYCHAIN_SERVICE);
  if (!entry || holdsSession()) return entry;
  // Storage that is still closed tells nothing.
  await syncStore.ready();
  if (holdsSession()) return entry;
  await inTurn(async () => {
    if (!holdsSession()) await secureStore.remove(KEYCHAIN_SERVICE);
  }).catch((failure) => logError(failure, { fileName: 'tokens' }));
  return null;
}

/** A renewed refresh token that the keychain does not hold yet, or has refused. */
const unsaved = ofSession((): { refreshToken?: string } => ({}));

/** Null also when the keychain could not be read, as on a locked phone. `isRefreshTokenMissing` tells. */
export async function getRefreshToken(): Promise<string | null> {
  const { refreshToken } = unsaved();
  if (refreshToken) return refreshToken;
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
    await inTurn(() => secureStore.remove(KEYCHAIN_SERVICE));
  } catch (failure) {
    logError(`Reset Token Error: ${failureJson(failure)}`);
  }
}

/** Nobody is signed in on this phone any more. */
export async function forgetTokens(): Promise<void> {
  removeAccessToken();
  await resetToken();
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
  await inTurn(async () => {
    await saveRefreshToken(refreshToken, claim(accessToken, 'account_id'));
    startNewSession();
    // Before the token: nothing of an earlier account, nor what its PIN allowed, may ever stand beside it.
    store.dispatch({ type: FORGET_ACCOUNT });
    saveAccessToken(accessToken);
  });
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
 * By the server's clock. What the phone's shows may be earlier than when the token came: then it was set back, and nothing is
 * known. Set back by less, as when a phone finds the right time, it must not make the token younger: the server would end the
 * session.
 */
export function isTokenValid(accessToken = getAccessToken()): boolean {
  const expiry = claim(accessToken, 'exp');
  const [clockError = 0, cameAt = 0] = (syncStore.get(CLOCK_KEY) ?? '').split(' ').map(Number);
  const held = newest?.token === accessToken ? performance.now() - newest.at : 0;
  const now = Date.now();
  if (typeof expiry !== 'number' || now < cameAt) return false;
  return expiry - SECONDS_TO_SPARE > (Math.max(now, cameAt + held) - clockError) / 1000;
}

function whyRefused(refreshToken: string | null, failure: FetchError): string | undefined {
  if (failure.errorRecord?.user_friendly) return failure.errorRecord.message;
  const expiry = claim(refreshToken, 'exp');
  // Nobody has used the app for months.
  if (typeof expiry === 'number' && expiry * 1000 <= serverNow()) return undefined;
  return 'We noticed a login on your account from a different device. For security reasons, we logged you out';
}

/**
 * Whatever the refusal, the session is over: the member signed in elsewhere, the backend withdrew it, or it has run out. A dead
 * line, a server in trouble and one that was asked too often say nothing about it.
 */
async function endIfRefused(refusedSession: number, failure: unknown) {
  logError(`Error Fetching Token: ${failureJson(failure)}`);
  if (!(failure instanceof FetchError) || failure.status_code >= 500) return;
  if (failure.status_code === 408 || failure.status_code === 429) return;
  const why = whyRefused(await getRefreshToken(), failure);
  if (refusedSession !== currentSession()) return;
  // A sign-in whose records never came: nobody has just been logged out, and whatever shows stays.
  const { user, accountSeats } = store.getState();
  const isSomebodyIn = !!user.user.userId || !!accountSeats.account.accountId;
  if (isSomebodyIn && !forceLogout(refusedSession, why)) return;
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
  // It may be the next session's already, and would be used up for nobody.
  if (session !== currentSession()) return undefined;
  try {
    return await fetchRest(`${settings.apiHost}/api/v2/app-client/token/refresh`, {
      method: 'POST',
      cache: 'no-cache',
      headers: { Authorization: appClientAuthorization(), 'Content-Type': 'application/json' },
      body: JSON.stringify({ refreshToken }),
    });
  } catch (failure) {
    await endIfRefused(session, failure);
    return undefined;
  }
}

/** The earlier one may count no more. Where the keychain refuses, this run goes on with the new one all the same. */
async function renewRefreshToken(refreshToken: string) {
  const renewed = unsaved();
  renewed.refreshToken = refreshToken;
  try {
    await secureStore.set(KEYCHAIN_SERVICE, KEYCHAIN_USER, refreshToken);
    renewed.refreshToken = undefined;
  } catch (failure) {
    logError(`Error Saving Token: ${failureJson(failure)}`);
  }
}

/** Null holds no token either, as a refusal does. An answer that breaks off says nothing. */
async function readRenewal(response: Response | undefined) {
  try {
    return response && (JSON.parse(await response.text()) ?? {});
  } catch {
    // The sign-in page of a hotel's network answers too. The parser's own error would quote what came.
    return logError('Error Fetching Token: unreadable answer');
  }
}

async function refreshAccessToken(session: number): Promise<string | null> {
  const answer = await readRenewal(await fetchAccessToken());
  // A sign-in, a logout or a change of account may have come first: the answer then belongs to nobody.
  if (!answer || session !== currentSession()) return null;
  const { accessToken, refreshToken, msg, errorRecord } = answer;
  if (!accessToken) {
    await endIfRefused(session, new FetchError(errorRecord?.status_code ?? 401, msg, errorRecord));
    return null;
  }
  const accountId = claim(accessToken, 'account_id');
  const known = accountOfSession();
  // The member has changed the account on another phone: what was begun here may not be done as that one.
  if (known && typeof accountId === 'string' && accountId !== known) {
    const lasting = refreshToken ?? (await getRefreshToken());
    if (!lasting || session !== currentSession()) return null;
    await saveToken(lasting, accessToken);
    // Not throttled: it would take the next forced logout's place.
    void NavigationService.reset('AuthCheck');
    tellSwitched();
    return null;
  }
  return inTurn(async () => {
    const isOver = () => session !== currentSession();
    // First: whoever finds only the access token after a crash could not renew it.
    if (refreshToken && !isOver()) await renewRefreshToken(refreshToken);
    if (isOver()) return null;
    saveAccessToken(accessToken);
    return accessToken;
  });
}

const refresh = ofSession((): { token?: Promise<string | null> } => ({}));

/** A usable access token, or null. Never rejects; callers that come during a refresh share it. */
export async function getToken(): Promise<string | null> {
  try {
    const stored = getAccessToken();
    if (stored && isTokenValid(stored)) return stored;
    const own = refresh();
    if (!own.token) {
      // An update's restart could lose the answer, and with it the only refresh token that still counts.
      const endHold = updates.keepRunning();
      own.token = refreshAccessToken(currentSession()).finally(() => {
        own.token = undefined;
        endHold();
      });
    }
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
