import {
  createNavigationContainerRef,
  type LinkingOptions,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { onScreenVisited } from '@/api/inAppMessaging';
import { logError, logInfo } from '@/api/logger';
import { useOnAppReturn } from '@/hooks/app/useOnAppReturn';
import { isSignedIn } from '@/hooks/session/logout';
import { appAnalytics } from '@/platform/appAnalytics';
import { monitoring } from '@/platform/monitoring';
import { sessionReplay } from '@/platform/sessionReplay';
import { startPicture } from '@/platform/startPicture';
import { system } from '@/platform/system';
import { updates } from '@/platform/updates';
import { hasRestarted } from '@/platform/updates/restarted';
import { setHideBottomNavbar } from '@/store/slices/navigation';
import { useDispatch } from '@/store/useDispatch';
import { within } from '@/utils/within';
import { useMainRoutes } from './loadRoutes';
import MainStack from './MainStackNavigator';
import { NavigationService } from './NavigationService';
import { isForgotten, layOnTop } from './routes';

const LAUNCH_LINK_PATIENCE_MS = 5000;

/** The phone goes on naming the link that started the app, or the last one, also after "Try again". */
const followed = new Set<string>();

async function launchLink(): Promise<string | null> {
  const url = await within(LAUNCH_LINK_PATIENCE_MS, system.launchUrl()).catch(() => null);
  if (!url || followed.has(url)) return null;
  followed.add(url);
  // An update has restarted the app: the member has been there.
  return (await hasRestarted()) ? null : url;
}

const linking: LinkingOptions<ParamListBase> = {
  // By itself the navigation waits for a moment only, which a busy phone's start outlasts.
  getInitialURL: launchLink,
  subscribe: (follow) =>
    system.onAddress((url) => {
      // It has brought the member back, which is when an update restarts the app. Where it leads to would be lost.
      updates.keepRunning()();
      followed.add(url);
      follow(url);
    }),
  prefixes: ['zizavuvu://'],
  // A start through a link decides who is signed in as any other does.
  config: { initialRouteName: 'AuthCheck', screens: { P2PTransactionDetails: 'p2p_transaction' } },
  // These are a member's own. A visitor could only be told that there is nothing to see.
  filter: isSignedIn,
  // In the browser the back button works, and no parameter of a screen ever stands in the address.
  getPathFromState: () => '/',
};

const withoutVisit = ['HomePageLoadingAnimation'];
const keepsTabBarFlag = 'VirtualCardTransaction';

const container = createNavigationContainerRef<ParamListBase>();

/** Begins with the named route, or else with the page that finds out who is signed in. */
export default function RootNavigator({ firstRoute }: { firstRoute?: string }) {
  const dispatch = useDispatch();
  const previousScreen = useRef<string>(undefined);

  const { routes, areAll } = useMainRoutes();

  /** From here on the rest of the app may move between screens: every name must be known by then. */
  const openService = () => {
    if (areAll && container.isReady()) NavigationService.setTopLevelNavigator(container.current);
  };
  useEffect(openService, [areAll]);

  // Android's back button on the first page leaves the app, and monitoring follows no page from then on.
  useOnAppReturn(() => {
    if (container.isReady()) monitoring.trackNavigation(container);
  });

  const reportScreen = (name: string) => {
    sessionReplay.startPage(name);
    if (name !== keepsTabBarFlag) dispatch(setHideBottomNavbar(false));
    logInfo(`Screen View ${name}`);
    appAnalytics
      .logScreenView({ screen_name: name })
      .catch((error) => logError(error, { fileName: 'RootNavigator', functionName: 'reportScreen' }));
    if (!withoutVisit.includes(name)) onScreenVisited(name);
  };

  return (
    <NavigationContainer
      ref={(handle) => {
        container.current = handle;
        // It drops what it is told before it is ready.
        if (!handle) NavigationService.setTopLevelNavigator(null);
      }}
      linking={linking}
      // Names that only a nested navigator knows are found there too.
      navigationInChildEnabled
      onReady={() => {
        openService();
        const name = container.getCurrentRoute()?.name;
        // That page is empty while it asks who is signed in.
        if (name !== 'AuthCheck') startPicture.hide();
        if (name && name !== 'AuthCheck') reportScreen(name);
        previousScreen.current = name;
        monitoring.trackNavigation(container);
      }}
      onStateChange={() => {
        const name = container.getCurrentRoute()?.name;
        if (previousScreen.current === 'AuthCheck') startPicture.hide();
        if (name && name !== previousScreen.current) reportScreen(name);
        previousScreen.current = name;
      }}
      onUnhandledAction={(action) => {
        const current = container.getRootState();
        if (isForgotten(action, current)) {
          // What the member wants of the browser's back button is one step back.
          if (!layOnTop(action, current) && container.canGoBack()) container.goBack();
          return;
        }
        const name = (action.payload as { name?: string } | undefined)?.name;
        logInfo(`No screen took the action ${action.type} ${name ?? ''}`);
      }}
    >
      <MainStack routes={routes} firstRoute={firstRoute} />
    </NavigationContainer>
  );
}
