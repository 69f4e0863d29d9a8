import { StackActions } from '@react-navigation/native';
import type { RouteName } from '@/navigation/NavigationService';

interface Stack {
  dispatch(action: ReturnType<typeof StackActions.push>): void;
  isFocused(): boolean;
}

/** Opens a page on top even when one of its kind is open below: "back" then leads there. A hasty second tap opens no second. */
export function pushRoute(navigation: Stack, name: RouteName, params?: object): void {
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}
