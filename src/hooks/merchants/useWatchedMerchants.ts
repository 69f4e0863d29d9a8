import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { askAgainLater } from '@/api/askAgain';
import graphqlClient from '@/api/graphql/client';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import type { WatchedMerchant } from '@/store/records/merchants';
import { type RootState, store } from '@/store/store';
import { isSameData } from '@/utils/records';
import { fetchQuery } from '../generic/fetchQuery';
import { inOrder } from '../generic/inOrder';
import type { PagedRows } from '../generic/usePagedQuery';
import { useRunning } from '../generic/useRunning';
import { GET_WATCHED_MERCHANTS, UPDATE_WATCHED_MERCHANT_MUTATION } from './watchedDocuments';

const fileName = 'useWatchedMerchants';

export type WatchAction = 'ADD' | 'DELETE';

const held = () => store.getState().earn.watchedMerchants;
const areKnown = () => store.getState().earn.areWatchedKnown;

const keep = (watchedMerchants: WatchedMerchant[], areAll?: boolean) =>
  store.dispatch({ type: 'SET_WATCHED_MERCHANTS', watchedMerchants, areAll });

const without = (merchantId: string) => held().filter((merchant) => merchant.merchantId !== merchantId);

const tellInOrder = inOrder();

/** Grows with each tap of the member. */
let changes = 0;

/** A failed load leaves the held list. */
export async function loadWatchedMerchants(): Promise<void> {
  const session = currentSession();
  // The backend has to know of the last tap before it is asked.
  await tellInOrder(async () => {});
  const before = changes;
  const answer = await fetchQuery(GET_WATCHED_MERCHANTS, { currentTime: new Date().toISOString() });
  if (!answer) askAgainLater(loadWatchedMerchants);
  if (!answer?.getWatchedMerchants || session !== currentSession()) return;
  // The member has changed the list since, and the answer would undo it.
  if (before !== changes) return loadWatchedMerchants();
  try {
    const watchedMerchants = answer.getWatchedMerchants.map(({ merchantId, merchantByMerchantId }) => {
      if (!merchantByMerchantId) throw new Error(`The followed merchant ${merchantId} is missing.`);
      const { name, logoUrl, currentParty, nextParty, prevParty } = merchantByMerchantId;
      // The party that matters most right now.
      const partyTime = [currentParty, nextParty, prevParty].find((parties) => parties.length === 1) ?? null;
      return { merchantId, name, logoUrl, partyTime };
    });
    if (!areKnown() || !isSameData(watchedMerchants, held())) keep(watchedMerchants, true);
  } catch (error) {
    logError(error, { fileName, functionName: 'initWatchedMerchants' });
  }
}

async function isAccepted(merchantId: string, action: WatchAction): Promise<boolean> {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_WATCHED_MERCHANT_MUTATION,
      variables: { input: { merchantId, action } },
    });
    return data?.updateWatchedMerchant?.success === true;
  } catch (error) {
    logError(error, { fileName, functionName: 'updateWatchedMerchants' });
    return false;
  }
}

/**
 * Shows the change at once. When the backend refuses it, only this merchant goes back to where it was. An answer that got
 * lost is no refusal, so the backend is asked what holds.
 */
async function changeWatched(merchant: WatchedMerchant, action: WatchAction): Promise<void> {
  const session = currentSession();
  const { merchantId } = merchant;
  changes += 1;
  const before = held();
  const place = before.findIndex((each) => each.merchantId === merchantId);
  const removed = before[place];
  keep(action === 'ADD' ? [merchant, ...before] : without(merchantId));
  if ((await tellInOrder(() => isAccepted(merchantId, action))) || session !== currentSession()) return;

  if (action === 'ADD') keep(held().filter((each) => each !== merchant));
  else if (removed && !held().some((each) => each.merchantId === merchantId)) {
    const others = [...held()];
    others.splice(place, 0, removed);
    keep(others);
  }
  await loadWatchedMerchants();
}

/** The merchants that the member follows, to hear of their parties. */
export function useWatchedMerchants() {
  const watchedMerchants = useSelector(({ earn }: RootState) => earn.watchedMerchants);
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
  const rows = useSelector(({ earn }: RootState) =>
    earn.areWatchedKnown ? earn.watchedMerchants : undefined,
  );
  const [hasFailed, setHasFailed] = useState(false);

  async function load() {
    setHasFailed(false);
    await loadWatchedMerchants();
    setHasFailed(!areKnown());
  }
  useEffect(() => void load(), []);

  return { rows, failed: hasFailed && !rows ? 'rows' : undefined, onRefresh: () => void load() };
}
