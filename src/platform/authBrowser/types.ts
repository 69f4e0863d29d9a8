export type AuthBrowserResult =
  /** On Android any page or app can send such an address meanwhile, so it need not be `isFromPage`. */
  { type: 'success'; url: string; isFromPage: boolean } | { type: 'cancel' | 'dismiss' };

/** A browser session that ends when the page returns to the app's own scheme. */
export interface AuthBrowser {
  isAvailable(): Promise<boolean>;
  open(url: string, returnUrl: string): Promise<AuthBrowserResult>;
  /** Does nothing on Android, where the page of a failed sign-in stays until the member leaves it. */
  close(): void;
}
