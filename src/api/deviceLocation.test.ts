/*
 * Checks what the device details hold when parts of the phone fail to answer, and how the search
 * for a position falls back from exact to rough. The platform modules are spied on one call at a
 * time, so whatever a test does not mention behaves as it otherwise would.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { geolocation } from '@/platform/geolocation';
import { publicIp } from '@/platform/publicIp';
import { updates } from '@/platform/updates';
import { getDevice } from '@/utils/deviceDetails';
import { getDeviceLocation } from './deviceLocation';

// The spies sit on module objects that both tests share, so a rejection left in place would carry
// over into the next test.
afterEach(() => jest.restoreAllMocks());

test('what the phone cannot tell has its own stand-in, and the rest is sent', async () => {
  jest.spyOn(deviceInfo, 'isEmulator').mockResolvedValue(false);
  jest.spyOn(publicIp, 'v4').mockRejectedValue(new Error('No network.'));
  jest.spyOn(updates, 'installedLabel').mockRejectedValue(new Error('Unreadable.'));
  expect(await getDevice({ location: { long: '1', lat: '2' }, phoneNumberVerified: true })).toEqual({
    deviceId: expect.any(String),
    interface: 'IOS',
    operationSystem: 'iOS',
    device: 'MOBILE',
    brand: 'Apple',
    model: 'iPhone',
    osVersion: expect.any(String),
    network: 'ERROR',
    ipAddress: null,
    macAddress: null,
    softwareVersion: `${deviceInfo.readableVersion()}no codepush releases`,
    location: { long: '1', lat: '2' },
  });
});

test('a rough position does when the exact one takes too long', async () => {
  // This rejection stands for both attempts, the exact and the rough one, and the outcome is
  // undefined, not an error.
  const position = jest.spyOn(geolocation, 'position').mockRejectedValue(new Error('Too late.'));
  expect(await getDeviceLocation()).toBeUndefined();
  // Answers given once are used up before the standing rejection: the exact attempt fails, the
  // rough one succeeds, and its numbers come out as strings.
  position
    .mockRejectedValueOnce(new Error('Too late.'))
    .mockResolvedValueOnce({ longitude: -73.5, latitude: 40 });
  expect(await getDeviceLocation()).toEqual({ long: '-73.5', lat: '40' });
  expect(position).toHaveBeenLastCalledWith({ highAccuracy: false, maximumAgeMs: 0, timeoutMs: 1000 });
});
