import { act, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GiftCardBottomSheet } from './GiftCardBottomSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second tap on the button that opened a sheet meets nothing in it, such as the button that pays', async () => {
  const edges = { top: 0, right: 0, bottom: 0, left: 0 };
  await render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets: edges }}>
      <GiftCardBottomSheet isVisible onClose={jest.fn()}>
        <Text>Confirm payment</Text>
      </GiftCardBottomSheet>
    </SafeAreaProvider>,
  );
  /** What is drawn last gets the touch. */
  const backdrop = screen.getByTestId('backdrop', { includeHiddenElements: true });
  const onTop = () => backdrop.parent?.parent?.children.at(-1) as typeof backdrop;
  expect(within(onTop()).queryByText('Confirm payment')).toBeNull();
  expect(onTop().props.onStartShouldSetResponder()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(within(onTop()).getByText('Confirm payment')).toBeOnTheScreen();
});
