import { createReducer, replacer } from '../createReducer';
import type { PendingAction } from '../records/standing';

export const SET_PENDING_MESSAGES = 'SET_PENDING_MESSAGES';

export interface PendingInbox {
  inboxMessage?: PendingAction[];
}

export interface PendingMessagesState {
  /** An empty list until the inbox has been fetched. */
  messages: PendingInbox | never[];
}

const initialState = (): PendingMessagesState => ({ messages: [] });

export default createReducer(initialState, {
  [SET_PENDING_MESSAGES]: replacer<PendingMessagesState>()('messages'),
});

export const setPendingMessages = (messages: PendingInbox) =>
  ({ type: SET_PENDING_MESSAGES, messages }) as const;
