/*
 * Runs the merchant hook against the sandbox backend and checks how rates are batched, shared
 * between callers, retried and dropped with their session, and how collections, searches, featured
 * deals and sorting behave. Every test starts with a fresh sign-in. What was sent is read from the
 * sandbox's list of requests, what was kept from the store. Faults are set just before the call
 * they should hit, and waits are skipped where batches would pause.
 */
import { act } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp, skipWaits } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed, merchants } from '../../../sandbox/world/merchants.ts';
import { useMerchants } from './useMerchants';

const sandbox = sandboxForApp();
/**
 * Gives the result holder, not its value: `current` changes with a new render, so state has to be
 * read from it again after an action.
 */
const hook = async () => (await renderAppHook(useMerchants)).result;
const idOf = (name: string) => merchantNamed(name).merchantId;
const allIds = merchants.map(({ merchantId }) => merchantId);
const held = () => store.getState().merchants;

beforeEach(() => signInOnPhone(sandbox, 'ada'));
// Brings back the real `fetch` and `isInFront`, which would otherwise stay replaced for the tests
// that follow.
afterEach(() => jest.restoreAllMocks());

/**
 * One list of ids for each request, so the checks see both what was asked and how it was split.
 */
const asked = async () =>
  (await sandbox.requests('/api/v2/merchant/rates')).map(
    ({ body }) => (body as { merchantsIds: string[] }).merchantsIds,
  );

test('rates come forty at a time with a pause after each answer, and nobody asks twice', async () => {
  const waits = skipWaits();
  const { getMerchantsAndOffersRSBatched } = (await hook()).current.merchantUtils;
  // Both calls run at once and overlap: the first names every merchant twice, the second repeats
  // its first five.
  await act(() =>
    Promise.all([
      getMerchantsAndOffersRSBatched([...allIds, ...allIds]),
      getMerchantsAndOffersRSBatched(allIds.slice(0, 5)),
    ]),
  );
  expect(await asked()).toEqual([allIds.slice(0, 40), allIds.slice(40, 80), allIds.slice(80)]);
  // Three batches have two gaps between them, hence two pauses of a second.
  expect(waits.filter((wait) => wait === 1000)).toHaveLength(2);
  // The service does not know this one: it is answered all the same.
  expect(held().merchantsAndOffersRS).not.toHaveProperty([idOf('Paper Lighthouse')]);
  await act(() => getMerchantsAndOffersRSBatched(allIds));
  // Still the three requests from before: even the merchant without rates counts as answered.
  expect(await asked()).toHaveLength(3);
});

test('a merchant that a page asks for does not wait behind the whole directory, nor is it asked for twice', async () => {
  skipWaits();
  const { getMerchantsAndOffersRSBatched } = (await hook()).current.merchantUtils;
  const last = allIds.at(-1) ?? '';
  await sandbox.fault({ on: '/api/v2/merchant/rates', held: true });
  // Batches of ten. The first one hangs at the sandbox while the rest of the directory is still to
  // come.
  const directory = getMerchantsAndOffersRSBatched(allIds, 10);
  await sandbox.heldRequest();
  await act(() => getMerchantsAndOffersRSBatched([last]));
  // Checked before the release, so these rates cannot have waited for the directory's first batch.
  expect(held().merchantsAndOffersRS).toHaveProperty([last]);
  await sandbox.release();
  await act(() => directory);
  expect((await asked()).flat().filter((id) => id === last)).toHaveLength(1);
  // Sorted on both sides, because the urgent merchant changes the order; a missing or repeated id
  // would still show.
  expect((await asked()).flat().sort()).toEqual([...allIds].sort());
});

test('a failed batch is told to who looks at shops, and asked for again; the others go on', async () => {
  skipWaits();
  // The mock reads this variable at each call, so assigning it later moves the member to another
  // page.
  let page = 'MerchantDetails';
  jest.spyOn(NavigationService, 'isInFront').mockImplementation((name) => name === page);
  const { getMerchantsAndOffersRSBatched } = (await hook()).current.merchantUtils;
  await sandbox.fault({ on: '/api/v2/merchant/rates', status: 503 });
  // Six ids in batches of three: the fault hits the first batch, and the second must still be
  // sent.
  await act(() => getMerchantsAndOffersRSBatched(allIds.slice(0, 6), 3));
  const dialogs = () => standIns.calls('system').filter(({ call }) => call === 'dialog');
  expect(dialogs()).toEqual([
    expect.objectContaining({
      args: expect.arrayContaining(['Something went wrong, please try again.']),
    }),
  ]);
  expect(Object.keys(held().merchantsAndOffersRS)).toEqual(allIds.slice(3, 6));
  await act(() => getMerchantsAndOffersRSBatched(allIds.slice(0, 6)));
  // The last request names just the three that failed, as the other three are already held.
  expect(await asked()).toEqual([allIds.slice(0, 3), allIds.slice(3, 6), allIds.slice(0, 3)]);

  page = 'CheckPin';
  await sandbox.fault({ on: '/api/v2/merchant/rates', status: 503 });
  await act(() => getMerchantsAndOffersRSBatched(allIds.slice(6, 9)));
  // The count stays at one: this batch failed too, but with `CheckPin` in front no dialog is
  // added.
  expect(dialogs()).toHaveLength(1);
});

test('shops whose rates come as null are not offline, but asked for again', async () => {
  const { getMerchantsAndOffersRSBatched } = (await hook()).current.merchantUtils;
  const ids = allIds.slice(0, 3);
  // A successful response whose body is null, which is a different case from an error status.
  const answer = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(null));
  await act(() => getMerchantsAndOffersRSBatched(ids));
  // A mark left here would keep these shops from being asked for again below.
  expect(held().merchantsAndOffersRSLoaded).toEqual({});
  answer.mockRestore();
  await act(() => getMerchantsAndOffersRSBatched(ids));
  expect(Object.keys(held().merchantsAndOffersRS)).toEqual(ids);
});

test('a run ends with its session and leaves the next member’s marks alone', async () => {
  skipWaits();
  const { getMerchantsAndOffersRSBatched } = (await hook()).current.merchantUtils;
  await sandbox.fault({ on: '/api/v2/merchant/rates', held: true });
  const run = getMerchantsAndOffersRSBatched(allIds, 40);
  await sandbox.heldRequest();
  // The member changes while the first batch is still held, so its answer arrives in another
  // session.
  await act(() => signInOnPhone(sandbox, 'ben'));
  // These ids are also in the held batch. If the old run still wrote its marks, these two would
  // change.
  const marks = {
    type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED',
    ids: allIds.slice(0, 2),
    loaded: false,
  } as const;
  await act(async () => void store.dispatch(marks));
  await sandbox.release();
  await act(() => run);
  expect(held().merchantsAndOffersRSLoaded).toEqual({ [allIds[0] ?? '']: false, [allIds[1] ?? '']: false });
  expect(held().merchantsAndOffersRS).toEqual({});
  // The old run had more ids than one batch takes, and must not send the remainder for the new
  // member.
  expect(await asked()).toHaveLength(0);
});

test('collections hold their merchants, and stay when they cannot be loaded again', async () => {
  skipWaits();
  const { initCategories, getMerchantsForSearch, getMerchantsAndOffersRSBatched } = (await hook()).current
    .merchantUtils;
  await act(initCategories);
  const categories = held().merchantCategories;
  const dining = categories.find(({ category }) => category.name === 'Dining');
  expect(dining?.merchants[0]).toMatchObject({ name: 'Fireside Pizza', rank: expect.any(Number) });
  // The prefetch goes on by itself, the best known first.
  await act(() => getMerchantsAndOffersRSBatched(allIds));
  expect((await asked())[0]?.slice(0, 2)).toEqual([idOf('Harbor Coffee'), idOf('Bluebird Bakehouse')]);

  // Collections need both requests, so each is made to fail in turn.
  for (const on of ['getMerchantCategories', '/api/v2/merchant/data']) {
    await sandbox.fault({ on, status: 400 });
    await act(initCategories);
    // Compares identity, not content: a failed load must leave the very same array in the store.
    expect(held().merchantCategories).toBe(categories);
  }

  const search = { offset: 0, keyword: '', isSearch: false, showWatched: false, categories };
  const page = (changes: object) => getMerchantsForSearch({ ...search, selectedCategories: [], ...changes });
  const names = async (changes: object) => (await page(changes)).offers.map(({ name }) => name);
  const watchedMerchants = ['Quickstep', 'Harbor Coffee'].map((name) => ({ merchantId: idOf(name), name }));
  await act(async () => void store.dispatch({ type: 'SET_WATCHED_MERCHANTS', watchedMerchants }));

  // Nothing selected, searched or followed gives an empty page, not all merchants.
  expect(await names({})).toEqual([]);
  expect(await names({ showWatched: true })).toEqual(['Quickstep', 'Harbor Coffee']);
  // Followed merchants are narrowed to those in at least one selected category. Quickstep passes
  // through Fashion, as the next check finds nothing under Dining.
  expect(await names({ showWatched: true, selectedCategories: ['Fashion', 'Dining'] })).toEqual([
    'Quickstep',
  ]);
  expect(await names({ showWatched: true, selectedCategories: ['Dining'] })).toEqual([]);
  expect(await names({ showWatched: true, isSearch: true, keyword: 'HARB' })).toEqual(['Harbor Coffee']);
  // Each merchant once, though it stands in two collections.
  const both = await page({ selectedCategories: ['Top rates', 'Fashion'], limit: 100 });
  // The limit of 100 leaves room for all, so a merchant listed twice would make the set smaller
  // than the total.
  expect(new Set(both.offers.map(({ merchantId }) => merchantId)).size).toBe(both.totalCount);
  expect(await page({ isSearch: true, keyword: 'harb' })).toMatchObject({
    offers: [{ name: 'Harbor Coffee' }],
    totalCount: 1,
  });
  await sandbox.fault({ on: '/api/v2/merchant/data', status: 500 });
  // `hasFailed` is what tells a broken search from one without hits, since both have no offers.
  expect(await page({ isSearch: true })).toEqual({ offers: [], totalCount: 0, hasFailed: true });
});

test('a featured deal shows while it runs and once its merchant’s rates are there', async () => {
  const result = await hook();
  await act(result.current.featuredBannersUtils.initFeaturedBanners);
  // The banners are loaded by now, but without rates there is no list at all.
  expect(result.current.featuredBannersUtils.featuredBannersList).toBeUndefined();
  const deals = ['Quickstep', 'Wanderkit', 'Velvet Fern', 'Snowline Ski', 'Harbor Coffee'];
  await act(() => result.current.merchantUtils.getMerchantsAndOffersRSBatched(deals.map(idOf)));
  const list = result.current.featuredBannersUtils.featuredBannersList;
  // Five merchants have rates now and two are listed, so having rates is not enough to be
  // featured.
  expect(list?.map(({ title, rateServiceData }) => [title, rateServiceData?.name])).toEqual([
    ['Run, don’t walk', 'Quickstep'],
    ['Pack light', 'Wanderkit'],
  ]);
});

test('merchants follow the ids that are given, after those without a place', async () => {
  const { merchantsFilter } = (await hook()).current.merchantUtils;
  const list = ['a', 'b', 'c', 'd', 'e'].map((merchantId) => ({ merchantId }));
  const ids = (wanted: ReturnType<typeof merchantsFilter>) => wanted?.map(({ merchantId }) => merchantId);
  const notC = ({ merchantId }: { merchantId: string }) => merchantId !== 'c';
  expect(ids(merchantsFilter(notC, list))).toEqual(['a', 'b', 'd', 'e']);
  // b and d have no place among the given ids and keep their own order in front; e and a follow as
  // given, and c is filtered out.
  expect(ids(merchantsFilter(notC, list, ['e', 'a']))).toEqual(['b', 'd', 'e', 'a']);
  // An empty list gives undefined, not an empty array.
  expect(merchantsFilter(notC, [])).toBeUndefined();
});
