import { askOutcome } from '../standIns/ask';
import type { FacebookLogin } from './types';

let token: string | null = null;

export const facebookLogin: FacebookLogin = {
  logOut() {
    token = null;
  },
  async logIn() {
    const outcome = await askOutcome(
      'facebookLogin',
      'Log in with Facebook',
      'Use the account of Frida Feed?',
    );
    if (outcome === 'fail') throw new Error('Facebook Login failed.');
    token = outcome === 'succeed' ? 'sandbox-facebook-frida' : null;
    return { isCancelled: token === null };
  },
  accessToken: async () => token,
};
