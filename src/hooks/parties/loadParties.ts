import { askAgainLater } from '@/api/askAgain';
import type { ResultOf } from '@/api/graphql/graphql';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import { ofSession } from '@/api/sessionState';
import type { PartyRecord } from '@/store/records/parties';
import { setInitialPartyData } from '@/store/slices/party';
import { store } from '@/store/store';
import { isOld } from '../app/useKeepFresh';
import { loadBesideChanges } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { getMerchantsAndOffersRSBatched } from '../merchants/rateBatches';
import { joiningOf, withJoined } from './joinedParties';
import { GET_INITIAL_PARTIES_DATA, type ListedParty } from './partyDocuments';
import { mapParty } from './partyRecords';
import { promoEntry } from './promoEntry';

interface Load {
  what: string;
  done: Promise<boolean>;
  /** It left before the member changed something, and may not know of it. */
  isOutdated?: boolean;
}

/** Of the latest load. What an earlier one answers is out of date. */
const loads = ofSession<{ latest?: Load; cameAt?: number }>(() => ({}));

/** Until they have, an empty list says nothing. */
export const havePartiesCome = (): boolean => loads().cameAt !== undefined;

/** For a page that shows the lists as they are held: they may be from days ago. */
export async function renewParties(): Promise<void> {
  if (isOld(loads().cameAt ?? 0)) await loadFirstParties();
}

/** A failure is no empty answer: the lists stay, and only the promo entry makes sure of its place. */
function keepLists(): void {
  const { party } = store.getState();
  if (party.featuredParties[0] === promoEntry) return;
  store.dispatch(
    setInitialPartyData(
      party.activeParties,
      [promoEntry, ...party.featuredParties],
      party.pastParties,
      party.upcomingParties,
      party.usersCurrentParties,
      party.usersPastParties,
      party.usersUpcomingParties,
      party.userPartyMetrics,
    ),
  );
}

type Answer = ResultOf<typeof GET_INITIAL_PARTIES_DATA>;

/** Who has just joined a party finds it among their own. */
function withJoining(answer: Answer, of: string, hasJoined: unknown): Answer {
  const isJoined = ({ exclusiveRateId }: ListedParty) =>
    hasJoined === true && of === joiningOf(exclusiveRateId);
  const mark = (parties: ListedParty[] | null) => withJoined(parties, of, hasJoined);
  const own = (held: ListedParty[] | null, open: ListedParty[] | null) =>
    held && (held.some(isJoined) ? held : [...held, ...(open ?? []).filter(isJoined)]);
  const [active, upcoming] = [mark(answer.active), mark(answer.upcoming)];
  return {
    ...answer,
    active,
    upcoming,
    featured: mark(answer.featured),
    usersCurrent: own(answer.usersCurrent, active),
    usersUpcoming: own(answer.usersUpcoming, upcoming),
  };
}

async function load(limit: number, offset: number, isLatest: () => boolean): Promise<boolean> {
  const { accountId } = store.getState().accountSeats.account;
  if (!accountId) return false;
  const answer = await loadBesideChanges(
    () =>
      fetchQuery(
        GET_INITIAL_PARTIES_DATA,
        withErrorOptions({ limit, offset, accountId }, { showNotification: false }),
        // At the start nothing shows them out of the cache. Filing them there would be a third of the first seconds' work.
        havePartiesCome() ? 'network-only' : 'no-cache',
      ),
    (found, of, hasJoined) => found && withJoining(found, of, hasJoined),
  );
  // What has come since is newer, and tells whoever waits here as well.
  if (!isLatest()) return loads().latest?.done ?? true;
  if (!answer) {
    keepLists();
    askAgainLater(loadFirstParties);
    return false;
  }

  try {
    const mapped = (name: string, parties: ListedParty[] | null): PartyRecord[] => {
      if (!parties) throw new Error(`The answer has no ${name} parties.`);
      return parties.map(mapParty);
    };
    const active = mapped('active', answer.active);
    const featured = mapped('featured', answer.featured);
    const upcoming = mapped('upcoming', answer.upcoming);
    const usersCurrent = mapped("member's current", answer.usersCurrent);
    const usersUpcoming = mapped("member's upcoming", answer.usersUpcoming);
    const past = mapped('past', answer.past);
    const usersPast = mapped("member's past", answer.usersPast);

    const shops = [active, usersCurrent, featured, upcoming, usersUpcoming]
      .flat()
      .flatMap(({ merchant_id }) => merchant_id ?? []);
    void getMerchantsAndOffersRSBatched([...new Set(shops)]);
    store.dispatch(
      setInitialPartyData(
        active,
        [promoEntry, ...featured],
        past,
        upcoming,
        usersCurrent,
        usersPast,
        usersUpcoming,
        answer.getUserPartyMetrics ?? {},
      ),
    );
    loads().cameAt = Date.now();
    return true;
  } catch (error) {
    logError(error, { fileName: 'useParty', functionName: 'fetchPartiesData' });
    return false;
  }
}

/**
 * Loads every list of the Parties tab, and tells whether they came. Several pages ask at the start: they share one load,
 * as long as the member changes nothing meanwhile.
 */
export function loadParties(limit: number, offset: number): Promise<boolean> {
  const running = loads();
  const what = `${limit} from ${offset}`;
  const { latest } = running;
  if (latest?.what === what && !latest.isOutdated) return latest.done;
  const own: Load = { what, done: Promise.resolve(false) };
  running.latest = own;
  own.done = load(limit, offset, () => loads().latest === own).finally(() => {
    if (running.latest === own) running.latest = undefined;
  });
  return own.done;
}

/** What every page asks for. */
export const loadFirstParties = () => loadParties(20, 0);

/** After a change of what the lists tell: the next who asks gets an answer that knows of it. */
export function outdateParties(): void {
  const { latest } = loads();
  if (latest) latest.isOutdated = true;
}
