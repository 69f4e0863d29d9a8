import { Maximize } from '@/screens/challenges/maximize/Maximize';
import { MyNetwork } from '@/screens/network/people/MyNetwork';
import { NetworkListView } from '@/screens/network/people/NetworkListView';
import { NetworkShuffle } from '@/screens/network/people/NetworkShuffle';
import { UsersInMyNetwork } from '@/screens/network/people/UsersInMyNetwork';
import { RoyaltiesDescription } from '@/screens/network/royalties/RoyaltiesDescription';
import { RoyaltiesEligibilityView } from '@/screens/network/royalties/RoyaltiesEligibilityView';
import { NestedTabs } from './nestedTabs';
import type { Route } from './routes';
import { shared } from './sharedRoutes';

/** What the Maximize hub leads to, inside its tab. */
export const maximizeRoutes: Route[] = [
  { name: 'Maximize', getComponent: () => Maximize, fromLinks: [] },
  { name: 'RoyaltiesDescription', getComponent: () => RoyaltiesDescription, fromLinks: [] },
  shared('Royalties'),
  shared('RewardStatus'),
  shared('Giveaways'),
  shared('SocialStack'),
  { name: 'MyNetwork', getComponent: () => MyNetwork, fromLinks: [] },
  { name: 'RoyaltiesEligibilityView', getComponent: () => RoyaltiesEligibilityView, fromLinks: [] },
  { name: 'NetworkListView', getComponent: () => NetworkListView, fromLinks: [] },
  { name: 'NetworkShuffle', getComponent: () => NetworkShuffle, fromLinks: 'never' },
  { name: 'UsersInMyNetwork', getComponent: () => UsersInMyNetwork, fromLinks: [] },
  { name: 'BottomTabNavigator', getComponent: () => NestedTabs, fromLinks: [] },
  shared('ChallengeDetailPage'),
  shared('MerchantDetails'),
  shared('MilestoneDetail'),
];
