/*
 * Runs the ZIP code lookup against a sandbox that takes the place of the postal host.
 */
import { settings } from '@/constants/settings';
import { sandboxForApp } from '../../sandbox/appTesting';
import { getCityAndState } from './getCityAndState';

const sandbox = sandboxForApp();

async function placeOf(zipCode: string) {
  // The lookup reads the host at each call, so changing the shared settings object here is enough.
  Object.assign(settings, { postalHost: sandbox.url });
  const onFound = jest.fn();
  await getCityAndState(zipCode, onFound);
  return onFound.mock.calls;
}

test('a ZIP code leads to its city and state, an unknown one to nothing', async () => {
  expect(await placeOf('94103')).toEqual([['SAN FRANCISCO', 'CA']]);
  expect(await placeOf('00000')).toEqual([]);
  // These characters mean something in XML and must reach the service as plain text.
  expect(await placeOf('<&">')).toEqual([]);
});

test('a refused lookup reaches the caller', async () => {
  await sandbox.fault({ on: '/ShippingAPI.dll', status: 400 });
  await expect(placeOf('94103')).rejects.toThrow();
});
