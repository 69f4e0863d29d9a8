/*
 * Holds the transfer screens to their rules, from single figures to whole journeys. The date and
 * limit cases call their functions directly. The others prepare a member in the sandbox, sign in,
 * mount TransferLanding among blank pages, and then read the route or the text on screen. Sandbox
 * data must be in place before the step that loads it, so the order of calls in a test matters.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getUserCashBalanceSettings } from '@/hooks/transfers/useUserCashBalanceSettings';
import { store } from '@/store/store';
import { Blank, container, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { TransferLanding } from './TransferLanding';
import { estimatedCompletion } from './transferDates';
import { depositLimitTexts } from './transferLimits';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'ada@zelto.test';
/**
 * getByText throws if the text is not there yet or stands there twice, so the page must have
 * loaded before this is called.
 */
const press = (text: string | RegExp) => user.press(screen.getByText(text));

const ends = {
  ReviewAndVerifications: Blank,
  VerifyCIPEntry: Blank,
  CashDepositAmountEntry: Blank,
  WithdrawLanding: Blank,
};
const doors = { CashDepositAmountEntry: 'approvedAndProven', WithdrawLanding: 'approvedOrPaused' } as const;

// The date cases switch to fake timers, which must not leak into the tests that wait for the
// sandbox.
afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-04T12:00', 'Sat 7'],
  ['2026-03-05T23:30', 'Tue 10'],
  ['2026-03-08T12:00', 'Thu 12'],
])('a transfer of %s should be there on %s', (now, expected) => {
  // A time without an offset is read as local, so the weekday is the same in every zone. Wednesday
  // the 4th takes 3 days and gives Sat 7; Thursday the 5th takes 5 and gives Tue 10, even from
  // 23:30.
  jest.useFakeTimers({ now: new Date(now) });
  expect(estimatedCompletion().format('ddd D')).toBe(expected);
});

test.each([
  [[{ limitType: 'DAILY', limitAmount: 500 }], 32.84, '$0.00/ Transfer', '$467.16 / Day'],
  [[{ limitType: 'MAXIMUM_SINGLE', limitAmount: 250 }], 10, '$250.00/ Transfer', '--'],
  [[{ limitType: 'DAILY', limitAmount: 5 }], 8, '$0.00/ Transfer', '$0.00 / Day'],
  [{}, undefined, '$0.00/ Transfer', '--'],
])('limits %j with %s deposited today', (limits, today, perTransfer, perDay) => {
  // 500 less 32.84 leaves 467.16, while 5 less 8 is held at zero. An answer that is no array
  // counts as an empty list: the single limit falls to $0.00, and the daily one stays unknown.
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
  await renderRoutes({ Home: Blank, TransferLanding, ...ends }, {}, doors);
  await open('TransferLanding');
  // The deposit depends on accepted terms, so the press has to wait until the store holds them.
  await waitFor(() =>
    expect(store.getState().userCashBalanceSettings.settings?.acceptedTermsAndConditions).toBe(true),
  );
  await screen.findByText('See all');
  await press('Deposit to Zelto');
  await waitFor(() => expect(history().at(-1)).toBe(deposit));
  await open('TransferLanding');
  await press('Withdraw from Zelto');
  await waitFor(() => expect(history().at(-1)).toBe(withdraw));
});

test('whoever was approved and has proven who they are since the app loaded deposits and withdraws at the first press', async () => {
  await sandbox.changeMember(login, { trustStatus: 'REVIEW', kycStatus: 'NOT_REQUIRED' });
  await signInOnPhone(sandbox, 'ada');
  const { user: before } = store.getState().user;
  await sandbox.changeMember(login, { trustStatus: 'PASS', kycStatus: 'PASS' });
  await renderRoutes({ Home: Blank, TransferLanding, ...ends }, {}, doors);
  for (const [hasAccepted, row, page] of [
    [true, 'Withdraw from Zelto', 'WithdrawLanding'],
    [true, 'Deposit to Zelto', 'CashDepositAmountEntry'],
    [false, 'Deposit to Zelto', 'TransferLanding'],
  ] as const) {
    await sandbox.give(login, { cashBalanceSettings: { acceptedTermsAndConditions: hasAccepted } });
    await open('TransferLanding');
    await act(getUserCashBalanceSettings);
    // Puts the outdated REVIEW member back last, just before the press, so that every round has to
    // learn of the approval anew.
    await act(() => store.dispatch({ type: 'SET_USER', user: before }));
    await press(row);
    await waitFor(() => expect(store.getState().user.user.trustStatus).toBe('PASS'));
    await waitFor(() => expect(history().at(-1)).toBe(page));
  }
  // In the last round the route was TransferLanding already, so it is this button that proves the
  // agreement came up.
  await screen.findByRole('button', { name: 'I have read and accept' });
});

test('a notification opens the transfers without figures, and they find the limits themselves', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, TransferLanding });
  await open('TransferLanding');
  expect(screen.queryByText('$0.00/ Transfer')).toBeNull();
  // The pattern wants a first digit from 1 to 9, so neither $0.00 nor the dashes of an unknown
  // limit will pass.
  expect(await screen.findByText(/^\$[1-9].*\/ Transfer$/)).toBeOnTheScreen();
  expect(screen.getByText(/^\$[1-9].* \/ Day$/)).toBeOnTheScreen();
});

test('the latest payouts show their whole amounts, whatever balances they came from', async () => {
  await sandbox.give(login, { past: { payouts: 4 }, deposits: [] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, TransferLanding });
  await open('TransferLanding');
  await waitFor(() => expect(screen.getAllByText('-$15.30')).toHaveLength(3));
});

test('a part of a deposit opens itself, and not the whole deposit', async () => {
  // One deposit in two parts, 15 and 85. Pressing the second must hand over 85, not the sum of
  // 100.
  await sandbox.give(login, { past: {}, deposits: [[15, 85]] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, TransferLanding, TransactionDetail: Blank });
  await open('TransferLanding');
  await user.press(await screen.findByText('+$85.00'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'TransactionDetail',
    params: { transaction: { earnedAmount: 85 } },
  });
});
