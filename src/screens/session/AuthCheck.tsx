import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Loader } from '@/components/panels/Loader';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { logoutUser } from '@/hooks/session/logout';
import { resumeSession } from '@/hooks/session/resumeSession';
import { NavigationService } from '@/navigation/NavigationService';

/** Most starts are decided sooner. A spinner would only flash by, and the first screen would wait for its code. */
const SPINNER_AFTER_MS = 500;

/** Where the app starts, and where it goes when it has to end a session. */
export function AuthCheck() {
  const { key: ownKey, params } = useRoute<'AuthCheck'>();
  const isLogout = params?.logout === true;
  const navigation = useNavigation();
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
  }, [isLogout]);

  useEffect(() => {
    if (!next) return;
    function open(name: NonNullable<typeof next>) {
      const { routes = [] } = navigation.getState() ?? {};
      const place = routes.findIndex(({ key }) => key === ownKey);
      // An invitation has taken its place. A link's page lies over it, and closes onto the page that it leads to.
      if (place < 0) return;
      const above = routes.slice(place + 1) as PartialState<NavigationState>['routes'];
      navigation.dispatch(CommonActions.reset({ index: above.length, routes: [{ name }, ...above] }));
    }
    // In a browser the member's own pages may still be on their way.
    if (navigation.getState()?.routeNames.includes(next)) open(next);
    else void NavigationService.attached().then(() => open(next));
  }, [next, navigation, ownKey]);

  return isSlow ? <Loader /> : null;
}
