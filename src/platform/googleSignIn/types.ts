export interface GoogleSignIn {
  configure(options: { scopes: string[]; webClientId: string }): void;
  isSignedIn(): Promise<boolean>;
  signOut(): Promise<void>;
  /** Rejects with `code` "-1" when the member cancels. */
  signIn(): Promise<{ idToken: string; accessToken: string; userId: string }>;
}
