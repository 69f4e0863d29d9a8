/*
 * Counts the connectionIds requests around calls of keepConnections to see when it asks the
 * service again.
 */
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { keepConnections } from './connections';

const sandbox = sandboxForApp();
afterEach(leaveApp);

test('the connections are loaded once, though the number counts somebody whom the list leaves out', async () => {
  await signInOnPhone(sandbox, 'ada');
  const asked = async () => (await sandbox.requests('connectionIds')).length;
  await keepConnections(1000);
  const { length } = store.getState().socialNetwork.allConnections;
  expect(length).toBeGreaterThan(0);
  const before = await asked();
  // Nothing is asked, because 1000 was remembered as answered even if the list is shorter.
  await keepConnections(1000);
  expect(await asked()).toBe(before);
  // Somebody new.
  await keepConnections(1001);
  // Not exactly one more, since a load takes one request for each page.
  expect(await asked()).toBeGreaterThan(before);
});
