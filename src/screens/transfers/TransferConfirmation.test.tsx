/*
 * Runs the PIN page within routes built by the sandbox helpers, and checks when and how often the
 * money moves. movement supplies a successRoute whose promise stays pending until the test calls
 * end, so the page can be looked at in the middle of a payment. confirm opens the page with such
 * an operation, and reachOffer types a PIN and stops at the offer to pay by face or finger. From
 * there the tests answer, leave or close pages, and count the calls of successRoute and onBack.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { AnimationTransactionType } from '@/components/overlays/TransactionAnimation';
import { TransactionType } from '@/constants/appEnums';
import { removePages } from '@/hooks/app/closePages';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import {
  Blank,
  container,
  drawerWith,
  goBack,
  history,
  open,
  renderRoutes,
  typeFast,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { TransferConfirmation } from './TransferConfirmation';

const sandbox = sandboxForApp();
const onBack = jest.fn();
/**
 * Plays the biometric offer as a single line of text. Pressing it calls the onFinish from its
 * parameters, which is how the page learns that the offer was answered.
 */
const Offer = ({ route }: { route: { params: { onFinish: () => void } } }) => (
  <Text onPress={route.params.onFinish}>Not now</Text>
);

beforeEach(() => signInOnPhone(sandbox, 'ada'));
// onBack is shared by the tests, so its calls must be cleared for the counts to hold.
afterEach(() => jest.resetAllMocks());

/** Money that moves until the test ends it. */
function movement() {
  // Until successRoute is called, ending has no effect. Each call puts its own resolve here, so
  // end finishes the latest movement.
  let end: () => void = () => {};
  const successRoute = jest.fn(
    (_token?: string, _privacy?: string) =>
      new Promise<void>((resolve) => {
        end = resolve;
      }),
  );
  // The arrow reads the variable when it is called; handing out the variable itself would give the
  // empty first function.
  return { successRoute, end: () => act(async () => end()) };
}

const confirm = (successRoute: () => Promise<unknown>, transactionType: TransactionType) =>
  open('TransferConfirmation', {
    transferConfirmationData: { successRoute, transactionType, loadingText: 'Processing Deposit' },
    transferConfirmationAnimationData: {
      animationTransactionType: AnimationTransactionType.DEPOSIT,
      confirmationText: 'Completing your deposit',
    },
    onBack,
  });

const pagesWithOffer = { Home: Blank, TransferConfirmation, BiometricPrompt: Offer };

/** Right after the first PIN: the money waits for the answer to the offer to pay by face or finger. */
async function reachOffer(pages: Parameters<typeof renderRoutes>[0]) {
  await renderRoutes(pages);
  const money = movement();
  // A withdrawal, because the page makes no such offer for a deposit.
  await confirm(money.successRoute, TransactionType.WITHDRAW);
  await typeFast('1234');
  await screen.findByText('Not now');
  return money;
}

test('the money moves once for a PIN, and the page stays until it is known what became of it', async () => {
  // The member's usual privacy is set so that the undefined expected below has a meaning: only a
  // privacy picked for this transaction is passed to successRoute.
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'INVITE' } });
  await renderRoutes({ Home: Blank, TransferConfirmation });
  const { successRoute, end } = movement();
  await confirm(successRoute, TransactionType.DEPOSIT);
  await typeFast('1234');
  await screen.findByText('Completing your deposit');
  // The page refuses this step back, because its progress is 'running'.
  await goBack();
  expect(history()).toEqual(['Home', 'TransferConfirmation']);
  expect(successRoute).toHaveBeenCalledTimes(1);
  expect(successRoute.mock.calls[0]).toEqual([expect.any(String), undefined]);

  // Nothing came of it: the member may try again, or leave.
  await end();
  // The operation ended with the page still in front, so progress is 'asking' again and the digits
  // are empty.
  await screen.findByLabelText('0 of 4 digits entered');
  expect(screen.queryByText('Completing your deposit')).toBeNull();
  await typeFast('1234');
  await waitFor(() => expect(successRoute).toHaveBeenCalledTimes(2));
  await end();
  // onBack belongs to leaving while 'asking'. The refused step back did not count, and the one
  // below does.
  expect(onBack).not.toHaveBeenCalled();
  await goBack();
  expect(onBack).toHaveBeenCalledTimes(1);

  // The PIN of a moment ago still counts.
  await confirm(successRoute, TransactionType.DEPOSIT);
  await waitFor(() => expect(successRoute).toHaveBeenCalledTimes(3));
  // Going elsewhere during the third movement must not bring a fourth when it ends.
  await open('Home');
  await end();
  expect(successRoute).toHaveBeenCalledTimes(3);
});

test('a member who leaves by the close button is told of once', async () => {
  await renderRoutes({ Home: Blank, TransferConfirmation });
  await confirm(jest.fn(), TransactionType.WITHDRAW);
  // No PIN has been typed, so the page is still 'asking'. The button merely goes back, and the
  // listener for the removal makes the one call.
  await userEvent.press(screen.getByLabelText('Close'));
  expect(history()).toEqual(['Home']);
  expect(onBack).toHaveBeenCalledTimes(1);
});

// In the drawer the offer is BiometricPrompt; over the whole app it must be
// BiometricPromptOutsideDrawer. The drawer's own prompt is blank in the second case, so opening
// the wrong one would not show "Not now".
test.each([
  ['in the drawer', { DrawerNav: drawerWith(pagesWithOffer) }],
  [
    'over the whole app',
    {
      Home: Blank,
      TransferConfirmation,
      BiometricPromptOutsideDrawer: Offer,
      DrawerNav: drawerWith({ BiometricPrompt: Blank }),
    },
  ],
])('the first purchase %s waits for the offer to pay by face or finger', async (_, pages) => {
  const { successRoute, end } = await reachOffer(pages);
  expect(successRoute).not.toHaveBeenCalled();
  await userEvent.press(screen.getByText('Not now'));
  expect(successRoute).toHaveBeenCalledTimes(1);
  expect(history()).toEqual(['Home', 'TransferConfirmation']);
  // Watched from here on, after the PIN was typed, so that only what is announced at the end of
  // the payment counts.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await end();
  await screen.findByLabelText('0 of 4 digits entered');
  // Lets pending effects run first, or a late announcement would go unnoticed.
  await act(async () => {});
  // It would sound as if the PIN had been refused.
  expect(say).not.toHaveBeenCalledWith('0 of 4 digits entered', expect.anything());
});

test('who is led away from that offer by a link has confirmed, and pays once', async () => {
  const { successRoute, end } = await reachOffer({ ...pagesWithOffer, Support: Blank });
  // Kept now, because the offer is no longer the current route when its onFinish is called below.
  const offer = container.getCurrentRoute()?.params as { onFinish: () => void } | undefined;
  await open('Support');
  await waitFor(() => expect(successRoute).toHaveBeenCalledTimes(1));
  // The phone's own question may end later.
  await act(() => offer?.onFinish());
  // Leaving the offer removed it and started the payment. The late onFinish finds the watcher
  // cleared and returns, so it neither goes back from Support nor pays again.
  expect(history()).toEqual(['Home', 'TransferConfirmation', 'Support']);
  await end();
  expect(successRoute).toHaveBeenCalledTimes(1);
});

test('who leaves the payment itself at that offer does not pay', async () => {
  const { successRoute } = await reachOffer(pagesWithOffer);
  // This closes the PIN page along with the offer, so the watcher finds it no longer open and the
  // confirmed PIN moves nothing.
  await act(() => container.dispatch(StackActions.popToTop()));
  expect(history()).toEqual(['Home']);
  expect(successRoute).not.toHaveBeenCalled();
});

test('a payment whose PIN page has closed beneath that offer is not made', async () => {
  const { successRoute } = await reachOffer(pagesWithOffer);
  // Only the page beneath goes; the offer stays in front and can still be answered. Its answer
  // then goes back to Home but does not start the payment.
  await act(() => removePages(NavigationService, ['TransferConfirmation']));
  await userEvent.press(screen.getByText('Not now'));
  expect(history()).toEqual(['Home']);
  expect(successRoute).not.toHaveBeenCalled();
});
