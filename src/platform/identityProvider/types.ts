export type IdentityKind = 'apple' | 'facebook' | 'google';

export interface IdentityCredential {
  kind: IdentityKind;
  token: string;
  /** Apple's or Facebook's nonce, or Google's access token. */
  second?: string;
}

export interface IdentityUser {
  uid: string;
  photoURL?: string;
  profile: Record<string, unknown>;
}

export interface IdentityProvider {
  signIn(credential: IdentityCredential): Promise<IdentityUser>;
  /** Links another credential to the user who is signed in. */
  link(credential: IdentityCredential): Promise<void>;
  /** Nothing happens when nobody is signed in. */
  signOut(): Promise<void>;
}
