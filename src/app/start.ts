import 'expo';
// Before anything is sent or fails: the app's fetch, and the log that the error tables write to.
import '@/api/rest';
import '@/api/logger';
import { AppRegistry, Platform, type RootTag } from 'react-native';
import { onMessageReceived } from '@/api/notifications';
import { NavigationService } from '@/navigation/NavigationService';
import { attribution } from '@/platform/attribution';
import { deviceInfo } from '@/platform/deviceInfo';
import { lastResort } from '@/platform/lastResort';
import { pushMessaging } from '@/platform/pushMessaging';
import { sessionReplay } from '@/platform/sessionReplay';
import { startPicture } from '@/platform/startPicture';
import { updates } from '@/platform/updates';
import { loadFonts } from '@/theme/loadFonts';
import { App } from './App';
import { appName } from './appName';
import { measureTogether } from './measureTogether';
import { attempt } from './mountSteps';
import { dropSecondTaps } from './secondTaps';

// Names the file and line of a slip, also when no page can be drawn any more. On phones React Native's own window does.
if (__DEV__ && Platform.OS === 'web') {
  require('@expo/log-box/lib').setupLogBox();
  // By itself the window would stay when a slip is merely taken back, since nothing new has to be drawn then.
  const { clearAllLogs } = require('@expo/log-box/LogBox').default;
  require('expo/build/devLoadingViewEmitter').addListener('devLoadingView:showMessage', clearAllLogs);
}

startPicture.keep();
attribution.prepare();

// The phone may start the app for a message alone, so this stands before anything is drawn.
if (deviceInfo.os === 'ios') pushMessaging.setBackgroundHandler(onMessageReceived);

// A wrapper made anew for each drawing would start the app over.
const UpdatedApp = updates.wrap(App, { minimumBackgroundSeconds: 20 });

/**
 * Asked for when there is something to draw. Texts and icons wait for their fonts, which are on their way by then.
 * The kit's gallery opens at /gallery in development builds; a release build does not hold it.
 */
function root() {
  void attempt('loadFonts', loadFonts);
  if (__DEV__ && Platform.OS === 'web' && window.location.pathname === '/gallery') {
    return require('@/screens/gallery/Gallery').Gallery;
  }
  return UpdatedApp;
}

AppRegistry.registerComponent(appName.name, root);

// An app that does not even start has to end: only then does the phone go back to the version before a broken update.
let hasStarted = false;
void NavigationService.attached().then(() => {
  hasStarted = true;
});
// First, since it starts the crash reporter: that counts every error as a crash which its own handler hears of.
lastResort.onNativeCrash((text) => sessionReplay.log('error', text, true));
lastResort.onUncaughtError((error, fatal) => {
  sessionReplay.log('error', (error instanceof Error && error.stack) || String(error), fatal);
  return hasStarted;
});

if (Platform.OS === 'web') {
  dropSecondTaps();
  measureTogether();
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(appName.name, { rootTag, initialProps: {} });
}
