import { askAgainLater } from '@/api/askAgain';
import { logError } from '@/api/logger';
import { currentSession, ofSession, requireSession } from '@/api/sessionState';
import { isTold } from '@/api/toldFailures';
import { ClientError } from '@/errors';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import { store } from '@/store/store';
import { delay } from '@/utils/dates';
import { isOld } from '../app/useKeepFresh';
import { useOnReturn } from '../app/useOnReturn';
import { askMerchantService, tellOfMissingRates } from './merchantService';

const PAUSE_MS = 1000;
const AT_ONCE = 40;

type Mark = { loaded: boolean } | { remove: true };

const mark = (ids: string[], how: Mark) =>
  store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids, ...how });

/** Read from the store of this moment: calls close together never ask for the same merchant twice. */
function notAskedFor(merchantIds: string[]): string[] {
  const { merchantsAndOffersRS, merchantsAndOffersRSLoaded } = store.getState().merchants;
  return [...new Set(merchantIds)].filter(
    (id) => !Object.hasOwn(merchantsAndOffersRS, id) && !Object.hasOwn(merchantsAndOffersRSLoaded, id),
  );
}

/** What each run has not sent yet, the next ones first. */
const unsent = ofSession(() => new Set<string[]>());

/** Takes merchants out of the runs in which their turn is still to come. */
function takeOver(merchantIds: string[]): string[] {
  const wanted = new Set(merchantIds);
  return [...unsent()].flatMap((waiting) => {
    const taken = waiting.filter((id) => wanted.has(id));
    if (taken.length > 0) waiting.splice(0, waiting.length, ...waiting.filter((id) => !wanted.has(id)));
    return taken;
  });
}

/** When the rates of each merchant came. */
const loadedAt = ofSession(() => new Map<string, number>());

/** Rates that fail are asked for again and again, and the member hears of it once. */
const outage = ofSession(() => ({ isTold: false }));

async function fetchRates(ids: string[], session: number): Promise<void> {
  const merchantsAndOffersRS = await askMerchantService<MerchantAndOffersRS[]>(
    '/merchant/rates',
    { merchantsIds: ids },
    'Server response not successful. Please try again.',
  );
  requireSession(session);
  // Null is no list either: taken for an empty one, all these shops would be offline.
  if (!Array.isArray(merchantsAndOffersRS)) throw new ClientError('The rates are no list.');
  outage().isTold = false;
  for (const id of ids) loadedAt().set(id, Date.now());
  mark(ids, { loaded: true });
  store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS', merchantsAndOffersRS });
}

async function loadRates(ids: string[], session: number): Promise<void> {
  try {
    await fetchRates(ids, session);
  } catch (error) {
    // The next member's run has marks of its own.
    if (session !== currentSession()) return;
    mark(ids, { remove: true });
    askAgainLater(() => getMerchantsAndOffersRSBatched(ids));
    tellOfMissingRates(error, outage().isTold);
    // Who was on another page has heard nothing yet.
    outage().isTold ||= isTold(error);
  }
}

/**
 * Loads the rates of merchants that are neither held nor on their way, a few at a time with a pause in between. Who is
 * asked for again is wanted now, and no longer waits behind the rest of a long list. A failed part is told to the member
 * and may be asked for again.
 */
export async function getMerchantsAndOffersRSBatched(
  merchantIds: string[],
  chunkSize = AT_ONCE,
): Promise<void> {
  const session = currentSession();
  const fresh = notAskedFor(merchantIds);
  const waiting = [...takeOver(merchantIds), ...fresh];
  if (waiting.length === 0) return;
  if (fresh.length > 0) mark(fresh, { loaded: false });
  const runs = unsent();
  runs.add(waiting);
  while (waiting.length > 0 && session === currentSession()) {
    await loadRates(waiting.splice(0, chunkSize), session);
    if (waiting.length > 0) await delay(PAUSE_MS);
  }
  runs.delete(waiting);
}

/**
 * Asks anew for what a shop sells: a purchase may have taken the last card of a value, or found that it was gone. Nobody waits
 * for it, and what is held stays until the answer is there.
 */
export async function renewRates(merchantId: string): Promise<void> {
  const session = currentSession();
  try {
    await fetchRates([merchantId], session);
  } catch (error) {
    if (session !== currentSession()) return;
    logError(error, { fileName: 'getMerchants', functionName: 'renewRates' });
    askAgainLater(() => renewRates(merchantId));
  }
}

/**
 * For a page about one shop, whenever the member comes to it: the directory may have loaded its rates days ago, and offers come
 * and go. Lists keep the rates that they have until the next sign-in.
 */
export function useFreshRates(merchantId: string | null | undefined): void {
  useOnReturn(() => {
    const times = loadedAt();
    const since = merchantId && times.get(merchantId);
    if (!since || !isOld(since)) return;
    // It is on its way: no other page asks for it too.
    times.set(merchantId, Date.now());
    void renewRates(merchantId);
  });
}
