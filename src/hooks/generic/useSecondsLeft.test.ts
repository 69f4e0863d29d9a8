import { act, renderHook } from '@testing-library/react-native';
import { useSecondsLeft } from './useSecondsLeft';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('one clock runs, however often it is restarted, and none is left behind', async () => {
  const { result, unmount } = await renderHook(() => useSecondsLeft(10));
  const pass = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));

  await pass(1000);
  expect(result.current.secondsLeft).toBe(9);
  await act(async () => {
    result.current.restart();
    result.current.restart(60);
  });
  for (let second = 0; second < 3; second += 1) await pass(1000);
  expect(result.current.secondsLeft).toBe(57);

  await act(async () => result.current.restart(0));
  await pass(5000);
  expect(result.current.secondsLeft).toBe(0);

  const started = jest.spyOn(globalThis, 'setTimeout');
  const stopped = jest.spyOn(globalThis, 'clearTimeout');
  await act(async () => result.current.restart());
  const clock = started.mock.results[started.mock.calls.findIndex(([, wait]) => wait === 1000)]?.value;
  await unmount();
  expect(clock).toBeDefined();
  expect(stopped).toHaveBeenCalledWith(clock);
});
