import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';
import { keepRunningDuring } from '../updates/holds';
import type { AuthBrowser } from './types';

export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  async open(url, returnUrl) {
    const options: WebBrowser.AuthSessionOpenOptions = {
      presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
      dismissButtonStyle: 'cancel',
      showTitle: true,
      enableDefaultShareMenuItem: true,
      readerMode: false,
      enableBarCollapsing: false,
    };
    const result = await keepRunningDuring(() => WebBrowser.openAuthSessionAsync(url, returnUrl, options));
    // A closed page may bring an address as well: an empty one.
    if (result.type === 'success') {
      return { type: 'success', url: result.url, isFromPage: Platform.OS === 'ios' };
    }
    return { type: result.type === WebBrowser.WebBrowserResultType.CANCEL ? 'cancel' : 'dismiss' };
  },
  close() {
    // Android's pages close by themselves, and its library throws when it is asked to.
    if (Platform.OS === 'ios') WebBrowser.dismissAuthSession();
  },
};
