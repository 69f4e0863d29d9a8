import * as WebBrowser from 'expo-web-browser';
import type { AuthBrowser } from './types';

export const authBrowser: AuthBrowser = {
  isAvailable: async () => true,
  async open(url, returnUrl) {
    const result = await WebBrowser.openAuthSessionAsync(url, returnUrl, {
      presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
      dismissButtonStyle: 'cancel',
      showTitle: true,
      enableDefaultShareMenuItem: true,
      readerMode: false,
      enableBarCollapsing: false,
    });
    if ('url' in result) return { type: 'success', url: result.url };
    return { type: result.type === WebBrowser.WebBrowserResultType.CANCEL ? 'cancel' : 'dismiss' };
  },
  close: () => WebBrowser.dismissAuthSession(),
};
