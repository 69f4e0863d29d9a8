import fetchRest from '@/api/rest';
import { currentSession, requireSession } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { settings } from '@/constants/settings';
import { ClientError } from '@/errors';
import { store } from '@/store/store';
import { formBody } from '@/utils/formBody';

/** The address that was typed for the card. */
function typedAddress() {
  const { streetAddressLine1, streetAddressLine2, city, state, country, postalCode } =
    store.getState().newAddress;
  // Whether a country has states, the form knows.
  if (!streetAddressLine1 || !country.name || !city) {
    throw new ClientError('Missing address-id or address');
  }
  return {
    cc_billing_street_line1: streetAddressLine1,
    cc_billing_street_line2: streetAddressLine2,
    cc_country: country.name,
    cc_billing_zip_code: postalCode || undefined,
    cc_billing_city: city,
    cc_billing_state: state || undefined,
  };
}

/** The card that was typed in, as the vault takes it. */
export function newCardForm(addressId: string | null, isBackupPayment: boolean): string {
  const { cardNumber, exp, cvv, firstName, lastName } = store.getState().newCard;
  return formBody({
    cc_number: cardNumber.replace(/\s/g, ''),
    cc_expiration_month: Number(exp.slice(0, 2)),
    cc_expiration_year: Number(`20${exp.slice(3, 5)}`),
    cc_cvv: cvv,
    cc_firstName: firstName.trim(),
    cc_lastName: lastName.trim(),
    isBackupPayment,
    ...(addressId ? { user_address_id: addressId } : typedAddress()),
  });
}

/**
 * Hands a card to the vault and answers its new id. The vault is the only one who ever gets a card number: it is a host
 * of its own, and no log sees what goes there.
 */
export async function addToVault(body: string): Promise<string | undefined> {
  const session = currentSession();
  try {
    const token = await getToken();
    requireSession(session);
    const response = await fetchRest(`${settings.cardVaultHost}/api/v1/payment/bank-card/add`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded',
        Authorization: `Bearer ${token}`,
        'cache-control': 'no-cache',
        'app-version': LOCAL_APP_VERSION,
      },
      body,
    });
    const { bank_card_id }: { bank_card_id?: string } = await response.json();
    return bank_card_id;
  } finally {
    requireSession(session);
  }
}
