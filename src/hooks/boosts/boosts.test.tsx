/*
 * Runs the boost hooks against a sandbox backend and checks what ends up in the store or in a
 * hook's result. Most tests follow one path: give Ada a set of boosts, load them, then read the
 * `earn` slice. Faults, held requests and a moved clock bring about the cases that depend on
 * failure or timing.
 */
import { act, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids.ts';
import { usableBoosts, useBoosts, useHasBoost } from './useBoosts';
import { usePendingVouchers } from './usePendingVouchers';
import { useVoucher } from './useVoucher';

const sandbox = sandboxForApp();
beforeEach(() => signInOnPhone(sandbox, 'ada'));

/**
 * Reads the store anew at each call, so a result kept in a variable is a snapshot to compare with
 * later.
 */
const earn = () => store.getState().earn;
const load = async () => {
  const { result } = await renderAppHook(useVoucher);
  return result.current.updateCashBackVouchers;
};

test('boosts are kept by status, in the backend’s order; a failed load changes nothing', async () => {
  const updateCashBackVouchers = await load();
  // Two of the five can be used, and one each has expired, is pending and is used, which gives the
  // list lengths and the total of 5 below.
  await sandbox.give('ada@zelto.test', {
    boosts: [
      { type: 'SIGNUP' },
      { type: 'GOODWILL', days: 5 },
      { days: -1 },
      { isPending: true },
      { usedAt: { shop: 'Harbor Coffee', dollars: 40 } },
    ],
  });
  await act(updateCashBackVouchers);
  expect(earn().cbVouchers.map(({ cashbackVoucherType }) => cashbackVoucherType)).toEqual([
    'SIGNUP',
    'GOODWILL',
  ]);
  const held = earn();
  expect([held.expiredVouchers, held.pendingVouchers, held.usedVouchers].map((list) => list.length)).toEqual([
    1, 1, 1,
  ]);
  expect(held.totalVoucherCount).toBe(5);
  // $2.40 by the shop's 6%, and the most that a boost adds.
  expect(held.usedVouchers[0]?.userPurchaseByPurchaseId).toMatchObject({
    purchaseAmount: '40.00',
    seatRewardValue: 12.25,
  });

  await sandbox.fault({ on: 'getVouchersByAccount', status: 400 });
  await act(updateCashBackVouchers);
  // The whole slice is compared, so the loading flag that the failed load raised must be down
  // again too.
  expect(earn()).toEqual(held);
});

test('a boost that runs out while the app is open can no longer be used', async () => {
  const updateCashBackVouchers = await load();
  await sandbox.give('ada@zelto.test', {
    boosts: [{ days: 1 }, { type: 'GOODWILL', days: 5 }, { days: -1 }],
  });
  // Loaded once, with one boost that has a day left, one with five and one already expired: 2
  // usable, 1 expired.
  await act(updateCashBackVouchers);
  const { result } = await renderAppHook(() => ({ boosts: useBoosts(), canBoost: useHasBoost() }));
  const counts = () => [result.current.boosts?.usable.length, result.current.boosts?.expired.length];
  expect(counts()).toEqual([2, 1]);

  const now = Date.now();
  // Days count from the `now` taken above, not from the last return, so 2 and then 6 means six
  // days after the start. The clock moves while the app is in the background, and coming back is
  // what makes the hooks look at it again.
  const comeBackIn = async (days: number) => {
    await act(() => standIns.send({ type: 'appState', state: 'background' }));
    jest.spyOn(Date, 'now').mockReturnValue(now + days * 86_400_000);
    await act(() => standIns.send({ type: 'appState', state: 'active' }));
  };
  await comeBackIn(2);
  expect(counts()).toEqual([1, 2]);
  expect(usableBoosts(earn())).toMatchObject([{ cashbackVoucherType: 'GOODWILL' }]);
  expect(result.current.canBoost).toBe(true);
  await comeBackIn(6);
  expect(result.current).toMatchObject({ boosts: { usable: [] }, canBoost: false });
  // Gives `Date.now` its real clock back, which would otherwise stand six days ahead.
  jest.restoreAllMocks();
});

test('a boost that went into a purchase is left out until it is listed otherwise', async () => {
  const updateCashBackVouchers = await load();
  const listed = async (boost: Parameters<typeof sandbox.give>[1]['boosts']) => {
    await sandbox.give('ada@zelto.test', { boosts: boost });
    await act(updateCashBackVouchers);
    return earn().cbVouchers.map(({ cashbackVoucherId }) => cashbackVoucherId);
  };
  // One fixed id, so that every listing below speaks of the same boost.
  const cashbackVoucherId = seedId('spent');
  expect(await listed([{ cashbackVoucherId }])).toEqual([cashbackVoucherId]);
  store.dispatch({ type: 'SPEND_VOUCHER', cashbackVoucherId });
  expect(earn().cbVouchers).toEqual([]);
  // The backend still lists the spent boost as available here, and the store must not believe it.
  // Once it has been listed as pending, the hold is over, and the next listing as available counts
  // again.
  expect(await listed([{ cashbackVoucherId }])).toEqual([]);
  expect(await listed([{ cashbackVoucherId, isPending: true }])).toEqual([]);
  expect(await listed([{ cashbackVoucherId }])).toEqual([cashbackVoucherId]);
});

test('an answer from before a purchase does not bring its boost back', async () => {
  const updateCashBackVouchers = await load();
  await sandbox.fault({ on: 'getVouchersByAccount', held: true });
  let early: Promise<void> | undefined;
  await act(async () => {
    // Not awaited here: its request is held, so waiting for it before the release would never end.
    early = updateCashBackVouchers();
    await sandbox.heldRequest();
  });
  await sandbox.give('ada@zelto.test', { boosts: [] });
  await act(updateCashBackVouchers);
  // The late answer still tells of one.
  await sandbox.give('ada@zelto.test', { boosts: [{}] });
  await act(async () => {
    await sandbox.release();
    await early;
  });
  // The early load finds that a newer one has begun and returns without touching the store. The
  // flag is down because the newer load lowered it.
  expect(earn()).toMatchObject({ cbVouchers: [], isLoading: false });
});

test('rewards for invitations name who was invited, and only to who invited them', async () => {
  const ada = seedId(`account of ${seedId('Ada')}`);
  const ask = (accountId: string) =>
    renderAppHook(() => usePendingVouchers(accountId, seedId(`seat of ${accountId}`), 'CASH'));
  const own = await ask(ada);
  await waitFor(() => expect(own.result.current.isLoading).toBe(false));
  const { mappedArray } = own.result.current;
  expect(mappedArray).toContainEqual(expect.objectContaining({ firstName: 'Finn', recommended: [] }));
  // What has run out is only told to who asks for it.
  expect(new Set(mappedArray.map(({ voucherStatus }) => voucherStatus))).toEqual(new Set(['PENDING']));
  await own.unmount();

  await sandbox.give('ada@zelto.test', { boosts: [] });
  const later = await ask(ada);
  // The earlier answer is shown at once, so nothing counts as loading although the new, empty list
  // is yet to come.
  expect(later.result.current.isLoading).toBe(false);
  await waitFor(() => expect(later.result.current.mappedArray).toEqual([]));
  await later.unmount();

  // Ben asks with Ada's account id and must get an empty list.
  await signInOnPhone(sandbox, 'ben');
  const foreign = await ask(ada);
  await waitFor(() => expect(foreign.result.current.isLoading).toBe(false));
  expect(foreign.result.current.mappedArray).toEqual([]);
});
