import { type RouteProp, useRoute as useAnyRoute } from '@react-navigation/native';
import type { AppRoutes, RouteName } from '@/navigation/NavigationService';

export {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';

/** The route that the screen was opened as: `useRoute<'AlphaFeatures'>().params`. */
export const useRoute = <Name extends RouteName>() => useAnyRoute<RouteProp<AppRoutes, Name>>();
