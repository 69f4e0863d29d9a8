/*
 * Checks that a badge of 0 on Android leaves a mocked list of two notifications as it was.
 */
import { Platform } from 'react-native';
import type { LocalNotifications } from './types';

let mockListed = ['a transfer', 'an offer'];
jest.mock('expo-notifications', () => ({
  // Android's half takes 0 for an order to clear the phone's list.
  setBadgeCountAsync: async (count: number) => {
    if (count === 0) mockListed = [];
  },
}));

test('a tap on one notification leaves the others in Android’s list', async () => {
  // setBadge reads the platform when called; under 'ios' the mock would get 0 and empty the list.
  jest.replaceProperty(Platform, 'OS', 'android');
  const { localNotifications }: { localNotifications: LocalNotifications } =
    jest.requireActual('./index.native');
  await localNotifications.setBadge(0);
  expect(mockListed).toHaveLength(2);
});
