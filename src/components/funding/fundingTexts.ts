import type { TransactionType } from '@/constants/appEnums';
import { isSourceType, sourceKinds } from '@/hooks/funding/fundingSourceKinds';
import { isRefusedForDeposit } from '@/hooks/funding/obstacles';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import { decimalText } from '@/utils/decimals';
import { addAmounts, formatCurrency } from '@/utils/money';

const percent = (rate: number) => `${decimalText(Math.abs(rate))}%`;

/** What a source of a list earns, or what it costs. */
export function rowBadge(displayRate?: Decimal | null): string | undefined {
  const rate = Number(displayRate ?? 0);
  if (!rate) return undefined;
  return rate > 0 ? `EARN ${percent(rate)}` : `FEE ${percent(rate)}`;
}

export interface SelectorRates {
  /** Per cent: the merchant's best rate, less what the source costs. */
  calculatedRate: number;
  maxPercentageRate?: number;
  hasFundingSource: boolean;
  /** Dollars earned by this transaction, or paid as a fee when below 0. No number before an amount is typed. */
  extraAmount?: number;
  isVirtualCard?: boolean;
  /** Per cent. */
  cashbackVoucherRewardValue?: number | null;
}

/** The badge of the source in use: money once there is an amount, else the rate. */
export function selectorBadge({
  calculatedRate,
  maxPercentageRate = 0,
  hasFundingSource,
  extraAmount,
  isVirtualCard = false,
  cashbackVoucherRewardValue,
}: SelectorRates): string | undefined {
  if (calculatedRate === 0) return undefined;
  if (hasFundingSource && extraAmount && !isVirtualCard) {
    const amount = formatCurrency(Math.abs(extraAmount));
    return extraAmount > 0 ? `EARN ${amount}` : `${amount} FEE`;
  }
  if (cashbackVoucherRewardValue) {
    const fee = addAmounts(maxPercentageRate, -calculatedRate);
    return `UP TO ${decimalText(addAmounts(cashbackVoucherRewardValue, -fee))}%`;
  }
  if (!hasFundingSource) return undefined;
  return calculatedRate > 0 ? `EARN ${percent(calculatedRate)}` : `${percent(calculatedRate)} FEE`;
}

/** The kind of a source. A bank account says nothing while its login works. */
export function sourceKind(method: PaymentMethod, transactionType?: TransactionType): string | undefined {
  if (isRefusedForDeposit(method, transactionType)) return 'American Express is not available for deposits';
  const type = method.payment_method_type;
  return isSourceType(type) ? sourceKinds[type].remark?.(method) : undefined;
}
