import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { RouteName } from '@/navigation/NavigationService';
import { ownPages } from './closePages';
import { useNavigation } from './navigationHooks';

/** `ownPages` for what is begun on this page, and may run while the member is elsewhere already. */
export function useOwnPages(names: readonly RouteName[]) {
  const navigation = useNavigation();
  const page = useContext(NavigationRouteContext)?.key;
  return () => ownPages(navigation, names, page);
}
