/*
 * Checks the rules on months, eligibility and levels as plain functions, and then the pages and
 * hooks against a sandbox backend. Most page tests first set the scene with give, buy or fault,
 * sign in as a member with a known history, and render the routes they need. They then wait for
 * texts to appear, because answers come asynchronously. Where a request is held, the test has to
 * release it at the end.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Text } from 'react-native';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import {
  calculateRoyaltySpendAndReferDifference,
  getRoyaltyStatus,
  mapRoyalty,
  type RoyaltyRecord,
} from '@/hooks/network/royalty';
import { useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { useRoyalty } from '@/hooks/network/useRoyalty';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import { standIns } from '@/platform/standIns';
import { RoyaltiesSection } from '@/screens/challenges/maximize/RoyaltiesSection';
import { TransactionHistory } from '@/screens/wallet/TransactionHistory';
import type { Seat } from '@/store/records/member';
import { newYorkMonthStart } from '@/utils/wallClock';
import {
  Blank,
  button,
  container,
  goBack,
  leaveApp,
  open,
  renderRoutes,
} from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { renderAppHook } from '../../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { clientOf } from '../../../../sandbox/testClient';
import { MyNetwork } from '../people/MyNetwork';
import { getFormattedSubtitle } from '../people/peopleTexts';
import { isAlmostOver } from './eligibility';
import { RoyaltiesEligibilityView } from './RoyaltiesEligibilityView';
import { RoyaltiesView } from './RoyaltiesView';

/**
 * One sandbox and one simulated user serve all the tests below.
 */
const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

// Midnight in New York is 05:00 UTC in winter and 04:00 UTC in summer. At 03:30 UTC on 1 April it
// is still 23:30 on 31 March there, so March goes on; an hour later April has begun.
test.each([
  ['2024-03-10T12:00:00Z', '2024-03-01T05:00:00.000Z'],
  ['2024-03-20T12:00:00Z', '2024-03-01T05:00:00.000Z'],
  ['2024-04-01T03:30:00Z', '2024-03-01T05:00:00.000Z'],
  ['2024-04-01T04:30:00Z', '2024-04-01T04:00:00.000Z'],
  ['2024-11-20T12:00:00Z', '2024-11-01T04:00:00.000Z'],
  ['2025-01-01T04:59:00Z', '2024-12-01T05:00:00.000Z'],
])('at %s the month of royalties has begun at %s', (now, start) => {
  // The offset has to be that of the first of the month, not of the day asked about. On 20 March
  // 2024 summer time is in force, yet the month began at 05:00 UTC, and for 20 November it is the
  // other way round.
  expect(newYorkMonthStart(new Date(now))).toBe(start);
});

/**
 * The extra minute makes up for the time between building the table, when the module loads, and
 * running the test. Without it "in 2 hours" would already be a little less.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000 + 60_000).toISOString();

// A day is an hour shorter or longer when the clocks change.
test.each([
  [inHours(31 * 24 + 2), 'ACTIVE', false],
  [inHours(30 * 24 + 1), 'EXPIRING SOON', false],
  [inHours(29 * 24 + 22), 'EXPIRING SOON', true],
  [inHours(2), 'EXPIRING SOON', true],
  [inHours(-2), 'EXPIRED', false],
  ['', 'EXPIRED', false],
])('an eligibility until %s is %s, warned of with the network: %s', (validUntil, status, isWarnedOf) => {
  // The rows sit an hour or two off the whole day on purpose. If the clocks change in between, 30
  // days and an hour are still at least 30 days, and 29 days and 22 hours are still fewer than 30.
  expect(getRoyaltyStatus(validUntil)).toBe(status);
  // At 30 days and an hour the two disagree: the status already says EXPIRING SOON, but 30 full
  // days are not fewer than 30, so the warning with the network waits.
  expect(isAlmostOver(validUntil)).toBe(isWarnedOf);
});

test('a level asks for referrals by the harder of its conditions', () => {
  // Three referrals in the month and ten in a lifetime are both required, so whichever leaves more
  // to do decides.
  const level = {
    userMonthlyQualifiedReferrals: 3,
    lifetimeQualifiedReferrals: 10,
    userMonthlyTransactionVolume: 250,
  };
  const member = (month: number, lifetime: number) => ({
    accountQualifiedReferralCountByMonth: month,
    accountLifetimeQualifiedReferralCount: lifetime,
    accountMonthlySpentAmount: 275.5,
  });
  // One of 3 this month and 8 of 10 in all each leave 2 to go, and the total told is then the
  // monthly 3. The spending is 250 less 275.5, so a negative amount means that the goal has been
  // passed.
  expect(calculateRoyaltySpendAndReferDifference(level, member(1, 8))).toEqual({
    referDifference: 2,
    totalReferDifference: 3,
    levelSpendAmount: -25.5,
  });
  // Here 1 is missing for the month but 4 for the lifetime, so the lifetime condition wins and its
  // 10 is told as the total.
  expect(calculateRoyaltySpendAndReferDifference(level, member(2, 6))).toMatchObject({
    referDifference: 4,
    totalReferDifference: 10,
  });
  // Without a level there is nothing to compare with, and the result is NaN, not 0, which would
  // read as a condition met.
  expect(calculateRoyaltySpendAndReferDifference(undefined, member(1, 1)).referDifference).toBeNaN();
});

test('a royalty record adds up in cents, and knows the latest invitation', () => {
  // One seat has never invited anybody; its null must neither win nor break the comparison of the
  // dates.
  const seats = ['2024-05-01', '2024-05-03', null].map((lastInviteDate) => ({ lastInviteDate, invites: 1 }));
  const owners = [0.01, 14.29, 0.7].map((lifetimeSpent) => ({ lifetimeSpent }));
  const record = {
    seatsBySeatOwnerIdList: seats,
    usersByOwnedAccountIdList: owners,
  } as unknown as RoyaltyRecord;
  // The match is exact, so a floating-point remainder in 0.01 + 14.29 + 0.7 would fail. The sum is
  // also the very amount at which an account qualifies.
  expect(mapRoyalty(record)).toMatchObject({ lifetime_spent: 15, last_invite_date: '2024-05-03' });
  // An empty record has to give usable defaults, since the pages read these fields without asking
  // first whether anything has come.
  expect(mapRoyalty({})).toMatchObject({
    is_anyone_in_network: false,
    last_invite_date: null,
    unlocked_so_far: 0,
  });
});

// Small counts are told exactly, larger ones by the step they have passed: 26 reads as 25+ and 101
// as 100+.
test.each([
  [1, '1 purchases'],
  [10, '10 purchases'],
  [26, '25+ purchases'],
  [101, '100+ purchases'],
])('%s purchases read %s', (count, text) => expect(getFormattedSubtitle(count)).toBe(text));

test('who has never had the list of their network made gets it without asking, however long it takes', async () => {
  // The real function is kept before the spy goes in; calling the global from within the mock
  // would call the mock again without end.
  const { setInterval: every } = globalThis;
  const clock = jest.spyOn(globalThis, 'setInterval');
  // Only the interval of three seconds is made ten times faster. Other timers keep their pace, so
  // the rest of the app and the testing library behave as usual.
  clock.mockImplementation(((work: () => void, ms?: number) => every(work, ms === 3000 ? 300 : ms)) as never);
  await signInOnPhone(sandbox, 'leo@crowd.zelto.test');
  const { result } = await renderAppHook(useCampaignsWithAccessLevel);
  await result.current.getCampaignsWithAccessLevel();
  await renderRoutes({ Maximize: RoyaltiesSection, TabMaximize: Blank });
  await screen.findByRole('button', { name: 'Check status' });
  await screen.findByText('IN MY NETWORK', {}, { timeout: 12_000 });
  clock.mockRestore();
  expect(screen.getByText('4 people')).toBeOnTheScreen();
  // Asking whether the list is ready uses the same operation, so only requests with forceRefresh
  // count as orders to make one.
  const orders = (await sandbox.requests('GetDescendantsNetworkList')).filter(
    ({ body }) => (body as { variables: { forceRefresh?: boolean } }).variables.forceRefresh,
  );
  // One order is enough however often the app looks; a second would mean that waiting starts the
  // work over.
  expect(orders).toHaveLength(1);
}, 20_000);

test('a list of the network that does not come in time is no empty one', async () => {
  await signInOnPhone(sandbox, 'leo@crowd.zelto.test');
  const { setTimeout: wait } = globalThis;
  const clock = jest.spyOn(globalThis, 'setTimeout');
  // The wait of a minute is cut to 50 milliseconds, so the app gives up on the list almost at once
  // while other timeouts stay as they are.
  clock.mockImplementation(((work: () => void, ms?: number) => wait(work, ms === 60_000 ? 50 : ms)) as never);
  await renderRoutes({ MyNetwork });
  // The button proves the point of the test: a list that is late offers another try and does not
  // pass for a network without people.
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  clock.mockRestore();
  await screen.findByRole('button', { name: 'See all' }, { timeout: 12_000 });
}, 30_000);

/**
 * Shows the count of the whole network beside the number of rows that match the search, so that
 * the two can be seen to differ. A press stands in for pulling the list down.
 */
function People() {
  const { total, list } = useInMyNetworkList(false, 'FIRST_NAME_ASC', 'Hana');
  return <Text onPress={list.onRefresh}>{`${total} people, ${list.rows?.length} called Hana`}</Text>;
}

test('a short page does not end the list of the network: the server leaves out whom it may not show', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(() => useInMyNetworkList(false, 'FIRST_NAME_ASC', '', 100).list);
  await waitFor(() => expect(result.current.rows?.[0]).toBeDefined());
  // Ada's network has fewer than the 100 people asked for, and still a next page must be on offer.
  // Only the answer to that next request may end the list.
  expect(result.current.onNextPage).toBeDefined();
  await act(async () => result.current.onNextPage?.());
  await waitFor(() => expect(result.current.onNextPage).toBeUndefined());
});

test('whoever has just joined is counted at once, and found once the list was pulled down', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { read } = clientOf(sandbox);
  // Signs in beside the app and reads the member's first seat with its referral code, which is
  // what moving a seat takes.
  const seatOf = async (name: string) => {
    const { accessToken } = await sandbox.signIn(`${name}@zelto.test`);
    const { getSeatsByAccount } = await read<{ getSeatsByAccount: Seat[] }>(
      '{ getSeatsByAccount { seatId referralLinksGosBySeatIdList { referralCode } } }',
      accessToken,
    );
    return { accessToken, seat: getSeatsByAccount[0] };
  };
  const { seat: above } = await seatOf('ada');
  const { accessToken, seat } = await seatOf('hana');
  const input = `{ seatId: "${seat?.seatId}", referralCode: "${above?.referralLinksGosBySeatIdList?.[0]?.referralCode}", triggerInviteChallenges: false }`;
  // Hana's seat moves below Ada's before anything is rendered, and by way of the backend, so the
  // app has had no hand in it.
  await read(`mutation { moveSeatByReferralCode(input: ${input}) { seat { seatId } } }`, accessToken);
  await renderRoutes({ People });
  // The total already counts Hana, 62 where it was 61, while the list searched is still the
  // earlier copy without her. The press has it made anew.
  await user.press(await screen.findByText('62 people, 0 called Hana'));
  await screen.findByText('62 people, 1 called Hana', {}, { timeout: 12_000 });
}, 20_000);

/**
 * Puts the time stamp of the list on the screen, so that one copy can be told from another, and
 * says whether a renewal is under way.
 */
function Copy() {
  const { data, list } = useInMyNetworkList();
  const at = data?.getDescendantsNetworkList?.lastUpdated;
  return <Text onPress={list.onRefresh}>{`${list.isRefreshing ? 'Renewing' : 'Made'} ${at}`}</Text>;
}

test('a list that another phone has had renewed is made anew all the same when it is pulled down', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Copy });
  // The 2 is the first digit of the year. Before the list has come the text reads "Made
  // undefined", which must not match.
  const list = await screen.findByText(/^Made 2/);
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  // Plays the other phone: it asks the backend directly, with or without an order to renew.
  const copy = async (forceRefresh: boolean) => {
    const { getDescendantsNetworkList } = await clientOf(sandbox).read<{
      getDescendantsNetworkList: { lastUpdated: string };
    }>(
      `{ getDescendantsNetworkList(input: { first: 1, forceRefresh: ${forceRefresh} }) { lastUpdated } }`,
      accessToken,
    );
    return getDescendantsNetworkList.lastUpdated;
  };
  // The order answers with the stamp of the copy at hand; the new one is made afterwards, so the
  // next line asks until the stamp has changed.
  const first = await copy(true);
  await waitFor(async () => expect(await copy(false)).not.toBe(first));
  const second = await copy(false);
  await user.press(list);
  // Has to be seen first, because the pattern of the next line would also match the text from
  // before the press.
  await screen.findByText(/^Renewing/);
  await screen.findByText(/^Made/, {}, { timeout: 12_000 });
  // The stamp of the other phone's copy is newer than what this one held, so it could pass for the
  // result of the pull. Only a stamp that is neither of the two shows that the list was made
  // again.
  await waitFor(() => expect(screen.queryByText(`Made ${second}`)).toBeNull());
  expect(screen.queryByText(`Made ${first}`)).toBeNull();
}, 30_000);

test('a new month begins without the earnings of the last, but with the network and the eligibility', async () => {
  await signInOnPhone(sandbox, 'ada');
  // Taking the month as an argument lets the test turn the page of the calendar with a rerender,
  // without touching the clock.
  const { result, rerender } = await renderAppHook((since?: string) => useRoyalty(1, since));
  const shown = () => mapRoyalty(result.current.royaltyData);
  await waitFor(() => expect(shown().is_anyone_in_network).toBe(true));
  const { user_event_exemption_valid_until } = shown();
  // Guards the comparison at the end: two missing dates would be equal as well.
  expect(user_event_exemption_valid_until).toBeTruthy();
  // With the new month's request failing, whatever still shows can only come from the month
  // before.
  await sandbox.fault({ on: 'GetAccount', status: 422 });
  await rerender(newYorkMonthStart());
  await waitFor(() => expect(result.current.failed).toBe(true));
  // What belongs to the member is carried over, and what belongs to the month starts from 0.
  expect(shown()).toMatchObject({
    is_anyone_in_network: true,
    user_event_exemption_valid_until,
    monthly_royalty_amount: 0,
  });
});

test('who has joined lately and earned nothing this month has lost no network', async () => {
  await signInOnPhone(sandbox, 'max');
  await renderRoutes({ Home: Blank, RoyaltiesView, RoyaltiesEligibilityView });
  await open('RoyaltiesView');
  // The card is the way to the eligibility page, so the press also checks that it leads on.
  await user.press(await screen.findByText('You’re not network-eligible yet.'));
  await screen.findByText('Activate your eligibility');
  await screen.findByText('Launch your network');
  // Neither the label nor the text of a loss may show, as an eligibility that never was cannot run
  // out.
  expect(screen.queryByText(/EXPIRED|lost your network/)).toBeNull();
  // The account is known all the same.
  await sandbox.give('max@zelto.test', { eligibility: 45 });
  // Going back and opening the page again makes it show the eligibility granted in the meantime.
  await goBack();
  await open('RoyaltiesEligibilityView');
  await screen.findByText(/^Eligible through/);
});

test('who has lost their eligibility is told so also before anything has counted this month', async () => {
  // A negative number puts the end of the eligibility in the past.
  await sandbox.give('max@zelto.test', { eligibility: -10 });
  await signInOnPhone(sandbox, 'max');
  await renderRoutes({ Home: Blank, RoyaltiesView, RoyaltiesEligibilityView });
  await open('RoyaltiesView');
  await user.press(await screen.findByText('Your eligibility has expired.'));
  // "Reactivate" and not "Activate": the end date alone tells the two apart, even with no earnings
  // this month.
  await screen.findByText('Reactivate your eligibility');
});

test('tells what the network has bought while the member was on another page', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(useCampaignsWithAccessLevel);
  await result.current.getCampaignsWithAccessLevel();
  await renderRoutes({ Maximize: RoyaltiesSection, Shop: Blank });
  const count = await screen.findByText(/^\d+ this month$/);
  // The count is read from the screen and compared as one more, so the test does not depend on how
  // much the network has bought before.
  const before = Number.parseInt(String(count.props.children), 10);
  await open('Shop');
  // Finn belongs to Ada's network, and his purchase happens while her page lies behind another.
  // Coming back has to be enough to renew the count.
  await sandbox.buy('finn@zelto.test', 'Harbor Coffee', 400);
  await act(() => container.goBack());
  await screen.findByText(`${before + 1} this month`);
});

test('waits for no count of this month’s invitations that the backend does not tell', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(useCampaignsWithAccessLevel);
  await result.current.getCampaignsWithAccessLevel();
  // The answer comes, but with nothing in it. The page must take that for an end of the waiting,
  // or the loader would turn for ever.
  await sandbox.fault({ on: 'getAccountNetworkQualification', empty: true, times: 2 });
  await renderRoutes({ Maximize: RoyaltiesSection });
  await screen.findByText('61 people');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});

test('who has a network, but no list of it yet, never reads that nobody is in it', async () => {
  await signInOnPhone(sandbox, 'leo@crowd.zelto.test');
  // The seats are stored before the next line holds their request back, so the size of the network
  // is known while the request stays open.
  await act(getAndUpdateSeatsToRedux);
  await sandbox.fault({ on: 'getSeatsByAccount', held: true });
  await renderRoutes({ MyNetwork });
  await screen.findByText('Total network size: 4');
  // Knowing that there are 4 people and having no list of them is not the same as an empty
  // network.
  expect(screen.queryByText('No one in your network yet')).toBeNull();
  await sandbox.release();
});

test('counts the whole network, of which only a page is loaded', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Royalties: RoyaltiesView });
  // The remainder has to be reckoned from the total, not from the rows at hand.
  await screen.findByText(/ \+ 60 more$/);
});

test('says nothing of an eligibility that could not be loaded', async () => {
  await sandbox.give('ada@zelto.test', { eligibility: 45 });
  await signInOnPhone(sandbox, 'ada');
  // Set after signing in, so that it meets the request of the page and not the sign-in.
  await sandbox.fault({ on: 'GetAccount', status: 422 });
  await renderRoutes({ Home: Blank, RoyaltiesEligibilityView });
  await open('RoyaltiesEligibilityView');
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Extend your eligibility');
  // The button belongs to the boxes for qualified accounts, so its presence shows that the record
  // itself has arrived and not only the heading.
  expect(button('Refer')).toBeOnTheScreen();
});

test('whoever does their part keeps the network for a month longer than the service has granted', async () => {
  await sandbox.give('ada@zelto.test', { eligibility: 45 });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ RoyaltiesEligibilityView });
  // Takes the month out of either sentence and sets it to the first day, so that the difference
  // comes out in whole months.
  const monthIn = ({ props }: { props: { children?: unknown } }) =>
    dayjs(`1 ${/through (\w+ \d{4})/.exec(String(props.children))?.[1]}`);
  const granted = monthIn(await screen.findByText(/^Eligible through/));
  const promised = monthIn(screen.getByText(/^We’ll extend your eligibility/));
  // If the card says "through May", the promise has to say June: it counts on from the end
  // granted, not from today.
  expect(promised.diff(granted, 'month')).toBe(1);
});

test('promises no month that is over to whoever lost their eligibility long ago', async () => {
  await sandbox.give('ada@zelto.test', { eligibility: -400 });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ RoyaltiesEligibilityView });
  const promise = await screen.findByText(/^We’ll reactivate your eligibility/);
  // The sentence is put together from several children, some of them null, and join leaves those
  // empty.
  const month = /through (\w+ \d{4})/.exec(promise.props.children.join(''))?.[1] ?? '';
  // Every month has a 28th, so the date is valid whichever month is promised. As that is the month
  // after the current one, its 28th lies ahead on any day.
  expect(Date.parse(`28 ${month}`)).toBeGreaterThan(Date.now());
});

test('who has lost their eligibility is told so with the network, and asked for nothing in time', async () => {
  await sandbox.give('ada@zelto.test', { eligibility: -2 });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ MyNetwork });
  await screen.findByText('ELIGIBILITY EXPIRED');
  // A deadline makes no sense once the eligibility is over, so the request to spend in time must
  // be gone.
  expect(screen.queryByText(/^Spend \$20 by/)).toBeNull();
});

test('a purchase keeps the network of whoever was about to lose it', async () => {
  await sandbox.give('ada@zelto.test', { eligibility: 12 });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ MyNetwork, Shop: Blank });
  // Waiting for the warning first makes sure that it was there to go away.
  await screen.findByText(/^Spend \$20 by/);
  await sandbox.buy('ada@zelto.test', 'Harbor Coffee', 20);
  await open('Shop');
  await renderRoutes({ MyNetwork });
  await screen.findByText(/^Total network size: \d/);
  // First the size of the network is awaited, so that the absence is checked on a loaded page; the
  // warning may take a moment longer to leave.
  await waitFor(() => expect(screen.queryByText(/^Spend \$20 by/)).toBeNull());
});

test('the latest earnings show on any day of the month, five at most', async () => {
  // A purchase made now gives this month at least one royalty, on whatever day the test runs;
  // without it the section could be missing.
  await sandbox.buy('finn@zelto.test', 'Harbor Coffee', 40);
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, TransactionHistory, Royalties: RoyaltiesView });
  // The page behind "See all" has loaded more of the same list.
  await open('TransactionHistory', { initialTab: 'NETWORK' });
  // More than five have to be loaded first, or the limit on the other page would not be put to the
  // test.
  await waitFor(() => expect(screen.getAllByText(/^Earned with/).length).toBeGreaterThan(5));
  await open('Royalties');
  await screen.findByText('This month');
  // Five rows and the sum in the box at the head make six. The pattern takes both ways in which an
  // amount is written, with a plus or with "<".
  await waitFor(() => expect(screen.getAllByText(/^(\+|<) \$\d+\.\d\d$/)).toHaveLength(6));
});

test('earnings on the purchases of somebody who hides name nobody', async () => {
  // The member hides before buying, so the purchase comes from somebody already private.
  await sandbox.changeMember('finn@zelto.test', { privateMode: 'PRIVATE' });
  await sandbox.buy('finn@zelto.test', 'Harbor Coffee', 40);
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, Royalties: RoyaltiesView });
  await open('Royalties');
  // Awaited first, because on a page still loading the name would be missing anyway.
  await screen.findAllByText('A Zelto member');
  expect(screen.queryByText(/Finn/)).toBeNull();
});

test('the network stays on the page while something is asked for again that it lacks', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.fault({ on: 'GetUsersNearCompressionQuery', happened: true });
  await renderRoutes({ MyNetwork });
  await screen.findByText(/^Total network size/);
  await sandbox.fault({ on: 'GetUsersNearCompressionQuery', held: true });
  // Going offline and back makes the app ask again, this time for the request that is held.
  standIns.set('online', false);
  await act(() => standIns.set('online', true));
  // Makes sure that the request is really under way, and the empty act after it lets pending
  // updates reach the screen before the check.
  await sandbox.heldRequest();
  await act(async () => {});
  expect(screen.getByText(/^Total network size/)).toBeOnTheScreen();
  // Lets the held answer go once the check is done, so that no request stays open after the test.
  await sandbox.release();
});
