import type { RouteName } from '@/navigation/NavigationService';
import { useNavigation } from '../app/navigationHooks';

/** Pages of the Maximize tab open there, whichever navigator the page with the button stands in. */
export function useOpenInMaximize() {
  const { navigate } = useNavigation();
  return (screen: RouteName, params?: object) => navigate('TabMaximize', { screen, params, initial: false });
}
