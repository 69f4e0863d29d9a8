import { PaymentMethodType } from '@/constants/appEnums';
import { expiryOf, getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { VOUCHER_CAP_AMOUNT } from '@/hooks/merchants/earnFigures';
import type { PaymentMethod } from '@/store/records/funding';
import { addAmounts, formatCurrency, percentOf } from '@/utils/money';

export interface EarnTerms {
  /** Dollars. */
  purchaseAmount: number;
  /** Per cent: of the offer, of what pays, and of a boost. */
  offerRate: number;
  feeRate: number;
  voucherRate: number;
  voucherApplied: boolean;
}

export interface EarnRow {
  label: string;
  value: string;
  /** The row of the offer's own rate, which a flash deal marks. */
  isOffer?: boolean;
  /** It wraps in place of the label. */
  isValueLong?: true;
}

/** Smaller boosts are in the total alone. */
const BOOST_SHOWN_ABOVE = 10;

/** Of what the cashback is made up. */
export function earnRows({
  purchaseAmount,
  offerRate,
  feeRate,
  voucherRate,
  voucherApplied,
}: EarnTerms): EarnRow[] {
  const boost = Math.min(percentOf(purchaseAmount, voucherRate), VOUCHER_CAP_AMOUNT);
  const offer = formatCurrency(percentOf(purchaseAmount, offerRate));
  const fee = formatCurrency(percentOf(purchaseAmount, feeRate));
  return [
    ...(voucherApplied && voucherRate > BOOST_SHOWN_ABOVE
      ? [{ label: 'Boost bonus', value: formatCurrency(boost) }]
      : []),
    { label: `${offerRate}% cashback`, value: offer, isOffer: true },
    ...(feeRate > 0 ? [{ label: `${feeRate}% funding source fee`, value: `- ${fee}` }] : []),
  ];
}

/** What pays, and until when a card can. */
export function fundingText(source: PaymentMethod | null | undefined): string {
  if (!source) return '';
  const title = getPaymentMethodShortTitle(source) ?? '';
  const { payment_method_type, expirationMonth, expirationYear } = source;
  if (payment_method_type !== PaymentMethodType.BANK_CARD || !expirationMonth || !expirationYear)
    return title;
  return `${title} • Exp. ${expiryOf(source)}`;
}

/** Who pays how much. The balance and a funding source can share a payment. */
export function chargeRows({
  purchaseAmount,
  fundingSource,
  chargeAmount = purchaseAmount,
}: Pick<EarnTerms, 'purchaseAmount'> & {
  fundingSource?: PaymentMethod | null;
  chargeAmount?: number;
}): EarnRow[] {
  const source = fundingText(fundingSource);
  const isShared = chargeAmount > 0 && chargeAmount < purchaseAmount;
  if (!isShared) return [{ label: 'Funding source', value: source, isValueLong: true }];
  return [
    {
      label: getPaymentMethodShortTitle(PaymentMethodType.VIDAZAVU) ?? '',
      value: formatCurrency(addAmounts(purchaseAmount, -chargeAmount)),
    },
    { label: source, value: formatCurrency(chargeAmount) },
  ];
}
