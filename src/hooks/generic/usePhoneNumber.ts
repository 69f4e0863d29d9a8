import type { CountryCode } from 'libphonenumber-js';
import { useState } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { emptyPhone, movePhone, typePhone } from '@/utils/phoneNumber';

/** What a phone field holds. `login` is there once the number is valid, in the form that the backend takes. */
export function usePhoneNumber(initial = '') {
  const [entry, setEntry] = useState(() => typePhone(emptyPhone(deviceInfo.country()), initial));
  return {
    ...entry,
    changeText: (typed: string) => setEntry((current) => typePhone(current, typed)),
    selectCountry: (country: CountryCode) => setEntry((current) => movePhone(current, country)),
  };
}

export type PhoneNumberState = ReturnType<typeof usePhoneNumber>;
