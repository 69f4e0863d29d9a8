/*
 * Remembers for each transaction type which validation errors were already shown. Setting adds one
 * error to the list of its type without repeats, and resetting goes back to empty lists for a
 * fresh start.
 */
import type { TransactionType } from '@/constants/appEnums';
import { createReducer } from '../createReducer';

export const SET_VALIDATION_ERRORS_SHOWN = 'validation-errors/SET_VALIDATION_ERRORS_SHOWN';
export const RESET_VALIDATION_ERRORS_SHOWN = 'validation-errors/RESET_VALIDATION_ERRORS_SHOWN';

export interface ValidationErrorsState {
  /** The errors whose explanation the member has closed, so that each is explained once. */
  validationErrorsShown: { [type in TransactionType]?: string[] };
}

const initialState = (): ValidationErrorsState => ({
  validationErrorsShown: {
    PARTY: [],
    DEPOSIT: [],
    WITHDRAW: [],
    GIFT_CARD: [],
    VIRTUAL_CARD: [],
    RESERVE_DEPOSIT: [],
    CARD_LINKED_OFFER: [],
  },
});

export default createReducer(initialState, {
  [SET_VALIDATION_ERRORS_SHOWN]: (
    state,
    {
      transactionType,
      validationError,
    }: { transactionType: TransactionType; validationError?: string | null },
  ) => {
    // The keys are optional in the type, so a missing list counts as empty.
    const shown = state.validationErrorsShown[transactionType] ?? [];
    // Returning the same object tells Redux subscribers that nothing changed. With ['A'] stored
    // for DEPOSIT, another 'A' or an empty error ends here, while 'B' gives ['A', 'B'].
    if (!validationError || shown.includes(validationError)) return state;
    return {
      validationErrorsShown: {
        ...state.validationErrorsShown,
        [transactionType]: [...shown, validationError],
      },
    };
  },
  [RESET_VALIDATION_ERRORS_SHOWN]: initialState,
});

export const setValidationErrorShown = (transactionType: TransactionType, validationError?: string | null) =>
  ({ type: SET_VALIDATION_ERRORS_SHOWN, transactionType, validationError }) as const;
export const resetValidationErrors = () => ({ type: RESET_VALIDATION_ERRORS_SHOWN }) as const;
