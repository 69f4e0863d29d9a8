import { PaymentMethodType } from '@/constants/appEnums';
import { deviceInfo } from '@/platform/deviceInfo';
import type { DynamicRate, FundingSourceOption, Obstacle, PaymentMethod } from '@/store/records/funding';
import { getRateReductionAndSettlementDelay } from './dynamicRates';
import { getFundingSourceStaticFieldsByType } from './fundingSourceKinds';
import { restrictionBy } from './labelRestriction';
import { type Circumstances, isToldOfChoice, obstaclesTo } from './obstacles';

const { BANK_ACCOUNT, BANK_CARD, APPLE_PAY, GOOGLE_PAY, PAYPAL } = PaymentMethodType;

interface Held {
  achAccounts: readonly PaymentMethod[];
  bankCards: readonly PaymentMethod[];
  paypalAccounts: readonly PaymentMethod[];
  blockedPaymentTypes: readonly PaymentMethodType[];
  /** The member uses the phone's own wallet. */
  applePayOptIn: boolean;
  googlePayOptIn: boolean;
}

export interface OptionContext extends Circumstances {
  allowedPaymentMethodTypes?: readonly PaymentMethodType[] | null;
  rates: readonly DynamicRate[];
  pick?: (option: FundingSourceOption) => void;
}

interface FundingOptions {
  availableFundingSources: FundingSourceOption[];
  unavailableFundingSources: FundingSourceOption[];
}

/** Without a list nothing is allowed. The phone's own wallet is there on its own kind of phone only. */
export function allowedAccountsByMethodType(allowed?: readonly PaymentMethodType[] | null) {
  const allows = (type: PaymentMethodType) => !!allowed?.includes(type);
  return {
    allowBankAccounts: allows(BANK_ACCOUNT),
    allowApplePay: deviceInfo.os === 'ios' && allows(APPLE_PAY),
    allowGooglePay: deviceInfo.os === 'android' && allows(GOOGLE_PAY),
    allowBankCards: allows(BANK_CARD),
    allowPaypalAccounts: allows(PAYPAL),
  };
}

/** The phone's own wallet as a source. The backend has no record of it. */
export const phoneWallet = (type: typeof APPLE_PAY | typeof GOOGLE_PAY): PaymentMethod => ({
  ...getFundingSourceStaticFieldsByType(type),
  id: type,
});

/** The member's sources as options of one transaction: those that can be chosen, and those that cannot. */
export function buildFundingOptions(held: Held, context: OptionContext): FundingOptions {
  const allowed = allowedAccountsByMethodType(context.allowedPaymentMethodTypes);
  const sources = [
    ...(allowed.allowBankAccounts ? held.achAccounts : []),
    ...(allowed.allowApplePay && held.applePayOptIn ? [phoneWallet(APPLE_PAY)] : []),
    ...(allowed.allowGooglePay && held.googlePayOptIn ? [phoneWallet(GOOGLE_PAY)] : []),
    ...(allowed.allowBankCards ? held.bankCards : []),
    ...(allowed.allowPaypalAccounts ? held.paypalAccounts : []),
  ];

  /** The phone's own wallet has no record that could say so. */
  const isBlockedWallet = ({ id }: PaymentMethod) => held.blockedPaymentTypes.some((type) => type === id);
  const obstacleTo = (source: PaymentMethod): Obstacle | undefined =>
    isBlockedWallet(source) ? 'UNAVAILABLE' : obstaclesTo(source, context)[0];

  function optionOf(source: PaymentMethod): FundingSourceOption {
    const obstacle = obstacleTo(source);
    const disabled = !!obstacle && !isToldOfChoice(obstacle, context.transactionType);
    const option: FundingSourceOption = {
      ...source,
      obstacle,
      disabled,
      ...restrictionBy(source, disabled ? obstacle : undefined),
      settlement: getRateReductionAndSettlementDelay(source, context.rates),
      onPress: () => context.pick?.(option),
    };
    return option;
  }
  const options = sources.map(optionOf);
  return {
    availableFundingSources: options.filter(({ disabled }) => !disabled),
    unavailableFundingSources: options.filter(({ disabled }) => disabled),
  };
}
