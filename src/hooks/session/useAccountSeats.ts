import { askAgainLater } from '@/api/askAgain';
import { currentSession } from '@/api/sessionState';
import type { Account, Seat } from '@/store/records/member';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { newestAnswer } from '../generic/newestAnswer';
import { ACCOUNT_BY_AUTH, SEAT_BY_AUTH, SEATS_BY_AUTH } from './memberDocuments';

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
export function forgetReferralLink(): void {
  const { selectedSeat } = store.getState().accountSeats;
  selectSeat({ ...selectedSeat, referralLinksGosBySeatIdList: [] });
}

const askSeats = newestAnswer();

/** Loads all seats, the selected one among them. */
export async function getAndUpdateSeatsToRedux(): Promise<void> {
  const session = currentSession();
  const isNewest = askSeats();
  const answer = await fetchQuery(SEATS_BY_AUTH);
  if (session !== currentSession()) return;
  if (!answer) askAgainLater(getAndUpdateSeatsToRedux);
  // One from before a change of the refer code would invite by the dead one.
  else if (isNewest()) updateAllSeatsDataToRedux(answer.getSeatsByAccount);
}

/** Loads the selected seat afresh. */
export async function updateUserSeatToRedux(): Promise<void> {
  const { seatId } = store.getState().accountSeats.selectedSeat;
  const answer = seatId ? await fetchQuery(SEAT_BY_AUTH, { seatId }) : undefined;
  // Another seat may have been chosen while this one loaded.
  if (seatId === store.getState().accountSeats.selectedSeat.seatId)
    selectSeat(answer?.getSeatsByAccount?.[0]);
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
