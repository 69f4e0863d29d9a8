import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { getCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { asyncStore } from '@/platform/asyncStore';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  drawerWith,
  history,
  leaveApp,
  open,
  renderRoutes,
} from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { Maximize } from './Maximize';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'max@zelto.test';

afterEach(leaveApp);

const openTab = () =>
  renderRoutes({
    Tab: drawerWith({ Maximize, ChallengeDetailPage: Blank, MilestoneDetail: Blank }),
    ChallengeDetailPage: Blank,
  });

const sections = () =>
  screen
    .getAllByText(/^(Spend Bonuses|Brand Challenges|Refer Bonuses|Achievements|Expired Bonuses)$/)
    .map(({ children }) => children[0]);

/** The pages that lie on each other where the tab is one of them. */
const outside = () => container.getRootState()?.routes.map(({ name }) => name);

const every = [
  { name: 'around_town' },
  { name: 'cup_regular' },
  { name: 'leader_friends' },
  { name: 'first_week', starts: -300, ends: -270, done: [2] },
  { name: 'long_weekend', starts: -40, ends: -37, done: [1, 1] },
];

test.each([
  ['max', ['Spend Bonuses', 'Brand Challenges', 'Refer Bonuses', 'Achievements', 'Expired Bonuses']],
  ['noa', ['Refer Bonuses', 'Spend Bonuses', 'Brand Challenges', 'Achievements', 'Expired Bonuses']],
])('what matters most to %s comes first', async (name, order) => {
  await signInOnPhone(sandbox, name);
  await sandbox.give(`${name}@zelto.test`, { challenges: [{ name: 'first_circle' }, ...every] });
  await openTab();
  await screen.findByText('Expired Bonuses');
  expect(sections()).toEqual(order);
});

test('a challenge opens its page, or that of its only milestone; the account set-up opens outside the tab', async () => {
  await signInOnPhone(sandbox, 'max');
  await sandbox.give(login, { challenges: [{ name: 'around_town' }, { name: 'plain', ends: null }] });
  await openTab();
  await user.press(await screen.findByRole('button', { name: /Just because/ }));
  expect(history()).toEqual(['Maximize', 'MilestoneDetail']);
  await open('Maximize');
  await user.press(button(/Around town/));
  expect(history()).toEqual(['Maximize', 'ChallengeDetailPage']);
  expect(outside()).toEqual(['Tab']);
  await open('Maximize');
  await user.press(button(/\$5 Account Setup/));
  expect(outside()).toEqual(['Tab', 'ChallengeDetailPage']);
});

test('a member whose challenges have moved on is asked once about notifications, and nobody else is', async () => {
  const openSheet = jest.fn();
  bottomSheetRef.current = { open: openSheet, forceOpen: jest.fn(), close: jest.fn() };
  await asyncStore.remove('NOTIFICATION_MODAL_SHOW_KEY');
  await signInOnPhone(sandbox, 'max');
  await sandbox.give(login, { challenges: [{ name: 'around_town' }, { name: 'boost_hunt' }] });
  await openTab();
  await screen.findByRole('button', { name: /Boost hunt/ });

  const reload = () => act(async () => store.dispatch({ type: 'SET_PERMISSION_ENABLED' }));
  await sandbox.moveChallenge(login, 'around_town', { amount: 3, level: 1 });
  await sandbox.moveChallenge(login, 'boost_hunt', { amount: 1, level: 1 });
  await reload();
  await waitFor(() =>
    expect(openSheet.mock.calls).toEqual([
      ['NotificationPrompt', { textKey: 'CelebrateYourWins' }, expect.any(Function)],
    ]),
  );

  // The member leaves while the prompt is on its way.
  const before = store.getState().challenges.list;
  await sandbox.moveChallenge(login, 'boost_hunt', { amount: 1, level: 2 });
  await reload();
  await waitFor(() => expect(store.getState().challenges.list).not.toBe(before));
  await act(leaveApp);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(openSheet).toHaveBeenCalledTimes(1);
  bottomSheetRef.current = null;
});

test('of a slow server the page speaks once', async () => {
  await signInOnPhone(sandbox, 'max');
  for (const on of ['getMaximizeUserChallenges', 'getRewardStatusUserChallenge']) {
    await sandbox.fault({ on, held: true });
  }
  await openTab();
  expect(await screen.findAllByText('This is taking longer than usual.')).toHaveLength(1);
  for (const _ of [1, 2]) await sandbox.release();
  await screen.findByText('UNLOCK SILVER');
  expect(screen.queryByText('This is taking longer than usual.')).toBeNull();
});

test('royalties that were there the last time are asked for again when their answer is refused', async () => {
  await signInOnPhone(sandbox, 'ada');
  await getCampaignsWithAccessLevel();
  const accountId = store.getState().accountSeats.account.accountId ?? '';
  store.dispatch({ type: 'SET_LAST_SECTIONS', lastSections: { [accountId]: { royalties: true } } });
  await sandbox.fault({ on: 'GetAccount', status: 400 });
  await openTab();
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('UNLOCKED SO FAR')).toBeOnTheScreen();
});
