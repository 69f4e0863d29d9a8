/*
 * Answers each kind of credential with a fixed person and does not look at the token, so repeated
 * sign-ins of one kind meet the same `uid`. A scripted "fail" makes signing in or linking reject.
 */
import { record, takeScripted } from '../standIns/script';
import type { IdentityKind, IdentityProvider, IdentityUser } from './types';

const people: Record<IdentityKind, IdentityUser> = {
  apple: { uid: 'apple-avery', profile: { email: 'avery@example.com' } },
  facebook: {
    uid: 'firebase-frida',
    profile: { id: 'facebook-frida', email: 'frida@example.com', first_name: 'Frida', last_name: 'Feed' },
  },
  google: {
    uid: 'firebase-gino',
    profile: { email: 'gino@example.com', given_name: 'Gino', family_name: 'Search' },
  },
};

function failWhenTold() {
  if (takeScripted('identityProvider') === 'fail')
    throw new Error('The identity provider refused the credential.');
}

export const identityProvider: IdentityProvider = {
  async signIn({ kind }) {
    failWhenTold();
    return people[kind];
  },
  // As an async function it turns the throw into a rejection, as callers know it from a phone.
  link: async () => failWhenTold(),
  async signOut() {
    record('identityProvider', 'signOut');
  },
};
