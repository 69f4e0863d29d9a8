import {
  type DrawerActionHelpers,
  DrawerActions,
  type RouteProp,
  type StackActionHelpers,
  useNavigation as useAnyNavigation,
  useRoute as useAnyRoute,
} from '@react-navigation/native';
import type { AppRoutes, RouteName } from '@/navigation/NavigationService';

export {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useIsFocused,
} from '@react-navigation/native';

/** For its type, which the library gives no name. */
const useOfAnyNavigator = () => useAnyNavigation();
type Navigation = ReturnType<typeof useOfAnyNavigator> &
  StackActionHelpers<AppRoutes> &
  Pick<DrawerActionHelpers<AppRoutes>, 'openDrawer'>;

/** Pages that lie over the drawer get none from the library. */
function withDrawer(navigation: Navigation): Navigation {
  navigation.openDrawer ??= () => navigation.dispatch(DrawerActions.openDrawer());
  return navigation;
}

/** Every page lies on a stack, so it can also push another and take pages off. */
export const useNavigation = () => withDrawer(useAnyNavigation<Navigation>());

/** The route that the screen was opened as: `useRoute<'AlphaFeatures'>().params`. */
export const useRoute = <Name extends RouteName>() => useAnyRoute<RouteProp<AppRoutes, Name>>();

/** For `navigate`: the page in front must not close because the history holds one like the other already, of another payment. */
export const aboveThisPage = { pop: false };
