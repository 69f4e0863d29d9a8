/**
 * Backend codes about merchants, grouped as `BackendErrorCode.Merchant`.
 */
export const MerchantErrorCode = {
  MAINTENANCE: 'M-0001',
  DAILY_SPEND_LIMIT_EXCEEDED: 'M-0002',
} as const;
