export interface StoreRating {
  /** The in-app rating sheet where there is one, else the store's page when `openStoreOnFailure` is set. */
  rate(options: { openStoreOnFailure: boolean }): Promise<{ success: boolean; error?: string }>;
}
