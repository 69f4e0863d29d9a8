/*
 * Checks two things the sheet has to do for itself: swallow touches for a moment after opening,
 * and answer the hardware back button just while its page is in front. Fake timers let the first
 * test step past that moment without waiting.
 */
import { act, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { standIns } from '@/platform/standIns';
import { Blank, open, renderRoutes } from '../../../sandbox/appRoutes';
import { GiftCardBottomSheet } from './GiftCardBottomSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Shared by both tests. The first never closes the sheet, so the second can count from zero.
 */
const onClose = jest.fn();
const Page = () => (
  <GiftCardBottomSheet isVisible aria-label="Gift card" onClose={onClose}>
    <Text>Confirm payment</Text>
  </GiftCardBottomSheet>
);

test('the second tap on the button that opened a sheet meets nothing in it, such as the button that pays', async () => {
  await renderRoutes({ Page });
  // Hidden elements are included because the modal panel hides its siblings, the backdrop among
  // them, from accessibility queries.
  const backdrop = screen.getByTestId('backdrop', { includeHiddenElements: true });
  /** What is drawn last gets the touch. */
  const onTop = () => backdrop.parent?.parent?.children.at(-1) as typeof backdrop;
  expect(within(onTop()).queryByText('Confirm payment')).toBeNull();
  // Claiming the touch is what keeps it from the panel below.
  expect(onTop().props.onStartShouldSetResponder()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(within(onTop()).getByText('Confirm payment')).toBeOnTheScreen();
});

test('the phone’s back button closes the sheet, unless another page lies over it', async () => {
  await renderRoutes({ Page, Blank });
  const goBack = () => act(() => standIns.send({ type: 'hardwareBack' }));
  await goBack();
  expect(onClose).toHaveBeenCalledTimes(1);
  await open('Blank');
  await goBack();
  // Still one call: the covered sheet has let go of the back button.
  expect(onClose).toHaveBeenCalledTimes(1);
});
