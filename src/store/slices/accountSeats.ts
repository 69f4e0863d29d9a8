import { createReducer, replacer } from '../createReducer';
import type { Account, Seat } from '../records/member';

export interface AccountSeatsState {
  /** A stored `accountId` means that a member is signed in. */
  account: Account;
  allSeats: Seat[];
  selectedSeat: Seat;
}

const initialState = (): AccountSeatsState => ({ account: {}, allSeats: [], selectedSeat: {} });

const replace = replacer<AccountSeatsState>();

export default createReducer(initialState, {
  SET_ACCOUNT: replace('account'),
  SET_ALL_SEATS: (state, { allSeats }: { allSeats: Seat[] }) => ({
    ...state,
    allSeats,
    selectedSeat: allSeats.some((seat) => seat.seatId === state.selectedSeat.seatId)
      ? state.selectedSeat
      : (allSeats[0] ?? {}),
  }),
  SET_SELECTED_SEAT: replace('selectedSeat'),
  RESET_ACCOUNT_SEATS: initialState,
});
