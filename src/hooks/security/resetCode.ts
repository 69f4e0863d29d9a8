import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { store } from '@/store/store';
import { afterAuth } from '../session/afterAuth';
import { authRequest } from '../session/authRequest';

interface PhoneToConfirm {
  phoneNumber: string;
  cca2: string;
}

/** Where the code of a PIN reset goes. Nothing when the stored number is none: then no code can be sent. */
export function phoneForReset(): PhoneToConfirm | undefined {
  const parsed = parsePhoneNumberFromString(store.getState().user.user.phoneNumber ?? '', 'US');
  return parsed?.country && { phoneNumber: parsed.formatInternational(), cca2: parsed.country };
}

/** Has the server send the code, and keeps the token that goes with it. */
export async function sendResetCode(phone: PhoneToConfirm): Promise<void> {
  await afterAuth({ payload: await authRequest('/user/confirm/phone', { body: phone }), mfaType: 'pin' });
}
