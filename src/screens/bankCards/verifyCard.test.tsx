/*
 * Plays the verification of a card by its bank hold, against a sandbox that can hold back, lose or
 * fail an answer. Every test begins with openCard, which opens VerifyCard for one unverified card;
 * press waits for a button to be usable, and enter types an amount and waits for its check to end.
 * The tests follow the count of wrong amounts, of which the fifth is the last, and expect it to
 * survive going back and lost answers.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { Blank, goBack, history, leaveApp, open, renderRoutes, shownAlert } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import type { BankCard } from '../../../sandbox/world/funding';
import { VerifyCard } from './VerifyCard';
import { VerifyCardConfirmation } from './VerifyCardConfirmation';
import { VerifyCardEnterAmount } from './VerifyCardEnterAmount';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const pages = { Home: Blank, VerifyCard, VerifyCardEnterAmount, VerifyCardConfirmation };

afterEach(async () => {
  // Takes the spies off system.dialog, which would otherwise stay in place for the tests that
  // follow.
  jest.restoreAllMocks();
  await leaveApp();
});

/**
 * The details are spread last, so a test can override authChargeVerified. The page gets the card
 * as the store holds it, which is why the funding sources are loaded before the route is opened.
 */
async function openCard(details: Partial<BankCard> = {}) {
  await sandbox.give('ada@zelto.test', { bankCards: [{ authChargeVerified: false, ...details }] });
  await signInOnPhone(sandbox, 'ada');
  await loadFundingSources();
  await renderRoutes(pages);
  await open('VerifyCard', { bankCard: store.getState().payment.bankCards[0] });
}

const press = async (name: string) => {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  await user.press(screen.getByRole('button', { name }));
};

async function enter(amount: string) {
  // Presses one key for each character: "1.5" becomes 1, Decimal point, 5. Nothing is cleared
  // first, so what already stands in the field is up to the caller.
  for (const key of amount) await user.press(screen.getByLabelText(key === '.' ? 'Decimal point' : key));
  await press('Verify');
  // Also passes when the button is gone altogether, as it is after the last wrong amount.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Verify', busy: true })).toBeNull());
}

test('a card is proven by the amount on the bank’s statement, after two wrong ones', async () => {
  await openCard();
  await press('Proceed with verification');
  expect(await screen.findByText(/card ending in \*\*\*\*4242/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();

  await enter('1.5');
  expect(await screen.findByText('Incorrect amount - 4 more attempts.')).toBeOnTheScreen();
  // Whoever goes back meanwhile sees all the same that the try is used up.
  await sandbox.fault({ on: 'VerifyBankCharge', held: true });
  // The steps of enter are done by hand here, because enter would wait for an answer that comes
  // only after release.
  await user.press(screen.getByLabelText('1'));
  await press('Verify');
  // Makes sure that the request has reached the sandbox, so that the member goes back while it is
  // under way.
  await sandbox.heldRequest();
  await goBack();
  await sandbox.release();
  expect(await screen.findByText('Incorrect amount - 3 more attempts.')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Verify', busy: true })).toBeNull());

  // Later means later: the same hold waits, and so does the count.
  await goBack();
  await screen.findByText('Proceed with pending bank hold verification.');
  await press('Continue');
  expect(await screen.findByText('Incorrect amount - 3 more attempts.')).toBeOnTheScreen();
  // The amount is made up by the sandbox, so the test reads it where a member would, on the
  // statement.
  const [hold] = await sandbox.statement();
  await enter(String(hold?.amount));
  await screen.findByText('Your new card has been successfully verified!');
  await waitFor(() => expect(store.getState().payment.bankCards[0]?.bankCardStatus).toBe('VERIFIED'));
  // The wallet may be behind for some seconds.
  const { bankCardId } = store.getState().payment.bankCards[0] ?? {};
  await sandbox.give('ada@zelto.test', {
    bankCards: [{ bankCardId: String(bankCardId), authChargeVerified: false }],
  });
  await act(() => loadFundingSources());
  // The wallet just loaded says that the card is not verified, and the store must keep what it
  // already knows.
  expect(store.getState().payment.bankCards[0]?.bankCardStatus).toBe('VERIFIED');
  await press("Let's earn");
  expect(history()).toEqual(['Home']);
});

test('the fifth wrong amount ends it, and no new hold begins it again', async () => {
  // Three of the five tries are used, so the page begins with 2 left, and two wrong amounts end
  // it. The expiry lies far ahead so that the hold stays open on whatever day the test runs.
  const hold = { cents: 72, failedAttempts: 3, bankChargeExpiry: '2099-01-01T00:00:00.000Z' };
  await openCard({ verifications: [{ status: 'PENDING' }], chargeChecks: [hold] });
  await press('Continue');
  await screen.findByText(/^2 more attempts left/);
  await enter('5');
  await screen.findByText(/^1 more attempt left/);
  await enter('5');
  await screen.findByText('Verification failed. Please contact support.');
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull();

  await goBack();
  await screen.findByText("Your card couldn't be verified");
  // The pattern covers both ways on, a new hold and the pending one.
  expect(screen.queryByRole('button', { name: /Proceed|Continue/ })).toBeNull();
});

test('after the fifth wrong amount nobody is asked to try again, though its answer got lost', async () => {
  // Four tries are used, so the next wrong amount is the last. With happened the sandbox counts
  // it, though the app gets no answer.
  const hold = { cents: 72, failedAttempts: 4, bankChargeExpiry: '2099-01-01T00:00:00.000Z' };
  await openCard({ verifications: [{ status: 'PENDING' }], chargeChecks: [hold] });
  await press('Continue');
  await sandbox.fault({ on: 'VerifyBankCharge', happened: true });
  await enter('5');
  await screen.findByText("Your card couldn't be verified");
  // The outcome is certain by now, so no alert may say that it couldn't be confirmed.
  expect(shownAlert()).toBeNull();
});

test('more wrong amounts than the app allows are the end too', async () => {
  // Seven is more than five: a plain subtraction gives -2 tries left, which has to count as none.
  const hold = { cents: 72, failedAttempts: 7, bankChargeExpiry: '2099-01-01T00:00:00.000Z' };
  await openCard({ verifications: [{ status: 'PENDING' }], chargeChecks: [hold] });
  await press('Continue');
  await screen.findByText('Verification failed. Please contact support.');
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull();
});

test('a hold that cannot be placed sends the member back', async () => {
  const dialog = jest.spyOn(system, 'dialog').mockImplementation();
  await openCard();
  await sandbox.fault({ on: 'requestVerification', code: 'BC-0007' });
  await press('Proceed with verification');
  await waitFor(() => expect(dialog).toHaveBeenCalled());
  // Only the title and the message are compared; further arguments of the dialog are left open.
  expect(dialog.mock.calls[0]?.slice(0, 2)).toEqual([
    'Verification request failed',
    'Please contact support to resolve this.',
  ]);
  expect(store.getState().alerts.alert).toBeNull();
  // Apart from the entries of the card ending in 6699 the statement is empty, so no hold was
  // placed.
  expect((await sandbox.statement()).filter(({ card }) => !card.endsWith('6699'))).toEqual([]);

  // Whoever left by themselves is not sent back once more.
  dialog.mockClear();
  // Empties the record of requests, so that the getWallet awaited below is one made after this
  // point.
  await sandbox.forgetRequests();
  await sandbox.fault({ on: 'requestVerification', held: true, code: 'BC-0007' });
  await press('Proceed with verification');
  await sandbox.heldRequest();
  await goBack();
  await sandbox.release();
  // That no dialog came can be checked only after the failure had time to arrive; at once, the
  // check would pass in any case. The answered getWallet marks that moment.
  await waitFor(async () => expect((await sandbox.requests('getWallet')).at(-1)?.status).toBe(200));
  expect(dialog).not.toHaveBeenCalled();
});

test.each([
  ['lost', { happened: true }],
  ['empty', { empty: true }],
  ['that of a server in trouble', { happened: true, code: 'G-0001' }],
] as const)(
  'when an answer is %s, a hold stays, a wrong amount counts once, and a right one verifies the card',
  async (_, fault) => {
    const dialog = jest.spyOn(system, 'dialog').mockImplementation();
    const told = () => expect(shownAlert()?.title).toBe('We couldn’t confirm this.');
    await openCard();
    await sandbox.fault({ on: 'requestVerification', ...fault });
    await press('Proceed with verification');
    await screen.findByText('Proceed with pending bank hold verification.');
    told();
    expect(dialog).not.toHaveBeenCalled();

    await press('Continue');
    // Removes the first alert, so that the next call of told can't pass on the old one.
    hideAlert();
    await sandbox.fault({ on: 'VerifyBankCharge', ...fault });
    await enter('5');
    await waitFor(() => expect(history().at(-1)).toBe('VerifyCard'));
    told();
    await press('Continue');
    // The same 5 is sent a second time and 4 tries are left, not 3: both sendings count as one.
    await enter('5');
    await screen.findByText('Incorrect amount - 4 more attempts.');

    await sandbox.fault({ on: 'VerifyBankCharge', ...fault });
    const [hold] = await sandbox.statement();
    // Takes away the wrong 5, as enter would add the right amount behind it.
    await user.press(screen.getByLabelText('Delete'));
    await enter(String(hold?.amount));
    await screen.findByText('Your new card has been successfully verified!');
    expect(shownAlert()).toBeNull();
  },
);
