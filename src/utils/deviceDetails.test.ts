/*
 * Follows one remembered address through failure, expiry, a network change and a return to the app
 * by counting the calls to the service; the memory lives in the module, so each step starts from
 * what the one before it left.
 */
import { publicIp } from '@/platform/publicIp';
import { standIns } from '@/platform/standIns';
import { getDevice } from './deviceDetails';

const address = async () => (await getDevice()).ipAddress;

test('an outside service tells the address once, anew in another network and after a while away, and after a while when it failed', async () => {
  const ask = jest.spyOn(publicIp, 'v4').mockRejectedValueOnce(new Error('No answer.'));
  expect([await address(), await address()]).toEqual([null, null]);
  expect(ask).toHaveBeenCalledTimes(1);

  const now = Date.now();
  // A failure is kept for 60,000 ms, so two minutes later the service is asked again.
  jest.spyOn(Date, 'now').mockReturnValue(now + 120_000);
  // The promise is stored before it settles, so two callers at once share one request.
  expect(await Promise.all([address(), address()])).toEqual(['127.0.0.1', '127.0.0.1']);
  expect(ask).toHaveBeenCalledTimes(2);

  standIns.set('online', false);
  standIns.set('online', true);
  expect(await address()).toBe('127.0.0.1');
  expect(ask).toHaveBeenCalledTimes(3);

  // `inactive` alone does not count as having been away; only `background` does.
  standIns.send({ type: 'appState', state: 'inactive' });
  standIns.send({ type: 'appState', state: 'active' });
  await address();
  expect(ask).toHaveBeenCalledTimes(3);
  standIns.send({ type: 'appState', state: 'background' });
  standIns.send({ type: 'appState', state: 'active' });
  await address();
  expect(ask).toHaveBeenCalledTimes(4);
});
