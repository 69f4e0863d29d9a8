/*
 * Runs the hook against a sandbox backend while the store holds a different setting from the
 * member's profile there, so that a value taken from the wrong place shows up at once. The first
 * test lets the profile load and then picks another setting; the second makes the load fail, then
 * brings the connection back. Both check what the page marks as well as what privacyToSend would
 * put into the payment.
 */
import { act, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { privacyToSend, usePurchasePrivacy } from './usePurchasePrivacy';

const sandbox = sandboxForApp();
afterEach(leaveApp);

test('a purchase shows and sends the setting that another phone has made, unless another one is picked for it', async () => {
  await sandbox.give('ada@zelto.test', { profile: { postPrivacy: 'PRIVATE' } });
  await signInOnPhone(sandbox, 'ada');
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'PUBLIC' } });
  const { result } = await renderAppHook(() => usePurchasePrivacy());
  // The store began with PUBLIC, so PRIVATE can only show once the answer has replaced it.
  await waitFor(() => expect(result.current.selectedState[0]).toBe('PRIVATE'));
  expect(privacyToSend(result.current.picked)).toBe('PRIVATE');
  await act(() => result.current.selectedState[1]('INVITE'));
  expect(privacyToSend(result.current.picked)).toBe('INVITE');
});

test('until the setting has come none is marked, so that what the member taps counts as picked', async () => {
  await sandbox.give('ada@zelto.test', { profile: { postPrivacy: 'PUBLIC' } });
  await signInOnPhone(sandbox, 'ada');
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'PRIVATE' } });
  // With this failure the hook's answer becomes 'missing', so the usual setting stays unmarked
  // although the store has one.
  await sandbox.fault({ on: 'socialUserByUserId', status: 400 });
  const { result } = await renderAppHook(() => usePurchasePrivacy());
  await waitFor(async () => expect(await sandbox.requests('socialUserByUserId')).toHaveLength(1));
  expect(result.current.selectedState[0]).toBeUndefined();
  // A restrictive setting goes along even unconfirmed; only an unpicked PUBLIC is held back, as
  // the next check shows.
  expect(privacyToSend(undefined)).toBe('PRIVATE');
  // It may be from before they went private on another phone.
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'PUBLIC' } });
  expect(privacyToSend(undefined)).toBeUndefined();
  await waitFor(async () => {
    // The line may be back before the app has heard of the failure.
    standIns.set('online', false);
    // Coming back online makes the hook ask again; the whole step is repeated until that has led
    // to a marked setting.
    await act(async () => standIns.set('online', true));
    expect(result.current.selectedState[0]).toBe('PUBLIC');
  });
});
