/*
 * Plays a member who opens gift cards from the list or by a link, types the PIN, leaves, comes
 * back and changes a card. The real pages run against a sandbox server, and the tests look at the
 * screen, the navigation history, the store and the requests that were sent. Most tests begin with
 * openCards, which sets up the cards and the session, and go on with openCard, which gets past the
 * PIN pad. Faults are set just before the step whose request they should meet. The store is shared
 * by all tests, so each one ends with a logout.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { CheckPin } from '@/components/pin/CheckPin';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { forgetHeldTokens } from '@/hooks/security/heldToken';
import { logoutUser } from '@/hooks/session/logout';
import { clipboard } from '@/platform/clipboard';
import { standIns } from '@/platform/standIns';
import { setActionSelectedAccountId } from '@/store/actions';
import { store } from '@/store/store';
import {
  Blank,
  goBack,
  history,
  open,
  renderRoutes,
  typeFast,
  withoutScreens,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { MyCards } from './MyCards';
import { GiftCardInWallet } from './reveal/GiftCardInWallet';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const ada = 'ada@zelto.test';
const query = '/api/v2/user/gift-card/query';

/**
 * Filled in when Home renders, so a test can call it only after renderRoutes. It lets a test open
 * a card without going through the list.
 */
let openByLink: ReturnType<typeof useGiftCard>['selectPurchasedGiftCardByGiftCardId'];

/** A link to a card is opened by the app itself, below all pages. */
function Home() {
  openByLink = useGiftCard().selectPurchasedGiftCardByGiftCardId;
  return null;
}

/**
 * Pages whose content does not matter here are blank, but they still take their place in the
 * history.
 */
const routes = {
  Home,
  MyCards,
  GiftCardInWallet,
  VisaPrepaidIntermediate: Blank,
  CheckPin,
  Support: Blank,
};
const ids = { GiftCardInWallet: 'giftCardId' };

/** Opens the list of a member who holds these cards. */
async function openCards(giftCards: Parameters<typeof sandbox.give>[1]['giftCards']) {
  // The order counts: the cards exist before the member signs in, and the list is opened last, so
  // its first load already finds them.
  withoutScreens();
  await sandbox.give(ada, { giftCards });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes(routes, ids);
  await open('MyCards');
}

// Restoring the mocks puts the real clock back. Without it the shifted time of one test would
// carry over into the next, and PINs would run out there.
afterEach(async () => {
  jest.restoreAllMocks();
  withoutScreens();
  await act(logoutUser);
});

/**
 * Waits for the text to appear and fails if it is there more than once.
 */
const press = async (text: string) => user.press(await screen.findByText(text));
const alert = () => store.getState().alerts.alert;
const selected = () => store.getState().giftCard.selectedGiftCard;

/** The pad passes by itself while an earlier PIN counts. */
async function openCard(shop: string) {
  // A tap may lead to the pad or straight to the card, so it waits for either. The digits are
  // typed only if the pad really shows them. It returns once the card's page is on top, which may
  // be before its code has arrived.
  await press(shop);
  await waitFor(() => expect(history().at(-1)).toMatch(/CheckPin|GiftCardInWallet/));
  if (history().at(-1) === 'CheckPin' && screen.queryByLabelText('1')) await typeFast('1234');
  await waitFor(() => expect(history().at(-1)).toBe('GiftCardInWallet'));
}

/**
 * One card has a long number and a PIN, the other a short code with letters and no PIN, so each
 * can be told from the other on screen.
 */
const two = [
  { shop: 'Harbor Coffee', code: '6006491259384420', pin: '4417' },
  { shop: 'Copper Pan', code: 'PAN-1', pin: null },
];

test('a card shows its code to whoever knows the PIN, keeps it from replays, and copies it', async () => {
  await openCards(two);
  await openCard('Harbor Coffee');
  const code = await screen.findByTestId('coupon-code');
  expect(code).toHaveTextContent('6006491259384420');
  const drawn = await screen.findAllByLabelText('Barcode');
  expect(screen.queryByText(/can’t draw/)).toBeNull();
  // The class may sit on the element itself or on something around it, so this climbs from each
  // secret to the root. Reaching the root without finding it leaves null and fails.
  for (const secret of [code, screen.getByTestId('securityPin-block'), ...drawn]) {
    let place: typeof secret | null = secret;
    while (place && place.props.fsClass !== 'zelto-private') place = place.parent;
    expect(place).not.toBeNull();
  }
  await user.press(screen.getByLabelText('Copy code'));
  await waitFor(() => expect(alert()?.message).toBe('Gift card number copied.'));
  expect(await clipboard.getText()).toBe('6006491259384420');

  // The query has to carry the token that the store holds for the PIN.
  const [sent] = await sandbox.requests(query);
  expect(sent?.headers.authorization).toBe(`Bearer ${store.getState().pay.pinAuthToken}`);
  // Leaving the page empties the selection in the store, so the card does not linger there.
  await goBack();
  await waitFor(() => expect(selected()).toEqual({}));
});

test('whoever opens the app after the PIN has run out finds no code, and no picture of it among the open apps', async () => {
  await openCards(two);
  await openCard('Harbor Coffee');
  await screen.findByTestId('coupon-code');
  const be = (state: 'active' | 'background') => act(() => standIns.send({ type: 'appState', state }));
  // The real function is taken before the spy replaces it. Otherwise the mock would call itself
  // without end.
  const { now } = Date;
  // Read anew at each call, so the test moves the clock by assigning to it. It starts at 6 minutes
  // and jumps to 20, which makes the second absence 14 minutes long.
  let minutes = 6;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);

  await be('background');
  expect(screen.getByTestId('away-cover')).toBeOnTheScreen();
  // Nobody has to type it again after a look at a message.
  await be('active');
  expect(screen.queryByTestId('away-cover')).toBeNull();
  expect(screen.getByTestId('coupon-code')).toBeOnTheScreen();

  // The card now lies under another page. It must go all the same, which the history shows: the
  // wallet page is missing between MyCards and Support.
  await open('Support');
  await be('background');
  minutes = 20;
  await be('active');
  expect(history()).toEqual(['Home', 'MyCards', 'Support']);
});

// The second case puts a page on top of the card, to show that coming back removes that page as
// well.
test.each([
  ['the card', []],
  ['its celebration', ['VisaPrepaidIntermediate']],
] as const)(
  'whoever comes back to %s gets the card for the PIN, and hears what follows it only once they are done',
  async (_, above) => {
    await openCards(two);
    await openCard('Harbor Coffee');
    await screen.findByTestId('coupon-code');
    const onFinish = jest.fn();
    // Opens the same card again, this time with a callback, since opening it from the list passes
    // none.
    await open('GiftCardInWallet', { giftCardId: selected().giftCardId, onFinish });
    for (const page of above) await open(page);
    await comeBackAfter(6);
    // The pad takes the place of the card and of whatever lay above it.
    await waitFor(() => expect(history()).toEqual(['Home', 'MyCards', 'CheckPin']));
    expect(screen.queryByTestId('coupon-code')).toBeNull();
    await screen.findByLabelText('1');
    await typeFast('1234');
    await screen.findByTestId('coupon-code');
    // Being replaced by the pad and shown again does not count as finishing. Only the member's own
    // step back does, and it calls the callback once.
    expect(onFinish).not.toHaveBeenCalled();
    await goBack();
    await waitFor(() => expect(onFinish).toHaveBeenCalledTimes(1));
  },
);

// The refunded card is listed as inactive. Its page still opens and keeps the payment details, but
// the code is left out.
test('a refunded card shows no code that a cashier would refuse', async () => {
  await openCards([{ ...two[0], isRefunded: true }]);
  await press('Inactive');
  await openCard('Harbor Coffee');
  await screen.findByText('This card has been refunded and can no longer be used.');
  expect(screen.queryByTestId('coupon-code')).toBeNull();
  expect(screen.getByText('Payment Details')).toBeOnTheScreen();
});

test('a link to another card shows nothing of it to whoever leaves the PIN pad', async () => {
  await openCards(two);
  await openCard('Copper Pan');
  // Kept as an element, so it can be checked later that this very text has left the screen.
  const other = await screen.findByText('PAN-1');
  // The id must be read while the card is open, because going back clears the selection.
  const panId = selected().giftCardId ?? '';
  await goBack();
  await openCard('Harbor Coffee');
  expect(other).not.toBeOnTheScreen();
  await screen.findByTestId('coupon-code');
  // Without this the PIN typed earlier would still count, and the link would open the card without
  // asking.
  await act(async () => forgetHeldTokens());
  // Clears the record, so that the count of zero below speaks only of the link that was given up
  // at the pad.
  await sandbox.forgetRequests();

  await act(() => openByLink(panId));
  expect(history().at(-1)).toBe('CheckPin');
  await goBack();
  expect(screen.getByTestId('coupon-code')).toHaveTextContent('6006491259384420');
  expect(await sandbox.requests(query)).toHaveLength(0);

  // This time the PIN is typed. The second card opens on top of the first instead of replacing it,
  // so the history holds two wallet pages.
  await act(() => openByLink(panId));
  await typeFast('1234');
  expect(await screen.findByText('PAN-1')).toBeOnTheScreen();
  expect(history()).toEqual(['Home', 'MyCards', 'GiftCardInWallet', 'GiftCardInWallet']);
  // Following the link to the card that is already open leaves that card on screen and selected.
  await act(() => openByLink(panId));
  expect(screen.getByText('PAN-1')).toBeOnTheScreen();
  expect(selected().merchantByOfferingMerchantId?.name).toBe('Copper Pan');
  // Whoever was at the till with the first one finds it again.
  await goBack();
  expect(screen.getByTestId('coupon-code')).toHaveTextContent('6006491259384420');
  // The store holds one selected card for both pages, so it has to turn back to the first one.
  // That may come after the page is visible, hence the wait.
  await waitFor(() => expect(selected().merchantByOfferingMerchantId?.name).toBe('Harbor Coffee'));
});

test('a link to a card of another account says whose it is; one of another member says so and closes', async () => {
  withoutScreens();
  await signInOnPhone(sandbox, 'gia');
  const { customerAccounts, businessAccounts } = store.getState().user.user.selectableAccounts ?? {};
  const bakery = businessAccounts?.[0]?.accountId ?? undefined;
  // The personal account is made the selected one, so that the bakery's card belongs to an account
  // of the same member that is not selected.
  store.dispatch(setActionSelectedAccountId(customerAccounts?.[0]?.accountId ?? null));
  await sandbox.give('gia@zelto.test', { giftCards: [{ giftCardId: 'of-bakery', code: 'FLOUR-1' }] }, bakery);
  await sandbox.give(ada, { giftCards: [{ giftCardId: 'of-ada' }] });
  await renderRoutes(routes);

  await act(() => openByLink('of-bakery'));
  await typeFast('1234');
  expect(await screen.findByText('FLOUR-1')).toBeOnTheScreen();
  expect(screen.getByText(/This card belongs to North Bay Bakery/)).toBeOnTheScreen();
  // The balance cannot be changed while another account is selected.
  expect(screen.queryByText('Update')).toBeNull();
  await goBack();

  await act(() => openByLink('of-ada'));
  // The PIN typed for the first link may still count, in which case the pad shows no digits.
  if (history().at(-1) === 'CheckPin' && screen.queryByLabelText('1')) await typeFast('1234');
  await waitFor(() => expect(alert()?.title).toBe('This card belongs to another member.'));
  expect(history()).toEqual(['Home']);

  await act(() => openByLink('of-bakery'));
  if (history().at(-1) === 'CheckPin' && screen.queryByLabelText('1')) await typeFast('1234');
  // The card's page offers to switch, and doing so selects the bakery's account in the store.
  await press('Switch');
  await waitFor(() => expect(store.getState().selectedAccount.selectedAccountId).toBe(bakery));
});

test('a refused card says so over the list, and the next one asks for the PIN again', async () => {
  await openCards(two);
  // Set before the tap, so that it meets the first query for the card.
  await sandbox.fault({ on: query, status: 401 });
  await press('Harbor Coffee');
  await screen.findByLabelText('1');
  await typeFast('1234');
  await waitFor(() => expect(alert()).not.toBeNull());
  expect(history().at(-1)).toBe('MyCards');
  expect(alert()).toMatchObject({
    title: 'Sorry, this purchase is unavailable at this time.',
    buttons: [{ text: 'Contact support' }],
  });
  await act(hideAlert);
  // One request means that the refusal was not followed by a second try.
  expect(await sandbox.requests(query)).toHaveLength(1);

  // A refusal also ends the PIN that was just typed, so the next card asks for it although no time
  // has passed.
  await press('Copper Pan');
  expect(await screen.findByLabelText('1')).toBeOnTheScreen();
  await typeFast('1234');
  expect(await screen.findByText('PAN-1')).toBeOnTheScreen();
});

test('a card that nobody answers for at the till stays open, and shows once the line is back', async () => {
  await openCards(two);
  await sandbox.fault({ on: query, happened: true });
  await openCard('Harbor Coffee');
  await screen.findByText('Try again');
  const { now } = Date;
  // Moves the clock 360,000 ms, or 6 minutes, ahead. The PIN has run out by then, so trying again
  // leads through the pad.
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 360_000);
  await press('Try again');
  await screen.findByLabelText('1');
  await typeFast('1234');
  expect(await screen.findByTestId('coupon-code')).toHaveTextContent('6006491259384420');
  // The failure was told on the page itself, with its button to try again, and never as an alert.
  expect(alert()).toBeNull();
});

test('a paid card without its code says so, and shows the code once the shop has sent it', async () => {
  // With codeAfterLooks at 2, opening the card and the first check both find nothing, and the
  // second check brings the code.
  await openCards([{ shop: 'Still Lake Spa', code: 'LAKE-1', pin: null, codeAfterLooks: 2 }]);
  await openCard('Still Lake Spa');
  await screen.findByText('Your code is on its way');
  expect(screen.queryByText(/to cashier/)).toBeNull();
  await press('Check for the code');
  await waitFor(() => expect(alert()?.title).toBe('Your code isn’t here yet.'));
  await press('Check for the code');
  expect(await screen.findByText('LAKE-1')).toBeOnTheScreen();
});

test('a code that comes late shows by itself to whoever waits for it, and to whoever comes back', async () => {
  const late = { shop: 'Still Lake Spa', code: 'LAKE-1', pin: null };
  // The spy only records and still lets the timers run. It has to be in place before the card
  // opens, because the timer starts there.
  const tick = jest.spyOn(globalThis, 'setInterval');
  await openCards([{ ...late, codeAfterLooks: 1 }]);
  await openCard('Still Lake Spa');
  await screen.findByText('Your code is on its way');
  // Takes the latest timer with a wait of 5000 ms and calls its function by hand, which saves
  // waiting 5 seconds. If no such timer was set, nothing is called and the search for the code
  // fails.
  const [look] = tick.mock.calls.findLast(([, wait]) => wait === 5000) ?? [];
  await act(async () => look?.());
  expect(await screen.findByText('LAKE-1')).toBeOnTheScreen();

  await openCards([{ ...late, codeAfterLooks: 1 }]);
  await openCard('Still Lake Spa');
  await screen.findByText('Your code is on its way');
  // Comes back with no time gone by, so the PIN still counts and the return itself is what looks
  // for the code again.
  await comeBackAfter(0);
  expect(await screen.findByText('LAKE-1')).toBeOnTheScreen();
});

test('the page says so when there is no card to show', async () => {
  await openCards([]);
  expect(await screen.findByText('No active cards.')).toBeOnTheScreen();
  const onFinish = jest.fn();
  // Opened without an id and with nothing selected. The page closes by itself, and because no card
  // was shown the callback stays silent.
  await open('GiftCardInWallet', { onFinish });
  await waitFor(() => expect(history().at(-1)).toBe('MyCards'));
  expect(alert()?.title).toBe('Sorry, this purchase is unavailable at this time.');
  expect(onFinish).not.toHaveBeenCalled();
});

test('a late answer shows nothing on the page of another card, or in the next session', async () => {
  await openCards(two);
  await sandbox.fault({ on: query, held: true });
  await openCard('Harbor Coffee');
  // Makes sure that the query is on its way before the page is left. Otherwise there would be no
  // late answer to test.
  await sandbox.heldRequest();
  await goBack();
  await openCard('Copper Pan');
  expect(await screen.findByText('PAN-1')).toBeOnTheScreen();
  await act(() => sandbox.release());
  // What is tested is that nothing happens, so there is no change to wait for. The 200 ms give the
  // late answer time to arrive and do harm if it could.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.getByTestId('coupon-code')).toHaveTextContent('PAN-1');
  expect(selected().merchantByOfferingMerchantId?.name).toBe('Copper Pan');

  await goBack();
  await sandbox.fault({ on: query, held: true });
  await openCard('Harbor Coffee');
  await sandbox.heldRequest();
  // The same again across a logout: the answer is released once the session is over, and the
  // selection must still be empty.
  withoutScreens();
  await act(logoutUser);
  await act(() => sandbox.release());
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(selected()).toEqual({});
});

test('what was spent comes off the balance, and the card stays when it cannot be asked for again', async () => {
  await openCards([{ ...two[0], dollars: 25 }]);
  await openCard('Harbor Coffee');
  await press('Update');
  await press('Enter Amount Spent');
  const field = await screen.findByLabelText('Enter amount spent');
  expect(field.props.value).toBe('$25');
  await user.clear(field);
  // The comma is taken as the decimal mark and the third decimal is dropped, so '10,109' becomes
  // $10.10. Taken from $25 that leaves $14.90.
  await user.type(field, '10,109');
  expect(field.props.value).toBe('$10.10');
  // The card was already fetched once on opening, so this refusal meets the second query, the one
  // that follows the update. The update itself is held, to look at the screen while it is under
  // way.
  await sandbox.fault({ on: query, status: 401 });
  await sandbox.fault({ on: 'updateGiftCardDetails', held: true });
  await user.press(within(screen.getByTestId('balance-box')).getByText('Update'));
  await sandbox.heldRequest();
  // The new balance is shown before the server has answered.
  expect(screen.getByText('$14.90')).toBeOnTheScreen();
  await act(() => sandbox.release());
  // Two queries are the one from opening the card and the refused one after the update. The
  // refusal neither closes the page nor raises an alert.
  await waitFor(async () => expect(await sandbox.requests(query)).toHaveLength(2));
  expect(history().at(-1)).toBe('GiftCardInWallet');
  expect(alert()).toBeNull();

  await goBack();
  expect(await screen.findByText('$14.90')).toBeOnTheScreen();
});

test('a card that cannot be taken back stays spent', async () => {
  await openCards([{ ...two[0], status: 'ARCHIVED' }]);
  await press('Inactive');
  await openCard('Harbor Coffee');
  await press('Update');
  // Held and then refused, so both halves can be seen: the store says ACTIVE at once, and goes
  // back to ARCHIVED when the refusal arrives.
  await sandbox.fault({ on: 'updateGiftCardDetails', held: true, status: 400 });
  await press('Undo');
  await sandbox.heldRequest();
  expect(selected().status).toBe('ACTIVE');
  await act(() => sandbox.release());
  await waitFor(() => expect(selected().status).toBe('ARCHIVED'));
  await waitFor(() => expect(alert()?.title).toBe('We couldn’t update your card.'));
});

test('a spent card moves to the other list, and can be taken back', async () => {
  await openCards(two);
  await openCard('Harbor Coffee');
  await press('Update');
  await press('Mark As Spent');
  // Marking the card as spent closes its page and returns to the list, from which the card then
  // disappears.
  await waitFor(() => expect(history().at(-1)).toBe('MyCards'));
  await waitFor(() => expect(screen.queryByText('Harbor Coffee')).toBeNull());
  await press('Inactive');
  expect(await screen.findByText('Harbor Coffee')).toBeOnTheScreen();
  expect(screen.getByText('Used')).toBeOnTheScreen();

  // Taken back from the list this time, through the sheet behind the card's options button,
  // without opening the card.
  await user.press(screen.getByLabelText('More for Harbor Coffee'));
  await press('Mark as Unspent');
  expect(await screen.findByText('No inactive cards.')).toBeOnTheScreen();
  await press('Active');
  expect(await screen.findByText('Harbor Coffee')).toBeOnTheScreen();
  const sent = await sandbox.requests('updateGiftCardDetails');
  const inputs = sent.map(({ body }) => (body as { variables: { input: object } }).variables.input);
  // The arrays must match in length as well as in order, so this also proves that each change was
  // sent exactly once.
  expect(inputs).toMatchObject([{ method: 'ARCHIVE' }, { method: 'ACTIVATE' }]);
});
