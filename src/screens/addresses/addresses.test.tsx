/*
 * Drives the address screens through navigation and the app's store against a sandbox backend,
 * from a signed-in member to the route they end on. Faults set on the sandbox hold, refuse or lose
 * answers, and each has to be in place before the request it is meant for. Expectations on the
 * store show what the app believes, while those through wallet() show what the backend has. The
 * route history tells whether a flow went back, went on or stayed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { fetchUserAddress } from '@/hooks/addresses/userAddresses';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import type { RouteName } from '@/navigation/NavigationService';
import type { FullAddressDetails } from '@/store/records/funding';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  freeButton,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { clientOf } from '../../../sandbox/testClient';
import type { Address } from '../../../sandbox/world/members';
import { AddressEntryForm } from './AddressEntryForm';
import { AddressSearchSuggestion } from './AddressSearchSuggestion';
import { SelectAddress } from './SelectAddress';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const suggestions = '/maps/api/place/autocomplete/json';

/**
 * The digit must be a single one, or the id gets too long for a UUID.
 */
const id = (digit: number) => `00000000-0000-4000-8000-00000000000${digit}`;
/**
 * The rows are expected to read "Oakland, CA", so this casing also exercises the tidying for
 * display.
 */
const place = { streetAddressLine2: null, city: 'OAKLAND', state: 'ca', postalCode: '94607' };
const home: Address = {
  ...place,
  addressId: id(1),
  type: 'LEGAL',
  streetAddressLine1: '12 harbor street',
  country: 'United States',
};
const office: Address = { ...home, addressId: id(2), type: 'BILLING', streetAddressLine1: '88 grand avenue' };

/**
 * Screens that only have to appear in the route history are blank, and the three address screens
 * are real.
 */
const pages = {
  Home: Blank,
  AccountInfo: Blank,
  DisplayPaymentMethodDetails: Blank,
  SelectAddress,
  AddressSearchSuggestion,
  AddressEntryForm,
  VerifyCIPLegalNameConfirmation: Blank,
};

/**
 * Puts a page beneath the choice, since leaving the flow is checked by ending on that opener.
 * Waiting for the loader to go matters because Next is disabled during a load.
 */
async function openAt(opener: RouteName, params: object) {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes(pages);
  await open(opener);
  await open('SelectAddress', params);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
}

afterEach(leaveApp);

/**
 * Matches part of the radio's label, so "88 Grand" is enough, and waits for the row to appear.
 */
const choice = (street: string) => screen.findByRole('radio', { name: new RegExp(street) });
const lastRoute = () => container.getCurrentRoute();

/** What the backend holds. */
async function wallet() {
  // Signs in separately and asks the backend itself, so a wrong value in the app's store can't
  // make a check pass.
  const { userId, accountId, accessToken } = await sandbox.signIn('ada@zelto.test');
  const input = `{ accountId: "${accountId}", userId: "${userId}" }`;
  const address = 'userAddressByBillingAddressId { addressId }';
  const fields = `achAccounts { bankAccountId ${address} } creditCards { bankCardId ${address} }`;
  type Source = { bankAccountId?: string; userAddressByBillingAddressId: { addressId: string } | null };
  type Answer = { getWallet: { achAccounts: Source[]; creditCards: Source[] } };
  const document = `{ getWallet(input: ${input}) { ${fields} } }`;
  return (await clientOf(sandbox).read<Answer>(document, accessToken)).getWallet;
}

/** What the search does not know is typed by hand. */
async function enterAddress() {
  // Some text has to be typed first, because the button for entering by hand appears only after
  // the heading has faded.
  await user.type(screen.getByLabelText('Search address'), 'nowhere');
  await user.press(await screen.findByText('Can’t find your address?'));
  await user.type(screen.getByLabelText('Street Address'), '5 Hill Road');
  await user.type(screen.getByLabelText('City'), 'Oakland');
  await user.type(screen.getByLabelText('State'), 'CA');
  await user.type(screen.getByLabelText('ZIP'), '94607');
  await waitFor(() => expect(button('Confirm Address')).toBeEnabled());
}

test('the newest suggestions win, and the form saves what was typed to the last letter', async () => {
  await openAt('AccountInfo', { addressDetails: { type: 'LEGAL' } });
  // The search asks for nothing in particular when it opens.
  await sandbox.fault({ on: suggestions, held: true });
  await user.press(button('Add Address'));
  // The opening request has to be the held one, so this waits for it before typing. The answer for
  // "harbor" then overtakes it.
  await sandbox.heldRequest();
  await user.type(screen.getByLabelText('Search address'), 'harbor');
  await screen.findByText('12 Harbor Street');
  await act(async () => {
    await sandbox.release();
    // Waits until the first request has its status, so the stale answer has come back before the
    // list is checked.
    while (!(await sandbox.requests(suggestions))[0]?.status);
  });
  expect(screen.getByText('340 Harbor Street')).toBeOnTheScreen();

  await user.press(screen.getByText('12 Harbor Street'));
  await screen.findByText('Confirm Legal Address');
  await waitFor(() => expect(button('Confirm Address')).toBeEnabled());
  // Adds to the suggested street and submits with no pause, so a form that saved a delayed copy of
  // its text would lose " West".
  await user.type(screen.getByLabelText('Street Address'), ' West');
  await user.press(button('Confirm Address'));

  await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
  expect(shownAlert()?.message).toBe('Your address has been added.');
  const { addressLegal, addressesBilling } = store.getState().user;
  expect(addressLegal).toMatchObject({ streetAddressLine1: '12 Harbor Street West', city: 'Oakland' });
  expect(addressesBilling.filter(({ type }) => type === 'LEGAL')).toHaveLength(1);
  expect(store.getState().newAddress.streetAddressLine1).toBe('');

  // The list may be behind for some seconds.
  await sandbox.changeMember('ada@zelto.test', { addresses: [home] });
  // The fetched list holds only home, and the legal address just saved must survive it.
  await act(() => fetchUserAddress());
  expect(store.getState().user.addressLegal).toEqual(addressLegal);
});

test('of a place that cannot be looked up the form has the street, and a chosen address leads back', async () => {
  await sandbox.changeMember('ada@zelto.test', { addresses: [home, office] });
  await openAt('AccountInfo', { addressDetails: { type: 'LEGAL' } });
  await user.press(button('Add Address'));
  await user.type(screen.getByLabelText('Search address'), 'harbor');
  // Only the details lookup fails, so the suggestions still arrive and the form is left with the
  // street line alone.
  await sandbox.fault({ on: '/maps/api/place/details/json', status: 400 });
  await user.press(await screen.findByText('12 Harbor Street'));
  // The same element is found by value and by label, which proves that the text is in the street
  // field.
  expect(await screen.findByDisplayValue('12 Harbor Street')).toBe(screen.getByLabelText('Street Address'));

  await goBack();
  await goBack();
  await user.press(await choice('88 Grand'));
  await user.press(button('Next'));
  await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
  // office is a BILLING address, yet choosing it in a LEGAL flow makes it the legal one.
  expect(store.getState().user.addressLegal.addressId).toBe(office.addressId);
});

test('an address that is saved late takes nothing from the one that is entered next', async () => {
  await openAt('AccountInfo', { addressDetails: { type: 'LEGAL' } });
  await user.press(button('Add Address'));
  await enterAddress();
  await sandbox.fault({ on: 'createUserAddress', held: true });
  await user.press(button('Confirm Address'));
  await sandbox.heldRequest();
  // Leaves the form while its save is still held, then starts a second entry in the same
  // newAddress state.
  await goBack();
  await user.press(screen.getByText('Can’t find your address?'));
  await user.type(screen.getByLabelText('Street Address'), '7 Second Road');
  await waitFor(() => expect(store.getState().newAddress.streetAddressLine1).toBe('7 Second Road'));
  await sandbox.release();
  await waitFor(() => expect(shownAlert()?.message).toBe('Your address has been added.'));
  // The late success may report itself, but must not reset newAddress or move the member off the
  // second form.
  expect(store.getState().newAddress.streetAddressLine1).toBe('7 Second Road');
  expect(lastRoute()?.name).toBe('AddressEntryForm');
});

test('whoever is elsewhere when their address is saved comes back to the choice, and to no emptied form', async () => {
  await openAt('AccountInfo', { addressDetails: { type: 'LEGAL' } });
  await user.press(button('Add Address'));
  await enterAddress();
  await sandbox.fault({ on: 'createUserAddress', held: true });
  await user.press(button('Confirm Address'));
  await sandbox.heldRequest();
  await open('VerifyCIPLegalNameConfirmation');
  await sandbox.release();
  // The search and the form are gone from under the open page, while the choice stays for going
  // back.
  const kept = ['Home', 'AccountInfo', 'SelectAddress', 'VerifyCIPLegalNameConfirmation'];
  await waitFor(() => expect(history()).toEqual(kept));
  expect(shownAlert()?.message).toBe('Your address has been added.');
});

test('a chosen legal address leads on in the identity check, and not when it was refused', async () => {
  await sandbox.changeMember('ada@zelto.test', { addresses: [home, office] });
  const nextRoute = 'VerifyCIPLegalNameConfirmation';
  await openAt('AccountInfo', { addressDetails: { type: 'LEGAL', isCIPFlow: true }, nextRoute });
  expect(await choice('12 Harbor Street, Oakland, CA, 94607, United States')).toBeOnTheScreen();

  // A refusal leaves Next disabled for the same choice. Choosing 12 Harbor and then 88 Grand again
  // enables it.
  await sandbox.fault({ on: 'updateUserAddress', code: 'ARG-0001' });
  await user.press(await choice('88 Grand'));
  await user.press(button('Next'));
  await waitFor(() =>
    expect(shownAlert()).toMatchObject({
      title: 'Sorry, your address cannot be updated at the moment.',
      message: 'Something in this request is not valid.',
    }),
  );
  expect(lastRoute()?.name).toBe('SelectAddress');
  expect(button('Next')).toBeDisabled();

  await user.press(await choice('12 Harbor'));
  await user.press(await choice('88 Grand'));
  // Without an answer the same choice can be tried again.
  await sandbox.fault({ on: 'updateUserAddress', happened: true, times: 2 });
  // The backend makes the change but its answer is lost, so the app can't tell and leaves Next
  // usable.
  await user.press(button('Next'));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t confirm this.'));
  await user.press(await freeButton('Next'));
  await waitFor(() => expect(lastRoute()?.name).toBe(nextRoute));
  expect(store.getState().user.addressLegal.addressId).toBe(office.addressId);

  // Coming back gives the screen focus, which clears the mark that had disabled Next after the
  // choice was applied.
  await goBack();
  await waitFor(() => expect(button('Next')).toBeEnabled());
});

test('a PayPal account takes no address from here, and nothing claims that it has', async () => {
  await sandbox.changeMember('ada@zelto.test', { addresses: [home, office] });
  await openAt('DisplayPaymentMethodDetails', {
    addressDetails: { type: 'BILLING' },
    paymentDetails: { payment_method_type: 'PAYPAL', paypalVaultId: id(9) },
    onUpdateAddress: () => {},
  });
  // No row is tapped, since the first address is chosen by default.
  await user.press(screen.getByRole('button', { name: /Next/ }));
  await waitFor(() =>
    expect(shownAlert()?.title).toBe('Sorry, your address cannot be updated at the moment.'),
  );
  expect(lastRoute()?.name).toBe('SelectAddress');
});

test('an address abroad is kept, and the identity check says why it waits', async () => {
  await openAt('AccountInfo', {
    addressDetails: { type: 'LEGAL', isCIPFlow: true },
    nextRoute: 'VerifyCIPLegalNameConfirmation',
    nextRouteParams: { fiveDollarChallenge: true },
  });
  await user.press(button('Add Address'));
  await user.type(screen.getByLabelText('Search address'), 'queen');
  await user.press(await screen.findByText('200 Queen Street West'));
  await waitFor(() => expect(button('Confirm Address')).toBeEnabled());
  // An answer that got lost leaves no second address when the member repeats it.
  await sandbox.fault({ on: 'createUserAddress', happened: true });
  await user.press(button('Confirm Address'));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t confirm this.'));
  await user.press(await freeButton('Confirm Address'));
  await waitFor(() => expect(shownAlert()?.title).toBe('Your address has been saved.'));
  // nextRoute is set, yet the flow ends on the opener: a Canadian address is saved but doesn't
  // lead on in the identity check.
  expect(history()).toEqual(['Home', 'AccountInfo']);
  const { addressLegal, addressesBilling } = store.getState().user;
  expect(addressLegal.country).toBe('Canada');
  // One entry after two submits shows that the repeat didn't create a second address.
  expect(addressesBilling.filter(({ country }) => country === 'Canada')).toHaveLength(1);
});

describe('the address of a bank account', () => {
  // Does the steps of openAt by itself, because the params need a bank account id that exists only
  // after the sandbox has given the account. Ends with 88 Grand chosen, so a test can press Next
  // at once.
  async function openBank(more = {}) {
    await sandbox.changeMember('ada@zelto.test', { addresses: [home, office] });
    await sandbox.give('ada@zelto.test', { bankAccounts: [900] });
    await signInOnPhone(sandbox, 'ada');
    await loadFundingSources();
    const bankAccountId = (await wallet()).achAccounts[0]?.bankAccountId;
    await renderRoutes(pages);
    await open('AccountInfo');
    await open('SelectAddress', {
      addressDetails: { type: 'BANK_ACCOUNT' },
      paymentDetails: { bankAccountId },
      ...more,
    });
    await user.press(await choice('88 Grand'));
  }

  test('leads back only when the bank account has it', async () => {
    await openBank();
    await sandbox.fault({ on: 'updateAch', code: 'ARG-0001' });
    await user.press(button('Next'));
    await waitFor(() =>
      expect(shownAlert()?.title).toBe('Sorry, your address cannot be updated at the moment.'),
    );
    expect(lastRoute()?.name).toBe('SelectAddress');

    await user.press(await choice('12 Harbor'));
    await user.press(button('Next'));
    await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
    expect((await wallet()).achAccounts[0]?.userAddressByBillingAddressId?.addressId).toBe(home.addressId);
  });

  test('does not fail in words while nobody knows whether the bank account has it', async () => {
    await openBank();
    await sandbox.fault({ on: 'updateAch', happened: true });
    // Reading the wallet fails too, which leaves the app no way to find out whether the update
    // took place.
    await sandbox.fault({ on: 'getWallet', status: 400 });
    await user.press(button('Next'));
    const told = () => expect(shownAlert()?.title).toBe('We couldn’t confirm this.');
    await waitFor(told);
    await waitFor(() => expect(button('Next')).not.toBeBusy());
    // Checked again once the work is over, because a failure alert could still replace the first
    // one.
    told();
  });

  test('fails for nobody who has signed in since', async () => {
    await openBank();
    await sandbox.fault({ on: 'updateAch', held: true, status: 400 });
    await user.press(button('Next'));
    await sandbox.heldRequest();
    // The update fails only after another member has signed in on the same phone, and must not
    // show them an alert.
    await act(() => signInOnPhone(sandbox, 'finn'));
    await sandbox.release();
    await waitFor(() => expect(button('Next')).not.toBeBusy());
    expect(shownAlert()).toBeNull();
  });

  test('a new one that cannot be attached is there to be chosen', async () => {
    await openBank();
    await user.press(button('Add Address'));
    await enterAddress();
    // The address is created and only attaching it is refused, so the member returns to the choice
    // and finds it in the list.
    await sandbox.fault({ on: 'updateAch', code: 'ARG-0001' });
    await user.press(button('Confirm Address'));
    await waitFor(() => expect(lastRoute()?.name).toBe('SelectAddress'));
    await user.press(await choice('5 Hill Road'));
    await user.press(button('Next'));
    await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
  });

  test('a new one leads back to the page of a bank that is linked already', async () => {
    await openBank({ onUpdateAddress: () => {} });
    await user.press(button('Add Address'));
    await enterAddress();
    await user.press(button('Confirm Address'));
    await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo']));
    // The store's copy of the account must carry the new address too, without a reload by the
    // test.
    const [account] = store.getState().payment.achAccounts;
    expect(account?.address).toMatchObject({ streetAddressLine1: '5 Hill Road', city: 'Oakland' });
  });
});

describe('the address of a linked card', () => {
  async function openCard(addresses: Address[]) {
    // Returned while still empty. The callback fills the same array later, so a test reads it
    // after the submit.
    const taken: FullAddressDetails[] = [];
    await sandbox.give('ada@zelto.test', { bankCards: [{ bankCardId: id(9), addressId: null }] });
    await sandbox.changeMember('ada@zelto.test', { addresses });
    await signInOnPhone(sandbox, 'ada');
    await renderRoutes(pages);
    await open('DisplayPaymentMethodDetails');
    await open('SelectAddress', {
      addressDetails: { type: 'BILLING' },
      paymentDetails: { bankCardId: id(9) },
      onUpdateAddress: (address: FullAddressDetails) => taken.push(address),
    });
    return taken;
  }
  const cardAddress = async () => (await wallet()).creditCards[0]?.userAddressByBillingAddressId?.addressId;

  test('after a fresh sign-in the stored ones are offered, and a chosen one reaches the card', async () => {
    const taken = await openCard([home, office]);
    await user.press(await choice('88 Grand'));
    await user.press(button('Next'));
    await waitFor(() => expect(history()).toEqual(['Home', 'DisplayPaymentMethodDetails']));
    // The arrays have to match in length too, so the callback ran exactly once.
    expect(taken).toMatchObject([{ addressId: office.addressId }]);
    expect(await cardAddress()).toBe(office.addressId);
  });

  test.each([
    ['one', [home]],
    ['none', []],
  ])('a new one reaches the card too, with %s before it', async (_, addresses) => {
    const taken = await openCard(addresses);
    // With no address stored, a billing flow replaces the choice by the search, so there is no Add
    // Address button to press.
    if (addresses.length === 0) {
      // Nothing to choose from: the search stands in for the choice.
      await waitFor(() => expect(lastRoute()?.name).toBe('AddressSearchSuggestion'));
      expect(history()).not.toContain('SelectAddress');
    } else {
      await choice('12 Harbor');
      await user.press(button('Add Address'));
    }
    await enterAddress();
    await user.press(button('Confirm Address'));
    await waitFor(() => expect(history()).toEqual(['Home', 'DisplayPaymentMethodDetails']));
    expect(taken).toMatchObject([{ streetAddressLine1: '5 Hill Road' }]);
    // The id handed to the callback must be the one the backend attached to the card, not just
    // that of an address with the same street.
    expect(await cardAddress()).toBe(taken[0]?.addressId);
  });
});
