/** One limit on an amount, as the backend reports it. */
export interface LimitsAndStatsValue {
  category: string;
  type: string;
  limitType: string;
  order?: number | null;
  limitPaymentMethodType?: string | null;
  /** It tracks a budget, so its used and remaining amounts can be shown. */
  isLimitTypeWithStats?: boolean | null;
  /** Dollars. */
  limitAmount?: number | null;
  usedAmount?: number | null;
  /** For a minimum, the smallest amount allowed. Zero or less when a budget is spent. */
  remainingAmount?: number | null;
  /** It goes away once the member has passed the identity check. */
  isCIPLimit?: boolean | null;
}

export interface LimitsAndStatsType {
  category?: string | null;
  type?: string | null;
  order?: number | null;
  values?: LimitsAndStatsValue[] | null;
}

interface Category {
  category?: string | null;
  order?: number | null;
}

/** The last report by category, with the two categories that the phone adds itself. */
export interface LimitCategories {
  transaction?: (Category & { transaction?: LimitsAndStatsType | null }) | null;
  userSpend?:
    | (Category & { userSpend?: LimitsAndStatsType | null; userSpendAtMerchant?: LimitsAndStatsType | null })
    | null;
  tierSpend?: Category & { tierSpend: LimitsAndStatsType };
  offer?: Category & { offer: LimitsAndStatsType };
  tier1TotalSpent?: number | null;
}

export interface UserCashBalanceSettings {
  userCashBalanceSettingsId?: string | null;
  acceptedTermsAndConditions?: boolean | null;
  allowWithdraw?: boolean | null;
}
