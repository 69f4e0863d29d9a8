import { hideAlert } from '@/api/alerts';
import { ANSWER_LIMIT_MS } from '@/api/answerLimit';
import { FIRST_PAUSE_MS } from '@/api/askAgain';
import {
  forgetTokens,
  getAccessToken,
  getRefreshToken,
  getToken,
  removeAccessToken,
  saveToken,
} from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { secureStore } from '@/platform/secureStore';
import { standIns } from '@/platform/standIns';
import { syncStore } from '@/platform/syncStore';
import { system } from '@/platform/system';
import { slices } from '@/store/allSlices';
import { FORGET_ACCOUNT, RESTORE_SLICE } from '@/store/rootReducer';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { seedId } from '../../../sandbox/world/ids.ts';
import { changeSessionContext } from './changeSessionContext';
import { keepInvitation } from './invitation';
import { logoutUser } from './logout';
import { setToken } from './openSession';
import { resumeSession } from './resumeSession';

const sandbox = sandboxForApp();
const moves: string[] = [];
const fresh = slices(undefined, { type: 'RESET_USER' });
const bakery = seedId('account of the bakery');

beforeEach(async () => {
  standIns.reset();
  NavigationService.setTopLevelNavigator({
    // A reset carries its target in routes, other moves carry it in name; the first of the routes
    // counts if there are any.
    dispatch: ({ payload }) => {
      const { name, routes } = payload as { name: string; routes?: { name: string }[] };
      moves.push(routes?.[0]?.name ?? name);
    },
  });
  // Logs out after the navigator is set, so a move to Entry is already in the list when a test
  // begins. Whoever checks the moves has to empty it first.
  await logoutUser();
  store.dispatch({ type: RESTORE_SLICE, restored: fresh });
  hideAlert();
});
afterEach(() => jest.restoreAllMocks());

/**
 * setToken() also loads the records. Tests that want tokens without records call saveToken()
 * instead, which takes the refresh token first.
 */
async function signIn(name: string) {
  const member = await sandbox.signIn(`${name}@zelto.test`);
  await setToken(member.accessToken, member.refreshToken);
  return member;
}

/** What a start shows first. */
async function start() {
  // Emptied so that the fallback below can only find a move of this start. When resumeSession()
  // answers nothing, it has led on by itself, and the last move is what the member sees.
  moves.length = 0;
  await sandbox.forgetRequests();
  return (await resumeSession()) ?? moves.at(-1);
}

const shown = () => {
  const { user, accountSeats, selectedAccount } = store.getState();
  return [user.user.firstName, accountSeats.account.accountId, selectedAccount.selectedAccountId];
};

test('a start goes on where the member was, and waits for no answer', async () => {
  // Counted requests would tell nothing: what a sign-in reports can still be on its way.
  async function startWithoutNetwork() {
    // This fetch never settles, so a start that waited for any answer would hang until the test
    // times out.
    const network = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
    const first = await resumeSession();
    network.mockRestore();
    return first;
  }
  expect(await startWithoutNetwork()).toBe('Entry');
  const { accountId } = await signIn('ada');
  expect(await startWithoutNetwork()).toBe('DrawerNav');
  expect(shown()).toEqual(['Ada', accountId, accountId]);
  await signIn('cleo');
  expect(await startWithoutNetwork()).toBe('FailedAccountScreen');
});

test('closed while the records of a sign-in load, the app loads them at the next start', async () => {
  const { accessToken, refreshToken, accountId } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  expect(await start()).toBe('HomePageLoadingAnimation');
  expect(shown()).toEqual(['Ada', accountId, accountId]);

  // A damaged record comes back as an empty one.
  store.dispatch({ type: 'RESET_USER' });
  // Only the member is gone here, the account's record is still there. hasRecordsOf() wants both
  // ids, so the start loads everything again.
  expect(await start()).toBe('HomePageLoadingAnimation');
  expect(shown()[0]).toBe('Ada');
});

test('closed while a member changes accounts, the app shows the account as which it acts', async () => {
  const { accountId } = await signIn('gia');
  const context = {
    userId: seedId('Gia'),
    sessionContext: 'BUSINESS',
    sessionContextId: bakery,
    refreshToken: '',
  } as const;
  await sandbox.fault({ on: '/api/v2/user/change-context', held: true });
  const change = changeSessionContext(context);
  await sandbox.heldRequest();
  // Here the tokens are still the old ones.
  expect(await start()).toBe('DrawerNav');
  expect(shown()).toEqual(['Gia', accountId, accountId]);

  // Kept from before the change is answered. Restored afterwards, it puts the records of Gia's own
  // account beside the bakery's refresh token, as if the app had ended between the two.
  const old = store.getState();
  await sandbox.release();
  await change;
  // The new refresh token is in the keychain; nothing else had time to change.
  store.dispatch({ type: RESTORE_SLICE, restored: old });
  removeAccessToken();
  // Without a network nobody sees the old account's records with the new one's money.
  await sandbox.fault({ on: '/api/v2/app-client/token/refresh', happened: true });
  // With no access token to read, hasRecordsOf() goes by accountOfSession(). That names the
  // bakery, the records name Gia's own account, and so they are loaded anew instead of shown.
  expect(await start()).toBe('HomePageLoadingAnimation');
  expect(shown()).toEqual(['Gia', bakery, bakery]);
});

test('records without a token are cleared', async () => {
  await signIn('ada');
  await forgetTokens();
  // The keychain holds nothing but isCleared() finds records, so resumeSession() runs the whole
  // logout, and Entry comes from its move.
  expect(await start()).toBe('Entry');
  expect(shown()).toEqual([undefined, undefined, null]);
});

test('an iPhone’s keychain outlives the app, and signs nobody in to the one that is installed next', async () => {
  const { refreshToken } = await sandbox.signIn('ada@zelto.test');
  // Written past saveToken(), so the keychain has an entry of which the app's own storage knows
  // nothing, as after a new installation.
  await secureStore.set('ZeltoAuth', 'ZELTOREFRESH', refreshToken);
  expect(await getToken()).toBeNull();
  // Set once more so that the start meets the entry too, whatever getToken() has done with the
  // first one.
  await secureStore.set('ZeltoAuth', 'ZELTOREFRESH', refreshToken);
  expect(await start()).toBe('Entry');
  expect(await secureStore.get('ZeltoAuth')).toBeNull();
});

test('a sign-in that loaded nothing, and that the server has ended, says nothing, and the invitation stays', async () => {
  const { accessToken, refreshToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  removeAccessToken();
  await sandbox.revokeSessions('ada@zelto.test');
  keepInvitation({ referral_link_id: 'link-1' }, false);
  // Here Entry is the returned route: the refused token is gone from the keychain and no records
  // were loaded, which is the case of the last line of resumeSession().
  expect(await start()).toBe('Entry');
  // The invitation's page may have taken the place of the one that starts.
  expect(moves).toEqual([]);
  expect(store.getState().alerts.alert).toBeNull();
  expect(store.getState().attribution.referralId).toBe('link-1');
  expect([getAccessToken(), await getRefreshToken()]).toEqual([null, null]);
});

test('records that cannot be loaded are asked for again, or the member leaves', async () => {
  await signIn('ada');
  // Takes the records away and leaves the tokens, so the start has to load. The answer to the
  // dialog is queued before, because the start waits for it.
  store.dispatch({ type: FORGET_ACCOUNT });
  await sandbox.fault({ on: '/api/v2/user/profile', status: 400 });
  standIns.next('dialog', 'Try again');
  expect(await start()).toBe('HomePageLoadingAnimation');

  store.dispatch({ type: FORGET_ACCOUNT });
  await sandbox.fault({ on: '/api/v2/user/profile', status: 400 });
  standIns.next('dialog', 'Log out');
  expect(await start()).toBe('Entry');
  expect(await getRefreshToken()).toBeNull();
});

test('a start whose token does not come asks long before the request for it is given up', async () => {
  const { accessToken, refreshToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  removeAccessToken();
  await sandbox.fault({ on: '/api/v2/app-client/token/refresh', held: true });
  // The held request is released by nothing but this dialog. If the start waited for the token
  // without asking, it would not get on.
  jest.spyOn(system, 'dialog').mockImplementation((_title, _message, buttons) => {
    void sandbox.release().then(() => buttons?.find(({ text }) => text === 'Try again')?.onPress?.());
  });
  skipWaits([ANSWER_LIMIT_MS, FIRST_PAUSE_MS]);
  expect(await start()).toBe('HomePageLoadingAnimation');
}, 20_000);

test('a logout that was cut short is finished, and leaves alone the invitation that has just come', async () => {
  for (const [invitation, left] of [
    [undefined, null],
    ['link-2', 'link-2'],
  ] as const) {
    await signIn('ada');
    keepInvitation({ referral_link_id: 'of Ada’s time' }, true);
    // Set by hand, as if the app had ended in the middle of a logout. The mark is looked at before
    // tokens and records, so Ada's complete session is not resumed.
    syncStore.set('zeltoUnfinishedLogout', 'true');
    if (invitation) keepInvitation({ referral_link_id: invitation }, false);
    expect(await start()).toBe('Entry');
    expect(shown()[0]).toBeUndefined();
    expect(store.getState().attribution.referralId).toBe(left);
  }
});

test('a keychain that never answers keeps nobody waiting', async () => {
  await signIn('ada');
  // After PATIENCE_MS the keychain counts as unreadable, not as empty. The access token and
  // matching records still lead to DrawerNav; without records the answer is Entry, and nobody is
  // logged out.
  jest.spyOn(secureStore, 'get').mockReturnValue(new Promise(() => {}));
  skipWaits();
  expect(await start()).toBe('DrawerNav');
  store.dispatch({ type: RESTORE_SLICE, restored: fresh });
  expect(await start()).toBe('Entry');
});

test('a logout ends a session that is still loading: nobody is led home', async () => {
  await sandbox.fault({ on: 'getAccountUserSeats', held: true });
  const entered = signIn('ada');
  await sandbox.heldRequest();
  await sandbox.fault({ on: 'updateDeviceStatus', held: true });
  // Drops the Entry that the logout in beforeEach has left. The seats then arrive after the new
  // logout has begun, and a session that still went on would add HomePageLoadingAnimation to the
  // list.
  moves.length = 0;
  const logout = logoutUser();
  await sandbox.release();
  await entered;
  await sandbox.release();
  await logout;
  expect(moves).toEqual(['Entry']);
  expect(shown()).toEqual([undefined, undefined, null]);
});
