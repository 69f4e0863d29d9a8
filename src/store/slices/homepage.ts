import { createReducer, replacer } from '../createReducer';

export interface HomepageState {
  /** By user id, the icon names of the tabs that the member has pressed. */
  initialTabClicks: Record<string, Record<string, true>>;
}

const initialState = (): HomepageState => ({ initialTabClicks: {} });

export default createReducer(initialState, {
  SET_INITIAL_TAB_CLICK: replacer<HomepageState>()('initialTabClicks'),
});
