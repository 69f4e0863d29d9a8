import { HomePage } from '@/screens/home/HomePage';
import type { Route } from './routes';
import { shopRoutes } from './shopRoutes';

/** What the Home tab leads to inside the tab. */
export const homeRoutes: Route[] = [
  ...shopRoutes.filter(({ name }) => name === 'TabSocial' || name === 'MyCards'),
  { name: 'HomePage', getComponent: () => HomePage, fromLinks: [] },
];
