import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { loadFirstParties } from '@/hooks/parties/loadParties';
import type { PartyRecord } from '@/store/records/parties';
import { Blank, history, leaveApp, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { PartyLanding } from './landing/PartyLanding';
import { UsersPastParties, UsersPastPartiesPage } from './own/PastParties';
import { UserParties } from './own/UserParties';
import { openParties } from './partyOrder';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const ada = 'ada@zelto.test';
afterEach(leaveApp);

const showTab = () =>
  renderRoutes({ PartyLanding, UserParties, UsersPastParties, Party: Blank, AboutParties: Blank });

const rsvp = () => screen.findByRole('button', { name: /^RSVP/ });

test('open parties stand in the order of their end, the paused ones last', () => {
  const party = (name: string, status: string, end_date: string) =>
    ({ exclusive_rate_id: name, name, status, end_date }) as PartyRecord;
  const names = openParties([
    party('paused', 'INACTIVE', '2027-01-01T00:00:00Z'),
    party('later', 'ACTIVE', '2027-03-01T00:00:00+02:00'),
    party('over', 'COMPLETED', '2026-01-01T00:00:00Z'),
    party('sooner', 'ACTIVE', '2027-02-28T21:00:00Z'),
  ]).map(({ name }) => name);
  expect(names).toEqual(['sooner', 'later', 'paused']);
});

test('who joins on a card is in, finds the party among their own and can share it', async () => {
  await sandbox.give(ada, { parties: { soon: { shop: 'Quickstep', from: 1, to: 2, tiers: [[6, 500]] } } });
  await signInOnPhone(sandbox, 'ada');
  await showTab();
  await user.press(await rsvp());
  await screen.findByText("You're in!");
  // In the list of all, and now among the member's own.
  await waitFor(() => expect(screen.getAllByText('Going', { includeHiddenElements: true })).toHaveLength(2));

  const opened: unknown[][] = [];
  bottomSheetRef.current = { open: (...args) => opened.push(args), forceOpen() {}, close() {} };
  await user.press(screen.getByRole('button', { name: 'Share party' }));
  await waitFor(() => expect(history()).toEqual(['PartyLanding', 'Party']));
  expect(opened).toMatchObject([['ShareParty', { partyData: { exclusive_rate_id: seedId('soon') } }]]);
});

test('a join that is refused leaves the button as it was', async () => {
  await sandbox.give(ada, { parties: { soon: { shop: 'Quickstep', from: 1, to: 2 } } });
  await signInOnPhone(sandbox, 'ada');
  await showTab();
  await rsvp();
  await sandbox.moveParty(seedId('soon'), 'pause');
  await user.press(await rsvp());
  await waitFor(async () => expect(await sandbox.requests('createUserGroupMembership')).toHaveLength(1));
  await waitFor(async () => expect(await rsvp()).toBeEnabled());
  expect(screen.queryByText("You're in!")).toBeNull();
});

test.each([
  ['parties attended', UsersPastParties],
  ['past parties', UsersPastPartiesPage],
])('without any, the page of %s says so', async (_, PastParties) => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give(ada, { parties: {} });
  await renderRoutes({ PastParties });
  await screen.findByText('No parties yet');
});

test('without a first answer the tab does not say that there are no parties, and asks again', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.fault({ on: 'getInitialPartiesData', code: 'ARG-0001' });
  await showTab();
  await screen.findByText('Earn more together');
  expect(screen.queryByText('Event planning in progress')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('Upcoming parties');
});

test('the dashboard, as the first page of a start, does not tell a member that they have had nothing', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.fault({ on: 'getInitialPartiesData', code: 'ARG-0001' });
  await sandbox.fault({ on: 'getWatchedMerchants', code: 'ARG-0001' });
  await renderRoutes({ UserParties });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Live parties');
  expect(screen.queryByText('$0.00')).toBeNull();
  expect(screen.queryByText('No merchants yet')).toBeNull();
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByRole('button', { name: /^Merchants following 3/ });
});

test('the dashboard tells of the parties of today, though the app has held those of last week', async () => {
  await sandbox.give(ada, { parties: {} });
  await signInOnPhone(sandbox, 'ada');
  await loadFirstParties();
  await sandbox.give(ada, { parties: { new: { shop: 'Quickstep', from: -1, to: 2, isJoined: true } } });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 7 * 60_000);
  await renderRoutes({ UserParties });
  await screen.findByText('Live parties');
  jest.restoreAllMocks();
});
