/*
 * Runs the lists of active and inactive cards side by side against a sandbox backend and checks
 * that cards move between them without getting lost, coming back or setting off endless requests.
 * A test gives a member some cards, signs in, empties the shared Apollo cache and waits for the
 * first page before it changes anything. Both lists live on that cache and on the refetch flags of
 * the store, so a change made through one is awaited in the other. Results are read through
 * `lists.current`, which moves on with each drawing, while callbacks taken out of it keep the rows
 * of their own drawing.
 */
import { act, waitFor } from '@testing-library/react-native';
import graphqlClient from '@/api/graphql/client';
import { setRefetchActiveCards } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { updateGiftCard } from './updateGiftCard';
import { useActiveZeltoCards, useInactiveZeltoCards } from './useZeltoCards';
import { archiveGlobal } from './zeltoCards';

const sandbox = sandboxForApp();
// Two tests put a spy over the global `fetch`. Left in place, it would go on altering the answers
// of whatever test runs next.
afterEach(() => jest.restoreAllMocks());

/**
 * Both hooks share one component because taking a card out of one list raises a store flag that
 * only a mounted other list can serve.
 */
const useBoth = () => ({
  active: useActiveZeltoCards('GIFT_CARD'),
  inactive: useInactiveZeltoCards('GIFT_CARD'),
});

/**
 * Card number n is worth n dollars, so balances tell the cards apart. The first request is limited
 * to 30 rows: 35 cards show 30 at first, 3 cards show all 3.
 */
async function showLists(count: number) {
  await sandbox.give('ada@zelto.test', {
    giftCards: Array.from({ length: count }, (_, index) => ({ dollars: index + 1 })),
  });
  await signInOnPhone(sandbox, 'ada');
  await graphqlClient.clearStore();
  const { result } = await renderAppHook(useBoth);
  await waitFor(() => expect(result.current.active.activeCards).toHaveLength(Math.min(count, 30)));
  return result;
}

/**
 * The index counts loaded rows, so a card behind the first page needs `loadMoreCards` first. What
 * comes back is the card as it was before the change.
 */
async function markAsSpent(lists: Awaited<ReturnType<typeof showLists>>, index: number) {
  const { active, inactive } = lists.current;
  const card = active.activeCards[index];
  if (!card?.cardId) throw new Error('There is no such card.');
  const giftcardId = card.cardId;
  await act(() =>
    archiveGlobal(
      card,
      (input) => updateGiftCard({ ...input, giftcardId }, {}),
      active.removeZeltoCardFromList,
      active.refetch,
      inactive.refetch,
    ),
  );
  return card;
}

test('a spent card far down leaves its list for the other one, and nobody asks for ever', async () => {
  const lists = await showLists(35);
  const nextPage = { variables: { offset: 30, type: 'GIFT_CARD' } };
  // `loadMoreCards` swallows the failure and clears its loading mark in `finally`, so the same
  // offset can be asked for again.
  await act(() => sandbox.fault({ on: 'getActiveZeltoCards', status: 400 }));
  await act(() => lists.current.active.loadMoreCards(nextPage));
  expect(lists.current.active).toMatchObject({ loadMoreLoading: false });
  await act(() => lists.current.active.loadMoreCards(nextPage));
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(35));

  // Row 32 lies behind the first 30, where renewing the first page alone would leave it in its old
  // list.
  const card = await markAsSpent(lists, 32);
  await waitFor(() => expect(lists.current.inactive.inactiveCards).toMatchObject([{ cardId: card.cardId }]));
  expect(lists.current.active.activeCards).toHaveLength(34);
  expect(lists.current.active.activeCards).not.toContainEqual(
    expect.objectContaining({ cardId: card.cardId }),
  );

  // The first wait lets the requests that the change set off run out. The second must then add
  // none.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  const asked = (await sandbox.requests('getActiveZeltoCards')).length;
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(await sandbox.requests('getActiveZeltoCards')).toHaveLength(asked);
});

test('a spent card stays away when the other list is answered first', async () => {
  const lists = await showLists(35);
  await act(() => lists.current.active.loadMoreCards({ variables: { offset: 30, type: 'GIFT_CARD' } }));
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(35));
  const card = lists.current.active.activeCards[32];
  await sandbox.fault({ on: 'getActiveZeltoCards', held: true, times: 2 });
  // `archiveGlobal` is passed by here, for it awaits the active list before it asks the inactive
  // one, and that answer is being held back.
  await act(() => updateGiftCard({ giftcardId: String(card?.cardId), method: 'ARCHIVE' }, {}));
  await act(async () => {
    if (card) lists.current.active.removeZeltoCardFromList(card, 'ARCHIVED');
  });
  // The inactive answer brings the evicted record back into the cache. An active list that still
  // held a reference to it would show the card again.
  await waitFor(() => expect(lists.current.inactive.inactiveCards).toHaveLength(1));
  await act(sandbox.release);
  await act(sandbox.release);
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(34));
});

test('a card that is marked as spent right after its balance was typed keeps that', async () => {
  const lists = await showLists(3);
  await sandbox.settings({ readsBehindMs: 60_000 });
  // Taken before the balance changes, so the remover still finds the row with the old balance and
  // notes that one. The 0.5 typed later must win; it equals none of the given 1, 2 and 3 dollars.
  const { active, inactive } = lists.current;
  const [card] = active.activeCards;
  const giftcardId = String(card?.cardId);
  await act(async () => {
    await updateGiftCard({ giftcardId, method: 'UPDATEBALANCE', value: 0.5 }, {});
    await archiveGlobal(
      card ?? {},
      (input) => updateGiftCard({ ...input, giftcardId }, {}),
      // The page has not been drawn since.
      active.removeZeltoCardFromList,
      active.refetch,
      inactive.refetch,
    );
  });
  await waitFor(() => expect(lists.current.inactive.inactiveCards).toHaveLength(1));
  expect(Number(lists.current.inactive.inactiveCards[0]?.balance)).toBe(0.5);
});

test('a new card pushes none out of the list', async () => {
  const lists = await showLists(1);
  await sandbox.buy('ada@zelto.test', 'Harbor Coffee', 25);
  // The raised flag makes the active list renew itself with room for one card more: 1 held plus 1
  // rounds up to a limit of 30, while 30 held would ask for 60.
  await act(() => store.dispatch(setRefetchActiveCards(true)));
  await waitFor(() => expect(lists.current.active.activeCards[0]?.balance).toBe('25.00'));
  expect(lists.current.active.activeCards).toHaveLength(2);
});

test('a member who marks a card as spent still gets to those that are not loaded yet', async () => {
  const lists = await showLists(65);
  // The offset is read at each call, since the list changes its length in between.
  const loadMore = () => {
    const { activeCards, loadMoreCards } = lists.current.active;
    return loadMoreCards({ variables: { offset: activeCards.length, type: 'GIFT_CARD' } });
  };
  await act(loadMore);
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(60));
  // Of 60 held cards 59 remain, which round up to a limit of 60 again. 64 active cards are left,
  // so 4 are still to be loaded.
  await markAsSpent(lists, 40);
  // The next one moves up.
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(60));
  expect(lists.current.active.hasMore).toBe(true);
  await act(loadMore);
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(64));
  await act(loadMore);
  // The last call, at offset 64, brought nothing new. That sets the end at the 64 known cards, and
  // 64 is not below 64.
  expect(lists.current.active.hasMore).toBe(false);
});

test('cards behind a page that lacks one can be reached, and stay', async () => {
  await sandbox.give('ada@zelto.test', {
    giftCards: Array.from({ length: 134 }, (_, index) => ({ dollars: index + 1 })),
  });
  await signInOnPhone(sandbox, 'ada');
  await graphqlClient.clearStore();
  // Kept before the spy is set, or the mock would call itself.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const answer = await send(input, init);
    if (!String(init?.body).includes('"getActiveZeltoCards"')) return answer;
    const { data } = await answer.json();
    const cards = data.getActiveZeltoCards as { giftCardByPurchasedGiftCardId?: { currentValue: unknown } }[];
    // Leaves the 7 dollar card out of each active answer, as a backend might that drops a row
    // after paging. The body has been read by then, so a new response is built.
    const shown = cards.filter((card) => Number(card.giftCardByPurchasedGiftCardId?.currentValue) !== 7);
    return Response.json({ data: { ...data, getActiveZeltoCards: shown } });
  });
  const { result: lists } = await renderAppHook(useBoth);
  const count = (length: number) =>
    waitFor(() => expect(lists.current.active.activeCards).toHaveLength(length));
  await count(29);
  // Whole stretches lack one card each time: 60 asked for give 59, 90 give 89, 120 give 119, and
  // all 134 give 133. Rounding the held number up to full pages keeps the list from shrinking by
  // one at every renewal.
  for (const [offset, next] of [
    [29, 59],
    [59, 89],
    [89, 119],
    [119, 133],
  ] as const) {
    await act(() => lists.current.active.loadMoreCards({ variables: { offset, type: 'GIFT_CARD' } }));
    await count(next);
  }
  await act(() => lists.current.active.refetch());
  await count(133);
});

test('two lists that tell the same card differently do not drive each other round and round', async () => {
  await sandbox.give('ada@zelto.test', { giftCards: [{ dollars: 25 }] });
  await signInOnPhone(sandbox, 'ada');
  await graphqlClient.clearStore();
  const send = globalThis.fetch;
  let asked = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const isInactive = String(init?.body).includes('"getInactiveZeltoCards"');
    if (!isInactive && !String(init?.body).includes('"getActiveZeltoCards"')) return send(input, init);
    asked += 1;
    // It was marked as spent on another phone, and one of the answers is behind.
    const body = String(init?.body).replaceAll('getInactiveZeltoCards', 'getActiveZeltoCards');
    // Both lists get the same purchase, but the inactive answer has its first "ACTIVE" turned into
    // "ARCHIVED". The cache keeps one record for it, so each answer changes what the other list
    // reads.
    const text = await (await send(input, { ...init, body })).text();
    return new Response(
      isInactive
        ? text.replace('getActiveZeltoCards', 'getInactiveZeltoCards').replace('"ACTIVE"', '"ARCHIVED"')
        : text,
    );
  });
  const { result: lists } = await renderAppHook(useBoth);
  await waitFor(() => expect(lists.current.active.activeCards).toHaveLength(1));
  await waitFor(() => expect(lists.current.inactive.inactiveCards).toHaveLength(1));
  // One second is half the pause of 2000 ms that the hook makes before it repeats a request for an
  // unchanged number of rows. Without that pause the lists would ask again as fast as answers
  // arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(asked).toBeLessThan(10);
});
