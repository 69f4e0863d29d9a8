import { useEffect, useState } from 'react';
import { Loader } from '@/components/panels/Loader';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { resumeSession } from '@/hooks/session/resumeSession';
import { useAuth } from '@/hooks/session/useAuth';
import { NavigationService } from '@/navigation/NavigationService';

/** Most starts are decided sooner. A spinner would only flash by, and the first screen would wait for its code. */
const SPINNER_AFTER_MS = 500;

/** Where the app starts, and where it goes when it has to end a session. */
export function AuthCheck() {
  const isLogout = useRoute<'AuthCheck'>().params?.logout === true;
  const navigation = useNavigation();
  const { logoutUser } = useAuth();
  const [next, setNext] = useState<Awaited<ReturnType<typeof resumeSession>>>();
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
    void resumeSession().then(setNext);
  }, [isLogout, logoutUser]);

  useEffect(() => {
    if (!next) return;
    function open(name: NonNullable<typeof next>) {
      // An invitation may have opened its page meanwhile.
      if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name }] });
    }
    // In a browser the member's own pages may still be on their way.
    if (navigation.getState()?.routeNames.includes(next)) open(next);
    else void NavigationService.attached().then(() => open(next));
  }, [next, navigation]);

  return isSlow ? <Loader /> : null;
}
