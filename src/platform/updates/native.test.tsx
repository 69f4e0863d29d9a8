/*
 * Runs the native updates module against a fake library and a fake app state, and counts the
 * restarts. Mounting the wrapped root hands its state handler to the mock, which the test then
 * calls for two absences. The first return only finds and fetches the update; the second one
 * restarts the app.
 */
import { render } from '@testing-library/react-native';
import { act } from 'react';
import { Text } from 'react-native';

const mockLibrary = {
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
};
jest.mock('expo-updates', () => mockLibrary);
let mockState: (state: string) => void = () => {};
jest.mock('@/platform/system', () => ({
  system: {
    onAppState(handler: typeof mockState) {
      mockState = handler;
      return () => {};
    },
  },
}));

/** The member is away for a minute. */
async function awayAndBack() {
  await act(async () => mockState('background'));
  await act(async () => jest.advanceTimersByTimeAsync(60_000));
  await act(async () => mockState('active'));
}

test.each([
  ['an update', 1, { isAvailable: true, isRollBackToEmbedded: false }, { isNew: true }],
  // The library tells neither of these as available.
  ['an update that was taken back', 1, { isAvailable: false, isRollBackToEmbedded: true }, { isNew: false }],
  ['no update', 0, { isAvailable: false, isRollBackToEmbedded: false }, { isNew: false }],
])('%s restarts the app %i times', async (_, restarts, found, fetched) => {
  jest.useFakeTimers();
  mockLibrary.reloadAsync.mockClear();
  mockLibrary.checkForUpdateAsync.mockResolvedValue(found);
  // The spread carries isRollBackToEmbedded over from the check. In the second case that alone
  // marks the update as downloaded, since its isNew is false.
  mockLibrary.fetchUpdateAsync.mockResolvedValue({ ...found, ...fetched });
  const { updates }: typeof import('./index.native') = jest.requireActual('./index.native');
  const Root = updates.wrap(() => <Text>App</Text>, { minimumBackgroundSeconds: 20 });
  await render(<Root />);
  await awayAndBack();
  await awayAndBack();
  expect(mockLibrary.reloadAsync).toHaveBeenCalledTimes(restarts);
  jest.useRealTimers();
});
