/*
 * Passes the app's wishes to React Native: addresses, settings pages, dialogs, and the events of
 * app state, links and back button. Each `on…` method returns a function that ends its
 * subscription, which the caller has to keep and call.
 */
import * as Application from 'expo-application';
import { Alert, AppState, BackHandler, Keyboard, Linking, Platform } from 'react-native';
import type { System } from './types';

/** Without a channel the page of the whole app. */
function androidNotificationSettings(channelId?: string) {
  const extras = [{ key: 'android.provider.extra.APP_PACKAGE', value: Application.applicationId ?? '' }];
  if (!channelId) return Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', extras);
  // The channel's page needs the package as well, so this adds to the list and does not replace
  // it.
  extras.push({ key: 'android.provider.extra.CHANNEL_ID', value: channelId });
  return Linking.sendIntent('android.settings.CHANNEL_NOTIFICATION_SETTINGS', extras);
}

export const system: System = {
  async openUrl(url) {
    await Linking.openURL(url);
  },
  canOpenUrl: (url) => Linking.canOpenURL(url),
  // Null when the app was started without an address.
  launchUrl: async () => (await Linking.getInitialURL()) ?? null,
  openSettings: () => Linking.openSettings(),
  async openNotificationSettings(channelId) {
    if (Platform.OS === 'android') await androidNotificationSettings(channelId);
    else await Linking.openURL('app-settings:notifications');
  },
  dialog(title, message, buttons, options) {
    Alert.alert(title ?? '', message, buttons, options);
  },
  isActive: () => AppState.currentState === 'active',
  onAppState(handler) {
    const subscription = AppState.addEventListener('change', (state) => {
      // React Native knows further states, such as `unknown`, which the handler's type does not
      // allow for.
      if (state === 'active' || state === 'background' || state === 'inactive') handler(state);
    });
    return () => subscription.remove();
  },
  onAddress(handler) {
    const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
    return () => subscription.remove();
  },
  onHardwareBack(handler) {
    // The handler's answer goes back to React Native: true takes the press, false passes it on to
    // the handler registered before it.
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  dismissKeyboard: () => Keyboard.dismiss(),
};
