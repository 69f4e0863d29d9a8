import { getMethodByPaymentMethodType } from '@/hooks/funding/fundingSourceKinds';
import type { FullAddressDetails, PaymentMethod } from '@/store/records/funding';
import { addressLines } from '@/utils/addressLines';

/** An address in one line or two. */
export function sourceAddress(address?: FullAddressDetails | null): string[] {
  if (!address) return ['-'];
  const { street, place } = addressLines(address);
  return [street, place].filter(Boolean);
}

/** The backend's id of the source. The phone's own wallet has none. */
export function fundingSourceId(source: PaymentMethod): string | undefined {
  const field = getMethodByPaymentMethodType(source.payment_method_type)?.purchaseCredential;
  return (field && field !== 'BTPaymentNonce' && source[field]) || undefined;
}
