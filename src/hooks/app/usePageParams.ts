import type { AppRoutes, RouteName } from '@/navigation/NavigationService';
import { useNavigation, useRoute } from './navigationHooks';

/**
 * For a page that keeps what it shows among its parameters. `now` tells them as they are at that moment, and not as they
 * were last drawn: two answers that come at once would else undo each other. What a closed page is told is dropped.
 */
export function usePageParams<Name extends RouteName>() {
  type Params = Partial<NonNullable<AppRoutes[Name]>>;
  const navigation = useNavigation();
  const { key } = useRoute<Name>();
  const open = () => navigation.getState()?.routes.find((route) => route.key === key);
  return {
    now: (): Params => (open()?.params ?? {}) as Params,
    change: (params: Params) => {
      if (open()) navigation.setParams(params as never);
    },
  };
}
