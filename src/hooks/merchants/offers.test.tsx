/*
 * Runs the offer hooks against the sandbox backend and the real store. Most tests first choose a
 * shop, which loads its rates and makes it the current merchant, then render a hook and look at
 * the selected offer in the store and at the dialogs shown. The sign-in and the cleared selection
 * before each test are what those steps build on. Further tests cover when rates are requested
 * again, how fixed offers are merged and which card values are in stock.
 */
import { act, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import type { RateServiceOfferEntry } from '@/store/records/merchants';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { setGiftCardMerchant, setGiftCardOffer } from '@/store/slices/giftCard';
import { setCurrentPartyData } from '@/store/slices/party';
import { store } from '@/store/store';
import { copyOf } from '@/utils/records';
import { Blank, goBack, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { buildOffer } from './builtOffers';
import { filterGiftCardOffersWithoutStock } from './giftCardStock';
import { getMerchantsAndOffersRSBatched, useFreshRates } from './rateBatches';
import { useGiftCardStock } from './useGiftCardStock';
import { useMerchantOffer } from './useMerchantOffer';
import { useMerchantOfferRS } from './useMerchantOfferRS';

const sandbox = sandboxForApp();

/**
 * Reads the store anew at each call, so it can be used before and after a change.
 */
const selected = () => store.getState().giftCard.selectedGiftCardOffer;
/**
 * The titles of the native dialogs so far, in the order in which they were shown.
 */
const dialogs = () =>
  standIns
    .calls('system')
    .filter(({ call }) => call === 'dialog')
    .map(({ args }) => args[0]);

beforeEach(async () => {
  await signInOnPhone(sandbox, 'ben');
  // An offer left over from the test before could otherwise pass for one that the hook selected.
  store.dispatch(setGiftCardOffer({}));
});

/**
 * The rates are loaded first, so that they are in the store when the merchant changes. The
 * dispatch runs in act because a hook may already be mounted, as when one test moves from shop to
 * shop.
 */
async function choose(name: string) {
  const { merchantId } = merchantNamed(name);
  await getMerchantsAndOffersRSBatched([merchantId]);
  await act(async () => void store.dispatch(setGiftCardMerchant({ merchantId })));
}

const shops = ['Trail & Tent', 'Harbor Coffee'].map((name) => merchantNamed(name).merchantId);
function Shop() {
  // Only the first shop is looked at, which lets the test tell this request from the one that the
  // list makes for both.
  useFreshRates(shops[0]);
  return null;
}

test('rates that came long ago are asked for again when their shop is looked at, and by no list', async () => {
  await getMerchantsAndOffersRSBatched(shops);
  const asked = async () =>
    (await sandbox.requests('/api/v2/merchant/rates')).map(
      ({ body }) => (body as { merchantsIds: string[] }).merchantsIds,
    );
  await renderRoutes({ Home: Blank, Shop });
  await open('Shop');
  await goBack();
  // Opening the shop right after the list has loaded its rates asks for nothing more.
  expect(await asked()).toHaveLength(1);
  // The spy still calls the real clock while its argument is computed; from then on the time
  // stands still six minutes ahead.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  await getMerchantsAndOffersRSBatched(shops);
  await open('Shop');
  // The second list call is missing here although the rates are old: only the opened shop causes a
  // request, and for its own id alone.
  await waitFor(async () => expect(await asked()).toEqual([shops, shops.slice(0, 1)]));
  // Gives the real clock back, as a frozen one would carry over into later tests.
  jest.restoreAllMocks();
});

test('by the rate service a merchant’s variable offer comes first, else its first card', async () => {
  await choose('Trail & Tent');
  const { result } = await renderAppHook(useMerchantOfferRS);
  expect(selected()).toMatchObject({ denominations_type: 'VARIABLE' });
  expect(result.current.selectedDenominationsType).toBe('VARIABLE');
  const before = result.current;
  await act(async () => void store.dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs: ['Dining'] }));
  // The same object, not just an equal one: a store change that has nothing to do with the offer
  // must not make a new result.
  expect(result.current).toBe(before);

  await choose('Red Curtain Cinemas');
  // Fixed offers are keyed by card value as text, so 7.5 is found under '7.5'.
  expect(selected()).toBe(result.current.offers?.fixed?.['25']);
  await act(async () => result.current.updateSelectedFixedOfferId('7.5'));
  expect(selected()).toBe(result.current.offers?.fixed?.['7.5']);
  // Neither a card of 8 nor a free amount is sold here. Each attempt shows one dialog and leaves
  // the 7.5 card selected, hence the two dialogs expected below.
  await act(async () => result.current.updateSelectedFixedOfferId('8'));
  await act(async () => result.current.selectMerchantOfferDenominationType('VARIABLE'));
  expect(selected()).toBe(result.current.offers?.fixed?.['7.5']);
  expect(result.current.selectedDenominationsType).toBe('FIXED');
  expect(dialogs()).toEqual(Array(2).fill('This offer cannot be loaded'));

  await choose('Milepost Fuel');
  expect(selected()).toMatchObject({ denominations_type: 'VARIABLENOCENTS' });
  // VARIABLENOCENTS is told as VARIABLE, while the offer itself keeps its exact type.
  expect(result.current.selectedDenominationsType).toBe('VARIABLE');
});

test('free amounts that are off leave the cards of the shop on sale', async () => {
  await choose('Trail & Tent');
  const merchants = Object.values(store.getState().merchants.merchantsAndOffersRS);
  // Works on a copy, since the next lines change the status and the store's own record must only
  // change through the dispatch.
  const [shop] = copyOf(merchants.filter((each) => each.name === 'Trail & Tent'));
  const offers = shop?.mappedRateServiceOffers?.fixedAndVariableOffers;
  if (offers?.variable) offers.variable.status = 'OFF';
  store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS', merchantsAndOffersRS: shop ? [shop] : [] });
  const { result } = await renderAppHook(useMerchantOfferRS);
  expect(Object.keys(result.current.offers?.fixed ?? {})).not.toHaveLength(0);
  expect(result.current.offers?.variable).toBeUndefined();
  expect(selected()).toMatchObject({ denominations_type: 'FIXED' });
});

test('by its own record a merchant’s active offer comes first, and the member can change over', async () => {
  await choose('Trail & Tent');
  const { result } = await renderAppHook(useMerchantOffer);
  // This hook selects its offer when asked to, unlike the rate service one above, which does so
  // once rendered.
  await act(() => result.current.initMerchantDefaultOffer());
  const [fixed] = merchantNamed('Trail & Tent').offers;
  expect(selected()).toMatchObject({ offerId: fixed?.offerId });
  expect(result.current.selectedDenominationsType).toBe('FIXED');
  await act(async () => result.current.updateSelectedFixedOfferId('nobody'));
  expect(selected()).toMatchObject({ offerId: fixed?.offerId });
  expect(dialogs()).toHaveLength(1);
});

test('a party sells its own offer, not the one that was changed last', async () => {
  await choose('Corner Kick');
  const { offers } = merchantNamed('Corner Kick');
  const vendorId = offers[0]?.offeringVendorId ?? '';
  // The party has to be in the store before the hook loads, because its offer_id decides which
  // offer is picked. Unmounting keeps the first hook from reacting to the second party.
  const loadFor = async (offer_id?: string) => {
    store.dispatch(setCurrentPartyData({ exclusive_rate_id: 'party', offer_id } as PurchasePartyRecord));
    const { result, unmount } = await renderAppHook(useMerchantOffer);
    await act(() => result.current.initMerchantDefaultOfferForParty('party', vendorId, 'FIXED'));
    await unmount();
  };
  // The third offer is taken so that simply picking the first one of the list would not pass.
  await loadFor(offers[2]?.offerId);
  expect(selected()).toMatchObject({ offerId: offers[2]?.offerId });
  expect(dialogs()).toEqual([]);
  // No offer has this id, so the member is told instead of being sold another one.
  await loadFor('withdrawn');
  expect(dialogs()).toEqual(['This offer cannot be loaded']);
});

test('fixed offers list each other’s card values', () => {
  const offer = (offerId: string, denominations: number[]) => ({
    offerId,
    denominationsType: 'FIXED',
    offerRatesByOfferIdList: [{ denominations }],
  });
  const merchant = { fixedOfferDetails: [offer('a', [25, 50]), offer('b', [100, 50])] };
  const { fixedOffers, variableOffer } = buildOffer(merchant as never, false);
  expect(variableOffer).toBeUndefined();
  // Both offers get the union of the values, sorted and without the double 50: [25, 50] and [100,
  // 50] become [25, 50, 100]. Each one's own list survives, in its own order, as
  // debugDenominations.
  expect(fixedOffers?.map(({ offerRatesByOfferIdList: [rate] }) => rate)).toEqual([
    { denominations: [25, 50, 100], debugDenominations: [25, 50] },
    { denominations: [25, 50, 100], debugDenominations: [100, 50] },
  ]);
});

test('only card values that are left can be bought; without an answer all that are listed', async () => {
  const { merchantId, offers } = merchantNamed('Red Curtain Cinemas');
  const listed = [100, 7.5, 25];
  const render = (isEnabled: boolean, values = listed) =>
    renderAppHook(() => useGiftCardStock(merchantId, offers[0]?.offerId, isEnabled, values));
  const values = (hook: Awaited<ReturnType<typeof render>>) =>
    hook.result.current.availableDenominations.map(({ denom }) => denom);

  const asked = await render(true);
  // With an answer the values come sorted and without 25, of which none is left. Without one they
  // keep the listed order.
  await waitFor(() => expect(values(asked)).toEqual([7.5, 100]));
  const strict = await render(true, [7.5]);
  // Stock alone is not enough: 100 is left too, but was not listed this time.
  await waitFor(() => expect(values(strict)).toEqual([7.5]));
  expect(await sandbox.requests('getGiftCardStock')).toHaveLength(2);
  expect(values(await render(false))).toEqual(listed);
  await sandbox.fault({ on: 'getGiftCardStock', status: 400 });
  const failed = await render(true);
  // The values equal the listed ones from the start, so waiting for them would prove nothing. The
  // crash report shows that the request has really failed.
  await waitFor(() => expect(standIns.calls('crashReporter')).not.toEqual([]));
  expect(values(failed)).toEqual(listed);
  // Two answered requests and the failed one: the disabled hook never asked.
  expect(await sandbox.requests('getGiftCardStock')).toHaveLength(3);
});

// A counted card needs at least one count other than the text '0'. The array [25] passes because
// its value is a number, while an empty or absent stockInfo has no value to pass. Cards that are
// not counted, and other types of offers, stay whatever stockInfo says.
test.each<[boolean, RateServiceOfferEntry]>([
  [false, { type: 'GIFT_CARD_OFFER', has_stock_info: true, stockInfo: { 25: '0', 50: '0' } }],
  [true, { type: 'GIFT_CARD_OFFER', has_stock_info: true, stockInfo: { 25: '0', 50: '3' } }],
  [true, { type: 'GIFT_CARD_OFFER', has_stock_info: true, stockInfo: [25] }],
  [false, { type: 'GIFT_CARD_OFFER', has_stock_info: true, stockInfo: [] }],
  [false, { type: 'GIFT_CARD_OFFER', has_stock_info: true }],
  [true, { type: 'GIFT_CARD_OFFER', stockInfo: {} }],
  [true, { type: 'CARD_LINKED_OFFER', has_stock_info: true, stockInfo: {} }],
])('is left %p: %j', (isLeft, entry) => {
  expect(filterGiftCardOffersWithoutStock([entry])).toEqual(isLeft ? [entry] : []);
});
