import { createReducer, replacer } from '../createReducer';
import type { NetworkMember } from '../records/network';

export interface NetworkListState {
  /** The first page of the member's network. */
  networkDescendantsUsersList: NetworkMember[];
}

const initialState = (): NetworkListState => ({ networkDescendantsUsersList: [] });

export default createReducer(initialState, {
  SET_NETWORK_DESCENDANTS_USERS_LIST: replacer<NetworkListState>()('networkDescendantsUsersList'),
});
