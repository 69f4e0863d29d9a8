import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { TransactionType } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import type { DynamicRate } from '@/store/records/funding';
import { store } from '@/store/store';
import { askedTogether } from '../generic/askedTogether';

/** What a source costs, and how long its money takes, for one kind of transaction. A failure keeps what is held. */
export const getDynamicRates = askedTogether(
  async (transactionType: TransactionType = TransactionType.GIFT_CARD) => {
    try {
      const path = `/payment-management/dynamic-rates/${transactionType}`;
      const feePercentages = (await memberRequest<DynamicRate[]>(path)) ?? [];
      if (!Array.isArray(feePercentages)) throw new ClientError('The payment rates are no list');
      store.dispatch({ type: 'SET_FEE_PERCENTAGES', transactionType, feePercentages });
    } catch (error) {
      parseError(error, {
        loggerDetails: {
          fileName: 'usePaymentMethods',
          functionName: 'getDynamicRates',
          loggerMsg: 'Error getting payment rates.',
        },
      });
    }
  },
);

interface Source {
  payment_method_type?: string | null;
  payment_method_sub_type?: string | null;
}

/** The row of a source: that of its sub-kind, else the first of its kind. */
export function getRateReductionAndSettlementDelay(
  source: Source,
  rows: readonly DynamicRate[],
): DynamicRate | undefined {
  const ofKind = rows.filter((row) => row.payment_method_type === source.payment_method_type);
  const subType = source.payment_method_sub_type ?? 'UNKNOWN';
  return ofKind.find((row) => row.payment_method_sub_type === subType) ?? ofKind[0];
}
