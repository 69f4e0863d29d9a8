/*
 * Runs the challenge and milestone pages against a sandboxed server and the app's own store,
 * moving between them as a member would. Before each test the member is signed in and the routes
 * are set up anew, with blanks for the places that the pages lead to. The tests change what the
 * server knows through sandbox, then press, go back or open a page again, and compare the route
 * history and the texts on the screen. A change on the server reaches the screen only once the app
 * has loaded again, so such results are awaited.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import { asyncStore } from '@/platform/asyncStore';
import { permissions } from '@/platform/permissions';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import {
  Blank,
  button,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { ChallengeDetailPage } from './ChallengeDetailPage';
import { MilestoneDetail } from './MilestoneDetail';

const sandbox = sandboxForApp();
const user = userEvent.setup();
/**
 * The sandbox's calls name the member by this login, while signInOnPhone takes the short name.
 * Both have to mean the same member.
 */
const login = 'max@zelto.test';

/**
 * A function, so that each call reads the store as it is then and a wait can see what has come in.
 */
const challenges = () => store.getState().challenges;
/**
 * The list is keyed by id, which a test cannot know beforehand. The result is undefined until a
 * challenge of that name has been loaded.
 */
const idOf = (name: string) =>
  Object.entries(challenges().list).find(([, challenge]) => challenge.name === name)?.[0];

// The stored key is removed before the pages are rendered, so that no test depends on what another
// has left there.
beforeEach(async () => {
  await signInOnPhone(sandbox, 'max');
  await asyncStore.remove('NOTIFICATION_MODAL_SHOW_KEY');
  await renderRoutes({
    Home: Blank,
    ChallengeDetailPage,
    MilestoneDetail,
    ACHIntroductionV2: Blank,
    LearnToEarn: Blank,
    FiveDollarChangeEndScreen: Blank,
    MerchantDetails: Blank,
    PayMerchantsFullList: Blank,
  });
});
afterEach(leaveApp);

/**
 * The first opening, without an id, only gets the list loaded. Going back before the second one
 * keeps the history at Home and a single ChallengeDetailPage, which the exact comparisons in the
 * tests rely on.
 */
async function openChallenge(name: string) {
  await open('ChallengeDetailPage');
  await waitFor(() => expect(idOf(name)).toBeTruthy());
  await goBack();
  await open('ChallengeDetailPage', { userChallengeId: idOf(name) });
}

// Without an id the page shows the account set-up. A step pressed too early opens nothing, but
// names the one that has to come first.
test('the account set-up goes step by step, and its end shows once, where the member sees it complete', async () => {
  await open('ChallengeDetailPage');
  await screen.findByText('1 of 5 steps');
  expect(screen.getByText('4 left')).toBeTruthy();
  await user.press(button(/Confirm who you are/));
  expect(shownAlert()?.message).toBe('“Add a way to pay” comes first.');
  await user.press(button('Add a way to pay'));
  expect(history()).toEqual(['Home', 'ChallengeDetailPage', 'ACHIntroductionV2']);

  // The last step is taken somewhere else.
  await sandbox.moveChallenge(login, 'five_dollar_v2', 'finish');
  // Coming back is enough: the page learns that all is done and opens the end by itself. After the
  // second return it has to stay where it is, which the last comparison of the history checks.
  await goBack();
  await waitFor(() => expect(history().at(-1)).toBe('FiveDollarChangeEndScreen'));
  await goBack();
  await screen.findByText('5 of 5 steps');
  expect(history()).toEqual(['Home', 'ChallengeDetailPage']);
});

test('who has proven who they are elsewhere takes that step by a press, also after a bad line', async () => {
  // The names only tell the reader which steps are meant, as each round makes the same call. One
  // step is done from the start, so three more make 4 of 5.
  for (const _ of ['a way to pay', 'credit', 'earning']) await sandbox.moveChallenge(login, 'five_dollar_v2');
  await sandbox.changeMember(login, { kycStatus: 'PASS' });
  // The status was changed on the server only. The store has to load it before the page opens.
  await act(() => Promise.all([getAndUpdateUserToRedux(), getAndUpdateSeatsToRedux()]));
  // This meets the first press alone. The second goes through with nothing reset in between.
  await sandbox.fault({ on: 'fiveDollarMilestoneComplete', code: 'G-0001' });
  await open('ChallengeDetailPage');
  await screen.findByText('4 of 5 steps');
  await user.press(button(/Confirm who you are/));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t complete this step.'));
  await user.press(button(/Confirm who you are/));
  await waitFor(() =>
    expect(history()).toEqual(['Home', 'ChallengeDetailPage', 'FiveDollarChangeEndScreen']),
  );
});

test('whoever is sent to an account set-up that has run out reads that it has', async () => {
  // The end that the page shows lies 30 days after createdAt, so this value puts it in the past.
  await sandbox.changeMember(login, { createdAt: '2024-03-01T10:00:00.000Z' });
  await open('ChallengeDetailPage');
  await screen.findByText('EXPIRED 3/31/24');
});

test('a challenge that the account does not have says so, but only after an answer', async () => {
  // After a failed answer the page may only offer another try. That the challenge does not exist
  // can be said once a list has come without it.
  await sandbox.fault({ on: 'getMaximizeUserChallenges', code: 'ARG-0001' });
  await open('ChallengeDetailPage', { userChallengeId: 'of another account' });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Nothing to see here');
});

test('a milestone has its own page, which a purchase brings on; what failed to load leaves the page as it is', async () => {
  await sandbox.give(login, { purchases: {}, challenges: [{ name: 'three_steps', done: [1, 1] }] });
  await openChallenge('three_steps');
  const card = await screen.findByRole('button', { name: /Make three more/ });
  // Both presses fall into one act, before the screen can change. The history below must still
  // hold MilestoneDetail only once.
  await act(async () => {
    fireEvent.press(card);
    fireEvent.press(card);
  });
  expect(history()).toEqual(['Home', 'ChallengeDetailPage', 'MilestoneDetail']);
  expect(screen.getByText('1 of 3 purchases')).toBeTruthy();
  // 1 of 3 is 33.3 percent, shown as a whole number.
  expect(screen.getByText('33% complete')).toBeTruthy();
  await user.press(button(/Browse Merchants/));
  expect(store.getState().merchants.categoriesTabs).toEqual(['For You']);
  await goBack();
  // Counted before going back, so that slice(asked) leaves only the requests made since. Until
  // there is one, anew is undefined and the wait goes on.
  const asked = (await sandbox.requests('getMaximizeUserChallenges')).length;
  await user.press(button('Back'));
  // The page asks anew. Answered late, that would tell of the purchase already.
  await waitFor(async () => {
    const [anew] = (await sandbox.requests('getMaximizeUserChallenges')).slice(asked);
    expect(anew?.status).toBe(200);
  });

  await sandbox.buy(login, 'Trail & Tent', 20);
  // The purchase now counts on the server, but the next load fails, so the app cannot have heard
  // of it.
  await sandbox.fault({ on: 'getMaximizeUserChallenges', status: 400 });
  await open('PayMerchantsFullList');
  await goBack();
  // Without this wait the old figure below would prove nothing, as the failure might not have
  // arrived yet.
  await waitFor(async () =>
    expect((await sandbox.requests('getMaximizeUserChallenges')).at(-1)?.status).toBe(400),
  );
  await user.press(button(/Make three more/));
  expect(screen.getByText('1 of 3 purchases')).toBeTruthy();
  // A connection that is lost and regained makes the app load again, this time without a fault,
  // and the purchase shows.
  await act(async () => {
    standIns.set('online', false);
    standIns.set('online', true);
  });
  await screen.findByText('2 of 3 purchases');

  // A milestone of an expired challenge can still be opened, and keeps its button to the
  // merchants.
  await sandbox.moveChallenge(login, 'three_steps', 'expire');
  await goBack();
  await screen.findByText(/^EXPIRED /);
  await user.press(button(/Make three more/));
  expect(button(/Browse Merchants/)).toBeTruthy();
});

test('a locked challenge leads to the one before it, and back; one without a page of its own leads nowhere', async () => {
  await sandbox.give(login, {
    challenges: [{ name: 'around_town' }, { name: 'town_champion' }, { name: 'inner_circle' }],
  });
  await openChallenge('town_champion');
  await user.press(await screen.findByRole('button', { name: /Shop at six brands/ }));
  expect(screen.queryByText(/% complete/)).toBeNull();
  // Pages further down the stack can hold a button of the same name, so the last one found is
  // pressed.
  await user.press(screen.getAllByRole('button', { name: /Complete Around town/ }).at(-1) as never);
  // The earlier challenge is put on top as a second ChallengeDetailPage, so that going back leads
  // to the milestone again.
  expect(history()).toEqual(['Home', 'ChallengeDetailPage', 'MilestoneDetail', 'ChallengeDetailPage']);
  expect(screen.getByRole('header', { name: 'Around town' })).toBeTruthy();
  await goBack();
  expect(history().at(-1)).toBe('MilestoneDetail');

  // Finished meanwhile: the pages of the one that it unlocks stay, and show that it runs.
  await sandbox.moveChallenge(login, 'around_town', 'finish');
  // Leaving for another page and returning lets the app load what has changed. The first return
  // ends at the milestone, the second at its challenge.
  await open('PayMerchantsFullList');
  await goBack();
  await goBack();
  await waitFor(() => expect(screen.queryByText(/Complete Around town/)).toBeNull());
  await user.press(button(/Shop at six brands/));
  expect(screen.getByText('0% complete')).toBeTruthy();

  // First circle is not among the challenges given above, so its name stands there as text and not
  // as a button.
  await open('ChallengeDetailPage', { userChallengeId: idOf('inner_circle') });
  expect(screen.getByText('Complete First circle')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /First circle/ })).toBeNull();
});

// The challenge opens with one shop and the pressed milestone belongs to another, so the name has
// to follow the milestone.
test('a milestone at one shop names that shop, whichever the challenge begins with; a stale one closes', async () => {
  await sandbox.give(login, { challenges: [{ name: 'tea_and_travel' }] });
  await openChallenge('tea_and_travel');
  await screen.findByText('Go to Kettle & Clove');
  await user.press(button(/Spend \$50 on a bag/));
  await screen.findByText('Go to Wanderkit');
  await screen.findByText(/Earn up to/);
  // Neither id exists. The page has to close by itself and leave the challenge's page on top.
  await open('MilestoneDetail', { milestoneId: 'gone', userChallengeId: 'gone' });
  await waitFor(() => expect(history()).toEqual(['Home', 'ChallengeDetailPage']));
});

test('whoever closes a challenge without notifications is asked for them first, and leaves in any case', async () => {
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('blocked');
  // The third argument is the callback that the page hands over with the sheet. The mock only
  // records it, so nothing goes on until the test calls it.
  const openSheet = jest.fn<void, [string, object?, (() => void)?]>();
  bottomSheetRef.current = { open: openSheet, forceOpen: jest.fn(), close: jest.fn() };
  await open('ChallengeDetailPage');
  const close = async () => user.press(screen.getAllByRole('button', { name: 'Close' })[0] as never);
  await screen.findByText('1 of 5 steps');

  await close();
  await waitFor(() => expect(openSheet).toHaveBeenCalledTimes(1));
  // Another sheet has taken its place: the page is still there, and its button works.
  await close();
  await waitFor(() => expect(openSheet).toHaveBeenCalledTimes(2));
  expect(history()).toEqual(['Home', 'ChallengeDetailPage']);
  // The second call's third argument, called by hand. Only this lets the page close.
  await act(async () => openSheet.mock.calls[1]?.[2]?.());
  expect(history()).toEqual(['Home']);

  // Having been asked, the member can now leave at once: the count of sheets stays at 2.
  await open('ChallengeDetailPage');
  await close();
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(openSheet).toHaveBeenCalledTimes(2);

  // A check that is rejected must not keep the member on the page either.
  jest.mocked(permissions.checkNotifications).mockRejectedValue(new Error('no answer'));
  await open('ChallengeDetailPage');
  await close();
  await waitFor(() => expect(history()).toEqual(['Home']));
  // The ref and the spy belong to shared modules and would outlast this test.
  bottomSheetRef.current = null;
  jest.restoreAllMocks();
});
