import { act } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';

const MINUTE_MS = 60_000;

/** The member leaves the app and comes back later. From then on the clock goes by the new time, until mocks are restored. */
export async function comeBackAfter(minutes: number): Promise<void> {
  await act(async () => standIns.send({ type: 'appState', state: 'background' }));
  const { now } = Date;
  const real = jest.isMockFunction(now) ? now.getMockImplementation() : now;
  jest.spyOn(Date, 'now').mockImplementation(() => (real?.() ?? 0) + minutes * MINUTE_MS);
  await act(async () => standIns.send({ type: 'appState', state: 'active' }));
}
