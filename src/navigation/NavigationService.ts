import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';
import { CommonActions, StackActions } from '@react-navigation/native';
import { delay } from '@/utils/dates';

/** The part of the navigation container that the service uses. */
export interface NavigationContainerHandle {
  dispatch(action: NavigationAction): void;
  getRootState?(): OpenRoutes | undefined;
  addListener?(event: 'state', onMove: () => void): () => void;
}

/** A navigator's history; a route can be a navigator itself. */
interface OpenRoutes {
  /** Such as a stack, or tabs. */
  type?: string;
  routes: readonly OpenRoute[];
  index?: number;
}

export interface OpenRoute {
  name: string;
  key?: string;
  params?: object;
  state?: object;
}

const routesIn = ({ routes }: OpenRoutes): OpenRoute[] =>
  routes.flatMap((route) => [route, ...(route.state ? routesIn(route.state as OpenRoutes) : [])]);

const keysIn = (open: OpenRoutes) => routesIn(open).map(({ key = '' }) => key);

const holds = (open: OpenRoutes, name: string) => routesIn(open).some((route) => route.name === name);

/** Every route of the app with its parameters, as the library's types want them. */
export type AppRoutes = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};

export type RouteName = keyof AppRoutes;

/** Parameters that a route can do without may be left out. */
type Opened<Name extends RouteName> = undefined extends AppRoutes[Name]
  ? [params?: AppRoutes[Name] | null]
  : [params: AppRoutes[Name]];

const WAIT_FOR_CONTAINER_MS = 500;
const RESET_WINDOW_MS = 5000;

let container: NavigationContainerHandle | null = null;
let onAttached: (() => void)[] = [];

/** With which the tabs begin. What the member has begun lies above them. */
export const tabPages: readonly RouteName[] = ['HomePage', 'Shop', 'PartyLanding', 'Maximize'];

/** Who waits for the member to come to one of them. */
const waiting = new Set<() => void>();
let isSomebodysTurn = false;

/** One after the other: what the first one opens lies over the page for which the next one waits. */
function noteMove(): void {
  const [goOn] = waiting;
  if (!goOn || isSomebodysTurn || !tabPages.some(NavigationService.isInFront)) return;
  waiting.delete(goOn);
  goOn();
  isSomebodysTurn = true;
  setTimeout(() => {
    isSomebodysTurn = false;
    noteMove();
  });
}

let resetWindow: { until: number; result: Promise<void> } | null = null;

/** Each waiting call keeps its own beat: there is no queue, and two calls may arrive in the other order. */
async function dispatchWhenAttached(action: NavigationAction): Promise<void> {
  while (!container) await delay(WAIT_FOR_CONTAINER_MS);
  container.dispatch(action);
}

/** The page on which the member is, after the navigators around it. */
function routesInFront(): OpenRoute[] {
  const found = [];
  let level = container?.getRootState?.();
  while (level) {
    const route: OpenRoute | undefined = level.routes[level.index ?? 0];
    if (route) found.push(route);
    level = route?.state as OpenRoutes | undefined;
  }
  return found;
}

function resetToAuth(name: RouteName, params: object | null): NavigationAction {
  // Null parameters are part of what screens see, though the library's types know only `undefined`.
  return CommonActions.reset({ index: 0, routes: [{ name, params: params as object }] });
}

/**
 * Moves between screens for code that is not itself a screen. Names resolve from the focused screen outward;
 * one that no navigator registers changes nothing.
 */
export const NavigationService = {
  /** Goes back to the route when its stack already holds it, else opens it. */
  navigate<Name extends RouteName>(name: Name, ...[params = null]: Opened<Name>): Promise<void> {
    return dispatchWhenAttached(CommonActions.navigate(name, params as object, { pop: true }));
  },

  /**
   * For what comes from outside, such as a link: the page lies over what the member has open, and the way back leads there. The
   * tabs lie beneath everything and are gone back to. A page that is in front already keeps what it was opened with, such as the way
   * on from it.
   */
  openOver<Name extends RouteName>(name: Name, ...[params = null]: Opened<Name>): Promise<void> {
    const pop = name === 'DrawerNav' || name === 'BottomTabNavigator';
    return dispatchWhenAttached(CommonActions.navigate(name, params as object, { pop, merge: true }));
  },

  /** Leaves the app with this one route as its whole history. */
  reset<Name extends RouteName = 'Entry'>(name?: Name, ...[params = null]: Opened<Name>): Promise<void> {
    return dispatchWhenAttached(resetToAuth(name ?? 'Entry', params));
  },

  /** Puts another page in the place of an open one. What the member has opened over it stays. */
  replace(name: RouteName, other: RouteName): void {
    const open = container?.getRootState?.();
    if (!open?.routes.some((route) => route.name === name)) return;
    const routes = open.routes.map((route) => (route.name === name ? { name: other } : route));
    container?.dispatch(CommonActions.reset({ index: open.index, routes } as PartialState<NavigationState>));
  },

  /** The history as a whole, for what takes pages out of it. */
  dispatch(actionFor: (state: NavigationState) => NavigationAction): void {
    const open = container?.getRootState?.();
    if (open) container?.dispatch(actionFor(open as NavigationState));
  },

  /** Whether the member can still come to the page by going back, or is on it. */
  isOpen(name: RouteName): boolean {
    const state = container?.getRootState?.();
    return !!state && holds(state, name);
  },

  /** The keys of all pages to which the member can come by going back, with the one that they are on. */
  openPages: (): string[] => keysIn(container?.getRootState?.() ?? { routes: [] }),

  /** The keys of the lowest page that is one of these, and of all that lies over it. */
  upFrom(isOne: (page: OpenRoute) => boolean): string[] {
    const open = routesIn(container?.getRootState?.() ?? { routes: [] });
    const lowest = open.findIndex(isOne);
    return lowest === -1 ? [] : open.slice(lowest).map(({ key = '' }) => key);
  },

  /** The keys of the pages that lie over this one. */
  over(name: RouteName): string[] {
    const over: string[] = [];
    let level = container?.getRootState?.();
    while (level) {
      const place = level.routes.findIndex((route) => holds({ routes: [route] }, name));
      if (place === -1) return over;
      // Tabs lie side by side.
      if (level.type !== 'tab') over.push(...keysIn({ routes: level.routes.slice(place + 1) }));
      const route = level.routes[place];
      level = route?.name === name ? undefined : (route?.state as OpenRoutes | undefined);
    }
    return over;
  },

  /** Whether the member is on the page, or on one inside it. */
  isInFront: (name: RouteName): boolean => routesInFront().some((route) => route.name === name),

  /** Whether the member is on this very page. */
  isOn<Name extends RouteName>(name: Name, params: Partial<AppRoutes[Name]> | null): boolean {
    const page = routesInFront().at(-1);
    const own: Record<string, unknown> = { ...page?.params };
    return page?.name === name && Object.entries(params ?? {}).every(([key, value]) => own[key] === value);
  },

  /** Tells the page on which the member is from all others, also from another of its name. */
  keyInFront: (): string | undefined => routesInFront().at(-1)?.key,

  /** Does something once, when the member has left the page on which they are now. The answer takes it back. */
  onceLeft(work: () => void): () => void {
    const page = routesInFront().at(-1)?.key;
    const stop = container?.addListener?.('state', () => {
      if (routesInFront().at(-1)?.key === page) return;
      stop?.();
      work();
    });
    return () => stop?.();
  },

  /**
   * Resolves while the member is on the first page of a tab, or once they have come to one. For what opens a page that nobody has
   * just asked for: over one on which the member has begun something it would end that.
   */
  whenOnTab(): Promise<void> {
    return new Promise((resolve) => {
      waiting.add(resolve);
      noteMove();
    });
  },

  setTopLevelNavigator(handle: NavigationContainerHandle | null): void {
    if (handle && handle !== container) handle.addListener?.('state', noteMove);
    container = handle;
    if (!handle) return;
    const attached = onAttached;
    onAttached = [];
    for (const tell of attached) tell();
    noteMove();
  },

  /** Resolves once every route can be opened. */
  attached: (): Promise<void> =>
    container ? Promise.resolve() : new Promise((resolve) => onAttached.push(resolve)),

  goBack(): void {
    container?.dispatch(CommonActions.goBack());
  },

  pop(count = 1): void {
    container?.dispatch(StackActions.pop(count));
  },

  /**
   * `reset`, at most once in five seconds for the whole app: the first call wins, later ones are dropped, not
   * postponed. Every request that fails for the same lost session may call it.
   */
  throttledReset<Name extends RouteName>(name: Name, ...params: Opened<Name>): Promise<void> {
    const timeLeft = (resetWindow?.until ?? 0) - Date.now();
    // More than the whole window is left only when the clock was set back.
    if (!resetWindow || timeLeft <= 0 || timeLeft > RESET_WINDOW_MS) {
      resetWindow = { until: Date.now() + RESET_WINDOW_MS, result: NavigationService.reset(name, ...params) };
    }
    return resetWindow.result;
  },

  popToTop(): void {
    container?.dispatch(StackActions.popToTop());
  },
};
