export interface AppleCredential {
  identityToken?: string;
  nonce: string;
  authorizationCode?: string;
  fullName?: { givenName?: string; familyName?: string };
}

export interface AppleSignIn {
  isAvailable(): boolean;
  /** Rejects with `code` "ERR_REQUEST_CANCELED" when the member cancels. */
  signIn(scopes: ('email' | 'fullName')[]): Promise<AppleCredential>;
}
