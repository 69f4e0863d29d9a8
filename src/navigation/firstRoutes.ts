import { AuthCheck } from '@/screens/session/AuthCheck';
import { Walkthrough } from '@/screens/session/Walkthrough';
import { type Route, withoutAnimation } from './routes';

/** What a start shows. A browser has these before the code of all other screens has come. */
export const firstRoutes: Route[] = [
  { name: 'AuthCheck', getComponent: () => AuthCheck, fromLinks: 'never' },
  { name: 'Entry', getComponent: () => Walkthrough, options: withoutAnimation, fromLinks: 'never' },
];
