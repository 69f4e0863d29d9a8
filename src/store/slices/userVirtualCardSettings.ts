/*
 * Keeps the member's virtual-card settings and swaps them whole on each set, so fields left out of
 * the new object are gone.
 */
import { createReducer } from '../createReducer';
import type { UserVirtualCardSettings } from '../records/virtualCards';

export const SET_USER_VIRTUAL_CARD_SETTINGS = 'user-virtual-card-settings/SET_USER_VIRTUAL_CARD_SETTINGS';

export interface UserVirtualCardSettingsState {
  /** Absent when the backend knows of none. */
  settings?: UserVirtualCardSettings | null;
}

/**
 * Starts as {}, which differs from the null or undefined that a set may store.
 */
const initialState = (): UserVirtualCardSettingsState => ({ settings: {} });

export default createReducer(initialState, {
  [SET_USER_VIRTUAL_CARD_SETTINGS]: (_state, { settings }: UserVirtualCardSettingsState) => ({ settings }),
});

export const setUserVirtualCardSettings = (settings?: UserVirtualCardSettings | null) =>
  ({ type: SET_USER_VIRTUAL_CARD_SETTINGS, settings }) as const;
