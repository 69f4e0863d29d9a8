import type { ParamListBase } from '@react-navigation/native';

declare global {
  namespace ReactNavigation {
    // Routes are data, registered by name; a screen checks the parameters it is opened with.
    interface RootParamList extends ParamListBase {}
  }
}

export {
  type NavigationProp,
  type RouteProp,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
