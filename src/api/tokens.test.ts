import { NavigationService } from '@/navigation/NavigationService';
import { secureStore } from '@/platform/secureStore';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../sandbox/appTesting';
import { hideAlert } from './alerts';
import { currentSession } from './sessionState';
import {
  accountOfSession,
  getAccessToken,
  getRefreshToken,
  getToken,
  isRefreshTokenMissing,
  isTokenValid,
  resetToken,
  saveAccessToken,
  saveToken,
} from './tokens';

const sandbox = sandboxForApp();
const refreshPath = '/api/v2/app-client/token/refresh';
const tokenWith = (payload: object) => `x.${btoa(JSON.stringify(payload)).replace(/=/g, '')}.x`;
const expired = tokenWith({ exp: 1 });
const moves = jest.fn();

const lines = () => standIns.calls('sessionReplay').map(({ args }) => String(args[1]));

beforeEach(() => {
  standIns.reset();
  moves.mockReset();
  NavigationService.setTopLevelNavigator({ dispatch: moves });
});
afterEach(() => jest.restoreAllMocks());

async function signInWithExpiredToken(login = 'ada@zelto.test') {
  const member = await sandbox.signIn(login);
  await saveToken(member.refreshToken, expired);
  return member;
}

test('a token counts until 30 s before its end', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_000_000_000);
  const tokens = [{ exp: 1_000_031 }, { exp: 1_000_030 }, { exp: '1000031' }, {}].map(tokenWith);
  expect([...tokens, 'broken', ''].map((token) => isTokenValid(token))).toEqual([
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
});

test.each([
  ['two minutes slow', -120],
  ['an hour fast', 3600],
])('on a phone whose clock is %s a token lasts as long as for the server', async (_, seconds) => {
  const { now } = Date;
  let passed = 0;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + (seconds + passed) * 1000);
  await signInWithExpiredToken();
  await getToken();
  expect(isTokenValid()).toBe(true);
  passed = 860;
  expect(isTokenValid()).toBe(true);
  passed = 880;
  expect(isTokenValid()).toBe(false);
  // Set back, the clock tells nothing about the token.
  passed = -60;
  expect(isTokenValid()).toBe(false);
});

test('a clock that is set right while a token is held does not make the token last longer', async () => {
  const { now } = Date;
  await signInWithExpiredToken();
  await getToken();
  const later = performance.now() + 880_000;
  jest.replaceProperty(globalThis, 'performance', { ...performance, now: () => later });
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 760_000);
  expect(isTokenValid()).toBe(false);
});

test('callers that find the token expired share one refresh', async () => {
  await signInWithExpiredToken();
  const tokens = await Promise.all([getToken(), getToken(), getToken()]);
  expect(new Set(tokens)).toEqual(new Set([getAccessToken()]));
  expect(isTokenValid()).toBe(true);
  expect(await sandbox.requests(refreshPath)).toHaveLength(1);
});

test('a server that fails is asked again, and in the end the session stays', async () => {
  await signInWithExpiredToken();
  await sandbox.fault({ on: refreshPath, status: 500, times: 4 });
  skipWaits();
  expect(await getToken()).toBeNull();
  expect(await sandbox.requests(refreshPath)).toHaveLength(4);
  expect(moves).not.toHaveBeenCalled();
  expect(await getToken()).toBe(getAccessToken());
});

test.each([
  ['400', { status: 400 }],
  ['403', { status: 403 }],
  ['404', { status: 404 }],
  ['no token', { empty: true }],
])('a renewal that is answered with %s ends the session', async (_, fault) => {
  await signInWithExpiredToken();
  await sandbox.fault({ on: refreshPath, ...fault });
  expect(await getToken()).toBeNull();
  expect([await getRefreshToken(), getAccessToken()]).toEqual([null, null]);
});

test.each([
  ['null', false],
  ['', true],
])('after a renewal that is answered with "%s" the session goes on: %s', async (body, goesOn) => {
  await signInWithExpiredToken();
  const send = globalThis.fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input, init) =>
      String(input).endsWith(refreshPath) ? new Response(body) : send(input, init),
    );
  expect(await getToken()).toBeNull();
  expect(!!(await getRefreshToken())).toBe(goesOn);
});

describe('a new refresh token', () => {
  const renew = async () => {
    saveAccessToken(expired);
    return getToken();
  };

  test('takes the place of the old one, which ends', async () => {
    const { refreshToken } = await signInWithExpiredToken('ben@zelto.test');
    for (let renewal = 0; renewal < 3; renewal += 1) expect(await renew()).toBeTruthy();
    expect(await getRefreshToken()).not.toBe(refreshToken);
  });

  test('counts in this run where the keychain refuses it, and is kept by the next that does not', async () => {
    await signInWithExpiredToken('ben@zelto.test');
    const set = jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('locked'));
    for (let renewal = 0; renewal < 3; renewal += 1) expect(await renew()).toBeTruthy();
    set.mockRestore();
    await renew();
    expect((await secureStore.get('ZeltoAuth'))?.password).toBe(await getRefreshToken());
  });

  test('never takes the place of the next member’s', async () => {
    await signInWithExpiredToken('ben@zelto.test');
    const next = await sandbox.signIn('gia@zelto.test');
    const { set } = secureStore;
    let isWriting = () => {};
    const begun = new Promise<void>((resolve) => {
      isWriting = resolve;
    });
    let finish = () => {};
    jest.spyOn(secureStore, 'set').mockImplementationOnce(async (...entry) => {
      isWriting();
      await new Promise<void>((resolve) => {
        finish = resolve;
      });
      await set(...entry);
    });
    const late = getToken();
    await begun;
    const signIn = saveToken(next.refreshToken, next.accessToken);
    finish();
    await Promise.all([signIn, late]);
    expect([getAccessToken(), await getRefreshToken()]).toEqual([next.accessToken, next.refreshToken]);
  });
});

test('a renewal for another account ends what was begun as the one that shows', async () => {
  const lead = jest.spyOn(NavigationService, 'reset').mockResolvedValue(undefined);
  const { refreshToken } = await sandbox.signIn('gia@zelto.test');
  await saveToken(refreshToken, tokenWith({ exp: 1, account_id: 'own' }));
  const session = currentSession();
  const accessToken = tokenWith({ exp: 9_999_999_999, account_id: 'bakery' });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ accessToken }));
  expect(await getToken()).toBeNull();
  expect([getAccessToken(), await getRefreshToken(), accountOfSession()]).toEqual([
    accessToken,
    refreshToken,
    'bakery',
  ]);
  expect(currentSession()).not.toBe(session);
  expect(lead).toHaveBeenCalledWith('AuthCheck');
  expect(store.getState().alerts.alert?.title).toBe('You’ve switched accounts');
  hideAlert();
});

test('an answer that is no JSON is logged, and the session stays', async () => {
  await signInWithExpiredToken();
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<h1>Hotel Wi-Fi</h1>'));
  expect(await getToken()).toBeNull();
  expect(lines().join()).toContain('Error Fetching Token');
  expect(await getToken()).toBe(getAccessToken());
  expect(moves).not.toHaveBeenCalled();
});

test('an answer that comes after another sign-in changes nothing', async () => {
  for (const status of [undefined, 401]) {
    await signInWithExpiredToken();
    await sandbox.fault({ on: refreshPath, held: true, status });
    const late = getToken();
    await sandbox.heldRequest();
    const next = await sandbox.signIn('gia@zelto.test');
    await saveToken(next.refreshToken, next.accessToken);
    await sandbox.release();

    expect(await late).toBeNull();
    expect(await getToken()).toBe(next.accessToken);
    expect(await getRefreshToken()).toBe(next.refreshToken);
  }
  expect(moves).not.toHaveBeenCalled();
  expect(store.getState().alerts.alert).toBeNull();
});

test.each([
  ['the token of a member who comes back after months', 'Ada', 1, 1, 'Please sign in again.'],
  ['a token before its time', 'Ada', 9_999_999_999, 1, expect.stringMatching('from a different device')],
  ['the token of a sign-in that loaded nothing', null, 1, 0, undefined],
])(
  '%s that the server refuses is forgotten, and whoever was in hears why',
  async (_, userId, exp, leads, why) => {
    const lead = jest.spyOn(NavigationService, 'throttledReset').mockResolvedValue(undefined);
    hideAlert();
    await saveToken(tokenWith({ exp }), expired);
    store.dispatch({ type: 'SET_USER', user: { userId } });
    expect(await getToken()).toBeNull();
    expect([await getRefreshToken(), getAccessToken()]).toEqual([null, null]);
    expect(lead).toHaveBeenCalledTimes(leads);
    expect(store.getState().alerts.alert?.message).toEqual(why);
    store.dispatch({ type: 'RESET_USER' });
  },
);

test('without a refresh token nothing is asked', async () => {
  await signInWithExpiredToken();
  await resetToken();
  expect(getAccessToken()).toBe(expired);
  expect(await getToken()).toBeNull();
  expect(await sandbox.requests(refreshPath)).toEqual([]);
  expect(lines().some((line) => line.includes('Missing Refresh token'))).toBe(true);
});

test('a keychain that cannot be read is no reason to think that nobody is signed in', async () => {
  await resetToken();
  expect(await isRefreshTokenMissing()).toBe(true);
  jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
  expect(await getRefreshToken()).toBeNull();
  expect(await isRefreshTokenMissing()).toBe(false);
});
