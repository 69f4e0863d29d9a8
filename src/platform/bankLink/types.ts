export interface BankLinkRequest {
  token: string;
  onSuccess(result: { publicToken: string }): void;
  /** The member closed the bank's pages, or they failed. */
  onExit(): void;
}

/** The bank-linking service's own pages. One opening for each link token. */
export interface BankLink {
  open(request: BankLinkRequest): void;
}
