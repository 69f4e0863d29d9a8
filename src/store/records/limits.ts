import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_LIMITS_AND_STATS_WITH_USER_SPEND } from '@/hooks/limits/limitsAndStatsDocuments';

type Report = NonNullable<ResultOf<typeof GET_LIMITS_AND_STATS_WITH_USER_SPEND>['getLimitsAndStats']>;
type ReportedGroup = NonNullable<NonNullable<Report['transaction']>['transaction']>;
type ReportedLimit = ReportedGroup['values'][number];

/** One limit on an amount. Those that the phone adds itself leave out what does not concern them. */
export type LimitsAndStatsValue = Omit<ReportedLimit, 'usedAmount' | 'limitPaymentMethodType'> &
  Partial<Pick<ReportedLimit, 'usedAmount' | 'limitPaymentMethodType'>>;

export type LimitsAndStatsType = Omit<ReportedGroup, 'values'> & { values: LimitsAndStatsValue[] };

interface OwnCategory {
  category: string;
  order: number;
}

/** The last report by category, with the two categories that the phone adds itself. */
export interface LimitCategories extends Partial<Report> {
  tierSpend?: OwnCategory & { tierSpend: LimitsAndStatsType };
  offer?: OwnCategory & { offer: LimitsAndStatsType };
}

export interface UserCashBalanceSettings {
  userCashBalanceSettingsId?: string | null;
  acceptedTermsAndConditions?: boolean | null;
  allowWithdraw?: boolean | null;
}
