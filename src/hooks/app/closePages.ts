import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';
import type { AppRoutes, RouteName } from '@/navigation/NavigationService';

interface Navigation {
  dispatch(action: (state: NavigationState) => ReturnType<typeof StackActions.pop>): void;
}

interface Resettable {
  dispatch(action: (state: NavigationState) => ReturnType<typeof CommonActions.reset>): void;
}

/**
 * Closes the pages on top that are among these. Who waited for an answer closes the pages of
 * its own road with it, and nothing that the member has opened since.
 */
export function closePages(navigation: Navigation, names: readonly RouteName[]): void {
  navigation.dispatch(({ routes, index }) => {
    const below = routes
      .slice(0, index + 1)
      .findLastIndex(({ name }) => !(names as readonly string[]).includes(name));
    return StackActions.pop(index - below);
  });
}

const without = (names: readonly RouteName[], { routes }: NavigationState) =>
  routes.filter(({ name }) => !(names as readonly string[]).includes(name));

/** Takes these pages out of the history, wherever they lie. Everything else stays as it is. */
export function removePages(navigation: Resettable, names: readonly RouteName[]): void {
  navigation.dispatch((state) => {
    const routes = without(names, state);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/**
 * Opens a page on top, and takes these out of the history, wherever they lie. What a payment has come to replaces the pages
 * that made it: whoever goes back from the result must not stand before a PIN pad that pays once more.
 */
export function replacePages<Name extends RouteName>(
  navigation: Resettable,
  names: readonly RouteName[],
  name: Name,
  params: AppRoutes[Name],
): void {
  navigation.dispatch((state) => {
    const routes = [...without(names, state), { name, params: params as object }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
