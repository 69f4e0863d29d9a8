/*
 * Walks through the backup payment pages as a member would and checks the texts, the buttons and
 * the route history. The common start is openCards, which gives the account its cards, signs in,
 * renders the routes and presses Continue on the first page. Pages that only have to be reached
 * are Blank, so a test checks the route's name or params there. The test of the billing country
 * stands apart: it works on the store and the form alone.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { newCardForm } from '@/hooks/bankCards/cardVault';
import { store } from '@/store/store';
import { Blank, container, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import type { BankCard } from '../../../sandbox/world/funding';
import { VerifyBackupPaymentMethod } from './VerifyBackupPaymentMethod';
import { VerifyBackupPaymentMethodCardList } from './VerifyBackupPaymentMethodCardList';
import { VerifyBackupPaymentMethodSummery } from './VerifyBackupPaymentMethodSummery';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

async function openCards(bankCards: Partial<BankCard>[]) {
  // The cards have to be in the sandbox before the sign-in, so that the app finds them whenever it
  // first loads the wallet.
  await sandbox.give('ada@zelto.test', { bankCards, bankAccounts: [] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({
    Home: Blank,
    VerifyBackupPaymentMethod,
    VerifyBackupPaymentMethodCardList,
    VerifyBackupPaymentMethodSummery,
    CardNumber: Blank,
    VerifyCard: Blank,
    PaymentMethodsLimitedList: Blank,
  });
  await open('VerifyBackupPaymentMethod');
  await user.press(screen.getByRole('button', { name: 'Continue' }));
}

test('without a usable card there is only one to add, as a backup', async () => {
  await openCards([{ restrictionStatus: 'RESTRICTED' }]);
  // The buttons of the list are busy while the cards load, and a press on a disabled one would do
  // nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Details' })).toBeEnabled());
  expect(screen.getByText('Add a bank card.')).toBeOnTheScreen();
  // queryByRole gives null for a missing button, where getByRole would throw.
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  await user.press(screen.getByText('Add Debit / Credit Card'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'CardNumber',
    params: { isBackupPayment: true },
  });
});

// The four cards stand for four outcomes, in this order: no limit, limited, pending and failed.
// The pending and the failed one have authChargeVerified off and differ in the status of their
// verification.
test('each card tells what it may pay, and its button why', async () => {
  await openCards([
    { lastFourDigits: '1001' },
    { lastFourDigits: '1002', restrictionStatus: 'LIMITED' },
    { lastFourDigits: '1003', authChargeVerified: false, verifications: [{ status: 'PENDING' }] },
    { lastFourDigits: '1004', authChargeVerified: false, verifications: [{ status: 'FAILED' }] },
  ]);
  await user.press(await screen.findByRole('button', { name: 'Pending' }));
  expect(container.getCurrentRoute()?.name).toBe('VerifyCard');
  await goBack();
  await user.press(screen.getByRole('button', { name: 'Continue' }));

  // The first page and the list are gone from the history, so going back from the summary leads to
  // Home.
  expect(history()).toEqual(['Home', 'VerifyBackupPaymentMethodSummery']);
  expect(screen.getByText('No linked bank accounts could be found. Please add one.')).toBeOnTheScreen();
  // The row builds its text as one string, so the children can be compared whole, dash and spaces
  // included. The failed card shows words and no amount.
  expect(screen.getAllByText(/—/).map((text) => text.props.children)).toEqual([
    ' —  No limit',
    ' —  $500 limit',
    ' —  $10000 limit',
    ' —  Contact support',
  ]);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Failed' })).toBeEnabled());
  await user.press(screen.getByRole('button', { name: 'Failed' }));
  expect(await screen.findByText('Why couldn’t I verify?')).toBeOnTheScreen();
});

// With no verification begun the button reads "Details" and not "Pending", yet it leads to the
// same page.
test('a card that is not verified yet leads to its verification', async () => {
  await openCards([{ authChargeVerified: false, verifications: [] }]);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Details' })).toBeEnabled());
  await user.press(screen.getByRole('button', { name: 'Details' }));
  expect(container.getCurrentRoute()?.name).toBe('VerifyCard');
});

test('a card is billed to a country without states', () => {
  const address = { streetAddressLine1: '1 Rue de Rivoli', city: 'Paris', postalCode: '75001' };
  const country = { name: 'France', cca2: 'FR' };
  // The address has no state, and the form is expected to carry the country's name, not its cca2
  // code.
  store.dispatch({ type: 'SET_ADDRESS_DEFAULT_DETAILS', ...address, country });
  const form = newCardForm(null, false);
  expect(form).toContain('cc_country=France');
  expect(form).not.toContain('state');
});

test('the summary leads to the cards and back, and closes onto the page before it', async () => {
  await openCards([{ lastFourDigits: '1001' }]);
  await user.press(await screen.findByRole('button', { name: 'Continue' }));
  await user.press(screen.getByRole('button', { name: 'Edit' }));
  const summary = ['Home', 'VerifyBackupPaymentMethodSummery'];
  expect(history()).toEqual([...summary, 'VerifyBackupPaymentMethodCardList']);
  // Continue returns to the summary that is already there: the history is again two entries long,
  // not four.
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(history()).toEqual(summary);
  await user.press(screen.getByRole('button', { name: "Let's go" }));
  expect(history()).toEqual(['Home']);
});
