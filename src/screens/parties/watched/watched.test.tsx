/*
 * Checks the wording of party times against a stopped clock, then unfollows a merchant through the
 * real list page in the sandbox.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { loadWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import type { WatchedMerchant } from '@/store/records/merchants';
import { Blank, history, leaveApp, renderRoutes } from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { WatchedMerchantsList } from './WatchedMerchantsList';
import { HandleWatchPartyTimes } from './watchPartyTimes';

const sandbox = sandboxForApp();
const user = userEvent.setup();
afterEach(leaveApp);

/**
 * Months count from zero, so 4 is May. It is noon in local time, which makes 18.1 hours later 6:06
 * on May 3.
 */
const noon = new Date(2027, 4, 2, 12).getTime();
const HOUR = 3_600_000;

test.each([
  [-50, -26, 'Last party 1d ago'],
  [18.1, 40, 'UPCOMING: May 3 at 6:06'],
  [-1, 72, 'LIVE NOW: 3 days left'],
  [undefined, undefined, 'This merchant has no parties'],
])('a party from %p to %p hours from now: %s', (from, to, text) => {
  // With the clock set to noon, the spans do not depend on when the test runs.
  jest.useFakeTimers({ now: noon });
  const at = (hours: number) => new Date(noon + hours * HOUR).toISOString();
  const times = from === undefined ? [] : [{ startDate: at(from), endDate: at(to) }];
  expect(HandleWatchPartyTimes(times as WatchedMerchant['partyTime'])).toBe(text);
  jest.useRealTimers();
});

test('an unfollowed merchant leaves at once, and the last one leaves a way to others', async () => {
  await sandbox.give('ada@zelto.test', { watchedMerchants: ['Quickstep'] });
  await signInOnPhone(sandbox, 'ada');
  await loadWatchedMerchants();
  await renderRoutes({ WatchedMerchantsList, UsersPastParties: Blank });
  // The server's answer is held back until release, so the empty list found before then proves
  // that the row goes without waiting for it.
  await sandbox.fault({ on: 'UpdateWatchedMerchant', held: true });
  await user.press(await screen.findByRole('button', { name: 'Following: Quickstep' }));
  await user.press(await screen.findByRole('button', { name: 'Unfollow' }));
  await screen.findByText('No merchants yet');
  await sandbox.release();
  await user.press(screen.getByRole('button', { name: 'See past parties' }));
  // The list page stays beneath the newly opened one.
  await waitFor(() => expect(history()).toEqual(['WatchedMerchantsList', 'UsersPastParties']));
});
