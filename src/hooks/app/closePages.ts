import { type NavigationState, StackActions } from '@react-navigation/native';
import type { RouteName } from '@/navigation/NavigationService';

interface Navigation {
  dispatch(action: (state: NavigationState) => ReturnType<typeof StackActions.pop>): void;
}

/**
 * Closes the pages on top that are among these, up to a number of them. Who waited for an answer closes the pages of
 * its own road with it, and nothing that the member has opened since.
 */
export function closePages(
  navigation: Navigation,
  names: readonly RouteName[],
  most = Number.POSITIVE_INFINITY,
): void {
  navigation.dispatch(({ routes, index }) => {
    const below = routes
      .slice(0, index + 1)
      .findLastIndex(({ name }) => !(names as readonly string[]).includes(name));
    return StackActions.pop(Math.min(index - below, most));
  });
}
