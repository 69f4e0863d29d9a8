import { createReducer, replacer } from '../createReducer';

export const SET_SELECTED_ACCOUNT_ID = 'SET_SELECTED_ACCOUNT_ID';
export const SET_HAS_ACCOUNT_SWITCHER = 'SET_HAS_ACCOUNT_SWITCHER';

export interface SelectedAccountState {
  /** The personal or business account the member acts as. */
  selectedAccountId: string | null;
  hasAccountSwitcher: boolean;
}

const initialState = (): SelectedAccountState => ({ selectedAccountId: null, hasAccountSwitcher: false });

const replace = replacer<SelectedAccountState>();

export default createReducer(initialState, {
  [SET_SELECTED_ACCOUNT_ID]: replace('selectedAccountId'),
  [SET_HAS_ACCOUNT_SWITCHER]: replace('hasAccountSwitcher'),
});

export const setActionSelectedAccountId = (selectedAccountId: string | null) =>
  ({ type: SET_SELECTED_ACCOUNT_ID, selectedAccountId }) as const;

export const setActionShowAccountSwitcher = (hasAccountSwitcher: boolean) =>
  ({ type: SET_HAS_ACCOUNT_SWITCHER, hasAccountSwitcher }) as const;
