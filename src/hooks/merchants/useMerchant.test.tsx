/*
 * Runs `useMerchant` and the hook for rows inside real navigation with blank pages, and reads the
 * outcome from the current route, the store and the requests that the sandbox received. Several
 * tests follow one pattern: hold back the merchant's answer, do something meanwhile, then release
 * it. That makes the order of events certain where an answer arrives late.
 */
import { act, cleanup, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { Blank, container, goBack, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids.ts';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { useGetMerchantListItemDataByMerchantId } from './useGetMerchantListItemDataByMerchantId';
import { useMerchant } from './useMerchant';

const sandbox = sandboxForApp();

beforeEach(async () => {
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setGiftCardMerchant({}));
  // Rates still held from an earlier test would not be asked for again, and the test that waits
  // for them would prove nothing.
  store.dispatch({ type: 'RESET_RATE_SERVICE_DATA' });
  await renderRoutes({ TabPay: Blank, MerchantDetails: Blank, PurchasePartyGiftCard: Blank });
});
// A clock fixed by one test would otherwise go on into the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Each call mounts a hook of its own, as separate components would.
 */
const hook = async () => (await renderHook(useMerchant)).result.current;
const idOf = (name: string) => merchantNamed(name).merchantId;
const selected = () => store.getState().giftCard.selectedGiftCardMerchant;
const page = () => container.getCurrentRoute();

test('a double tap opens one page; a later tap opens it again', async () => {
  // Only watches: the calls still reach the real navigation, so the route can be checked as well.
  const opened = jest.spyOn(NavigationService, 'navigate');
  const now = jest.spyOn(Date, 'now');
  const { selectMerchant } = await hook();
  const merchant = { merchantId: 'm1', name: 'Harbor Coffee' };
  await act(async () => {
    for (const seconds of [10, 11, 13.5]) {
      // One value for each tap: 11 s is too soon after 10 s, while 13.5 s opens the page again.
      now.mockReturnValueOnce(seconds * 1000);
      selectMerchant(merchant);
    }
  });
  expect(opened).toHaveBeenCalledTimes(2);
  expect(page()?.params).toEqual({ merchantData: merchant, isChallengeMerchant: false });
  expect(selected()).toEqual(merchant);
});

test('a merchant that nobody knows leads to the page that says so, also from where no page was wanted', async () => {
  const { fetchAndSelectMerchantByMerchantId } = await hook();
  await act(async () => {
    // The false says that no page is wanted, yet an unknown merchant has to open one, or the
    // member would see nothing happen.
    expect(await fetchAndSelectMerchantByMerchantId(seedId('nobody'), false)).toBeNull();
  });
  expect(page()).toMatchObject({ name: 'MerchantDetails', params: { merchantData: null } });
});

test('the page opens at once and is given the merchant, and its rates are asked for', async () => {
  const { fetchAndSelectMerchantByMerchantId } = await hook();
  await sandbox.fault({ on: 'merchantByMerchantId', held: true });
  // Not awaited, since the answer is held back and the promise could not end before the release.
  await act(async () => void fetchAndSelectMerchantByMerchantId(idOf('Trail & Tent')));
  expect(page()?.params).toEqual({ merchantId: idOf('Trail & Tent'), isLoading: true });
  // Until the answer comes, the selection holds the id alone, so nothing of a merchant chosen
  // earlier remains in it.
  expect(selected()).toEqual({ merchantId: idOf('Trail & Tent') });
  // Waits until the request has reached the sandbox, so that there is something to release.
  await sandbox.heldRequest();
  await act(() => sandbox.release());
  await waitFor(() => expect(page()?.params).toMatchObject({ merchantData: { name: 'Trail & Tent' } }));
  expect(selected()).toMatchObject({
    merchantSettingsByMerchantIdList: [{ merchantStatus: 'ACTIVE' }],
    offerByActiveOffer: { denominationsType: 'FIXED' },
    fixedOfferDetails: [{ offerRatesByOfferIdList: [{ denominations: [25, 50, 100] }] }],
  });
  // The rates come by a request of their own, perhaps after the merchant. The path is given as a
  // list so that the id is taken as one key.
  await waitFor(() =>
    expect(store.getState().merchants.merchantsAndOffersRS).toHaveProperty([idOf('Trail & Tent')]),
  );
});

test('a slow answer changes nothing once the member has left its page or opened another merchant', async () => {
  // Two hooks, because the choice made through the second must also outdate an answer that the
  // first still waits for.
  const [first, second] = [await hook(), await hook()];
  // Starts to open Harbor Coffee with its answer held, runs `meanwhile`, then lets the answer
  // through.
  const slowly = async (meanwhile: () => unknown) => {
    await sandbox.fault({ on: 'merchantByMerchantId', held: true });
    let answer: Promise<unknown> | undefined;
    await act(async () => {
      answer = first.fetchAndSelectMerchantByMerchantId(idOf('Harbor Coffee'));
    });
    await sandbox.heldRequest();
    await act(async () => void (await meanwhile()));
    await act(async () => {
      await sandbox.release();
      // The caller still gets the merchant; only the page and the selection must stay as they are.
      expect(await answer).toMatchObject({ name: 'Harbor Coffee' });
    });
  };

  await slowly(() => second.selectMerchant({ merchantId: 'm2', name: 'Trail & Tent' }));
  expect(selected()).toEqual({ merchantId: 'm2', name: 'Trail & Tent' });
  expect(page()?.params).toMatchObject({ merchantData: { merchantId: 'm2' } });

  await goBack();
  // The same shop is opened a second time. Moved on by 4 s, the clock keeps this from being
  // dropped as a double tap.
  const later = Date.now() + 4000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  await slowly(goBack);
  // The late answer has not brought back the page that the member left.
  expect(history()).toEqual(['TabPay']);
});

test('whoever is back from a shop’s page to another one’s stays there, and can open the next at once', async () => {
  // Takes down the routes made before each test, so that they can be rendered with pages told
  // apart by `merchantId`. Two shops then have two pages in the history.
  await cleanup();
  await renderRoutes({ TabPay: Blank, MerchantDetails: Blank }, { MerchantDetails: 'merchantId' });
  const { fetchAndSelectMerchantByMerchantId: openShop } = await hook();
  const [first = '', ...others] = ['Trail & Tent', 'Harbor Coffee', 'Quickstep'].map(idOf);
  await open('MerchantDetails', { merchantId: first });
  // The clock is left alone here: the second shop is opened moments after the first, so coming
  // back must end the wait that stops double taps.
  for (const merchantId of others) {
    await sandbox.fault({ on: 'merchantByMerchantId', held: true });
    let answer: Promise<unknown> | undefined;
    await act(async () => {
      answer = openShop(merchantId);
    });
    expect(page()?.params).toMatchObject({ merchantId });
    await sandbox.heldRequest();
    // Back before the release, so that the answer finds another shop's page in front.
    await goBack();
    await sandbox.release();
    await act(() => answer);
    // Compared in full: a late answer that wrote `merchantData` into this page would fail here.
    expect(page()?.params).toEqual({ merchantId: first });
  }
});

test('a party’s merchant comes with the offers of its vendor and kind', async () => {
  const { fetchAndSelectMerchantByMerchantIdForParty } = await hook();
  const { merchantId, offers } = merchantNamed('Corner Kick');
  // The vendor is that of the merchant's first offer, and the test expects all its offers back, in
  // the same order.
  const vendorId = offers[0]?.offeringVendorId ?? '';
  await act(() => fetchAndSelectMerchantByMerchantIdForParty(merchantId, vendorId, 'party', 'FIXED'));
  expect(page()).toMatchObject({ name: 'PurchasePartyGiftCard', params: { partyId: 'party', vendorId } });
  expect(selected().partyOffer?.map(({ offerId }) => offerId)).toEqual(offers.map(({ offerId }) => offerId));
  // Without a recorded request the default leads to a failed expectation rather than an error
  // while unpacking.
  const [{ body } = { body: null }] = await sandbox.requests('partyMerchantByMerchantId');
  expect(body).toMatchObject({ variables: { first: 20 } });
});

test('what the member has spent at a merchant is theirs alone', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [30, 10.5, 4.5] } });
  const { getMerchantTransactionStats, getMerchantTransactionActivities } = await hook();
  await act(async () => {
    // 30 + 10.5 + 4.5 = 45 over 3 purchases gives an average of 15. Amounts come as text with two
    // decimals, the count as a number.
    expect(await getMerchantTransactionStats(idOf('Harbor Coffee'))).toMatchObject({
      totalMerchantTransactionAmount: '45.00',
      averageMerchantTransactionAmount: '15.00',
      totalMerchantTransactionCount: 3,
    });
    const latest = await getMerchantTransactionActivities(idOf('Harbor Coffee'), 2);
    // The limit of 2 leaves out the purchase of 4.50.
    expect(latest?.map(({ purchaseAmount }) => purchaseAmount)).toEqual(['30.00', '10.50']);
    // A merchant without purchases gives an empty list.
    expect(await getMerchantTransactionActivities(idOf('Trail & Tent'), 2)).toEqual([]);
  });
});

/**
 * A press changes the id under a row that stays mounted, as when a list uses a row again for
 * another merchant.
 */
function Row() {
  const [name, setName] = useState('Harbor Coffee');
  const { merchant } = useGetMerchantListItemDataByMerchantId(idOf(name));
  return <Text onPress={() => setName('Trail & Tent')}>{merchant?.name ?? 'Nobody'}</Text>;
}

test('a row shows the merchant it is about, whichever answer comes last', async () => {
  await sandbox.fault({ on: 'merchantByMerchantId', held: true });
  await renderRoutes({ TabPay: Row });
  await sandbox.heldRequest();
  // Pressed while the first answer is held: the row now asks for Trail & Tent, whose answer
  // arrives first.
  await userEvent.press(screen.getByText('Nobody'));
  await screen.findByText('Trail & Tent');
  await act(() => sandbox.release());
  // Makes sure that the late answer has really been sent. Without this wait the last check could
  // pass before it had any chance to replace the name.
  await waitFor(async () => {
    const [late] = await sandbox.requests('merchantByMerchantId');
    expect(late?.status).toBe(200);
  });
  expect(screen.getByText('Trail & Tent')).toBeOnTheScreen();
});
