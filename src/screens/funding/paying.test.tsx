/*
 * Plays through choosing a funding source and paying with it, on real screens and the real store
 * against a sandbox server. A test usually sets up the member's sources, signs in, renders a few
 * routes and then presses what a member would press. The outcome is read from the texts shown, the
 * route history and the source kept in the store for each transaction type. Sources have to be
 * given before the sign-in or followed by a reload, since the app works from what it has loaded.
 */
import { randomUUID } from 'node:crypto';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { FundingSourceConfirmationModal } from '@/components/funding/FundingSourceConfirmationModal';
import { FundingSourceLabelAndFeeWithSelectorModal } from '@/components/funding/FundingSourceLabelAndFeeWithSelectorModal';
import { allPaymentMethods } from '@/constants/fundingSources';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { refreshUserData } from '@/hooks/banks/bankData';
import type { OnFundingSourceSelected } from '@/hooks/funding/fundingChoice';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { loadBalance } from '@/hooks/wallet/useBalance';
import {
  promptPinOnTransition,
  setApplyBalance,
  setFundingSource,
  updateBackupPaymentMethod,
  updateDepositsPaymentMethod,
} from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { Blank, container, goBack, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { ChooseFundingSource } from './ChooseFundingSource';
import { UnavailableFundingSource } from './UnavailableFundingSource';

const sandbox = sandboxForApp();

beforeEach(() => {
  // Nothing is laid out in tests, and a tip looks for its row.
  jest
    .spyOn(View.prototype, 'measureInWindow' as never)
    .mockImplementation(((done: (...place: number[]) => void) => done(0, 0, 100, 40)) as never);
});

const user = userEvent.setup();
const ada = 'ada@zelto.test';

/**
 * The fixed id lets a test name this account as the preferred one.
 */
const harbor = {
  bankAccountId: '6f1c1f0e-6a52-4b0c-9d8e-0a6d7c1c2b11',
  accountName: 'Harbor',
  dollars: 900,
};

const confirmed = jest.fn();
/**
 * One object is shared by the row, the sheet and the expectations, so whoever adds to its params
 * must work on a copy.
 */
const here: ReturnRoute = { route: 'GiftCardAmountEntry', params: { amount: 50 } };

/** It keeps the choices made on its row, and gives them back, as a page that buys does. */
function AmountPage({ route }: { route: { params?: { amount?: number } } }) {
  const amount = route.params?.amount ?? 50;
  // This is the page's own copy of the choice, apart from the one in the store, and the two can
  // differ.
  const [chosen, setChosen] = useState<PaymentMethod>();
  const [isOpen, openSheet, closeSheet] = useConfirmationModal();
  const keep: OnFundingSourceSelected = (source) => setChosen(source);
  // Only the row reports its choices to the page. The sheet gets no such callback, so what is
  // chosen from it does not reach chosen. The row keeps its error tip back while the sheet is
  // open.
  return (
    <View>
      <FundingSourceLabelAndFeeWithSelectorModal
        orderAmount={amount}
        maxPercentageRate={5.1}
        explicitlySelectedFundingSource={chosen}
        onFundingSourceSelected={keep}
        returnRoute={here}
        showErrorTooltip={!isOpen}
        renderIcon={() => <View testID="review" onTouchEnd={openSheet} />}
      />
      <FundingSourceConfirmationModal
        transactionType="GIFT_CARD"
        transactionAmount={amount}
        merchantName="harbor"
        maxPercentageRate={5.1}
        returnRoute={here}
        isModalOpen={isOpen}
        closeModal={closeSheet}
        confirmAction={confirmed}
      />
    </View>
  );
}

/**
 * Pages that a test only needs to arrive at are blank; the route and its params are what is
 * checked.
 */
const pages = {
  GiftCardAmountEntry: AmountPage,
  ChooseFundingSource,
  SelectFundingSource: Blank,
  ACHLinkPlaid: Blank,
  AddNewFundingSource: Blank,
};

/**
 * The icon is a bare View that listens for touchEnd, so that event is fired directly instead of a
 * press.
 */
const review = () => fireEvent(screen.getByTestId('review'), 'touchEnd');
const inUse = () => store.getState().payment.fundingSources.GIFT_CARD.selectedFundingSource;

/** The row's text lies first, the sheet's over it. */
async function choose(from: 'row' | 'sheet', name: RegExp) {
  // The fee text stands both on the row and in the open sheet, so it may be found more than once.
  const texts = await screen.findAllByText(/^(No fee|Fee .*)$/);
  await user.press(texts.at(from === 'row' ? 0 : -1) as (typeof texts)[number]);
  await screen.findByText('Choose a funding source');
  const rows = await screen.findAllByText(name);
  // The name may also stand on the page underneath; the last match belongs to the list on top.
  await user.press(rows.at(-1) as (typeof rows)[number]);
  // The choice is finished only when the chooser has left the history, so what follows can read
  // the store.
  await waitFor(() => expect(history()).toEqual(['GiftCardAmountEntry']));
}

test('the last choice stays, whoever was told of it, until it can no longer pay', async () => {
  await sandbox.give(ada, {
    bankAccounts: [harbor],
    bankCards: [{ lastFourDigits: '1111' }, { lastFourDigits: '2222' }],
    paypalAccounts: [],
    preferredPaymentMethods: {},
  });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes(pages);
  // Nothing is preferred and nothing was chosen, so this first pick is the app's own.
  await waitFor(() => expect(inUse()?.accountName).toBe('Harbor'));

  await choose('row', /1111/);
  expect(inUse()?.lastFourDigits).toBe('1111');
  await review();
  // Now the page's copy is still 1111 while the store has 2222, and the later choice has to win.
  await choose('sheet', /2222/);
  // The page still holds the choice before this one.
  expect(inUse()?.lastFourDigits).toBe('2222');
  // A reload must not bring back the app's own pick or the page's older one.
  await act(() => loadFundingSources());
  expect(inUse()?.lastFourDigits).toBe('2222');

  await choose('row', /^Harbor/);
  expect(inUse()?.accountName).toBe('Harbor');
  // The account in use can no longer pay once it is disabled. Either card may replace it, so only
  // the kind is checked below.
  await sandbox.give(ada, { bankAccounts: [{ ...harbor, status: 'DISABLED' }] });
  await act(() => loadFundingSources());
  await waitFor(() => expect(inUse()?.payment_method_type).toBe('BANK_CARD'));
});

test.each([
  ['makes a PIN', null, ['GiftCardAmountEntry', 'CreatePin']],
  ['is left alone with the PIN made elsewhere since', '1234', ['GiftCardAmountEntry']],
])('whoever has linked a first source %s', async (_, digits, expected) => {
  // The PIN is set on the server before the sign-in, so that the app learns of it as it would from
  // another phone.
  await sandbox.changeMember(ada, { pin: { digits, wrongTries: 0, provenUntil: 0 } });
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(promptPinOnTransition(true));
  await renderRoutes({ ...pages, CreatePin: Blank });
  // The flag is cleared in both cases. Waiting for that first keeps the second case from passing
  // merely because the page had not opened yet.
  await waitFor(() => expect(store.getState().auth.showPromptOnTransaction).toBe(false));
  expect(history()).toEqual(expected);
});

test('a choice that is still open from another payment does not close the page that asks for one', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, ChooseFundingSource, GiftCardAmountEntry: AmountPage });
  await open('ChooseFundingSource');
  await open('GiftCardAmountEntry');
  // The row is the one under test here, so the first fee text is pressed.
  await user.press((await screen.findAllByText('No fee'))[0] as ReturnType<typeof screen.getByText>);
  // The chooser has to appear a second time on top. Going back to the one already open would drop
  // GiftCardAmountEntry, the page that asked.
  expect(history()).toEqual(['Home', 'ChooseFundingSource', 'GiftCardAmountEntry', 'ChooseFundingSource']);
});

test('nobody confirms what needs a backup, and the way to one leads back to the open sheet', async () => {
  await signInOnPhone(sandbox, 'ben');
  // Starting from PUBLIC makes the PRIVATE expected at the end a result of the choice in the
  // sheet.
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'PUBLIC' } });
  await renderRoutes(pages);
  await screen.findByText('Backup payment method required');
  // The sheet is asked for but must not offer the confirmation while the backup is missing.
  await review();
  expect(screen.queryByText('Confirm payment')).toBeNull();
  await user.press(screen.getByText('Let’s add a backup'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'SelectFundingSource',
    params: { returnRoute: { ...here, params: { amount: 50, isConfirmationModalOpen: true } } },
  });
  // The flag that reopens the sheet belongs in a copy. Written into the shared params, it would
  // leak into the tests after this one.
  expect(here.params).toEqual({ amount: 50 });
  // Nothing is pressed between going back and finding the sheet's title, so the sheet has to be
  // open by itself.
  await goBack();
  await screen.findByText('Harbor Gift Card');

  // Setting the backup straight in the store stands for the page where it would be picked, which
  // is blank here.
  const [card] = store.getState().payment.bankCards;
  await act(() => store.dispatch(updateBackupPaymentMethod(card ?? {})));
  await user.press(screen.getByLabelText('Who can see this?'));
  await user.press(screen.getByText('Private'));
  await user.press(screen.getByText('Confirm payment'));
  expect(confirmed).toHaveBeenLastCalledWith('PRIVATE');
});

test('a broken login is explained until the member has closed the explanation', async () => {
  await sandbox.give(ada, { bankAccounts: [harbor], bankCards: [], paypalAccounts: [] });
  await sandbox.breakBankLogins(ada);
  await signInOnPhone(sandbox, 'ada');
  // The explanation depends on the state of the bank login, so the user data is loaded anew before
  // the page is shown.
  await act(refreshUserData);
  await renderRoutes(pages);

  await user.press(await screen.findByText('Please relink your bank'));
  // The id is read from the store, since the sandbox gives it out and the test cannot know it
  // beforehand.
  const { bankInstitutionAuthId } = store.getState().payment.achAccounts[0] ?? {};
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'ACHLinkPlaid',
    params: { bankInstitutionAuthId },
  });
  // The same source is set again below as a new object, which counts as the next choice and brings
  // the explanation back.
  await goBack();
  // Whoever went there and came back has read it. It is told again of the next choice.
  await act(() => store.dispatch(setFundingSource({ ...inUse() }, 'GIFT_CARD')));
  await screen.findByText('Please relink your bank');
  await user.press(screen.getByLabelText('Dismiss'));
  expect(screen.queryByText('Please relink your bank')).toBeNull();
  // Closing the tip is remembered under the transaction type, so it is GIFT_CARD that holds the
  // error as shown.
  expect(store.getState().validationErrors.validationErrorsShown.GIFT_CARD).toEqual(['ACCOUNT_UNLINKED']);
});

test('whoever has sources is told that none will do, and only once that is known', async () => {
  const rates = '/api/v2/payment-management/dynamic-rates/GIFT_CARD';
  await sandbox.give(ada, {
    bankAccounts: [
      { ...harbor, status: 'DISABLED' },
      { dollars: 5, status: 'DISABLED', loginExpired: true, plaidCredentialId: randomUUID() },
      { dollars: 5, restrictionStatus: 'RESTRICTED' },
    ],
    bankCards: [],
    paypalAccounts: [],
  });
  await signInOnPhone(sandbox, 'ada');
  // The hold has to be in place before the page is rendered, or the request for the rates could
  // slip past it.
  await sandbox.fault({ on: rates, held: true });
  await renderRoutes({ ...pages, UnavailableFundingSource, ACHIntroduction: Blank });
  await sandbox.heldRequest();
  // With the rates still held, the row may not yet claim that no source will do.
  await screen.findByText('Select a funding source');
  await sandbox.release();
  await user.press(await screen.findByText('See details'));
  await screen.findByText('Harbor');
  // getByText also fails on two matches. Two accounts are DISABLED, so the one whose login has
  // expired must not read Disabled; it offers Relink instead.
  for (const reason of ['Disabled', 'Restricted']) screen.getByText(reason);
  await user.press(screen.getByText('Relink'));
  // The second account given is the one with the expired login, hence index 1.
  const { bankInstitutionAuthId } = store.getState().payment.achAccounts[1] ?? {};
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'ACHIntroduction',
    params: { bankInstitutionAuthId, returnRoute: here },
  });
});

const PayPalShop = () => (
  <FundingSourceLabelAndFeeWithSelectorModal allowedPaymentMethodTypes={['PAYPAL']} orderAmount={60} />
);

test('whoever has no source of a kind that a shop takes reads which kinds it does not', async () => {
  await sandbox.give(ada, { bankAccounts: [harbor], bankCards: [], paypalAccounts: [] });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ PayPalShop, UnavailableFundingSource });
  await user.press(await screen.findByText('See details'));
  await screen.findByText('Bank Account');
  // The page lists the kinds that are refused, and PayPal is the one kind this shop takes.
  expect(screen.queryByText('Paypal')).toBeNull();
});

const DepositPage = () => (
  <FundingSourceLabelAndFeeWithSelectorModal transactionType="DEPOSIT" orderAmount={20} />
);
const BalanceShop = () => (
  <FundingSourceLabelAndFeeWithSelectorModal allowedPaymentMethodTypes={['VIDAZAVU']} orderAmount={60} />
);
/**
 * The year has passed whenever the test runs, so the card does not need a faked clock.
 */
const expired = { lastFourDigits: '1111', expirationYear: 2020 };

test.each([
  ['alone is picked with a word', [expired], '1111', true],
  ['gives way to one that can pay', [expired, { lastFourDigits: '2222' }], '2222', false],
])('of the cards for a deposit an expired one %s', async (_, bankCards, digits, isTold) => {
  // The bank account is restricted although it is the preferred one, which leaves the choice to
  // the cards. The expired card comes first in the list, so picking 2222 shows that it was passed
  // over and not just missed.
  await sandbox.give(ada, {
    bankAccounts: [{ ...harbor, restrictionStatus: 'RESTRICTED' }],
    bankCards,
    paypalAccounts: [],
    preferredPaymentMethods: { primary_payment_method: harbor.bankAccountId },
  });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ DepositPage });
  // The store keeps a separate choice for each transaction type, so deposits are read from
  // DEPOSIT.
  const picked = () => store.getState().payment.fundingSources.DEPOSIT.selectedFundingSource;
  await waitFor(() => expect(picked()?.lastFourDigits).toBe(digits));
  expect(!!screen.queryByText('Payment method expired')).toBe(isTold);
});

test('a source that is newly preferred for deposits pays the next one, though the app had picked another', async () => {
  await sandbox.give(ada, {
    bankAccounts: [harbor],
    bankCards: [{ lastFourDigits: '1111' }],
    paypalAccounts: [],
    preferredPaymentMethods: {},
  });
  await signInOnPhone(sandbox, 'ada');
  const picked = () => store.getState().payment.fundingSources.DEPOSIT.selectedFundingSource;
  await renderRoutes({ DepositPage, Preferences: Blank });
  await waitFor(() => expect(picked()?.accountName).toBe('Harbor'));
  // The deposit page stays in the history underneath, so the new preference has to reach a page
  // that already made its pick.
  await open('Preferences');
  const [card] = store.getState().payment.bankCards;
  await act(() => store.dispatch(updateDepositsPaymentMethod(card ?? {})));
  await goBack();
  await waitFor(() => expect(picked()?.lastFourDigits).toBe('1111'));
});

test('where the balance alone may pay, an amount above it says what is missing', async () => {
  await sandbox.give(ada, { cash: 40, rewards: 0, giftCardBalance: 0 });
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setApplyBalance(true, 'GIFT_CARD'));
  await act(() => loadBalance());
  await renderRoutes({ BalanceShop });
  // The order is $60 and the cash $40, so $20 is missing.
  await screen.findByText('$20.00 more than your balance');
  expect(screen.getByText(': $40.00')).toBeOnTheScreen();
});

const take = jest.fn();

/** Opens the choice as a page does that keeps what is chosen, with $30 in the balance. */
async function openChoice(params: object) {
  await sandbox.give(ada, {
    cash: 30,
    rewards: 0,
    giftCardBalance: 0,
    bankAccounts: [],
    bankCards: [{ lastFourDigits: '1111' }, { lastFourDigits: '2222' }],
    paypalAccounts: [],
  });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ GiftCardAmountEntry: Blank, ChooseFundingSource });
  // The params of the test come last and may replace the defaults above them.
  await open('ChooseFundingSource', {
    transactionType: 'GIFT_CARD',
    allowedPaymentMethodTypes: allPaymentMethods,
    onFundingSourceSelected: take,
    ...params,
  });
  await screen.findByText(/1111/);
}

test('a choice that could not be handed over can be made again', async () => {
  await openChoice({ orderAmount: 50 });
  // The first hand-over fails and the second succeeds, so one visit to the page covers both.
  take.mockRejectedValueOnce(new Error('Nobody is there.')).mockResolvedValueOnce({ success: true });
  await user.press(screen.getByText(/1111/));
  // After the failure the chooser is still open, with two routes in the history, and the store has
  // not taken the source.
  expect([history().length, inUse()]).toEqual([2, null]);
  await user.press(screen.getByText(/2222/));
  await waitFor(() => expect(history()).toEqual(['GiftCardAmountEntry']));
  expect(inUse()).toMatchObject({ lastFourDigits: '2222', vidazavu_amount: 0 });
});

test.each([
  // What is left to charge, $20, would be less than the balance.
  [50, 20, ['GiftCardAmountEntry', 'ChooseFundingSource']],
  [30, 0, ['GiftCardAmountEntry']],
])('of an order of $%s the balance leaves $%s to choose a source for', async (order, charge, pagesLeft) => {
  // With $30 in the balance, an order of $50 leaves $20 to pay, so the chooser stays open. Holding
  // the balance against the $20 instead of the whole order would wrongly count it as covered. An
  // order of $30 is covered in full, and the page closes without a source.
  await openChoice({ orderAmount: order, chargeAmount: charge });
  // The label names the $30.00 that can be applied, so finding it also shows that the balance has
  // loaded.
  await fireEvent(await screen.findByLabelText('Apply $30.00'), 'valueChange', true);
  expect(history()).toEqual(pagesLeft);
});
