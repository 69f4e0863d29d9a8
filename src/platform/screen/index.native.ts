import * as ScreenOrientation from 'expo-screen-orientation';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState, Platform, StatusBar } from 'react-native';
import type { Screen } from './types';

let text: 'dark-content' | 'light-content' = 'dark-content';

/** Until then iOS answers for the member, and never asks again. */
const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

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
    if (Platform.OS !== 'ios') return;
    await untilActive();
    await requestTrackingPermissionsAsync();
  },
};
