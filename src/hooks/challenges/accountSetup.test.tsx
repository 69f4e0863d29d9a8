import { act, waitFor } from '@testing-library/react-native';
import { startNewSession } from '@/api/sessionState';
import { permissions } from '@/platform/permissions';
import { system } from '@/platform/system';
import { setActionSelectedAccountId, setChallenges, setChallengesLoadingStatus } from '@/store/actions';
import { store } from '@/store/store';
import { Blank, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { useInitFiveDollarChallenge, useSetUpRoom, useShowFiveDollarChallengeComplete } from './accountSetup';
import { reloadChallenges, useChallenges } from './useChallenges';
import { useStartChallenge } from './useStartChallenge';

const sandbox = sandboxForApp();
afterEach(leaveApp);

const setAccount = (accountId: string) => store.dispatch({ type: 'SET_ACCOUNT', account: { accountId } });

/** Of two steps so many are done. */
const load = (done: number, status = 'IN_PROGRESS', accountId = 'mine') =>
  act(async () => {
    setAccount(accountId);
    const steps = [0, 1].map((step) => ({ status: step < done ? 'COMPLETED' : 'IN_PROGRESS' }));
    const record = { name: 'five_dollar_v2', status, challengeMilestonesByChallengeIdList: steps };
    store.dispatch(setChallenges({ 'set-up': record }));
  });

const Home = () => {
  useShowFiveDollarChallengeComplete();
  return null;
};

beforeEach(async () => {
  setAccount('mine');
  await renderRoutes({ Home, Other: Blank, FiveDollarChangeEndScreen: Blank });
});

test.each<[string, [number, string?][], string]>([
  ['the last step', [[1], [2, 'COMPLETED']], 'FiveDollarChangeEndScreen'],
  ['all steps at once', [[0], [2, 'COMPLETED']], 'Home'],
  ['an end that comes after the last step', [[1], [2], [2, 'COMPLETED']], 'Home'],
  ['what was complete before', [[2, 'COMPLETED']], 'Home'],
])('%s', async (_, answers, page) => {
  for (const [done, status] of answers) await load(done, status);
  expect(history().at(-1)).toBe(page);
});

test('a business that has no challenges keeps nobody waiting for them at its next start', async () => {
  const businessAccounts = [{ isBusiness: true, accountId: 'mine' }];
  const selectableAccounts = { customerAccounts: [], businessAccounts };
  store.dispatch({ type: 'SET_USER', user: { userId: 'gia', selectableAccounts } });
  store.dispatch(setActionSelectedAccountId('mine'));
  store.dispatch(setChallengesLoadingStatus(true));
  const { result } = await renderAppHook(useSetUpRoom);
  expect(result.current.waits).toBe(true);
  for (const isLoading of [false, true]) {
    await act(async () => store.dispatch(setChallengesLoadingStatus(isLoading)));
  }
  expect(result.current).toMatchObject({ waits: false, isThere: false });
});

test('a set-up that completes behind another page is told of once, on return, and to nobody else', async () => {
  await load(1);
  await open('Other');
  await load(2, 'COMPLETED');
  expect(history()).toEqual(['Home', 'Other']);
  await goBack();
  expect(history()).toEqual(['Home', 'FiveDollarChangeEndScreen']);
  await goBack();
  expect(history()).toEqual(['Home']);

  await load(1);
  await open('Other');
  await load(2, 'COMPLETED');
  await act(async () => startNewSession());
  await goBack();
  expect(history()).toEqual(['Home']);

  await load(1);
  await load(2, 'COMPLETED', 'another');
  expect(history()).toEqual(['Home']);
});

const signIn = async () => {
  await sandbox.changeMember('max@zelto.test', { hasEverySetUpStep: true });
  await signInOnPhone(sandbox, 'max');
  const { accountId } = store.getState().accountSeats.account;
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId: seedId(`seat of ${accountId}`) } });
};

test('what the member allowed earlier is reported when the home page opens, until one report fails', async () => {
  await signIn();
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('granted');
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  const reports = async () =>
    (await sandbox.requests('fiveDollarMilestoneComplete')).map(
      ({ body }) => (body as { variables: { milestoneType: string } }).variables.milestoneType,
    );
  expect(await reports()).toEqual([]);

  // Challenges that come after the page has opened wait for the next time.
  await renderAppHook(useInitFiveDollarChallenge);
  await (await renderAppHook(useChallenges)).unmount();
  await waitFor(() => expect(Object.values(store.getState().challenges.list)).not.toEqual([]));
  expect(await reports()).toEqual([]);

  await sandbox.fault({ on: 'fiveDollarMilestoneComplete', status: 400 });
  await renderAppHook(useInitFiveDollarChallenge);
  await waitFor(async () => expect(await reports()).toEqual(['PUSH_NOTIFICATION']));
  await renderAppHook(useInitFiveDollarChallenge);
  await waitFor(() => {
    const [setUp] = Object.values(store.getState().challenges.list);
    const done = setUp?.milestonesData?.filter(({ isCompleted }) => isCompleted).map(({ type }) => type);
    expect(done?.sort()).toEqual(['PUSH_NOTIFICATION', 'SET_BIRTHDAY', 'SHARE_CONTACTS']);
  });
  expect(await reports()).toEqual(['PUSH_NOTIFICATION', 'PUSH_NOTIFICATION', 'SHARE_CONTACTS']);
  jest.restoreAllMocks();
});

test('a challenge is started by one request, however often it is tapped; a refusal is told in a dialog', async () => {
  await signIn();
  await sandbox.give('max@zelto.test', { challenges: [] });
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  const { result } = await renderAppHook(() => useStartChallenge());
  const startTwice = (name: string) =>
    act(async () => {
      const [start] = result.current;
      await Promise.all([start(seedId(`challenge ${name}`)), start(seedId(`challenge ${name}`))]);
    });
  await startTwice('plain');
  expect(await sandbox.requests('startChallenge')).toHaveLength(1);
  const names = () => Object.values(store.getState().challenges.list).map(({ name }) => name);
  await waitFor(() => expect(names()).toContain('plain'));
  expect(dialog).not.toHaveBeenCalled();
  await startTwice('town_champion');
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(dialog.mock.calls[0]?.[0]).toBe('Server error');
  jest.restoreAllMocks();
});

const stepsDone = () =>
  Object.values(store.getState().challenges.list)
    .find(({ name }) => name === 'five_dollar_v2')
    ?.milestonesData?.filter(({ isCompleted }) => isCompleted).length ?? 0;

test('a step that counts only some seconds later is looked for until it does', async () => {
  await signIn();
  await act(reloadChallenges);
  const before = stepsDone();
  await sandbox.fault({ on: 'getMaximizeUserChallenges', late: true });
  skipWaits();
  await act(async () => {
    const reloading = reloadChallenges();
    await sandbox.heldRequest();
    await sandbox.moveChallenge('max@zelto.test', 'five_dollar_v2');
    await sandbox.release();
    await reloading;
  });
  expect(stepsDone()).toBe(before + 1);

  // What was done long ago changes nothing, and is not waited for.
  const loads = async () => (await sandbox.requests('getMaximizeUserChallenges')).length;
  const sofar = await loads();
  await act(() => reloadChallenges('SET_BIRTHDAY'));
  expect(await loads()).toBe(sofar + 1);
  await act(() => reloadChallenges('KYC_COMPLETE'));
  expect(await loads()).toBeGreaterThan(sofar + 2);
  jest.restoreAllMocks();
});

test('an answer from before a step does not take it back', async () => {
  await signIn();
  await sandbox.fault({ on: 'getMaximizeUserChallenges', late: true });
  const { result } = await renderAppHook(useChallenges);
  await sandbox.heldRequest();
  await sandbox.moveChallenge('max@zelto.test', 'five_dollar_v2');
  await act(reloadChallenges);
  const before = stepsDone();
  expect(before).toBeGreaterThan(0);
  await sandbox.release();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(stepsDone()).toBe(before);
});
