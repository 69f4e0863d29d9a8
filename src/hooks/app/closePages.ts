import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import { type AppRoutes, NavigationService, type RouteName } from '@/navigation/NavigationService';

interface Navigation {
  dispatch(action: (state: NavigationState) => ReturnType<typeof StackActions.pop>): void;
}

interface Waiting extends Navigation {
  getState(): NavigationState | undefined;
}

interface Resettable {
  dispatch(action: (state: NavigationState) => ReturnType<typeof CommonActions.reset>): void;
}

type Page = NavigationState['routes'][number];

/** Whether a page is about to close because the member goes back. The app's own ways of closing pages are others. */
export const isGoingBack = ({ data }: { data: { action: { type: string } } }): boolean =>
  ['GO_BACK', 'POP'].includes(data.action.type);

/** Closes the pages on top that are among these. */
export function closePages(navigation: Navigation, names: readonly RouteName[]): void {
  const isClosed = isAmong(names);
  navigation.dispatch(({ routes, index }) => {
    const below = routes.slice(0, index + 1).findLastIndex((page) => !isClosed(page));
    return StackActions.pop(index - below);
  });
}

interface OpenPages {
  routes: readonly Page[];
}

type IsRemoved = (page: { name: string; key: string }) => boolean;

/** Tells a payment's pages by their keys. */
export type IsOwn = (page: { key: string }) => boolean;

/** Pages by their names, or those alone that `ownPages` has noted. */
type Removed = readonly RouteName[] | IsRemoved;

const isAmong = (removed: Removed): IsRemoved =>
  typeof removed === 'function' ? removed : ({ name }) => (removed as readonly string[]).includes(name);

const allPages = ({ routes }: OpenPages): Page[] =>
  routes.flatMap((page) => [page, ...(page.state ? allPages(page.state as OpenPages) : [])]);

/** Each step lies on the one before. */
function lastStepFrom(first: number, open: readonly Page[], steps: readonly string[]): number {
  const placeOf = (page: Page | undefined) => (page ? steps.indexOf(page.name) : -1);
  let last = first;
  while (placeOf(open[last + 1]) > placeOf(open[last])) last += 1;
  return last;
}

/**
 * For work that takes a while, such as a payment: call it before, with the pages in the order in which they lie on each other, and
 * take its answer out of the history afterwards. Another payment keeps its own pages, whether it was begun since or waits beneath.
 * `from` is the page on which it was begun, where something else may have been opened over that.
 */
export function ownPages(navigation: Waiting, names: readonly RouteName[], from?: string): IsOwn {
  const keys = new Set<string>();
  let own: readonly string[] = names;
  const open = allPages(navigation.getState() ?? { routes: [] });
  const first = open.findIndex(({ key }) => key === from);
  const known = first === -1 ? open : open.slice(0, lastStepFrom(first, open, names) + 1);
  for (const { name, key } of known.reverse()) {
    const place = own.indexOf(name);
    if (place === -1 && (keys.size > 0 || first !== -1)) break;
    if (place === -1) continue;
    // Its last step comes once: one more is that of another payment.
    if (keys.size === 0) own = own.slice(0, place);
    keys.add(key);
  }
  return ({ key }) => keys.has(key);
}

/** Those of them that have this name. */
export const named =
  (isOwn: IsOwn, ...names: RouteName[]): IsRemoved =>
  (page) =>
    isOwn(page) && isAmong(names)(page);

/** What is left of a stack, and of those that lie in it, such as the wallet's. One that is left with nothing goes too. */
const without = (isRemoved: IsRemoved, { routes }: OpenPages): Page[] =>
  routes
    .filter((page) => !isRemoved(page))
    .map((page) => (page.state ? { ...page, state: leftOf(isRemoved, page.state) } : page))
    .filter(({ state }) => state?.routes.length !== 0);

function leftOf(isRemoved: IsRemoved, inner: NonNullable<Page['state']>): Page['state'] {
  const routes = without(isRemoved, inner as OpenPages);
  // Tabs are never closed, and the one in front stays there.
  const index = routes.length === inner.routes.length ? inner.index : routes.length - 1;
  return { ...inner, routes, index } as Page['state'];
}

const resetTo = (state: NavigationState, routes: Omit<Page, 'key'>[]) =>
  CommonActions.reset({ ...state, routes, index: routes.length - 1 });

/** Takes these pages out of the history, wherever they lie. Everything else stays as it is. */
export function removePages(navigation: Resettable, removed: Removed): void {
  navigation.dispatch((state) => resetTo(state, without(isAmong(removed), state)));
}

/** The page's own stack, or the whole history while that stack lies beneath another page: nobody would see what opens on it. */
function stackInFront(navigation: Resettable & Partial<Pick<Waiting, 'getState'>>): Resettable {
  const open = navigation.getState?.();
  const page = NavigationService.keyInFront();
  return !open || !page || allPages(open).some(({ key }) => key === page) ? navigation : NavigationService;
}

/** What a payment's page opens for it, in the order in which they lie on each other. */
const laterSteps: readonly RouteName[] = [
  'VirtualCardConfirmation',
  'SelectFundingSource',
  'ChooseFundingSource',
  'TransferConfirmation',
];

/**
 * For a payment whose member has learnt that it was made already: all of its pages go, with what they have opened since, for each
 * of them leads to the same once more.
 */
export function endPaid(isOwn: IsOwn): void {
  NavigationService.dispatch((state) => {
    const open = allPages(state);
    const ended = new Set<string>();
    for (const [place, page] of open.entries()) {
      if (!isOwn(page)) continue;
      const last = lastStepFrom(place, open, laterSteps);
      for (const { key } of open.slice(place, last + 1)) ended.add(key);
    }
    const isEnded: IsRemoved = ({ key }) => ended.has(key);
    return resetTo(state, without(isEnded, state));
  });
}

/**
 * Opens a page on top, and takes these out of the history, wherever they lie. What a payment has come to replaces the pages
 * that made it: whoever goes back from the result must not stand before a PIN pad that pays once more.
 */
export function replacePages<Name extends RouteName>(
  navigation: Resettable,
  removed: Removed,
  name: Name,
  params: AppRoutes[Name],
): void {
  const result = { name, params: params as object };
  stackInFront(navigation).dispatch((state) => resetTo(state, [...without(isAmong(removed), state), result]));
}

/**
 * The same for a result that can wait while the member is elsewhere: it lies where the first of these pages lay, beneath what has
 * been opened since, and is found on the way back. Where none of them is left, nobody comes back to it.
 */
export function replacePagesBeneath<Name extends RouteName>(
  navigation: Resettable,
  removed: Removed,
  name: Name,
  params: AppRoutes[Name],
): void {
  const result = { name, params: params as object };
  const isRemoved = isAmong(removed);
  navigation.dispatch((state) => {
    const first = state.routes.find(isRemoved);
    const left = (page: Page) => (page === first ? result : without(isRemoved, { routes: [page] }));
    return resetTo(state, state.routes.flatMap<Omit<Page, 'key'>>(left));
  });
}
