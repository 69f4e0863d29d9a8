/*
 * Keeps the merchants that the member follows in the store, and changes them ahead of the
 * backend's answer. A load asks for the list and for the parties side by side, lays pending
 * changes over the result, and writes it if the session is still the same. A change rewrites the
 * held list at once and can be undone for its one merchant. Both paths read the store afresh at
 * each step, since either may have altered it while the other was waiting.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { askAgainLater } from '@/api/askAgain';
import { logErrorMessage } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import { useKnownWatched } from '@/store/known';
import type { WatchedMerchant } from '@/store/records/merchants';
import { type StoreState, store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { soon } from '@/utils/within';
import { useKeepFresh } from '../app/useKeepFresh';
import { changeAtOnce, loadBesideChanges } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { newestAnswer } from '../generic/newestAnswer';
import type { PagedRows } from '../generic/usePagedQuery';
import { useRunning } from '../generic/useRunning';
import {
  GET_WATCHED_MERCHANTS,
  GET_WATCHED_PARTIES,
  UPDATE_WATCHED_MERCHANT_MUTATION,
} from './watchedDocuments';

const fileName = 'useWatchedMerchants';

export type WatchAction = 'ADD' | 'DELETE';

const held = () => store.getState().earn.watchedMerchants;
const areKnown = () => store.getState().earn.areWatchedKnown;

/**
 * A complete load passes `areAll`; late parties and single changes leave it out, as they rewrite
 * rows that are already held.
 */
const keep = (watchedMerchants: WatchedMerchant[], areAll?: boolean) =>
  store.dispatch({ type: 'SET_WATCHED_MERCHANTS', watchedMerchants, areAll });

/**
 * The same key names a change when it is sent and finds its merchant in `withChoice`, so both have
 * to build it here.
 */
const choiceOf = (merchantId: string) => `watched merchant/${merchantId}`;

/**
 * Lays one change over a freshly loaded list. With [A, B] loaded and B unfollowed, it gives [A];
 * with C followed, C's held row goes in front, giving [C, A, B]. A list that already agrees, or
 * did not load, is returned as it is.
 */
function withChoice(merchants: WatchedMerchant[] | undefined, of: string, isWatched: unknown) {
  const isChosen = ({ merchantId }: WatchedMerchant) => choiceOf(merchantId) === of;
  if (!merchants || merchants.some(isChosen) === isWatched) return merchants;
  return isWatched ? [...held().filter(isChosen), ...merchants] : merchants.filter((each) => !isChosen(each));
}

type PartyOf = (merchantId: string) => WatchedMerchant['partyTime'];

const heldParty: PartyOf = (of) => held().find(({ merchantId }) => merchantId === of)?.partyTime ?? null;

/** Of each followed merchant the party that matters most right now. What did not come stays as it was. */
async function askParties(): Promise<PartyOf> {
  const answer = await fetchQuery(GET_WATCHED_PARTIES, { currentTime: new Date().toISOString() });
  // The held party is looked up when this function is called, not when the answer came. A row that
  // came without any party gives null, which does clear the held one.
  return (of) => {
    const row = answer?.getWatchedMerchants?.find(({ merchantId }) => merchantId === of);
    if (!row) return heldParty(of);
    const { currentParty, nextParty, prevParty } = row.merchantByMerchantId ?? {};
    // The order of the array is the priority: running, then coming, then past. Each list has at
    // most one entry, so for an empty current one and a next one of length 1, the next is taken.
    return [currentParty, nextParty, prevParty].find((parties) => parties?.length === 1) ?? null;
  };
}

/**
 * Starts from the list held now and not from the one loaded with these parties, so a merchant
 * followed or dropped in the meantime stays that way.
 */
function showParties(partyOf: PartyOf): void {
  const merchants = held().map((each) => ({ ...each, partyTime: partyOf(each.merchantId) }));
  if (!isSameData(merchants, held())) keep(merchants);
}

const ask = newestAnswer();

/** The merchants show without their parties when these take long. */
async function askWatched(): Promise<WatchedMerchant[] | undefined> {
  const isNewest = ask();
  let partyOf: PartyOf | undefined;
  // Parties from an overtaken request are dropped here: `partyOf` stays unset, and neither the
  // rows below nor the late update use them.
  const parties = askParties().then((found) => {
    if (isNewest()) partyOf = found;
  });
  const [answer] = await Promise.all([fetchQuery(GET_WATCHED_MERCHANTS), soon(parties)]);
  // The parties were too slow for this list, so they are put into the store when they come. The
  // second check on `partyOf` is needed because the request may have been overtaken by then.
  if (!partyOf) void parties.then(() => partyOf && showParties(partyOf));
  return answer?.getWatchedMerchants?.flatMap(({ merchantId, merchantByMerchantId }) => {
    // It has left Zelto. The others are still followed.
    if (!merchantByMerchantId) return [];
    const { name, logoUrl } = merchantByMerchantId;
    return { merchantId, name, logoUrl, partyTime: (partyOf ?? heldParty)(merchantId) };
  });
}

/** A failed load leaves the held list. Answers whether the list has come. */
export async function loadWatchedMerchants(): Promise<boolean> {
  // Taken before the first wait, so that a list asked for by one member is not written for the
  // next.
  const session = currentSession();
  const merchants = await loadBesideChanges(askWatched, withChoice);
  if (session !== currentSession()) return false;
  // An empty answer equals the empty list held at the start, yet it still has to be written once
  // so that the list counts as known. Hence the test of `areKnown` ahead of the comparison.
  if (!merchants) askAgainLater(loadWatchedMerchants);
  else if (!areKnown() || !isSameData(merchants, held())) keep(merchants, true);
  return !!merchants;
}

/** Shows the change at once. When the backend refuses it, only this merchant goes back to where it was. */
async function changeWatched(merchant: WatchedMerchant, action: WatchAction): Promise<void> {
  const { merchantId } = merchant;
  const isSame = (each: WatchedMerchant) => each.merchantId === merchantId;
  // The held row is preferred to the one passed in, because it is the object that `indexOf` can
  // find and it may carry a party.
  const shown = held().find(isSame) ?? merchant;
  // A merchant not held gives -1, which becomes 0: new ones go to the front. For [A, B, C],
  // dropping B notes place 1, and a refusal puts it back between A and C.
  const place = Math.max(0, held().indexOf(shown));
  await changeAtOnce({
    of: choiceOf(merchantId),
    to: action === 'ADD',
    isSentLater: true,
    async send({ mutate }) {
      const data = await mutate(UPDATE_WATCHED_MERCHANT_MUTATION, { input: { merchantId, action } });
      return data?.updateWatchedMerchant?.success;
    },
    // Gives undefined, not false, when the list itself did not come, so that no answer is not
    // mistaken for not followed.
    async ask({ query }) {
      const data = await query(GET_WATCHED_MERCHANTS, {});
      return data?.getWatchedMerchants?.some((each) => each.merchantId === merchantId);
    },
    // Built from the list as it is at this moment, so other changes made since are kept. The
    // merchant is filtered out first and cannot appear twice, and a place beyond the end simply
    // appends it.
    show(isWatched) {
      const others = held().filter((each) => !isSame(each));
      keep(isWatched ? [...others.slice(0, place), shown, ...others.slice(place)] : others);
    },
    // It goes back, which says enough.
    tell: () => logErrorMessage({ fileName, functionName: 'updateWatchedMerchants' }),
  });
}

/** The merchants that the member follows, to hear of their parties. None before they are known: lists take `useWatchedList`. */
export function useWatchedMerchants() {
  const watchedMerchants = useSelector(({ earn }: StoreState) => earn.watchedMerchants);
  const [loading, run] = useRunning();
  return {
    watchedMerchants,
    loading,
    initWatchedMerchants: () => run(loadWatchedMerchants),
    updateWatchedMerchants: (merchant: WatchedMerchant, action: WatchAction) =>
      run(() => changeWatched(merchant, action)),
  };
}

/** For a page that shows them as a list, and loads them for it. */
export function useWatchedList(): PagedRows<WatchedMerchant> {
  const rows = useKnownWatched();
  const [hasFailed, setHasFailed] = useState(false);

  async function load() {
    setHasFailed(false);
    await loadWatchedMerchants();
    // Judged by whether a list is known, not by whether this load succeeded: a failed refresh over
    // a known list is no failure to show.
    setHasFailed(!areKnown());
  }
  useEffect(() => void load(), []);
  useKeepFresh(load);

  return { rows, failed: hasFailed && !rows ? 'rows' : undefined, onRefresh: () => void load() };
}
