import { useEffect } from 'react';
import { TrustStatus } from '@/constants/appEnums';
import { useAuth, useNavigation, useRoute } from '@/hooks';
import { isLogoutUnfinished } from '@/hooks/session/logout';
import { store } from '@/store/store';

function firstRoute() {
  const { accountSeats, user } = store.getState();
  if (!accountSeats.account.accountId) return 'Entry';
  return user.user.trustStatus === TrustStatus.FAIL ? 'FailedAccountScreen' : 'DrawerNav';
}

/** Where the app starts, and where it goes when it has to end a session. */
export function AuthCheck() {
  const isLogout = useRoute<'AuthCheck'>().params?.logout === true;
  const navigation = useNavigation();
  const { logoutUser } = useAuth();

  useEffect(() => {
    if (isLogout || isLogoutUnfinished()) {
      // Shows the walkthrough itself.
      void logoutUser();
      return;
    }
    navigation.reset({ index: 0, routes: [{ name: firstRoute() }] });
  }, [isLogout, logoutUser, navigation]);

  return null;
}
