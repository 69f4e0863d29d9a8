/*
 * Signs a member in with Apple on iOS and turns Expo's credential into the app's own shape, with
 * undefined in place of null.
 */
import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { createNonce } from '../services/nonce';
import type { AppleSignIn } from './types';

const scopes = {
  email: Apple.AppleAuthenticationScope.EMAIL,
  fullName: Apple.AppleAuthenticationScope.FULL_NAME,
};

export const appleSignIn: AppleSignIn = {
  isAvailable: () => Platform.OS === 'ios',
  async signIn(requested) {
    const { nonce, hash } = await createNonce();
    // Apple gets only the hash and the caller the nonce itself, so that whoever checks the token
    // can hash the one and compare.
    const credential = await Apple.signInAsync({
      requestedScopes: requested.map((scope) => scopes[scope]),
      nonce: hash,
    });
    return {
      identityToken: credential.identityToken ?? undefined,
      nonce,
      authorizationCode: credential.authorizationCode ?? undefined,
      fullName: {
        givenName: credential.fullName?.givenName ?? undefined,
        familyName: credential.fullName?.familyName ?? undefined,
      },
    };
  },
};
