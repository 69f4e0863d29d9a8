/*
 * Exercises deposits from the amount through the review and the PIN to the result, with the app's
 * store and pages against a sandbox that can lose, hold or refuse a request. Each test begins with
 * an account of $20 in cash, two cards and a bank account, signed in and with its funding sources
 * loaded. `enter` types an amount and `review` goes on to the PIN pad; the test then types the
 * PIN. What counts afterwards is the navigation history, the inputs that were sent and the
 * balance, so expected sums build on those $20.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import graphqlClient from '@/api/graphql/client';
import { graphql } from '@/api/graphql/graphql';
import { PaymentMethodType } from '@/constants/appEnums';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { useAccountSeats } from '@/hooks/session/useAccountSeats';
import type { CashBalanceDepositRecord } from '@/hooks/transfers/useCashBalanceDeposit';
import { standIns } from '@/platform/standIns';
import { setPIN } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { RESTORE_SLICE } from '@/store/rootReducer';
import { setApplePayOptIn } from '@/store/slices/nativePayment';
import { setFundingSource } from '@/store/slices/payment';
import { store } from '@/store/store';
import {
  Blank,
  container,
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
import { ChooseFundingSource } from '../funding/ChooseFundingSource';
import { CashDepositAmountEntry } from './CashDepositAmountEntry';
import { DepositConfirmation } from './DepositConfirmation';
import { TransferConfirmation } from './TransferConfirmation';

const sandbox = sandboxForApp();
/**
 * This card is the preferred backup of the bank account, and the other one is there to differ from
 * it.
 */
const CARD = 'f0b6c1de-46c0-4f6e-9a0e-3f1d4f1d7a01';
const OTHER_CARD = 'f0b6c1de-46c0-4f6e-9a0e-3f1d4f1d7a03';
const BANK = '5a4a6a0e-2b1c-4a57-8a64-6d1f8f1f7a02';

// The order matters: the account must exist before the sign-in, the seats must be in the store
// before the first is selected, and the sources are loaded for that seat.
beforeEach(async () => {
  await sandbox.give('ada@zelto.test', {
    cash: 20,
    bankCards: [{ bankCardId: CARD }, { bankCardId: OTHER_CARD }],
    bankAccounts: [{ bankAccountId: BANK, dollars: 900, needsBackup: true }],
    preferredPaymentMethods: { backup_payment_method: CARD },
  });
  await signInOnPhone(sandbox, 'ada');
  const { getAccountByAuth, getAndUpdateSeatsToRedux, selectSeat } = useAccountSeats();
  await getAccountByAuth();
  await getAndUpdateSeatsToRedux();
  selectSeat(store.getState().accountSeats.allSeats[0]);
  await loadFundingSources();
});
afterEach(() => jest.restoreAllMocks());

const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));
/**
 * Reads what reached the sandbox, not what the app believes it sent. An empty list therefore means
 * that no deposit was requested.
 */
const inputs = async () =>
  (await sandbox.requests('depositCashBalance')).map(
    ({ body }) => (body as { variables: { input: Record<string, unknown> } }).variables.input,
  );

/**
 * Bypasses the Apollo cache, so the figure is the sandbox's own and can differ from the one in the
 * store.
 */
async function cash() {
  const query = graphql(`query balance { getAccountBalance(input: {}) { availableCashBalance } }`);
  const { data } = await graphqlClient.query({ query, fetchPolicy: 'no-cache' });
  return data?.getAccountBalance?.availableCashBalance;
}

const pages = { CashDepositAmountEntry, TransferConfirmation, DepositConfirmation, Wallet: Blank };

/**
 * The source is put into the store before the page opens, and no key is pressed until the limits
 * are loaded. `routes` replaces the default as a whole, so a test that passes its own has to
 * include the deposit pages.
 */
async function enter(amount: string, source: PaymentMethod, routes: object = { Home: Blank, ...pages }) {
  store.dispatch(setFundingSource(source, 'DEPOSIT'));
  await renderRoutes({ ...routes });
  await open('CashDepositAmountEntry');
  await waitFor(() => expect(store.getState().limitsAndStats.loaded).toBe(true));
  // The amount is typed key by key: "45.67" presses 4, 5, Decimal point, 6 and 7.
  for (const key of amount) await press(key === '.' ? 'Decimal point' : key);
}

/** From the amount to the PIN pad. */
async function review(...entered: Parameters<typeof enter>) {
  await enter(...entered);
  await press('Review');
  // While a PIN still counts, the sheet must have been read.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm deposit' })).toBeEnabled());
  await press('Confirm deposit');
}

/**
 * A function, not a constant, because the store is filled before each test and some tests load the
 * sources again.
 */
const card = () => store.getState().payment.bankCards[0] ?? {};
const bank = () => store.getState().payment.achAccounts[0] ?? {};
const applePay = { id: 'APPLE_PAY', payment_method_type: PaymentMethodType.APPLE_PAY };

// The first deposit is made but its answer is lost, and the look at the history fails too, so the
// app cannot tell what happened. The second PIN finds the deposit and sends no other. A further
// deposit of the same amount then goes through after a dialog.
test('a deposit whose answer was lost is not made again unasked, and no page is left that would offer it', async () => {
  await review('100', card());
  // `happened` lets the deposit take effect although the app gets no answer; the $120 below depend
  // on it.
  await sandbox.fault({ on: 'depositCashBalance', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await typeFast('1234');
  await screen.findByLabelText('0 of 4 digits entered');
  expect(history()).toEqual(['Home', 'CashDepositAmountEntry', 'TransferConfirmation']);

  // $20 + $100 = $120: the second PIN has closed the pages without paying twice.
  await typeFast('1234');
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(await cash()).toBe(120);

  // The answer to the dialog is lined up in advance, before the deposit that brings it up.
  standIns.next('dialog', 'Deposit again');
  // The PIN of a moment ago still counts.
  await review('100', card());
  await screen.findByText('Deposit Initiated');
  expect(screen.getByText('$100.00')).toBeOnTheScreen();
  expect(await cash()).toBe(220);
  await waitFor(() => expect(store.getState().wallet.availableCashBalance).toBe('220'));
  // `toMatchObject` also compares the length of an array. Two entries for three rounds of PIN and
  // review show that the repeated PIN sent nothing.
  expect(await inputs()).toMatchObject([
    { bankCardId: CARD, depositAmount: 100 },
    { bankCardId: CARD, depositAmount: 100 },
  ]);
  // The amount and the PIN page are gone from the history, so going back from the result cannot
  // lead to them.
  expect(history()).toEqual(['Home', 'DepositConfirmation']);
  await goBack();
  expect(history()).toEqual(['Home']);
});

// Two confirmation pages are open, and only the one that belongs to the lost deposit may close.
test('once the line is back, what was lost is told, and its pages close, but no other payment’s', async () => {
  await review('100', card());
  await sandbox.fault({ on: 'depositCashBalance', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await typeFast('1234');
  await waitFor(() => expect(shownAlert()?.message).toMatch('look at your history'));
  const other = { transferConfirmationData: { successRoute: async () => {} } };
  await act(() => container.dispatch(StackActions.push('TransferConfirmation', other)));
  // Going offline first makes the second step a real change, which is what sets off the check.
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  await waitFor(() => expect(history()).toEqual(['Home', 'TransferConfirmation']));
  // `toBe` asks for the very same object, so the page left over is the other payment's and not
  // merely one of the same name.
  expect(container.getCurrentRoute()?.params).toBe(other);
  expect(standIns.calls('system').at(-1)?.args[0]).toMatch(/^Your \$100\.00 deposit from .+ was made/);
});

// The deposit pages lie inside the drawer, while Support and a second registration of the result
// page lie outside it. The result has to appear on top of Support, not hidden in the drawer
// beneath.
test('a deposit that ends beneath a page above the drawer shows its result on that', async () => {
  const DrawerNav = drawerWith({ Home: Blank, ...pages });
  await review('100', card(), { DrawerNav, Support: Blank, DepositConfirmation });
  await sandbox.fault({ on: 'depositCashBalance', held: true });
  await typeFast('1234');
  // Waits until the deposit has arrived and is being held. Opening Support sooner could cover the
  // page before anything was sent.
  await sandbox.heldRequest();
  await open('Support');
  await sandbox.release();
  await waitFor(() => expect(history()).toEqual(['Home', 'Support', 'DepositConfirmation']));
});

// The record has an id and no amount, which the page has to show as zero.
test('a deposit that nobody has put a figure to is one of nothing', async () => {
  const cashBalanceDepositRecord = { cashBalanceDepositId: 'd' } as CashBalanceDepositRecord;
  await renderRoutes({ Home: Blank, DepositConfirmation });
  await open('DepositConfirmation', { depositConfirmationData: { cashBalanceDepositRecord } });
  expect(await screen.findByText('$0.00')).toBeOnTheScreen();
});

// The sandbox counts in cents and the store in dollars: 45,000 cents are $450. The deposit of $40
// brings the amount spent to 490.4, so $40.40 count towards the limit. Both the selected source
// and the member's total must follow without another load.
test('the next deposit is held to what this one has left', async () => {
  const limited = { bankCardId: CARD, limitedTierLevel: 1, limitedTierSpentCents: 45_000 } as const;
  await sandbox.give('ada@zelto.test', { bankCards: [limited] });
  await loadFundingSources();
  await review('40', card());
  await typeFast('1234');
  await screen.findByText('Deposit Initiated');
  await waitFor(() => {
    const { payment, user } = store.getState();
    const { selectedFundingSource } = payment.fundingSources.DEPOSIT;
    expect(selectedFundingSource).toMatchObject({ bankCardId: CARD, limitedTierSpent: 490.4 });
    expect(user.user.totalTier1LimitSpent).toBe(490.4);
  });
});

// The amount is typed in two goes: 10 is reviewed and left, then a 0 makes it 100. The single
// input at the end shows that nothing was sent for the 10.
test('a review that is opened again sums up and pays what was typed since', async () => {
  await review('10', card());
  await goBack();
  await press('Close');
  await press('0');
  await press('Review');
  expect(await screen.findByText('$100')).toBeOnTheScreen();
  await press('Confirm deposit');
  await typeFast('1234');
  await screen.findByText('Deposit Initiated');
  expect(await inputs()).toMatchObject([{ depositAmount: 100 }]);
});

// A bank account covers the $400 typed, but the card chosen afterwards does not.
test('another source chosen on the open review is confirmed only within its own limits, and once they have been read', async () => {
  await enter('400', bank(), { Home: Blank, ...pages, ChooseFundingSource });
  // With a PIN in the store the review asks for none, so the button's own delay is what the member
  // has before paying.
  await act(async () => void store.dispatch(setPIN('of a moment ago')));
  await press('Review');
  const confirm = () => screen.getByRole('button', { name: 'Confirm deposit' });
  await waitFor(() => expect(confirm()).toBeEnabled());
  // Holding the limits of the new source keeps the moment between choosing it and knowing them
  // open long enough to be checked.
  await sandbox.fault({ on: 'getLimitsAndStatsWithUserSpend', held: true });
  const rows = await screen.findAllByText(/^(No fee|Fee .*)$/);
  await userEvent.press(rows.at(-1) as (typeof rows)[number]);
  const cards = await screen.findAllByText(/\d{4}$/);
  await userEvent.press(cards[1] as (typeof cards)[number]);
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
  await sandbox.heldRequest();
  expect(confirm()).toBeDisabled();
  await sandbox.release();
  // The amount has come down from $400 to $250 for the new card. The button is still disabled at
  // that point and is enabled a little later, so a changed sum can be read first.
  await screen.findByText('$250');
  expect(confirm()).toBeDisabled();
  await waitFor(() => expect(confirm()).toBeEnabled());
});

// The amount is changed and Review pressed before the page has caught up. An amount that may not
// be reviewed must not slip through, and one that may must not be lost.
test('Review right after a key waits until the page has judged the new amount', async () => {
  await enter('10', card());
  // Not through `press`, after which the page has followed. Here only what each press draws by itself is there for the next.
  const atOnce = (...names: string[]) =>
    act(async () => {
      // Calls the handlers directly and yields for one timer between them, which gives each press
      // its own drawing but not the wait that `press` brings.
      for (const name of names) {
        screen.getByRole('button', { name }).props.onClick({});
        await new Promise((resolve) => setTimeout(resolve));
      }
    });
  await atOnce('Delete', 'Review');
  // Gives a sheet that opens late the time to appear; without the pause the next check could pass
  // too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByRole('button', { name: 'Confirm deposit' })).toBeNull();

  // Removes the 1 that was left of the 10, so that the keys after it make exactly 150.
  await press('Delete');
  await atOnce('1', '5', '0', 'Review');
  expect(await screen.findByRole('button', { name: 'Confirm deposit' })).toBeOnTheScreen();
  expect(screen.getByText('$150')).toBeOnTheScreen();
});

// The page names a fee of $1.37 for $45.67, and 45.67 + 1.37 = 47.04 is what the Apple Pay sheet
// must ask for. The deposit that is sent carries the amount without the fee.
test('Apple Pay charges what the page says, to the cent; a closed sheet sends nothing and leaves no attempt', async () => {
  store.dispatch(setApplePayOptIn(true));
  await review('45.67', applePay);
  expect(JSON.stringify(container.getCurrentRoute()?.params)).toContain(
    '{"title":"Transfer Fee","subTitle":"$1.37"}',
  );
  // The closed sheet brings back an empty PIN pad. With no request sent and no attempt stored, the
  // next PIN starts afresh.
  standIns.next('paymentGateway', 'cancel');
  await typeFast('1234');
  await screen.findByLabelText('0 of 4 digits entered');
  expect(await inputs()).toEqual([]);
  expect(store.getState().idempotentTransactions.attempts).toEqual([]);

  standIns.next('paymentGateway', 'approve');
  await typeFast('1234');
  await screen.findByText('Deposit Initiated');
  expect(standIns.calls('paymentGateway').at(-1)?.args[0]).toMatchObject({
    paymentSummaryItems: [
      { label: 'Zelto Balance Deposit', amount: 47.04 },
      { label: 'Zelto Balance Deposit via Zelto App Inc.', amount: 47.04 },
    ],
  });
  expect(await inputs()).toMatchObject([
    { BTInstrumentType: 'APPLE_PAY', BTBilling: expect.any(Object), depositAmount: 45.67 },
  ]);
  expect(screen.getByText('Apple Pay')).toBeOnTheScreen();
});

// The backup card is swapped in the store while the PIN pad is open, so the request has to use the
// choice of that moment and not the preferred card.
test('a bank account brings the backup card picked for it along, and its money comes in two parts', async () => {
  await review('100', bank());
  const { payment } = store.getState();
  const DEPOSIT = {
    ...payment.fundingSources.DEPOSIT,
    selectedBackupFundingSource: { bankCardId: OTHER_CARD },
  };
  // The other sources are copied along, as the restored slice has to be complete for the pages
  // that read it.
  const fundingSources = { ...payment.fundingSources, DEPOSIT };
  store.dispatch({ type: RESTORE_SLICE, restored: { payment: { ...payment, fundingSources } } });
  await typeFast('1234');
  await screen.findByText('Deposit Initiated');
  expect(await inputs()).toMatchObject([{ bankAccountId: BANK, bankCardId: OTHER_CARD }]);
  expect(screen.getByText('$100.00')).toBeOnTheScreen();
  // Of the $100 only $40 have arrived so far, hence 20 + 40 = 60, although the result page names
  // the full amount.
  expect(await cash()).toBe(60);
  await press('Return to wallet');
  expect(history()).toEqual(['Home', 'Wallet']);
});

// The refusal is told in the general alert. The separate decline alert must stay empty, or the
// same message would turn up again later, and the cash stays at $20.
test('a member whose card was declined reads so at once, and not at the next purchase', async () => {
  await review('100', card());
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  await typeFast('1234');
  await waitFor(() => expect(store.getState().alerts.alert?.message).toBe('Your bank declined this card.'));
  expect(store.getState().declineAlert.alert).toBeNull();
  expect(await cash()).toBe(20);
});

// `enter` is not used here because it would set a source before the page opens. Starting from
// none, the page has to show the maximum once both source and limits are there.
test('the first deposit of a session knows its maximum, also when its source comes later than the limits', async () => {
  store.dispatch(setFundingSource(null, 'DEPOSIT'));
  await renderRoutes({ Home: Blank, CashDepositAmountEntry });
  await open('CashDepositAmountEntry');
  expect(await screen.findByText(/Max \$500/)).toBeOnTheScreen();
});
