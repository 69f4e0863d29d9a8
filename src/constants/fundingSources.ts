import { deviceInfo } from '@/platform/deviceInfo';
import { PaymentMethodType } from './appEnums';

/** The names that are no kind of funding source: three say the same of one that is, and Venmo only takes money. */
type OtherNames = 'BANK_ACH' | 'CASH_BALANCE' | 'CREDIT_CARD' | 'VENMO';

/** What a payment can be charged to. A table by this type does not compile while a kind is missing in it. */
export type SourceType = Exclude<PaymentMethodType, OtherNames>;

/** The kinds of funding source that the app can offer on this phone, in their order. */
export const allPaymentMethods: PaymentMethodType[] = [
  PaymentMethodType.BANK_ACCOUNT,
  PaymentMethodType.BANK_CARD,
  deviceInfo.os === 'ios' ? PaymentMethodType.APPLE_PAY : PaymentMethodType.GOOGLE_PAY,
  PaymentMethodType.PAYPAL,
  PaymentMethodType.VIDAZAVU,
];

/** Paid with a one-time nonce from the phone's own payment sheet. */
export const nativePaymentMethods: PaymentMethodType[] = [
  PaymentMethodType.APPLE_PAY,
  PaymentMethodType.GOOGLE_PAY,
];
