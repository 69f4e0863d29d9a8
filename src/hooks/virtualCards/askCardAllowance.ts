import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { fetchQuery } from '../generic/fetchQuery';
import { bindingLimits } from '../limits/limitRules';
import { GET_LIMITS_AND_STATS_WITH_USER_SPEND } from '../limits/limitsAndStatsDocuments';

/**
 * Dollars that a new card for a merchant may have at most at this moment, for whoever asks outside an amount page. Undefined when
 * no answer came.
 */
export async function askCardAllowance(merchantId: string | null | undefined): Promise<number | undefined> {
  const input = {
    transactionType: TransactionType.VIRTUAL_CARD,
    paymentMethodType: PaymentMethodType.BANK_ACCOUNT,
    merchantId,
  };
  const answer = await fetchQuery(GET_LIMITS_AND_STATS_WITH_USER_SPEND, { input }, 'no-cache');
  const report = answer?.getLimitsAndStats;
  if (!report) return undefined;
  return Math.max(0, Number(bindingLimits(report).maxLimit?.remainingAmount ?? Number.POSITIVE_INFINITY));
}
