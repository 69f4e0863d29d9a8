/*
 * Runs the account hooks against the sandbox backend, with the app's own store and GraphQL client,
 * and reads the outcome from the hook, the store or both. Tests that render a hook sign a member
 * in first, which fills the backend, the saved tokens and the store. The tests of `balanceFigures`
 * need none of that: they check the sums on a fixed answer. The store is shared by all tests, so
 * what one leaves there is what the next begins with.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { act, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/api/graphql/client';
import { saveToken } from '@/api/tokens';
import { store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import { renderAppHook } from '../../sandbox/renderAppHook';
import { seedId } from '../../sandbox/world/ids.ts';
import { useCampaignsWithAccessLevel } from './campaigns/useCampaignsWithAccessLevel';
import { GET_INVITED_BUYERS, GET_NETWORK_LIST } from './network/networkDocuments';
import { useCanMoveNode } from './network/useCanMoveNode';
import { useInvitedBuyers } from './network/useInvitedBuyers';
import { useNetworkList } from './network/useNetworkList';
import { balanceFigures } from './wallet/balance';
import { useBalance } from './wallet/useBalance';
import { useWalletScreenData } from './wallet/useWalletScreenData';

const sandbox = sandboxForApp();

/**
 * The money is given before the sign-in, so the first load already finds it. The cache is cleared
 * because answers held for the member before would otherwise be served to this one. Account and
 * seat are dispatched last, when the tokens for requests are in place.
 */
async function signIn(name: string) {
  const login = `${name.toLowerCase()}@zelto.test`;
  await sandbox.give(login, { cash: [120.5, 19.99], rewards: 23.45, giftCardBalance: 40 });
  const member = await sandbox.signIn(login);
  await saveToken(member.refreshToken, member.accessToken);
  await graphqlClient.clearStore();
  const { accountId } = member;
  store.dispatch({ type: 'SET_ACCOUNT', account: { accountId } });
  store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat: { seatId: seedId(`seat of ${accountId}`) } });
}

/**
 * The gift card's third decimal shows whether sums are rounded: 10.25 + 4.999 must stay 15.249.
 */
const balance = {
  availableRewardsBalance: 20.5,
  totalRewardsBalance: 20.5,
  lifetimeRewardsBalance: 100,
  availableCashBalance: 10.25,
  totalCashBalance: 10.25,
  pendingCashBalance: 0,
  lifetimeCashBalance: 10.25,
  availableGiftCardBalance: 4.999,
  totalGiftCardBalance: 4.999,
  pendingGiftCardBalance: 0,
  lifetimeGiftCardBalance: 4.999,
};

// At 15 the rewards count: 20.5 + 10.25 = 30.75 may be withdrawn, and the gift card's 4.999 makes
// 35.749 available. At 14.99 they are left out of both, which leaves 10.25 and 15.249. The total
// holds them either way.
test.each([
  [15, 30.75, 35.749],
  [14.99, 10.25, 15.249],
])(
  'with %p dollars earned in rewards, %p may be withdrawn',
  (lifetimeRewardsBalance, withdrawable, available) => {
    const figures = balanceFigures({ getAccountBalance: { ...balance, lifetimeRewardsBalance } });
    expect(figures.totalAvailableWithdrawBalance).toBe(withdrawable);
    expect(figures.totalAvailableBalance).toBe(available);
    expect(figures.totalBalance).toBe(35.749);
  },
);

// With no lifetime rewards the broken amount stays out of the withdrawable and available sums.
// Only the total adds it, and becomes 0 rather than NaN.
test('an amount that is no number leaves its sums 0, and no other', () => {
  const answer = { ...balance, lifetimeRewardsBalance: 0, availableRewardsBalance: 'abc' as never };
  expect(balanceFigures({ getAccountBalance: answer })).toMatchObject({
    totalBalance: 0,
    totalAvailableWithdrawBalance: 10.25,
    totalAvailableBalance: 15.249,
  });
});

test('balances load with the account, reach the wallet, and stay when a later load fails', async () => {
  await signIn('Ada');
  const { result } = await renderAppHook(() => useBalance());
  await waitFor(() => expect(store.getState().wallet.isLockKnown).toBe(true));
  // 120.5 cash + 23.45 rewards + 40 on the gift card; the second cash figure, 19.99, is in none of
  // the sums.
  await waitFor(() => expect(result.current.totalBalance).toBe('$183.95'));
  // The slice keeps amounts as plain strings, while the hook hands them out formatted with a
  // dollar sign.
  expect(store.getState().wallet).toEqual({
    availableRewardsBalance: '23.45',
    availableCashBalance: '120.5',
    availableGiftCardBalance: '40',
    totalAvailableWithdrawBalance: '143.95',
    totalAvailableBalance: '183.95',
    totalBalance: '183.95',
    isLoading: false,
    isKnown: true,
    isLockKnown: true,
  });

  await sandbox.fault({ on: 'getAccountBalance', status: 400 });
  // The refresh must resolve although its request fails: a rejection would end the test here.
  await act(() => result.current.refreshBalance());
  expect(result.current.totalBalance).toBe('$183.95');
  expect(store.getState().wallet.isLoading).toBe(false);

  await act(() => store.dispatch({ type: 'RESET_ACCOUNT_SEATS' }));
  // After the reset the total is the number 0, no longer a string.
  expect(store.getState().wallet.totalBalance).toBe(0);
});

test('money that another page hears of first counts for the whole app', async () => {
  await signIn('Ada');
  const { result } = await renderAppHook(() => useBalance());
  await waitFor(() => expect(result.current.totalBalance).toBe('$183.95'));
  await sandbox.give('ada@zelto.test', { cash: 400 });
  // This second hook does the loading; the first one has to follow through the store, without a
  // refresh of its own. The new total is 400 + 23.45 + 40.
  await renderAppHook(() => useWalletScreenData());
  await waitFor(() => expect(result.current.availableCashBalance).toBe('$400.00'));
  expect(store.getState().wallet).toMatchObject({ availableCashBalance: '400', totalBalance: '463.45' });
});

test('a screen that opens later never shows an empty wallet', async () => {
  await signIn('Ada');
  const first = await renderAppHook(() => useBalance());
  await waitFor(() => expect(first.result.current.totalBalance).toBe('$183.95'));
  // Collects the total after every dispatch, so even a brief reset to 0 during the second load
  // would leave another entry. One entry also proves that something was dispatched at all.
  const seen = new Set<unknown>();
  const unsubscribe = store.subscribe(() => seen.add(store.getState().wallet.totalBalance));
  const second = await renderAppHook(() => useBalance(false));
  await waitFor(() => expect(second.result.current.isLoading).toBe(false));
  unsubscribe();
  expect([...seen]).toEqual(['183.95']);
});

test.each([
  ['Finn', 'details'],
  ['Ada', 'move'],
])('%s sees the referral view "%s"', async (name, view) => {
  await signIn(name);
  const { result } = await renderAppHook(useCanMoveNode);
  await act(() => result.current.getSeatBySeatIdQuery());
  expect(store.getState().network.referredView).toBe(view);

  // A seat that cannot be moved hides the view for both members, whatever it was before.
  const selectedSeat = { seatId: 'another', seatCanBeMoved: false };
  await act(() => store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat }));
  expect(store.getState().network.referredView).toBe('invisible');
});

test('an answer that names nobody leaves the network as it was, and one without invitations counts none', async () => {
  await signIn('Ada');
  const { result } = await renderAppHook(() => ({ list: useNetworkList(5), buyers: useInvitedBuyers() }));
  await waitFor(() => expect(result.current.list.networkData).toBeDefined());
  const { networkData } = result.current.list;
  // Writes an answer straight into the cache, from where the watching hooks take it. `overwrite`
  // keeps it from being merged with the data already held, which could bring the old list back.
  const answer = <Data,>(query: TypedDocumentNode<Data>, variables: object, data: object) =>
    act(async () => void graphqlClient.writeQuery({ query, variables, data: data as Data, overwrite: true }));
  // Has to equal the variables that `useNetworkList(5)` asks with, or the answer lands in an entry
  // that nobody watches.
  const order = { offset: 0, first: 5, orderBy: ['LIFETIME_SPENT_DESC'] };
  const nobody = { getAccount: { ...networkData, networkDescendantsUsersList: [] } };
  await answer(GET_NETWORK_LIST, order, nobody);
  expect(result.current.list.data?.getAccount?.networkDescendantsUsersList).toEqual([]);
  // `toBe` asks for the very same object: the hook keeps its last network while `data` already
  // shows the empty list.
  expect(result.current.list.networkData).toBe(networkData);

  // Without a count above 0 first, the 0 at the end would prove nothing.
  await waitFor(() => expect(result.current.buyers.activeBuyers).toBeGreaterThan(0));
  const { seatId } = store.getState().accountSeats.selectedSeat;
  await answer(GET_INVITED_BUYERS, { seatId }, { getSeatsByAccount: [{ myPurchasingInvites: null }] });
  expect(result.current.buyers.activeBuyers).toBe(0);
});

test('campaigns open features, once they are loaded', async () => {
  await signIn('Ada');
  const { result } = await renderAppHook(useCampaignsWithAccessLevel);
  // Null means not loaded yet, so a caller can tell it from false, the answer for a campaign that
  // is not there.
  expect(result.current.hasCampaignAccessActive('PARTIES')).toBeNull();
  await act(() => result.current.getCampaignsWithAccessLevel());
  expect(result.current.hasCampaignAccessActive('parties')).toBe(true);
  expect(result.current.hasCampaignAccessActive('NO_SUCH_CAMPAIGN')).toBe(false);
});
