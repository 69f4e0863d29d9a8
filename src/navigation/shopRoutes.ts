import { Pay } from '@/screens/merchants/landing/Pay';
import type { Route } from './routes';
import SocialStack from './SocialStack';
import { shared } from './sharedRoutes';

/** The Discover tab's own pages. Its bar is hidden on "MyCards". */
export const shopRoutes: Route[] = [
  { name: 'Shop', getComponent: () => Pay, fromLinks: [] },
  shared('MyCards'),
  { name: 'TabSocial', getComponent: () => SocialStack, fromLinks: [] },
];
