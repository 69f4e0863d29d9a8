export { NavBarTop } from './NavBarTop';
export { StickyNavBar } from './StickyNavBar';
