/*
 * Runs the funding source pages against a sandbox server and the real store, and checks what the
 * member sees, which pages remain open and what was stored or requested. Each test gives the
 * account its sources, signs in, loads them and opens a page by its route name. Faults set on the
 * sandbox refuse a request, hold it back or lose its answer. A fault has to be set before the
 * press that sends the request, and a held one needs a release before its outcome can be awaited.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { PaymentMethodType } from '@/constants/appEnums';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { standIns } from '@/platform/standIns';
import { setFundingSource } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import {
  Blank,
  button,
  freeButton,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { seedId } from '../../../../sandbox/world/ids';
import { AccountsAndCards } from './AccountsAndCards';
import { ChoosePreferredCategory } from './ChoosePreferredCategory';
import { DisplayPaymentMethodDetails } from './DisplayPaymentMethodDetails';
import { LinkBankRedirect } from './LinkBankRedirect';
import { PreferredAccount } from './PreferredAccount';
import { PreferredFundingSourceAdvancedConfig } from './PreferredFundingSourceAdvancedConfig';
import { SelectFundingSource } from './SelectFundingSource';
import { UpdatePaymentMethodNickname } from './UpdatePaymentMethodNickname';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const ada = 'ada@zelto.test';

/**
 * Takes a single digit, because the last group already has eleven zeros and must be twelve
 * characters long: id(1) ends in 000000000001.
 */
const id = (digit: number) => `00000000-0000-4000-8000-00000000000${digit}`;
const [visa, amex, paypal] = [id(1), id(2), id(3)];

/**
 * Routes reachable in these tests. Blank takes the place of pages that matter only as an entry in
 * the history.
 */
const pages = {
  Home: Blank,
  AccountsAndCards,
  PreferredAccount,
  PreferredFundingSourceAdvancedConfig,
  SelectFundingSource,
  DisplayPaymentMethodDetails,
  UpdatePaymentMethodNickname,
  ChoosePreferredCategory,
  ChallengeLinkBankRedirect: LinkBankRedirect,
  ChallengeDetailPage: Blank,
};

/**
 * Starts from an account without sources. The gifts are spread last, so a test names only what it
 * needs and replaces the empty lists. The seat is selected before the loading, and the loading is
 * finished before the pages render.
 */
async function start(gifts: Parameters<typeof sandbox.give>[1]) {
  await sandbox.give(ada, { bankAccounts: [], bankCards: [], paypalAccounts: [], ...gifts });
  await signInOnPhone(sandbox, 'ada');
  const seatId = seedId(`seat of ${store.getState().accountSeats.account.accountId}`);
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId } });
  await loadFundingSources();
  await renderRoutes(pages);
}

afterEach(leaveApp);

/**
 * Reads the store anew at each call, so an expectation sees the state after the latest action.
 */
const payment = () => store.getState().payment;
const details = (source: PaymentMethod) => open('DisplayPaymentMethodDetails', source);
/**
 * The least that a page needs to find a card: its id and its type. The rest must come from the
 * store.
 */
const card = (cardId: string): PaymentMethod => ({
  id: cardId,
  payment_method_type: PaymentMethodType.BANK_CARD,
});

// Covers the order of a removal: scheduled payments are cancelled first, and the card is deleted
// only if that worked.
test('a card goes only once nothing will be paid from it any more', async () => {
  await start({ bankCards: [{ bankCardId: visa }] });
  await details(card(visa));
  await waitFor(() => expect(button('Remove')).toBeEnabled());
  await user.press(button('Back'));

  // Set up elsewhere since the last look.
  await sandbox.give(ada, { scheduledEvents: [visa] });
  // Opened a second time so that the page asks again and learns of the payment scheduled in
  // between.
  await details(card(visa));
  await waitFor(() => expect(button('Remove')).toBeEnabled());
  await user.press(button('Remove'));
  await screen.findByText(/Any scheduled transactions with this funding source will/);

  const cancelling = `/api/v2/cancel-scheduled-events/${visa}/BANK_CARD`;
  // Hits the first attempt only. The card must then still be in the store and its page still open,
  // and the second attempt goes through.
  await sandbox.fault({ on: cancelling, status: 404 });
  await user.press(button('Remove account'));
  await waitFor(() => expect(shownAlert()?.title).toBe('Failed removing scheduled transactions'));
  expect(payment().bankCards).toHaveLength(1);
  expect(history()).toEqual(['Home', 'DisplayPaymentMethodDetails']);

  await user.press(await freeButton('Remove'));
  await user.press(await screen.findByRole('button', { name: 'Remove account' }));
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(payment().bankCards).toEqual([]);
  // One refused cancellation and one that worked.
  expect(await sandbox.requests(cancelling)).toHaveLength(2);
});

test('a card of which nobody knows whether something is scheduled is called off first', async () => {
  await start({ bankCards: [{ bankCardId: visa }], scheduledEvents: [visa] });
  // The question about scheduled payments fails, so the page cannot rule them out. It must still
  // warn the member and send the cancellation before it deletes the card.
  await sandbox.fault({ on: 'GetScheduledEvents', status: 400 });
  await details(card(visa));
  await waitFor(() => expect(button('Remove')).toBeEnabled());
  await user.press(button('Remove'));
  await user.press(await screen.findByRole('button', { name: 'Remove account' }));
  await waitFor(() => expect(payment().bankCards).toEqual([]));
  expect(await sandbox.requests(`/api/v2/cancel-scheduled-events/${visa}/BANK_CARD`)).toHaveLength(1);
});

// The account is referred to from two places, as the preference for gift cards and as the source
// selected for a gift card payment. Removing it must clear both, or a payment could still point to
// a source that is gone.
test('a removed PayPal account is preferred for nothing and pays for nothing', async () => {
  await start({
    paypalAccounts: [{ paypalVaultId: paypal }],
    preferredPaymentMethods: { gift_cards_payment_method: paypal },
  });
  const [account = null] = payment().paypalAccounts;
  store.dispatch(setFundingSource(account, 'GIFT_CARD'));
  await details(account ?? {});
  await waitFor(() => expect(button('Remove')).toBeEnabled());
  // The answer to the dialog is queued before the press that opens it.
  standIns.next('dialog', 'Remove Paypal Account');
  await user.press(button('Remove'));
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(payment().preferredPaymentMethods.giftCardsPaymentMethod).toEqual({});
  expect(payment().fundingSources.GIFT_CARD.selectedFundingSource).toBeNull();
});

test('only a nickname that was taken shows, and none is sent twice', async () => {
  await start({ bankCards: [{ bankCardId: visa, nickname: 'old' }] });
  await details(card(visa));
  // Runs one renaming up to the return to the details page. The request is held so that the moment
  // of saving can be looked at: Done must be disabled then, which keeps a second press from
  // sending the name again.
  async function rename(nickname: string) {
    await user.press(screen.getByText('Nickname'));
    await user.press(button('Clear'));
    expect(button('Done')).toBeDisabled();
    await user.type(screen.getByLabelText('Nickname'), nickname);
    await user.press(button('Done'));
    await sandbox.heldRequest();
    expect(button('Done')).toBeDisabled();
    await sandbox.release();
    await waitFor(() => expect(history()).toEqual(['Home', 'DisplayPaymentMethodDetails']));
  }
  // The refused name comes first, so that the old one must still be on the page; the accepted one
  // then replaces it.
  await sandbox.fault({ on: 'updateBankCardNickname', held: true, status: 400 });
  await rename('refused');
  expect(screen.getByText('old')).toBeOnTheScreen();
  expect(shownAlert()).toBeTruthy();
  await sandbox.fault({ on: 'updateBankCardNickname', held: true });
  await rename('travel');
  expect(screen.getByText('travel')).toBeOnTheScreen();
});

// A choice shows at once, before the server has answered, and goes back to the former holder if it
// is refused. The test does this for the backup and for the preferred account, then makes both
// choices again successfully.
test('a refused choice is taken back and can be made again', async () => {
  await start({
    bankAccounts: [
      { dollars: 5, accountName: 'Everyday' },
      { dollars: 5, accountName: 'Rainy Day', type: 'SAVING' },
    ],
    bankCards: [{ bankCardId: visa }, { bankCardId: amex, cardProcesser: 'AMERICAN_EXPRESS' }],
    preferredPaymentMethods: { backup_payment_method: visa },
  });
  await open('SelectFundingSource');
  const backup = () => screen.getByRole('button', { name: /BACKUP ACCOUNT/ });
  // Who has the role takes no presses.
  const canBePicked = () => !!screen.queryByRole('button', { name: /Rainy Day/ });
  // Holds the refusal back, so that the caller can check the early display before releasing it and
  // the reverted one afterwards.
  async function refuse(name: string) {
    await sandbox.fault({ on: 'setPreferredPaymentMethodDetails', status: 400, held: true });
    await user.press(screen.getByText(name));
    await sandbox.heldRequest();
  }
  await refuse('American Express');
  expect(backup()).toHaveTextContent(/American Express/);
  await sandbox.release();
  await waitFor(() => expect(backup()).toHaveTextContent(/Visa/));
  await refuse('Rainy Day');
  expect(canBePicked()).toBe(false);
  await sandbox.release();
  await waitFor(() => expect(canBePicked()).toBe(true));
  // Two refusals later the page is still open, as only a saved preference closes it.
  expect(history()).toEqual(['Home', 'SelectFundingSource']);

  await user.press(screen.getByText('American Express'));
  await waitFor(() => expect(payment().preferredPaymentMethods.backupPaymentMethod.id).toBe(amex));
  await user.press(screen.getByText('Rainy Day'));
  await waitFor(() => expect(history()).toEqual(['Home']));
  // Loads the sources again to show that the server has both choices too, not just the store.
  await act(() => loadFundingSources());
  expect(payment().preferredPaymentMethods).toMatchObject({
    primaryPaymentMethod: { accountName: 'Rainy Day' },
    backupPaymentMethod: { id: amex },
  });
});

// Two cards are disabled for different reasons, one expired and one restricted. The third can be
// pressed, which shows that the others are held back by their own state and not by the page.
test('a card that could not be charged is no backup, and its row says why', async () => {
  await start({
    bankCards: [
      { bankCardId: visa, expirationYear: 2020, lastFourDigits: '1111' },
      { restrictionStatus: 'RESTRICTED', lastFourDigits: '2222' },
      { bankCardId: amex, lastFourDigits: '3333' },
    ],
  });
  await open('SelectFundingSource', { paymentOption: 'BACKUP' });
  expect(await screen.findByRole('button', { name: /1111.*expired/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: /2222.*Restricted/ })).toBeDisabled();
  await user.press(screen.getByText(/3333/));
  await waitFor(() => expect(payment().preferredPaymentMethods.backupPaymentMethod.id).toBe(amex));
});

// The account is restricted and one of two cards has expired. The list must mark exactly one card
// as expired, and the account's own page must name its restriction as well.
test('what a source suffers from stands on the member’s list and on its own page, before anything is to be paid', async () => {
  await start({
    bankAccounts: [{ dollars: 5, accountName: 'Everyday', restrictionStatus: 'RESTRICTED' }],
    bankCards: [{ bankCardId: visa, expirationYear: 2020 }, { bankCardId: amex }],
  });
  await open('AccountsAndCards');
  await screen.findByText('RESTRICTED');
  expect(screen.getAllByText('Expired')).toHaveLength(1);
  await user.press(screen.getByText(/^Everyday/));
  await waitFor(() => expect(history().at(-1)).toBe('DisplayPaymentMethodDetails'));
  expect(screen.getByText('Restricted')).toBeOnTheScreen();
});

test('what pays without a preference is the first source that can', async () => {
  await start({
    bankAccounts: [
      { dollars: 90, accountName: 'Everyday', restrictionStatus: 'RESTRICTED' },
      { dollars: 90, accountName: 'Rainy day' },
    ],
    preferredPaymentMethods: {},
  });
  await open('PreferredFundingSourceAdvancedConfig');
  // One match each for gift cards, one-time cards and deposits. The restricted account stands
  // first in the list and is passed over each time.
  await waitFor(() => expect(screen.getAllByText(/^Rainy Day/)).toHaveLength(3));
});

test('a first choice also closes the page that only led to it', async () => {
  await start({ bankAccounts: [{ dollars: 5, accountName: 'Everyday' }] });
  // Pairs the flag with the pages that remain: without it the preferences stay open, with it they
  // close too. In the second round the account already holds the role, and it can be pressed only
  // because a first choice marks no row as selected.
  for (const [firstTimeBackup, left] of [
    [false, ['Home', 'PreferredFundingSourceAdvancedConfig']],
    [true, ['Home']],
  ] as const) {
    await open('PreferredFundingSourceAdvancedConfig');
    await open('SelectFundingSource', { paymentOption: 'GIFT_CARDS', firstTimeBackup });
    await user.press(await screen.findByText('Everyday'));
    await waitFor(() => expect(history()).toEqual(left));
  }
});

// The server carries out each request but answers with an error. The app must end up showing what
// really happened, for a preference, a nickname and a removal alike.
test('what happened shows although its answer was lost', async () => {
  await start({
    bankAccounts: [{ dollars: 5, accountName: 'Everyday' }],
    bankCards: [{ bankCardId: visa }, { bankCardId: amex }],
  });
  const lose = (on: string) => sandbox.fault({ on, happened: true, status: 400 });
  await lose('setPreferredPaymentMethodDetails');
  await open('SelectFundingSource');
  await user.press(screen.getByText('Everyday'));
  await waitFor(() =>
    expect(payment().preferredPaymentMethods.primaryPaymentMethod).toMatchObject({ accountName: 'Everyday' }),
  );
  await lose('updateBankCardNickname');
  const onUpdateNickname = jest.fn();
  await open('UpdatePaymentMethodNickname', { ...card(visa), onUpdateNickname });
  await user.type(screen.getByLabelText('Nickname'), 'travel');
  await user.press(button('Done'));
  await waitFor(() => expect(payment().bankCards[0]?.nickname).toBe('travel'));
  // The name was saved despite the failed answer, so the listener is told, and exactly once.
  await waitFor(() => expect(onUpdateNickname.mock.calls).toEqual([['travel']]));
  await lose('deleteBankCard');
  await details(card(visa));
  await waitFor(() => expect(button('Remove')).toBeEnabled());
  standIns.next('dialog', 'Remove Bank Card');
  await user.press(button('Remove'));
  // Two cards were given and one was deleted on the server, so one remains.
  await waitFor(() => expect(payment().bankCards).toHaveLength(1));
});

test('a category belongs to one card, and a second press gives it up', async () => {
  const credit = { cardType: 'CREDIT' } as const;
  await start({
    bankCards: [
      { bankCardId: visa, ...credit },
      { bankCardId: amex, ...credit },
    ],
  });
  // Opens the page for one card, presses the same category and waits until the page has closed by
  // itself.
  async function press(cardId: string) {
    await open('ChoosePreferredCategory', card(cardId));
    await user.press(await screen.findByText('Groceries'));
    await waitFor(() => expect(history()).toEqual(['Home']));
  }
  await press(visa);
  const groceries = payment().preferredBankCardMcc[visa];
  expect(groceries).toBeTruthy();
  await press(amex);
  // The category has moved: the first card is left with null, and the second holds the value that
  // the first one had.
  expect(payment().preferredBankCardMcc).toEqual({ [visa]: null, [amex]: groceries });
  // The same card again, which now gives the category up. The reload shows that the server has
  // forgotten it as well.
  await press(amex);
  await act(() => loadFundingSources());
  expect(payment().preferredBankCardMcc).toEqual({ [visa]: null, [amex]: null });
});

// Without any source the challenge leads on to the choice. Once a bank is linked, it must be
// preferred a single time and the challenge page must follow.
test('a linked bank is preferred once, and nothing opens the challenge again', async () => {
  await start({});
  await open('ChallengeLinkBankRedirect');
  await waitFor(() => expect(history().at(-1)).toBe('SelectFundingSource'));

  await sandbox.fault({ on: 'setPreferredPaymentMethodDetails', held: true });
  await sandbox.give(ada, { bankAccounts: [5], bankCards: [{ bankCardId: visa }] });
  await act(() => loadFundingSources());
  await sandbox.heldRequest();
  // Changes the cards and reloads while the first save is still held. This gives the redirect a
  // chance to send a second one, which the count of requests below rules out.
  await sandbox.give(ada, { bankCards: [{ bankCardId: amex }] });
  await act(() => loadFundingSources());
  await sandbox.release();
  await waitFor(() => expect(history().at(-1)).toBe('ChallengeDetailPage'));
  expect(await sandbox.requests('setPreferredPaymentMethodDetails')).toHaveLength(1);

  // Another page is open now, and a further change of the sources must not pull the member away
  // from it.
  await open('AccountsAndCards');
  await sandbox.give(ada, { bankCards: [] });
  await act(() => loadFundingSources());
  expect(history().at(-1)).toBe('AccountsAndCards');
});

test('a page about a source that the member does not have closes', async () => {
  await start({ bankCards: [{ bankCardId: visa }] });
  for (const page of [
    'DisplayPaymentMethodDetails',
    'UpdatePaymentMethodNickname',
    'ChoosePreferredCategory',
  ]) {
    // The params look like a real card and even carry a title, but the member does not own this
    // id. Each page must go by the store and close.
    await open(page, { ...card(amex), title: 'Visa' });
    await waitFor(() => expect(history()).toEqual(['Home']));
  }
});

// The id constant serves as a bank account's id here, so that the preference can refer to the
// account.
test('the preferred account leads to the choice of another', async () => {
  await start({
    bankAccounts: [{ dollars: 10, accountName: 'Harbor', bankAccountId: visa }],
    preferredPaymentMethods: { primary_payment_method: visa },
  });
  await open('PreferredAccount');
  await user.press(screen.getByText(/^Harbor/));
  expect(history()).toEqual(['Home', 'PreferredAccount', 'SelectFundingSource']);
});

// Does without start, which would load the sources before the fault is set. The failed load must
// offer another try instead of the page for members without sources, and that try then brings the
// account.
test('a wallet that does not load is no empty one', async () => {
  await sandbox.give(ada, { bankAccounts: [{ dollars: 5, accountName: 'Everyday' }] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes(pages);
  await sandbox.fault({ on: 'getWallet', status: 400 });
  await open('AccountsAndCards');
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Everyday');
});
