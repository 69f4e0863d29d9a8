import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { loadWallet } from '@/hooks/funding/loadWallet';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { Blank, container, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { AddNewFundingSource } from '../funding/AddNewFundingSource';
import { FailedAccountScreen } from '../verification/FailedAccountScreen';
import { TransferLanding } from './TransferLanding';
import { estimatedCompletion } from './transferDates';
import { depositLimitTexts } from './transferLimits';
import { WithdrawLanding } from './WithdrawLanding';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'ada@zelto.test';
const press = (text: string | RegExp) => user.press(screen.getByText(text));

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-04T12:00', 'Sat 7'],
  ['2026-03-05T23:30', 'Tue 10'],
  ['2026-03-08T12:00', 'Thu 12'],
])('a transfer of %s should be there on %s', (now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(estimatedCompletion().format('ddd D')).toBe(expected);
});

test.each([
  [[{ limitType: 'DAILY', limitAmount: 500 }], 32.84, '$0.00/ Transfer', '$467.16 / Day'],
  [[{ limitType: 'MAXIMUM_SINGLE', limitAmount: 250 }], 10, '$250.00/ Transfer', '--'],
  [[{ limitType: 'DAILY', limitAmount: 5 }], 8, '$0.00/ Transfer', '$0.00 / Day'],
  [{}, undefined, '$0.00/ Transfer', '--'],
])('limits %j with %s deposited today', (limits, today, perTransfer, perDay) => {
  expect(depositLimitTexts(limits, today)).toEqual({ perTransfer, perDay });
});

test.each([
  [{ trustStatus: 'REVIEW' }, 'ReviewAndVerifications', 'ReviewAndVerifications'],
  [{ kycStatus: 'NOT_REQUIRED' }, 'VerifyCIPEntry', 'WithdrawLanding'],
  [{ kycStatus: 'PASS' }, 'CashDepositAmountEntry', 'WithdrawLanding'],
] as const)('a member with %j deposits by %s and withdraws by %s', async (member, deposit, withdraw) => {
  await sandbox.changeMember(login, member);
  await sandbox.give(login, { cashBalanceSettings: { acceptedTermsAndConditions: true } });
  await signInOnPhone(sandbox, 'ada');
  const [first, second] = [deposit, withdraw].map((name) => ({ [name]: Blank }));
  await renderRoutes({ Home: Blank, TransferLanding, ...first, ...second });
  await open('TransferLanding');
  await waitFor(() =>
    expect(store.getState().userCashBalanceSettings.settings?.acceptedTermsAndConditions).toBe(true),
  );
  await screen.findByText('See all');
  await press('Deposit to Zelto');
  expect(history().at(-1)).toBe(deposit);
  await open('TransferLanding');
  await press('Withdraw from Zelto');
  expect(history().at(-1)).toBe(withdraw);
});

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
  await renderRoutes({ FailedAccountScreen, WithdrawLanding });
  await user.press(await screen.findByText('Transfer your balance'));
  await user.press(await screen.findByText(/Joint/));
  await screen.findByText('$75.00 to be transferred to:');
  expect(screen.getByText('Joint... ****1002')).toBeOnTheScreen();
  expect(screen.queryByText('Transfer your balance')).toBeNull();

  await press('Edit');
  await press(/Everyday/);
  await screen.findByText('Everyday... ****1001');
  expect(history().at(-1)).toBe('FailedAccountScreen');
});

test('the offers follow what the member may add, and lead on with what they are wanted for', async () => {
  await signInOnPhone(sandbox, 'ada');
  await loadWallet();
  await renderRoutes({ Home: Blank, AddNewFundingSource, CardNumber: Blank });
  const kinds = ['bank account', 'Debit / Credit Card', 'paypal', 'venmo', 'apple pay', 'google pay'];
  const offered = () => kinds.filter((kind) => screen.queryByText(kind));

  standIns.set('os', 'ios');
  await open('AddNewFundingSource', { transactionType: 'WITHDRAW', isNativeVisible: false });
  expect(offered()).toEqual(['bank account', 'Debit / Credit Card', 'paypal', 'venmo']);
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT' });
  expect(offered()).toEqual(['bank account', 'Debit / Credit Card', 'paypal', 'apple pay']);
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT', isBackupPayment: true });
  expect(offered()).toEqual(['Debit / Credit Card']);
  await press('Debit / Credit Card');
  expect(container.getCurrentRoute()?.params).toMatchObject({
    transactionType: 'DEPOSIT',
    isBackupPayment: true,
  });
});
