import type {
  NavigationAction,
  ParamListBase,
  RouteProp,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import {
  CardStyleInterpolators,
  type createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { cardStyleInterpolatorVertical } from '@/utils/sharedHelpers';
import { doors } from './Door';
import type { Audience } from './doors';
import type { AppRoutes, RouteName } from './NavigationService';

/** These lead on from a page. A link that could set them would open any page of the app with any parameters. */
type LeadsOn = 'returnRoute' | 'nextRoute' | 'nextRouteParams' | 'successRoute';

type ParamNames<Params> = Params extends unknown ? Exclude<keyof Params, LeadsOn> : never;

type LinkParam<Name> = Name extends string ? Name | Record<Name, readonly string[]> : never;

/** One row of a route table. The component is asked for when the route first opens. */
interface RouteRow<Name extends RouteName> {
  name: Name;
  // biome-ignore lint/suspicious/noExplicitAny: a table holds screens with parameters of every shape
  getComponent: () => ComponentType<any>;
  options?: StackNavigationOptions | (() => StackNavigationOptions);
  /** Two routes of one name with different identities are different screens. */
  getId?: (props: { params: unknown }) => string | undefined;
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

/** For `getId`: each transaction has a detail page of its own. A shop's own history knows it by its purchase. */
export function ownTransaction({ params }: { params: unknown }): string | undefined {
  const { transaction } = (params ?? {}) as {
    transaction?: { transactionId?: string; purchaseId?: string | null };
  };
  return transaction?.transactionId ?? transaction?.purchaseId ?? undefined;
}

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

/**
 * A browser's history offers old screens, such as the walkthrough to a signed-in member, or a payment's pages after its
 * result. Phones forget what has been closed.
 */
export function isForgotten({ type, payload }: NavigationAction, current?: OpenPages): boolean {
  const offered = payload as Partial<OpenPages> | undefined;
  if (type !== 'RESET' || !offered?.key || !offered.routes) return false;
  const top = keyOnTop(offered as OpenPages);
  return offered.key !== current?.key || (!!top && !keysIn(current).includes(top));
}

/** Whether the forgotten page lay on the current one: then nobody asked for a step back. */
export const layOnTop = ({ payload }: NavigationAction, current?: OpenPages): boolean =>
  !!current && keysIn(payload as OpenPages).includes(keyOnTop(current));

/**
 * Makes `navigate` go back to a route that the stack already holds, whoever calls it. The library would open a
 * second copy unless the route is on top. Nor does it bring back what has been closed.
 */
export function returnToOpenRoutes<Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      if (isForgotten(action, state)) return null;
      const payload = action.payload as { pop?: boolean } | undefined;
      const asked =
        action.type === 'NAVIGATE'
          ? { ...action, payload: { ...payload, pop: payload?.pop ?? true } }
          : action;
      return original.getStateForAction(state, asked, options);
    },
  };
}

interface OpenRoutes {
  routes: readonly { name: string; state?: object }[];
}

/** A tab's own copy of a page does not count. */
const isOpenIn = ({ routes }: OpenRoutes, page: string): boolean =>
  routes.some(
    ({ name, state }) =>
      name === page || (!!state && name !== 'BottomTabNavigator' && isOpenIn(state as OpenRoutes, page)),
  );

/**
 * For the root stack, which can show the drawer's pages above the drawer. One that is already open in there is gone back
 * to, as a flow does at its end. `isOfDrawer` is asked each time: the table can grow after the navigator was made.
 */
export const returnIntoDrawer =
  (isOfDrawer: (name: string) => boolean) =>
  <Action extends NavigationAction>(original: StackRouter<Action>): Partial<StackRouter<Action>> => {
    const { getStateForAction } = returnToOpenRoutes(original);
    return {
      getStateForAction(state, action, options) {
        const { name } = (action.payload ?? {}) as { name?: string };
        const isBelow =
          action.type === 'NAVIGATE' &&
          !!name &&
          isOfDrawer(name) &&
          !state.routes.some((route) => route.name === name) &&
          isOpenIn(state, name);
        // The drawer takes it then.
        return isBelow ? null : (getStateForAction?.(state, action, options) ?? null);
      },
    };
  };

/** What a link can name is a page of its own. Opened without a name it is the page that is there, as on the way back. */
function identityFromLinks(fromLinks: Route['fromLinks']): Route['getId'] {
  if (fromLinks === 'never' || fromLinks.length === 0) return undefined;
  const names = fromLinks.flatMap((entry) => (typeof entry === 'string' ? entry : Object.keys(entry)));
  return ({ params }) => {
    const given = (params ?? {}) as Record<string, unknown>;
    const values = names.map((name) => given[name] ?? null);
    return values.some((value) => value !== null) ? JSON.stringify(values) : undefined;
  };
}

type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];

/** The screens of a table, in its order, for use inside a stack's navigator. */
export function screensOf(Screen: StackScreen, routes: Route[]) {
  return routes.map(({ name, getComponent, options, fromLinks, getId, opensFor }) => (
    <Screen
      key={name}
      name={name}
      getComponent={getComponent}
      options={
        options as
          | StackNavigationOptions
          | ((props: { route: RouteProp<ParamListBase> }) => StackNavigationOptions)
      }
      getId={(getId ?? identityFromLinks(fromLinks)) as never}
      layout={opensFor && doors[opensFor]}
    />
  ));
}
