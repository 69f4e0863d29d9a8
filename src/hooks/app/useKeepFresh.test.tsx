import { act } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { goBack, open, renderRoutes } from '../../../sandbox/appRoutes';
import { useKeepFresh, useLoadAtVisits } from './useKeepFresh';

const load = jest.fn();
function Page() {
  useKeepFresh(load);
  return null;
}

function Visited() {
  useLoadAtVisits(load);
  return null;
}

const MINUTE = 60_000;
let clock: jest.SpyInstance;
const pass = (ms: number) => {
  const later = Date.now() + ms;
  clock.mockImplementation(() => later);
};
const leaveApp = async (ms: number) => {
  await act(async () => standIns.send({ type: 'appState', state: 'background' }));
  pass(ms);
  await act(async () => standIns.send({ type: 'appState', state: 'active' }));
};

beforeEach(() => {
  load.mockClear();
  // Days are told apart by `new Date()` too, which goes on with the real clock.
  const now = new Date().setHours(12, 0, 0, 0);
  clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
});
afterEach(() => jest.restoreAllMocks());

test('a page loads again after a while away, but not at each look, and not beneath another page', async () => {
  await renderRoutes({ Page, Above: () => null });
  await leaveApp(MINUTE);
  expect(load).not.toHaveBeenCalled();
  await leaveApp(10 * MINUTE);
  expect(load).toHaveBeenCalledTimes(1);

  await open('Above');
  await leaveApp(60 * MINUTE);
  expect(load).toHaveBeenCalledTimes(1);
  await goBack();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a page that loads at each visit makes up for one that has brought nothing', async () => {
  await renderRoutes({ Visited, Above: () => null });
  await open('Above');
  load.mockResolvedValueOnce(false);
  await goBack();
  expect(load).toHaveBeenCalledTimes(2);
  for (const isOnline of [false, true]) await act(async () => standIns.set('online', isOnline));
  expect(load).toHaveBeenCalledTimes(3);
});

test('a page that is looked at while the day turns loads once more', async () => {
  jest.restoreAllMocks();
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 23, 58) });
  await renderRoutes({ Page });
  await act(async () => jest.advanceTimersByTime(MINUTE));
  expect(load).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(10 * MINUTE));
  expect(load).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
