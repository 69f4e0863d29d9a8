export interface BankLinkRequest {
  token: string;
  /** The token is one for an identity check, not for a bank. */
  isIdentityCheck?: boolean;
  onSuccess(result: { publicToken: string; linkSessionId: string }): void;
  /** The member closed the bank's pages, or they failed: then with the reason. */
  onExit(error?: { errorCode?: string }): void;
}

/** The bank-linking service's own pages. One opening for each link token. */
export interface BankLink {
  /** Settles once the pages are open. Rejects if they do not open; then neither callback is called. */
  open(request: BankLinkRequest): Promise<void>;
}
