/*
 * Walks through adding a bank card as a member does, from the number over the details to the
 * address, against a sandbox that stands in for the server. The steps are the app's own pages,
 * taken from the drawer's table, while the pages around them are blank and only give the history
 * its names. Each test starts with begin, mostly goes on with enterCard and selectAddress, and
 * then compares the history, the store, the alert and what was sent. Faults in the sandbox refuse
 * an answer, lose it or hold it back.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import type { Address } from '../../sandbox/world/members';
import { drawerRoutes } from './drawerRoutes';
import type { AppRoutes } from './NavigationService';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const vault = '/api/v1/payment/bank-card/add';

const names = ['CardNumber', 'CardDetails', 'SelectAddress', 'AddressSearchSuggestion', 'AddressEntryForm'];
/**
 * The components come from the real rows, so a step that is taken out of drawerRoutes is missing
 * here as well.
 */
const road = drawerRoutes.filter(({ name }) => names.includes(name));
const pages = {
  Home: Blank,
  CashDepositAmountEntry: Blank,
  ChooseFundingSource: Blank,
  AddNewFundingSource: Blank,
  AccountInfo: Blank,
  AccountsAndCards: Blank,
  ...Object.fromEntries(road.map(({ name, getComponent }) => [name, getComponent()])),
};

/**
 * selectAddress finds this one by "12 Harbor", and the first test expects its id in the request.
 */
const home: Address = {
  addressId: '00000000-0000-4000-8000-000000000001',
  type: 'LEGAL',
  streetAddressLine1: '12 Harbor Street',
  streetAddressLine2: null,
  city: 'Oakland',
  state: 'CA',
  postalCode: '94607',
  country: 'United States',
};

const currentPage = () => container.getCurrentRoute()?.name;
/**
 * Bodies are decoded as forms, so each value is a text: a month arrives as '9' and a switch as
 * 'true'.
 */
const sent = async () =>
  (await sandbox.requests(vault)).map(({ body }) => Object.fromEntries(new URLSearchParams(String(body))));

afterEach(leaveApp);

interface Beginning {
  addresses?: Address[];
  opener?: 'CashDepositAmountEntry' | 'AddNewFundingSource';
  params?: AppRoutes['CardNumber'];
}

/**
 * The member is prepared before signing in, and the opener is opened before the card's first step.
 * That leaves Home and the opener beneath the card's pages, which is the history that most tests
 * expect at the end. The defaults stand in only for what is undefined, so an empty list of
 * addresses stays empty.
 */
async function begin({ addresses = [home], opener = 'CashDepositAmountEntry', params }: Beginning = {}) {
  await sandbox.give('ada@zelto.test', { bankCards: [], bankAccounts: [] });
  await sandbox.changeMember('ada@zelto.test', { addresses });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes(pages);
  await open(opener);
  await open('CardNumber', params);
}

/**
 * Ends on the address step. The expiration is typed as month and year without a slash: '0930' is
 * sent as month 9 of 2030.
 */
async function enterCard(number = '4111111111111111', exp = '0930', code = '123') {
  await user.type(screen.getByLabelText('Card number'), number);
  await user.press(button('Next'));
  await user.type(screen.getByLabelText('Expiration date'), exp);
  await user.type(screen.getByLabelText('Security code'), code);
  await goToAddress();
}

async function goToAddress() {
  await user.press(button('Next'));
  // Asks with queryBy, which answers null for a missing element where getBy would throw.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
}

/** Takes the stored address. After a refusal, or when it came late, it has to be chosen first. */
async function selectAddress() {
  const address = await screen.findByRole('radio', { name: /12 Harbor/ });
  // The query finds the button only while it is disabled, so an address that is already chosen is
  // not pressed again.
  while (screen.queryByRole('button', { name: 'Select Address', disabled: true })) await user.press(address);
  await user.press(button('Select Address'));
}

test('a card with a stored address is added for its transaction, and ends on the page that opened it', async () => {
  // One from the menu names a page that nobody waits on.
  await begin({ params: { transactionType: 'DEPOSIT', returnRoute: { route: 'AccountsAndCards' } } });
  await enterCard();
  await selectAddress();
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));

  expect(shownAlert()?.message).toBe('Bank card successfully added.');
  const { bankCards, newlyAddedFundingSource } = store.getState().payment;
  // For a list toMatchObject compares the length too, so this also says that there is exactly one
  // card.
  expect(bankCards).toMatchObject([
    { lastFourDigits: '1111', cardProcesser: 'VISA', cardholderName: 'Ada Moreno' },
  ]);
  expect(newlyAddedFundingSource).toMatchObject({ id: bankCards[0]?.id, transactionType: 'DEPOSIT' });
  expect(store.getState().newCard.cardNumber).toBe('');

  const [form] = await sent();
  expect(form).toMatchObject({
    cc_expiration_month: '9',
    cc_expiration_year: '2030',
    user_address_id: home.addressId,
  });
  // A stored address is sent by its id alone, without the fields of a typed one.
  expect(form).not.toHaveProperty('cc_billing_city');
  expect(JSON.stringify(await sandbox.requests())).not.toContain('4111111111111111');
});

test('whoever has no name yet is led to where they add it, and goes on with the card that they have typed', async () => {
  // Has to come before begin, so that the member signs in without a name.
  await sandbox.changeMember('ada@zelto.test', { firstName: '', lastName: '' });
  await begin();
  await user.type(screen.getByLabelText('Card number'), '4111111111111111');
  expect(button('Next')).toBeDisabled();
  await user.press(screen.getByText(/Add your name/));
  expect(currentPage()).toBe('AccountInfo');
  await sandbox.changeMember('ada@zelto.test', { firstName: 'Ada' });
  // The name has changed only in the sandbox so far; this brings it into the store. The last name
  // is still empty, so the first one is enough to make the hint go.
  await act(getAndUpdateUserToRedux);
  await goBack();
  expect(screen.queryByText(/Add your name/)).toBeNull();
  await user.press(button('Next'));
  expect(currentPage()).toBe('CardDetails');
});

test('whoever opens the app later finds nothing of a card that was typed and not added', async () => {
  await begin();
  await enterCard();
  const be = (state: 'active' | 'background') => act(() => standIns.send({ type: 'appState', state }));
  // Taken before the spy is set. The mock calls the real clock through it, and would call itself
  // through Date.now.
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now');
  // Two minutes away keep the number and twenty clear it, so the limit lies somewhere between. The
  // short absence has to come first, as the long one leaves nothing to keep.
  for (const [minutes, left] of [
    [2, '4111 1111 1111 1111'],
    [20, ''],
  ] as const) {
    await be('background');
    // The clock moves between leaving and coming back, so the app sees the whole span as time
    // away.
    clock.mockImplementation(() => now() + minutes * 60_000);
    await be('active');
    expect(store.getState().newCard.cardNumber).toBe(left);
    clock.mockImplementation(now);
  }
  clock.mockRestore();
  expect(history()).toEqual(['Home', 'CashDepositAmountEntry']);
});

test('a card that is added for a purchase leads back to it, over whatever lay between', async () => {
  const returnRoute = { route: 'CashDepositAmountEntry', params: { isConfirmationModalOpen: true } } as const;
  await begin({ opener: 'CashDepositAmountEntry' });
  await open('ChooseFundingSource');
  // CardNumber was opened by begin already and ChooseFundingSource after it. All of that lies
  // above the page that returnRoute names, and has to be gone at the end.
  await open('CardNumber', { transactionType: 'DEPOSIT', returnRoute });
  await enterCard();
  // The arrow of a step in between leads to the step before, with all that was typed.
  await user.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) as never);
  expect(currentPage()).toBe('CardDetails');
  // One step back keeps the card. Only leaving the first step forgets it, as a later test shows.
  expect(store.getState().newCard.cardNumber).not.toBe('');
  await goToAddress();
  await selectAddress();
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
  expect(container.getCurrentRoute()?.params).toEqual(returnRoute.params);
});

test('without a stored address the typed one is billed, and a backup pays no transaction', async () => {
  // With no address to choose from, the step after the details is the search for one. The card has
  // 15 digits and a code of four.
  await begin({ addresses: [], params: { transactionType: 'GIFT_CARD', isBackupPayment: true } });
  await enterCard('3782 822463 10005', '0930', '1234');
  await user.type(await screen.findByLabelText('Search address'), 'queen');
  await user.press(await screen.findByText('200 Queen Street West'));
  await waitFor(() => expect(button('Confirm Address')).toBeEnabled());
  await user.press(button('Confirm Address'));
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
  expect((await sent())[0]).toMatchObject({
    isBackupPayment: 'true',
    cc_billing_street_line1: '200 Queen Street West',
    cc_billing_street_line2: '',
    cc_country: 'Canada',
    cc_billing_zip_code: 'M5V 1Z4',
  });
  const { bankCards, newlyAddedFundingSource, preferredPaymentMethods } = store.getState().payment;
  // GIFT_CARD was passed in, but for a backup it must not be noted as the transaction that the new
  // card is for.
  expect(newlyAddedFundingSource.transactionType).toBe('');
  expect(preferredPaymentMethods.backupPaymentMethod.id).toBe(bankCards[0]?.id);
});

test('a refusal leads to the step that can mend it, with all that was typed', async () => {
  await begin();
  await enterCard();
  // Each round starts on the address step, so the order counts. CardDetails is followed by a way
  // back to it, SelectAddress needs none, and CardNumber stands last because nothing leads on from
  // there.
  for (const [code, page] of [
    ['BC-0033', 'CardDetails'],
    ['BC-0034', 'SelectAddress'],
    ['BC-0036', 'SelectAddress'],
    ['BC-0031', 'CardNumber'],
  ] as const) {
    await sandbox.fault({ on: vault, code });
    await selectAddress();
    await waitFor(() => expect(shownAlert()?.level).toBe('warning'));
    await waitFor(() => expect(currentPage()).toBe(page));
    // Without this the next round would find the old warning and stop waiting too early.
    await act(() => hideAlert());
    if (page === 'CardDetails') await goToAddress();
  }
  expect(screen.getByLabelText('Card number').props.value).toBe('4111 1111 1111 1111');
  expect(store.getState().payment.bankCards).toEqual([]);
});

test('a card whose answer got lost is not there twice, nor refused as there already', async () => {
  await begin();
  await enterCard();
  // The card is added in the sandbox, but the app does not get to hear of it.
  await sandbox.fault({ on: vault, happened: true });
  await selectAddress();
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t confirm this.'));
  expect(currentPage()).toBe('SelectAddress');

  // What the card needs no more may take as long as it likes, and fail.
  await sandbox.fault({ on: 'getUserAddress', held: true, code: 'G-0001' });
  await selectAddress();
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry']));
  expect(shownAlert()?.message).toBe('Bank card successfully added.');
  // The second attempt ends as a success and has added no second card.
  expect(store.getState().payment.bankCards).toHaveLength(1);
  await sandbox.release();
});

test('a card that was not added is forgotten, and no later address takes it along', async () => {
  await begin();
  await enterCard();
  // Three steps back lead from the address over the details and the number to the opener. The
  // words only count them.
  for (const _ of ['address', 'details', 'number']) await goBack();
  expect(store.getState().newCard).toMatchObject({ cardNumber: '', cvv: '' });
});

test('a card that is added while its member is elsewhere leaves them there, and none of its pages on the way back', async () => {
  await begin();
  await enterCard();
  await sandbox.fault({ on: vault, held: true });
  await selectAddress();
  // The member may go elsewhere only once the card is on its way; otherwise the test would show
  // nothing about a late answer.
  await sandbox.heldRequest();
  await open('AccountInfo');
  await sandbox.release();
  // The page that the member has moved to stays on top, and the card's steps vanish from beneath
  // it.
  await waitFor(() => expect(history()).toEqual(['Home', 'CashDepositAmountEntry', 'AccountInfo']));
});

test('a card that is added after the member left takes nothing from the next one', async () => {
  await begin();
  await enterCard();
  await sandbox.fault({ on: vault, held: true });
  await selectAddress();
  await sandbox.heldRequest();
  for (const _ of ['address', 'details', 'number']) await goBack();
  await open('CardNumber');
  // A different number than the first card's, so that the end of the test can tell whose input is
  // left.
  await user.type(screen.getByLabelText('Card number'), '5555555555554444');

  // The last thing that is done for the card is to load the addresses anew.
  await sandbox.changeMember('ada@zelto.test', { addresses: [{ ...home, city: 'Berkeley' }] });
  await sandbox.release();
  // The checks below are about what must not have happened. They mean something only after the
  // late answer has been worked through, and the new city is the sign of that.
  await waitFor(() => expect(store.getState().user.addressesBilling).toMatchObject([{ city: 'Berkeley' }]));
  expect(shownAlert()?.message).toBe('Bank card successfully added.');
  expect(currentPage()).toBe('CardNumber');
  expect(screen.getByLabelText('Card number').props.value).toBe('5555 5555 5555 4444');
});
