/**
 * Backend codes on cashback vouchers; CBV-0003 has no name here.
 */
export const CashbackVoucherErrorCode = {
  USED: 'CBV-0001',
  PENDING: 'CBV-0002',
  NOT_FOUND: 'CBV-0004',
} as const;
