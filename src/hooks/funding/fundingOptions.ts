import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Decimal } from '@/store/records/amounts';
import type { DynamicRate, FundingSourceOption, LabelAction, PaymentMethod } from '@/store/records/funding';
import { getRateReductionAndSettlementDelay } from './dynamicRates';
import { getFundingSourceStaticFieldsByType } from './fundingSourceKinds';
import { amountLeft, exceedsTier1, TIER_LIMIT, tierSpent } from './tierRules';

const { BANK_ACCOUNT, BANK_CARD, APPLE_PAY, GOOGLE_PAY, PAYPAL } = PaymentMethodType;

interface BankState {
  loginExpired: boolean;
  hasAddress: boolean;
  isBankAccountDisabledByUser: boolean;
}

interface Restriction {
  /** Why the source cannot pay, in a word or two. */
  label: string | null;
  /** Opens what would mend it. */
  labelAction: LabelAction | null;
  isDisabled: boolean;
}

/** What the sources are judged by, and where their labels lead. */
export interface OptionContext {
  transactionType: TransactionType;
  allowedPaymentMethodTypes?: readonly PaymentMethodType[] | null;
  /** What the source is to be charged. */
  chargeAmount?: Decimal | null;
  /** Spent with all sources of tier 1. */
  tier1Spent?: Decimal | null;
  rates: readonly DynamicRate[];
  blockedPaymentTypes: readonly PaymentMethodType[];
  /** The member uses the phone's own wallet. */
  applePayOptIn: boolean;
  googlePayOptIn: boolean;
  /** The source's fee would eat more than the offer earns. */
  isRateNotAllowed: (source: PaymentMethod) => boolean;
  relink: LabelAction;
  addAddress: (account: PaymentMethod) => void;
  pick: (option: FundingSourceOption) => void;
}

export interface FundingOptions {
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

const disabled = (label: string, labelAction: Restriction['labelAction'] = null): Restriction => ({
  label,
  labelAction,
  isDisabled: true,
});

/** The first thing that keeps a source from paying. */
export function getPaymentMethodLabelRestriction(
  type: PaymentMethodType,
  source: PaymentMethod,
  bank: BankState | undefined,
  context: Pick<OptionContext, 'chargeAmount' | 'tier1Spent' | 'relink' | 'addAddress'>,
): Restriction {
  if (type === BANK_ACCOUNT && bank) {
    if (bank.loginExpired) return disabled('Relink', context.relink);
    if (!bank.hasAddress) return disabled('+ Address', () => context.addAddress(source));
    if (bank.isBankAccountDisabledByUser) return disabled('Disabled');
  }
  const tier = source.limitedTierLevel;
  if (tier === 0) return disabled('Unavailable');
  const isOverLimit =
    (tier === 1 && exceedsTier1(context.tier1Spent, amountLeft(context.chargeAmount ?? 0))) ||
    (tier === 2 && tierSpent(source) >= TIER_LIMIT);
  return isOverLimit ? disabled('Limit Exceeded') : { label: null, labelAction: null, isDisabled: false };
}

const isAmex = ({ cardProcesser }: PaymentMethod) =>
  cardProcesser === 'Amex' || /american_express/i.test(cardProcesser ?? '');

/** No card of this network may pay into the balance. */
export const isRefusedForDeposit = (method: PaymentMethod, transactionType?: TransactionType): boolean =>
  transactionType === TransactionType.DEPOSIT && method.payment_method_type === BANK_CARD && isAmex(method);

/** The member's sources as options of one transaction: those that can pay, and those that cannot. */
export function buildFundingOptions(
  held: Record<'achAccounts' | 'bankCards' | 'paypalAccounts', readonly PaymentMethod[]>,
  context: OptionContext,
): FundingOptions {
  const { transactionType, rates, blockedPaymentTypes } = context;
  const allowed = allowedAccountsByMethodType(context.allowedPaymentMethodTypes);
  const options: FundingSourceOption[] = [];

  const offer = (source: PaymentMethod, { label, labelAction, isDisabled }: Restriction) => {
    const isRefused = transactionType === TransactionType.GIFT_CARD && context.isRateNotAllowed(source);
    const option: FundingSourceOption = {
      ...source,
      disabled: isDisabled || isRefused,
      label,
      labelAction,
      settlement: getRateReductionAndSettlementDelay(source, rates),
      onPress: () => context.pick(option),
    };
    options.push(option);
  };

  const offerPhoneWallet = (type: typeof APPLE_PAY | typeof GOOGLE_PAY) => {
    const isBlocked = blockedPaymentTypes.includes(type);
    const source: PaymentMethod = { ...getFundingSourceStaticFieldsByType(type), id: type };
    offer(source, { label: isBlocked ? 'Unavailable' : null, labelAction: null, isDisabled: isBlocked });
  };

  for (const account of allowed.allowBankAccounts ? held.achAccounts : []) {
    const bank = {
      loginExpired: account.bank?.loginExpired ?? false,
      hasAddress: !!account.address?.addressId,
      isBankAccountDisabledByUser: account.status === 'DISABLED',
    };
    offer(account, getPaymentMethodLabelRestriction(BANK_ACCOUNT, account, bank, context));
  }
  if (allowed.allowApplePay && context.applePayOptIn) offerPhoneWallet(APPLE_PAY);
  if (allowed.allowGooglePay && context.googlePayOptIn) offerPhoneWallet(GOOGLE_PAY);
  for (const card of allowed.allowBankCards ? held.bankCards : []) {
    const restriction = getPaymentMethodLabelRestriction(BANK_CARD, card, undefined, context);
    const isRefused = isRefusedForDeposit(card, transactionType);
    offer(card, { ...restriction, isDisabled: restriction.isDisabled || isRefused });
  }
  for (const account of allowed.allowPaypalAccounts ? held.paypalAccounts : []) {
    const restriction = getPaymentMethodLabelRestriction(PAYPAL, account, undefined, context);
    offer(account, { ...restriction, isDisabled: restriction.isDisabled || !!account.isBlocked });
  }

  return {
    availableFundingSources: options.filter((option) => !option.disabled),
    unavailableFundingSources: options.filter((option) => option.disabled),
  };
}
