/**
 * The backend's code for a payment it counts as a duplicate.
 */
export const PaymentErrorCode = {
  DUPLICATE_TRANSACTION: 'P-0002',
} as const;
