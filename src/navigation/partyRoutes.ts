import { PartyLanding } from '@/screens/parties/landing/PartyLanding';
import { UsersPastParties, UsersPastPartiesPage } from '@/screens/parties/own/PastParties';
import { UserParties } from '@/screens/parties/own/UserParties';
import type { Route } from './routes';
import { missing } from './StandInScreen';

/** The Parties tab's own pages. A party's page lies over the tabs. */
export const partyRoutes: Route[] = [
  { name: 'PartyLanding', getComponent: () => PartyLanding, fromLinks: [] },
  { name: 'UserParties', getComponent: () => UserParties, fromLinks: [] },
  { name: 'UsersPastParties', getComponent: () => UsersPastParties, fromLinks: [] },
  { name: 'PastPartiesPage', getComponent: () => UsersPastPartiesPage, fromLinks: [] },
  { name: 'AboutParties', getComponent: missing('AboutParties'), fromLinks: [] },
  { name: 'WatchedMerchantsList', getComponent: missing('WatchedMerchantsList'), fromLinks: [] },
];
