import * as Apple from 'expo-apple-authentication';
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import type { AppleSignIn } from './types';

const scopes = {
  email: Apple.AppleAuthenticationScope.EMAIL,
  fullName: Apple.AppleAuthenticationScope.FULL_NAME,
};

export const appleSignIn: AppleSignIn = {
  isAvailable: () => Platform.OS === 'ios',
  async signIn(requested) {
    // Apple signs the hash; whoever checks the token needs the text behind it.
    const nonce = randomUUID();
    const credential = await Apple.signInAsync({
      requestedScopes: requested.map((scope) => scopes[scope]),
      nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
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
