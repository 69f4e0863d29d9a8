import { act, renderHook } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { formatMomentDate } from '@/utils/dates';
import { useByClock } from './useByClock';

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 2, 12) }));
afterEach(() => jest.useRealTimers());

const pass = (minutes: number) => act(async () => jest.advanceTimersByTime(minutes * 60_000));

test('an age grows while it shows, rests in the background, and is right on return', async () => {
  const then = new Date(2027, 0, 2, 11, 55);
  let drawings = 0;
  const { result } = await renderHook(() => {
    drawings += 1;
    return useByClock(() => formatMomentDate(then));
  });
  expect(result.current).toBe('5m');
  await pass(1);
  expect(result.current).toBe('6m');

  await act(async () => standIns.send({ type: 'appState', state: 'background' }));
  const before = drawings;
  await pass(90);
  expect(drawings).toBe(before);
  await act(async () => standIns.send({ type: 'appState', state: 'active' }));
  expect(result.current).toBe('2h');
});
