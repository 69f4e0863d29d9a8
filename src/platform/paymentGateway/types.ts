/** What a pay sheet answers when the member has approved. */
export interface PayResult {
  /** Pays once. */
  nonce?: string;
  billingContact?: object;
}

export interface ApplePayRequest {
  merchantIdentifier: string;
  /** The last line is the total. */
  paymentSummaryItems: { label: string; amount: number }[];
}

export interface GooglePayRequest {
  googleMerchantId: string;
  currencyCode: 'USD';
  requireAddress: true;
  /** With two decimals. */
  totalPrice: string;
}

/**
 * The payment gateway's SDK: it pays with accounts and device wallets that the backend never sees. Each sheet answers null
 * when the member has closed it, and rejects when it broke.
 */
export interface PaymentGateway {
  /** A build may lack it. Nothing that needs it is offered then. */
  isAvailable(): boolean;
  /** Before anything else, with the client token that the backend gives for the member. */
  setup(clientToken: string): Promise<void>;
  /** The nonce that links the account which the member has signed in to. */
  payPal(): Promise<string | null>;
  venmo(): Promise<string | null>;
  /** What the gateway's fraud checks go by. iOS. */
  deviceData(options: { dataCollector: string; environment: 'production' }): Promise<string>;
  applePay(request: ApplePayRequest): Promise<PayResult | null>;
  googlePay(request: GooglePayRequest): Promise<PayResult | null>;
}
