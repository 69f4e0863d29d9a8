/*
 * Runs the tooltip against the app's real store, with fake timers and a stubbed measurement in
 * place of a real layout. `show` mounts it and lets the opening delay pass, and the tests then
 * read both the screen and the store. State in the store outlives a test, so the second test
 * compares with a snapshot instead of expecting an empty record.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { PersistentTooltip, type PersistentTooltipProps } from './PersistentTooltip';

beforeEach(() => {
  jest.useFakeTimers();
  // Nothing is laid out in tests.
  jest
    .spyOn(View.prototype, 'measureInWindow' as never)
    .mockImplementation(((done: (...place: number[]) => void) => done(0, 0, 100, 40)) as never);
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const isOpen = () => screen.queryByText('Type an amount') !== null;
const remembered = () => store.getState().introTooltip;

async function show(props: PersistentTooltipProps) {
  await render(
    <Provider store={store}>
      <PersistentTooltip popover="Type an amount" {...props}>
        <Text>Amount</Text>
      </PersistentTooltip>
    </Provider>,
  );
  // Past the default delay of 500 ms, so the opening timer has fired.
  await wait(600);
}
const dismiss = () =>
  userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByText('Don’t show me this again'));

test('a tooltip that was dismissed for good stays away', async () => {
  await show({ persistKey: 'tip' });
  expect(isOpen()).toBe(true);
  await dismiss();
  // Dismissing reruns the effect and starts another 500 ms timer. Waiting 1000 ms shows that this
  // timer does not open the note again.
  await wait(1000);
  expect([isOpen(), remembered().tip]).toEqual([false, true]);
  // The new mount starts with fresh component state, so the store is what keeps the tooltip away.
  await screen.unmount();
  await show({ persistKey: 'tip' });
  expect(isOpen()).toBe(false);
});

test('without a name to remember it by, dismissing only closes it', async () => {
  const before = remembered();
  await show({});
  await dismiss();
  await wait(1000);
  expect([isOpen(), remembered()]).toEqual([false, before]);
});
