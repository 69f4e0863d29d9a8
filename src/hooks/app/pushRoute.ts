import { StackActions } from '@react-navigation/native';
import type { RouteName } from '@/navigation/NavigationService';

interface Stack {
  dispatch(action: ReturnType<typeof StackActions.push>): void;
}

/** Opens a page on top even when one of its kind is open below: "back" then leads there. */
export const pushRoute = (navigation: Stack, name: RouteName, params?: object): void =>
  navigation.dispatch(StackActions.push(name, params));
