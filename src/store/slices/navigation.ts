import { createReducer, replacer } from '../createReducer';

export const SET_HIDE_BOTTOM_NAVBAR = 'SET_HIDE_BOTTOM_NAVBAR';
export const SET_HAS_BOTTOM_NAVBAR_ANIMATION = 'SET_HAS_BOTTOM_NAVBAR_ANIMATION';

export interface NavigationState {
  hideBottomNavbar: boolean;
  /** The tab bar is to slide in. */
  hasBottomNavbarAnimation: boolean;
}

const initialState = (): NavigationState => ({ hideBottomNavbar: false, hasBottomNavbarAnimation: false });

const replace = replacer<NavigationState>();

export default createReducer(initialState, {
  [SET_HIDE_BOTTOM_NAVBAR]: replace('hideBottomNavbar'),
  [SET_HAS_BOTTOM_NAVBAR_ANIMATION]: replace('hasBottomNavbarAnimation'),
});

export const setHideBottomNavbar = (hideBottomNavbar: boolean) =>
  ({ type: SET_HIDE_BOTTOM_NAVBAR, hideBottomNavbar }) as const;
export const setHasBottomNavbarAnimation = (hasBottomNavbarAnimation: boolean) =>
  ({ type: SET_HAS_BOTTOM_NAVBAR_ANIMATION, hasBottomNavbarAnimation }) as const;
