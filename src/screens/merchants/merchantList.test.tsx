import { act, cleanup, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getMerchantData } from '@/hooks/merchants/merchantService';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { Blank, container, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { PayMerchantsFullList, type PayMerchantsFullListParams } from './PayMerchantsFullList';

const sandbox = sandboxForApp();
const user = userEvent.setup();

async function openList(params?: PayMerchantsFullListParams) {
  await renderRoutes({ TabPay: Blank, PayMerchantsFullList, MerchantDetails: Blank });
  await open('PayMerchantsFullList', params);
}

beforeEach(() => signInOnPhone(sandbox, 'ben'));
afterEach(async () => {
  // Rates may still be on their way.
  await cleanup();
  await leaveApp();
});

const row = (name: string) => screen.findByRole('button', { name: new RegExp(name) });
/** The shop and, some time later, its rates. */
const ratedRow = (name: string) => screen.findByRole('button', { name: new RegExp(`${name}.*Earn up to`) });
const box = () => screen.getByLabelText('Search a store');
const keywords = async () =>
  (await sandbox.requests('/api/v2/merchant/data')).map(({ body }) => (body as { keyword: string }).keyword);

async function follow(...names: string[]) {
  const watchedMerchants = names.map((name) => ({ merchantId: merchantNamed(name).merchantId, name }));
  await act(async () => void store.dispatch({ type: 'SET_WATCHED_MERCHANTS', watchedMerchants }));
}

/** Puts collections in the store as the Discover tab does. */
async function loadCollections(...names: string[]) {
  const entries = names.map(async (name) => {
    const merchantsIds = [merchantNamed(name === 'Dining' ? 'Fireside Pizza' : 'Quickstep').merchantId];
    const { merchants = [] } = (await getMerchantData({ merchantsIds })) ?? {};
    const category = { name, categoryId: name, showIn: ['Featured'], isActive: true, primaryImageUrl: null };
    return {
      category: { ...category, rank: 1, merchantIds: merchantsIds, thumbnailImageUrl: null },
      merchants,
    };
  });
  const merchantCategories = await Promise.all(entries);
  await act(async () => void store.dispatch({ type: 'SET_CATEGORIES', merchantCategories }));
}

const pagesAsked = async () => (await sandbox.requests('/api/v2/merchant/data')).map(({ body }) => body);

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('merchants'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 400, height: 4000 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });

test('the search lists shops at once, then what each gives back; the end brings the next page', async () => {
  await sandbox.fault({ on: '/api/v2/merchant/rates', held: true });
  await openList();
  await row('Harbor Coffee');
  expect(screen.getAllByLabelText('Loading').length).toBeGreaterThan(3);
  expect(screen.queryByText(/^Earn up to/)).toBeNull();
  await act(() => sandbox.heldRequest());
  await act(() => sandbox.release());
  await screen.findAllByText('Earn up to 6%');
  // All its cards are sold: there is nothing to press.
  expect(screen.getByText('Offline')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Sugar Foundry/ })).toBeNull();
  await scrollTo(1000);
  await scrollTo(2500);
  await waitFor(async () =>
    expect(await pagesAsked()).toEqual([
      { limit: 40, offset: 0, keyword: '' },
      { limit: 40, offset: 40, keyword: '' },
    ]),
  );
});

test('a word typed fast is searched once, and only its own answer shows', async () => {
  await openList();
  await ratedRow('Harbor Coffee');
  await sandbox.fault({ on: '/api/v2/merchant/data', held: true });
  await fireEvent.changeText(box(), 'owl');
  await waitFor(async () => expect(await keywords()).toEqual(['', 'owl']));
  for (const text of ['h', 'ha', 'har', 'harb']) await fireEvent.changeText(box(), text);
  await ratedRow('Harbor Coffee');
  await act(() => sandbox.release());
  expect(await keywords()).toEqual(['', 'owl', 'harb']);
  expect(screen.queryByText('Night Owl Books')).toBeNull();

  // Typed and taken back: nothing is asked, and nothing goes on waiting.
  await fireEvent.changeText(box(), 'harbo');
  await fireEvent.changeText(box(), 'harb');
  await ratedRow('Harbor Coffee');
  expect(await keywords()).toHaveLength(3);
});

test('a search that fails says so and can be repeated', async () => {
  await sandbox.fault({ on: '/api/v2/merchant/data', status: 500 });
  await openList();
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await row('Harbor Coffee');
});

test('shops whose rates failed are offline until the member comes back', async () => {
  await sandbox.fault({ on: '/api/v2/merchant/rates', status: 503 });
  await openList();
  await waitFor(() => expect(screen.getAllByText('Offline').length).toBeGreaterThan(3));
  expect(standIns.calls('system').filter(({ call }) => call === 'dialog')).toHaveLength(1);
  await goBack();
  await open('PayMerchantsFullList');
  await screen.findAllByText('Earn up to 6%');
});

test('one press opens one shop; back on the list the others can be pressed again', async () => {
  await openList();
  await screen.findAllByText('Earn up to 6%');
  const [one, other] = [await row('Harbor Coffee'), await row('Bluebird Bakehouse')];
  await act(async () => {
    one.props.onClick({});
    one.props.onClick({});
  });
  expect(history()).toEqual(['TabPay', 'PayMerchantsFullList', 'MerchantDetails']);
  expect(container.getCurrentRoute()?.params).toMatchObject({ merchantData: { name: 'Harbor Coffee' } });
  expect(other).not.toBeOnTheScreen();
  await goBack();
  await row('Bluebird Bakehouse');
  // A second look at the same shop is no double tap.
  await user.press(await row('Harbor Coffee'));
  expect(history().at(-1)).toBe('MerchantDetails');
});

test('“Following” needs no request and follows what the member follows', async () => {
  await openList({ merchantsCategory: 'Pick five' });
  await screen.findByText('No offers.');
  await user.press(screen.getByRole('button', { name: 'Following' }));
  await screen.findByText('No favorites selected.');
  await follow('Quickstep', 'Harbor Coffee');
  await ratedRow('Quickstep');
  expect(await keywords()).toEqual([]);
});

test('a category’s page waits for its merchants, changes with its tags and becomes the search', async () => {
  await act(async () => void store.dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs: ['Dining'] }));
  await sandbox.fault({ on: 'getMerchantCategories', status: 400 });
  await openList({ merchantsCategory: 'Featured' });
  await screen.findByRole('button', { name: 'Try again' });
  await loadCollections('Fashion', 'Dining');
  await row('Fireside Pizza');
  await user.press(screen.getByRole('button', { name: 'Fashion' }));
  await row('Quickstep');
  await user.press(screen.getByRole('button', { name: 'Dining' }));
  await waitFor(() => expect(screen.queryByText('Fireside Pizza')).toBeNull());
  await user.press(screen.getByRole('button', { name: /All$/ }));
  await row('Harbor Coffee');
  expect(store.getState().merchants.categoriesTabs).toEqual([]);
});
