/*
 * Runs the pause hook against a sandboxed account whose trust status turns from FAIL to PASS while
 * a transfer is under way, and compares the navigation history afterwards. Both tests start from
 * beginTransfer and switch the account with goOn; they differ in whether the withdrawal has been
 * sent by then.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { WithdrawLanding } from '@/screens/transfers/WithdrawLanding';
import { FailedAccountScreen } from '@/screens/verification/FailedAccountScreen';
import { Blank, drawerWith, goBack, history, renderRoutes } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { renderAppHook } from '../../sandbox/renderAppHook';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import { usePausedAccount } from './usePausedAccount';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';

async function beginTransfer() {
  await sandbox.changeMember(login, { trustStatus: 'FAIL' });
  await sandbox.give(login, { cash: 75, bankAccounts: [{ dollars: 5, accountName: 'Joint' }] });
  await signInOnPhone(sandbox, 'ada');
  // The hook compares each status with the one it saw last, so it has to be mounted before goOn
  // changes it.
  await renderAppHook(usePausedAccount);
  const TransferAmountEntry = Blank;
  const DrawerNav = drawerWith({ HomePage: Blank });
  await renderRoutes({ FailedAccountScreen, WithdrawLanding, TransferAmountEntry, DrawerNav });
  await userEvent.press(await screen.findByText('Transfer your balance'));
  await screen.findByText('Transfer $75.00 to:');
}

async function goOn() {
  // The sandbox changes first, since the store learns of PASS through the reload that follows.
  await sandbox.changeMember(login, { trustStatus: 'PASS' });
  await act(getAndUpdateUserToRedux);
}

test('an account that goes on while its money is sent home keeps that page, with home beneath it', async () => {
  await beginTransfer();
  await goOn();
  // It is a withdrawal like any other now, with an amount and a PIN.
  await userEvent.press(await screen.findByText(/Joint/));
  await waitFor(() => expect(history()).toEqual(['HomePage', 'WithdrawLanding', 'TransferAmountEntry']));
  await goBack();
  await goBack();
  expect(history()).toEqual(['HomePage']);
});

test('an account that goes on before its transfer is answered comes home with that', async () => {
  await beginTransfer();
  await sandbox.fault({ on: 'withdrawMoney', late: true });
  await userEvent.press(await screen.findByText(/Joint/));
  // Waits until the withdrawal is held, so that goOn falls between the request and its answer.
  await act(sandbox.heldRequest);
  await goOn();
  await act(sandbox.release);
  await waitFor(() => expect(history()).toEqual(['HomePage']));
});
