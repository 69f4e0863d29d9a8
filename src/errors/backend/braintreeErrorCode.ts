/**
 * Backend codes starting with BT, grouped as `BackendErrorCode.Braintree`.
 */
export const BraintreeErrorCode = {
  ACCOUNT_NOT_LINKED: 'BT-0003',
  INVALID_PAYMENT_METHOD: 'BT-0004',
} as const;
