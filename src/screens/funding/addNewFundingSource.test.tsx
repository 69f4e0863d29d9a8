/*
 * Drives the screen inside a sandboxed app and checks which offers appear, and what a press does
 * to the store and the navigation history. The tests sign in and load the funding sources before
 * rendering, since the offers and the selection build on that state. Blank screens take the place
 * of the neighbours, so that route names and params can be checked without their content.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { standIns } from '@/platform/standIns';
import { setApplePayOptIn, setFundingSource } from '@/store/actions';
import { store } from '@/store/store';
import {
  Blank,
  container,
  goBack,
  history,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { AddNewFundingSource } from './AddNewFundingSource';

const sandbox = sandboxForApp();

test('the offers follow what the member may add, and lead on with what they are wanted for', async () => {
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  await renderRoutes({ Home: Blank, AddNewFundingSource, CardNumber: Blank });
  // Listed in the order of the offers on the screen.
  const kinds = ['Bank Account', 'Debit / Credit Card', 'PayPal', 'Venmo', 'Apple Pay', 'Google Pay'];
  const offered = () => kinds.filter((kind) => screen.queryByText(kind));

  // Under iOS, Google Pay has to be missing from the expected lists.
  standIns.set('os', 'ios');
  // Venmo needs a withdrawal, and isNativeVisible switches the phone wallets off.
  await open('AddNewFundingSource', { transactionType: 'WITHDRAW', isNativeVisible: false });
  expect(offered()).toEqual(['Bank Account', 'Debit / Credit Card', 'PayPal', 'Venmo']);
  // A deposit loses Venmo, and Apple Pay appears because isNativeVisible falls back to true.
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT' });
  expect(offered()).toEqual(['Bank Account', 'Debit / Credit Card', 'PayPal', 'Apple Pay']);
  // A backup keeps just the offer marked validBackup.
  await open('AddNewFundingSource', { transactionType: 'DEPOSIT', isBackupPayment: true });
  expect(offered()).toEqual(['Debit / Credit Card']);
  await userEvent.press(screen.getByText('Debit / Credit Card'));
  expect(container.getCurrentRoute()?.params).toMatchObject({
    transactionType: 'DEPOSIT',
    isBackupPayment: true,
  });
  // Wanted for nothing in particular, a card pays the next purchase.
  await open('AddNewFundingSource');
  await userEvent.press(screen.getByText('Debit / Credit Card'));
  expect(container.getCurrentRoute()?.params).toMatchObject({ transactionType: 'UNKNOWN' });
});

test('what is added for a payment leads back to it, over whatever lies between', async () => {
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  await renderRoutes({
    Home: Blank,
    CashDepositAmountEntry: Blank,
    ChooseFundingSource: Blank,
    AddNewFundingSource,
  });
  standIns.set('os', 'ios');
  standIns.next('paymentGateway', 'approve');
  // These params have to arrive with the return, which the loop checks by full equality.
  const returnRoute = { route: 'CashDepositAmountEntry', params: { isConfirmationModalOpen: true } };
  // Apple Pay goes through the opt-in and PayPal through linking, but both end in the same step
  // that selects the source and leads back.
  for (const [kind, type] of [
    ['Apple Pay', 'APPLE_PAY'],
    ['PayPal', 'PAYPAL'],
  ] as const) {
    await open('CashDepositAmountEntry');
    // Lies between the payment and the tested screen, and has to be gone from the history
    // afterwards.
    await open('ChooseFundingSource');
    await open('AddNewFundingSource', { transactionType: 'DEPOSIT', returnRoute });
    await userEvent.press(screen.getByText(kind));
    await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
    expect(container.getCurrentRoute()?.params).toEqual(returnRoute.params);
    expect(store.getState().payment.fundingSources.DEPOSIT.selectedFundingSource).toMatchObject({
      payment_method_type: type,
    });
  }
});

// Covers separate grounds for keeping the selection: the screen has lost focus, or the allowed
// types leave PayPal out.
test.each([
  ['that comes when the member has gone on', true, undefined],
  ['of which the payment takes none', false, ['BANK_CARD'] as const],
])('a PayPal account %s leaves a payment the card that was picked', async (_, hasGoneOn, allowed) => {
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  await renderRoutes({ Home: Blank, CashDepositAmountEntry: Blank, AddNewFundingSource });
  const [card = null] = store.getState().payment.bankCards;
  // Picked beforehand, so that a selection replaced by mistake would show at the end.
  store.dispatch(setFundingSource(card, 'DEPOSIT'));
  standIns.next('paymentGateway', 'approve');
  await open('CashDepositAmountEntry');
  await open('AddNewFundingSource', {
    transactionType: 'DEPOSIT',
    allowedPaymentMethodTypes: allowed,
    returnRoute: { route: 'CashDepositAmountEntry' },
  });
  const before = store.getState().payment.paypalAccounts.length;
  // Holding the request keeps the linking unfinished, which leaves time to go back before the
  // answer arrives.
  await sandbox.fault({ on: 'addBTPayMethod', held: true });
  await userEvent.press(screen.getByText('PayPal'));
  // Going back before the request is under way would not test a late answer.
  await sandbox.heldRequest();
  if (hasGoneOn) await goBack();
  await sandbox.release();
  // The account joins the member's sources in both cases, although it is not selected.
  await waitFor(() => expect(store.getState().payment.paypalAccounts).toHaveLength(before + 1));
  // Reached by the step back of the member in one case and by leadBackTo in the other.
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
  expect(store.getState().payment.fundingSources.DEPOSIT.selectedFundingSource?.id).toBe(card?.id);
});

test.each(['DrawerNav', 'AccountsAndCards'])(
  'for no payment the phone’s own pay leads one page back, and PayPal stays: from %s',
  async (route) => {
    await signInOnPhone(sandbox, 'ada');
    await loadFundingSources();
    // The Apple Pay offer is hidden after an opt-in, so this makes sure that it can be pressed.
    store.dispatch(setApplePayOptIn(false));
    await renderRoutes({ Home: Blank, AddNewFundingSource, AccountsAndCards: Blank });
    standIns.set('os', 'ios');
    standIns.next('paymentGateway', 'approve');
    // DrawerNav is not among the rendered routes, so in that case the page opens straight from
    // Home.
    if (route !== 'DrawerNav') await open(route);
    const before = history();
    await open('AddNewFundingSource', { returnRoute: { route, params: {} } });
    // No transactionType is given, so payWith answers false and the page stays open after linking.
    await userEvent.press(screen.getByText('PayPal'));
    await waitFor(() => expect(shownAlert()?.level).toBe('success'));
    expect(history()).toEqual([...before, 'AddNewFundingSource']);
    // payOnPhone meets the same false with a step back, which removes the page from the history.
    await userEvent.press(screen.getByText('Apple Pay'));
    expect(history()).toEqual(before);
  },
);
