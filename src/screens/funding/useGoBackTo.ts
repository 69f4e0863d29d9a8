import { DrawerActions } from '@react-navigation/native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { NavigationService } from '@/navigation/NavigationService';

/** "DrawerNav" opens the menu; "RESET" starts anew at the home page. Every other route is a page. */
export interface FundingReturnRoute {
  route: ReturnRoute['route'] | 'RESET';
  params?: object;
}

/**
 * Leaves a page of the member's funding sources by one step. Where the flow began right below, that page is told so, as by a
 * flow that has come to its end.
 */
export function useGoBackTo(returnRoute?: FundingReturnRoute): () => void {
  const navigation = useNavigation();
  return () => {
    switch (returnRoute?.route) {
      case undefined:
        return navigation.goBack();
      case 'DrawerNav':
        navigation.dispatch(DrawerActions.openDrawer());
        return navigation.goBack();
      case 'RESET':
        return void NavigationService.reset('DrawerNav');
      default: {
        const { routes = [], index = 0 } = navigation.getState() ?? {};
        if (routes[index - 1]?.name !== returnRoute?.route) return navigation.goBack();
        return navigation.navigate(returnRoute?.route as 'DrawerNav', returnRoute?.params);
      }
    }
  };
}
