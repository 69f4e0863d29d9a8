/*
 * Plays Google Sign-In with a question and fixed tokens. A flag in memory links the calls: a
 * successful sign-in sets it, `signOut` clears it, and a reload forgets it.
 */
import { askOutcome } from '../standIns/ask';
import type { GoogleSignIn } from './types';

let signedIn = false;

export const googleSignIn: GoogleSignIn = {
  configure() {},
  isSignedIn: async () => signedIn,
  async signOut() {
    signedIn = false;
  },
  async signIn() {
    const outcome = await askOutcome(
      'googleSignIn',
      'Sign in with Google',
      'Use the account of Gino Search?',
    );
    // Cancelling carries the same code as on a phone, while a failure has none, so callers can
    // tell them apart.
    if (outcome === 'cancel') throw Object.assign(new Error('The member cancelled.'), { code: '-1' });
    if (outcome === 'fail') throw new Error('Google Sign-In failed.');
    signedIn = true;
    return { idToken: 'sandbox-google-gino', accessToken: 'sandbox-google-access', userId: 'google-gino' };
  },
};
