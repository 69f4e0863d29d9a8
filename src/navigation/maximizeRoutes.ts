import { MerchantDetails } from '@/screens/merchants/MerchantDetails';
import { NestedTabs } from './nestedTabs';
import { type Route, verticalCard } from './routes';
import { missing } from './StandInScreen';

/** What the Maximize hub leads to, inside its tab. */
export const maximizeRoutes: Route[] = [
  { name: 'Maximize', getComponent: missing('Maximize') },
  { name: 'RoyaltiesDescription', getComponent: missing('RoyaltiesDescription') },
  { name: 'Royalties', getComponent: missing('Royalties') },
  { name: 'RewardStatus', getComponent: missing('RewardStatus') },
  { name: 'Giveaways', getComponent: missing('Giveaways') },
  { name: 'SocialStack', getComponent: missing('SocialStack') },
  { name: 'MyNetwork', getComponent: missing('MyNetwork') },
  { name: 'RoyaltiesEligibilityView', getComponent: missing('RoyaltiesEligibilityView') },
  { name: 'NetworkListView', getComponent: missing('NetworkListView') },
  { name: 'NetworkShuffle', getComponent: missing('NetworkShuffle') },
  { name: 'UsersInMyNetwork', getComponent: missing('UsersInMyNetwork') },
  { name: 'BottomTabNavigator', getComponent: () => NestedTabs },
  { name: 'ChallengeDetailPage', getComponent: missing('ChallengeDetailPage'), options: verticalCard },
  { name: 'MerchantDetails', getComponent: () => MerchantDetails },
  { name: 'MilestoneDetail', getComponent: missing('MilestoneDetail') },
];
