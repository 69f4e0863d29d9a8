import * as ScreenOrientation from 'expo-screen-orientation';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform, StatusBar } from 'react-native';
import type { Screen } from './types';

export const screen: Screen = {
  hideStatusBar: () => StatusBar.setHidden(true),
  /** Both systems draw the app under a clear bar: the colour there is that of the page. */
  showStatusBar() {
    StatusBar.setHidden(false);
    StatusBar.setBarStyle('dark-content');
  },
  lockPortrait: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockLandscape: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE),
  async requestTracking() {
    if (Platform.OS === 'ios') await requestTrackingPermissionsAsync();
  },
};
