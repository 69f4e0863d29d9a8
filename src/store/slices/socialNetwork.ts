/*
 * Keeps the member's profile, connections and blocked users; the blocked list and its ids are
 * rebuilt together from one array, so they agree.
 */
import { createReducer, replacer } from '../createReducer';
import type { SocialUser } from '../records/social';

export interface SocialNetworkState {
  /** The member's own profile, built up by merges. */
  user: SocialUser | null;
  allConnections: SocialUser[];
  blockedUsers: SocialUser[];
  blockedUserIds: string[];
}

const initialState = (): SocialNetworkState => ({
  user: null,
  allConnections: [],
  blockedUsers: [],
  blockedUserIds: [],
});

/**
 * Users without an id are kept in the list but add no id, so the two arrays can differ in length.
 */
const blocked = (blockedUsers: SocialUser[]) => ({
  blockedUsers,
  blockedUserIds: blockedUsers.flatMap(({ userId }) => userId ?? []),
});

export default createReducer(initialState, {
  // A missing or null blockedUsers keeps the stored list, while an empty array clears it.
  SET_SOCIAL_USER: (
    state,
    { user, blockedUsers }: { user: SocialUser; blockedUsers?: SocialUser[] | null },
  ) => ({
    ...state,
    user: { ...state.user, ...user },
    ...(blockedUsers && blocked(blockedUsers)),
  }),
  SET_SOCIAL_CONNECTIONS: replacer<SocialNetworkState>()('allConnections'),
  SET_BLOCKED_USERS: (state, { blockedUsers }: { blockedUsers: SocialUser[] }) => ({
    ...state,
    ...blocked(blockedUsers),
  }),
  RESET_SOCIAL_USER: initialState,
});
