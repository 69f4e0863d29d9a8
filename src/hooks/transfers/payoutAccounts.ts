import { PaymentMethodType } from '@/constants/appEnums';
import type { PaymentMethod } from '@/store/records/funding';
import { bankPicture, getSmallCardIcon } from '../funding/paymentPictures';

/** Where withdrawn money can go. Venmo is known by the member's phone number alone. */
export type PayoutAccount = PaymentMethod & { phoneNumber?: string | null };

export const payoutIdOf = (account: PayoutAccount | null | undefined): string | null =>
  account?.bankAccountId ?? account?.paypalVaultId ?? account?.phoneNumber ?? null;

/** By which the limits know a kind of payout account. */
export const payoutLimitType = (type: string) =>
  (type === PaymentMethodType.BANK_ACH ? PaymentMethodType.BANK_ACCOUNT : type) as PaymentMethodType;

/** Nothing for what is no payout account. */
export function payoutPicture(type: string, account: PayoutAccount): number | { uri: string } | undefined {
  switch (type) {
    case PaymentMethodType.BANK_ACH:
      return bankPicture(account.bank?.logo);
    case PaymentMethodType.PAYPAL:
    case PaymentMethodType.VENMO:
      return getSmallCardIcon(type);
    default:
      return undefined;
  }
}
