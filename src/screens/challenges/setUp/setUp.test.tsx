import { act, cleanup, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { logoutUser } from '@/hooks/session/logout';
import { getAndUpdateSeatsToRedux, updateUserSeatToRedux } from '@/hooks/session/useAccountSeats';
import type { AppRoutes } from '@/navigation/NavigationService';
import { asyncStore } from '@/platform/asyncStore';
import { standIns } from '@/platform/standIns';
import { answerPermission } from '@/platform/standIns/permissions';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { BuildCredit } from './BuildCredit';
import { ContactAccountSetup } from './ContactAccountSetup';
import { FindFriends } from './FindFriends';
import { FiveDollarChangeEndScreen } from './FiveDollarChangeEndScreen';
import { LearnToEarn } from './LearnToEarn';
import { MaximizeYourExperience } from './MaximizeYourExperience';
import { PushNotificationsPermission } from './PushNotificationsPermission';

const sandbox = sandboxForApp();
const user = userEvent.setup();

/**
 * The member is changed before signing in, so that the session starts with every step in place.
 * Pages that are only a destination are blank: the tests look at the route and its params, not at
 * what it draws.
 */
async function start(name = 'max') {
  await sandbox.changeMember(`${name}@zelto.test`, { hasEverySetUpStep: true });
  await signInOnPhone(sandbox, name);
  await getAndUpdateSeatsToRedux();
  await updateUserSeatToRedux();
  await renderRoutes({
    BottomTabNavigator: Blank,
    ContactAccountSetup,
    FindFriends,
    PushNotificationsPermission,
    MaximizeYourExperience,
    SelectAddress: Blank,
    LearnToEarn,
    BuildCredit,
    FiveDollarChangeEndScreen,
  });
}
afterEach(leaveApp);

/**
 * Looks through the milestones of all challenges in the store and takes the first of this type.
 * While none is loaded the result is undefined, so `isDone` is false instead of failing and can be
 * polled.
 */
const statusOf = (step: string) =>
  Object.values(store.getState().challenges.list)
    .flatMap((challenge) => challenge.challengeMilestonesByChallengeIdList ?? [])
    .find(({ type }) => type === step)?.status;
const isDone = (step: string) => statusOf(step) === 'COMPLETED';

describe('the friends', () => {
  // The permission's answer is queued before the button is pressed, as the press asks for it. At
  // the end the history holds the tabs alone, which shows that neither the contacts page nor the
  // list of friends was left behind.
  test('are found among the members and in the address book, and the way back leads past both pages', async () => {
    await start('ada');
    await open('ContactAccountSetup');
    standIns.next('permissions', 'granted');
    await user.press(button('Sync your contacts'));
    expect(await screen.findByText('61 friends found so far')).toBeOnTheScreen();
    expect(await screen.findByRole('button', { name: 'Invite & get $5, Noah Pell' })).toBeOnTheScreen();
    expect(screen.queryByText('Ben Okafor')).toBeNull();
    await waitFor(() => expect(isDone('SHARE_CONTACTS')).toBe(true));

    await user.press(button('Invite & get $5, Noah Pell'));
    expect(await screen.findByText('noah.pell@mail.test')).toBeOnTheScreen();
    await user.press(button('Cancel'));
    await user.press(button('Back to challenge'));
    expect(history()).toEqual(['BottomTabNavigator']);
  });

  // The order of the checks is the point: the contact is there while the count of friends is still
  // missing, and only then does the count arrive. Waiting for the count first would let a page
  // pass that holds everything back until the network is loaded.
  test('from the address book do not wait for the list of the network, which may have to be made first', async () => {
    await signInOnPhone(sandbox, 'leo@crowd.zelto.test');
    answerPermission('ios.contacts', 'granted');
    await renderRoutes({ Home: Blank, FindFriends });
    await open('FindFriends', { areContactsEnabled: true });
    await screen.findByRole('button', { name: 'Back to challenge' });
    await screen.findByRole('button', { name: 'Invite & get $5, Noah Pell' });
    expect(screen.queryByText(/found so far/)).toBeNull();
    await screen.findByText('4 friends found so far');
  });

  test('stay out of reach of whoever refuses, until the phone’s settings allow it', async () => {
    await start();
    await open('ContactAccountSetup');
    standIns.next('permissions', 'blocked');
    await user.press(button('Sync your contacts'));
    await screen.findByText('No one in your network yet');
    expect(screen.queryByText('Friends to invite')).toBeNull();
    expect(screen.queryByText('Back to challenge')).toBeNull();
    // The log of the sandbox shows that a refusal reports no step, which the screen alone could
    // not tell.
    expect(await sandbox.requests('fiveDollarMilestoneComplete')).toEqual([]);

    // Now the settings allow it, but the page learns of that only through the store, hence the
    // dispatch after the press.
    standIns.next('settings', 'allow');
    await user.press(button('Sync your contacts'));
    // The app looks at its permissions whenever the member comes back to it.
    await act(() => void store.dispatch({ type: 'SET_CONTACT_READ_PERMISSION', status: 'granted' }));
    expect(await screen.findByRole('button', { name: 'Back to challenge' })).toBeOnTheScreen();
  });
});

// Follows the whole chain: the refused permission leads to the settings, the settings grant it,
// the page notices and its effect reports the step without another press.
test('notifications that were refused are turned on in their own settings, which takes the step', async () => {
  await start();
  answerPermission('notifications', 'blocked');
  await open('PushNotificationsPermission');
  // A spy calls through to the real function, so the queued answer still takes effect while the
  // calls are counted.
  const settings = jest.spyOn(system, 'openNotificationSettings');
  standIns.next('settings', 'allow');
  await user.press(button('Enable notifications'));
  expect(settings).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('Notifications enabled')).toBeOnTheScreen();
  await waitFor(() => expect(isDone('PUSH_NOTIFICATION')).toBe(true));
  await user.press(button('Back to challenge'));
  expect(history()).toEqual(['BottomTabNavigator']);
});

test('a step taken without a network counts once it is back, also for a member who has left the page', async () => {
  await start();
  answerPermission('notifications', 'granted');
  // Makes the first report fail, so the step can only become done through a second one.
  await sandbox.fault({ on: 'fiveDollarMilestoneComplete', code: 'G-0001' });
  await open('PushNotificationsPermission');
  // The failed report has to have reached the sandbox before the member leaves; otherwise the test
  // would not show that a repeat outlives the page.
  await waitFor(async () => expect(await sandbox.requests('fiveDollarMilestoneComplete')).toHaveLength(1));
  await user.press(await screen.findByRole('button', { name: 'Back to challenge' }));
  // Going offline and coming back are separate acts, so that the app sees both changes and not
  // just the final state, which equals the first.
  await act(async () => standIns.set('online', false));
  await act(async () => standIns.set('online', true));
  await waitFor(() => expect(isDone('PUSH_NOTIFICATION')).toBe(true));
});

// Without params the check counts as a step of the challenge, since a missing
// `fiveDollarChallenge` is taken as true. The other two rows set it to false and differ in where
// the check ends.
test.each([
  [undefined, true],
  [{ fiveDollarChallenge: false, goHome: true }, false],
  [{ fiveDollarChallenge: false, goBack: true }, false],
])(
  'an identity check begun with %j ends where it began, also after a look at the address page',
  async (params, isStep) => {
    await start();
    await open('MaximizeYourExperience', params);
    expect(!!screen.queryByText('5 OF $5')).toBe(isStep);
    await user.press(button('Get verified'));
    // Read before going back, while the address page is still the current route.
    const { returnRoute, nextRouteParams } = topParams();
    expect(nextRouteParams).toMatchObject({ fiveDollarChallenge: isStep });
    await goBack();
    // Opens the page with the params that the address page would return with. If they lost
    // anything, such as `goHome`, the second press would pass on other params than the first.
    await open('MaximizeYourExperience', returnRoute?.params);
    await user.press(button('Get verified'));
    expect(topParams().nextRouteParams).toEqual(nextRouteParams);
  },
);

// The completion message belongs to the visit in which the card was opened; on the next visit only
// the mark on the card remains.
test('what was opened of the stories is the member’s own', async () => {
  await start();
  await open('LearnToEarn');
  await user.press(button(/Gift Cards/));
  expect(screen.getByText('100% COMPLETE')).toBeOnTheScreen();
  await waitFor(() => expect(isDone('LEARN_TO_EARN')).toBe(true));
  await goBack();
  await open('LearnToEarn');
  expect(screen.getByLabelText('Done')).toBeOnTheScreen();
  expect(screen.queryByText('100% COMPLETE')).toBeNull();

  // The second member signs in within the same test, because the set of opened cards lives in a
  // module: it has to be emptied by the end of the session, not by a fresh start of the app.
  await cleanup();
  await leaveApp();
  await start('ada');
  await open('LearnToEarn');
  expect(screen.queryByLabelText('Done')).toBeNull();
});

describe('credit building', () => {
  // Looked up anew on each call, so that the value read is the one of the latest render.
  const toggle = () => screen.getByRole('switch', { name: 'Build credit' });
  // Sends the opposite of what the switch shows at that moment, as a finger would.
  const change = () => act(() => fireEvent(toggle(), 'valueChange', !toggle().props.value));

  // Two things are checked at once: a second change during a running one sends nothing, and the
  // new value reaches the store although loading the member fails.
  test('is on once the server has it, even if the member cannot be loaded again', async () => {
    await start();
    await open('BuildCredit');
    await sandbox.fault({ on: 'userByUserId', status: 400 });
    await sandbox.fault({ on: 'updateUserDetails', held: true });
    await change();
    // Waits until the first change is really on its way; only then does the second one fall into
    // the time when it is held.
    await sandbox.heldRequest();
    await change();
    await act(sandbox.release);
    await waitFor(() => expect(shownAlert()?.title).toBe('Credit Building On'));
    // The last attempt to load the member failed, so the value in the store below cannot come from
    // it.
    expect((await sandbox.requests('userByUserId')).at(-1)?.status).toBe(400);
    expect(store.getState().user.user.allowCreditReporting).toBe(true);
    expect(toggle().props.value).toBe(true);
    expect(await sandbox.requests('updateUserDetails')).toHaveLength(1);
  });

  test('is a step that “Got it” takes with the switch as it stands, and which stays open when that was refused', async () => {
    await start();
    await open('BuildCredit');
    // The page has to know that the step is open before the press; the case in which it does not
    // is tested on its own below.
    await waitFor(() => expect(statusOf('BUILD_CREDIT')).toBe('IN_PROGRESS'));
    await sandbox.fault({ on: 'updateUserDetails', status: 400 });
    await user.press(button('Got it'));
    await waitFor(() => expect(shownAlert()?.message).toBe('Something went wrong, please try again.'));
    expect(history().at(-1)).toBe('BuildCredit');
    // The fault was used up by the first press, so the same button now succeeds and leaves the
    // page.
    await user.press(button('Got it'));
    await waitFor(() => expect(history()).toEqual(['BottomTabNavigator']));
    await waitFor(() => expect(isDone('BUILD_CREDIT')).toBe(true));

    // From then on it is a page to look at.
    await open('BuildCredit');
    await user.press(button('Got it'));
    expect(history()).toEqual(['BottomTabNavigator']);
    // One request was refused and one accepted. The press on the later visit added none.
    expect(await sandbox.requests('updateUserDetails')).toHaveLength(2);
  });

  test('is taken by “Got it” also while nobody knows which steps are open', async () => {
    await start();
    await sandbox.fault({ on: 'getMaximizeUserChallenges', status: 400 });
    await open('BuildCredit');
    // Waits for the failed loading to end, so that the press meets a page that has no answer
    // rather than one still waiting for it.
    await waitFor(() => expect(store.getState().challenges.isLoading).toBe(false));
    await user.press(button('Got it'));
    await waitFor(() => expect(isDone('BUILD_CREDIT')).toBe(true));
  });

  // Both rows look like a failure to the phone, but in the second the server did make the change.
  // The switch therefore has to end where the server stands, off in one and on in the other. Each
  // row names only the part of the alert that matters to it.
  test.each([
    ['refused', { status: 400 }, false, { message: 'Something went wrong, please try again.' }],
    ['accepted, and only the answer was lost', { happened: true }, true, { title: 'Credit Building On' }],
  ])('shows what the server holds after a change that was %s', async (_, fault, isOn, alert) => {
    await start();
    await open('BuildCredit');
    await sandbox.fault({ on: 'updateUserDetails', ...fault });
    await change();
    await waitFor(() => expect(shownAlert()).toMatchObject(alert));
    await waitFor(() => expect(toggle().props.value).toBe(isOn));
  });
});

describe('the end', () => {
  const openSheet = jest.fn();
  // Puts a mock in place of the bottom sheet, so that a request to open it can be seen without
  // drawing one. The stored key is removed so that nothing left from before decides whether the
  // rating is asked for.
  beforeEach(async () => {
    openSheet.mockClear();
    bottomSheetRef.current = { open: openSheet, forceOpen: jest.fn(), close: jest.fn() };
    await start();
    await asyncStore.remove('RATE_APP_MODAL_SHOW_KEY');
    await sandbox.moveChallenge('max@zelto.test', 'five_dollar_v2', 'finish');
    // The backend pays when it next looks at the steps.
    await open('BuildCredit');
    // The end page is opened only after the last step is done, so that there is a finished
    // challenge to show.
    await waitFor(() => expect(isDone('BUILD_CREDIT')).toBe(true));
    await open('FiveDollarChangeEndScreen');
  });
  // The ref is shared by the whole module, so the mock must not stay in it for other tests.
  afterEach(() => {
    bottomSheetRef.current = null;
  });

  test('brings the money into the balance, and asks for a rating on the way out', async () => {
    await waitFor(() => expect(Number(store.getState().wallet.availableRewardsBalance)).toBe(5));
    // Checked before the press as well, since the rating belongs to leaving the page and not to
    // arriving on it.
    expect(openSheet).not.toHaveBeenCalled();
    await user.press(button('Done'));
    expect(history()).toEqual(['BottomTabNavigator']);
    await waitFor(() => expect(openSheet).toHaveBeenCalledWith('RateApp', undefined, expect.anything()));
  });

  // The reset takes the page away after the session has ended, so this is also a way out, but one
  // on which the sheet must stay closed.
  test('asks nobody who has signed out', async () => {
    await act(() => logoutUser());
    await act(() => container.reset({ routes: [{ name: 'BottomTabNavigator' }] }));
    expect(openSheet).not.toHaveBeenCalled();
  });
});

/**
 * May stand below the tests that use it, since they run only after the whole module has been
 * evaluated.
 */
const topParams = () => container.getCurrentRoute()?.params as NonNullable<AppRoutes['SelectAddress']>;
