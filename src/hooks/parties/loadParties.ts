import { withErrorOptions } from '@/api/graphql/reportFailure';
import { logError } from '@/api/logger';
import { ofSession } from '@/api/sessionState';
import type { PartyRecord } from '@/store/records/parties';
import { setInitialPartyData } from '@/store/slices/party';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { getMerchantsAndOffersRSBatched } from '../merchants/rateBatches';
import { GET_INITIAL_PARTIES_DATA, type ListedParty } from './partyDocuments';
import { mapParty } from './partyRecords';
import { promoEntry } from './promoEntry';

interface Load {
  what: string;
  done: Promise<void>;
}

/** Of the latest load. What an earlier one answers is out of date. */
const loads = ofSession<{ latest?: Load }>(() => ({}));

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

async function load(limit: number, offset: number, isLatest: () => boolean): Promise<void> {
  const { accountId } = store.getState().accountSeats.account;
  if (!accountId) return;
  const answer = await fetchQuery(
    GET_INITIAL_PARTIES_DATA,
    withErrorOptions({ limit, offset, accountId }, { showNotification: false }),
  );
  if (!isLatest()) return;
  if (!answer) return keepLists();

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
  } catch (error) {
    logError(error, { fileName: 'useParty', functionName: 'fetchPartiesData' });
  }
}

/**
 * Loads every list of the Parties tab. Several pages ask at the start: they share one load. `anew` is for who has
 * changed something that a load under way may not know of.
 */
export function loadParties(limit: number, offset: number, anew = false): Promise<void> {
  const running = loads();
  const what = `${limit} from ${offset}`;
  if (!anew && running.latest?.what === what) return running.latest.done;
  const own: Load = { what, done: Promise.resolve() };
  running.latest = own;
  own.done = load(limit, offset, () => loads().latest === own).finally(() => {
    if (running.latest === own) running.latest = undefined;
  });
  return own.done;
}
