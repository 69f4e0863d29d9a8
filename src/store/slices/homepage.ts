import { createReducer, replacer } from '../createReducer';

export interface HomepageState {
  /** By user id, the icon names of the tabs that the member has pressed. */
  initialTabClicks: Record<string, Record<string, true>>;
  /** By user id, a hash of the link that brought the member here. It has done what it asked for. */
  followedLinks: Record<string, string>;
  /** By user id, whom the app has led to the account set-up. */
  ledToSetUp: Record<string, true>;
  /** By account id, which sections that only an answer opens were there when it was last known. */
  lastSections: Record<string, Partial<Record<OpenedSection, boolean>>>;
}

export type OpenedSection =
  'pendingActions' | 'accountSetUp' | 'boosts' | 'emptyNetwork' | 'royalties' | 'pendingBonuses';

const initialState = (): HomepageState => ({
  initialTabClicks: {},
  followedLinks: {},
  ledToSetUp: {},
  lastSections: {},
});

export default createReducer(initialState, {
  SET_INITIAL_TAB_CLICK: replacer<HomepageState>()('initialTabClicks'),
  SET_FOLLOWED_LINKS: replacer<HomepageState>()('followedLinks'),
  SET_LED_TO_SET_UP: replacer<HomepageState>()('ledToSetUp'),
  SET_LAST_SECTIONS: replacer<HomepageState>()('lastSections'),
});
