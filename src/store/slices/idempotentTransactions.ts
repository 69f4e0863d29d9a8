import { createReducer, replacer } from '../createReducer';

export const ADD_IDEMPOTENT_KEY = 'ADD_IDEMPOTENT_KEY';
export const REMOVE_IDEMPOTENT_KEY = 'REMOVE_IDEMPOTENT_KEY';

/** Stored, so that a money movement repeated after a restart still carries the key of its first attempt. */
export interface IdempotentTransactionsState {
  idempotencyKey: string | null;
}

const initialState = (): IdempotentTransactionsState => ({ idempotencyKey: null });

export default createReducer(initialState, {
  [ADD_IDEMPOTENT_KEY]: replacer<IdempotentTransactionsState>()('idempotencyKey', 'payload'),
  [REMOVE_IDEMPOTENT_KEY]: (state) => ({ ...state, idempotencyKey: null }),
});

export const addIdempotentTransactionKey = (key: string) =>
  ({ type: ADD_IDEMPOTENT_KEY, payload: key }) as const;
export const removeIdempotentTransactionKey = () => ({ type: REMOVE_IDEMPOTENT_KEY }) as const;
