/*
 * Tests the three permission pages with the phone's answers replaced by spies and the rest run
 * through the app's routes, store and sandbox. Each test starts signed in, opens its page above a
 * blank Home, and reads the outcome from the route history and the store.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import type { PermissionState } from '@/platform/permissions/types';
import { system } from '@/platform/system';
import { setPushAndLocationPermissionCheckCompleted } from '@/store/actions';
import { store } from '@/store/store';
import { Blank, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids.ts';
import { EnableLocationAccess } from './EnableLocationAccess';
import { EnablePushNotifications } from './EnablePushNotifications';
import { GetPermissions } from './GetPermissions';

const sandbox = sandboxForApp();
const press = (text: string) => userEvent.press(screen.getByText(text));

beforeEach(() => signInOnPhone(sandbox, 'finn'));
// Puts the real permission functions back, so no answer leaks into the next test.
afterEach(() => jest.restoreAllMocks());

/** What the phone says of the two permissions, asked or not. */
function phoneSays(location: PermissionState, push: PermissionState) {
  jest.spyOn(permissions, 'check').mockResolvedValue(location);
  jest.spyOn(permissions, 'request').mockResolvedValue(location);
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue(push);
  // The spy on the push question is returned so that a test can count how often it was asked.
  return jest.spyOn(permissions, 'requestNotifications').mockResolvedValue(push);
}

describe('the set-up step', () => {
  // Its value before and after a press tells whether a report went through, as a successful one
  // flips it.
  const flag = () => store.getState().privacy.permissionCallBack;

  // One blocked permission is enough for "Go to settings", whichever of the two it is.
  test.each([
    ['granted', 'denied', 'ENABLE'],
    ['blocked', 'granted', 'Go to settings'],
    ['denied', 'blocked', 'Go to settings'],
    ['granted', 'granted', 'DONE'],
  ] as const)('with location %s and push %s offers "%s"', async (location, push, label) => {
    phoneSays(location, push);
    await renderRoutes({ Home: Blank, GetPermissions });
    await open('GetPermissions');
    expect(await screen.findByText(label)).toBeTruthy();
  });

  test('is reported once both are granted, and the page stays when the report fails', async () => {
    // The seat's id is built from the account's id, so the two records put into the store belong
    // together.
    const accountId = seedId(`account of ${seedId('Finn')}`);
    store.dispatch({ type: 'SET_ACCOUNT', account: { accountId } });
    store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId: seedId(`seat of ${accountId}`) } });
    phoneSays('granted', 'granted');
    await renderRoutes({ Home: Blank, GetPermissions });
    await open('GetPermissions');
    const before = flag();

    // The first report is refused: page and flag must stay as they were. The second press meets no
    // fault, so it closes the page and flips the flag.
    await sandbox.fault({ on: 'locationAndPushEnabled', status: 400 });
    await userEvent.press(await screen.findByText('DONE'));
    await screen.findByText('DONE');
    expect(history()).toEqual(['Home', 'GetPermissions']);
    expect(flag()).toBe(before);

    await press('DONE');
    await waitFor(() => expect(history()).toEqual(['Home']));
    expect(flag()).toBe(!before);
  });
});

// Columns: the stored permission, questions asked, settings opened, then the history after the
// press and after a later grant. Only the blocked case is closed by that grant. The denied one has
// left already, and the one granted from the start stays open.
test.each([
  ['denied', 1, 0, ['Home'], ['Home']],
  ['blocked', 0, 1, ['Home', 'EnablePushNotifications'], ['Home']],
  ['granted', 0, 1, ['Home', 'EnablePushNotifications'], ['Home', 'EnablePushNotifications']],
] as const)(
  'push %s: asked %i times, settings opened %i times',
  async (stored, asked, opened, left, after) => {
    // The phone answers the question with blocked, which shows that the page leaves after asking
    // whatever the answer is.
    const request = phoneSays('denied', 'blocked');
    const openSettings = jest.spyOn(system, 'openSettings').mockResolvedValue();
    store.dispatch({ type: 'SET_PUSH_PERMISSION', status: stored });
    await renderRoutes({ Home: Blank, EnablePushNotifications });
    await open('EnablePushNotifications');
    await press('Enable notifications');
    expect(request).toHaveBeenCalledTimes(asked);
    expect(openSettings).toHaveBeenCalledTimes(opened);
    expect(history()).toEqual(left);

    await act(() => store.dispatch({ type: 'SET_PUSH_PERMISSION', status: 'granted' }));
    await waitFor(() => expect(history()).toEqual(after));
  },
);

test.each(['Maybe later', 'Allow Location Access'])(
  '"%s" settles the question of the location',
  async (answer) => {
    phoneSays('granted', 'denied');
    store.dispatch(setPushAndLocationPermissionCheckCompleted(false));
    // Cleared first, so that a grant found at the end can only stem from this page.
    store.dispatch({ type: 'SET_LOCATION_PERMISSION', status: null });
    await renderRoutes({ Home: Blank, EnableLocationAccess });
    await open('EnableLocationAccess');
    await press(answer);
    await waitFor(() => expect(history()).toEqual(['Home']));
    expect(store.getState().permissions.pushAndLocationCheckCompleted).toBe(true);
    // The phone would grant the location, yet "Maybe later" must leave it ungranted, because that
    // answer never asks.
    expect(store.getState().privacy.locationPermission === 'granted').toBe(answer !== 'Maybe later');
  },
);
