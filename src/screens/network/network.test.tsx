/*
 * Runs the network screens in a rendered app against a sandbox server, with a few plain checks of
 * the functions behind them. A screen test signs somebody in, fills the store with that person's
 * seats, renders the routes and then presses and reads like a user. Faults and delayed reads set
 * on the sandbox bring about lost, held or outdated answers. The store, the sandbox and the dialog
 * spy are shared by the tests, so each test leaves the app afterwards.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { selectReferralLink } from '@/hooks/network/referralLink';
import { getAndUpdateSeatsToRedux, updateUserSeatToRedux } from '@/hooks/session/useAccountSeats';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { clientOf } from '../../../sandbox/testClient';
import { EditReferCode } from './EditReferCode';
import { calculateNetworkGrowth, storedGoal } from './goal/networkGrowth';
import { SetGoal } from './goal/SetGoal';
import { Invite } from './invite/Invite';
import { expiresSoon, expiryText } from './invite/inviteBonuses';
import { mapNetworkSeats, type NetworkMemberRow, type NetworkSeat, networkFigure } from './lists/networkRows';
import { Network } from './Network';
import { MyNetwork } from './people/MyNetwork';
import { SeatSelector } from './SeatSelector';
import { cleanReferCode } from './useEditReferCode';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const dialog = jest.spyOn(system, 'dialog');

// The dialog spy counts its calls for the whole file; without the reset, a test that expects
// exactly one dialog would count those of earlier tests.
afterEach(async () => {
  dialog.mockReset();
  await leaveApp();
});

/**
 * The seats are loaded before anything renders, so the screens find a selected seat in the store
 * from their first render. Routes given as Blank are only places to go to.
 */
async function openAs(name: string, route: string) {
  await signInOnPhone(sandbox, name);
  await getAndUpdateSeatsToRedux();
  await updateUserSeatToRedux();
  await renderRoutes({
    Home: Blank,
    Invite,
    Network,
    SeatSelector,
    EditReferCode,
    InviteContacts: Blank,
    MyNetwork,
    SetGoalUserinputs: SetGoal,
    SetGoalGraph: Blank,
  });
  await open(route);
}

const selectedLink = () => store.getState().accountSeats.selectedSeat.referralLinksGosBySeatIdList?.[0];

/**
 * Changes the code with a sign-in of its own, past the app, so the store hears of it only at its
 * next read. The seat is taken from the store, so ada's seats must be loaded there first.
 */
async function changeCodeElsewhere(code: string) {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const { seatId } = store.getState().accountSeats.selectedSeat;
  await clientOf(sandbox).read(
    `mutation { createCustomReferralCode(input: { seatId: "${seatId}", newReferralCode: "${code}" }) { seatId } }`,
    accessToken,
  );
}

/**
 * Leaves the app signed in as the person asked about, so it has to be called before openAs signs
 * in the member under test.
 */
async function codeOf(name: string): Promise<string> {
  await signInOnPhone(sandbox, name);
  await getAndUpdateSeatsToRedux();
  return selectedLink()?.referralCode ?? '';
}

describe('the growth of a network', () => {
  test.each([
    [2, 25, 223],
    [4, 25, 3178],
    [7, 25, 63_589],
    [4, 33, 4595],
    [2, 50, 670],
    [6, 50, 110_075],
  ])('%s friends of whom %s%% invite like the member make %s after a year', (effort, percent, size) => {
    // A share without a row gives an empty array; the defaults then make the comparison fail on 0
    // instead of throwing. Index 11 is the twelfth month.
    const [totals = []] = calculateNetworkGrowth(effort, percent);
    expect(Math.ceil(totals[11] ?? 0)).toBe(size);
  });

  test('a whole number stays one, and a share without a row grows nothing', () => {
    // Compared without Math.ceil, so even a tiny rounding error such as 189.00000000000003 would
    // fail.
    expect(calculateNetworkGrowth(3, 33)[0]?.[5]).toBe(189);
    expect(calculateNetworkGrowth(4, 40)).toEqual([]);
  });

  test('the form takes of a stored goal what it can show', () => {
    // The 9 is dropped while the 33 stays, so each field is judged by itself; below, the 5 is
    // dropped as well as the null.
    expect(storedGoal({ inviteEffortGoal: 9, growthGoalPercent: 33 })).toEqual({ growthPercent: 33 });
    expect(storedGoal({ inviteEffortGoal: 5, growthGoalPercent: null })).toEqual({});
  });
});

test('a goal opens its graph, unless the member has gone elsewhere meanwhile', async () => {
  await openAs('ada', 'SetGoalUserinputs');
  // The answer is held until release, which gives the member time to go to another page while the
  // goal is still being saved.
  await sandbox.fault({ on: 'updateNetworkGoalOnSeat', held: true });
  await user.press(await screen.findByRole('button', { name: 'Set Goal' }));
  await sandbox.heldRequest();
  await open('Invite');
  await sandbox.release();
  // Waits until the answer has been dealt with; before that, the last route would be Invite
  // whatever the answer did later.
  await waitFor(() => expect(store.getState().network.networkGoalCallBack).toBe(true));
  expect(history().at(-1)).toBe('Invite');

  await open('SetGoalUserinputs');
  await user.press(await screen.findByRole('button', { name: 'Set Goal' }));
  await waitFor(() => expect(history().at(-1)).toBe('SetGoalGraph'));
});

// Resetting the root unmounts the page without a press on the sheet, so only the cleanup effect of
// NetworkFilterbar can clear the flag in the store.
test('a page that a notification takes away with its sheet open comes back without it', async () => {
  await openAs('ada', 'Network');
  const member = await screen.findByText('Finn C');
  await user.press(member);
  await screen.findByRole('radio', { name: 'Total spent' });
  await act(() => container.resetRoot({ routes: [{ name: 'Home' }] }));
  await open('Network');
  // The list has to be back before the sheet is looked for: on a page still loading, its absence
  // would prove nothing.
  await screen.findByText('Finn C');
  expect(screen.queryByRole('radio', { name: 'Total spent' })).toBeNull();
});

test('the first one to join shows in a network that was empty before', async () => {
  await openAs('hana', 'Network');
  await screen.findByText('You have 0 invites');
  await act(() => container.goBack());

  // Ben's seat is moved with his own token and past the app, which stays signed in as hana. The
  // app can therefore learn of him only by asking again when the page opens, not from the list it
  // found empty before.
  const { accessToken } = await sandbox.signIn('ben@zelto.test');
  const { query, read } = clientOf(sandbox);
  const { getSeatsByAccount: seats } = await read<{ getSeatsByAccount: { seatId: string }[] }>(
    '{ getSeatsByAccount { seatId } }',
    accessToken,
  );
  const input = { seatId: seats[0]?.seatId, referralCode: selectedLink()?.referralCode };
  await query(
    'mutation ($input: MoveSeatByReferralCodeInput!) { moveSeatByReferralCode(input: $input) { seat { seatId } } }',
    accessToken,
    { input },
  );
  await open('Network');
  await screen.findByText('Ben O');
});

/**
 * NaN is what mapNetworkSeat makes of an undefined earning. Each case below changes at most one
 * field of this row, so an empty object tests the row as it stands.
 */
const row = {
  invites: 0,
  yourEarn: Number.NaN,
  totalSpentAmount: 0,
  totalPurchaseCount: 0,
} as NetworkMemberRow;

// 12.349 is expected as $12.34: earnings are cut to whole cents and not rounded, which would give
// $12.35.
test.each<[string, Partial<NetworkMemberRow>, string]>([
  ['inviteCount', { invites: 1 }, '1 invite'],
  ['inviteCount', {}, '0 invites'],
  ['yourEarn', { yourEarn: 0.004 }, 'less than 0.01'],
  ['yourEarn', { yourEarn: 12.349 }, '$12.34'],
  ['yourEarn', {}, '$0.00'],
  ['totalSpentAmount', {}, 'No purchases'],
  ['referrerName', { referrerName: null }, 'Autofill'],
])('a row of the network tells %s of %j as "%s"', (view, more, title) => {
  expect(networkFigure(view, { ...row, ...more }).title).toBe(title);
});

test('who brought somebody in is named only by a whole name', () => {
  // These seats have no owner listed, so the mapping must also manage without one. Only the
  // referrer differs: with a last name it reads "Gia R", without one the row falls back to
  // "Autofill".
  const invited = ['Romano', null].map((lastName) => ({
    seatByReferrerSeatId: { usersBySeatOwnerIdList: [{ firstName: 'Gia', lastName }] },
    usersBySeatOwnerIdList: [],
  }));
  const titles = mapNetworkSeats(invited as unknown as NetworkSeat[]).map(
    (seat) => networkFigure('referrerName', seat).title,
  );
  expect(titles).toEqual(['Gia R', 'Autofill']);
});

test('a bonus tells its end: whole words ahead, the day everywhere afterwards', () => {
  // The extra 0.01 hour, 36 seconds, covers the time between making the date and reading it; at
  // exactly 5 hours slightly less would remain, and whole hours could say 4.
  const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
  expect(expiryText(inHours(5.01), false)).toBe('Expires in 5 hours');
  // At 02:00 UTC on March 8 it is still March 7 in American time zones, so the expected day holds
  // only if it is not taken from the local clock.
  expect(expiryText('2024-03-08T02:00:00Z', true)).toBe('Expired on March 8, 2024');
  expect([expiresSoon(inHours(71.9)), expiresSoon(inHours(73))]).toEqual([true, false]);
});

describe('a member whom nobody invited', () => {
  // Clears the field first, or a second code would be pasted behind the refused one.
  const enter = async (code: string) => {
    await user.clear(screen.getByLabelText('Enter a refer code:'));
    await user.paste(screen.getByLabelText('Enter a refer code:'), code);
    await user.press(button('Submit refer code'));
  };

  async function openReferredBy() {
    // Ada's code is fetched first because fetching it signs her in; hana's sign-in has to be the
    // later one.
    const code = await codeOf('ada');
    await openAs('hana', 'Network');
    await user.press(screen.getByRole('button', { name: 'Referred by' }));
    await screen.findByLabelText('Enter a refer code:');
    return code;
  }

  test('joins a network by its code, after a wrong one', async () => {
    const code = await openReferredBy();
    await enter('NOSUCHCODE');
    await waitFor(() => expect(dialog).toHaveBeenCalledTimes(1));
    expect(dialog.mock.lastCall?.[0]).toBe('Referral Code Not Found');
    await enter(code);
    await screen.findByText('You were referred by:');
    expect(await screen.findByText('Ada M')).toBeOnTheScreen();
    // Still one: the refused code brought the dialog, and the accepted one added none.
    expect(dialog).toHaveBeenCalledTimes(1);
  });

  test('is not asked for a code again while answers are behind', async () => {
    const code = await openReferredBy();
    await sandbox.settings({ readsBehindMs: 60_000 });
    await enter(code);
    await screen.findByText('You were referred by:');
    // Counts only requests that have a status, which means answered ones; a request still on its
    // way is left out.
    const answers = async () =>
      (await sandbox.requests('getSeatsByAccount')).filter(({ status }) => status).length;
    // Opening either network page asks for the seats again. The loop waits for that answer to
    // arrive and lets React settle before it reads the store, since an outdated answer could
    // otherwise turn the view back after the check. Home is not waited for.
    for (const route of ['MyNetwork', 'Home', 'Network']) {
      const before = await answers();
      await open(route);
      if (route !== 'Home') await waitFor(async () => expect(await answers()).toBeGreaterThan(before));
      await act(async () => {});
      expect(store.getState().network.referredView).toBe('details');
    }
    expect(screen.queryByLabelText('Enter a refer code:')).toBeNull();
  });

  test('sees the same when the answer is lost', async () => {
    const code = await openReferredBy();
    // The move takes place on the server but its answer fails, so the member must end on the same
    // page as after a plain success, with neither dialog nor alert.
    await sandbox.fault({ on: 'moveSeatByReferralCode', happened: true });
    await enter(code);
    await screen.findByText('You were referred by:');
    expect(dialog).not.toHaveBeenCalled();
    expect(shownAlert()).toBeFalsy();
  });
});

describe('an invitation', () => {
  test('carries the code and the link of the seat that the member acts as', async () => {
    await openAs('ada', 'Invite');
    // The share sheet is set to cancel, so nothing leaves the app, yet the call is recorded with
    // its text. The button stops being busy once sharing is over, and only then is the last call
    // read.
    const shared = async () => {
      standIns.next('share', 'cancel');
      await user.press(button('Share my link'));
      await waitFor(() => expect(button('Share my link')).not.toBeBusy());
      return standIns.calls('share').at(-1)?.args[0] as { text: string };
    };
    const first = selectedLink();
    const { text } = await shared();
    expect(text).toContain(`enter refer code ${first?.referralCode} to`);
    expect(text).toContain(`\n\nClick here`);
    expect(text).toContain(first?.referralUrl);

    await open('SeatSelector');
    await user.press(screen.getByRole('radio', { name: 'Seat 2' }));
    expect(history().at(-1)).toBe('Invite');
    const second = selectedLink();
    expect(second?.referralCode).not.toBe(first?.referralCode);
    expect((await shared()).text).toContain(second?.referralUrl);
  });

  test('carries a new code at once; one that is taken changes nothing', async () => {
    // Ben's code is certain to be taken, and it has to be read before ada signs in.
    const taken = await codeOf('ben');
    await openAs('ada', 'Invite');
    const code = () => screen.getByLabelText('New refer code');
    await open('EditReferCode');
    await user.paste(code(), taken);
    await user.press(button('Update'));
    // The refusal empties the field, which is why the next code can be pasted without clearing.
    await waitFor(() => expect(code()).toHaveDisplayValue(''));
    expect(shownAlert()?.message).toBeTruthy();

    await user.paste(code(), 'BEST_ADA');
    // The code is created although the answer fails, and the page must still report it as updated.
    await sandbox.fault({ on: 'createCustomReferralCode', happened: true });
    await user.press(button('Update'));
    await waitFor(() => expect(history().at(-1)).toBe('Invite'));
    await screen.findByText('BEST_ADA');
    expect(shownAlert()?.title).toBe('Updated');
  });

  test('shows a new code at once while answers are behind', async () => {
    await openAs('ada', 'Invite');
    // Reads now lag by a minute, so the new code can reach the page only from the change itself
    // and not from a fresh read.
    await sandbox.settings({ readsBehindMs: 60_000 });
    await open('EditReferCode');
    await user.paste(screen.getByLabelText('New refer code'), 'SOON_ADA');
    await user.press(button('Update'));
    await waitFor(() => expect(history().at(-1)).toBe('Invite'));
    await screen.findByText('SOON_ADA');
  });

  test('carries the code that another phone has made meanwhile', async () => {
    // The old code is in the store by now, so the new one can appear only if Invite reads the
    // seats again on opening.
    await openAs('ada', 'Home');
    await changeCodeElsewhere('ELSEWHERE');
    await open('Invite');
    await screen.findByText('ELSEWHERE');
    expect(selectedLink()?.referralUrl).toContain('ELSEWHERE');
  });

  test('never carries the old code again, whatever an answer from before the new one says', async () => {
    await openAs('ada', 'Invite');
    const old = selectedLink()?.referralCode ?? '';
    await open('EditReferCode');
    await user.paste(screen.getByLabelText('New refer code'), 'NEW_ADA');
    await user.press(button('Update'));
    await screen.findByText('NEW_ADA');
    // Setting the old code again makes the next read look like an answer from before the change.
    await changeCodeElsewhere(old);
    await act(getAndUpdateSeatsToRedux);
    // No link at all is expected here, rather than the old one; the code returns once a read
    // agrees with it.
    expect(selectReferralLink(store.getState())).toBeUndefined();
    await changeCodeElsewhere('NEW_ADA');
    await act(getAndUpdateSeatsToRedux);
    expect(await screen.findByText('NEW_ADA')).toBeOnTheScreen();
  });

  test('leaves the page of its code ready for another one, whoever was elsewhere meanwhile', async () => {
    await openAs('ada', 'EditReferCode');
    await sandbox.fault({ on: 'createCustomReferralCode', held: true });
    await user.paste(screen.getByLabelText('New refer code'), 'NEXT_ADA');
    await user.press(button('Update'));
    await sandbox.heldRequest();
    // Leaves the form while its request is held, so the answer arrives with another page on top;
    // the form must still empty itself and stop being busy.
    await open('Invite');
    await sandbox.release();
    await screen.findByText('NEXT_ADA');
    await act(() => container.goBack());
    expect(screen.getByLabelText('New refer code')).toHaveDisplayValue('');
    expect(button('Update')).not.toBeBusy();
  });

  test('a pasted code is cleaned as a whole', () => {
    // Small letters are dropped and not raised to capitals: of "Ab c-DÉ_1 9" only A, D, the
    // underscore, 1 and 9 remain, in their order.
    expect(cleanReferCode('Ab c-DÉ_1 9')).toBe('AD_19');
  });
});
