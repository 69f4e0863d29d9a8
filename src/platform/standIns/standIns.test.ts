/*
 * Drives the browser versions of the phone's facilities through `standIns` and looks at the result
 * through the modules that the app itself uses. A test queues answers with `next` or sends an
 * event with `send`, then checks what the callers and handlers received.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import { pushMessaging } from '@/platform/pushMessaging';
import { secureStore } from '@/platform/secureStore';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';

// Storage and script are shared by the whole file, so a leftover answer would otherwise be taken
// by the next test.
beforeEach(() => standIns.reset());

test('what is stored stays until the phone is reset', async () => {
  await secureStore.set('service', 'name', 'secret');
  standIns.set('os', 'android');
  expect(await secureStore.get('service')).toEqual({ username: 'name', password: 'secret' });
  expect(deviceInfo.os).toBe('android');

  standIns.reset();
  expect(await secureStore.get('service')).toBeNull();
  // The setting lay in storage too, so clearing that brings back the default.
  expect(deviceInfo.os).toBe('ios');
});

test('scripted answers are taken one by one, and an unknown one is refused', async () => {
  standIns.next('permissions', 'blocked');
  standIns.next('permissions', 'limited');
  expect(await permissions.request('ios.contacts')).toBe('blocked');
  expect(await permissions.check('ios.contacts')).toBe('blocked');
  // The queue is empty after two requests, and an unscripted request is granted here.
  expect(await permissions.request('ios.calendars')).toBe('granted');
  // The system is `ios` again since the reset, so a permission of Android does not exist on it.
  expect(await permissions.request('android.readContacts')).toBe('unavailable');

  standIns.next('settings', 'sideways');
  // The settings page offers only `back`, `allow` and `deny`.
  await expect(system.openSettings()).rejects.toThrow('"sideways"');
  const states: string[] = [];
  const stop = system.onAppState((state) => states.push(state));
  standIns.next('settings', 'allow');
  await system.openSettings();
  stop();
  // `allow` on the settings page replaces the `blocked` that was stored above.
  expect(await permissions.check('ios.contacts')).toBe('granted');
  // The settings page counts as another app, hence `background` and not `inactive`, although the
  // system is `ios`.
  expect(states).toEqual(['background', 'active']);
});

test('a dialog presses the button that the script names, and none by itself', async () => {
  const pressed = jest.fn();
  const buttons = [{ text: 'Keep' }, { text: 'Delete', onPress: pressed }];
  system.dialog('Sure?', undefined, buttons);
  // `dialog` returns nothing to wait for, so this lets the pending promise callbacks run first.
  await Promise.resolve();
  expect(pressed).not.toHaveBeenCalled();
  standIns.next('dialog', 'Delete');
  system.dialog('Sure?', undefined, buttons);
  await Promise.resolve();
  expect(pressed).toHaveBeenCalledTimes(1);
});

test('a push message reaches the handler of the state that the app was in', () => {
  const front = jest.fn();
  const opened = jest.fn();
  const stop = pushMessaging.onForegroundMessage(front);
  pushMessaging.onOpenedFromBackground(opened);
  standIns.send({ type: 'push', message: { data: { screen: 'A' } } });
  standIns.send({ type: 'push', message: { data: { screen: 'B' } }, opened: true });
  stop();
  standIns.send({ type: 'push', message: { data: { screen: 'C' } } });
  expect(front.mock.calls).toEqual([[{ data: { screen: 'A' } }]]);
  expect(opened.mock.calls).toEqual([[{ data: { screen: 'B' } }]]);
});
