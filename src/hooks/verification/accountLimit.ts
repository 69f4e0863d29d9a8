/** Dollars that an account may spend, by what is known of the member and the payment method. */
export const ACCOUNT_LIMIT = {
  notVerified: ['notVerified', 10_000],
  authChargeVerified: ['authChargeVerified', 10_000],
  governmentIdVerified: ['governmentIdVerified', 10_000],
  allMethodsVerified: ['allMethodsVerified', Number.POSITIVE_INFINITY],
  pendingVerification: ['pendingVerification', 10_000],
  paymentMethodLimited: ['paymentMethodLimited', 500],
} as const;

export type AccountLimit = (typeof ACCOUNT_LIMIT)[keyof typeof ACCOUNT_LIMIT];

export const DAILY_LIMIT = 10_000;
