/*
 * Runs the history hooks against a sandbox backend and checks both the rows they show and the
 * requests they send. A test first gives a member a past, then signs in, renders a hook and waits
 * until it has settled; the past must be there before the hook loads. Requests can be held, failed
 * or emptied through `sandbox.fault`, which lets a test look at the state in between. Many dates
 * are counted back from now, so expectations have to hold on whatever day the tests run.
 */
import { act, waitFor } from '@testing-library/react-native';
import { graphqlClient } from '@/api/graphql/client';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import type { TransactionHistoryItem } from './transactionHistory';
import {
  useCashDepositTransactions,
  usePurchaseTransactions,
  useRefundTransactions,
  useWithdrawalTransactions,
} from './transactionHooks';
import { getTransactionsByUserId } from './transferRequests';
import { useMonthlyTransactions } from './useMonthlyTransactions';
import { useTransferNames } from './useTransferNames';

const sandbox = sandboxForApp();

/**
 * Names just the part of a request body that the checks read. The cast to it verifies nothing at
 * run time.
 */
interface Asked {
  variables: { input: { offset: number; month: number } };
}
/**
 * Gives the inputs of the recorded requests for one operation, which is how the tests tell which
 * pages or months were asked for.
 */
const asked = async (operation: string) =>
  (await sandbox.requests(operation)).map(({ body }) => (body as Asked).variables.input);

// Rows cached by one test could otherwise answer the next, and its counts of requests would be
// wrong.
beforeEach(() => graphqlClient.clearStore());

test('withdrawals and deposits of one page keep their rows while each loads on', async () => {
  await sandbox.give('ben@zelto.test', { past: { payouts: 12 }, deposits: [10, 20, 30, 40, 50, 60] });
  await signInOnPhone(sandbox, 'ben');
  const both = () => ({ out: useWithdrawalTransactions(10), into: useCashDepositTransactions(5) });
  const { result } = await renderAppHook(both);
  // Both loads start in the same step, so that they overlap and could disturb each other's rows.
  await act(async () => {
    result.current.out.fetchWithdrawalTransactions();
    result.current.into.fetchCashDepositTransactions();
  });
  await waitFor(() => expect(result.current.into.isLoading || result.current.out.isLoading).toBe(false));
  const deposits = result.current.into.cashDepositTransactionList;
  // Six deposits were given and a page holds five, so the one of 60 stays out.
  expect(deposits.map(({ earnedAmount }) => earnedAmount)).toEqual([10, 20, 30, 40, 50]);

  // Two records make one payout, so ten of them are five rows.
  for (const count of [5, 10, 12]) {
    // Twelve payouts are 24 records, which come as pages of 10, 10 and 4 and so make 5, 10 and
    // then 12 rows.
    await waitFor(() => expect(result.current.out.withdrawalTransactionList).toHaveLength(count));
    await act(async () => result.current.out.loadMoreData?.());
  }
  const amounts = result.current.out.withdrawalTransactionList.map(({ earnedAmount }) => earnedAmount);
  expect(amounts).toEqual(Array(12).fill(-15.3));
  expect(result.current.into.cashDepositTransactionList).toEqual(deposits);
  // A single request at offset 0 shows that loading more withdrawals did not page the deposits
  // along with them.
  expect((await asked('getCashDepositHistory')).map(({ offset }) => offset)).toEqual([0]);
});

test('a page without rows leads on to the next', async () => {
  await sandbox.give('ben@zelto.test', { past: { unusedCards: 12, refunds: 3 } });
  await signInOnPhone(sandbox, 'ben');
  const { result } = await renderAppHook(() => usePurchaseTransactions(5));
  await act(async () => result.current.fetchPurchaseTransactions());
  await waitFor(() => expect(result.current.purchaseTransactionList).toHaveLength(3));
  // The test has asked once; the hook went on to offsets 5 and 10 by itself, because the earlier
  // pages had not given it enough rows to show.
  expect((await asked('getAccountPurchaseHistory')).map(({ offset }) => offset)).toEqual([0, 5, 10]);
});

test('a refresh asks for the first page alone', async () => {
  await sandbox.give('ben@zelto.test', { purchases: { 'Trail & Tent': Array(12).fill(20) } });
  await signInOnPhone(sandbox, 'ben');
  const { result } = await renderAppHook(() => usePurchaseTransactions(5));
  const rows = (count: number) =>
    waitFor(() => expect(result.current.purchaseTransactionList).toHaveLength(count));
  await act(async () => result.current.fetchPurchaseTransactions());
  await rows(5);
  await act(async () => result.current.loadMoreData?.());
  await rows(10);
  await act(() => result.current.refetchData());
  expect(result.current.purchaseTransactionList).toHaveLength(5);
  // Gives a stray request for the second page time to go out. Without the pause the check below
  // could pass before it was sent.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // The first 0 and the 5 come from before the refresh, and the last 0 is the refresh itself.
  // Another 5 at the end would mean that it had reloaded all pages.
  expect((await asked('getAccountPurchaseHistory')).map(({ offset }) => offset)).toEqual([0, 5, 0]);
});

test('refunds come in three pages, and stay when the server no longer answers', async () => {
  await sandbox.give('ben@zelto.test', { past: { refunds: 25 } });
  await signInOnPhone(sandbox, 'ben');
  const { result } = await renderAppHook(() => useRefundTransactions(10));
  await act(async () => result.current.fetchRefundTransactions());
  for (const count of [10, 20, 25]) {
    await waitFor(() => expect(result.current.refundTransactionList).toHaveLength(count));
    await act(async () => result.current.loadMoreData?.());
  }
  await waitFor(() => expect(result.current.loadMoreData).toBeUndefined());
  // Offset 25 lies just behind the last row. Its empty answer tells the hook that there is no
  // more, and `loadMoreData` goes.
  expect((await asked('getAccountRefundHistory')).map(({ offset }) => offset)).toEqual([0, 10, 20, 25]);

  await sandbox.fault({ on: 'getAccountRefundHistory', status: 400 });
  await act(async () => result.current.refetchData?.());
  // A failed refresh is reported as `failed: 'rows'`, yet the 25 rows loaded before must remain.
  await waitFor(() => expect(result.current).toMatchObject({ isRefreshing: false, failed: 'rows' }));
  expect(result.current.refundTransactionList).toHaveLength(25);
});

test('the months go back to the one in which the member joined, and none is skipped by a failure', async () => {
  const joined = new Date();
  // Month and day are set together. Going back three months from 31 May with the day kept would
  // give 31 February, which rolls over into March.
  joined.setUTCMonth(joined.getUTCMonth() - 3, 15);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { purchases: { 'Trail & Tent': [20] } });
  await signInOnPhone(sandbox, 'finn');
  // Adding 12 keeps the remainder from going below zero: in January, one month back is (0 - 1 +
  // 12) % 12 = 11, and with 1 added that is December.
  const months = Array.from({ length: 4 }, (_, back) => ((new Date().getUTCMonth() - back + 12) % 12) + 1);

  const { result } = await renderAppHook(() => useMonthlyTransactions({ types: 'Purchases' }));
  await waitFor(async () => expect(await asked('getMonthlyTransactions')).toHaveLength(4));
  // Several may be asked for at once.
  const askedMonths = async () => (await asked('getMonthlyTransactions')).map(({ month }) => month).sort();
  // Both sides are sorted in the same way, since requests that run side by side may arrive in any
  // order.
  expect(await askedMonths()).toEqual([...months].sort());
  await waitFor(() => expect(result.current.isLoadingMore).toBe(false));
  expect(result.current.loadMoreData).toBeUndefined();
  expect(result.current.monthlyTransactionsList.flatMap(({ data }) => data)).toHaveLength(1);

  await sandbox.forgetRequests();
  // Holding a request first lets the failure set on the next line be in place before the hook can
  // go on.
  await sandbox.fault({ on: 'getMonthlyTransactions', held: true });
  await sandbox.fault({ on: 'getMonthlyTransactions', status: 400 });
  const { result: pending } = await renderAppHook(() => useMonthlyTransactions({ status: 'Pending' }));
  await sandbox.heldRequest();
  await sandbox.release();
  await waitFor(() => expect(pending.current.failed).toBe('nextPage'));
  expect(await asked('getMonthlyTransactions')).toHaveLength(2);
  await act(async () => pending.current.loadMoreData?.());
  // Two requests went out before the failure. The retry adds three: the failed month again and the
  // two before it.
  await waitFor(async () => expect(await asked('getMonthlyTransactions')).toHaveLength(5));
  // `months[1]` stands twice, once for the request that failed and once for its retry. A hook that
  // went past the failed month would have it just once.
  expect(await askedMonths()).toEqual([...months, months[1]].sort());
});

test('years in which hardly anything was bought are gone through to their first month, each month once', async () => {
  const joined = new Date();
  // Thirty months back and the current one make the 31 requests expected below.
  joined.setUTCMonth(joined.getUTCMonth() - 30, 15);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { purchases: { 'Trail & Tent': [20] } });
  await signInOnPhone(sandbox, 'finn');
  const { result } = await renderAppHook(() => useMonthlyTransactions({ types: 'Purchases' }));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: false }));
  expect(result.current.loadMoreData).toBeUndefined();
  // Written as text so that the set can compare inputs by content; as objects, two equal ones
  // would still count as different.
  const months = (await asked('getMonthlyTransactions')).map((month) => JSON.stringify(month));
  expect(months).toHaveLength(31);
  expect(new Set(months).size).toBe(31);
  expect(result.current.monthlyTransactionsList.flatMap(({ data }) => data)).toHaveLength(1);
});

test('an answer without a history counts as a failure, which another try mends', async () => {
  await signInOnPhone(sandbox, 'ada');
  // The request itself succeeds here, but no history is in the answer. Taking that for an empty
  // history would tell the member that they have no transactions.
  await sandbox.fault({ on: 'getMonthlyTransactions', empty: true });
  const { result } = await renderAppHook(() => useMonthlyTransactions());
  await waitFor(() => expect(result.current).toMatchObject({ failed: 'rows', isLoading: false }));
  await act(() => result.current.refetchData());
  expect(result.current.monthlyTransactionsList).not.toEqual([]);
  // Without a filter the input must lack the key altogether, instead of sending some value for it.
  expect((await asked('getMonthlyTransactions'))[0]).not.toHaveProperty('status');
  expect(result.current.failed).toBeUndefined();
});

test('a friend who pays while the history is open gets a name, and names bring back no old status', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { userId } = store.getState().user.user;
  const path = `/api/v2/peer-to-peer/transactions/user/${userId}`;
  const [first, second] = await getTransactionsByUserId(userId ?? '');
  const idOf = (row?: TransactionHistoryItem) => row?.transactionId ?? '';
  await sandbox.forgetRequests();

  // Reassigned further down: the hook's callback reads the variable anew on each rerender.
  let ids = [idOf(first), idOf(second)];
  const { result, rerender } = await renderAppHook(() => useTransferNames(ids));
  const row = { transactionType: 'P2P', transactionId: idOf(first), status: 'CANCELLED' } as const;
  const names = {
    sender_first_name: first?.sender_first_name,
    receiver_first_name: first?.receiver_first_name,
  };
  // The row goes in as cancelled and must come out so. Only the names are taken from the loaded
  // transfers, whose status may be older than the row's.
  await waitFor(() => expect(result.current(row)).toMatchObject({ ...names, status: 'CANCELLED' }));

  ids = [idOf(first)];
  await rerender({});
  // The remaining id is already known, so the shorter list causes no second request.
  expect(await sandbox.requests(path)).toHaveLength(1);
  // An id that no loaded transfer has makes the hook ask again; that is how a payment made
  // meanwhile gets its name.
  ids = ['paid just now', ...ids];
  await rerender({});
  await waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(2));
});

test('a month chosen alone never shows others, and whoever goes back to all of them misses none', async () => {
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000);
  await sandbox.changeMember('finn@zelto.test', { createdAt: daysAgo(100).toISOString() });
  // One purchase a day for 60 days, hence the 60 rows expected once all months are loaded.
  await sandbox.give('finn@zelto.test', { dailyPurchases: { days: 60, aDay: 1 } });
  await signInOnPhone(sandbox, 'finn');
  const { result, rerender } = await renderAppHook(
    ({ date }: { date?: string }) => useMonthlyTransactions({ types: 'Purchases', date }),
    {},
  );
  const count = () => result.current.monthlyTransactionsList.flatMap(({ data }) => data).length;
  const loadAll = async () => {
    await waitFor(() => expect(result.current.isLoading || result.current.isLoadingMore).toBe(false));
    // The hook offers `loadMoreData` for as long as there is an earlier month to ask for, so its
    // absence ends the loop.
    while (result.current.loadMoreData) {
      await act(async () => result.current.loadMoreData?.());
      await waitFor(() => expect(result.current.isLoadingMore).toBe(false));
    }
  };
  await loadAll();
  expect(count()).toBe(60);

  const month = daysAgo(40);
  await sandbox.fault({ on: 'getMonthlyTransactions', held: true });
  // The month counts from 1 and has no leading zero, as in 2020-3.
  await rerender({ date: `${month.getFullYear()}-${month.getMonth() + 1}` });
  await sandbox.heldRequest();
  // Checked while the answer is still held: rows of the other months must be gone already, not
  // just once the chosen month has come.
  expect(result.current).toMatchObject({ isLoading: true, monthlyTransactionsList: [] });
  await sandbox.release();
  await waitFor(() => expect(count()).toBeGreaterThan(0));
  expect(result.current.monthlyTransactionsList).toHaveLength(1);

  await rerender({});
  // Waits for the state after the switch back, in which not all months are loaded, and then loads
  // on to the full 60.
  await waitFor(() => expect(count()).toBeLessThan(60));
  await loadAll();
  expect(count()).toBe(60);
});

test('what has happened while the member was away joins the months that they have read, and none of these goes', async () => {
  const joined = new Date(Date.now() - 150 * 86_400_000);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { dailyPurchases: { days: 120, aDay: 1 } });
  await signInOnPhone(sandbox, 'finn');
  const counts = new Set<number>();
  const { result } = await renderAppHook(() => {
    // With this minimum the hook loads month after month by itself until it has all 120 purchases.
    const history = useMonthlyTransactions({ types: 'Purchases', minimumCount: 120 });
    const count = history.monthlyTransactionsList.flatMap(({ data }) => data).length;
    // Notes the count of each render, so that a list which shrinks for just a moment is noticed
    // too.
    counts.add(count);
    return { ...history, count };
  });
  await waitFor(() => expect(result.current).toMatchObject({ count: 120, isLoadingMore: false }));
  // From here on, what is noted belongs to the time after the member's return.
  counts.clear();
  await sandbox.forgetRequests();
  await sandbox.buy('finn@zelto.test', 'Trail & Tent', 20);
  await comeBackAfter(10);
  await waitFor(() => expect(result.current.count).toBe(121));
  // A single value means that no render fell back to fewer rows while the history was read anew.
  expect([...counts]).toEqual([121]);
  // The 120 days reach over more months than two, so the return has not reloaded the whole
  // history.
  expect(await asked('getMonthlyTransactions')).toHaveLength(2);
});

test('a history that begins anew on the first days of a month keeps what stood below them until the month before is there', async () => {
  const joined = new Date(Date.now() - 100 * 86_400_000);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { dailyPurchases: { days: 90, aDay: 1 } });
  await signInOnPhone(sandbox, 'finn');
  const counts: number[] = [];
  const open = () =>
    renderAppHook(() => {
      // More than any month has days.
      const history = useMonthlyTransactions({ types: 'Purchases', minimumCount: 40 });
      counts.push(history.monthlyTransactionsList.flatMap(({ data }) => data).length);
      return history;
    });
  const settled = (page: Awaited<ReturnType<typeof open>>) =>
    waitFor(() =>
      expect(page.result.current).toMatchObject({
        isLoading: false,
        isLoadingMore: false,
        isRefreshing: false,
      }),
    );
  // The first visit loads the history and is then closed, so the second one below starts with
  // something already held.
  const before = await open();
  await settled(before);
  await before.unmount();

  const held = counts.at(-1) ?? 0;
  // Emptied in place, because the hook's callback keeps pushing into this same array.
  counts.length = 0;
  await sandbox.buy('finn@zelto.test', 'Trail & Tent', 20);
  const page = await open();
  // The new purchase has to join what was held, which makes one row more than at the end of the
  // first visit.
  await waitFor(() => expect(counts).toContain(held + 1));
  await settled(page);
  const shown = counts.at(-1) ?? 0;
  await sandbox.buy('finn@zelto.test', 'Trail & Tent', 20);
  await act(async () => page.result.current.refetchData());
  await waitFor(() => expect(counts).toContain(shown + 1));
  await settled(page);
  // Covers each render since the second visit began, the first one included. On the first days of
  // a month the latest answer alone has few rows, and showing just those would fall below 40.
  expect(Math.min(...counts)).toBeGreaterThanOrEqual(40);
});

test.each([
  ['pulls the history down', (refresh: () => void) => act(async () => refresh())],
  ['comes back to the app', () => comeBackAfter(10)],
])('whoever %s while an earlier month is on its way gets the latest one', async (_, ask) => {
  const joined = new Date(Date.now() - 100 * 86_400_000);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { dailyPurchases: { days: 90, aDay: 1 } });
  await signInOnPhone(sandbox, 'finn');
  // One row is enough here, so the hook stops early and leaves earlier months to be asked for by
  // hand.
  const { result } = await renderAppHook(() =>
    useMonthlyTransactions({ types: 'Purchases', minimumCount: 1 }),
  );
  const rows = () => result.current.monthlyTransactionsList.flatMap(({ data }) => data);
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: false }));
  const count = rows().length;
  await sandbox.fault({ on: 'getMonthlyTransactions', held: true });
  await act(async () => result.current.loadMoreData?.());
  // The earlier month is now on its way and stays so until the release, which puts the refresh in
  // the middle of it.
  await sandbox.heldRequest();
  await sandbox.buy('finn@zelto.test', 'Trail & Tent', 20);
  await ask(result.current.refetchData);
  // The new purchase must show up while the earlier month is still held, so the refresh may not
  // wait for it.
  await waitFor(() => expect(rows().length).toBeGreaterThan(count));
  await sandbox.release();
  await waitFor(() => expect(result.current).toMatchObject({ isRefreshing: false, isLoadingMore: false }));
  await act(async () => result.current.loadMoreData?.());
  await waitFor(() => expect(result.current.monthlyTransactionsList.length).toBeGreaterThan(1));
  // Loading, refreshing and loading on have overlapped; a month added twice would repeat ids and
  // make the set smaller than the list.
  expect(new Set(rows().map(({ transactionId }) => transactionId)).size).toBe(rows().length);
});

test('a further month is there as soon as none is on its way any more', async () => {
  const joined = new Date(Date.now() - 100 * 86_400_000);
  await sandbox.changeMember('finn@zelto.test', { createdAt: joined.toISOString() });
  await sandbox.give('finn@zelto.test', { dailyPurchases: { days: 90, aDay: 1 } });
  await signInOnPhone(sandbox, 'finn');
  const idle: number[] = [];
  const { result } = await renderAppHook(() => {
    const history = useMonthlyTransactions({ types: 'Purchases', minimumCount: 1 });
    const count = history.monthlyTransactionsList.flatMap(({ data }) => data).length;
    // Notes the count just for renders that say nothing is loading, which are the ones a page
    // would take as its cue to load on.
    if (!history.isLoadingMore) idle.push(count);
    return { ...history, count };
  });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: false }));
  const before = result.current.count;
  // The idle renders before the press showed the old count rightly and must not count against the
  // check.
  idle.length = 0;
  await act(async () => result.current.loadMoreData?.());
  await waitFor(() => expect(result.current.count).toBeGreaterThan(before));
  // A list that is as long as before would ask for the next month at once.
  expect(idle).not.toContain(before);
});

test('a one-time card stands in the month in which the shop collected what it had reserved before', async () => {
  const today = new Date();
  // In January the month becomes -1, which `Date` turns into December of the year before.
  const month = new Date(today.getFullYear(), today.getMonth() - 1, 1);
  // Twelve hours before the month begins, so the card was used on the last day of the month before
  // it.
  const usedAt = month.getTime() - 43_200_000;
  // The sandbox takes the use as days ago, and the fraction keeps the hour from being lost.
  await sandbox.give('ben@zelto.test', { past: { cardUses: [(Date.now() - usedAt) / 86_400_000] } });
  await signInOnPhone(sandbox, 'ben');
  const nameOf = (date: Date) => `${date.getFullYear()}-${date.getMonth() + 1}`;
  const { result, rerender } = await renderAppHook(
    ({ date }: { date: string }) => useMonthlyTransactions({ types: 'Purchases', date }),
    { date: nameOf(month) },
  );
  const settled = () =>
    waitFor(() => expect(result.current.isLoading || result.current.isLoadingMore).toBe(false));
  await settled();
  expect(result.current.monthlyTransactionsList.map(({ data }) => data.length)).toEqual([1]);
  await rerender({ date: nameOf(new Date(usedAt)) });
  await settled();
  // The month of the use must be empty, or the same purchase would stand in two months.
  expect(result.current.monthlyTransactionsList).toEqual([]);
});

test('a purchase that a month tells twice, each time in part, is missing nowhere', async () => {
  await sandbox.give('ben@zelto.test', { past: { payouts: 2 } });
  await sandbox.give('ben@zelto.test', { purchases: { 'Trail & Tent': [20, 30] } });
  await signInOnPhone(sandbox, 'ben');
  // Kept before the spy is set, since calling `globalThis.fetch` inside the mock would call the
  // mock again.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const answer = await send(input, init);
    if (!String(init?.body).includes('"getMonthlyTransactions"')) return answer;
    const { data } = await answer.json();
    const { userPurchases, withdraws } = data.getMonthlyTransactions;
    const bought = userPurchases?.[0];
    // A month without purchases or without withdrawals gives an empty list, and its answer passes
    // unchanged.
    for (const withdraw of (bought && withdraws) || []) {
      // The purchase loses its offer here, and below each withdrawal gets a record with the same
      // purchase id and other gaps. The history so hears of one purchase from two sides, neither
      // of them complete.
      bought.offerByPurchaseOfferId = null;
      withdraw.userPurchaseByPurchaseId = {
        __typename: 'UserPurchase',
        ownId: bought.purchaseId,
        purchasedGiftCardId: null,
        purchaseDisplayId: null,
        status: 'COMPLETED',
        offerByPurchaseOfferId: { __typename: 'Offer', merchantByOfferingMerchantId: null },
        bankCardByPurchaseBankCardId: null,
        giftCardByPurchasedGiftCardId: null,
      };
    }
    // The body of the first answer has been read and cannot be read twice, so a new response
    // carries the changed data.
    return Response.json({ data });
  });
  const { result } = await renderAppHook(() => useMonthlyTransactions());
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: false }));
  const rows = result.current.monthlyTransactionsList.flatMap(({ data }) => data);
  // Two purchases were given: one row would mean that the incomplete one was dropped, three that
  // it was shown twice.
  expect(rows.filter(({ transactionType }) => transactionType === 'PURCHASE')).toHaveLength(2);
});
