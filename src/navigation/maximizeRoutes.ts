import { NestedTabs } from './nestedTabs';
import type { Route } from './routes';
import { missing } from './StandInScreen';
import { shared } from './sharedRoutes';

/** What the Maximize hub leads to, inside its tab. */
export const maximizeRoutes: Route[] = [
  { name: 'Maximize', getComponent: missing('Maximize'), fromLinks: [] },
  { name: 'RoyaltiesDescription', getComponent: missing('RoyaltiesDescription'), fromLinks: [] },
  shared('Royalties'),
  shared('RewardStatus'),
  shared('Giveaways'),
  shared('SocialStack'),
  { name: 'MyNetwork', getComponent: missing('MyNetwork'), fromLinks: [] },
  { name: 'RoyaltiesEligibilityView', getComponent: missing('RoyaltiesEligibilityView'), fromLinks: [] },
  { name: 'NetworkListView', getComponent: missing('NetworkListView'), fromLinks: [] },
  { name: 'NetworkShuffle', getComponent: missing('NetworkShuffle'), fromLinks: [] },
  { name: 'UsersInMyNetwork', getComponent: missing('UsersInMyNetwork'), fromLinks: [] },
  { name: 'BottomTabNavigator', getComponent: () => NestedTabs, fromLinks: [] },
  shared('ChallengeDetailPage'),
  shared('MerchantDetails'),
  shared('MilestoneDetail'),
];
