/*
 * Puts payments, withdrawals and a gift card's link on one navigation stack and starts a second of
 * them while the first still waits for the PIN. The expected histories show that every flow keeps
 * its own page and pad. The stack is the real MainStack with blank pages where only the position
 * matters, and NavigationService drives it through the same container that the tests read.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import { Provider } from 'react-redux';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { useTransferGate } from '@/hooks/payments/useTransferGate';
import { withPinToken } from '@/hooks/security/withPinToken';
import { store } from '@/store/store';
import { Blank, container, goBack, history, leaveApp, typeFast } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { renderAppHook } from '../../sandbox/renderAppHook';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import MainStack from './MainStackNavigator';
import { NavigationService } from './NavigationService';
import type { Route } from './routes';
import { shared } from './sharedRoutes';

const sandbox = sandboxForApp();

/**
 * The submit does nothing and no PIN is typed in the test that uses this page, so a press on Pay
 * gets as far as the pad and stays there.
 */
function PaymentPage() {
  const { confirm } = useTransferGate();
  const pay = () => confirm({ submit: async () => {}, transferConfirmationData: {} });
  return <Button title="Pay" onPress={() => void pay()} />;
}

const routes: Route[] = [
  { name: 'DrawerNav', getComponent: () => Blank, fromLinks: [] },
  {
    name: 'GiftCardInWallet',
    getComponent: () => Blank,
    pageOf: ({ giftCardId }) => giftCardId,
    fromLinks: [],
  },
  shared('CheckPin'),
  shared('WithdrawLanding'),
  { ...shared('TransferAmountEntry'), getComponent: () => Blank },
  { ...shared('TransferConfirmation'), getComponent: () => Blank },
  { name: 'Giveaways', getComponent: () => PaymentPage, fromLinks: [] },
  { name: 'Support', getComponent: () => PaymentPage, fromLinks: [] },
];

afterEach(leaveApp);

/**
 * The same handle goes to both places: the tests dispatch on the container, while the app's code
 * navigates through NavigationService.
 */
const openApp = () =>
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={(handle) => {
          container.current = handle;
          NavigationService.setTopLevelNavigator(handle);
        }}
      >
        <MainStack routes={routes} firstRoute="DrawerNav" />
      </NavigationContainer>
    </Provider>,
  );

beforeEach(async () => {
  // The library warns of functions that pages hand to each other.
  jest.spyOn(console, 'warn').mockImplementation();
  await signInOnPhone(sandbox, 'ada');
});

test('a payment that is begun while another one waits for the PIN has a pad of its own, and its page below that', async () => {
  await openApp();
  for (const page of ['Giveaways', 'Support'] as const) {
    await act(() => NavigationService.openOver(page));
    await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  }
  const pad = 'TransferConfirmation';
  // Each page lies directly beneath the pad that it opened, so going back from the second pad
  // reaches Support and not Giveaways.
  await waitFor(() => expect(history()).toEqual(['DrawerNav', 'Giveaways', pad, 'Support', pad]));
});

test('a withdrawal that is begun while another one waits for the PIN has an amount of its own', async () => {
  await sandbox.give('ada@zelto.test', { bankAccounts: [{ dollars: 5, accountName: 'Everyday Checking' }] });
  // The accounts have to be in the store before the withdrawal page opens, as the test presses one
  // of them there.
  await loadFundingSources();
  await openApp();
  const road = ['WithdrawLanding', 'TransferAmountEntry', 'TransferConfirmation'];
  for (let withdrawals = 0; withdrawals < 2; withdrawals += 1) {
    await act(() => NavigationService.openOver('WithdrawLanding'));
    // In the second round the first withdrawal's page can still be mounted beneath, with the same
    // account on it. The last match belongs to the page on top.
    await userEvent.press((await screen.findAllByText(/Everyday Checking/)).at(-1) as never);
    await waitFor(() => expect(history().at(-1)).toBe('TransferAmountEntry'));
    await act(() => container.dispatch(StackActions.push('TransferConfirmation')));
  }
  expect(history()).toEqual(['DrawerNav', ...road, ...road]);
});

test('a gift card’s link that comes while a payment waits for the PIN has a pad of its own', async () => {
  const { result } = await renderAppHook(useGiftCard);
  await openApp();
  const send = jest.fn(async (token: string) => !!token);
  let payment: Promise<boolean> | undefined;
  await act(async () => {
    // The promise is kept and not awaited: it settles only after a PIN is typed on its pad, which
    // happens at the end of the test.
    payment = withPinToken(send);
  });
  await act(() => result.current.selectPurchasedGiftCardByGiftCardId('card-1'));
  await typeFast('1234');
  await waitFor(() => expect(history().at(-1)).toBe('GiftCardInWallet'));
  // The first four digits went to the pad of the gift card, which lay on top. Had both flows
  // shared one pad, the payment would have been sent by them.
  expect(send).not.toHaveBeenCalled();

  await goBack();
  // Going back from the card uncovers the pad of the payment, still waiting. The next four digits
  // are its own, and send then returns true for the token that it gets.
  expect(history()).toEqual(['DrawerNav', 'CheckPin']);
  await typeFast('1234');
  await act(async () => expect(await payment).toBe(true));
  expect(history()).toEqual(['DrawerNav']);
});
