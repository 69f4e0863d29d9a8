import * as ScreenOrientation from 'expo-screen-orientation';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { createElement, Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { AppState, Platform, StatusBar, StyleSheet } from 'react-native';
import { Screen as NavigatorScreen, ScreenContainer } from 'react-native-screens';
import type { Screen } from './types';

let text: 'dark' | 'light' = 'dark';
const watchers = new Set<() => void>();

function watchText(watcher: () => void) {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
}

/** An iPhone asks the navigator's screens, and `StatusBar` only while there are none. None has a style but this one around them. */
function ScreenAround({ children }: { children: ReactNode }) {
  const statusBarStyle = useSyncExternalStore(watchText, () => text);
  return createElement(
    ScreenContainer,
    { style: styles.fill },
    createElement(
      NavigatorScreen,
      { activityState: 2, statusBarStyle, style: StyleSheet.absoluteFill },
      children,
    ),
  );
}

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
    StatusBar.setBarStyle(`${text}-content`);
  },
  setStatusBarText(shade) {
    text = shade;
    StatusBar.setBarStyle(`${text}-content`, true);
    for (const watcher of watchers) watcher();
  },
  Frame: Platform.OS === 'ios' ? ScreenAround : Fragment,
  lockPortrait: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockLandscape: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE),
  allowTurning: () => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.DEFAULT),
  async requestTracking() {
    if (Platform.OS !== 'ios') return;
    await untilActive();
    await requestTrackingPermissionsAsync();
  },
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
