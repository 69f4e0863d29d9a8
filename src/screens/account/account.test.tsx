/*
 * Runs the account pages against the sandbox server: the birth date format, the details form, the
 * settings with account deletion, and the switch between accounts. Most tests sign in through
 * openAs, act as a member would, and then compare the screen with the route history, the store and
 * the requests received. Faults are set up just before the step they are meant for; a held one
 * keeps an answer back until release, which lets a test look at the state in between.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { logoutFinished } from '@/hooks/session/logout';
import { setToken } from '@/hooks/session/openSession';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import {
  Blank,
  button,
  freeButton,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
  withoutScreens,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { seedId } from '../../../sandbox/world/ids';
import { EmailVerification } from '../signIn/EmailVerification';
import { AccountDeletionConfirmed } from './AccountDeletionConfirmed';
import { AccountInfo } from './AccountInfo';
import { AccountSelector } from './AccountSelector';
import { AccountSettings } from './AccountSettings';
import { formatISODate } from './formatISODate';

const sandbox = sandboxForApp();
const user = userEvent.setup();

/**
 * Pages mapped to Blank matter only as destinations: the tests look for their names in history()
 * and never at their content.
 */
const routes = {
  Home: Blank,
  AccountInfo,
  AccountSettings,
  AccountDeletionConfirmed,
  AccountSelector,
  HomePageLoadingAnimation: Blank,
  UpdateDateOfBirth: Blank,
  SelectAddress: Blank,
  Network: Blank,
  Entry: Blank,
  EmailVerification,
};

/**
 * The order counts. The tokens must be set before the member can be loaded, and the member is in
 * the store before the first page renders. The store is shared by all tests of the file, so an
 * alert left by an earlier one is hidden first; otherwise shownAlert() could find the wrong one.
 */
async function openAs(name: string, route: string) {
  withoutScreens();
  const { accessToken, refreshToken } = await sandbox.signIn(`${name}@zelto.test`);
  await setToken(accessToken, refreshToken);
  await getAndUpdateUserToRedux();
  hideAlert();
  await renderRoutes(routes);
  await open(route);
}

afterEach(async () => {
  // Takes the spies off system.dialog, so that an answer prepared in one test does not answer the
  // dialog of the next.
  jest.restoreAllMocks();
  await leaveApp();
});

afterAll(withoutScreens);

// The second date shows the reading in UTC: 23:30 on May 17 at five hours behind UTC is 04:30 on
// May 18, hence 05/18/90. A missing date and a text that is no date both give the dashes.
test.each([
  ['1990-05-17', '05/17/90'],
  ['1990-05-17T23:30:00-05:00', '05/18/90'],
  [undefined, '- / - / -'],
  ['soon', '- / - / -'],
])('the birth date %s reads %s', (date, text) => {
  expect(formatISODate(date)).toBe(text);
});

describe('account information', () => {
  const email = () => screen.getByLabelText('Email');
  // Pastes instead of typing, so the field goes from empty to the whole address in one change.
  // Typed letter by letter, it would pass through many unfinished addresses, each with its own
  // validation.
  const retype = async (address: string) => {
    await user.clear(email());
    await user.paste(email(), address);
  };
  const save = () => button('Save');
  // The save button is busy while the page loads or saves, so this waits for either to end.
  const loaded = () => waitFor(() => expect(save()).not.toBeBusy());

  test('a legal name that is missing keeps nobody from changing the e-mail address', async () => {
    await sandbox.changeMember('ada@zelto.test', { lastName: null });
    await openAs('ada', 'AccountInfo');
    await screen.findByLabelText('Legal Last Name');
    await user.clear(screen.getByLabelText('Email'));
    await user.type(screen.getByLabelText('Email'), 'ada.m@zelto.test');
    await user.press(await freeButton('Save'));
    await waitFor(() => expect(store.getState().user.user.emailAddress).toBe('ada.m@zelto.test'));
  });

  test('the page follows what was changed on another phone', async () => {
    await openAs('ada', 'Home');
    // Changed after openAs has loaded the member, so the store still holds the old address and
    // only a load by the page itself can bring the new one.
    await sandbox.changeMember('ada@zelto.test', { emailAddress: 'adele@zelto.test' });
    await open('AccountInfo');
    await waitFor(() => expect(screen.getByLabelText('Email')).toHaveDisplayValue('adele@zelto.test'));
    expect(save()).toBeDisabled();
  });

  test('a late answer about an earlier address says nothing about the one that stands there now', async () => {
    await openAs('ada', 'AccountInfo');
    await loaded();
    await sandbox.fault({ on: '/api/v2/check-existence/email', held: true });
    await retype('ben@zelto.test');
    expect(save()).toBeDisabled();
    // Waits until the check for the first address has really reached the server; only then is
    // there an answer that can come late.
    await sandbox.heldRequest();

    // The second check is held as well. Once the first is released, its answer (taken) arrives
    // while the second is still open, so the button must stay locked and the message must not
    // appear. Only the second release may unlock it.
    await sandbox.fault({ on: '/api/v2/check-existence/email', held: true });
    await retype('ada.new@zelto.test');
    await sandbox.release();
    await sandbox.heldRequest();
    expect(save()).toBeDisabled();
    expect(screen.queryByText('Email is taken')).toBeNull();

    await act(() => sandbox.release());
    await waitFor(() => expect(save()).toBeEnabled());
  });

  test('a taken address cannot be saved; a new one is, and has to be verified', async () => {
    await openAs('ada', 'AccountInfo');
    await loaded();
    await retype('ben@zelto.test');
    expect(await screen.findByText('Email is taken')).toBeOnTheScreen();
    expect(save()).toBeDisabled();

    await retype('nobody');
    expect(screen.getByText('Not an email address')).toBeOnTheScreen();
    expect(save()).toBeDisabled();

    // The blanks on both sides are deliberate: the address counts as valid, and the request
    // further down carries it without them.
    await retype(' ada.new@zelto.test ');
    await waitFor(() => expect(save()).toBeEnabled());
    await user.press(save());
    expect(await screen.findByRole('button', { name: 'Verify' })).toBeOnTheScreen();
    await loaded();
    // What stands in the field is now what is saved, so there is nothing left to save.
    expect(save()).toBeDisabled();
    const [{ body } = {}] = await sandbox.requests('updateUserDetails');
    const { input } = (body as { variables: { input: object } }).variables;
    expect(input).toMatchObject({ emailAddress: 'ada.new@zelto.test' });
    // Only what was changed is sent; the untouched first name is not part of the request.
    expect(input).not.toHaveProperty('firstName');

    await user.press(screen.getByRole('button', { name: 'Verify' }));
    const field = await screen.findByLabelText('Code of 6 digits');
    await user.type(field, (await sandbox.lastCode('ada.new@zelto.test')) ?? '');
    await user.press(screen.getByRole('button', { name: 'Submit' }));
    await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
    // One step back leads to Home, which shows that the verification page did not stay in the
    // history below.
    await goBack();
    expect(history()).toEqual(['Home']);
  });

  test('a check that fails does not stand in the way, and a refused change stays in its field', async () => {
    await openAs('ada', 'AccountInfo');
    await loaded();
    // The failed check counts as not taken, so an address that belongs to another member can be
    // submitted. The server then refuses it by itself, which is why the save needs no fault of its
    // own.
    await sandbox.fault({ on: '/api/v2/check-existence/email', status: 400 });
    await retype('ben@zelto.test');
    await waitFor(() => expect(save()).toBeEnabled());
    await user.press(save());
    await waitFor(() => expect(shownAlert()).not.toBeNull());
    await loaded();
    // The field keeps the refused text for correction, while the store keeps the address that is
    // in force.
    expect(email().props.value).toBe('ben@zelto.test');
    expect(store.getState().user.user.emailAddress).toBe('ada@zelto.test');
  });

  test('what is still missing can be given, what is there is locked', async () => {
    const home = { addressId: seedId('home'), type: 'LEGAL', streetAddressLine1: '12 Harbor St' } as const;
    const place = { streetAddressLine2: null, city: 'Oakland', state: 'CA', postalCode: '94607' };
    const addresses = [{ ...home, ...place, country: 'United States' }];
    // One member with both cases: first name and birthday are missing and can be given, last name
    // and legal address are there and locked.
    await sandbox.changeMember('ada@zelto.test', { firstName: null, dateOfBirth: null, addresses });
    await openAs('ada', 'AccountInfo');
    await loaded();
    const name = screen.getByLabelText('Legal First Name');
    // The hyphen is what is refused here; the same name with a blank is accepted below.
    await user.type(name, 'Anne-Marie');
    expect(screen.getByText('Please only enter alphabetic characters')).toBeOnTheScreen();
    expect(save()).toBeDisabled();
    await user.clear(name);
    await user.type(name, 'Anne Marie');
    await user.press(save());
    await waitFor(() => expect(store.getState().user.user.firstName).toBe('Anne Marie'));
    await loaded();

    expect(screen.queryByLabelText('Legal Last Name')).toBeNull();
    // Pressing an address that is already there leads nowhere, whereas the dashes of the missing
    // birthday open the page that asks for it.
    await user.press(screen.getByText('12 Harbor St'));
    expect(history().at(-1)).toBe('AccountInfo');
    await user.press(screen.getByText('- / - / -'));
    expect(history().at(-1)).toBe('UpdateDateOfBirth');
  });
});

describe('account settings', () => {
  // Answers the dialog at once by pressing the button with the given label. A label that the
  // dialog does not have presses nothing, so the labels here must match those on the page. Calling
  // it again replaces the earlier answer.
  const answerDialog = (choice: string) =>
    jest.spyOn(system, 'dialog').mockImplementation((_title, _message, buttons) => {
      buttons?.find(({ text }) => text === choice)?.onPress?.();
    });

  test('an account is deleted only when the member means it and the server took the request', async () => {
    await openAs('ada', 'AccountSettings');
    const requests = () => sandbox.requests('/api/v2/user/account/delete');
    answerDialog('Cancel');
    await user.press(button('Delete account'));
    // Cancelling must not send anything, not even a request that is later taken back.
    expect(await requests()).toEqual([]);

    answerDialog('Delete');
    await sandbox.fault({ on: '/api/v2/user/account/delete', status: 400 });
    await user.press(button('Delete account'));
    await waitFor(() =>
      expect(shownAlert()?.message).toBe('Unable to delete your account. Please try again.'),
    );

    // The first request is in force, and the next one learns of it.
    await sandbox.fault({ on: '/api/v2/user/account/delete', happened: true });
    await user.press(await freeButton('Delete account'));
    await waitFor(() => expect(shownAlert()?.message).toMatch('No answer has reached us.'));
    await user.press(await freeButton('Delete account'));
    expect(await screen.findByText(/an email at ada@zelto.test confirming/)).toBeOnTheScreen();
    // The member is still in the store while the confirmation is shown; the data goes only with
    // the logout that follows on leaving.
    expect(store.getState().user.user.userId).not.toBeNull();

    // There is no way back into an account that is being deleted.
    await goBack();
    await waitFor(() => expect(history()).toEqual(['Entry']));
    // The Entry page can appear before the logout has run to its end, so the store is checked only
    // after this wait.
    await act(logoutFinished);
    expect(store.getState().user.user.userId).toBeNull();
  });

  test('who has a business is told before that all accounts go', async () => {
    await openAs('gia', 'AccountSettings');
    // The mock presses no button, so nothing is deleted; the test only reads the message, the
    // second argument of the dialog.
    const dialog = jest.spyOn(system, 'dialog').mockImplementation();
    await user.press(button('Delete account'));
    expect(dialog.mock.calls[0]?.[1]).toMatch(
      /^This deletes all your accounts.*:\nGia Romano\nNorth Bay Bakery\n/,
    );
  });

  test('the offer to allow notifications follows what the phone says', async () => {
    await openAs('ada', 'AccountSettings');
    // Only denied and blocked bring the offer; null brings none either. The page stays open
    // through all six, so this also shows that it reacts to each change. Results are compared as
    // one list, where the position tells which status went wrong.
    const states = ['denied', 'blocked', 'granted', 'limited', 'unavailable', null] as const;
    const offered = [];
    for (const status of states) {
      await act(() => store.dispatch({ type: 'SET_PUSH_PERMISSION', status }));
      offered.push(!!screen.queryByText('Push Notifications Disabled'));
    }
    expect(offered).toEqual([true, true, false, false, false, false]);
  });
});

describe('switching accounts', () => {
  const path = '/api/v2/user/change-context';
  const row = (type: string) => screen.getByRole('radio', { name: new RegExp(`${type} Account`) });
  const chosen = () => store.getState().selectedAccount.selectedAccountId;

  test('a failed switch goes back to the account in use, and can be tried again', async () => {
    await openAs('gia', 'AccountSelector');
    expect(await screen.findByRole('button', { name: 'Add refer code' })).toBeOnTheScreen();
    const personal = chosen();
    // Held and failing at once: while the answer is kept back the chosen row is already checked
    // and busy, and after the release the 400 has to undo that.
    await act(() => sandbox.fault({ on: path, held: true, status: 400 }));
    await user.press(row('Business'));
    expect(row('Business')).toBeBusy();
    expect(row('Business')).toBeChecked();
    await sandbox.heldRequest();
    // Another choice would race with this one.
    await user.press(row('Personal'));
    await act(() => sandbox.release());
    await waitFor(() => expect(row('Business')).not.toBeBusy());
    expect(shownAlert()?.title).toBe('We couldn’t switch accounts.');
    expect(row('Personal')).toBeChecked();
    expect(chosen()).toBe(personal);
    // The press on the other row during the switch sent nothing; a second request would make this
    // 2.
    expect(await sandbox.requests(path)).toHaveLength(1);

    // The fault was used up by the first attempt, so this one goes through. The history then holds
    // a single route, with no way back to the page of the previous account.
    await user.press(row('Business'));
    await waitFor(() => expect(history()).toEqual(['HomePageLoadingAnimation']));
    await waitFor(() => expect(chosen()).not.toBe(personal));
  });

  test('whoever leaves the page stays in their account, however late the answer comes', async () => {
    await openAs('gia', 'AccountSelector');
    const personal = chosen();
    await act(() => sandbox.fault({ on: path, held: true }));
    await user.press(row('Business'));
    await sandbox.heldRequest();
    // Leaves while the switch is still open. The answer released next is a success, and still must
    // not change the selected account.
    await goBack();
    await act(() => sandbox.release());

    await open('AccountSelector');
    expect(row('Business')).not.toBeBusy();
    expect(chosen()).toBe(personal);
    await user.press(row('Business'));
    await waitFor(() => expect(history()).toEqual(['HomePageLoadingAnimation']));
  });

  test('a business that has just been approved is there', async () => {
    await openAs('gia', 'Home');
    const { user: member } = store.getState().user;
    // Empties the lists in the store as if the member had been loaded before the approval. The
    // server knows the business, so its row can appear only if the page asks again.
    const selectableAccounts = { customerAccounts: [], businessAccounts: [] };
    await act(() => store.dispatch({ type: 'SET_USER', user: { ...member, selectableAccounts } }));
    await open('AccountSelector');
    expect(await screen.findByRole('radio', { name: /Business Account/ })).toBeOnTheScreen();
  });
});
