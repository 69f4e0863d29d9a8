import { createReducer, replacer } from '../createReducer';
import type { PendingAction } from '../records/standing';

export const SET_PENDING_MESSAGES = 'SET_PENDING_MESSAGES';

export interface PendingInbox {
  inboxMessage?: PendingAction[];
}

export interface PendingMessagesState {
  /** An empty list until the inbox has been fetched. */
  messages: PendingInbox;
}

const initialState = (): PendingMessagesState => ({ messages: [] as PendingInbox });

export default createReducer(initialState, {
  [SET_PENDING_MESSAGES]: replacer<PendingMessagesState>()('messages'),
});

export const setPendingMessages = (messages: PendingInbox) =>
  ({ type: SET_PENDING_MESSAGES, messages }) as const;
