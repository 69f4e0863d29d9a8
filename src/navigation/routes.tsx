import {
  type NavigationAction,
  type ParamListBase,
  type RouteProp,
  type Router,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import {
  CardStyleInterpolators,
  type createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { type RootState, store } from '@/store/store';
import { cardStyleInterpolatorVertical } from '@/utils/sharedHelpers';
import { layouts } from './Door';
import type { Audience } from './doors';
import type { AppRoutes, RouteName } from './NavigationService';

/** These lead on from a page. A link that could set them would open any page of the app with any parameters. */
type LeadsOn = 'returnRoute' | 'nextRoute' | 'nextRouteParams' | 'successRoute';

type ParamNames<Params> = Params extends unknown ? Exclude<keyof Params, LeadsOn> : never;

/** What a link may say there: one of these texts, or some of them as a list. */
export type LinkTexts = readonly string[] | { anyOf: readonly string[] };

type LinkParam<Name> = Name extends string ? Name | Record<Name, LinkTexts> : never;

type IdName = 'id' | `${string}Id` | `${string}_id`;

/** Whether what a page is opened with names a record, or holds one. */
type NamesRecord<Value, Depth extends 0[] = [0, 0]> = Value extends
  | ((...args: never[]) => unknown)
  | readonly unknown[]
  ? false
  : Value extends object
    ? {
        [Key in keyof Value]-?: Key extends IdName
          ? true
          : Depth extends [0, ...infer Rest extends 0[]]
            ? NamesRecord<NonNullable<Value[Key]>, Rest>
            : false;
      }[keyof Value]
    : false;

/**
 * Whose page it is. A row has to say so as soon as what the page is opened with names a record: two records then have a page
 * each, and the way back leads from one to the other. Who comes back to a page need not name its record.
 */
type PageOf<Params> =
  | ((params: Partial<NonNullable<Params>>) => string | null | undefined)
  | (HasOwnId<Omit<NonNullable<Params>, LeadsOn>> extends true ? never : typeof onePage);

type HasOwnId<Params> = Extract<keyof Params, IdName> extends never ? false : true;

/**
 * For a page that follows its parameters or what is selected in the store, and for a step of a flow. One that is opened with an
 * id is that record's.
 */
export const onePage = 'one page';

/** One row of a route table. The component is asked for when the route first opens. */
type RouteRow<Name extends RouteName> = RouteBase<Name> &
  (true extends NamesRecord<Omit<NonNullable<AppRoutes[Name]>, LeadsOn>>
    ? { pageOf: PageOf<AppRoutes[Name]> }
    : { pageOf?: PageOf<AppRoutes[Name]> });

interface RouteBase<Name extends RouteName> {
  name: Name;
  // biome-ignore lint/suspicious/noExplicitAny: a table holds screens with parameters of every shape
  getComponent: () => ComponentType<any>;
  options?: StackNavigationOptions | (() => StackNavigationOptions);
  /** Whose page is meant by whoever names no record, as they ask. The page stays that one's, whatever is selected later. */
  selected?: (state: RootState) => AppRoutes[Name];
  /**
   * The page opens on top of whatever is there, and is never gone back to from a page that lies above it: each member's
   * profile leads on to others.
   */
  opensAnew?: true;
  /**
   * What a link or a push message may do with the page: open it and set these parameters. Of a text that the page shows
   * as it comes, the row lists what a link may say: anybody can write one, and members believe their app. 'never' is for a
   * page that believes what it is opened with, for one that moves money, and for one that tells of something that has
   * happened. No link has to bring what a page cannot do without.
   */
  fromLinks:
    | 'never'
    | (undefined extends AppRoutes[Name]
        ? readonly LinkParam<ParamNames<NonNullable<AppRoutes[Name]>>>[]
        : never);
  /** Whom the page is for, if not for everybody. All others are led elsewhere, whatever wanted to open it. */
  opensFor?: Audience;
  /** In the root stack: the page belongs to the drawer, and stands here for what lies above that. */
  isOfDrawer?: true;
}

export type Route = { [Name in RouteName]: RouteRow<Name> }[RouteName];

export const withoutAnimation: StackNavigationOptions = { animation: 'none' };

export const risesFromBottom = (): StackNavigationOptions =>
  deviceInfo.os === 'ios'
    ? TransitionPresets.ModalSlideFromBottomIOS
    : { cardStyleInterpolator: CardStyleInterpolators.forRevealFromBottomAndroid };

export const verticalCard = (): StackNavigationOptions => ({
  cardStyleInterpolator: cardStyleInterpolatorVertical(),
});

export const stackOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  cardStyle: { backgroundColor: 'white', flex: 1 },
};

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/** A navigator's pages; a page can be a navigator itself. */
interface OpenPages {
  key?: string;
  index?: number;
  routes: readonly { key?: string; state?: object }[];
}

const keysIn = ({ routes }: OpenPages): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysIn(state as OpenPages) : [])]);

function keyOnTop({ routes, index = routes.length - 1 }: OpenPages): string | undefined {
  const top = routes[index];
  return top?.state ? keyOnTop(top.state as OpenPages) : top?.key;
}

/** A navigator tells the ones around it of its pages only once one of them has changed. */
function hasTopOf({ routes, index = routes.length - 1 }: OpenPages, open: OpenPages): boolean {
  const top = routes[index];
  // A page that is to open has no key yet.
  if (!top?.key) return true;
  const own = open.routes.find(({ key }) => key === top.key);
  return !!own && (!top.state || !own.state || hasTopOf(top.state as OpenPages, own.state as OpenPages));
}

/**
 * A browser's history offers old screens, such as the walkthrough to a signed-in member, or a payment's pages after its
 * result. Phones forget what has been closed.
 */
export function isForgotten({ type, payload }: NavigationAction, current?: OpenPages): boolean {
  const offered = payload as Partial<OpenPages> | undefined;
  if (type !== 'RESET' || !offered?.key || !offered.routes) return false;
  return offered.key !== current?.key || !hasTopOf(offered as OpenPages, current);
}

/** Whether the forgotten page lay on the current one: then nobody asked for a step back. */
export const layOnTop = ({ payload }: NavigationAction, current?: OpenPages): boolean =>
  !!current && keysIn(payload as OpenPages).includes(keyOnTop(current));

/** Tells the library which screen is whose. Two of one name with different identities are different screens. */
type GetId = ((props: { params?: object }) => string | undefined) & Pick<Route, 'opensAnew' | 'selected'>;

function withSelected(params: object | undefined, getId?: GetId): object | undefined {
  if (!getId?.selected || getId({ params }) !== undefined) return params;
  const named = { ...params, ...getId.selected(store.getState()) };
  return getId({ params: named }) === undefined ? params : named;
}

interface Asked {
  name?: string;
  params?: object;
  pop?: boolean;
}

/** What is left when a page goes back that another one has come to cover. The first page of a stack stays. */
function withoutCovered(state: StackNavigationState<ParamListBase>, { type, source }: NavigationAction) {
  const place = type === 'GO_BACK' ? state.routes.findIndex(({ key }) => key === source) : -1;
  if (place === -1 || place === state.index) return undefined;
  const routes = state.routes.filter(({ key }) => key !== source);
  return place === 0 ? state : { ...state, routes, index: state.index - 1 };
}

/**
 * Makes `navigate` go back to a route that the stack already holds, whoever calls it. The library would open a
 * second copy unless the route is on top. Nor does it bring back what has been closed. And a page that goes back closes itself:
 * the library would close whatever the member has opened over it meanwhile.
 */
export function returnToOpenRoutes<Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  /** Whether the page has to open on top, though the stack may hold it: what lies beneath another page stays there. */
  function opensAnew(
    state: StackNavigationState<ParamListBase>,
    { name, params, pop }: Asked,
    getId?: GetId,
  ) {
    const top = state.routes[state.index];
    const id = getId?.({ params });
    const isSame = id === getId?.(top ?? {}) || (id === undefined && !getId?.opensAnew);
    return (getId?.opensAnew || !pop) && !(top?.name === name && isSame);
  }
  return {
    getStateForAction(state, action, options) {
      if (isForgotten(action, state)) return null;
      const left = withoutCovered(state, action);
      if (left) return left;
      const isPush = action.type === 'PUSH';
      if (!isPush && action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
      const given = (action.payload ?? {}) as Asked;
      const { name = '' } = given;
      const getId = options.routeGetIdList[name] as GetId | undefined;
      const params = withSelected(given.params, getId);
      const payload = { ...given, params, pop: given.pop ?? !isPush };
      if (opensAnew(state, payload, getId)) {
        // By its identity the library would take the page out from beneath the others.
        const routeGetIdList = { ...options.routeGetIdList, [name]: undefined };
        const push = StackActions.push(name, params) as unknown as Action;
        return original.getStateForAction(state, push, { ...options, routeGetIdList });
      }
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  };
}

interface OpenRoutes {
  routes: readonly { name: string; params?: object; state?: object }[];
}

type Searched = (route: OpenRoutes['routes'][number]) => boolean;

/** A tab's own copy of a page does not count. */
const isOpenIn = ({ routes }: OpenRoutes, isPage: Searched): boolean =>
  routes.some(
    (route) =>
      isPage(route) ||
      (!!route.state && route.name !== 'BottomTabNavigator' && isOpenIn(route.state as OpenRoutes, isPage)),
  );

/**
 * For the root stack, which can show above the drawer and the wallet what those show too. A page that is already open in
 * there is gone back to, as a flow does at its end, but not by what comes from outside: that would end the flow. `isOfDrawer`
 * is asked each time: the table can grow after the navigator was made.
 */
export const returnIntoStacks =
  (isOfDrawer: (name: string) => boolean) =>
  <Action extends NavigationAction>(original: StackRouter<Action>): Partial<StackRouter<Action>> => {
    const { getStateForAction } = returnToOpenRoutes(original);
    return {
      getStateForAction(state, action, options) {
        const { name, params, pop = true } = (action.payload ?? {}) as Asked;
        const getId = name ? (options.routeGetIdList[name] as GetId | undefined) : undefined;
        const id = getId?.({ params: withSelected(params, getId) });
        const isPage: Searched = (route) =>
          route.name === name && (id === undefined || id === getId?.({ params: route.params }));
        const isBelow =
          action.type === 'NAVIGATE' &&
          pop &&
          !!name &&
          !getId?.opensAnew &&
          !state.routes.some((route) => route.name === name) &&
          isOpenIn(isOfDrawer(name) ? state : walletIn(state), isPage);
        // The stack in which it is open takes it then.
        return isBelow ? null : (getStateForAction?.(state, action, options) ?? null);
      },
    };
  };

/** Most of its pages stand in the root stack as well. */
const walletIn = ({ routes }: OpenRoutes): OpenRoutes => ({
  routes: routes.filter(({ name }) => name === 'Wallet'),
});

/** What a link can name is a page of its own too. Opened without a name it is the page that is there, as on the way back. */
function identityOf({ pageOf, fromLinks, opensAnew, selected }: Route): GetId {
  const own =
    typeof pageOf === 'function' ? (pageOf as (params: object) => string | null | undefined) : undefined;
  const names =
    pageOf || fromLinks === 'never'
      ? []
      : fromLinks.flatMap((entry) => (typeof entry === 'string' ? entry : Object.keys(entry)));
  const getId: GetId = ({ params }) => {
    if (own) return own(params ?? {}) ?? undefined;
    const given = (params ?? {}) as Record<string, unknown>;
    const values = names.map((name) => given[name] ?? null);
    return values.some((value) => value !== null) ? JSON.stringify(values) : undefined;
  };
  return Object.assign(getId, { opensAnew, selected });
}

type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];

/** The screens of a table, in its order, for use inside a stack's navigator. */
export function screensOf(Screen: StackScreen, routes: Route[]) {
  return routes.map((route) => {
    const { name, getComponent, options, opensFor } = route;
    return (
      <Screen
        key={name}
        name={name}
        getComponent={getComponent}
        options={
          options as
            | StackNavigationOptions
            | ((props: { route: RouteProp<ParamListBase> }) => StackNavigationOptions)
        }
        getId={identityOf(route) as never}
        layout={layouts[opensFor ?? 'everybody']}
      />
    );
  });
}
