import { tabs } from './BottomTabNavigator';
import type { Audience } from './doors';
import { drawerRoutes } from './drawerRoutes';
import { homeRoutes } from './homeRoutes';
import { mainRoutes } from './mainRoutes';
import { maximizeRoutes } from './maximizeRoutes';
import type { RouteName } from './NavigationService';
import { partyRoutes } from './partyRoutes';
import type { LinkTexts } from './routes';
import { shopRoutes } from './shopRoutes';
import { socialRoutes } from './socialRoutes';
import { walletRoutes } from './walletRoutes';

export { mainRoutes };

/** Stacks whose pages exist only once their own route has been opened. */
const nested: {
  route: 'SocialStack' | 'TabHome' | 'TabMaximize' | 'TabParty' | 'TabPay' | 'Wallet';
  table: LinkableRoute[];
}[] = [
  { route: 'TabHome', table: homeRoutes },
  { route: 'TabMaximize', table: maximizeRoutes },
  { route: 'TabParty', table: partyRoutes },
  { route: 'TabPay', table: shopRoutes },
  { route: 'Wallet', table: walletRoutes },
  { route: 'SocialStack', table: socialRoutes },
];
const open: LinkableRoute[][] = [tabs, mainRoutes, drawerRoutes];
const tables = [...open, ...nested.map(({ table }) => table)];

/** What the tables' rows tell links of a route, which may stand in several. */
interface LinkableRoute {
  name: RouteName;
  fromLinks?: 'never' | readonly (string | Record<string, LinkTexts>)[];
  opensFor?: Audience;
}

const rowsOf = (name: unknown) => tables.flat().filter((route) => route.name === name);

const has = (table: LinkableRoute[], name: string) => table.some((route) => route.name === name);

/** The route through which a page has to be opened that stands nowhere else. */
const stackAround = (name: string) =>
  open.some((table) => has(table, name)) ? undefined : nested.find(({ table }) => has(table, name))?.route;

/** A link writes a switch as a text. */
const switches = new Map<unknown, boolean>([
  ['true', true],
  ['false', false],
]);

/** Pages take texts, numbers and switches. A text with a comma has arrived as the list of its parts. */
function plainValue(value: unknown) {
  if (Array.isArray(value))
    return value.every((part) => typeof part === 'string') ? value.join(',') : undefined;
  return ['string', 'number', 'boolean'].includes(typeof value) ? (switches.get(value) ?? value) : undefined;
}

function allowedValue(value: unknown, texts: LinkTexts | undefined) {
  if (texts && 'anyOf' in texts) {
    // Notifications leave a text with commas as it is.
    const parts = [value].flat().flatMap((part) => String(part).split(','));
    const given = texts.anyOf.filter((text) => parts.includes(text));
    return given.length > 0 ? given : undefined;
  }
  const plain = plainValue(value);
  return !texts || texts.includes(String(plain)) ? plain : undefined;
}

/** Of a link's parameters those that the route takes from it. */
function allowedParams(rows: LinkableRoute[], params: Record<string, unknown> = {}) {
  const allowed: Record<string, unknown> = {};
  for (const entry of rows.flatMap(({ fromLinks }) => (Array.isArray(fromLinks) ? fromLinks : []))) {
    const named: Record<string, LinkTexts | undefined> =
      typeof entry === 'string' ? { [entry]: undefined } : entry;
    for (const [name, texts] of Object.entries(named)) {
      const value = allowedValue(params[name], texts);
      if (value !== undefined) allowed[name] = value;
    }
  }
  return Object.keys(allowed).length > 0 ? allowed : null;
}

const ofTabs = new Set<string>(['DrawerNav', 'BottomTabNavigator', ...tabs.map(({ name }) => name)]);

/** How a link or a notification opens a page. Nothing when there is no such page, or none that it may open. */
export function routeForLink(name: unknown, params: Record<string, unknown> | null) {
  const rows = rowsOf(name);
  const [route] = rows;
  if (!route || rows.some(({ fromLinks }) => fromLinks === 'never')) return undefined;
  const stack = stackAround(route.name);
  return {
    name: route.name,
    params: allowedParams(rows, params ?? {}),
    stack,
    /** It lies in the tabs, beneath whatever the member has begun. */
    isOfTabs: ofTabs.has(stack ?? route.name),
    opensFor: route.opensFor,
  };
}
