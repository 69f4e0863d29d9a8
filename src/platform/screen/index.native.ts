import * as ScreenOrientation from 'expo-screen-orientation';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform, StatusBar } from 'react-native';
import type { Screen } from './types';

let text: 'dark-content' | 'light-content' = 'dark-content';

export const screen: Screen = {
  hideStatusBar: () => StatusBar.setHidden(true),
  /** Both systems draw the app under a clear bar: the colour there is that of the page. */
  showStatusBar() {
    StatusBar.setHidden(false);
    StatusBar.setBarStyle(text);
  },
  setStatusBarText(shade) {
    text = `${shade}-content`;
    StatusBar.setBarStyle(text, true);
  },
  lockPortrait: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockLandscape: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE),
  async requestTracking() {
    if (Platform.OS === 'ios') await requestTrackingPermissionsAsync();
  },
};
