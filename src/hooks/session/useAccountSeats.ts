import { askAgainLater } from '@/api/askAgain';
import type { ResultOf } from '@/api/graphql/graphql';
import { currentSession } from '@/api/sessionState';
import type { Account, Seat } from '@/store/records/member';
import { store } from '@/store/store';
import { justSaved, loadBesideChanges, noteHeld } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { newestAnswer } from '../generic/newestAnswer';
import { ACCOUNT_BY_AUTH, SEAT_BY_AUTH, SEATS_BY_AUTH } from './memberDocuments';

/** What `change` knows it by. */
export const referCodeOf = (seatId: string): string => `refer code/${seatId}`;

async function getAccountByAuth() {
  return (await fetchQuery(ACCOUNT_BY_AUTH))?.getAccount ?? undefined;
}

export function updateAccountDataToRedux(account?: Account | null): void {
  if (account?.accountId) store.dispatch({ type: 'SET_ACCOUNT', account });
}

export async function getAndUpdateAccountToRedux(): Promise<void> {
  updateAccountDataToRedux(await getAccountByAuth());
}

export function selectSeat(selectedSeat?: Seat | null): void {
  if (selectedSeat?.seatId) store.dispatch({ type: 'SET_SELECTED_SEAT', selectedSeat });
}

/** The store holds the selected seat beside the list. Its refer code may be another by now. */
export function updateAllSeatsDataToRedux(allSeats?: Seat[] | null): void {
  if (!allSeats?.length) return;
  store.dispatch({ type: 'SET_ALL_SEATS', allSeats });
  const { selectedSeat } = store.getState().accountSeats;
  selectSeat(allSeats.find(({ seatId }) => seatId === selectedSeat.seatId));
}

/** Until the seats have come, nobody is invited by a code that may be dead. */
export function forgetReferralLink(newCode?: string): void {
  const { selectedSeat } = store.getState().accountSeats;
  const [link] = selectedSeat.referralLinksGosBySeatIdList ?? [];
  const known = link && newCode ? [{ ...link, referralCode: newCode, referralUrl: '' }] : [];
  selectSeat({ ...selectedSeat, referralLinksGosBySeatIdList: known });
}

type Seats = ResultOf<typeof SEATS_BY_AUTH>['getSeatsByAccount'];

/** The link of an earlier refer code leads nowhere. */
function withoutDeadLink(seats: Seats | undefined, of: string, code: unknown): Seats | undefined {
  return seats?.map((seat) => {
    if (of !== referCodeOf(seat.seatId)) return seat;
    // One that nobody has confirmed invites nobody either.
    const referralCode = justSaved(of) === code ? String(code) : '';
    const links = seat.referralLinksGosBySeatIdList.map((link) =>
      link.referralCode === code ? link : { ...link, referralCode, referralUrl: '' },
    );
    return { ...seat, referralLinksGosBySeatIdList: links };
  });
}

/** Whoever has just been moved below a referrer would be asked for one again. */
export const noteReferrer = (seatId: string, referrerSeatId: string): void =>
  noteHeld(`referrer/${seatId}`, referrerSeatId);

export const withReferrer = <Row extends { seatId: string }>(
  seats: Row[] | null | undefined,
  of: string,
  referrerSeatId: unknown,
): Row[] | undefined =>
  seats?.map((seat) => (of === `referrer/${seat.seatId}` ? { ...seat, referrerSeatId } : seat));

const askSeats = newestAnswer();

/** Loads all seats, the selected one among them. */
export async function getAndUpdateSeatsToRedux(): Promise<void> {
  const session = currentSession();
  const isNewest = askSeats();
  const seats = await loadBesideChanges(
    // Pages that watch a seat would be given what the answer does not know yet.
    async () => (await fetchQuery(SEATS_BY_AUTH, undefined, 'no-cache'))?.getSeatsByAccount,
    (found, of, value) => withReferrer(withoutDeadLink(found, of, value), of, value),
  );
  if (session !== currentSession()) return;
  if (!seats) askAgainLater(getAndUpdateSeatsToRedux);
  // One from before a change of the refer code would invite by the dead one.
  else if (isNewest()) updateAllSeatsDataToRedux(seats);
}

/** Loads the selected seat afresh. */
export async function updateUserSeatToRedux(): Promise<void> {
  const { seatId } = store.getState().accountSeats.selectedSeat;
  const seats = await loadBesideChanges(
    async () =>
      (seatId ? await fetchQuery(SEAT_BY_AUTH, { seatId }, 'no-cache') : undefined)?.getSeatsByAccount,
    withReferrer,
  );
  // Another seat may have been chosen while this one loaded.
  if (seatId === store.getState().accountSeats.selectedSeat.seatId) selectSeat(seats?.[0]);
}

const operations = {
  getAccountByAuth,
  updateAccountDataToRedux,
  getAndUpdateAccountToRedux,
  updateAllSeatsDataToRedux,
  getAndUpdateSeatsToRedux,
  selectSeat,
  updateUserSeatToRedux,
};

/** The account that the member acts as, and its seats in the referral network. */
export const useAccountSeats = () => operations;
