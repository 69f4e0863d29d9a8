export interface FacebookAnswer {
  token: string;
  /** iPhones only: whoever checks the token needs it. */
  nonce?: string;
}

export interface FacebookLogin {
  logOut(): void;
  /** Null when the member cancels. */
  logIn(permissions: string[]): Promise<FacebookAnswer | null>;
}
