/*
 * Drives banners through the real store: showAlert puts one in, Alerts draws it, and the tests
 * read the screen, the calls to onDismiss and the actions sent to the navigator. Time is faked, so
 * a banner's end is reached by moving the clock. The store outlives a single test, which is why
 * each one ends by hiding its alert.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { hideAlert, showAlert } from '@/api/alerts';
import { NotificationButtonDestinationType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import type { InAppAlert } from '@/store/records/alerts';
import { getReferenceStoreByKey, ReferenceStoreKey } from '@/store/referenceStore';
import { store } from '@/store/store';
import { Alerts } from './Alerts';

const dispatch = jest.fn();

// The timers are faked before anything is drawn, so that a banner's timer runs on the clock that
// the tests move.
beforeEach(async () => {
  jest.useFakeTimers();
  dispatch.mockClear();
  // An object with only a dispatch takes the navigator's place, so that navigation can be read as
  // recorded actions.
  NavigationService.setTopLevelNavigator({ dispatch });
  await render(
    <Provider store={store}>
      <Alerts />
    </Provider>,
  );
});
afterEach(async () => {
  // Hidden while the timers are still faked, and within act so that the drawing settles before the
  // next test.
  await act(async () => hideAlert());
  jest.useRealTimers();
});

const raise = (alert: InAppAlert) => act(async () => showAlert(alert));
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = async (name: string) => {
  // The press itself waits on timers, so it has to move the faked clock or it would hang.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name }));
};
const isShown = (message: string) => screen.queryByText(message) !== null;

test('a banner closes itself after its time, once, and tells so', async () => {
  const onDismiss = jest.fn();
  await raise({ message: 'Saved', duration: 3000, onDismiss });
  await wait(2900);
  // At 2900 ms of 3000 the banner is still there and nothing has been reported. By 7900 ms it has
  // closed, with a single call whose false says that the member did not close it.
  expect([isShown('Saved'), onDismiss.mock.calls]).toEqual([true, []]);
  await wait(5000);
  expect([isShown('Saved'), onDismiss.mock.calls]).toEqual([false, [[false]]]);
});

test('a banner that comes while the member is in another app is there when they are back', async () => {
  const turn = (state: 'background' | 'active') => act(() => standIns.send({ type: 'appState', state }));
  await turn('background');
  await raise({ message: 'Nobody knows' });
  // A minute in the background is far beyond the banner's usual time, yet none of it counts: the
  // time runs once the app is active.
  await wait(60_000);
  await turn('active');
  expect(isShown('Nobody knows')).toBe(true);
  await wait(6000);
  expect(isShown('Nobody knows')).toBe(false);
});

test('the cross closes it as the member, and its time no longer counts', async () => {
  const onDismiss = jest.fn();
  await raise({ message: 'Saved', onDismiss });
  await press('Close');
  await wait(10_000);
  // The argument is true for the cross. The ten seconds after it would bring a second call if the
  // timer were still running.
  expect([isShown('Saved'), onDismiss.mock.calls]).toEqual([false, [[true]]]);
});

test('an iPhone says a banner aloud, and offers the buttons of one that can be pressed', async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  say.mockClear();
  const retry = jest.fn();
  const buttons = [
    { text: 'Details', onPress: () => {} },
    { text: 'Retry', onPress: retry },
  ];
  await raise({ title: 'Not sent', message: 'Your transfer failed', buttons, onPress: () => {} });
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Not sent. Your transfer failed']);
  // The card is found by its two accessibility actions, one for each button; the action's name is
  // the button's text.
  const [card] = screen.container.queryAll((node) => node.props.accessibilityActions?.length === 2);
  await fireEvent(card as typeof screen.container, 'accessibilityAction', {
    nativeEvent: { actionName: 'Retry' },
  });
  expect(retry).toHaveBeenCalledTimes(1);
});

test('nobody hears of a banner that nobody sees', async () => {
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  say.mockClear();
  await raise({ message: 'Request failed', isTransparent: true });
  expect(say).not.toHaveBeenCalled();
  // The text is in the tree but hidden from accessibility, so it is found only when hidden
  // elements are included.
  expect(screen.getByText('Request failed', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText('Request failed', { includeHiddenElements: false })).toBeNull();
});

test('a second alert takes over the banner for its own full time', async () => {
  const onDismiss = jest.fn();
  await raise({ message: 'First', onDismiss });
  await wait(2000);
  await raise({ message: 'Second' });
  // The second banner starts at 2000 ms, so this reaches 6900 ms, when the first one's time would
  // long be over. It closes by 7100 ms, 5100 ms after its own start.
  await wait(4900);
  expect([isShown('First'), isShown('Second')]).toEqual([false, true]);
  await wait(200);
  // Being replaced is not being dismissed: the first alert's onDismiss is not called.
  expect([isShown('Second'), onDismiss.mock.calls]).toEqual([false, []]);
});

test('a button runs its function, opens its destination and closes the banner', async () => {
  const onPress = jest.fn();
  const onDismiss = jest.fn();
  const destination = { type: NotificationButtonDestinationType.SCREEN, value: 'back' };
  await raise({ message: 'Declined', onDismiss, buttons: [{ text: 'Go back', onPress, destination }] });
  expect(dispatch).not.toHaveBeenCalled();
  await press('Go back');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(dispatch.mock.calls).toEqual([[expect.objectContaining({ type: 'GO_BACK' })]]);
  // Closing by a button reports false, as running out of time does.
  expect([isShown('Declined'), onDismiss.mock.calls]).toEqual([false, [[false]]]);
});

test('an alert that code takes away leaves no timer and no functions behind', async () => {
  const onDismiss = jest.fn();
  await raise({ message: 'Old', onDismiss });
  await act(async () => hideAlert());
  await wait(10_000);
  expect(onDismiss).not.toHaveBeenCalled();
  // Hiding empties the alert in the store, and the effect in Alerts then deletes each set of
  // functions whose id is not the current one.
  expect(getReferenceStoreByKey(ReferenceStoreKey.ALERTS)).toEqual({});
});
