import { useState } from 'react';
import { useSelector } from 'react-redux';
import { PaymentMethodType } from '@/constants/appEnums';
import { deviceInfo } from '@/platform/deviceInfo';
import type { PaymentMethod } from '@/store/records/funding';
import type { StoreState } from '@/store/store';
import { useCloseIf } from '../app/useCloseIf';

/** Names one of the member's funding sources. What it is comes from the store alone. */
export type SourceId = Pick<PaymentMethod, 'id' | 'payment_method_type'>;

const applePay: PaymentMethod = { payment_method_type: PaymentMethodType.APPLE_PAY, title: 'Apple Pay' };
const googlePay: PaymentMethod = { payment_method_type: PaymentMethodType.GOOGLE_PAY, title: 'Google Pay' };

/** The phone's own wallet, when the member pays with it. The backend has no record of it. */
export function deviceWallet({ nativePayment }: StoreState): PaymentMethod | undefined {
  if (deviceInfo.os === 'ios') return nativePayment.applePayOptIn ? applePay : undefined;
  return nativePayment.googlePayOptIn ? googlePay : undefined;
}

function findSource(state: StoreState, wanted?: SourceId): PaymentMethod | undefined {
  const { achAccounts, bankCards, paypalAccounts } = state.payment;
  const wallet = deviceWallet(state);
  if (wallet && wallet.payment_method_type === wanted?.payment_method_type) return wallet;
  return [...achAccounts, ...bankCards, ...paypalAccounts].find(({ id }) => id && id === wanted?.id);
}

/**
 * The source that a page is about. The page closes once the member does not have it any more, and shows what it was
 * until it has closed.
 */
export function useOwnSource(wanted?: SourceId): PaymentMethod | undefined {
  const held = useSelector((state: StoreState) => findSource(state, wanted));
  const [shown, setShown] = useState(held);
  if (held && held !== shown) setShown(held);
  useCloseIf(!held);
  return held ?? shown;
}
