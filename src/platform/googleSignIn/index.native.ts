/*
 * Signs in with Google's library, then fetches the tokens in a second call and joins them with the
 * user id from the first.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { keepRunningDuring } from '../updates/holds';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: (options) => GoogleSignin.configure(options),
  isSignedIn: async () => GoogleSignin.hasPreviousSignIn(),
  async signOut() {
    await GoogleSignin.signOut();
  },
  async signIn() {
    const answer = await keepRunningDuring(() => GoogleSignin.signIn());
    // The library resolves when the member cancels. Callers expect a rejection with code "-1", so
    // the answer is turned into one before the tokens are asked for.
    if (answer.type === 'cancelled') {
      throw Object.assign(new Error('The member cancelled.'), { code: '-1' });
    }
    const { idToken, accessToken } = await GoogleSignin.getTokens();
    return { idToken, accessToken, userId: answer.data.user.id };
  },
};
