export type AuthBrowserResult = { type: 'success'; url: string } | { type: 'cancel' | 'dismiss' };

/** A browser session that ends when the page returns to the app's own scheme. */
export interface AuthBrowser {
  isAvailable(): Promise<boolean>;
  open(url: string, returnUrl: string): Promise<AuthBrowserResult>;
  close(): void;
}
