export interface FacebookLogin {
  logOut(): void;
  logIn(permissions: string[]): Promise<{ isCancelled: boolean }>;
  accessToken(): Promise<string | null>;
}
