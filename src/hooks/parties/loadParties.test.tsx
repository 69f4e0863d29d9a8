/*
 * Runs the party hooks against a sandbox backend and checks what reaches the store, the hooks' own
 * results and the invitation text. Most tests sign a member in, give them parties or set a fault,
 * and only then render a hook, because rendering or loading sends the requests that these
 * preparations must meet. Short lists are read from the store after `load`, whereas long lists and
 * a viewed party are read from the hook's current result.
 */
import { act, waitFor } from '@testing-library/react-native';
import graphqlClient from '@/api/graphql/client';
import { startNewSession } from '@/api/sessionState';
import type { Seat } from '@/store/records/member';
import type { PartyRecord } from '@/store/records/parties';
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { PARTY_BY_PARTY_ID } from './partyDocuments';
import { partyInvitation } from './partyInvitation';
import { mapPurchaseParty } from './partyRecords';
import { useJoinParty } from './useJoinParty';
import { usePaginatedParties } from './usePaginatedParties';
import { useParty } from './useParty';
import { useViewedParty } from './useViewedParty';

const sandbox = sandboxForApp();
afterEach(leaveApp);

/**
 * A party under way: it began before now and ends after now. With a crowd of 3, an `rsvpMax` of 3
 * makes it full.
 */
const OPEN = { from: -1, to: 2, crowd: 3 };
/**
 * Reads the store anew at each call, so a result kept in a variable is a snapshot to compare with
 * later.
 */
const lists = () => store.getState().party;
const namesOf = (parties: { name: string }[]) => parties.map(({ name }) => name);

async function load() {
  const { result } = await renderAppHook(useParty);
  // Waiting inside `act` lets the answer reach the store before a test reads the lists. The 20
  // caps a list, as the test of the long list shows.
  await act(() => result.current.initParties(20, 0));
}

test('parties load into their lists, and a member who joins finds the party in their own', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', {
    parties: {
      running: { shop: 'Quickstep', ...OPEN, isFeatured: true },
      over: { shop: 'Harbor Coffee', from: -5, to: -1, isJoined: true },
      full: { shop: 'Corner Kick', ...OPEN, rsvpMax: 3 },
    },
  });
  await load();
  expect(namesOf(lists().featuredParties)).toEqual(['Zelto Parties', 'Quickstep']);
  expect(namesOf(lists().usersPastParties)).toEqual(['Harbor Coffee']);
  // Empty before joining, so the Quickstep found here later can only come from the join.
  expect(lists().usersCurrentParties).toEqual([]);

  const { result } = await renderAppHook(useJoinParty);
  await act(async () => {
    // The full party refuses without throwing: the result is undefined, where a successful join
    // gives true.
    expect(await result.current.addUser(seedId('full'))).toBeUndefined();
    expect(await result.current.addUser(seedId('running'))).toBe(true);
  });
  await load();
  expect(namesOf(lists().usersCurrentParties)).toEqual(['Quickstep']);
  expect(lists().activeParties.find(({ name }) => name === 'Quickstep')?.isRsvped).toBe(true);
});

test('a member who has joined as a business too is one guest', async () => {
  const bakery = seedId('account of the bakery');
  const gia = 'gia@zelto.test';
  // A crowd of 0 leaves the guest list to Gia alone. `toMatchObject` also compares the length of
  // an array, so a second entry for her would fail the test.
  await sandbox.give(gia, { parties: { one: { shop: 'Quickstep', from: -1, to: 2, crowd: 0 } } });
  const exclusiveRateId = seedId('one');
  const join = async () => {
    await signInOnPhone(sandbox, gia);
    const { result } = await renderAppHook(useJoinParty);
    await act(() => result.current.addUser(exclusiveRateId));
    await load();
  };
  const guests = async () => {
    // Goes past the cache, since the second look has the same variables and could otherwise be
    // given the guests of the first.
    const query = {
      query: PARTY_BY_PARTY_ID,
      variables: { exclusiveRateId },
      fetchPolicy: 'no-cache',
    } as const;
    const answer = (await graphqlClient.query(query)).data?.getPartyPurchaseData;
    return answer && mapPurchaseParty(answer).users;
  };

  // The first join is made while acting for the bakery, the second from her own account.
  await sandbox.changeMember(gia, { actingAccountId: bakery });
  await join();
  const guest = { userId: seedId('Gia'), userByUserId: { firstName: 'Gia' } };
  expect(await guests()).toMatchObject([guest]);

  await sandbox.changeMember(gia, { actingAccountId: seedId(`account of ${seedId('Gia')}`) });
  await signInOnPhone(sandbox, gia);
  await load();
  // Joining belongs to the account: her own has not joined yet, although she is already on the
  // guest list through the bakery.
  expect(lists().activeParties[0]?.isRsvped).toBe(false);
  await join();
  expect(await guests()).toMatchObject([guest]);
});

test('a lost connection, and a member who has left, leave the lists as they are', async () => {
  await signInOnPhone(sandbox, 'ada');
  await load();
  const before = lists();
  expect(before.activeParties.length).toBeGreaterThan(0);
  await sandbox.fault({ on: 'getInitialPartiesData', code: 'ARG-0001' });
  await load();
  expect(lists()).toEqual(before);

  await sandbox.fault({ on: 'getInitialPartiesData', held: true });
  const { result } = await renderAppHook(useParty);
  await act(async () => {
    // Not awaited here, because the request is held and would never end. The session changes after
    // the request has arrived and before its answer is released, so the answer comes too late to
    // be written.
    const loading = result.current.initParties(20, 0);
    await sandbox.heldRequest();
    await sandbox.give('ada@zelto.test', { parties: {} });
    startNewSession();
    await sandbox.release();
    await loading;
  });
  expect(lists()).toEqual(before);
});

test('a long list grows to its last party, and a page that failed can be asked for again', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(() => usePaginatedParties('users_past'));
  const list = () => result.current;
  await waitFor(() => expect(list().rows).toHaveLength(10));
  const [first] = list().rows ?? [];
  // Hits a single request. The rows already there stay, and the same `onNextPage` asks for that
  // page again.
  await sandbox.fault({ on: 'upcomingParties', code: 'ARG-0001' });
  await act(async () => list().onNextPage?.());
  await waitFor(() => expect(list().failed).toBe('nextPage'));
  expect(list().rows).toHaveLength(10);
  // The repeated page brings the list from 10 to 20 rows, and the next one adds the last 3.
  for (const length of [20, 23]) {
    await act(async () => list().onNextPage?.());
    await waitFor(() => expect(list().rows).toHaveLength(length));
  }
  // The short page does not end the list yet. One more request, from offset 23, finds nothing, and
  // then `onNextPage` goes away.
  await act(async () => list().onNextPage?.());
  await waitFor(() => expect(list().onNextPage).toBeUndefined());
  // The same object, not just an equal one: growing the list keeps the rows it had.
  expect(list().rows?.[0]).toBe(first);
  const offsets = (await sandbox.requests('upcomingParties')).map(
    ({ body }) => (body as { variables: { offset: number } }).variables.offset,
  );
  // Offset 10 appears twice, once for the failed page and once for its repeat. Each offset is the
  // number of rows held at that moment.
  expect(offsets).toEqual([0, 10, 10, 20, 23]);
  // A start brings the latest of them, and counts them all.
  await load();
  expect(lists().usersPastParties).toHaveLength(20);
  expect(lists().userPartyMetrics?.userTotalPartyCount).toBeGreaterThan(20);
});

test('a list whose first page did not come is asked for again as one goes on', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { parties: { over: { shop: 'Quickstep', from: -5, to: -1 } } });
  await sandbox.fault({ on: 'pastParties', code: 'ARG-0001' });
  const { result } = await renderAppHook(() => usePaginatedParties('past'));
  // `rows` means that the first page is missing, while `nextPage` in the test above means that a
  // later one is.
  await waitFor(() => expect(result.current.failed).toBe('rows'));
  await act(async () => result.current.fetchMore());
  await waitFor(() => expect(result.current.parties).not.toEqual([]));
});

test('the invitation ends with the member’s own link to the party', () => {
  // Months count from 0, so 2 is March. The date is made in local time, which lets the expected
  // 7:00 PM hold in any time zone.
  const party = {
    exclusive_rate_id: 'the-party',
    name: 'Spring',
    start_date: new Date(2024, 2, 8, 19).toISOString(),
    tiers: [3, 1, 2].map((tierNumber) => ({ tierNumber, rewardRatePercent: tierNumber })),
  } as PartyRecord;
  const invited = 'Join the Spring party and earn up to 3% cashback on Mar 8, 2024 7:00 PM';
  // A seat without links gives a message without an address. Without a start date, the words from
  // "on" onwards fall away too.
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: {} });
  expect(partyInvitation(party).message).toBe(invited);
  expect(partyInvitation({ ...party, start_date: null }).message).toBe(
    'Join the Spring party and earn up to 3% cashback',
  );
  const links = [{ referralUrl: 'https://zelto.test/invite/ADA' }];
  store.dispatch({
    type: 'SET_SELECTED_SEAT',
    selectedSeat: { referralLinksGosBySeatIdList: links } as Seat,
  });
  // The line break and the six spaces before the link are part of the message and must match
  // exactly.
  expect(partyInvitation(party)).toEqual({
    title: 'Join the Spring Party on Zelto.',
    subject: 'Join the Spring Party on Zelto.',
    message: `${invited}\n      https://zelto.test/invite/ADA?ERId=the-party`,
  });
});

test('whoever waits long for a party can ask at once', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { parties: { running: { shop: 'Quickstep', ...OPEN } } });
  await sandbox.fault({ on: 'partyByPartyId', held: true });
  // A minute is far longer than `waitFor` waits, so the party can only come from `waitAgain`, not
  // from the regular interval.
  const viewing = { everyMs: 60_000, onFailed: () => {} };
  const { result } = await renderAppHook(() => useViewedParty(seedId('running'), viewing));
  // The first request must be the one that is held; asking again before it has arrived could let
  // the fault catch the second instead.
  await sandbox.heldRequest();
  await act(() => result.current.waitAgain());
  await waitFor(() => expect(result.current.party).toMatchObject({ name: 'Quickstep' }));
  // Released only after the party has shown, which proves that the second request did not wait for
  // the first.
  await sandbox.release();
});
