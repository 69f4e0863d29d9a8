/*
 * Logs a member in through the Facebook SDK, which is set up on first use and only in a build that
 * has the service. Each login gets a fresh nonce. The answer is either an authentication token
 * with that nonce or an access token without one.
 */
import { Platform } from 'react-native';
import { AccessToken, AuthenticationToken, LoginManager, Settings } from 'react-native-fbsdk-next';
import { createNonce } from '../services/nonce';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import { keepRunningDuring } from '../updates/holds';
import type { FacebookLogin } from './types';

let started = false;

function start(): boolean {
  const { facebookAppId, facebookClientToken } = serviceSettings;
  if (!isOn('Facebook Login', facebookAppId, 'EXPO_PUBLIC_FACEBOOK_APP_ID')) return false;
  // Runs once however often the member logs in or out. The app id and the client token have to be
  // set before the SDK is initialised.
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
    // Facebook receives the hash, while the nonce itself stays here until it is returned beside
    // the token.
    const { nonce, hash } = await createNonce();
    // An iPhone whose owner refused tracking gives no access token, so none is asked for there.
    const open = () => LoginManager.logInWithPermissions(permissions, 'limited', hash);
    const { isCancelled } = await keepRunningDuring(open);
    if (isCancelled) return null;
    // Android has no such token and gives null, so the code goes on to the access token.
    const identity = await AuthenticationToken.getAuthenticationTokenIOS();
    if (identity) return { token: identity.authenticationToken, nonce };
    const access = await AccessToken.getCurrentAccessToken();
    if (!access) throw new Error('Facebook gave no token.');
    return { token: access.accessToken };
  },
};
