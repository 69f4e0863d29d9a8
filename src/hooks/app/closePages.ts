import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import type { AppRoutes, RouteName } from '@/navigation/NavigationService';

interface Navigation {
  dispatch(action: (state: NavigationState) => ReturnType<typeof StackActions.pop>): void;
}

interface Resettable {
  dispatch(action: (state: NavigationState) => ReturnType<typeof CommonActions.reset>): void;
}

/** How many pages lie below those on top that are among these. */
const countBelow = ({ routes, index }: NavigationState, names: readonly RouteName[]) =>
  routes.slice(0, index + 1).findLastIndex(({ name }) => !(names as readonly string[]).includes(name)) + 1;

/**
 * Closes the pages on top that are among these, up to a number of them. Who waited for an answer closes the pages of
 * its own road with it, and nothing that the member has opened since.
 */
export function closePages(
  navigation: Navigation,
  names: readonly RouteName[],
  most = Number.POSITIVE_INFINITY,
): void {
  navigation.dispatch((state) =>
    StackActions.pop(Math.min(state.index + 1 - countBelow(state, names), most)),
  );
}

/**
 * Opens a page in place of those on top that are among these. What a payment has come to replaces the pages that made
 * it: whoever goes back from the result must not stand before a PIN pad that pays once more.
 */
export function replacePages<Name extends RouteName>(
  navigation: Resettable,
  names: readonly RouteName[],
  name: Name,
  params: AppRoutes[Name],
): void {
  navigation.dispatch((state) => {
    const routes = [...state.routes.slice(0, countBelow(state, names)), { name, params: params as object }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
