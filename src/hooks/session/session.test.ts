/*
 * Runs sign-in, logout, change of account and the registration for push messages through the app's
 * own code against the sandbox. Faults refuse, delay or hold a request, and a held one lets a test
 * start a second flow while the first is still waiting, then release it and see which of them
 * counts. Results are read from the store, the tokens, the recorded moves, the alert and the
 * requests that the sandbox has received. These are shared by the tests, so beforeEach brings them
 * back to a phone on which nobody is signed in.
 */
import { waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { ANSWER_LIMIT_MS } from '@/api/answerLimit';
import { FIRST_PAUSE_MS } from '@/api/askAgain';
import { onMessageReceived } from '@/api/notifications';
import { SessionOverError } from '@/api/sessionState';
import { getAccessToken, getRefreshToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { asyncStore } from '@/platform/asyncStore';
import { pushMessaging } from '@/platform/pushMessaging';
import { secureStore } from '@/platform/secureStore';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { resetAuth, setActionSelectedAccountId, setChallenges, setInputPIN, setPIN } from '@/store/actions';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { seedId } from '../../../sandbox/world/ids.ts';
import { afterAuth } from './afterAuth';
import { changeSessionContext, giveUpAccountChange } from './changeSessionContext';
import { getAndUpdateUserToRedux } from './loadMember';
import { logoutUser } from './logout';
import { setToken } from './openSession';
import { changePassword, login, register } from './signIn';
import { getMFAToken, saveMFAToken } from './twoFactorToken';
import { makeUpForDeviceToken, updateDeviceToken } from './updateDeviceToken';
import { useUser } from './useUser';

const sandbox = sandboxForApp();
const moves: [name: string, params: unknown][] = [];

beforeEach(async () => {
  standIns.reset();
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => {
      const { routes, ...route } = payload as { name: string; params: unknown; routes?: (typeof route)[] };
      // A reset names its target in the first of its routes; for other moves the payload itself is
      // the route.
      const { name, params } = routes?.[0] ?? route;
      moves.push([name, params]);
    },
  });
  // The logout can send requests, move and raise an alert of its own. That is why the alert, the
  // requests and the moves are cleared after it and not before.
  await logoutUser();
  store.dispatch(resetAuth());
  hideAlert();
  store.dispatch(setActionSelectedAccountId(null));
  await sandbox.forgetRequests();
  moves.length = 0;
});
afterEach(() => jest.restoreAllMocks());

/**
 * Takes tokens straight from the sandbox and hands them to setToken(), so the replies that login()
 * has to deal with, such as a code for a new phone, play no part here.
 */
async function signIn(name: string) {
  const member = await sandbox.signIn(`${name}@zelto.test`);
  await setToken(member.accessToken, member.refreshToken);
  return member;
}

const alertText = () => store.getState().alerts.alert?.message;

test('a sign-in stores the member, the account and the seats, and leads to the home page', async () => {
  const { userId, accountId } = await signIn('ada');
  const { user, accountSeats, selectedAccount } = store.getState();
  expect(user.user).toMatchObject({ userId, firstName: 'Ada', isKycVerified: true });
  expect(accountSeats.account.accountId).toBe(accountId);
  expect(accountSeats.selectedSeat.seatId).toBe(accountSeats.allSeats[0]?.seatId);
  expect(selectedAccount).toEqual({ selectedAccountId: accountId, hasAccountSwitcher: false });
  expect(moves).toEqual([['HomePageLoadingAnimation', null]]);
});

test('it stays known that the member has signed in by hand since the app was opened', async () => {
  // False because beforeEach dispatches resetAuth(). A test that left this out would see the
  // sign-in of an earlier one.
  expect(store.getState().auth.manualLogin).toBe(false);
  await login('ada@zelto.test', 'sandbox1');
  expect(store.getState().auth.manualLogin).toBe(true);
});

test('a sign-in whose new session the backend refuses at once does not end in silence', async () => {
  // A 401 means that the session is over, so there is nothing to try again: the member is led out
  // with an alert. A 400 on the same request brings up the dialog instead, as other tests here
  // show.
  await sandbox.fault({ on: '/api/v2/user/profile', status: 401 });
  await login('ada@zelto.test', 'sandbox1');
  expect(moves).toEqual([['Entry', null]]);
  expectSignedOut();
  expect(alertText()).toBe('Please sign in again.');
});

test('who has waited long for the records is asked, and an answer that comes late counts', async () => {
  await sandbox.fault({ on: 'getAccountUserSeats', held: true });
  // The next try has trouble too, while the first answer arrives.
  await sandbox.fault({ on: 'getAccountUserSeats', status: 503, times: 4 });
  const { accessToken, refreshToken } = await sandbox.signIn('ada@zelto.test');
  // The press on "Try again" waits for the release, so the first answer is let go just as the
  // second try begins and runs into its 503s.
  const dialog = jest.spyOn(system, 'dialog').mockImplementation((_title, _message, buttons) => {
    void sandbox.release().then(() => buttons?.find(({ text }) => text === 'Try again')?.onPress?.());
  });
  skipWaits([ANSWER_LIMIT_MS, FIRST_PAUSE_MS]);
  await setToken(accessToken, refreshToken);
  expect(dialog).toHaveBeenCalled();
  expect(store.getState().user.user.firstName).toBe('Ada');
  // Two tries were under way, yet the member is led home once.
  expect(moves).toEqual([['HomePageLoadingAnimation', null]]);
});

test('a profile that has nothing to tell keeps nobody out', async () => {
  // Kept before the spy takes its place. Calling globalThis.fetch inside the mock would call the
  // mock again without end.
  const send = globalThis.fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input, init) =>
      String(input).endsWith('/user/profile') ? Response.json(null) : send(input, init),
    );
  await signIn('ada');
  // The profile was null, so the name has to come from another of the answers, and a missing
  // profile must not stop the sign-in.
  expect(store.getState().user.user.firstName).toBe('Ada');
});

test('a question about a session that is over logs nobody out', async () => {
  await sandbox.fault({ on: '/api/v2/user/profile', status: 400 });
  let logOut: (() => void) | undefined;
  // The button is kept and not pressed, so Ada's sign-in stays at its question while Gia signs in.
  // A later dialog would not come here, as the mock holds for one call.
  jest.spyOn(system, 'dialog').mockImplementationOnce((_title, _message, buttons) => {
    logOut = buttons?.find(({ text }) => text === 'Log out')?.onPress;
  });
  const earlier = signIn('ada');
  await waitFor(() => expect(logOut).toBeDefined());
  await signIn('gia');
  // This button belongs to Ada's session. If it logged out whoever is signed in now, Gia's records
  // would be gone.
  logOut?.();
  await earlier;
  expect(store.getState().user.user.firstName).toBe('Gia');
});

test('whoever has joined today is new, however they signed up, and once only', async () => {
  // Only the date of joining is changed, and the sign-in goes by tokens alone, so the status must
  // follow from the date and not from a registration in the app.
  await sandbox.changeMember('gia@zelto.test', { createdAt: new Date().toISOString() });
  await signIn('gia');
  const { status, newUserNavigateFirstDollarChallenge } = store.getState().user;
  expect([status, newUserNavigateFirstDollarChallenge]).toEqual(['NEW_USER', true]);
  store.dispatch({ type: 'SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE', status: false });
  await signIn('gia');
  expect(store.getState().user.newUserNavigateFirstDollarChallenge).toBe(false);
  // The mark is kept under the member's id. So it still holds after Ada's session in between, and
  // Gia comes back as NEW_USER without being led to the set-up a second time.
  store.dispatch({
    type: 'SET_LED_TO_SET_UP',
    ledToSetUp: { [String(store.getState().user.user.userId)]: true },
  });
  await signIn('ada');
  expect(store.getState().user.status).toBe('');
  // Who signs out and in again on the same day has seen the account set-up.
  await signIn('gia');
  expect(store.getState().user).toMatchObject({
    status: 'NEW_USER',
    newUserNavigateFirstDollarChallenge: false,
  });
});

test('a paused member is stored and sees the paused account, never the home page', async () => {
  await signIn('cleo');
  expect(moves).toEqual([['FailedAccountScreen', { returnRoute: { route: 'loginWithEmail', params: {} } }]]);
  expect(store.getState().user.user.firstName).toBe('Cleo');
  expect(await sandbox.requests('/api/v2/app-client/app-open-trigger')).toEqual([]);

  const step = jest.fn();
  // Called outside a component, which works as long as useUser() itself calls no React hook. The
  // step stands for what a page would do next, and must not run for a paused member.
  await useUser().checkUserStatus(step);
  expect(step).not.toHaveBeenCalled();
});

test.each([
  ['through the portal', () => signIn('ada')],
  ['with a password', () => login('ada@zelto.test', 'sandbox1')],
])(
  'a sign-in %s whose session does not load is asked for again, or nothing is left of it',
  async (_, enter) => {
    // Two refusals for two answers, used in this order: the first 400 is answered with "Try
    // again", the second with "Log out". With fewer refusals the second try would succeed and lead
    // home.
    await sandbox.fault({ on: '/api/v2/user/profile', status: 400, times: 2 });
    standIns.next('dialog', 'Try again');
    standIns.next('dialog', 'Log out');
    await enter();
    expect(store.getState().accountSeats.account).toEqual({});
    expect(store.getState().user.user.userId).toBeNull();
    expect(await getRefreshToken()).toBeNull();
    expect(moves).toEqual([['Entry', null]]);
  },
);

// The columns are the title, the reply, the kind of confirmation that was asked for, and the move.
// Without a kind, "2fa" is taken for a new phone. For a phone number afterAuth() moves nowhere,
// but the token has to be kept all the same.
test.each([
  ['a new phone', { success: true, msg: '2fa' }, undefined, ['EmailVerification', { type: 'device' }]],
  ['an e-mail address', { success: true, msg: '2fa' }, 'email', ['EmailVerification', { type: 'email' }]],
  ['a phone number', { success: true, msg: '2fa' }, 'phone', undefined],
  ['a new password', { msg: 'change-password' }, undefined, ['ResetPasswordConfirm', { username: 'ada' }]],
] as const)(
  'a reply that asks to confirm %s keeps its token for the next step',
  async (_, reply, mfaType, move) => {
    await afterAuth({ payload: { ...reply, token: 'next step' }, mfaType, username: 'ada' });
    expect(await getMFAToken()).toBe('next step');
    expect(moves).toEqual(move ? [move] : []);
  },
);

test('a refusal tells the member why, and the log no more than that', async () => {
  const payload = { success: false, msg: 'Not today.', token: 'secret' };
  // toThrow() with a string looks for that part of the message. As the braces are included, a
  // token anywhere between them would make the test fail.
  await expect(afterAuth({ payload })).rejects.toThrow(
    'Auth not successful:: {"success":false,"msg":"Not today."}',
  );
  expect(store.getState().alerts.alert).toMatchObject({ title: 'Request failed.', message: 'Not today.' });
  expect(store.getState().alerts.alert?.isTransparent).toBeFalsy();
});

test('a password sign-in asks for a code on a new phone and is refused before the number is verified', async () => {
  await login('ben@zelto.test', 'sandbox1');
  expect(moves).toEqual([['EmailVerification', { type: 'device', sentTo: 'b…@zelto.test' }]]);
  const [request] = await sandbox.requests('/api/v2/user/login/traditional');
  // The password travels in the authorization header, so the request also has to carry the mark
  // that keeps it out of the logs.
  expect(request?.headers).toMatchObject({
    'omit-logging': 'true',
    authorization: expect.stringMatching(/^Basic /),
  });

  // Ben's move is still in the list and would be counted with Dan's.
  moves.length = 0;
  await expect(login('dan@zelto.test', 'sandbox1')).rejects.toThrow();
  expect(moves).toEqual([['PhoneNumberNotVerified', null]]);
});

test('a new password goes out under the two-factor token and is not logged', async () => {
  await saveMFAToken('second token');
  // The call fails, but the request has gone out by then, and its headers are what matters here.
  await expect(changePassword('longer than six')).rejects.toThrow();
  const [request] = await sandbox.requests('/api/v2/user/change-password');
  expect(request?.headers).toMatchObject({ 'omit-logging': 'true', authorization: 'Bearer second token' });
});

test('a lost answer to a registration is not asked for again', async () => {
  // More refusals than one call needs, so that a repeated request would fail as well and be
  // counted below. A registration may have been carried out though its answer was lost, and
  // sending it again could register twice.
  await sandbox.fault({ on: '/api/v2/user/register', status: 503, times: 9 });
  skipWaits();
  await expect(register({ userDetails: {} })).rejects.toThrow();
  expect(await sandbox.requests('/api/v2/user/register')).toHaveLength(1);
});

test('a sign-in that the keychain refuses fails, says so, and leaves no way in behind', async () => {
  // Ada is signed in first, so the refusal meets a phone that already has a session. Neither her
  // tokens nor Gia's may be left after it.
  await signIn('ada');
  jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('No.'));
  await expect(signIn('gia')).rejects.toThrow();
  expect(alertText()).toContain('did not let us keep your sign-in');
  expectSignedOut();
  expect(await getRefreshToken()).toBeNull();
});

/**
 * toEqual() passes over fields that are undefined, but any other value left in the member or the
 * account fails. The refresh token is not looked at, because reading it has to be awaited; tests
 * that care about it ask for it themselves.
 */
function expectSignedOut() {
  const { user, accountSeats } = store.getState();
  expect([user.user, accountSeats.account, getAccessToken()]).toEqual([{ userId: null }, {}, null]);
}

test('a logout releases the phone and leaves nothing of the member', async () => {
  await signIn('ada');
  await saveMFAToken('old');
  store.dispatch(setChallenges({ c1: { challengeId: 'c1' } }));
  const analysed = () => asyncStore.get('user-identified-segment');
  // This entry is written some time after the sign-in has returned. Without the wait, the logout
  // could run before there is anything to remove, and the check at the end would prove nothing.
  await waitFor(async () => expect(await analysed()).toBe(seedId('Ada')));
  moves.length = 0;
  await logoutUser();
  expect(moves).toEqual([['Entry', null]]);
  expect(await sandbox.requests('updateDeviceStatus')).toHaveLength(1);
  expectSignedOut();
  expect(store.getState().challenges.list).toEqual({});
  expect([await getRefreshToken(), await getMFAToken(), await analysed()]).toEqual([null, undefined, null]);
});

// The three troubles hit different steps: telling the backend, with a late or a refused answer,
// and emptying the keychain. The outcome must be the same each time.
test.each([
  ['a network that does not answer', () => sandbox.fault({ on: 'updateDeviceStatus', delay: 2000 })],
  ['a session that the backend has ended', () => sandbox.fault({ on: 'updateDeviceStatus', status: 401 })],
  [
    'a keychain that refuses',
    async () => jest.spyOn(secureStore, 'remove').mockRejectedValue(new Error('No.')),
  ],
])('%s keeps nobody signed in', async (_, trouble) => {
  await signIn('ada');
  await trouble();
  moves.length = 0;
  const waits = skipWaits();
  await logoutUser();
  expectSignedOut();
  // skipWaits() returns the waits that were asked for, so the test can require this one without
  // spending the time.
  expect(waits).toContain(3000);
  expect(moves).toEqual([['Entry', null]]);
  // A 401 during a sign-in tells the member to sign in again. During a logout it must stay silent,
  // since leaving is what the member wanted.
  expect(alertText()).toBeUndefined();
});

test('who signs in while the last logout still runs stays signed in', async () => {
  await signIn('ada');
  await sandbox.fault({ on: 'updateDeviceStatus', held: true });
  const logout = logoutUser();
  await sandbox.heldRequest();
  const { userId, accessToken, refreshToken } = await sandbox.signIn('gia@zelto.test');
  // Begun while the logout still waits for its request. When that is released, the logout must not
  // clear the tokens and records that have come since.
  const entered = setToken(accessToken, refreshToken);
  await sandbox.release();
  await Promise.all([logout, entered]);
  expect(store.getState().user.user.userId).toBe(userId);
  expect(getAccessToken()).toBe(accessToken);
});

test('who signs in over somebody else’s session meets nothing of them, nor what their PIN allowed', async () => {
  await signIn('ada');
  store.dispatch(setPIN('Ada’s'));
  store.dispatch(setInputPIN('1234'));
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { displayName: 'Ada Moreno' } });
  // No logout in between: the sign-in itself has to clear what Ada left. The one
  // updateDeviceStatus request below shows that her phone was released on the way too.
  await signIn('gia');
  const { auth, user, socialNetwork } = store.getState();
  expect([auth.pin, auth.inputPin, socialNetwork.user]).toEqual(['', '', null]);
  expect(user.user.firstName).toBe('Gia');
  expect(await sandbox.requests('updateDeviceStatus')).toHaveLength(1);
});

test('a member’s record that comes late does not bring back what a newer one has changed', async () => {
  await signIn('gia');
  await sandbox.fault({ on: 'userByUserId', held: true });
  const slow = getAndUpdateUserToRedux();
  await sandbox.heldRequest();
  await sandbox.changeMember('gia@zelto.test', { firstName: 'Newer' });
  await getAndUpdateUserToRedux();
  // Whether the held answer carries the record from before or from now, its name is not "Newer".
  // So the test fails if the answer that arrives last wins over the one that was asked for last.
  await sandbox.changeMember('gia@zelto.test', { firstName: 'Older' });
  await sandbox.release();
  await slow;
  expect(store.getState().user.user.firstName).toBe('Newer');
});

test('a member’s record that did not come is asked for again once the phone has a network', async () => {
  await signIn('ada');
  await sandbox.changeMember('ada@zelto.test', { trustStatus: 'REVIEW' });
  await sandbox.fault({ on: 'userByUserId', status: 400 });
  await getAndUpdateUserToRedux();
  expect(store.getState().user.user.trustStatus).toBe('PASS');
  // The phone goes offline first so that the next line is a change; it is the return of the
  // network that has the record asked for again.
  standIns.set('online', false);
  standIns.set('online', true);
  await waitFor(() => expect(store.getState().user.user.trustStatus).toBe('REVIEW'));
});

test('a sign-in that is answered after somebody else has signed in leaves them in', async () => {
  await sandbox.fault({ on: '/api/v2/user/login/traditional', held: true });
  // The expectation is attached at once and awaited at the end. If it were attached after the
  // release, the promise could be rejected with nobody listening.
  const late = expect(login('ada@zelto.test', 'sandbox1')).rejects.toBeInstanceOf(SessionOverError);
  await sandbox.heldRequest();
  await signIn('gia');
  await sandbox.release();
  await late;
  expect(store.getState().user.user.firstName).toBe('Gia');
  // The late failure concerns Ada's attempt, and Gia, who is signed in now, is told nothing of it.
  expect(store.getState().alerts.alert).toBeNull();
});

test('a sign-in shares no question that is still on its way for the member before', async () => {
  await signIn('ada');
  await sandbox.fault({ on: 'getAccountUserSeats', held: true });
  const earlier = signIn('ada');
  await sandbox.heldRequest();
  // Awaited while the seats for Ada are still held. If Gia's sign-in joined that open request
  // instead of sending its own, it would get no further here.
  await signIn('gia');
  expect(store.getState().user.user.firstName).toBe('Gia');
  await sandbox.release();
  await earlier;
  expect(store.getState().user.user.firstName).toBe('Gia');
});

describe('a change of account', () => {
  const userId = seedId('Gia');
  const own = seedId(`account of ${userId}`);
  const bakery = seedId('account of the bakery');
  const toBakery = {
    userId,
    sessionContext: 'BUSINESS',
    sessionContextId: bakery,
    refreshToken: '',
  } as const;
  // The selected id and the loaded account are stored in different slices. They have to agree, or
  // the app would act as one account and show another.
  const acting = () => {
    const { accountSeats, selectedAccount } = store.getState();
    return [selectedAccount.selectedAccountId, accountSeats.account.accountId];
  };

  test('takes the tokens and records of the other account', async () => {
    const { accountId } = await signIn('gia');
    expect(acting()).toEqual([accountId, accountId]);
    await changeSessionContext(toBakery);
    expect(acting()).toEqual([bakery, bakery]);
    await getAndUpdateUserToRedux();
    const { selectedAccount, selectableAccounts, isKycVerified } = store.getState().user.user;
    expect(selectedAccount).toMatchObject({ isBusiness: true, displayName: 'North Bay Bakery' });
    // While Gia acts as the bakery, her own account is the one that she can change to; the bakery
    // is not among the customer accounts.
    expect(selectableAccounts?.customerAccounts.map((account) => account.accountId)).toEqual([accountId]);
    expect(isKycVerified).toBe(true);
  });

  test('is to the one that was asked for, where the token names none and the profile is behind', async () => {
    const { accountId } = await signIn('gia');
    const send = globalThis.fetch;
    let real = '';
    // A token that says who the member is but has no account_id. The profile answer below still
    // gives the old account, so the id passed to changeSessionContext() is all that can tell which
    // account is meant.
    const unnamed = `e30.${btoa(JSON.stringify({ user_id: userId, exp: 9_999_999_999 }))}.`;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
      const headers = new Headers(init?.headers);
      // The sandbox did not issue the unnamed token, so the real one from the change-context
      // answer is put in its place before a request goes on. The app itself never gets to see the
      // real one.
      if (headers.get('Authorization')?.endsWith(unnamed)) headers.set('Authorization', `Bearer ${real}`);
      const answer = await send(input, { ...init, headers });
      if (String(input).endsWith('/user/profile'))
        return Response.json({ user_profile: { session_context_id: accountId } });
      if (!String(input).endsWith('/change-context')) return answer;
      const tokens = await answer.json();
      real = tokens.accessToken;
      return Response.json({ ...tokens, accessToken: unnamed });
    });
    await changeSessionContext(toBakery);
    expect(acting()).toEqual([bakery, bakery]);
  });

  test('that is refused leaves the member where they were', async () => {
    const { accountId } = await signIn('gia');
    // Asks for a business context with the id of a personal account, which the sandbox refuses.
    await expect(changeSessionContext({ ...toBakery, sessionContextId: own })).rejects.toThrow();
    expect(acting()).toEqual([accountId, accountId]);
  });

  test('that the keychain refuses changes nothing, and the phone goes on as the old account', async () => {
    const { accountId, refreshToken, accessToken } = await signIn('gia');
    // Refuses from here on, so the old tokens are already stored. The change must not touch the
    // access token or the records unless the new refresh token could be kept; otherwise the phone
    // would act for one account and, after a restart, for the other.
    jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('No.'));
    await expect(changeSessionContext(toBakery)).rejects.toThrow();
    expect(acting()).toEqual([accountId, accountId]);
    expect([getAccessToken(), await getRefreshToken()]).toEqual([accessToken, refreshToken]);
  });

  test('that is answered after a logout signs nobody in again', async () => {
    await signIn('gia');
    await sandbox.fault({ on: '/api/v2/user/change-context', held: true });
    const change = expect(changeSessionContext(toBakery)).rejects.toThrow();
    await sandbox.heldRequest();
    await logoutUser();
    // Drops the logout's own move to Entry, so that any move below would come from the late
    // answer.
    moves.length = 0;
    await sandbox.release();
    await change;
    expectSignedOut();
    expect(moves).toEqual([]);
  });

  test('ends the old account’s pages before the new records are there', async () => {
    await signIn('gia');
    moves.length = 0;
    await sandbox.fault({ on: 'getAccountUserSeats', held: true });
    const change = changeSessionContext(toBakery);
    await sandbox.heldRequest();
    // Checked while the seats are still held: the move must come before the records, or pages of
    // the old account would stay open under the bakery's tokens.
    expect(moves).toEqual([['HomePageLoadingAnimation', null]]);
    await sandbox.release();
    expect(await change).toBe(true);
  });

  test('that another one has overtaken stores nothing and says nothing, also when it fails', async () => {
    const { accountId } = await signIn('gia');
    for (const status of [undefined, 400]) {
      // One round with a good answer and one with a 400. Spreading undefined adds no field, so the
      // first round sets no status. In both the change answers false, and even the failure does
      // not throw.
      await sandbox.fault({ on: '/api/v2/user/change-context', held: true, ...(status && { status }) });
      const change = changeSessionContext(toBakery);
      await sandbox.heldRequest();
      giveUpAccountChange();
      await sandbox.release();
      expect(await change).toBe(false);
      expect(acting()).toEqual([accountId, accountId]);
    }
  });

  test('never shows the old account under the new tokens', async () => {
    await signIn('gia');
    // Two refusals and two presses on "Try again" make the third try the one that succeeds, so the
    // store passes through a long stretch with new tokens and no records.
    await sandbox.fault({ on: 'getAccountUserSeats', status: 400, times: 2 });
    standIns.next('dialog', 'Try again');
    standIns.next('dialog', 'Try again');
    const ownToken = getAccessToken();
    const shown = new Set<unknown>();
    const stop = store.subscribe(() => {
      // Looks at the account on each change of the store once the access token is a new one. A Set
      // keeps the order in which values first came, so the list below reads: first no account,
      // then the bakery. The old id in it would mean that the two were mixed.
      if (getAccessToken() !== ownToken) shown.add(store.getState().accountSeats.account.accountId);
    });
    await changeSessionContext(toBakery);
    stop();
    expect([...shown]).toEqual([undefined, bakery]);
    expect(standIns.calls('system').filter(({ call }) => call === 'dialog')).toHaveLength(2);
  });
});

test('a phone gets no message for a member who has left, though the backend never heard of it', async () => {
  const message = { data: { title: 'Ben sent you $50' } };
  const shown = () => standIns.calls('localNotifications').filter(({ call }) => call === 'display').length;
  await signIn('ada');
  const token = await pushMessaging.getToken();
  await onMessageReceived(message);
  expect(shown()).toBe(1);

  await sandbox.fault({ on: 'updateDeviceStatus', status: 400 });
  // Both ways of cutting the phone off fail: the backend refuses to release it, and the push token
  // cannot be deleted. Messages for Ada can still arrive, so onMessageReceived() has to hold them
  // back by itself.
  const deletion = jest.spyOn(pushMessaging, 'deleteToken').mockRejectedValue(new Error('No network.'));
  await logoutUser();
  await onMessageReceived(message);
  expect(shown()).toBe(1);

  // The next member reads none of it either, and gets their own as soon as the push service answers again.
  await signIn('gia');
  // The old token may still stand for Ada at the backend. As long as it cannot be deleted, it is
  // not registered for Gia, and no message is shown, not even to her.
  await updateDeviceToken({ userId: seedId('Gia') });
  await onMessageReceived(message);
  expect([shown(), await sandbox.requests('updateDeviceToken')]).toEqual([1, []]);
  deletion.mockRestore();
  // Now the deletion works. The token is replaced, the new one is registered, and messages are
  // shown again; the last check makes sure that it is not the token from Ada's time.
  await makeUpForDeviceToken(seedId('Gia'));
  await onMessageReceived(message);
  expect(shown()).toBe(2);
  const [request] = await sandbox.requests('updateDeviceToken');
  expect(JSON.stringify(request?.body)).toContain(await pushMessaging.getToken());
  expect(await pushMessaging.getToken()).not.toBe(token);
});

test('a phone without a push token registers nothing', async () => {
  await signIn('ada');
  jest.spyOn(pushMessaging, 'getToken').mockResolvedValue(null);
  await updateDeviceToken({ userId: seedId('Ada') });
  expect(await sandbox.requests('updateDeviceToken')).toEqual([]);
  // getToken() still answers null here. A token that the caller hands over is registered without
  // asking for one.
  await updateDeviceToken({ deviceToken: 'from the push service' });
  expect(await sandbox.requests('updateDeviceToken')).toHaveLength(1);
});
