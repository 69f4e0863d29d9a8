/*
 * Drives the purchase of a gift card through the real amount page, review sheet and PIN pad,
 * against a sandbox that can refuse, hold or lose an answer. Most tests enter a shop, type or pick
 * an amount, review, confirm, and then compare the navigation history and the purchase requests
 * with what should have happened. The Redux store and the sandbox are shared state, so the setup
 * signs in anew and clears earlier attempts. Faults and dialog answers are queued before the step
 * that uses them, and a held request must be released before its outcome can be checked.
 */
import { StackActions } from '@react-navigation/native';
import { act, renderHook, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { showAlert } from '@/api/alerts';
import { ownAttempts } from '@/api/movementAttempts';
import { updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import { loadFundingSources, loadWithSource } from '@/hooks/funding/loadFundingSources';
import { openSale } from '@/hooks/giftCards/openSale';
import { useActiveZeltoCards } from '@/hooks/giftCards/useZeltoCards';
import { loadLimitsAgain } from '@/hooks/limits/loadLimits';
import { chooseForPurchase, useMerchant } from '@/hooks/merchants/useMerchant';
import { movementKinds } from '@/hooks/payments/movementKinds';
import { forgetHeldTokens } from '@/hooks/security/heldToken';
import { usePinAuth } from '@/hooks/security/usePinAuth';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { logoutUserData } from '@/hooks/session/logout';
import { useAccountSeats } from '@/hooks/session/useAccountSeats';
import { NavigationService } from '@/navigation/NavigationService';
import { appAnalytics } from '@/platform/appAnalytics';
import { attribution } from '@/platform/attribution';
import { standIns } from '@/platform/standIns';
import { GiftCardPurchase } from '@/screens/giftCards/purchase/GiftCardPurchase';
import { GiftCardInWallet } from '@/screens/giftCards/reveal/GiftCardInWallet';
import { PayMerchantsFullList } from '@/screens/merchants/PayMerchantsFullList';
import { CreatePin } from '@/screens/security/CreatePin';
import { TransferConfirmation } from '@/screens/transfers/TransferConfirmation';
import { VirtualCardTransaction } from '@/screens/virtualCards/VirtualCardTransaction';
import {
  setActionBankVerifyMembers,
  setBioAuthPermissionCheckCompleted,
  setCurrentBoostPendingAction,
} from '@/store/actions';
import { setBiometryStatus } from '@/store/memberActions';
import { setPIN } from '@/store/slices/auth';
import { setBiometrySession } from '@/store/slices/biometry';
import { setApplePayOptIn } from '@/store/slices/nativePayment';
import { setApplyBalance, setFundingSource, updatePrimaryPaymentMethod } from '@/store/slices/payment';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  drawerWith,
  goBack,
  history,
  open,
  renderRoutes,
  shownAlert,
  typeFast,
} from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { renderAppHook } from '../../sandbox/renderAppHook';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import type { TestSandbox } from '../../sandbox/testing';
import { merchantNamed } from '../../sandbox/world/merchants';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';
/**
 * Fixed ids let a test compare the source named in a purchase request with the one that it gave to
 * the member.
 */
const CARD = '0f7c1b1e-2d4e-4a57-8a64-6d1f8f1f7a01';
const OTHER_CARD = '0f7c1b1e-2d4e-4a57-8a64-6d1f8f1f7a04';
const BANK = '0f7c1b1e-2d4e-4a57-8a64-6d1f8f1f7a02';
const BOOST = '0f7c1b1e-2d4e-4a57-8a64-6d1f8f1f7a03';

/**
 * Taken from the signature of give, so the helpers below accept whatever the sandbox accepts.
 */
type Gifts = Parameters<TestSandbox['give']>[1];

// The order matters: the seats must be in the store before the first of them can be selected. The
// attempts are emptied last because the store outlives a test, and an attempt left open by one
// would change what the next is told.
beforeEach(async () => {
  await signInOnPhone(sandbox, 'ada');
  const { getAccountByAuth, getAndUpdateSeatsToRedux, selectSeat } = useAccountSeats();
  await getAccountByAuth();
  await getAndUpdateSeatsToRedux();
  selectSeat(store.getState().accountSeats.allSeats[0]);
  store.dispatch({ type: 'SET_MOVEMENT_ATTEMPTS', attempts: [] });
});
// Undoes the spies on the movement loader, attribution and analytics, which would otherwise go on
// failing or altering calls in later tests.
afterEach(() => jest.restoreAllMocks());

/** A member with one card and the page of a shop. */
async function enterShop(shop: string, gifts: Gifts = {}, payer: string | RegExp = /••••/) {
  // openShop returns as soon as the page is open. The two waits after it hold the test until the
  // limits are loaded and a payer is named, because “Review” stays disabled without them. A test
  // about limits that do not load has to call openShop itself.
  await openShop(shop, gifts);
  await waitFor(() => expect(store.getState().limitsAndStats.loaded).toBe(true));
  await screen.findByText(payer);
}

/**
 * Filled by Tabs once it renders, since hooks can run only inside a component. Until then it is
 * empty, which is why its functions are called with “?.”.
 */
const shops: Partial<ReturnType<typeof useMerchant>> = {};

/**
 * Stands in the place of the tabs and draws nothing. Each render copies the current functions of
 * the hook into shops, so the tests can choose a shop as a page would.
 */
function Tabs() {
  Object.assign(shops, useMerchant());
  return null;
}

/**
 * Prepares the member's money, chooses the shop and opens the amount page, in that order. CardPage
 * is what opens for a bought card; it is blank unless a test needs the real page to load the card.
 */
async function openShop(shop: string, gifts: Gifts, CardPage: ComponentType = Blank) {
  // The gifts are spread last, so they replace the defaults: with { cash: 20 } the member has $20
  // in cash, no rewards and the one default card. A list replaces the default list whole, so
  // bankCards: [] leaves no card.
  await sandbox.give(login, {
    cash: 0,
    rewards: 0,
    giftCardBalance: 0,
    purchases: {},
    boosts: [],
    bankAccounts: [],
    paypalAccounts: [],
    bankCards: [{ bankCardId: CARD }],
    ...gifts,
  });
  await loadFundingSources();
  // Drops a source that an earlier test picked, so that the page chooses the payer by itself.
  store.dispatch(setFundingSource(null, 'GIFT_CARD'));
  // Else the first purchase offers to pay by face from now on.
  store.dispatch(setBioAuthPermissionCheckCompleted(true));
  // The shop is chosen before the page opens, because an amount page whose shop is not the chosen
  // one closes.
  chooseForPurchase({ merchantId: merchantNamed(shop).merchantId, name: shop, logoUrl: null });
  const pages = {
    BottomTabNavigator: Tabs,
    GiftCardAmountEntry: GiftCardPurchase,
    TransferConfirmation,
    CreatePin,
    ChooseFundingSource: Blank,
    MerchantDetails: Blank,
    PayMerchantsFullList,
    Party: Blank,
    VirtualCardTransaction,
  };
  const DrawerNav = drawerWith(pages, { GiftCardAmountEntry: 'merchantId' });
  await renderRoutes({ DrawerNav, GiftCardInWallet: CardPage, VisaPrepaidIntermediate: Blank });
  await open('GiftCardAmountEntry');
}

const press = (name: string | RegExp) => userEvent.press(button(name));
const pick = (card: string) => userEvent.press(screen.getByText(card));

/**
 * Presses one key for each character, so “5.19” is four presses, with the point found under its
 * spoken name.
 */
async function type(amount: string) {
  for (const key of amount) await press(key === '.' ? 'Decimal point' : key);
}

/** The limits are asked for anew when something else is to pay. */
async function review() {
  await waitFor(() => expect(button('Review')).toBeEnabled());
  await press('Review');
}

async function confirm() {
  // The button can be disabled for a moment after the sheet opens. A press in that time would be
  // lost, so the wait comes first.
  await waitFor(() => expect(button('Confirm payment')).toBeEnabled());
  await press('Confirm payment');
}

/**
 * Waits for the empty pad before typing, so that all four digits land on it. For a member whose
 * PIN still counts no pad appears; such tests call confirm alone.
 */
async function confirmWithPin() {
  await confirm();
  await screen.findByLabelText('0 of 4 digits entered');
  await typeFast('1234');
}

/**
 * Proves the PIN once and keeps the token as the biometry session, with an empty string if none
 * came. From then on confirm is enough to send a purchase, without a pad.
 */
async function payByFace() {
  const { result } = await renderHook(usePinAuth);
  store.dispatch(setBiometrySession((await result.current.pinAuth({ pin: '1234' })) ?? ''));
  store.dispatch(setBiometryStatus(true));
}

/**
 * Gives the input of each purchase request in the order sent, refused ones included. One decline
 * followed by one sale therefore gives two entries.
 */
const inputs = async () =>
  (await sandbox.requests('purchaseGiftCard')).map(
    ({ body }) => (body as { variables: { input: Record<string, unknown> } }).variables.input,
  );

/**
 * The history after a sale: the amount page and the PIN pad are gone, so going back from the card
 * leads to the tabs.
 */
const bought = ['BottomTabNavigator', 'GiftCardInWallet'];

test('a card outside the free range is sold as itself, and the offer follows what is typed after it', async () => {
  await enterShop('Puzzle Attic');
  // Relies on the order of this shop's offers in the sandbox: first the free amount, then the
  // fixed card, then the flash deal.
  const [free, fixed, flash] = merchantNamed('Puzzle Attic').offers.map(({ offerId }) => offerId);
  await pick('$500.00');
  await waitFor(() => expect(button('Review')).toBeEnabled());
  expect(screen.getByLabelText('Amount: $500')).toBeOnTheScreen();
  expect(store.getState().giftCard.selectedGiftCardOffer).toMatchObject({ offer_id: fixed });

  // Pressing the amount turns from the picked card to the keypad. Deleting one digit makes $50 of
  // $500, and the selected offer changes from the fixed one to the free one with it.
  await press('Amount: $500');
  await press('Delete');
  expect(screen.getByLabelText('Amount: $50')).toBeOnTheScreen();
  expect(store.getState().giftCard.selectedGiftCardOffer).toMatchObject({ offer_id: free });
  // Two more presses empty the remaining 50, so that the 20 typed next stands alone.
  await press('Delete');
  await press('Delete');
  await type('20');
  await review();
  // The deal adds $2.00 to the typed $20, so the sheet shows $22.00. The request must carry the
  // value 22 and the id of the flash offer, not that of the free one.
  await press('Add $2.00 to earn 12%');
  const sheet = within(screen.getByLabelText('Puzzle Attic giftcard'));
  expect(await sheet.findByText('$22.00')).toBeOnTheScreen();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  expect(await inputs()).toMatchObject([{ value: 22, offerId: flash, bankCardId: CARD }]);
});

test('the keypad goes on from the value of a card: a point adds cents, and a digit begins anew', async () => {
  await enterShop('Big Crate Wholesale');
  await pick('$50.00');
  await press('Amount: $50');
  // A point continues the picked value, so 50 becomes 50.5. A digit, as further below, starts
  // over: 6 gives 6 and not 506.
  await type('.5');
  await screen.findByLabelText('Amount: $50.5');
  await pick('$50.00');
  await press('Amount: $50');
  await type('6');
  await screen.findByLabelText('Amount: $6');
});

test('the card that a member picked pays again as soon as what is typed earns its fee', async () => {
  await enterShop('Big Crate Wholesale', {
    bankCards: [{ bankCardId: CARD, cardType: 'CREDIT' }],
    bankAccounts: [{ dollars: 900, bankAccountId: BANK }],
  });
  // A function and not a constant, because the payer changes during the test and has to be read
  // from the store each time.
  const payer = () => store.getState().payment.fundingSources.GIFT_CARD.selectedFundingSource?.id;
  await pick('$50.00');
  // This is the member's own pick. The page may set it aside for an amount at which the card does
  // not earn its fee, but has to remember it.
  await act(() =>
    store.dispatch(setFundingSource(store.getState().payment.bankCards[0] ?? null, 'GIFT_CARD')),
  );
  expect(payer()).toBe(CARD);
  await press('Amount: $50');
  await type('60');
  // At $60 the bank takes over without the member having chosen it. At $100 the card pays again,
  // with no second pick in between.
  await waitFor(() => expect(payer()).toBe(BANK));
  // One Delete for each of the two digits of 60.
  for (const _ of '60') await press('Delete');
  await type('100');
  await waitFor(() => expect(payer()).toBe(CARD));
});

test('a card stands among the member’s cards as soon as it is bought', async () => {
  await enterShop('Big Crate Wholesale');
  await pick('$50.00');
  // Reads lag by a minute, far longer than the waits here. The new card must therefore reach the
  // list from what the phone knows of its own purchase.
  await sandbox.settings({ readsBehindMs: 60_000 });
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  const { giftCardId } = store.getState().giftCard.selectedGiftCard;
  const { result } = await renderAppHook(() => useActiveZeltoCards('GIFT_CARD'));
  await waitFor(() => expect(result.current.activeCards).toMatchObject([{ cardId: giftCardId }]));
  const [card] = result.current.activeCards;
  expect(card).toMatchObject({ merchant: { name: 'Big Crate Wholesale' }, isActive: true });
  expect(Number(card?.balance)).toBe(50);
});

test('nobody confirms with their card while the bank that they have just linked is not there yet', async () => {
  await enterShop('Big Crate Wholesale');
  await pick('$50.00');
  await review();
  await waitFor(() => expect(button('Confirm payment')).toBeEnabled());
  // The load is started but not awaited: the bank that it looks for does not exist until the next
  // give. In the meantime “Confirm payment” must be disabled, or the card would pay although the
  // member has just linked a bank.
  await act(async () => void loadWithSource(BANK));
  expect(button('Confirm payment')).toBeDisabled();
  await sandbox.give(login, { bankAccounts: [{ dollars: 900, bankAccountId: BANK }] });
  await waitFor(() => expect(button('Confirm payment')).toBeEnabled());
  expect(store.getState().payment.achAccounts).toMatchObject([{ id: BANK }]);
});

test('a flash deal that costs more than the balance that pays is not offered', async () => {
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  // The balance of $20 is all that can pay, as the list of cards is empty. With the deal the
  // purchase would cost $22, so the offer to add $2.00 must not appear, while the plain $20.00
  // still can be reviewed.
  await enterShop('Puzzle Attic', { cash: 20, bankCards: [] }, /Zelto balance/i);
  await press('Amount: $0.00');
  await type('20');
  await review();
  expect(screen.queryByText(/^Add \$2\.00/)).toBeNull();
  expect(within(screen.getByLabelText('Puzzle Attic giftcard')).getByText('$20.00')).toBeOnTheScreen();
});

test('a sheet that opens for no amount buys nothing', async () => {
  await enterShop('Harbor Coffee');
  // The parameter opens the review sheet directly, before any amount is typed. Confirming then
  // leaves the history as it was: no PIN pad and no card.
  await open('GiftCardAmountEntry', { isConfirmationModalOpen: true });
  await confirm();
  expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']);
});

const { merchantId: otherShop = '' } = merchantNamed('Moonbean Roasters');

/** What leads to another purchase, and the page that it opens. */
const roadsElsewhere: [string, string, () => unknown][] = [
  [
    'a shop',
    'MerchantDetails',
    () => shops.selectMerchant?.({ merchantId: otherShop, name: 'Moonbean Roasters' }),
  ],
  ['the link of a shop', 'MerchantDetails', () => shops.fetchAndSelectMerchantByMerchantId?.(otherShop)],
  ['a party', 'Party', () => openSale(() => NavigationService.openOver('Party', { partyId: 'party' }))],
];

/**
 * The result is dropped on purpose. A road may wait for the answer to a dialog or for a request,
 * and act must not wait for its end.
 */
const go = (elsewhere: () => unknown) => act(async () => void elsewhere());

test.each(roadsElsewhere)(
  'whoever has begun a purchase is asked before %s takes its place, and it stays whole or closes',
  async (_, page, goElsewhere) => {
    // Two cards are needed to see whether a pick survives: the second one is picked, so a purchase
    // that lost its choice could show the first one in the request.
    await enterShop('Harbor Coffee', { bankCards: [{ bankCardId: CARD }, { bankCardId: OTHER_CARD }] });
    const other = store.getState().payment.bankCards.find(({ bankCardId }) => bankCardId === OTHER_CARD);
    await act(() => store.dispatch(setFundingSource(other ?? null, 'GIFT_CARD')));
    await type('25');
    await review();
    // The answer is queued before the road is taken, because the dialog is answered as soon as it
    // is asked.
    standIns.next('dialog', 'Stay');
    await go(goElsewhere);
    expect(standIns.calls('system').at(-1)?.args[0]).toBe('Leave this page?');
    expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']);
    await confirm();
    await screen.findByLabelText('0 of 4 digits entered');

    // The same question now comes while the PIN pad is open. After “Stay” the pad must still take
    // the four digits and finish the purchase that was reviewed.
    standIns.next('dialog', 'Stay');
    await go(goElsewhere);
    await typeFast('1234');
    await waitFor(() => expect(history()).toEqual(bought));
    const [own] = merchantNamed('Harbor Coffee').offers;
    // Amount, offer and card are all those from before the two questions. A road that had already
    // switched the shop or cleared the source would show here.
    expect(await inputs()).toMatchObject([{ value: 25, offerId: own?.offerId, bankCardId: OTHER_CARD }]);

    await goBack();
    chooseForPurchase({ merchantId: merchantNamed('Harbor Coffee').merchantId, name: '', logoUrl: null });
    await open('GiftCardAmountEntry');
    await type('30');
    standIns.next('dialog', 'Leave');
    await go(goElsewhere);
    await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', page]));
    // Leaving also clears the picked card, so it cannot pay at the next shop.
    expect(store.getState().payment.fundingSources.GIFT_CARD.selectedFundingSource).toBeNull();
  },
);

test('whoever would rather stay with a purchase can still press the shops of a list that lies over it', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await open('PayMerchantsFullList');
  // The first answer keeps the list open and the shop must react to a second press. A list that
  // blocked itself after the first press would not reach the shop in the second round.
  for (const answer of ['Stay', 'Leave']) {
    standIns.next('dialog', answer);
    await userEvent.press(await screen.findByText('Moonbean Roasters'));
  }
  await waitFor(() => expect(history().at(-1)).toBe('MerchantDetails'));
});

test('of two shops that want to open while the question waits, the last one does', async () => {
  const { merchantId: lastShop = '' } = merchantNamed('Quickstep');
  await enterShop('Harbor Coffee');
  await type('25');
  // One answer is queued for two shops, as they share one question.
  standIns.next('dialog', 'Leave');
  // Both roads start before the dialog is answered. The page opens once, and the store must name
  // the shop that came last.
  await go(() => [otherShop, lastShop].map((id) => shops.fetchAndSelectMerchantByMerchantId?.(id)));
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'MerchantDetails']));
  expect(store.getState().giftCard.selectedGiftCardMerchant.merchantId).toBe(lastShop);
});

test('a purchase on its way is nothing to ask about: another shop opens, and the end is told there', async () => {
  const openOther = () => shops.selectMerchant?.({ merchantId: otherShop, name: 'Moonbean Roasters' });
  const asked = () => standIns.calls('system').filter(({ call }) => call === 'dialog');
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  // Holding the payment keeps the purchase on its way while the member opens another shop. Its
  // refusal then has to be told on that shop's page, without moving the member back.
  await sandbox.fault({ on: 'payment', code: 'BC-0004', held: true });
  await confirmWithPin();
  await sandbox.heldRequest();
  await go(openOther);
  expect(history()).toEqual(['BottomTabNavigator', 'MerchantDetails']);
  await sandbox.release();
  await waitFor(() => expect(shownAlert()?.title).toBe('Card declined.'));
  expect(history()).toEqual(['BottomTabNavigator', 'MerchantDetails']);

  await goBack();
  chooseForPurchase({ merchantId: merchantNamed('Harbor Coffee').merchantId, name: '', logoUrl: null });
  await open('GiftCardAmountEntry');
  await type('25');
  await review();
  await sandbox.fault({ on: 'purchaseGiftCard', late: true });
  // No pad is expected this time, because the PIN typed for the first purchase still counts.
  await confirm();
  await sandbox.heldRequest();
  await go(openOther);
  await sandbox.release();
  await waitFor(() =>
    expect(history()).toEqual(['BottomTabNavigator', 'MerchantDetails', 'GiftCardInWallet']),
  );
  // Covers both purchases: neither the declined one nor the one that succeeded led to a question
  // when the other shop was opened.
  expect(asked()).toEqual([]);
});

test('a page whose shop is no longer the chosen one sells nothing more', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await open('ChooseFundingSource');
  // The shop changes while another page lies over the amount page. Going back uncovers an amount
  // page that no longer matches the chosen shop, and it closes by itself.
  await act(() => chooseForPurchase({ merchantId: otherShop, name: 'Moonbean Roasters', logoUrl: null }));
  await goBack();
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator']));
});

test('who has no PIN makes one first, finds the sheet open again, and need not type the PIN once more', async () => {
  // Without digits the member has no PIN in the sandbox. The phone learns this only from
  // getAndUpdateUserToRedux, which is therefore called before the purchase is confirmed.
  await sandbox.changeMember(login, { pin: { digits: null, wrongTries: 0, provenUntil: 0 } });
  await enterShop('Harbor Coffee');
  await getAndUpdateUserToRedux();
  await type('25');
  await review();
  await confirm();
  await screen.findByText('Create a PIN');
  await typeFast('1234');
  await screen.findByLabelText('0 of 4 digits entered');
  // The new PIN is typed twice, once to set it and once to repeat it. It counts as proven from
  // there, which is why the last step is confirm and not confirmWithPin.
  await typeFast('1234');
  await waitFor(() => expect(history()).not.toContain('CreatePin'));
  await confirm();
  await waitFor(() => expect(history()).toEqual(bought));
});

test('whose account is halted learns why before the PIN, and goes on once it is approved', async () => {
  // Changes the member in the sandbox and then loads them into the store, so that both sides
  // agree. Compare forgetApproval below, which changes the store alone.
  const become = async (trustStatus: 'LOCKED' | 'PASS') => {
    await sandbox.changeMember(login, { trustStatus });
    await getAndUpdateUserToRedux();
  };
  await become('LOCKED');
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await confirm();
  const notice = () => container.getCurrentRoute()?.params;
  await waitFor(() => expect(notice()).toMatchObject({ reviewType: 'LOCKED_ACCOUNT' }));

  await become('PASS');
  // The notice has to close by itself once the store says PASS; the test presses nothing for it.
  await waitFor(() => expect(history()).not.toContain('VirtualCardTransaction'));
  // What the phone holds may be older than the approval.
  const forgetApproval = () =>
    act(() =>
      store.dispatch({ type: 'SET_USER', user: { ...store.getState().user.user, trustStatus: 'REVIEW' } }),
    );
  // Now the phone says REVIEW while the sandbox says PASS. Confirming must ask for the member
  // again and not go by the stale status.
  await forgetApproval();
  await review();
  await sandbox.fault({ on: 'userByUserId', held: true });
  await confirm();
  await sandbox.heldRequest();
  // Who goes elsewhere meanwhile buys nothing.
  await open('ChooseFundingSource');
  await sandbox.release();
  await waitFor(() => expect(store.getState().user.user.trustStatus).toBe('PASS'));
  // Lets work that is already waiting run to its end. Without it the next check could pass simply
  // because a wrong PIN page had not opened yet.
  await act(async () => {});
  expect(history().at(-1)).toBe('ChooseFundingSource');
  await goBack();

  await forgetApproval();
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
});

test('what is out of stock can only be dismissed, and is not offered again', async () => {
  await enterShop('Big Crate Wholesale');
  await pick('$100.00');
  await review();
  // Another member takes the card after the review, so this phone still believes it is in stock
  // and learns otherwise from the refusal.
  await sandbox.buy('ben@zelto.test', 'Big Crate Wholesale', 100);
  await confirmWithPin();
  const sheet = within(await screen.findByLabelText('Out of stock'));
  expect(sheet.queryByText(/again|Switch/)).toBeNull();
  await userEvent.press(sheet.getByText('Dismiss'));
  expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']);
  // The card of $250 was gone before.
  await waitFor(() => expect(screen.getAllByText('Out of stock')).toHaveLength(2));
  // The sold-out choice is cleared as well: the amount is back at zero and “Review” is disabled,
  // so the same card cannot be sent again by pressing on.
  expect(screen.getByLabelText('Amount: $0.00')).toBeOnTheScreen();
  expect(button('Review')).toBeDisabled();
});

test('what was picked for one purchase does not pay the next', async () => {
  await enterShop('Harbor Coffee', { bankCards: [{ bankCardId: CARD }, { bankCardId: OTHER_CARD }] });
  const payer = () => store.getState().payment.fundingSources.GIFT_CARD.selectedFundingSource?.id;
  // Which of the two cards pays by default is read and not assumed. The test then picks whichever
  // is the other one.
  const usual = payer();
  const other = store.getState().payment.bankCards.find(({ id }) => id !== usual);
  await act(async () => void store.dispatch(setFundingSource(other ?? null, 'GIFT_CARD')));
  expect(payer()).toBe(other?.id);
  // Going back ends the purchase, and the pick has to end with it, although the store itself
  // stays.
  await goBack();
  await open('GiftCardAmountEntry');
  await waitFor(() => expect(payer()).toBe(usual));
});

const cardOf = (id: string) => store.getState().payment.bankCards.find(({ bankCardId }) => bankCardId === id);

test.each<[string, RegExp | undefined, () => unknown]>([
  [
    'it is removed on another phone',
    /^Checking .+ would pay now, not .+4243\.$/,
    async () => {
      // The list replaces the old one, so the card ending in 4243 is gone. The phone finds out
      // with the load that follows.
      await sandbox.give(login, { bankCards: [{ bankCardId: CARD, lastFourDigits: '4244' }] });
      await loadFundingSources();
    },
  ],
  [
    'another card becomes the primary one',
    /4244 would pay now, not .+4243\.$/,
    () => store.dispatch(updatePrimaryPaymentMethod(cardOf(CARD) ?? {})),
  ],
  [
    'a bank without fees does',
    undefined,
    () => store.dispatch(updatePrimaryPaymentMethod(store.getState().payment.achAccounts[0] ?? {})),
  ],
])('of a picked card a review tells what pays in its place when %s', async (_, message, change) => {
  await enterShop('Harbor Coffee', {
    bankCards: [
      { bankCardId: CARD, lastFourDigits: '4244' },
      { bankCardId: OTHER_CARD, lastFourDigits: '4243' },
    ],
    bankAccounts: [{ dollars: 900 }],
  });
  // The card ending in 4243 is picked by hand in each of the three cases, and the change then
  // takes its place as payer away.
  await act(async () => void store.dispatch(setFundingSource(cardOf(OTHER_CARD) ?? null, 'GIFT_CARD')));
  await type('25');
  await review();
  const sheet = within(await screen.findByLabelText('Harbor Coffee giftcard'));
  await sheet.findByText(/4243/);
  // The change is awaited here, because one of the cases loads the sources again and the checks
  // need its result.
  await act(async () => void (await change()));
  // With a message the sheet must also close, so that nobody confirms a payer that they have not
  // read. Without one the bank costs no fee: the sheet stays open, names the bank, and no alert
  // appears.
  if (message) {
    await waitFor(() => expect(shownAlert()?.message).toMatch(message));
    await waitFor(() => expect(screen.queryByLabelText('Harbor Coffee giftcard')).toBeNull());
  } else {
    await sheet.findByText(/Checking|1001/);
    expect(shownAlert()).toBeFalsy();
  }
});

test('a vendor that did not answer is asked again under the same key, from the page and not from a second PIN pad', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'payment', code: 'G-0009' });
  await confirmWithPin();
  await userEvent.press(await screen.findByText('Try again'));
  await waitFor(() => expect(history()).toEqual(bought));
  const [first, second, ...more] = await sandbox.requests('purchaseGiftCard');
  // The equal key marks the second request as a repeat of the first, so a card sold by the first
  // would not be sold twice.
  expect(second?.headers['idempotency-key']).toBe(first?.headers['idempotency-key']);
  // Exactly two requests were sent. A retry that also ran by itself would leave a third one here.
  expect(more).toEqual([]);
});

test('who was sold the last card without an answer gets it by trying again', async () => {
  await enterShop('Big Crate Wholesale');
  await pick('$100.00');
  await review();
  // The sale takes place although the answer reports a failure. The list of movements fails as
  // well, up to nine times, so the phone cannot find the sale there.
  await sandbox.fault({ on: 'payment', code: 'G-0009', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400, times: 9 });
  await confirmWithPin();
  // The $100 card that this member has just bought now counts as sold out, next to the $250 one.
  // Even so, “Try again” must stay, since the repeated request is what brings them their card.
  await waitFor(() => expect(screen.getAllByText('Out of stock')).toHaveLength(2));
  await userEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(history()).toEqual(bought));
  expect(await inputs()).toHaveLength(2);
});

test('a vendor that did not answer in time and has sold the card is not said to have refused', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  // Unlike in the test before, the movements can be read here. The phone finds the sale by itself
  // and closes the amount page, without a second request from the member.
  await sandbox.fault({ on: 'payment', code: 'G-0009', happened: true });
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator']));
  // Collects the first argument of each dialog, which is its title. Comparing the whole list also
  // shows that the member was told once and of nothing else.
  const told = standIns.calls('system').flatMap(({ call, args }) => (call === 'dialog' ? [args[0]] : []));
  expect(told).toEqual([expect.stringMatching(/^Your \$25\.00 card from .+ was bought/)]);
  // Neither kind of alert may remain, as both would speak of a failure.
  expect([shownAlert(), store.getState().declineAlert.alert]).toEqual([null, null]);
});

test('a card that turns up after all takes the offer to try again away', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'payment', code: 'G-0009', happened: true });
  // The movements fail once, so the member is first offered to try again. The next read will
  // succeed.
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await confirmWithPin();
  await screen.findByText('Try again');
  // Going offline and back online makes the app look for open attempts again. It now finds the
  // card, withdraws the offer and tells of the purchase.
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  await waitFor(() => expect(store.getState().declineAlert.alert).toBeNull());
  expect(standIns.calls('system').at(-1)?.args[0]).toMatch(/^Your \$25\.00 card from .+ was bought/);
});

/** Leaves a card of $25 behind whose answer got lost. */
async function loseAnswer(): Promise<void> {
  // The sale happens but its answer fails, and the first look at the movements fails too. Both are
  // needed: with either answer the phone would settle the attempt at once, and the tests below
  // start from one that is still open.
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  await confirmWithPin();
  await waitFor(() => expect(shownAlert()?.message).toMatch('made only once'));
  // After going back twice the tabs alone are left, which the histories expected by the callers
  // rely on.
  await goBack();
  await goBack();
}

/**
 * Opens the amount page without rendering the app or giving money again, so the open attempt is
 * kept. It pushes a page of its own, since a push adds one even where a page of that name is on
 * the stack already.
 */
async function enterAgain(shop: string): Promise<void> {
  chooseForPurchase({ merchantId: merchantNamed(shop).merchantId, name: shop, logoUrl: null });
  await act(() => container.dispatch(StackActions.push('GiftCardAmountEntry', {})));
  await screen.findByText(/••••/);
}

/**
 * The change from offline to online starts the search for lost purchases. The wait for the dialog
 * makes sure that the outcome has arrived before the caller checks what it did to the open pages.
 */
const hearThatItWasBought = async () => {
  for (const isOnline of [false, true]) standIns.set('online', isOnline);
  await waitFor(() => expect(standIns.calls('system').at(-1)?.args[0]).toMatch(/was bought$/));
};

test.each(['review', 'PIN page'])(
  'whoever has the %s of the same open when they hear that it was bought must open that once more',
  async (page) => {
    await loseAnswer();
    // Drops the PIN that was proven for the first purchase. Otherwise confirm would send the
    // second one at once, and the case with the PIN page would have no page to look at.
    forgetHeldTokens();
    await enterAgain('Harbor Coffee');
    await type('25');
    await review();
    await screen.findByText('Total charge');
    if (page === 'PIN page') {
      await confirm();
      await screen.findByLabelText('0 of 4 digits entered');
    }
    await hearThatItWasBought();
    // In both cases the amount page stays and what lay over it closes. Someone who thought they
    // were repeating a lost purchase would otherwise pay for a second card.
    await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']));
    await waitFor(() => expect(screen.queryByText('Total charge')).toBeNull());
    // Nor does anything say any more that the same again costs nothing.
    expect(shownAlert()).toBeNull();
  },
);

test('the review of another shop stays open then, and so does what else is being told', async () => {
  await loseAnswer();
  await enterAgain('Puzzle Attic');
  await pick('$25.00');
  await review();
  await screen.findByText('Total charge');
  // An alert that has nothing to do with the purchase. With autoDismiss off it cannot vanish by
  // itself, so if it is gone at the end, the news of the purchase removed it.
  const other = { title: 'Your cashback has changed', autoDismiss: false };
  await act(() => showAlert(other));
  await hearThatItWasBought();
  // An empty list means that the attempt is settled. The empty act after it gives a wrongly
  // closing sheet the time to close before the checks.
  await waitFor(() => expect(ownAttempts()).toEqual([]));
  await act(async () => {});
  expect(screen.getByText('Total charge')).toBeOnTheScreen();
  expect(shownAlert()).toMatchObject(other);
});

test('whoever buys another one while the first is being processed keeps their PIN page when that ends', async () => {
  let isRunning = true;
  // Taken before the spy is set, so the mock calls the real loader. Calling it through
  // movementKinds inside the mock would call the mock again without end.
  const { load } = movementKinds.purchaseGiftCard;
  jest
    .spyOn(movementKinds.purchaseGiftCard, 'load')
    .mockImplementation(async (offset) => (await load(offset)).map((made) => ({ ...made, isRunning })));
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true });
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator']));
  // The purchase is found but still running, so the dialog says so and not that the card was
  // bought. The member therefore knows of it when they begin another.
  expect(standIns.calls('system').at(-1)?.args[0]).toMatch(/is being processed$/);

  forgetHeldTokens();
  await enterAgain('Harbor Coffee');
  await type('25');
  await review();
  await confirm();
  await screen.findByLabelText('0 of 4 digits entered');
  // The mock reads this variable at each call, so the next load reports the first purchase as
  // finished.
  isRunning = false;
  await hearThatItWasBought();
  await waitFor(() => expect(ownAttempts()).toEqual([]));
  await act(async () => {});
  // Here the PIN page stays, unlike after a lost answer: the member had been told of the first
  // purchase, so the second is meant as another one.
  expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry', 'TransferConfirmation']);
});

test('nor is the same left on review that was opened while the first one was on its way', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  // The answer is held and will then fail, although the sale takes place. That leaves time to open
  // a second purchase of the same card before the first is known to have worked.
  await sandbox.fault({ on: 'purchaseGiftCard', held: true, happened: true });
  await confirmWithPin();
  await sandbox.heldRequest();
  await open('Party');
  await enterAgain('Harbor Coffee');
  await type('25');
  await review();
  await screen.findByText('Total charge');
  await sandbox.release();
  // The amount page left is the second one, above Party. The page of the first purchase has closed
  // beneath it, and the review of the second has closed too.
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'Party', 'GiftCardAmountEntry']));
  await waitFor(() => expect(screen.queryByText('Total charge')).toBeNull());
});

test('who is on another page when their bank declines reads it there, and not again on the way back', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'payment', code: 'BC-0004', held: true });
  await confirmWithPin();
  await sandbox.heldRequest();
  await open('ChooseFundingSource');
  await sandbox.release();
  await waitFor(() => expect(shownAlert()?.title).toBe('Card declined.'));
  // The state is refused and nothing marks it as unseen, because the alert on the other page has
  // told it. The amount page goes by this and stays silent when the member comes back.
  await waitFor(() => expect(ownAttempts()).toMatchObject([{ state: 'refused', isUnseen: undefined }]));
  await goBack();
  expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']);
  expect(screen.queryByLabelText('Your bank declined this transaction')).toBeNull();
});

test('a purchase ends for whoever has gone on to another one: its own pages close alone, and its card opens over the rest', async () => {
  const others = ['ChooseFundingSource', 'TransferConfirmation'];
  // Starts a purchase, waits until its request is held, and lays two more pages over it before
  // letting it end. The fault has to be set before prove, which sends the request.
  const payAndGoOn = async (prove: () => Promise<void>, end: Parameters<typeof sandbox.fault>[0]) => {
    await review();
    await sandbox.fault(end);
    await prove();
    await sandbox.heldRequest();
    await open('ChooseFundingSource');
    // Stands for the PIN page of some other transfer, with a success step that does nothing. The
    // end of the purchase must not mistake this page for its own and close it.
    const other = { transferConfirmationData: { successRoute: async () => {} } };
    await act(() => container.dispatch(StackActions.push('TransferConfirmation', other)));
    await sandbox.release();
  };
  await enterShop('Harbor Coffee');
  await type('25');
  await payAndGoOn(confirmWithPin, { on: 'payment', code: 'BC-0004', held: true });
  await waitFor(() => expect(shownAlert()?.title).toBe('Card declined.'));
  // After a decline the amount page stays where it was, beneath the two others, so that the member
  // can try again from it.
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry', ...others]));
  await goBack();
  await goBack();

  // The PIN still counts, so confirm is enough. This time the purchase succeeds: its amount page
  // is taken out from under the other two, and the card opens on top of them.
  await payAndGoOn(confirm, { on: 'purchaseGiftCard', late: true });
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', ...others, 'GiftCardInWallet']));
});

test.each<[string, Gifts, Gifts, string | RegExp]>([
  [
    'a limit that was used up on another phone',
    {},
    { movedToday: { GIFT_CARD: 2400 } },
    /exceeded your spend limits/,
  ],
  [
    'a bank that has come to need a backup',
    { bankAccounts: [{ bankAccountId: BANK, dollars: 900 }] },
    { bankAccounts: [{ bankAccountId: BANK, dollars: 900, needsBackup: true }] },
    'Backup payment method required',
  ],
  [
    'a card that has run out',
    {},
    { bankCards: [{ bankCardId: CARD, expirationYear: 2020 }] },
    'Payment method expired',
  ],
])('%s is known after the refusal', async (_, before, since, shown) => {
  await enterShop('Harbor Coffee', before);
  await type('200');
  await review();
  // The change comes after the review and is not loaded by the test. The phone still takes the
  // purchase for possible, sends it, and has to learn the reason from what follows the refusal.
  await sandbox.give(login, since);
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']));
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  // The typed 200 is still there, but the reason now holds it up on the page, before another PIN
  // is asked for.
  expect(button('Review')).toBeDisabled();
});

test('after a lost answer to somebody who pays by face, the page goes by new limits, also those of another source', async () => {
  // Comes before the shop is entered, so that the page knows from the start that no pad will be
  // needed.
  await payByFace();
  await enterShop('Harbor Coffee', { paypalAccounts: [{ email: 'ada@pay.test' }] });
  await type('25');
  await review();
  await sandbox.fault({ on: 'purchaseGiftCard', happened: true });
  await sandbox.fault({ on: 'getLatestMovements', status: 400 });
  // Removes the limit requests made while the shop was opened, so that the list below begins with
  // the confirmation.
  await sandbox.forgetRequests();
  await confirm();
  // Lists the payment type of each request for limits, in order. Other operations give an empty
  // array, which flatMap drops.
  const asked = async () =>
    (await sandbox.requests()).flatMap(({ operation, body }) =>
      operation?.startsWith('getLimitsAndStats')
        ? (body as { variables: { input: { paymentMethodType: string } } }).variables.input.paymentMethodType
        : [],
    );
  await waitFor(async () => expect(await asked()).toEqual(['BANK_CARD']));
  const [paypal = null] = store.getState().payment.paypalAccounts;
  await act(() => store.dispatch(setFundingSource(paypal, 'GIFT_CARD')));
  // The lost purchase may have used up part of any limit, so those of PayPal are asked for as well
  // once it is picked, and not taken from an earlier answer.
  await waitFor(async () => expect(await asked()).toEqual(['BANK_CARD', 'PAYPAL']));
});

test('two quick taps of somebody who pays by face buy one card, and a decline shows on the page itself', async () => {
  await payByFace();
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  await confirm();
  await userEvent.press(await screen.findByText('Got it'));
  expect(ownAttempts()).toMatchObject([{ state: 'refused', isUnseen: undefined }]);
  await review();
  await waitFor(() => expect(button('Confirm payment')).toBeEnabled());
  // The handler is taken once and called twice within one act, so both taps come before the page
  // can render again. Two presses through userEvent would leave time for the button to be
  // disabled.
  const { onClick } = button('Confirm payment').props;
  await act(async () => {
    onClick({});
    onClick({});
  });
  await waitFor(() => expect(history()).toEqual(bought));
  // One of the two requests is the declined one, so the double tap sent a single purchase.
  expect(await inputs()).toHaveLength(2);
});

test('a bank that needs a card behind it sells nothing without one, and then names both', async () => {
  const bank = { bankAccountId: BANK, dollars: 900, needsBackup: true };
  await enterShop('Harbor Coffee', { bankAccounts: [bank] });
  await type('25');
  // The bank has enough money, but it needs a card behind it and none is set as backup, although
  // the member has one.
  expect(button('Review')).toBeDisabled();

  await sandbox.give(login, { preferredPaymentMethods: { backup_payment_method: CARD } });
  await act(() => loadFundingSources());
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  // The request names the bank that pays and the card that backs it. Elsewhere a card's id stands
  // there for the card that pays.
  expect(await inputs()).toMatchObject([{ bankAccountId: BANK, bankCardId: CARD }]);
});

test('a balance that may not pay is not named, and the card pays all', async () => {
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  await sandbox.changeMember(login, { blockedPaymentTypes: ['VIDAZAVU'] });
  await enterShop('Harbor Coffee', { cash: 40 });
  // Waits until the phone knows of the $40. Without this the missing balance text below could just
  // mean that the wallet had not loaded.
  await waitFor(() => expect(store.getState().wallet.totalAvailableBalance).toBe('40'));
  await type('25');
  expect(screen.queryByText(/Zelto balance/i)).toBeNull();
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  // The balance is switched on and holds more than the $25, yet it takes no part: the flag is
  // false, its amount 0, and the card pays.
  expect(await inputs()).toMatchObject([{ bankCardId: CARD, vidazavu: false, vidazavuAmount: 0 }]);
});

test('nobody buys while it is unknown how much they may spend', async () => {
  await sandbox.fault({ on: 'getLimitsAndStatsBase', status: 400, times: 9 });
  // openShop is used directly, because enterShop waits for limits that do not arrive here.
  await openShop('Harbor Coffee', {});
  await screen.findByText(/••••/);
  // The button is disabled during loading anyway. Only after the failed load has ended does the
  // check show that unknown limits hold up the purchase.
  await waitFor(() => expect(store.getState().limitsAndStats.loading).toBe(false));
  await type('25');
  expect(button('Review')).toBeDisabled();
});

test('limits that came when they were asked for again hold, whatever becomes of the first request', async () => {
  // The first request is held and will end in a failure, which comes after the limits have arrived
  // from the second one.
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true, status: 400 });
  await openShop('Harbor Coffee', {});
  await screen.findByText(/••••/);
  await sandbox.heldRequest();
  await type('25');
  expect(button('Review')).toBeDisabled();
  await act(() => loadLimitsAgain());
  await waitFor(() => expect(button('Review')).toBeEnabled());
  const held = store.getState().limitsAndStats;
  await sandbox.release();
  await act(() => loadLimitsAgain());
  // The late failure must not overwrite the limits that came in between, and asking once more
  // leaves them equal too.
  expect(store.getState().limitsAndStats).toEqual(held);
});

test('the pay sheet and the request go by one balance; one that has changed meanwhile takes nothing', async () => {
  store.dispatch(setApplePayOptIn(true));
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  await enterShop('Harbor Coffee', { cash: 40 }, /Zelto balance/i);
  await waitFor(() => expect(store.getState().wallet.totalAvailableBalance).toBe('40'));
  await act(() =>
    store.dispatch(setFundingSource({ id: 'APPLE_PAY', payment_method_type: 'APPLE_PAY' }, 'GIFT_CARD')),
  );
  await type('100');
  await review();
  // The change comes after the review, so the phone still counts on $40. Of $100 the pay sheet
  // then asks for $60, and the request names 40 for the balance.
  await sandbox.give(login, { cash: 10 });
  // Two approvals are queued because the pay sheet opens once for each try.
  standIns.next('paymentGateway', 'approve');
  standIns.next('paymentGateway', 'approve');
  await confirmWithPin();
  await userEvent.press(await screen.findByText('Got it'));
  await review();
  await confirm();
  await waitFor(() => expect(history()).toEqual(bought));
  // The first request was refused as the balance had fallen. The second goes by the new one, 10,
  // and the pay sheet by 100 − 10 = 90.
  expect(await inputs()).toMatchObject([{ vidazavuAmount: 40 }, { vidazavuAmount: 10 }]);
  // The last summary item holds the total. Calls to the gateway that carry no summary give
  // undefined and are filtered out.
  const totals = standIns
    .calls('paymentGateway')
    .map(
      ({ args }) =>
        (args[0] as { paymentSummaryItems?: { amount: number }[] }).paymentSummaryItems?.at(-1)?.amount,
    );
  expect(totals.filter(Boolean)).toEqual([60, 90]);
  // The $10 has been spent, so the wallet shown after the sale must not go on offering it.
  await waitFor(() => expect(store.getState().wallet.totalAvailableBalance).not.toBe('10'));
});

test('a boost that ran out soon is used, and its reminder goes only with the sale', async () => {
  await enterShop('Harbor Coffee', { boosts: [{}, { cashbackVoucherId: BOOST }] });
  // The reminder belongs to the second boost. Its id in both requests shows that the page chose
  // this one and not the first.
  store.dispatch(setCurrentBoostPendingAction({ pendingActionId: 'reminder', cashbackVoucherId: BOOST }));
  await screen.findByText('EARN UP TO 25%');
  await type('25');
  await review();
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  await confirmWithPin();
  await userEvent.press(await screen.findByText('Got it'));
  // The declined try must leave the reminder open, as the boost has not been spent. The single
  // completion further down comes from the sale.
  expect(await sandbox.requests('/api/v2/pending-action/complete')).toEqual([]);
  await review();
  await confirm();
  await waitFor(() => expect(history()).toEqual(bought));
  await waitFor(() => expect(store.getState().pendingActions.currentBoostPendingAction).toEqual({}));
  expect(await sandbox.requests('/api/v2/pending-action/complete')).toHaveLength(1);
  expect((await inputs()).map(({ cashbackVoucher }) => cashbackVoucher)).toEqual([BOOST, BOOST]);
});

test('a boost that has been used on another phone holds up one try, and the next goes without it', async () => {
  await enterShop('Harbor Coffee', { boosts: [{ cashbackVoucherId: BOOST }] });
  store.dispatch(setCurrentBoostPendingAction({ pendingActionId: 'reminder', cashbackVoucherId: BOOST }));
  await screen.findByText('EARN UP TO 25%');
  await type('25');
  // The boost is spent at another shop after this page has loaded it, and a fresh one is there
  // beside it. The phone still sends the spent one first.
  await sandbox.give(login, {
    boosts: [{ cashbackVoucherId: BOOST, usedAt: { shop: 'Moonbean Roasters', dollars: 10 } }, {}],
  });
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']));
  await waitFor(() =>
    expect(store.getState().earn.cbVouchers).not.toMatchObject([{ cashbackVoucherId: BOOST }]),
  );
  await review();
  await confirm();
  await waitFor(() => expect(history()).toEqual(bought));
  const [first, second] = (await inputs()).map(({ cashbackVoucher }) => cashbackVoucher);
  // The first try names the old boost, while the second carries some other id. So the page has
  // loaded the boosts again and moved on to the fresh one.
  expect([first, typeof second, second === first]).toEqual([BOOST, 'string', false]);
});

test('a boost that runs out on the PIN pad is not dropped: nothing is paid, and the page tells what is left to earn', async () => {
  await enterShop('Harbor Coffee', { boosts: [{ cashbackVoucherId: BOOST }] });
  await screen.findByText('EARN UP TO 25%');
  await type('25');
  await review();
  await confirm();
  await screen.findByLabelText('0 of 4 digits entered');
  await sandbox.give(login, { boosts: [{ cashbackVoucherId: BOOST, days: -1 }] });
  // The phone learns of the expiry while the pad is open. The review that was confirmed still
  // promised the boost.
  await act(updateCashBackVouchers);
  await typeFast('1234');
  await waitFor(() => expect(history()).toEqual(['BottomTabNavigator', 'GiftCardAmountEntry']));
  // The request keeps naming the expired boost and is refused. Had the phone left it out, the card
  // would have been sold for less than the member had agreed to.
  expect(await inputs()).toMatchObject([{ cashbackVoucher: BOOST }]);
  expect(screen.queryByText('EARN UP TO 25%')).toBeNull();
});

test('a review that has become worse closes, and says how', async () => {
  const bankAccounts = [{ bankAccountId: BANK, accountName: 'Everyday', dollars: 900 }];
  await enterShop('Harbor Coffee', { bankAccounts, boosts: [{}] }, /Everyday/);
  await screen.findByText('EARN UP TO 25%');
  await type('25');
  await review();
  await screen.findByText('Total charge');
  await sandbox.give(login, { boosts: [] });
  await act(updateCashBackVouchers);
  // The amounts are left open in the pattern; what counts is that both the new and the old
  // earnings are named. The sheet closes so that the member reviews the lower one first.
  await waitFor(() => expect(shownAlert()?.message).toMatch(/^You earn \$\d\.\d\d now, not \$\d\.\d\d\.$/));
  expect(screen.queryByText('Total charge')).toBeNull();

  await review();
  await screen.findByText('Total charge');
  const [account] = store.getState().payment.achAccounts;
  // The same id in the list of members to verify is what ties the needed login to this account.
  const bankInstitutionAuthId = String(account?.bankInstitutionAuthId);
  await act(() => store.dispatch(setActionBankVerifyMembers([{ memberId: 'm', bankInstitutionAuthId }])));
  await waitFor(() =>
    expect(shownAlert()?.message).toMatch(/^Everyday.* needs a new login\. .+ would pay instead\.$/),
  );
  expect(screen.queryByText('Total charge')).toBeNull();
});

test('once the money has moved the card opens, whatever else fails; a prepaid one with its celebration', async () => {
  // Both calls reject from here on, and the reads of vouchers and wallet fail below. They are side
  // work of a sale, and none of them may keep the card from opening.
  jest.spyOn(attribution, 'createObject').mockRejectedValue(new Error('No attribution.'));
  jest.spyOn(appAnalytics, 'logEvent').mockRejectedValue(new Error('No analytics.'));
  await enterShop('Anywhere Prepaid Card', { bankAccounts: [{ dollars: 900 }] });
  await pick('$50.00');
  await review();
  await sandbox.fault({ on: 'getVouchersByAccount', status: 503, times: 9 });
  await sandbox.fault({ on: 'getWallet', status: 503, times: 9 });
  await confirmWithPin();
  // The celebration lies over the card, so closing it leads to the card that was bought.
  await waitFor(() => expect(history()).toEqual([...bought, 'VisaPrepaidIntermediate']));
  expect(store.getState().giftCard.selectedGiftCard).toMatchObject({ purchaseValue: '50.00' });
});

test('whoever cannot be shown the card that they have just paid hears that it was bought', async () => {
  // The real card page is used here, since it is its request for the card that fails. The blank
  // page of the other tests would open regardless.
  await openShop('Harbor Coffee', {}, GiftCardInWallet);
  await screen.findByText(/••••/);
  await type('25');
  await review();
  await sandbox.fault({ on: '/api/v2/user/gift-card/query', status: 503 });
  await confirmWithPin();
  const dialogs = () =>
    standIns.calls('system').flatMap(({ call, args }) => (call === 'dialog' ? args[0] : []));
  await waitFor(() =>
    expect(dialogs()).toEqual([expect.stringMatching(/^Your \$25\.00 card from .+ was bought$/)]),
  );
  // The card page closes again and the amount page does not come back, so the member is not led to
  // buy a second time.
  expect(history()).toEqual(['BottomTabNavigator']);
});

test('a card whose buyer has logged out meanwhile shows to nobody', async () => {
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await sandbox.fault({ on: 'purchaseGiftCard', held: true });
  await confirmWithPin();
  await sandbox.heldRequest();
  // The buyer logs out while their request is held, and another member signs in on the same phone
  // before the answer comes.
  await act(() => logoutUserData());
  await act(() => signInOnPhone(sandbox, 'gia'));
  await act(() => sandbox.release());
  // Gives the released answer time to be handled. The store and the history must then hold nothing
  // of the card, because they now belong to the other member.
  await act(() => loadFundingSources());
  expect(store.getState().giftCard.selectedGiftCard).toEqual({});
  expect(history()).not.toContain('GiftCardInWallet');
});

test('while a proven PIN counts, a second tap on “Review” buys nothing that nobody has read', async () => {
  const { result } = await renderHook(usePinAuth);
  // With a proven PIN in the store no pad will follow, so a press on “Confirm payment” pays at
  // once.
  store.dispatch(setPIN(await result.current.pinAuth({ pin: '1234' })));
  await enterShop('Harbor Coffee');
  await type('25');
  await review();
  await screen.findByText('Total charge');
  const shownAt = Date.now();
  expect(button('Confirm payment')).toBeDisabled();
  await confirm();
  // The button appears disabled and stays so for more than a second. A second tap meant for
  // “Review” therefore falls on a button that does nothing.
  expect(Date.now() - shownAt).toBeGreaterThan(1000);
  await waitFor(() => expect(history()).toEqual(bought));
});

test('the review names both who pay, and a rate that has fallen since is told', async () => {
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  await enterShop('Harbor Coffee', { cash: 20 }, /Zelto balance/i);
  await waitFor(() => expect(store.getState().wallet.totalAvailableBalance).toBe('20'));
  await type('25');
  await review();
  const sheet = within(screen.getByLabelText('Harbor Coffee giftcard'));
  expect(sheet.getByText('Zelto Balance')).toBeOnTheScreen();
  expect(sheet.getByText('$20.00')).toBeOnTheScreen();
  expect(sheet.getByText(/••••/)).toBeOnTheScreen();
  // Of the $25 the balance pays $20.00, which leaves $5.00 for the card. Both payers are named
  // with their own part.
  expect(sheet.getByText('$5.00')).toBeOnTheScreen();

  // The rate falls after the review was read. The sale goes through, and the member is told the
  // $0.00 that it earns next to what had been promised.
  await sandbox.settings({ rateFall: 100 });
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  expect(shownAlert()?.message).toMatch(/^This purchase earns \$0\.00, not \$/);
});

test('whose balance was spent elsewhere since the review learns who has paid in its place', async () => {
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  await enterShop('Harbor Coffee', { cash: 20 }, /Zelto balance/i);
  await waitFor(() => expect(store.getState().wallet.totalAvailableBalance).toBe('20'));
  await type('25');
  await review();
  // The $20 is gone after the review, so the card pays all $25. Unlike with the pay sheet, whose
  // total is fixed by its approval, the sale goes through and the alert tells who paid.
  await sandbox.give(login, { cash: 0 });
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  expect(shownAlert()?.message).toMatch(
    /^Your Zelto balance paid \$0\.00, not \$20\.00\. .+••••\d{4} paid the rest\./,
  );
});

test('a cent that gets lost between cashback and boost is no lower rate', async () => {
  await enterShop('Harbor Coffee', { boosts: [{}] });
  // An amount whose percentages do not come out in whole cents, so rounding cashback and boost
  // apart can give a cent less than rounding their sum.
  await type('5.19');
  await review();
  await confirmWithPin();
  await waitFor(() => expect(history()).toEqual(bought));
  expect(store.getState().giftCard.selectedGiftCard.userPurchaseByPurchasedGiftCardId).toMatchObject({
    seatRewardValue: '1.54',
  });
  // The $1.54 is what the purchase is credited with. A comparison to the exact cent could take the
  // rounding for a fallen rate and raise the alert seen in the tests above.
  expect(shownAlert()).toBeNull();
});
