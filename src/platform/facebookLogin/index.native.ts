import { Platform } from 'react-native';
import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import type { FacebookLogin } from './types';

let started = false;

function start(): boolean {
  const { facebookAppId, facebookClientToken } = serviceSettings;
  if (!isOn('Facebook Login', facebookAppId, 'EXPO_PUBLIC_FACEBOOK_APP_ID')) return false;
  if (!started) {
    started = true;
    Settings.setAppID(facebookAppId);
    Settings.setClientToken(facebookClientToken);
    Settings.initializeSDK();
  }
  return true;
}

export const facebookLogin: FacebookLogin = {
  logOut() {
    if (start()) LoginManager.logOut();
  },
  async logIn(permissions) {
    if (!start()) throw new Error('This build has no Facebook Login.');
    if (Platform.OS === 'android') LoginManager.setLoginBehavior('native_only');
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
    return { isCancelled };
  },
  accessToken: async () => (await AccessToken.getCurrentAccessToken())?.accessToken ?? null,
};
