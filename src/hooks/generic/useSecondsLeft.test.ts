import { act, renderHook } from '@testing-library/react-native';
import { useSecondsLeft } from './useSecondsLeft';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the time that the app lay in the background counts', async () => {
  const { result } = await renderHook(() => useSecondsLeft(60));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current.secondsLeft).toBe(59);

  // Its timers stood still meanwhile.
  jest.setSystemTime(Date.now() + 45_000);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current.secondsLeft).toBe(13);

  await act(async () => result.current.restart());
  expect(result.current.secondsLeft).toBe(60);
});
