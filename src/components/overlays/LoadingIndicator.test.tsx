/*
 * Opens the indicator through its ref and steps fake time across the limit of seven seconds, once
 * with `persist` and once without.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { LoadingIndicator, type LoadingIndicatorHandle } from './LoadingIndicator';

afterEach(() => jest.useRealTimers());

test.each([
  ['gives up after seven seconds', false],
  ['waits for its end when it must', true],
])('it %s', async (_, persist) => {
  jest.useFakeTimers();
  const indicator = createRef<LoadingIndicatorHandle>();
  await render(<LoadingIndicator ref={indicator} persist={persist} />);
  await act(() => indicator.current?.show());
  await act(() => jest.advanceTimersByTimeAsync(6900));
  expect(screen.getByText('THINKING...')).toBeOnTheScreen();
  // 6900 + 200 = 7100 ms, just past the limit of 7000. Only the persistent one is still there, and
  // `hide` must then close it.
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.queryAllByText('THINKING...')).toHaveLength(persist ? 1 : 0);
  await act(() => indicator.current?.hide());
  expect(screen.queryByText('THINKING...')).toBeNull();
});
