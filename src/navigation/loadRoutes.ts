import { routeForLink } from './allRoutes';
import { mainRoutes } from './mainRoutes';
import type { Route } from './routes';

/** Everything that needs the tables of all screens. Phones have them at hand; browsers fetch them. */
export const loadAllRoutes = async () => ({ mainRoutes, routeForLink });

/** The root stack's routes, and whether these are all of them. */
export const useMainRoutes = (): { routes: Route[]; areAll: boolean } => ({
  routes: mainRoutes,
  areAll: true,
});
