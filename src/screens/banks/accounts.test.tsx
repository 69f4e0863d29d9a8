/*
 * Plays the removal, disabling and adding of payment accounts through the app's own pages and
 * store against a sandbox backend. A test gives the member accounts, signs in, renders the few
 * routes it needs and checks the screen, the store and the history. Answers to dialogs and faults
 * of requests are laid down in advance, so each must stand before the press or the page that meets
 * it.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { LONG_MS } from '@/hooks/generic/useBriefWait';
import { fraudBeacon } from '@/platform/fraudBeacon';
import { standIns } from '@/platform/standIns';
import { MoveMoneyListItemEnable } from '@/screens/bankCards/MoveMoneyListItemEnable';
import { store } from '@/store/store';
import {
  Blank,
  container,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { RemoveAccounts } from './RemoveAccounts';
import { VenmoNaive } from './VenmoNaive';

const sandbox = sandboxForApp();
const user = userEvent.setup();
/**
 * The spy has no implementation of its own, so the calls are recorded and still go through.
 */
const beacon = jest.spyOn(fraudBeacon, 'logRequest');
const login = 'ada@zelto.test';
const removed = '/account/payment-method/remove';

afterEach(leaveApp);

/**
 * The choice is the text of the dialog's button, which is why "Remove " keeps its trailing space.
 */
const answer = (choice: string) => standIns.next('dialog', choice);
/**
 * Reads the store anew at each call, so it can be polled inside `waitFor`.
 */
const banks = () => store.getState().payment.achAccounts;

test('a page that opens before the wallet is there waits for it, and closes with the last account', async () => {
  await sandbox.give(login, {
    bankAccounts: [
      { dollars: 5, lastFour: '1001' },
      { dollars: 5, lastFour: '1002' },
    ],
  });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, RemoveAccounts });
  // Clears what was logged up to here, so that the exact list at the end holds this page's calls
  // alone.
  beacon.mockClear();
  await open('RemoveAccounts');
  await screen.findByText('Account ending - 1002 ');
  // The page has not closed itself while there was no list yet.
  expect(history()).toEqual(['Home', 'RemoveAccounts']);
  // Finds the button by its accessibility label. The digits tell apart two accounts at the same
  // bank.
  const remove = (digits: string) =>
    user.press(screen.getByRole('button', { name: `Remove First Harbor Bank account ending in ${digits}` }));

  answer('Cancel');
  await remove('1001');
  expect(beacon).not.toHaveBeenCalled();

  answer('Remove ');
  await sandbox.fault({ on: 'updateAch', status: 400 });
  await remove('1001');
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t remove the bank account.'));
  // A refused removal leaves both accounts in the store.
  expect(banks()).toHaveLength(2);

  // Of a removal whose answer got lost the wallet tells.
  answer('Remove ');
  await sandbox.fault({ on: 'updateAch', happened: true });
  await remove('1001');
  const isRemoved = () => expect(shownAlert()?.message).toBe('Bank account was successfully removed.');
  await waitFor(isRemoved);
  expect(banks().map(({ lastFour }) => lastFour)).toEqual(['1002']);

  answer('Remove ');
  await remove('1002');
  await waitFor(() => expect(history()).toEqual(['Home']));
  await waitFor(isRemoved);
  // Three calls for four presses: the refused removal, the one whose answer got lost and the last
  // one. The cancelled press logs nothing.
  expect(beacon.mock.calls).toEqual([[removed], [removed], [removed]]);
});

test('a wallet that does not load is no empty one', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, RemoveAccounts });
  // The failed request leaves the page without a list, which must not count as a list of length 0.
  await sandbox.fault({ on: 'getWallet', status: 400 });
  await open('RemoveAccounts');
  await screen.findByText('We could not load this. Please check your connection.');
  expect(history()).toEqual(['Home', 'RemoveAccounts']);
});

test('whoever waits long for the wallet can ask at once', async () => {
  await sandbox.give(login, { bankAccounts: [{ dollars: 5, lastFour: '1001' }] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, RemoveAccounts });
  await sandbox.fault({ on: 'getWallet', held: true });
  // Has to be in place before the page opens, since the timer is set while it waits for the
  // wallet.
  const pause = jest.spyOn(globalThis, 'setTimeout');
  await open('RemoveAccounts');
  await sandbox.heldRequest();
  // Picks the timer by its delay and runs its callback by hand, so the test need not wait that
  // long.
  const [tellLong] = pause.mock.calls.find(([, wait]) => wait === LONG_MS) ?? [];
  pause.mockRestore();
  await act(() => tellLong?.());
  await user.press(screen.getByText('Try again'));
  // The first request is still held at this point, so the account can only have come with the
  // second one.
  await screen.findByText('Account ending - 1001 ');
  await sandbox.release();
});

type RowProps = ComponentProps<typeof MoveMoneyListItemEnable>;

/**
 * Renders nothing until `showRow` has set the params.
 */
const Row = ({ route }: { route: { params?: RowProps } }) =>
  route.params ? <MoveMoneyListItemEnable {...route.params} /> : null;

/**
 * Puts one row on a page of its own. `ACHIntroduction` is there because "Relink" leads to it.
 */
async function showRow(account: RowProps['account'], type?: RowProps['type']) {
  await renderRoutes({ Row, ACHIntroduction: Blank });
  await act(() => container.setParams({ account, type }));
}

// The first two cases are both DISABLED and differ in `loginExpired` alone: an expired login shows
// "Relink" in place of "Disabled".
test.each([
  ['Relink', { bank: { loginExpired: true }, status: 'DISABLED' }],
  ['Disabled', { bank: { loginExpired: false }, status: 'DISABLED' }],
  [undefined, { bank: null, status: 'ENABLED' }],
])('a bank’s row says %s', async (expected, account) => {
  await showRow({ ...account, lastFour: '1001', accountName: 'Everyday' });
  expect(screen.getByText('Account ending ****1001')).toBeOnTheScreen();
  // Looks for both words, so a row that showed the two together would fail as well.
  const shown = ['Relink', 'Disabled'].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(expected ? [expected] : []);
  if (expected !== 'Relink') return;
  await user.press(screen.getByText('Relink'));
  expect(container.getCurrentRoute()?.name).toBe('ACHIntroduction');
});

test('a bank account is disabled and removed from its menu', async () => {
  await sandbox.give(login, { bankAccounts: [{ dollars: 5, lastFour: '1001', accountName: 'Everyday' }] });
  await signInOnPhone(sandbox, 'ada');
  // No page that asks for the wallet is rendered here, so the test loads it itself.
  await loadFundingSources();
  await showRow(banks()[0] ?? {});
  await user.press(screen.getByText('Account ending ****1001'));
  await user.press(screen.getByText('Disable Everyday****1001'));
  await waitFor(() => expect(banks()[0]?.status).toBe('DISABLED'));
  expect(shownAlert()?.message).toBe('Bank account was successfully updated.');

  // Laid down only now, because disabling asks nothing and removing does.
  answer('Yes');
  await user.press(screen.getByText('Account ending ****1001'));
  await user.press(screen.getByText('Remove Everyday****1001'));
  await waitFor(() => expect(banks()).toEqual([]));
});

test('PayPal and Venmo accounts are removed, and Venmo comes back by the phone number', async () => {
  await sandbox.give(login, { paypalAccounts: [{ email: 'ada@pay.test' }] });
  await sandbox.changeMember(login, { venmoLinked: true });
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  const payment = () => store.getState().payment;
  expect(payment()).toMatchObject({ naiveVenmo: true, paypalAccounts: [{ email: 'ada@pay.test' }] });

  answer('Yes');
  // The removal takes effect but its answer is lost, and the member must still be told of success.
  await sandbox.fault({ on: 'deleteBTPayMethod', happened: true });
  await showRow(payment().paypalAccounts[0] ?? {}, 'PAYPAL');
  await user.press(screen.getByText('PayPal account'));
  await user.press(screen.getByText('Remove ada@pay.test'));
  await waitFor(() => expect(payment().paypalAccounts).toEqual([]));
  await waitFor(() => expect(shownAlert()?.message).toBe('Your Paypal account has been removed.'));

  answer('Yes');
  await showRow(payment().venmoAccounts[0] ?? {}, 'VENMO');
  await user.press(screen.getByText('Venmo account'));
  await user.press(screen.getByText('Remove +12135550101'));
  await waitFor(() => expect(payment().naiveVenmo).toBe(false));

  await renderRoutes({ Home: Blank, Venmo: VenmoNaive });
  await open('Venmo');
  await user.press(screen.getByRole('button', { name: 'Add Venmo account' }));
  await waitFor(() => expect(history()).toEqual(['Home']));
  // The number is the member's own. The test has typed none.
  expect(payment().venmoAccounts).toEqual([{ status: 'ACTIVE', phoneNumber: '+12135550101' }]);
});
