import { PaymentMethodSubType, PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { getRateReductionAndSettlementDelay } from '@/hooks/funding/dynamicRates';
import type { Decimal } from '@/store/records/amounts';
import type { DynamicRate } from '@/store/records/funding';
import { decimalText } from '@/utils/decimals';
import { addAmounts } from '@/utils/money';

/** A kind of funding source that can be added in the middle of a transaction. */
export interface NewSource {
  title: string;
  payment_method_type: PaymentMethodType;
  payment_method_sub_type?: PaymentMethodSubType;
}

export const cards: NewSource[] = [
  {
    title: 'Debit Card',
    payment_method_type: PaymentMethodType.BANK_CARD,
    payment_method_sub_type: PaymentMethodSubType.DEBIT,
  },
  {
    title: 'Credit Card',
    payment_method_type: PaymentMethodType.BANK_CARD,
    payment_method_sub_type: PaymentMethodSubType.CREDIT,
  },
];

export const newSources: NewSource[] = [
  { title: 'Bank Account', payment_method_type: PaymentMethodType.BANK_ACCOUNT },
  ...cards,
  { title: 'PayPal', payment_method_type: PaymentMethodType.PAYPAL },
];

/** How long the money of a kind takes, and what it earns or costs. Nothing of what a purchase does not earn. */
export function sourceTerms(
  source: NewSource,
  rows: readonly DynamicRate[],
  transactionType: TransactionType,
  maxPercentageRate?: Decimal | null,
): string[] {
  const row = getRateReductionAndSettlementDelay(source, rows);
  const days = row?.settlement_delay_days;
  const terms = days ? [`${days} business days`] : [];
  if (maxPercentageRate == null) return terms;
  const rate = addAmounts(Number(maxPercentageRate), -Number(row?.fee_percent ?? 0));
  if (rate > 0) terms.push(`Earn ${decimalText(rate)}%`);
  if (rate < 0 && transactionType === TransactionType.DEPOSIT) terms.push(`Fee ${decimalText(-rate)}%`);
  return terms;
}
