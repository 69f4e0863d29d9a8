/*
 * Keeps the member's cash-balance settings, which start as an empty object. Each set replaces them
 * whole instead of merging, so a caller passes the complete settings, and null or undefined takes
 * the place of earlier ones.
 */
import { createReducer } from '../createReducer';
import type { UserCashBalanceSettings } from '../records/limits';

export const SET_USER_CASH_BALANCE_SETTINGS = 'user-cash-balance-settings/SET_USER_CASH_BALANCE_SETTINGS';

export interface UserCashBalanceSettingsState {
  /** Absent when the backend knows of none. */
  settings?: UserCashBalanceSettings | null;
}

const initialState = (): UserCashBalanceSettingsState => ({ settings: {} });

export default createReducer(initialState, {
  [SET_USER_CASH_BALANCE_SETTINGS]: (_state, { settings }: UserCashBalanceSettingsState) => ({ settings }),
});

export const setUserCashBalanceSettings = (settings?: UserCashBalanceSettings | null) =>
  ({ type: SET_USER_CASH_BALANCE_SETTINGS, settings }) as const;
