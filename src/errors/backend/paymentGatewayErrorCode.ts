/**
 * Tells a processor that does not respond from a declined payment.
 */
export const PaymentGatewayErrorCode = {
  PROCESSOR_NOT_RESPONDING: 'PG-0001',
  PAYMENT_DECLINED: 'PG-0002',
} as const;
