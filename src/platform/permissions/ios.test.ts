import type { Permissions } from './types';

/** What the system keeps: the member allows the location while in use, and says no to "always". */
const mockSystem = { scope: 'none', mayAsk: true };
/** The library takes a "while in use" for undecided until it has asked in this run. */
const mockRun = { wasAsked: false };
const mockAnswer = (granted: boolean, canAskAgain: boolean) => ({
  granted,
  canAskAgain,
  ios: { scope: mockSystem.scope },
});

jest.mock('expo-notifications', () => ({}));
jest.mock('expo-contacts', () => ({}));
jest.mock('expo-calendar', () => ({}));
jest.mock('expo-image-picker', () => ({}));
jest.mock('expo-location', () => {
  const inUse = async () => mockAnswer(mockSystem.scope !== 'none', mockSystem.mayAsk);
  const always = async () => mockAnswer(mockSystem.scope === 'always', !mockRun.wasAsked);
  return {
    getForegroundPermissionsAsync: inUse,
    requestForegroundPermissionsAsync: async () => {
      if (mockSystem.mayAsk) mockSystem.scope = 'whenInUse';
      return inUse();
    },
    getBackgroundPermissionsAsync: always,
    requestBackgroundPermissionsAsync: async () => {
      mockRun.wasAsked = true;
      return always();
    },
  };
});

const { permissions }: { permissions: Permissions } = jest.requireActual('./index.ios');
const startAgain = () => {
  mockRun.wasAsked = false;
};

test('that an iPhone offers "always" no more is known at the next start too', async () => {
  expect(await permissions.check('ios.locationAlways')).toBe('denied');
  expect(await permissions.request('ios.locationAlways')).toBe('blocked');
  startAgain();
  expect(await permissions.check('ios.locationAlways')).toBe('blocked');

  mockSystem.scope = 'always';
  expect(await permissions.check('ios.locationAlways')).toBe('granted');
  // After "Ask Next Time" in the settings it asks anew.
  mockSystem.scope = 'none';
  expect(await permissions.check('ios.locationAlways')).toBe('denied');
  mockSystem.scope = 'whenInUse';
  expect(await permissions.check('ios.locationAlways')).toBe('denied');
});
