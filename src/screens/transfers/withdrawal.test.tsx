import { randomUUID } from 'node:crypto';
import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { tellEarlierOutcomes } from '@/hooks/payments/earlierMovements';
import { usePinAuth } from '@/hooks/security/usePinAuth';
import { sweepBalance } from '@/hooks/transfers/sweepBalance';
import { withdrawMoney } from '@/hooks/transfers/withdrawMoney';
import { loadBalance } from '@/hooks/wallet/useBalance';
import { standIns } from '@/platform/standIns';
import { updatePrimaryPaymentMethod } from '@/store/actions';
import { setBiometryStatus } from '@/store/memberActions';
import { setBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import {
  Blank,
  drawerWith,
  goBack,
  history,
  open,
  renderRoutes,
  shownAlert,
  typeFast,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { AddNewFundingSource } from '../funding/AddNewFundingSource';
import { TransferAmountEntry } from './TransferAmountEntry';
import { TransferConfirmation } from './TransferConfirmation';
import { TransferStatus } from './TransferStatus';
import { WithdrawLanding } from './WithdrawLanding';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'ada@zelto.test';

/**
 * What prepare does comes after sign-in and loading but before the first page is drawn, so the
 * pages start with it. When more holds a Wallet, WithdrawLanding is left out of the top level,
 * because the drawer brings its own, and the wallet is opened first so that it lies beneath in the
 * history.
 */
async function begin(prepare?: () => Promise<void>, more: Parameters<typeof renderRoutes>[0] = {}) {
  await signInOnPhone(sandbox, 'ada');
  // Otherwise the first payment offers face and finger before it goes on.
  standIns.set('sensor', null);
  await loadFundingSources();
  await loadBalance();
  await prepare?.();
  await renderRoutes({
    Home: Blank,
    ...(!more.Wallet && { WithdrawLanding }),
    TransferAmountEntry,
    TransferConfirmation,
    TransferStatus,
    FailedAccountScreen: Blank,
    Wallet: Blank,
    ...more,
  });
  if (more.Wallet) await open('Wallet');
  await open('WithdrawLanding');
}

// A test that calls give again names only what differs: with rewards set to 30 the cash stays 100,
// and the page then offers $130.00. The second PayPal account exists to have its payouts refused.
beforeEach(async () => {
  await sandbox.give(login, {
    cash: 100,
    rewards: 0,
    bankAccounts: [
      { dollars: 5, lastFour: '1001', accountName: 'Everyday Checking' },
      { dollars: 5, lastFour: '1002', accountName: 'Joint Checking' },
    ],
    paypalAccounts: [{ email: 'open@pay.test' }, { email: 'closed@pay.test', refusesPayouts: true }],
  });
});

/**
 * Gives one string for each dialog, its arguments joined by spaces, so one pattern can span title
 * and text. Other system calls yield an empty list, which flatMap drops.
 */
const dialogs = () =>
  standIns.calls('system').flatMap(({ call, args }) => (call === 'dialog' ? [args.join(' ')] : []));
const press = (text: string | RegExp) => user.press(screen.getByText(text));
/**
 * The confirm button may be there before it can be pressed. Tests that press it without the PIN
 * pad in between wait for this first.
 */
const readable = () =>
  waitFor(() => expect(screen.getByRole('button', { name: 'Confirm withdrawal' })).toBeEnabled());
/**
 * Joins each request's input with its idempotency key from the headers, in the order of sending.
 * The key tells whether two requests count as the same withdrawal or as two.
 */
const sent = async () =>
  (await sandbox.requests('withdrawMoney')).map(({ body, headers }) => {
    const { variables } = body as { variables: { input: Record<string, unknown> } };
    return { ...variables.input, key: headers['idempotency-key'] };
  });
/**
 * Looks the id up in the store at the moment of the call, so it is undefined once the app has
 * learned that the account is gone.
 */
const bank = (digits: string) =>
  store.getState().payment.achAccounts.find(({ lastFour }) => lastFour === digits)?.bankAccountId;
/**
 * Loads the balance anew before reading it, so the number is the sandbox's and not one the app
 * kept. The store changes with it, and mounted pages redraw, hence act.
 */
const cash = async () => {
  await act(() => loadBalance());
  return Number(store.getState().wallet.availableCashBalance);
};

/**
 * The line with the limits has to be there before the digits are typed. Ends with the review open,
 * not yet confirmed.
 */
async function enter(amount: string) {
  await waitFor(() => expect(screen.getByText(/^Min/)).toBeOnTheScreen());
  await typeFast(amount);
  await press('Review');
}

/**
 * For a confirmation that asks for the PIN. Where an earlier PIN still counts or a biometric
 * session runs, no pad comes up and this would wait in vain, so those tests press the button
 * themselves.
 */
async function confirm() {
  await press('Confirm withdrawal');
  await screen.findByLabelText('0 of 4 digits entered');
  await typeFast('1234');
}

/** The money has moved, which the app can neither hear nor look up; the member is at the review again. */
async function leaveAfterLostAnswer() {
  // Both faults are needed: the first lets the withdrawal happen but loses its answer, the second
  // makes the look-up of recent movements fail too. With only the first, the app could still find
  // out that the money had left.
  await sandbox.fault({ on: 'withdrawMoney', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await confirm();
  // An empty pad after four typed digits means that the attempt has ended without a result. Going
  // back earlier would leave while the request was still running.
  await screen.findByLabelText('0 of 4 digits entered');
  await goBack();
}

test('the money goes where the page says, also when the destination was changed on the way', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  // The label can match more than once, so the last match is taken. getAllByLabelText throws when
  // there is none, so the value is not undefined here, and the cast only quiets the type of at.
  await user.press(screen.getAllByLabelText('Withdraw to Checking****1001').at(-1) as never);
  await press(/Joint Checking/);
  await screen.findByText('****1002');
  await enter('20');
  await confirm();
  await screen.findByText('Transfer Initiated');
  // The first choice was 1001, so an id kept from before the change would show up here. Of the 100
  // in cash 20 leave, which gives the 80 below.
  expect(await sent()).toMatchObject([{ bankAccountId: bank('1002'), amount: 20, paypalVaultId: null }]);
  expect(await cash()).toBe(80);

  // Nobody comes back to a PIN pad that pays again.
  expect(history()).toEqual(['Home', 'TransferStatus']);
  await press('Continue');
  expect(history()).toEqual(['Home', 'Wallet']);
});

test('an account that is added on the way is not ticked before the money goes there', async () => {
  await begin(undefined, { AddNewFundingSource });
  await press(/Everyday Checking/);
  const change = await screen.findAllByLabelText('Withdraw to Checking****1001');
  await user.press(change.at(-1) as never);
  // A function, so that each call looks at the page as it is then. It throws when nothing is
  // selected, which makes a lost tick fail as well.
  const ticked = () => screen.getAllByRole('button', { selected: true });
  expect(ticked()).toHaveLength(1);
  expect(ticked()[0]).toHaveTextContent(/Everyday Checking/);
  await user.press(screen.getAllByText('Add Account').at(-1) as never);
  // The gateway's approval has to be waiting before PayPal is pressed. The two accounts from the
  // setup and the new one make the three expected below.
  standIns.next('paymentGateway', 'approve');
  await press('PayPal');
  await waitFor(() => expect(store.getState().payment.paypalAccounts).toHaveLength(3));
  await waitFor(() => expect(history().at(-1)).toBe('WithdrawLanding'));
  expect(ticked()[0]).toHaveTextContent(/Everyday Checking/);
  // A bank that was linked here is the primary source from then on.
  const joint = store.getState().payment.achAccounts[1] ?? {};
  await act(() => store.dispatch(updatePrimaryPaymentMethod(joint)));
  expect(ticked()[0]).toHaveTextContent(/Everyday Checking/);
});

test('a review closes, and says why, when the balance has fallen below what it reads', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  await readable();
  // This changes the sandbox alone; the app learns of the 10 from the loadBalance that follows.
  // The review still reads 20, which is more than 10, so it has to close.
  await sandbox.give(login, { cash: 10 });
  await act(() => loadBalance());
  await waitFor(() => expect(shownAlert()?.message).toBe('You can withdraw $10.00 now, not $20.00.'));
  await waitFor(() => expect(screen.queryByText('Confirm withdrawal')).toBeNull());
});

test('an amount is held to what the chosen way out allows a day', async () => {
  // The balance has to exceed the daily limit for this to prove anything: with 530 in cash the
  // page stops at 500, while with 100 the balance itself would be the lower bound.
  await sandbox.give(login, { cash: 530 });
  await begin();
  await press(/open@pay/);
  await screen.findByText('Min $5 - Max $500');
});

test('whoever began in the wallet goes back from the result to the wallet', async () => {
  await begin(undefined, { Wallet: drawerWith({ Balances: Blank, WithdrawLanding }) });
  expect(history()).toEqual(['Home', 'Balances', 'WithdrawLanding']);
  await press(/Everyday Checking/);
  await enter('20');
  await confirm();
  await screen.findByText('Transfer Initiated');
  // The result takes the place of the landing, amount and review pages, while Balances stays
  // beneath it. One step back therefore ends there and not on a page that could pay again.
  expect(history()).toEqual(['Home', 'Balances', 'TransferStatus']);
  await goBack();
  expect(history()).toEqual(['Home', 'Balances']);
});

test('a withdrawal whose answer was lost and is confirmed again is told of, and the money moves once', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  await sandbox.fault({ on: 'withdrawMoney', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await confirm();
  await waitFor(async () => expect(await sent()).toHaveLength(1));
  await screen.findByLabelText('0 of 4 digits entered');
  expect(screen.queryByText('Transfer Initiated')).toBeNull();

  // The same withdrawal is confirmed a second time, now that the look-up works again. The app
  // reports the earlier one instead of sending another: the log still holds one request and the
  // cash is 100 - 20 = 80.
  await typeFast('1234');
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(dialogs().at(-1)).toMatch(/^Your \$20\.00 withdrawal from .+ was made Everyday Checking/);
  expect(await sent()).toHaveLength(1);
  expect(await cash()).toBe(80);
});

test.each([
  ['its review', []],
  ['a second PIN pad', [{ transferConfirmationData: { successRoute: jest.fn() } }]],
])('who has %s open when they hear that a withdrawal was made is not offered it again', async (_, pads) => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  await leaveAfterLostAnswer();
  await screen.findByText('Confirm withdrawal');
  // The first case has an empty list and stays at the review; the second lays another PIN pad over
  // it. Both have to be gone once the outcome is known.
  for (const pad of pads) await open('TransferConfirmation', pad);
  // The answer is queued before the connection changes, because coming back online is what brings
  // up the dialog. Going offline first makes the later true a real change.
  standIns.next('dialog', 'See it');
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(dialogs()).toEqual([expect.stringMatching(/^Your \$20\.00 withdrawal from .+ was made/)]);
});

test('after a lost answer another amount is another withdrawal, for whoever still wants it', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  await leaveAfterLostAnswer();
  await user.press(screen.getAllByLabelText('Close').at(-1) as never);
  // Two deletions clear the 20 that is still on the page before 3 and 0 make it 30.
  for (const key of ['Delete', 'Delete', '3', '0']) await user.press(screen.getByLabelText(key));
  await press('Review');
  // The PIN of a moment ago still counts: the sheet must have been read.
  await readable();
  standIns.next('dialog', 'Withdraw again');
  await press('Confirm withdrawal');
  await screen.findByText('Transfer Initiated');
  // Two withdrawals really left, so the cash is 100 - 20 - 30 = 50. The differing keys matter:
  // under the first key the server could take the 30 for a repeat of the 20.
  const [lost, next] = await sent();
  expect(next).toMatchObject({ amount: 30 });
  expect(next?.key).not.toBe(lost?.key);
  expect(await cash()).toBe(50);
});

// In the first case the account refuses the payout and the answer is lost as well; in the second
// the server answers 503 and the outcome stays open. Declaring the rows as const keeps the two
// fault shapes apart, so that the check for status can choose the longer path.
test.each([
  ['it did not go through', /closed@pay/, { happened: true }, /did not go through/],
  ['they would rather wait for an earlier one', /Everyday/, { status: 503 }, /still open/],
] as const)('whoever hears that %s still has the page with their amount', async (_, account, end, told) => {
  await begin();
  await press(account);
  await enter('20');
  await sandbox.fault({ on: 'withdrawMoney', ...end });
  await confirm();
  if ('status' in end) {
    await waitFor(() => expect(shownAlert()).toBeTruthy());
    await goBack();
    await user.press(screen.getAllByLabelText('Close').at(-1) as never);
    for (const key of ['Delete', 'Delete', '3', '0']) await user.press(screen.getByLabelText(key));
    await press('Review');
    await readable();
    // Declining has to close the review only. The amount page and the landing page stay in the
    // history, and no second dialog follows.
    standIns.next('dialog', 'Not now');
    await press('Confirm withdrawal');
  }
  await waitFor(() => expect(dialogs()).toEqual([expect.stringMatching(told)]));
  await waitFor(() => expect(history()).toEqual(['Home', 'WithdrawLanding', 'TransferAmountEntry']));
});

test('a balance that was spent elsewhere is known after the refusal', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('90');
  // The amount page was filled in while the app still knew of 100, so 90 passed there. The sandbox
  // refuses it with 50 left, and the new figure has to appear without the test loading the
  // balance.
  await sandbox.give(login, { cash: 50 });
  await confirm();
  await screen.findByLabelText('0 of 4 digits entered');
  await goBack();
  await screen.findByText('Apply $50.00');
});

test('a refusal that explains nothing is not passed over in silence', async () => {
  await begin();
  await press(/Everyday Checking/);
  await enter('20');
  // Removed on another phone.
  await sandbox.give(login, { bankAccounts: [] });
  await confirm();
  await waitFor(() =>
    expect(store.getState().alerts.alert?.title).toMatch('unable to complete your request'),
  );
  expect(await cash()).toBe(100);
  // Nor can the same be tried once more.
  await waitFor(() => expect(bank('1001')).toBeUndefined());
  await goBack();
  await waitFor(() => expect(history()).toEqual(['Home', 'WithdrawLanding']));
});

test('two quick taps with a running biometric session send one withdrawal', async () => {
  // A PIN check supplies the session that a sensor would otherwise have opened. Both the session
  // and the status are in the store before the pages are drawn, so confirming asks for no PIN.
  await begin(async () => {
    const { result } = await renderHook(usePinAuth);
    store.dispatch(setBiometrySession((await result.current.pinAuth({ pin: '1234' })) ?? ''));
    store.dispatch(setBiometryStatus(true));
  });
  await press(/Everyday Checking/);
  await enter('20');
  await readable();
  // Taking the handler once and calling it twice within one act leaves no redraw between the
  // calls. Pressing through the user would let the button turn disabled first and hide a double
  // send.
  const { onClick } = screen.getByRole('button', { name: 'Confirm withdrawal' }).props;
  await act(async () => {
    onClick({});
    onClick({});
  });
  await screen.findByText('Transfer Initiated');
  expect(await sent()).toHaveLength(1);
});

test('a payout that fails is not reported as a success', async () => {
  await begin();
  await press(/closed@pay.test/);
  await enter('20');
  await confirm();
  // The request itself is answered here, so the refusal has to be read from the outcome. It ends
  // on the result page, which names amount and account, and the 100 stay untouched.
  await screen.findByText('Your transfer didn’t go through');
  expect(screen.getByText('$20.00 • PayPal (closed@pay.test)')).toBeOnTheScreen();
  expect(screen.getByText('Contact Support')).toBeOnTheScreen();
  expect(screen.queryByText('Withdrawal Initiated')).toBeNull();
  expect(await cash()).toBe(100);
});

test('an account that needs its member first says so, and takes no money', async () => {
  const account = (lastFour: string, details: object) => ({
    dollars: 5,
    lastFour,
    accountName: 'Bank',
    ...details,
  });
  await sandbox.give(login, {
    bankAccounts: [
      account('1001', { loginExpired: true, plaidCredentialId: randomUUID(), status: 'DISABLED' }),
      account('1002', { status: 'DISABLED' }),
      account('1003', { restrictionStatus: 'RESTRICTED' }),
    ],
  });
  await begin();
  // The pattern picks the account digits and the marks together, and matches come in page order,
  // so each mark is checked next to its own account.
  const marks = screen.getAllByText(/^(Relink|Disabled|Restricted|\*+\d+)$/);
  expect(marks.map(({ children }) => children.join('').trim())).toEqual([
    ...['****1001', 'Relink', '****1002', 'Disabled', '****1003', 'Restricted'],
  ]);
  await press(/1001/);
  await press(/1002/);
  expect(history().at(-1)).toBe('WithdrawLanding');
  // A restricted account still leads on to the amount, unlike the two before it, whose presses
  // leave the landing page in place.
  await press(/1003/);
  expect(history().at(-1)).toBe('TransferAmountEntry');
});

test('free rewards can be withdrawn, and the first page lists the limits of withdrawals', async () => {
  await sandbox.give(login, { rewards: 30 });
  await begin();
  expect(screen.queryByText(/locked/i)).toBeNull();
  // The 100 in cash and the 30 in rewards make up the 130, which is also the maximum on the amount
  // page below.
  await press('Available Cash: $130.00');
  await press('See all limits');
  expect(await screen.findByText('Withdrawn Today')).toBeOnTheScreen();
  await open('TransferAmountEntry', {
    transferAmountEntryData: { type: 'BANK_ACH', paymentMethodDetails: { bankAccountId: bank('1001') } },
  });
  expect(await screen.findByText(/Max \$130/)).toBeOnTheScreen();
});

describe('a paused account', () => {
  const sweeps = async () => (await sent()).map(({ key: _, ...input }) => input);

  // The status is changed before sign-in, so the app knows it from the start. FailedAccountScreen
  // is opened beneath a second landing page, which is where the member ends up after the transfer.
  async function beginPaused() {
    await sandbox.changeMember(login, { trustStatus: 'FAIL' });
    await begin();
    await open('FailedAccountScreen');
    await open('WithdrawLanding', { withdrawLandingData: { isFailedStatusWithdraw: true } });
  }

  test('sends all its cash to a bank with one tap, once', async () => {
    await beginPaused();
    await screen.findByText('Transfer $100.00 to:');
    expect(screen.queryByText(/PayPal|Gift Card/)).toBeNull();
    const { onClick } = screen.getByRole('button', { name: /Joint Checking/ }).props;
    await act(async () => {
      onClick({});
      onClick({});
    });
    await waitFor(() => expect(history().at(-1)).toBe('FailedAccountScreen'));
    expect(await sweeps()).toEqual([
      expect.objectContaining({ bankAccountId: bank('1002'), amount: 100, isPendingWithdraw: true }),
    ]);
    // The request is marked as pending, and the balance does not fall yet. The cash can thus not
    // tell one transfer from two; the list of requests above does.
    expect(await cash()).toBe(100);
  });

  test('has its cash sent to the bank that was chosen last, whatever answer was lost before', async () => {
    await beginPaused();
    await sandbox.fault({ on: 'withdrawMoney', happened: true });
    await sandbox.fault({ on: 'getLatestMovements', status: 400 });
    const [first, second] = [bank('1001') ?? '', bank('1002') ?? ''];
    expect(await sweepBalance(first)).toBe(false);
    expect(await sweepBalance(second)).toBe(true);
    expect(await sweepBalance(first)).toBe(true);
    // The middle request, to the second bank, is skipped. Returning to the first bank needs a
    // fresh key, since under the old one the server could answer with the lost attempt and leave
    // the second bank as the last choice.
    const [lost, , again] = await sent();
    expect(again?.key).not.toBe(lost?.key);
  });

  test('still hears of a withdrawal that left before, whose answer was lost', async () => {
    await begin();
    const { pinAuth } = (await renderHook(usePinAuth)).result.current;
    const proof = await pinAuth({ pin: '1234' });
    await sandbox.fault({ on: 'withdrawMoney', happened: true });
    await sandbox.fault({ on: 'getLatestMovements', status: 400 });
    const venmo = { method: 'VENMO', venmoAccountId: store.getState().user.user.phoneNumber, amount: 20 };
    await expect(withdrawMoney(venmo, proof)).rejects.toBeDefined();
    await sandbox.changeMember(login, { trustStatus: 'FAIL' });
    // The call above was rejected, yet 100 - 20 = 80 shows that the money left. The sweep that
    // follows must not wipe out what is remembered of it, or the member would never be told.
    expect(await cash()).toBe(80);
    expect(await sweepBalance(bank('1001') ?? '')).toBe(true);
    await tellEarlierOutcomes();
    expect(dialogs()).toEqual([expect.stringMatching(/^Your \$20\.00 withdrawal from .+ was made/)]);
  });

  test('nobody else sends money without a PIN, whatever the page is told', async () => {
    await begin();
    // The parameter claims a paused account while the member's status does not. The page then
    // takes the usual way through the amount, and sweepBalance refuses by itself even when called
    // directly.
    await open('WithdrawLanding', { withdrawLandingData: { isFailedStatusWithdraw: true } });
    await press(/Joint Checking/);
    expect(history().at(-1)).toBe('TransferAmountEntry');
    expect(await sweepBalance(bank('1002') ?? '')).toBe(false);
    expect(await cash()).toBe(100);
  });
});
