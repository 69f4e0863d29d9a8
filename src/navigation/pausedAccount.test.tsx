/*
 * Runs the page of a member whose trust status is FAIL together with the withdrawal page that it
 * opens, against a sandbox that holds, fails or empties chosen requests. Each test first sets the
 * member and their money, then signs in, then renders, so that the phone starts from that state.
 * The offer to transfer must disappear whenever a transfer may already exist, and come back only
 * when the history is known.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { FailedAccountScreen } from '@/screens/verification/FailedAccountScreen';
import { store } from '@/store/store';
import { goBack, history, renderRoutes, shownAlert } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'ada@zelto.test';
const press = (text: string | RegExp) => user.press(screen.getByText(text));

test('a paused account schedules its balance, sees where it goes, and can change that', async () => {
  await sandbox.changeMember(login, { trustStatus: 'FAIL' });
  await sandbox.give(login, {
    cash: 75,
    bankAccounts: [
      { dollars: 5, lastFour: '1001', accountName: 'Everyday' },
      { dollars: 5, lastFour: '1002', accountName: 'Joint' },
    ],
  });
  await signInOnPhone(sandbox, 'ada');
  // Money that may be on its way already is not offered again.
  await sandbox.fault({ on: 'getAccountWithdrawHistory', held: true, status: 400 });
  // The fault is set before this render because the page asks for the withdrawal history as it
  // opens. While that request is held, the text about the balance shows but the offer does not.
  await renderRoutes({ FailedAccountScreen, WithdrawLanding });
  await screen.findByText(/transfer any available cash balance/);
  expect(screen.queryByText('Transfer your balance')).toBeNull();
  // The held request now ends with status 400, which brings up “Try again”; the second request has
  // no fault and brings the offer.
  await sandbox.release();
  // Nor does a failure keep the member from their money until the app starts anew.
  await user.press(await screen.findByText('Try again'));
  await user.press(await screen.findByText('Transfer your balance'));
  await user.press(await screen.findByText(/Joint/));
  await screen.findByText('$75.00 to be transferred to:');
  expect(screen.getByText('****1002')).toBeOnTheScreen();
  expect(screen.queryByText('Transfer your balance')).toBeNull();

  await press('Edit');
  await press(/Everyday/);
  await screen.findByText('****1001');
  expect(history().at(-1)).toBe('FailedAccountScreen');
});

test('a balance that has changed is shown anew, and a transfer that is under way is not offered again', async () => {
  await sandbox.changeMember(login, { trustStatus: 'FAIL' });
  await sandbox.give(login, { cash: 75, bankAccounts: [{ dollars: 5, accountName: 'Joint' }] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ FailedAccountScreen, WithdrawLanding });
  await user.press(await screen.findByText('Transfer your balance'));
  await screen.findByText('Transfer $75.00 to:');
  // Its sheet leads to them.
  await waitFor(() => expect(store.getState().limitsAndStats.loaded).toBe(true));
  // The phone has already shown $75.00, so this change is known to the sandbox alone. The first
  // press on the account finds $80.00, shows that amount with an alert, and leaves the decision to
  // a second press.
  await sandbox.give(login, { cash: 80 });
  await user.press(await screen.findByText(/Joint/));
  await screen.findByText('Transfer $80.00 to:');
  expect(shownAlert()?.title).toBe('Your balance has changed');

  await sandbox.fault({ on: 'withdrawMoney', held: true });
  await user.press(await screen.findByText(/Joint/));
  await sandbox.heldRequest();
  await goBack();
  // Clearing the log here makes the count below cover just what is asked after the member has gone
  // back with the withdrawal still held.
  await sandbox.forgetRequests();
  expect(screen.queryByText('Transfer your balance')).toBeNull();
  // The history may not hold it yet.
  await sandbox.fault({ on: 'getAccountWithdrawHistory', empty: true });
  await sandbox.release();
  await screen.findByText('$80.00 to be transferred to:');
  expect(await sandbox.requests('getAccountWithdrawHistory')).toHaveLength(1);
  expect(screen.queryByText('Transfer your balance')).toBeNull();
});
