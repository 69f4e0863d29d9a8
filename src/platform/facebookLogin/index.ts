/*
 * Plays the login with a question: success gives a fixed token and nonce, failure throws, and any
 * other outcome counts as cancelled and gives null.
 */
import { askOutcome } from '../standIns/ask';
import type { FacebookLogin } from './types';

export const facebookLogin: FacebookLogin = {
  logOut() {},
  async logIn() {
    const outcome = await askOutcome(
      'facebookLogin',
      'Log in with Facebook',
      'Use the account of Frida Feed?',
    );
    if (outcome === 'fail') throw new Error('Facebook Login failed.');
    return outcome === 'succeed' ? { token: 'sandbox-facebook-frida', nonce: 'sandbox-nonce' } : null;
  },
};
