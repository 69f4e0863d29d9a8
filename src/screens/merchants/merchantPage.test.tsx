import { useRoute } from '@react-navigation/native';
import { act, cleanup, screen, userEvent, waitFor } from '@testing-library/react-native';
import { MoreWaysToEarn, type MoreWaysToEarnProps } from '@/components/merchants/MoreWaysToEarn';
import { useVoucher } from '@/hooks/boosts/useVoucher';
import { getMerchantsAndOffersRSBatched } from '@/hooks/merchants/rateBatches';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { loadWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { Blank, container, goBack, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { MerchantDetails } from './MerchantDetails';

const sandbox = sandboxForApp();
const user = userEvent.setup();

let shops: ReturnType<typeof useMerchant>;
let boosts: ReturnType<typeof useVoucher>;
/** Anything on the app's pages that opens a shop. */
function Shops() {
  shops = useMerchant();
  boosts = useVoucher();
  return null;
}

/** The block that offers the other way to pay, with the merchant's own rates. */
function OtherWay() {
  const { transactionType } = useRoute().params as Pick<MoreWaysToEarnProps, 'transactionType'>;
  const earnData = useEarnRS(store.getState().merchants.merchantsAndOffersRS[idOf('Harbor Coffee')]);
  const merchantData = { merchantId: idOf('Harbor Coffee'), name: 'Harbor Coffee' };
  return <MoreWaysToEarn virtualCardLoaded cloRate={3} {...{ transactionType, earnData, merchantData }} />;
}

const idOf = (name: string) => merchantNamed(name).merchantId;
const openShop = async (name: string) => {
  await act(async () => void (await shops.fetchAndSelectMerchantByMerchantId(idOf(name))));
  await screen.findByRole('header', { name });
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
};
const selected = () => store.getState().giftCard.selectedGiftCardMerchant;
const button = (name: string | RegExp) => screen.findByRole('button', { name });

beforeEach(async () => {
  await signInOnPhone(sandbox, 'ada');
  const others = { GiftCardAmountEntry: Blank, TransactionDetail: Blank, TabEarn: Blank };
  await renderRoutes({ Shops, MerchantDetails, OtherWay, ...others });
});
afterEach(async () => {
  await cleanup();
  await leaveApp();
});

test('a page sells its own card, whatever has been chosen or is still to come since it opened', async () => {
  await openShop('Harbor Coffee');
  await act(async () => void store.dispatch(setGiftCardMerchant({ merchantId: idOf('Quickstep') })));
  await sandbox.fault({ on: 'merchantByMerchantId', held: true });
  let late: Promise<unknown> | undefined;
  await act(async () => {
    const other = merchantNamed('Trail & Tent');
    late = shops.fetchAndSelectMerchantByMerchantIdForParty(other.merchantId, 'v', 'p', 'FIXED', false);
  });
  await user.press(await button('Purchase a gift card'));
  expect(container.getCurrentRoute()?.name).toBe('GiftCardAmountEntry');
  await act(async () => {
    await sandbox.release();
    await late;
  });
  expect(selected()).toMatchObject({ merchantId: idOf('Harbor Coffee'), name: 'Harbor Coffee' });
});

test('a shop that is still to come is there for whoever returns before it, and closes nothing that lies over it', async () => {
  await sandbox.fault({ on: 'merchantByMerchantId', held: true });
  await act(async () => void shops.fetchAndSelectMerchantByMerchantId(idOf('Quickstep')));
  await act(() => sandbox.heldRequest());
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await open('TabEarn');
  await act(() => sandbox.release());
  await waitFor(() =>
    expect(store.getState().merchants.merchantsAndOffersRS[idOf('Quickstep')]).toBeTruthy(),
  );
  expect(container.getCurrentRoute()?.name).toBe('TabEarn');
  await goBack();
  await screen.findByRole('header', { name: 'Quickstep' });
});

test('following shows at once and is told once it is true; a refusal is no success', async () => {
  await sandbox.give('ada@zelto.test', { watchedMerchants: [] });
  await openShop('Harbor Coffee');
  await sandbox.fault({ on: 'UpdateWatchedMerchant', code: 'ARG-0001' });
  await user.press(await button('Follow'));
  await screen.findByText('We couldn’t follow Harbor Coffee. Please try again.');
  expect(screen.queryByText('Now following Harbor Coffee')).toBeNull();

  await sandbox.fault({ on: 'UpdateWatchedMerchant', held: true });
  await user.press(await button('Follow'));
  await button('Following');
  expect(screen.queryByText('Now following Harbor Coffee')).toBeNull();
  await act(() => sandbox.heldRequest());
  await act(() => sandbox.release());
  await screen.findByText('Now following Harbor Coffee');
  await user.press(screen.getByText('Dismiss'));
  await user.press(await button('Following'));
  await screen.findByText('Are you sure you want to unfollow this merchant?');
  await user.press(await button('Unfollow'));
  await button('Follow');
});

test('a slow answer to a follow reaches nobody who has signed in since', async () => {
  await sandbox.give('ada@zelto.test', { watchedMerchants: [] });
  await openShop('Harbor Coffee');
  await sandbox.fault({ on: 'UpdateWatchedMerchant', held: true });
  await user.press(await button('Follow'));
  await act(() => sandbox.heldRequest());
  await act(() => signInOnPhone(sandbox, 'finn'));
  await act(() => sandbox.release());
  // Answered after it.
  await act(loadWatchedMerchants);
  expect(screen.queryByText(/(Now following|We couldn’t follow) Harbor Coffee/)).toBeNull();
});

test('a boost raises what the page promises, until the member lets it rest', async () => {
  await openShop('Harbor Coffee');
  screen.getByText('Earn up to 6%');
  await sandbox.give('ada@zelto.test', { boosts: [{}] });
  await act(() => boosts.updateCashBackVouchers());
  const note =
    "With a boost you'll earn an extra 25% on the first $10.00 you spend, plus 6% on the full purchase amount.";
  const boosted = ['Earn up to 25%', 'was 6%', note];
  for (const text of boosted) expect(screen.getByText(text)).toBeOnTheScreen();
  await act(async () => boosts.toggleApplyVoucher(false));
  for (const text of boosted) expect(screen.queryByText(text)).toBeNull();
  expect(screen.getByText('Earn up to 6%')).toBeOnTheScreen();
});

test('the history is this shop’s, also where a virtual card paid, and can be asked for again', async () => {
  await sandbox.give('ada@zelto.test', {
    purchases: {
      'Harbor Coffee': [{ dollars: 10, type: 'VIRTUAL_CARD' }, 20, 30, 40],
      Quickstep: [77],
    },
  });
  await sandbox.fault({ on: 'getMerchantTransactionActivities', status: 400 });
  await openShop('Harbor Coffee');
  await user.press(await button('Try again'));
  const rows = () => screen.findAllByRole('button', { name: /Harbor Coffee.*\$\d0\.00 \d\.\d%/ });
  expect(await rows()).toHaveLength(3);
  await user.press(await button('See more'));
  expect(await rows()).toHaveLength(4);
  await user.press(await button(/\$10\.00/));
  expect(container.getCurrentRoute()?.params).toMatchObject({
    transaction: { transactionType: 'PURCHASE', purchaseAmount: 10, merchant: { name: 'Harbor Coffee' } },
  });
  await goBack();

  // Another shop opens on the same page.
  await act(() => getMerchantsAndOffersRSBatched([idOf('Quickstep')]));
  await open('MerchantDetails', { merchantData: { merchantId: idOf('Quickstep') } });
  await button(/Quickstep.*\$77\.00/);
  expect(screen.queryByText('$10.00')).toBeNull();
});

test.each([
  ['GIFT_CARD', 'Pay with a 1-time card', 'Earn 3%', 'TabEarn'],
  ['CARD_LINKED_OFFER', 'Pay with a gift card', 'Earn up to 6%', 'GiftCardAmountEntry'],
])('a page for %s offers the other way to pay', async (transactionType, title, rate, route) => {
  await act(() => getMerchantsAndOffersRSBatched([idOf('Harbor Coffee')]));
  await open('OtherWay', { transactionType });
  for (const text of [title, rate]) expect(screen.getByText(text)).toBeOnTheScreen();
  await user.press(await button('Create card'));
  expect(container.getCurrentRoute()?.name).toBe(route);
});
