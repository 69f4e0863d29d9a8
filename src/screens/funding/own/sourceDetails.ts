import type { FullAddressDetails, PaymentMethod } from '@/store/records/funding';
import { lowerCase, startCase, upperCase } from '@/utils/text';

/** An address in one line or two. */
export function addressLines(address?: FullAddressDetails | null): string[] {
  if (!address) return ['-'];
  const { streetAddressLine1, streetAddressLine2, city, state, postalCode } = address;
  const street = streetAddressLine2
    ? `${streetAddressLine1}, ${startCase(streetAddressLine2)}`
    : startCase(streetAddressLine1);
  const place = [startCase(lowerCase(city ?? '')), upperCase(state ?? ''), upperCase(postalCode ?? '')];
  return [street, place.filter(Boolean).join(', ')].filter(Boolean);
}

/** As it is printed on the card: "03/30". */
export const expiryOf = ({ expirationMonth, expirationYear }: PaymentMethod): string =>
  `${String(expirationMonth ?? '').padStart(2, '0')}/${String(expirationYear ?? '').slice(2)}`;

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
