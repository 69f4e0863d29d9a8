import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';

/** Opens the referral network at one of its tabs, showing one of its statistics. */
export function useNetworkNavigation() {
  const navigation = useNavigation();

  return function navigateToNetwork(
    route: 'Network' | 'MyNetwork',
    activeTab?: string,
    stateView?: string,
  ): void {
    if (activeTab) store.dispatch({ type: 'SET_NETWORK_ACTIVE_TAB', activeTab });
    if (stateView) {
      const type = activeTab === 'invites' ? 'SET_NETWORK_INVITES_STATE_VIEW' : 'SET_NETWORK_FULL_STATE_VIEW';
      store.dispatch({ type, invitesStateView: stateView });
    }
    navigation.navigate(route);
  };
}
