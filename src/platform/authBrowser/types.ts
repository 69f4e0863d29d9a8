export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

/** A browser session that ends when the page returns to the app's own scheme. */
export interface AuthBrowser {
  isAvailable(): Promise<boolean>;
  open(url: string, returnUrl: string): Promise<AuthBrowserResult>;
  /** Does nothing on Android, where the page of a failed sign-in stays until the member leaves it. */
  close(): void;
}
