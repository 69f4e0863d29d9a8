import { PaymentMethodType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { deviceInfo } from '@/platform/deviceInfo';
import type { DynamicRate } from '@/store/records/funding';
import { checkVisaPrepaidByOfferStoreId } from '@/utils/giftCardLabels';
import { addAmounts, percentOf } from '@/utils/money';
import { getMethodByPaymentMethodType } from '../funding/fundingSourceKinds';

/** The most that a boost adds to one purchase, in dollars. */
export const VOUCHER_CAP_AMOUNT = 2.5;

/** What an offer says, however its record spells it. Rates are per cent. */
export interface EarnTerms {
  regularRate: number;
  /** Earned before fees and boosts. */
  baseRate: number;
  /** Earned with a boost. */
  boostRate: number;
  /** The value that `boostRewardValue` tells. */
  boostRewardValue: number;
  /** A special rate that screens announce. */
  isSpecial: boolean;
  /** The boost beats the offer's own rates. */
  isVoucher: boolean;
  isMaintenance: boolean;
  storeId?: string | null;
  /** Null or an empty list allows everything; without a list nothing is allowed. */
  allowedMethods?: readonly string[] | null;
}

/** Who pays, and with what. */
export interface EarnContext {
  fees?: readonly DynamicRate[] | null;
  fundingSource?: PayingSource | null;
  blockedPaymentTypes: readonly string[];
  /** The member lets boosts count. */
  cbvEnabled: boolean;
  /** The member has a boost to use. */
  hasVoucher: boolean;
  /** Tells the boost rate whatever the member has. */
  forceShowVoucherRate: boolean;
}

export interface PayingSource {
  payment_method_type?: string;
  payment_method_sub_type?: string | null;
}

export type EarnData = ReturnType<typeof earnFigures>;

/** What a boost adds to this member's purchase, in per cent. */
export const usableBoostRate = ({
  isVoucher,
  canUseVoucher,
  cashbackVoucherRewardValue,
}: Pick<EarnData, 'isVoucher' | 'canUseVoucher' | 'cashbackVoucherRewardValue'>): number =>
  isVoucher && canUseVoucher ? cashbackVoucherRewardValue : 0;

const feeOf = ({ fee_percent }: DynamicRate) => Number(fee_percent ?? Number.NaN);

/** A copy: the table in the store keeps the order in which the backend sent it. */
const highestFirst = (fees: readonly DynamicRate[]) =>
  [...fees].sort((one, other) => (feeOf(other) || 0) - (feeOf(one) || 0));

/** That of its very kind, and of several the highest. No other kind's fee stands in. */
function feeFor(source: PayingSource | null | undefined, fees: readonly DynamicRate[]): number {
  const subType = source?.payment_method_sub_type ?? 'UNKNOWN';
  const row = fees.find(
    (each) =>
      each.payment_method_type === source?.payment_method_type && each.payment_method_sub_type === subType,
  );
  return (row && feeOf(row)) || 0;
}

/** What is left of a rate after the largest fee that it can bear. */
function findMinRate(rate: number, fees: DynamicRate[]): number {
  const row = fees.find((each) => feeOf(each) >= 0 && feeOf(each) <= rate);
  return row ? addAmounts(rate, -feeOf(row)) : 0;
}

function allowedMethods(list: EarnTerms['allowedMethods'], blocked: readonly string[]) {
  const { BANK_ACCOUNT, BANK_CARD, PAYPAL, APPLE_PAY, GOOGLE_PAY, VIDAZAVU, CREDIT_CARD } = PaymentMethodType;
  const allowsAll = list === null || list?.length === 0;
  const allows = (type: PaymentMethodType) =>
    allowsAll || !!list?.includes(getMethodByPaymentMethodType(type)?.purchased ?? type);
  const types = allowsAll ? allPaymentMethods : list;
  return {
    allowedPaymentMethodsByOffer: {
      balanceOnly: list?.length === 1 && list[0] === VIDAZAVU,
      allowVidazAvu: allows(VIDAZAVU) && !blocked.includes(VIDAZAVU),
      allowBankAccounts: allows(BANK_ACCOUNT),
      allowBankCards: allows(BANK_CARD),
      allowPaypalAccounts: allows(PAYPAL),
      allowApplePay: deviceInfo.os === 'ios' && allows(APPLE_PAY),
      allowGooglePay: deviceInfo.os === 'android' && allows(GOOGLE_PAY),
    },
    /** An offer that allows cards names them otherwise than the wallet does. */
    allowedPurchaseMethodTypes: (types?.includes(CREDIT_CARD) ? [BANK_CARD, ...types] : types) as
      | readonly PaymentMethodType[]
      | undefined,
  };
}

/** The one calculation of what a purchase earns. Every screen that names a rate has it from here. */
export function earnFigures(terms: EarnTerms, context: EarnContext) {
  const { regularRate, baseRate, boostRate, isVoucher } = terms;
  const { hasVoucher, cbvEnabled, forceShowVoucherRate } = context;
  const fees = highestFirst(context.fees ?? []);
  const fee = feeFor(context.fundingSource, fees);
  // A fee takes no more than there is to earn.
  const rateAfterFee = Math.max(0, addAmounts(baseRate, -fee));
  const canUseVoucher = cbvEnabled && hasVoucher;
  const isBoosted = isVoucher && (canUseVoucher || forceShowVoucherRate);

  /** In dollars, and whether the boost has reached the most that it can add. */
  function calculatePurchaserReward(amount: number | string): [reward: number, isCapped: boolean] {
    const boost = isVoucher && canUseVoucher ? percentOf(amount, boostRate) : 0;
    const isCapped = boost >= VOUCHER_CAP_AMOUNT;
    return [addAmounts(percentOf(amount, rateAfterFee), isCapped ? VOUCHER_CAP_AMOUNT : boost), isCapped];
  }

  return {
    /** No fee is taken off a boost rate. */
    paymentEarnValue: isBoosted ? boostRate : rateAfterFee,
    paymentMethodRateReductionValue: fee,
    isSpecialOffer: terms.isSpecial || isBoosted,
    earnValue: isBoosted ? boostRate : baseRate,
    isVoucher,
    isLimitedOffer: checkVisaPrepaidByOfferStoreId(terms.storeId),
    isMaintenance: terms.isMaintenance,
    canUseVoucher,
    hasVoucher,
    maxUserRewardValue: regularRate,
    maxBaseRewardValue: baseRate,
    calculatePurchaserReward,
    boostRewardValue: terms.boostRewardValue,
    cashbackVoucherRewardValue: boostRate,
    wasRateValueRange: [findMinRate(regularRate, fees), regularRate] as const,
    currentRateValueRange: [findMinRate(baseRate, fees), baseRate] as const,
    showVoucherRate: isVoucher && (forceShowVoucherRate || hasVoucher),
    ...allowedMethods(terms.allowedMethods, context.blockedPaymentTypes),
  };
}
