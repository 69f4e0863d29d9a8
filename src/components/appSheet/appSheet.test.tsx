import { act, render, screen, userEvent } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import {
  openMoveFasterWithBiometrics,
  openNotificationPromptModal,
  openRateAppModal,
} from '@/hooks/appSheet/promptSheets';
import { rateApp } from '@/hooks/appSheet/rateApp';
import { asyncStore } from '@/platform/asyncStore';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { increaseUserPurchaseCount, setBioAuthPermissionCheckCompleted } from '@/store/actions';
import { store } from '@/store/store';
import { DAY_MS } from '@/utils/dates';
import '../../../sandbox/patience';
import { BottomSheetV2 } from './BottomSheetV2';

// The sheet's library passes what only the browser needs, and is told so many times.
beforeAll(() => configureReanimatedLogger({ level: ReanimatedLogLevel.error }));
// The store is shared by all tests here. A user id made from the test's name gives each test its
// own purchase count and flags.
beforeEach(() => {
  standIns.reset();
  store.dispatch({ type: 'SET_USER', user: { userId: `member ${expect.getState().currentTestName}` } });
});
afterEach(() => jest.restoreAllMocks());

/**
 * With the measures given from the start, the provider draws its children without waiting for the
 * native side to report them.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

const showHost = () =>
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <SafeAreaProvider initialMetrics={metrics}>
          <BottomSheetV2 />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Provider>,
  );

test('the sheet comes up, tells its caller once that it was closed, and comes up again', async () => {
  await showHost();
  const onClose = jest.fn();
  await act(() => bottomSheetRef.current?.open('RateApp', undefined, onClose));
  await screen.findByText('Love using Zelto?');
  await userEvent.press(screen.getByText('Not now'));
  // The button has already dismissed the sheet. This second close finds nothing pending, so the
  // caller must not hear of it again.
  await act(() => bottomSheetRef.current?.close());
  expect(onClose).toHaveBeenCalledTimes(1);

  // The next one is asked for while the last is still on its way down.
  const onNextClose = jest.fn();
  await act(() => bottomSheetRef.current?.open('NotificationPrompt', { textKey: 'BeOnTime' }, onNextClose));
  await screen.findByText('Be fashionably on time');
  expect(screen.queryByText('Love using Zelto?')).toBeNull();
  // Late reports from the first sheet carry its own opening, which no longer matches the pending
  // one, so they must not end the second sheet.
  expect(onNextClose).not.toHaveBeenCalled();
});

test('Android’s back button closes the sheet before it leaves the page', async () => {
  // Registered before the host is mounted, as the handler of a page under the sheet would be.
  const leavePage = jest.fn(() => true);
  const stop = system.onHardwareBack(leavePage);
  await showHost();
  const onClose = jest.fn();
  await act(() => bottomSheetRef.current?.open('RateApp', undefined, onClose));
  await screen.findByText('Love using Zelto?');
  await act(async () => standIns.send({ type: 'hardwareBack' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(leavePage).not.toHaveBeenCalled();
  // Nothing is pending any more, so the sheet's handler answers false and the press goes on to the
  // page.
  await act(async () => standIns.send({ type: 'hardwareBack' }));
  expect(leavePage).toHaveBeenCalledTimes(1);
  // Removes the handler, which would otherwise still answer in later tests.
  stop();
});

test('only the third and the tenth purchase raise the offer', async () => {
  await showHost();
  // The count goes up before each question, so index 0 stands for the first purchase. The eleventh
  // round shows that the offer does not come back after the tenth.
  const raised = Array.from({ length: 11 }, () => {
    store.dispatch(increaseUserPurchaseCount());
    return openMoveFasterWithBiometrics();
  });
  expect(raised.flatMap((isRaised, index) => (isRaised ? index + 1 : []))).toEqual([3, 10]);
});

test('the offer after the third purchase switches biometrics on, or stays when the face is refused', async () => {
  await showHost();
  for (let purchase = 0; purchase < 3; purchase += 1) store.dispatch(increaseUserPurchaseCount());
  await act(() => openMoveFasterWithBiometrics());
  await screen.findByText('Move faster with Face ID');
  // Makes the next biometric check fail. The sheet must then still show its button, since it
  // closes only after a successful switch.
  standIns.next('biometrics', 'fail');
  await userEvent.press(screen.getByText('Pay faster with Face ID'));
  await screen.findByText('Pay faster with Face ID');
  await userEvent.press(screen.getByText('Not now'));
  // "Not now" does not settle the matter: with the count still at three the offer is raised again,
  // until the completed flag is set.
  expect(openMoveFasterWithBiometrics()).toBe(true);
  store.dispatch(setBioAuthPermissionCheckCompleted(true));
  expect(openMoveFasterWithBiometrics()).toBe(false);
});

// Each row holds the storage key of the last showing, the days to wait and the function that opens
// the prompt.
test.each([
  ['NOTIFICATION_MODAL_SHOW_KEY', 120, () => openNotificationPromptModal({ textKey: 'BeOnTime' })],
  ['RATE_APP_MODAL_SHOW_KEY', 30, openRateAppModal],
])('%s: due again after more than %p days', async (key, days, open) => {
  // The clock is held still, so the limit can be tested to the millisecond: exactly 30 days is too
  // early for the rating prompt, one millisecond more is enough.
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(await open()).toBe(true);
  await asyncStore.set(key, String(now - days * DAY_MS));
  expect(await open()).toBe(false);
  await asyncStore.set(key, String(now - days * DAY_MS - 1));
  expect(await open()).toBe(true);
});

test('the fourth rating within a year goes to the store’s page', async () => {
  const openUrl = jest.spyOn(system, 'openUrl').mockResolvedValue();
  const key = 'RATE_US_IN_APP_PROMPT_KEY';
  // Times in milliseconds since 1970, and so far more than a year ago.
  const old = [1, 2, 3];
  // Five ratings are stored, but just two of them fall within the year, so the next one is the
  // third and stays in the app.
  await asyncStore.set(key, JSON.stringify([...old, Date.now() - DAY_MS, Date.now() - DAY_MS]));
  standIns.next('storeRating', 'succeed');
  await rateApp();
  expect(openUrl).not.toHaveBeenCalled();
  // The new rating is added and the old entries are still there: five and one make six.
  expect(JSON.parse((await asyncStore.get(key)) ?? '')).toHaveLength(6);
  await rateApp();
  expect(openUrl).toHaveBeenCalledTimes(1);
  // Three entries remain, as many as lie within the last year; the three old ones no longer count.
  expect(JSON.parse((await asyncStore.get(key)) ?? '')).toHaveLength(3);
});
