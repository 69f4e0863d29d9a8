/*
 * Checks where a screen reader's focus is sent as covers, pages and windows come and go. The tests
 * replace the call that moves the focus with a spy and read its targets in order, while fake
 * timers step over the delay before each move. They share one small page whose cover opens and
 * closes by a flag.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { warningRef } from '../primitives/headings';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { Cover, Coverable, InOwnWindow } from './Cover';

const heading = (text: string) => <Text accessibilityRole="header">{text}</Text>;

/**
 * The cover is declared beside the button, inside the very view that gets hidden. Its heading can
 * be found because `Coverable` draws the content outside that view.
 */
const page = (isOpen: boolean) => (
  <Coverable>
    {heading('Amount')}
    <View>
      <Touchable accessibilityLabel="Review" onPress={() => {}} />
      <Cover isUp={isOpen}>{isOpen && heading('Confirm payment')}</Cover>
    </View>
  </Coverable>
);

test('a screen reader finds nothing below a cover, and is led to the heading of whatever has come to the front', async () => {
  jest.useFakeTimers();
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  const settle = () => act(() => jest.advanceTimersByTime(600));
  // The first argument of each call is the view to be focused, told apart here by its props.
  const ledTo = () => send.mock.calls.map(([view]) => (view as unknown as { props: object }).props);

  const { rerender } = await render(page(false));
  await settle();
  expect(ledTo()).toEqual([expect.objectContaining({ children: 'Amount' })]);

  await rerender(page(true));
  await settle();
  // The button is still mounted; the query passes over it because the view around it is
  // `aria-hidden`.
  expect(screen.queryByRole('button', { name: 'Review' })).toBeNull();
  expect(ledTo()[1]).toMatchObject({ children: 'Confirm payment' });

  await rerender(page(false));
  await settle();
  expect(screen.getByRole('button', { name: 'Review' })).toBeOnTheScreen();
  expect(ledTo()[2]).toMatchObject({ children: 'Amount' });

  // Whoever has pressed a button comes back to it.
  const button = { props: { accessibilityLabel: 'Review' } };
  // The target handed in here is the object expected to get the focus back below.
  await fireEvent.press(screen.getByRole('button', { name: 'Review' }), { currentTarget: button });
  await rerender(page(true));
  await settle();
  await rerender(page(false));
  await settle();
  // Calls 0 to 2 were Amount, Confirm payment and Amount. Call 3 is the second opening, so call 4
  // is the return to the button.
  expect(ledTo()[4]).toMatchObject({ accessibilityLabel: 'Review' });
  jest.useRealTimers();
});

test('a screen reader is led to nothing in a page over which another one has just opened', async () => {
  jest.useFakeTimers();
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  // Spying on a method that is already mocked gives back the same spy, with the calls of earlier
  // tests still in it.
  send.mockClear();
  let isFocused = true;
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
  await render(<NavigationContext value={navigation as never}>{page(false)}</NavigationContext>);
  // The page loses focus after it has rendered but before the delay is over, so focus has to be
  // looked at when the move is due, not just when it is planned.
  isFocused = false;
  await act(() => jest.advanceTimersByTime(600));
  expect(send).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a screen reader stays in a window that has opened with its page, and is led on once that has gone', async () => {
  jest.useFakeTimers();
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  send.mockClear();
  const withWindow = (isOpen: boolean) => (
    <>
      {page(false)}
      {isOpen && <InOwnWindow>{heading('Declined')}</InOwnWindow>}
    </>
  );
  const { rerender } = await render(withWindow(true));
  await act(() => jest.advanceTimersByTime(10_000));
  expect(send).not.toHaveBeenCalled();

  // Unmounting `InOwnWindow` ends the note of an open window that its layout effect made. The
  // page's own heading is then due, though the page itself has not changed.
  await rerender(withWindow(false));
  await act(() => jest.advanceTimersByTime(600));
  expect(send.mock.calls).toEqual([
    [expect.objectContaining({ props: expect.objectContaining({ children: 'Amount' }) }), 'focus'],
  ]);
  jest.useRealTimers();
});

test('a warning that stays is said to its end, and only once', async () => {
  // Later than every press of the tests above.
  jest.useFakeTimers({ now: Date.now() + 60_000 });
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  send.mockClear();
  const warning = { props: { children: 'You may have paid.' } };
  const { rerender } = await render(page(false));
  warningRef(warning as never);
  // Each pause runs before its render, so the page is closed for 600 ms, open for 600, closed for
  // 10,000 and open for the last 600. Four stretches, four calls: the warning takes the place of
  // the heading in the first three.
  for (const [pause, isOpen] of [
    [600, true],
    [600, false],
    [10_000, true],
  ] as const) {
    await act(() => jest.advanceTimersByTime(pause));
    await rerender(page(isOpen));
  }
  await act(() => jest.advanceTimersByTime(600));
  const ledTo = send.mock.calls.map(([view]) => (view as unknown as typeof warning).props.children);
  expect(ledTo).toEqual([
    'You may have paid.',
    'You may have paid.',
    'You may have paid.',
    'Confirm payment',
  ]);
  // Passing null takes the warning away again, as React does with a ref on unmount.
  warningRef(null);
  jest.useRealTimers();
});
