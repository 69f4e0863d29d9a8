/*
 * Plays Apple's sign-in by asking for an outcome and answering with a fixed credential, a refusal
 * or a failure.
 */
import { standIns } from '../standIns';
import { askOutcome } from '../standIns/ask';
import type { AppleSignIn } from './types';

export const appleSignIn: AppleSignIn = {
  isAvailable: () => standIns.get('os') === 'ios',
  async signIn(scopes) {
    const outcome = await askOutcome(
      'appleSignIn',
      'Sign in with Apple',
      'Use the account of Avery Appleseed?',
    );
    if (outcome === 'cancel') {
      // Carries the code that Expo gives a cancelled sign-in, so callers can tell it from the
      // failure below, which has no code.
      throw Object.assign(new Error('The member cancelled.'), { code: 'ERR_REQUEST_CANCELED' });
    }
    if (outcome === 'fail') throw new Error('Sign in with Apple failed.');
    return {
      identityToken: 'sandbox-apple-avery',
      nonce: 'sandbox-nonce',
      authorizationCode: 'sandbox-apple-code',
      fullName: scopes.includes('fullName') ? { givenName: 'Avery', familyName: 'Appleseed' } : undefined,
    };
  },
};
