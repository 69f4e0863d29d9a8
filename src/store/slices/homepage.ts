import { createReducer, replacer } from '../createReducer';

export interface HomepageState {
  /** By user id, the icon names of the tabs that the member has pressed. */
  initialTabClicks: Record<string, Record<string, true>>;
  /** By user id, a hash of the link that brought the member here. It has done what it asked for. */
  followedLinks: Record<string, string>;
}

const initialState = (): HomepageState => ({ initialTabClicks: {}, followedLinks: {} });

export default createReducer(initialState, {
  SET_INITIAL_TAB_CLICK: replacer<HomepageState>()('initialTabClicks'),
  SET_FOLLOWED_LINKS: replacer<HomepageState>()('followedLinks'),
});
