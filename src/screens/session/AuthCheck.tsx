import { useEffect, useState } from 'react';
import { Loader } from '@/components/panels/Loader';
import { useAuth, useNavigation, useRoute } from '@/hooks';
import { resumeSession } from '@/hooks/session/resumeSession';

/** Most starts are decided sooner. A spinner would only flash by, and the first screen would wait for its code. */
const SPINNER_AFTER_MS = 500;

/** Where the app starts, and where it goes when it has to end a session. */
export function AuthCheck() {
  const isLogout = useRoute<'AuthCheck'>().params?.logout === true;
  const navigation = useNavigation();
  const { logoutUser } = useAuth();
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const patience = setTimeout(() => setIsSlow(true), SPINNER_AFTER_MS);
    return () => clearTimeout(patience);
  }, []);

  useEffect(() => {
    if (isLogout) {
      // Shows the walkthrough itself.
      void logoutUser();
      return;
    }
    void resumeSession().then((name) => {
      // An invitation may have opened its page meanwhile.
      if (name && navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name }] });
    });
  }, [isLogout, logoutUser, navigation]);

  return isSlow ? <Loader /> : null;
}
