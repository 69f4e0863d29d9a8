import { act } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';

const MINUTE_MS = 60_000;

let clock: jest.SpyInstance | undefined;
afterEach(() => clock?.mockRestore());

/** The member leaves the app and comes back later. The clock goes by the new time until the test is over. */
export async function comeBackAfter(minutes: number): Promise<void> {
  await act(async () => standIns.send({ type: 'appState', state: 'background' }));
  const { now } = Date;
  const real = jest.isMockFunction(now) ? now.getMockImplementation() : now;
  clock = jest.spyOn(Date, 'now').mockImplementation(() => (real?.() ?? 0) + minutes * MINUTE_MS);
  await act(async () => standIns.send({ type: 'appState', state: 'active' }));
}
