/** The payment gateway's SDK: it pays with accounts and device wallets that the backend never sees. */
export interface PaymentGateway {
  /** Before anything else, with the client token that the backend gives for the member. */
  setup(clientToken: string): Promise<void>;
}
