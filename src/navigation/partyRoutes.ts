import { AboutParties } from '@/screens/parties/about/AboutParties';
import { PartyLanding } from '@/screens/parties/landing/PartyLanding';
import { UsersPastPartiesPage } from '@/screens/parties/own/PastParties';
import { UserParties } from '@/screens/parties/own/UserParties';
import type { Route } from './routes';
import { shared } from './sharedRoutes';

/** The Parties tab's own pages. A party's page lies over the tabs. */
export const partyRoutes: Route[] = [
  { name: 'PartyLanding', getComponent: () => PartyLanding, fromLinks: [] },
  { name: 'UserParties', getComponent: () => UserParties, fromLinks: [] },
  shared('UsersPastParties'),
  { name: 'PastPartiesPage', getComponent: () => UsersPastPartiesPage, fromLinks: [] },
  { name: 'AboutParties', getComponent: () => AboutParties, fromLinks: [] },
  shared('WatchedMerchantsList'),
];
