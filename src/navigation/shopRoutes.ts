import { MyCards } from '@/screens/giftCards/MyCards';
import { Pay } from '@/screens/merchants/landing/Pay';
import type { Route } from './routes';
import { missing } from './StandInScreen';

/** The Discover tab's own pages. Its bar is hidden on "MyCards". */
export const shopRoutes: Route[] = [
  { name: 'Shop', getComponent: () => Pay },
  { name: 'MyCards', getComponent: () => MyCards },
  { name: 'TabSocial', getComponent: missing('TabSocial') },
];
