import { useEffect } from 'react';
import { useAuth, useNavigation, useRoute } from '@/hooks';
import { setNavigationReady } from '@/store/actions';
import { store } from '@/store/store';

/** Where the app starts, and where it goes when it has to end a session: to the tabs, or to the walkthrough. */
export function AuthCheck() {
  const params = useRoute().params as { logout?: boolean } | null | undefined;
  const isLogout = params?.logout === true;
  const navigation = useNavigation();
  const { logoutUser } = useAuth();

  useEffect(() => {
    if (isLogout) {
      // Shows the walkthrough itself.
      void logoutUser();
    } else if (store.getState().accountSeats.account.accountId) {
      navigation.reset({ index: 0, routes: [{ name: 'DrawerNav' }] });
      store.dispatch(setNavigationReady());
    } else {
      navigation.reset({ index: 0, routes: [{ name: 'Entry' }] });
    }
  }, [isLogout, logoutUser, navigation]);

  return null;
}
