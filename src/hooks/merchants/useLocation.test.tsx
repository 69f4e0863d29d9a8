import { act, waitFor } from '@testing-library/react-native';
import { geolocation } from '@/platform/geolocation';
import { permissions } from '@/platform/permissions';
import type { PermissionState } from '@/platform/permissions/types';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { useLocation } from './useLocation';

const pier = { longitude: -74.01, latitude: 40.71 };
const park = { longitude: -73.96, latitude: 40.78 };

/**
 * Up with each start and down with each stop, so a doubled or forgotten watch shows in the number.
 */
let running = 0;
let report: { move(to: typeof pier): Promise<void>; fail(error: Error): Promise<void> };

beforeEach(() => {
  standIns.reset();
  running = 0;
  // The store outlives each test, and a position left in it would pass for a new one.
  store.dispatch({ type: 'SET_LOCATION', location: { longitude: null, latitude: null } });
  store.dispatch({ type: 'SET_LOCATION_PERMISSION', status: null });
  jest.spyOn(geolocation, 'watch').mockImplementation((_options, move, fail) => {
    running += 1;
    report = { move: (to) => act(async () => move(to)), fail: (error) => act(async () => fail(error)) };
    return () => {
      running -= 1;
    };
  });
});
afterEach(() => jest.restoreAllMocks());

const phoneSays = (state: PermissionState) => jest.spyOn(permissions, 'check').mockResolvedValue(state);
const mount = () => renderAppHook(useLocation);
const isWatching = () => store.getState().privacy.watchingLocation;

test('one watch follows the member until the page closes, and starts anew after a failure', async () => {
  phoneSays('limited');
  const { result, unmount } = await mount();
  // The second call comes while the first still waits for the permission, and must not start
  // another watch. The flag stays false until a position arrives.
  await act(() => Promise.all([result.current.initLocation(), result.current.initLocation()]));
  expect([running, isWatching()]).toEqual([1, false]);
  await report.move(pier);
  expect([store.getState().merchants.location, isWatching()]).toEqual([pier, true]);
  const held = store.getState().merchants;
  // A copy with equal values: the slice must stay the very same object, which shows that nothing
  // was dispatched.
  await report.move({ ...pier });
  expect(store.getState().merchants).toBe(held);

  await report.fail(new Error('No satellites.'));
  expect(isWatching()).toBe(false);
  await act(() => result.current.initLocation());
  // The failed watch is stopped before the next one starts: 1 - 1 + 1 = 1.
  expect(running).toBe(1);
  await report.move(park);
  await unmount();
  expect([running, isWatching()]).toEqual([0, false]);
});

test('a page that closes while the phone is asked leaves no watch behind', async () => {
  let answer = (_: PermissionState) => {};
  jest.spyOn(permissions, 'check').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { result, unmount } = await mount();
  const starting = result.current.initLocation();
  // Closed before the answer is given, so the permission comes to a hook that is gone.
  await unmount();
  answer('granted');
  await starting;
  expect(running).toBe(0);
});

test('the member is asked only when the caller wants it, and nothing starts without permission', async () => {
  phoneSays('denied');
  const ask = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  const { result } = await mount();
  await act(() => result.current.initLocation());
  expect(ask).not.toHaveBeenCalled();
  await act(() => result.current.initLocation(true));
  // The stored status is null, not `granted`, so the request is made.
  expect(ask).toHaveBeenCalledTimes(1);
  expect(running).toBe(0);
});

test('the position can be read once, by whoever may read it always', async () => {
  standIns.set('position', park);
  const { result } = await mount();
  const check = phoneSays('denied');
  await act(() => result.current.setCurrentLocation());
  expect(store.getState().merchants.location.latitude).toBeNull();
  check.mockResolvedValue('granted');
  await act(() => result.current.setCurrentLocation());
  // `setCurrentLocation` does not wait for the reading itself, so the store may follow a little
  // later.
  await waitFor(() => expect(store.getState().merchants.location).toEqual(park));
});
