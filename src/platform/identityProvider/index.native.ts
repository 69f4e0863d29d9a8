/*
 * Signs in to Firebase with a credential from Apple, Facebook or Google, or links one to the user
 * who is already signed in. Both reject in a build without Firebase, whereas signing out does
 * nothing there.
 */
import {
  AppleAuthProvider,
  FacebookAuthProvider,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  getAuth,
  linkWithCredential,
  signInWithCredential,
  signOut,
} from '@react-native-firebase/auth';
import { hasFirebase } from '../services/firebase';
import type { IdentityCredential, IdentityProvider } from './types';

const providers = {
  apple: AppleAuthProvider,
  facebook: FacebookAuthProvider,
  google: GoogleAuthProvider,
};

function auth() {
  if (!hasFirebase()) throw new Error('This build has no identity provider.');
  return getAuth();
}

/**
 * `second` is passed on as it is, and its meaning depends on the provider: Google takes the access
 * token there, Apple the nonce.
 */
const credentialOf = ({ kind, token, second }: IdentityCredential) =>
  providers[kind].credential(token, second);

export const identityProvider: IdentityProvider = {
  async signIn(credential) {
    const result = await signInWithCredential(auth(), credentialOf(credential));
    return {
      uid: result.user.uid,
      photoURL: result.user.photoURL ?? undefined,
      profile: getAdditionalUserInfo(result)?.profile ?? {},
    };
  },
  async link(credential) {
    const user = auth().currentUser;
    if (!user) throw new Error('Nobody is signed in to the identity provider.');
    await linkWithCredential(user, credentialOf(credential));
  },
  async signOut() {
    // Firebase rejects a sign-out while nobody is signed in, so the current user is looked up
    // first.
    if (hasFirebase() && getAuth().currentUser) await signOut(getAuth());
  },
};
