import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { store } from '@/store/store';

export interface PhoneToConfirm {
  phoneNumber: string;
  cca2: string;
}

/** Where the code of a PIN reset goes. Undefined when the stored number is none: then no code can be sent. */
export function phoneForReset(): PhoneToConfirm | undefined {
  const parsed = parsePhoneNumberFromString(store.getState().user.user.phoneNumber ?? '', 'US');
  if (!parsed?.country || !parsed.isPossible()) return undefined;
  return { phoneNumber: parsed.formatInternational(), cca2: parsed.country };
}
