import { createReducer, replacer } from '../createReducer';

/** The bank card being typed in. Memory only, and never in a log. */
export interface NewCardState {
  cardNumber: string;
  exp: string;
  cvv: string;
  firstName: string;
  lastName: string;
}

const initialState = (): NewCardState => ({ cardNumber: '', exp: '', cvv: '', firstName: '', lastName: '' });

const replace = replacer<NewCardState>();

export default createReducer(initialState, {
  SET_CARD_NUMBER: replace('cardNumber'),
  SET_EXP: replace('exp'),
  SET_CVV: replace('cvv'),
  SET_FIRST_NAME: replace('firstName'),
  SET_LAST_NAME: replace('lastName'),
  RESET_CARD_STATES: initialState,
});
