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
  const { payment_method_type: type, bankAccountId, paypalVaultId, bankCardId } = source;
  const ids: Record<string, string | null | undefined> = {
    BANK_ACCOUNT: bankAccountId,
    PAYPAL: paypalVaultId,
    BANK_CARD: bankCardId,
  };
  return ids[type ?? ''] ?? undefined;
}
