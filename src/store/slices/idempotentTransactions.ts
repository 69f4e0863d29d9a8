import { createReducer, replacer } from '../createReducer';

export const ADD_IDEMPOTENT_KEY = 'ADD_IDEMPOTENT_KEY';
export const REMOVE_IDEMPOTENT_KEY = 'REMOVE_IDEMPOTENT_KEY';

/** A movement of money, from the moment it is sent until the member has seen what became of it. */
export interface MovementAttempt {
  key: string;
  /** What is moved, as `movementText` writes it. */
  movement: string;
  userId: string;
  accountId: string;
  /** When it was first sent, by the server's clock. */
  startedAt: number;
  /** When it was last sent, if that was more than once. */
  sentAt?: number;
  /**
   * Without it the movement is sent, and nobody knows whether it happened. After a refusal only its key is kept. Of what is
   * 'placed' the member has read that it is being processed: the same again is another one, and how it ends is told once more.
   */
  state?: 'refused' | 'answered' | 'placed';
  /** No word of how it went has stood in front of the member yet: they are told at the next start. */
  isUnseen?: true;
  /** What was made, by its id. */
  madeId?: string;
}

/** Stored, so that a money movement repeated after a restart still carries the key of its first attempt. */
export interface IdempotentTransactionsState {
  idempotencyKey: string | null;
  attempts: MovementAttempt[];
}

const initialState = (): IdempotentTransactionsState => ({ idempotencyKey: null, attempts: [] });

export default createReducer(initialState, {
  [ADD_IDEMPOTENT_KEY]: replacer<IdempotentTransactionsState>()('idempotencyKey', 'payload'),
  [REMOVE_IDEMPOTENT_KEY]: (state) => ({ ...state, idempotencyKey: null }),
  SET_MOVEMENT_ATTEMPTS: replacer<IdempotentTransactionsState>()('attempts'),
});

export const addIdempotentTransactionKey = (key: string) =>
  ({ type: ADD_IDEMPOTENT_KEY, payload: key }) as const;
export const removeIdempotentTransactionKey = () => ({ type: REMOVE_IDEMPOTENT_KEY }) as const;
