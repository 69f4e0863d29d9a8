import { act } from '@testing-library/react-native';
import { permissions } from '@/platform/permissions';
import type { Permission, PermissionState } from '@/platform/permissions/types';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { usePermissions } from './usePermissions';

beforeEach(() => {
  standIns.reset();
  store.dispatch({ type: 'SET_LOCATION_PERMISSION', status: null });
  store.dispatch({ type: 'SET_PUSH_PERMISSION', status: null });
});
afterEach(() => jest.restoreAllMocks());

async function hook() {
  return (await renderAppHook(() => usePermissions())).result;
}

/** What the phone answers, and the questions it was asked. */
function phone(answers: Partial<Record<Permission, PermissionState>>) {
  const answer = async (permission: Permission) => answers[permission] ?? 'denied';
  jest.spyOn(permissions, 'check').mockImplementation(answer);
  return jest.spyOn(permissions, 'request').mockImplementation(answer);
}

test.each([
  ['granted', 'granted', 'granted', 'granted'],
  ['granted', 'unavailable', 'granted', 'granted'],
  ['granted', 'denied', 'denied', 'denied'],
  ['denied', 'granted', 'denied', 'denied'],
  ['blocked', 'granted', 'blocked', 'blocked'],
] as const)(
  'Android, in use %s, in the background %s: checked %s, asked %s',
  async (fine, background, checked, asked) => {
    standIns.set('os', 'android');
    const questions = phone({ 'android.fineLocation': fine, 'android.backgroundLocation': background });
    const { current } = await hook();
    await act(() => current.checkPermissions());
    expect(store.getState().privacy.locationPermission).toBe(checked);
    await act(() => current.requestLocationPermission());
    expect(store.getState().privacy.locationPermission).toBe(asked);
    expect(questions).toHaveBeenCalledTimes(fine === 'granted' ? 2 : 1);
  },
);

test('a first "no" leads nowhere, the next press to the settings; a broken question counts as refused', async () => {
  jest.spyOn(permissions, 'requestNotifications').mockResolvedValue('blocked');
  phone({}).mockRejectedValue(new Error('no answer'));
  const openSettings = jest.spyOn(system, 'openSettings').mockResolvedValue();
  const result = await hook();
  await act(() => result.current.enablePermissions());
  expect(store.getState().privacy.locationPermission).toBe('denied');
  expect(openSettings).not.toHaveBeenCalled();
  await act(() => result.current.enablePermissions());
  expect(openSettings).toHaveBeenCalledTimes(1);
});
