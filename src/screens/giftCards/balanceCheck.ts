interface BalanceCheckFields {
  balanceCheckSteps?: string | null;
  balanceCheckPhoneNumber?: string | null;
  balanceCheckUrl?: string | null;
}

/** Whether the merchant says how to learn what is left on its cards. */
export const hasBalanceCheck = (merchant?: BalanceCheckFields | null): boolean =>
  !!(merchant?.balanceCheckSteps || merchant?.balanceCheckPhoneNumber || merchant?.balanceCheckUrl);
