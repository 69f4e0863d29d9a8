import { logError } from '@/api/logger';
import { currentSession, isLoggingOut } from '@/api/sessionState';
import { TrustStatus } from '@/constants/appEnums';
import { isLogoutUnfinished } from '@/hooks/session/logout';
import { tabs } from '@/navigation/BottomTabNavigator';
import { drawerRoutes } from '@/navigation/drawerRoutes';
import { mainRoutes } from '@/navigation/mainRoutes';
import { maximizeRoutes } from '@/navigation/maximizeRoutes';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { walletRoutes } from '@/navigation/walletRoutes';
import { store } from '@/store/store';

/** Stacks whose pages exist only once their own route has been opened. */
const nested: { route: 'TabMaximize' | 'Wallet'; table: LinkableRoute[] }[] = [
  { route: 'TabMaximize', table: maximizeRoutes },
  { route: 'Wallet', table: walletRoutes },
];
const open: LinkableRoute[][] = [tabs, mainRoutes, drawerRoutes];
const tables = [...open, ...nested.map(({ table }) => table)];

/** What the tables' rows tell links of a route, which may stand in several. */
interface LinkableRoute {
  name: RouteName;
  fromLinks?: 'never' | readonly string[];
}

const rowsOf = (name: unknown) => tables.flat().filter((route) => route.name === name);

const has = (table: LinkableRoute[], name: string) => table.some((route) => route.name === name);

/** The route through which a page has to be opened that stands nowhere else. */
const stackAround = (name: string) =>
  open.some((table) => has(table, name)) ? undefined : nested.find(({ table }) => has(table, name))?.route;

/**
 * Of a link's parameters those that the route takes from it. Pages take texts, and one with a comma has arrived as the
 * list of its parts.
 */
function allowedParams(rows: LinkableRoute[], params: Record<string, unknown> | null) {
  const names = rows.flatMap(({ fromLinks }) => fromLinks ?? []);
  const allowed = Object.entries(params ?? {})
    .filter(([name]) => names.includes(name))
    .map(([name, value]) => [name, Array.isArray(value) ? value.join(',') : value]);
  return allowed.length > 0 ? Object.fromEntries(allowed) : null;
}

/** The member's record stays until a logout has finished; nothing may open over the walkthrough for it. */
export const isSignedIn = (): boolean =>
  !isLoggingOut() && !isLogoutUnfinished() && !!store.getState().user.user.userId;

function homeIsOpen(): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (!store.getState().auth.navigationReady) return;
      stop();
      resolve();
    };
    const stop = store.subscribe(check);
    check();
  });
}

/**
 * Whether there is a member for whom something can open. Right after a sign-in the answer waits for the home page,
 * which would sweep away what is there before it.
 */
export async function isMemberAtHome(): Promise<boolean> {
  if (!isSignedIn()) return false;
  const session = currentSession();
  await homeIsOpen();
  return isSignedIn() && session === currentSession();
}

/** A paused account sees one screen, whatever wanted to open another. Answers whether it was shown. */
export function showPausedAccount(): boolean {
  if (!isSignedIn() || store.getState().user.user.trustStatus !== TrustStatus.FAIL) return false;
  void NavigationService.reset('FailedAccountScreen', {
    returnRoute: { route: 'loginWithEmail', params: {} },
  });
  return true;
}

/** Opens the screen that a link or a notification names, for a signed-in member. */
export async function openLinkedRoute(name: unknown, params: Record<string, unknown> | null): Promise<void> {
  if (!name || !(await isMemberAtHome())) return;
  const rows = rowsOf(name);
  const [route] = rows;
  if (!route || rows.some(({ fromLinks }) => fromLinks === 'never')) {
    logError(`A link or notification may not open the screen "${name}".`);
    return;
  }
  const ownParams = allowedParams(rows, params);
  const around = stackAround(route.name);
  if (around) {
    await NavigationService.navigate(around, {
      screen: route.name,
      params: ownParams,
      initial: false,
    });
  } else {
    await NavigationService.navigate(route.name, ownParams);
  }
}
