/*
 * Walks a member through linking a bank, from the introduction over the bank's pages to the
 * result, with the app's own screens and store against a sandbox backend. `begin` gives the member
 * one account, signs in and renders the routes. `atTheBank` then settles what the bank's pages
 * answer, and has to run before the page that opens them. Single requests are held, failed or
 * robbed of their answer to see what becomes of the history, the store and the messages.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { refreshUserData } from '@/hooks/banks/bankData';
import { useIsSourceAwaited } from '@/hooks/funding/awaitedSource';
import { loadFundingSources, loadMissingSources } from '@/hooks/funding/loadFundingSources';
import { updateUserDataToRedux } from '@/hooks/session/loadMember';
import { bankLink } from '@/platform/bankLink';
import { fraudBeacon } from '@/platform/fraudBeacon';
import { setActionBankVerifyMembers } from '@/store/slices/banking';
import { store } from '@/store/store';
import {
  Blank,
  container,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import type { BankChoice } from '../../../sandbox/world/bankLinks';
import { seedId } from '../../../sandbox/world/ids';
import { ACHIntroduction } from './ACHIntroduction';
import { ACHIntroductionV2 } from './ACHIntroductionV2';
import { ACHLinkComplete } from './ACHLinkComplete';
import { ACHLinkCompleteV2 } from './ACHLinkCompleteV2';
import { ACHLinkPlaid } from './ACHLinkPlaid';

const sandbox = sandboxForApp();
const user = userEvent.setup();
/**
 * Gets its implementation from `atTheBank`. The number of calls tells how often the bank's pages
 * came up.
 */
const openPages = jest.spyOn(bankLink, 'open');
const beacon = jest.spyOn(fraudBeacon, 'logRequest');

const login = 'ada@zelto.test';
/**
 * A press calls `bankRedirect` at once, as if an address had been saved. Whoever goes back without
 * pressing leaves it uncalled.
 */
const SelectAddress = ({ route }: { route: { params: { bankRedirect: () => void } } }) => (
  <Text onPress={route.params.bankRedirect}>Save this address</Text>
);

/**
 * Turns the hook's answer into text, so a test can read from the purchase page whether it waits
 * for the bank.
 */
const Purchase = () => <Text>{useIsSourceAwaited() ? 'Waits for the bank' : 'Pays by card'}</Text>;

const pages = {
  Home: Blank,
  ACHIntroduction,
  ACHIntroductionV2,
  ACHLinkPlaid,
  ACHLinkComplete,
  ACHLinkCompleteV2,
  SelectAddress,
  AccountsAndCards: Blank,
  GiftCardAmountEntry: Purchase,
};

/** What the member does on the bank's pages. */
const atTheBank = (choice: Partial<BankChoice>) =>
  openPages.mockImplementation(async ({ token, onSuccess }) =>
    onSuccess(await sandbox.signInAtBank(token, choice)),
  );

/**
 * Signs the member in with one account that ends in 1001, its login broken on request. The wallet
 * is not loaded here, so a test that needs it in the store at once calls `loadFundingSources`
 * itself.
 */
async function begin({ loginExpired = false } = {}) {
  await sandbox.give(login, { bankAccounts: [{ dollars: 10, lastFour: '1001', loginExpired }] });
  await signInOnPhone(sandbox, 'ada');
  const { accountId } = store.getState().accountSeats.account;
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId: seedId(`seat of ${accountId}`) } });
  // Waits until the store knows of the broken login, because whether a link renews or adds a bank
  // depends on it.
  await waitFor(() => expect(store.getState().banking.verifyMembers).toHaveLength(loginExpired ? 1 : 0));
  // Signing in and earlier tests may have left calls behind, and the tests count from zero.
  openPages.mockClear();
  beacon.mockClear();
  await renderRoutes(pages);
}

const press = (name: string) => user.press(screen.getByRole('button', { name }));
const primary = () => store.getState().payment.preferredPaymentMethods.primaryPaymentMethod;
const title = (text: string) => screen.findByRole('header', { name: text });

/** The last thing that a link does. */
const preferred = () => screen.findByText(/has been set as your preferred account/);

afterEach(leaveApp);

test('a linked bank becomes the primary account and leads back to where the member came from', async () => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union', account: 'SAVING' });
  // The return route travels with the member through all the pages. Its `offer` must come out
  // again at the end.
  await open('ACHIntroductionV2', { returnRoute: { route: 'GiftCardAmountEntry', params: { offer: 1 } } });
  // The account set-up has other steps. This purchase has none.
  expect(screen.queryByText('2 OF $5')).toBeNull();
  await press('Get Started');

  await title('Your bank is linked');
  expect(shownAlert()).toMatchObject({ title: 'Success', message: 'Bank account successfully linked.' });
  expect(await screen.findByText(/^We've set Rainy Day Savings \*{4}\d{4} as your preferred/)).toBeTruthy();
  expect(primary()).toMatchObject({ title: 'Rainy Day Savings', payment_method_sub_type: 'SAVING' });
  // One link opens the bank's pages once and asks for one token, however often the page renders
  // meanwhile.
  expect(openPages).toHaveBeenCalledTimes(1);
  expect(await sandbox.requests('/api/v2/plaid/create-link-token')).toHaveLength(1);
  expect(beacon.mock.calls).toContainEqual(['/account/payment-method/create']);

  // Another page may lie over this one, on which the account is removed.
  await sandbox.give(login, { bankAccounts: [] });
  // The result page reads the account from the store, so its name has to vanish together with the
  // account.
  await act(() => loadFundingSources());
  expect(screen.queryByText(/Rainy Day Savings/)).toBeNull();

  await press('Back to purchase');
  // The way back keeps the params that were given and adds to them. `forceRefresh` differs from
  // run to run, so any number will do.
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'GiftCardAmountEntry',
    params: { offer: 1, linkACH: true, forceRefresh: expect.any(Number) },
  });
});

test('a purchase waits for a linked bank also while its balance takes long', async () => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union', account: 'SAVING' });
  await sandbox.settings({ readsBehindMs: 60_000 });
  // Held until the end of the test, so both the result and the purchase page have to come up
  // without the balance.
  await sandbox.fault({ on: '/api/v2/plaid/user-balances', held: true });
  await open('ACHIntroductionV2', { returnRoute: { route: 'GiftCardAmountEntry' } });
  await press('Get Started');
  // Allows more than the library's default wait of one second.
  await screen.findByRole('header', { name: 'Your bank is linked' }, { timeout: 5000 });
  await press('Back to purchase');
  await screen.findByText('Waits for the bank');
  await sandbox.release();
});

test('a broken login is renewed, and the pending action that asked for it is done', async () => {
  await begin({ loginExpired: true });
  atTheBank({});
  const [broken] = store.getState().banking.verifyMembers;
  const pendingAction = {
    eventName: 'BANK_CONNECT_STATUS_CHANGED',
    pendingActionId: 'action-1',
    bankInstitutionAuthId: broken?.bankInstitutionAuthId,
  };
  // The page is opened directly with a `memberId`, which makes this a renewal and not a new link.
  await open('ACHLinkPlaid', { memberId: broken?.memberId, pendingAction });

  await title('Your bank is linked');
  // 1001 is the account from `begin`. Together with the length of 1 below it shows that no second
  // account was made.
  await screen.findByText(/\*{4}1001 has been set as your preferred account/);
  expect(store.getState().payment.achAccounts).toHaveLength(1);
  expect(store.getState().banking.verifyMembers).toEqual([]);
  expect(store.getState().pendingActions.completedPendingActions).toEqual({ 'action-1': true });
  // A renewal is logged as "verify", a new bank as "create". Other tests tell the two apart by
  // this.
  expect(beacon.mock.calls).toContainEqual(['/account/payment-method/verify']);
  await press('Continue');
  // No return route was given, so the page falls back on its own, which is `AccountsAndCards`.
  expect(history().at(-1)).toBe('AccountsAndCards');

  // What the member prefers from here on is not taken back by a wallet that changes.
  await sandbox.forgetRequests();
  // A bare number stands for an account with that balance, so the wallet now holds two.
  await sandbox.give(login, { bankAccounts: [{ dollars: 10, lastFour: '1001' }, 20] });
  await act(() => loadFundingSources());
  // Whatever the change has set off is sent before this.
  await act(() => loadFundingSources());
  expect(store.getState().payment.achAccounts).toHaveLength(2);
  expect(await sandbox.requests('setPreferredPaymentMethodDetails')).toEqual([]);
});

test('a broken login is renewed, not linked a second time, while the banks are being asked again', async () => {
  await begin({ loginExpired: true });
  await act(() => loadFundingSources());
  atTheBank({});
  // The delay keeps the refresh unanswered while the link begins.
  await sandbox.fault({ on: '/api/v2/plaid/refresh-user-data', delay: 300 });
  // Not awaited on purpose: the next check must see the store while the refresh is still under
  // way.
  updateUserDataToRedux(store.getState().user.user);
  // What is known of it goes only once there is an answer.
  expect(store.getState().banking.verifyMembers).toHaveLength(1);
  // Empties the list by hand, so that the page starts with the bank's id and no known broken login
  // to match it.
  store.dispatch(setActionBankVerifyMembers([]));
  const { bankInstitutionAuthId } = store.getState().payment.achAccounts[0] ?? {};
  await open('ACHLinkPlaid', { bankInstitutionAuthId });

  await title('Your bank is linked');
  await preferred();
  expect(beacon.mock.calls).toContainEqual(['/account/payment-method/verify']);
});

test('of two broken logins the one is renewed that was asked for, and another bank is linked anew', async () => {
  await begin({ loginExpired: true });
  await sandbox.give(login, { bankAccounts: [10, { dollars: 20, lastFour: '2002' }] });
  await sandbox.breakBankLogins(login);
  // The broken logins are fetched first and the wallet after them, since the test needs both: the
  // id from the account and the `memberId` from the login.
  await act(() => refreshUserData());
  await act(() => loadFundingSources());
  atTheBank({});
  // Takes the second account. A page that simply renewed the first broken login would fail here.
  const { bankInstitutionAuthId } = store.getState().payment.achAccounts[1] ?? {};
  const wanted = store
    .getState()
    .banking.verifyMembers.find((each) => each.bankInstitutionAuthId === bankInstitutionAuthId);
  await open('ACHIntroduction', { bankInstitutionAuthId });
  await press('Get Started');
  await preferred();
  const [renewal] = await sandbox.requests('/api/v2/plaid/access-token');
  expect(renewal?.body).toEqual({ memberId: wanted?.memberId });
  const other = store.getState().payment.achAccounts[0]?.bankInstitutionAuthId;
  // The login that nobody asked to renew is still broken.
  expect(store.getState().banking.verifyMembers).toMatchObject([{ bankInstitutionAuthId: other }]);

  atTheBank({ bank: 'Cascade Credit Union' });
  // Opened without an id, the page must link a new bank although a broken login is left.
  await open('ACHIntroduction');
  await press('Get Started');
  await screen.findByText(/^Your bank institution Cascade Credit Union was .* has been set/);
  // Two accounts from before and the new one.
  expect(store.getState().payment.achAccounts).toHaveLength(3);
});

test('the linked account is preferred also when the wallet tells of it only after the member has left', async () => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union' });
  // The wallet fails when the link asks for it, so the new account is not in the store yet when it
  // is to be preferred.
  await sandbox.fault({ on: 'getWallet', status: 400 });
  await open('ACHLinkPlaid');
  await title('Your bank is linked');
  await waitFor(async () =>
    expect(await sandbox.requests('setPreferredPaymentMethodDetails')).toHaveLength(1),
  );
  await goBack();
  // The member has left the result page by now. The wallet that arrives here must still bring the
  // new account as the primary one.
  await act(() => loadMissingSources());
  await waitFor(() => expect(primary().bank?.name).toBe('Cascade Credit Union'));
});

test('a wallet that was asked for before the account became the preferred one does not take that back', async () => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union' });
  await sandbox.fault({ on: 'getWallet', held: true, late: true });
  await open('ACHLinkPlaid');
  await title('Your bank is linked');
  await waitFor(async () =>
    expect(await sandbox.requests('setPreferredPaymentMethodDetails')).toHaveLength(1),
  );
  // Released only after the preference was sent, so the older wallet arrives last and could
  // overwrite it.
  await act(sandbox.release);
  await preferred();
  expect(primary().bank?.name).toBe('Cascade Credit Union');
});

test('a bank with a broken login that is linked anew counts as working again', async () => {
  await begin({ loginExpired: true });
  atTheBank({});
  // No id is passed, so the bank is linked and not renewed. Its entry among the broken logins has
  // to go all the same.
  await open('ACHIntroduction');
  await press('Get Started');
  await preferred();
  await waitFor(() => expect(store.getState().banking.verifyMembers).toEqual([]));
});

test('a link that yields no account is no success, and changes no preference', async () => {
  await sandbox.changeMember(login, { pin: { digits: null, wrongTries: 0, provenUntil: 0 } });
  await begin();
  atTheBank({ yieldsNoAccount: true });
  await open('ACHIntroduction');
  // Taken after the sign-in and before the link, to show that the failure leaves the preference
  // untouched.
  const before = primary();
  await press('Get Started');

  await title('There was an error linking your bank');
  screen.getByText('Our system is currently experiencing an issue. Please try again later.');
  // Neither the success alert nor the log entry may come, since both depend on a `bankAccountId`
  // in the answer.
  expect(shownAlert()).toBeNull();
  expect(beacon).not.toHaveBeenCalled();
  expect(await sandbox.requests('setPreferredPaymentMethodDetails')).toEqual([]);
  expect(primary()).toEqual(before);
  expect(store.getState().auth.showPromptOnTransaction).toBe(true);
  expect(screen.getByRole('button', { name: 'Go back' })).toBeOnTheScreen();
});

// The number that ends each case is the count of accounts in the store afterwards. Without a token
// the wallet is never loaded, which leaves 0. When the link took effect but its answer got lost,
// the wallet is loaded and holds the old account and the new one, which makes 2.
test.each([
  [
    'the bank’s pages have no token',
    { on: '/api/v2/plaid/create-link-token', status: 500 },
    'Something went wrong, please try again.',
    0,
  ],
  [
    'nobody knows whether the bank is linked',
    { on: '/api/v2/plaid/populate-user-data', happened: true },
    'No answer has reached us. Please check your connection and try again.',
    2,
  ],
])('the member is told and goes back when %s', async (_, fault, message, accounts) => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union' });
  await sandbox.fault(fault);
  await open('ACHIntroduction');
  await press('Get Started');
  await waitFor(() => expect(shownAlert()?.message).toBe(message));
  await waitFor(() => expect(store.getState().payment.achAccounts).toHaveLength(accounts));
  // The page of the bank has closed itself, so the introduction is on top again.
  expect(history()).toEqual(['Home', 'ACHIntroduction']);

  // Nothing of the failed try stands in the way of the next one.
  await press('Get Started');
  // The faults are used up, so the second try goes through to the end.
  await preferred();
});

test('the page of the bank waits for an address, and whoever goes back without one learns what is missing', async () => {
  await begin();
  atTheBank({ bank: 'Cascade Credit Union', needsAddress: true });
  await open('ACHIntroduction');
  await press('Get Started');
  await screen.findByText('Save this address');
  // Nothing is announced while the address is still open, because the wording depends on whether
  // there is one.
  expect(shownAlert()).toBeNull();
  // Brings the bank's page back into focus, which finishes the link as one without an address.
  await goBack();
  await title('Your bank is linked');
  expect(shownAlert()?.title).toBe('Your bank is linked, but has no address yet.');
  // The introduction and the page of the bank are gone from the history, so going back from the
  // result does not start a second link.
  expect(history()).toEqual(['Home', 'ACHLinkComplete']);
  await goBack();

  await open('ACHIntroduction');
  await press('Get Started');
  await user.press(await screen.findByText('Save this address'));
  await preferred();
  expect(shownAlert()?.message).toBe('Bank account successfully linked.');
  expect(history()).toEqual(['Home', 'ACHLinkComplete']);
  // Two links, each opening the bank's pages once. Coming back from the choice of an address has
  // not opened them again.
  expect(openPages).toHaveBeenCalledTimes(2);
});

// In the first case the page of the bank is gone, in the second it stays below another page. Both
// must end without the bank's pages.
test.each([
  ['gone back', goBack],
  ['opened another page', () => open('GiftCardAmountEntry')],
])('the bank’s pages do not come up for a member who has %s meanwhile', async (_, leave) => {
  await begin();
  atTheBank({});
  await open('ACHIntroduction');
  // The request for the token is stopped halfway, which gives the member time to leave.
  await sandbox.fault({ on: '/api/v2/plaid/create-link-token', held: true });
  await press('Get Started');
  await sandbox.heldRequest();
  await leave();
  // Noted after leaving. It contains `ACHLinkPlaid` only if another page was opened over it, and
  // then one more step back is needed.
  const opened = history();
  await sandbox.release();
  // Without this wait the last check could pass merely because the token had not arrived yet.
  await waitFor(async () =>
    expect((await sandbox.requests('/api/v2/plaid/create-link-token'))[0]?.status).toBe(200),
  );
  // Whoever comes back to the page of the bank does not stay there.
  if (opened.includes('ACHLinkPlaid')) await goBack();
  await waitFor(() => expect(history()).toEqual(['Home', 'ACHIntroduction']));
  expect(openPages).not.toHaveBeenCalled();
});

test('whoever is elsewhere when their bank is linked finds the result on the way back', async () => {
  await begin();
  atTheBank({});
  // Holds a later request than the test before: the bank's pages are done, and the link itself is
  // under way.
  await sandbox.fault({ on: '/api/v2/plaid/populate-user-data', held: true });
  await open('ACHIntroduction');
  await press('Get Started');
  await sandbox.heldRequest();
  await open('GiftCardAmountEntry');
  await sandbox.release();
  await waitFor(() => expect(shownAlert()?.message).toBe('Bank account successfully linked.'));
  // The alert has come, but the member is not pulled away from the page they are on.
  expect(history().at(-1)).toBe('GiftCardAmountEntry');
  // The result was kept for this moment. Focus on the bank's page shows it and clears the road
  // that led there.
  await goBack();
  await preferred();
  expect(history()).toEqual(['Home', 'ACHLinkComplete']);
});

test('a page of the bank that still lies below a failure links anew when it is opened', async () => {
  await begin();
  atTheBank({ yieldsNoAccount: true });
  await open('ACHIntroduction');
  await press('Get Started');
  await title('There was an error linking your bank');
  // After a failure the earlier pages stay, unlike after a success, so the member can go back and
  // try again.
  expect(history()).toEqual(['Home', 'ACHIntroduction', 'ACHLinkPlaid', 'ACHLinkComplete']);

  atTheBank({ bank: 'Cascade Credit Union' });
  // The new params are what tells this from a mere return: the page starts afresh instead of
  // closing itself.
  await open('ACHLinkPlaid', { returnRoute: { route: 'AccountsAndCards' } });
  await screen.findByText(/^Your bank institution Cascade Credit Union was .* has been set/);
  // The success has taken the failed result and the pages before it out of the history as well.
  expect(history()).toEqual(['Home', 'ACHLinkComplete']);
  expect(openPages).toHaveBeenCalledTimes(2);
});
