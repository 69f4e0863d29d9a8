import { deviceInfo } from '@/platform/deviceInfo';
import { PaymentMethodType } from './appEnums';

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
