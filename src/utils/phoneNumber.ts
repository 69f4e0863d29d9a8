import { AsYouType, type CountryCode, isSupportedCountry } from 'libphonenumber-js';

/** A phone number while somebody types it. */
export interface PhoneEntry {
  /** As the field shows it. */
  text: string;
  country: CountryCode;
  /** As the backend takes it: "+1-213-373-4253". Only a complete and valid number has one. */
  login?: string;
}

export const emptyPhone = (country: string): PhoneEntry => ({
  text: '',
  country: isSupportedCountry(country) ? country : 'US',
});

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Takes an edit of the field. A number that names its own country, by its prefix or area, changes the country. */
export function typePhone({ text: previous, country: chosen }: PhoneEntry, typed: string): PhoneEntry {
  // Whoever deletes a bracket means the digit before it. The bracket alone would come right back.
  const isMarkDeleted =
    typed.length < previous.length && previous.startsWith(typed) && digitsOf(typed) === digitsOf(previous);
  const text = isMarkDeleted ? typed.replace(/\d\D*$/, '') : typed;

  const reader = new AsYouType(chosen);
  const formatted = reader.input(text);
  const number = reader.getNumber();
  const login = number?.isValid() ? number.formatInternational().replaceAll(' ', '-') : undefined;
  // Formatting sends the cursor to the end, which would spoil a correction inside the number.
  const isInside = !text.startsWith(previous) && !previous.startsWith(text);
  return {
    text: isInside && !login ? text : formatted,
    country: number?.country ?? reader.getCountry() ?? chosen,
    login,
  };
}

/** Reads what is typed so far as a number of another country. */
export function movePhone({ text, country }: PhoneEntry, chosen: CountryCode): PhoneEntry {
  const reader = new AsYouType(country);
  reader.input(text);
  const isInternational = reader.isInternational();
  return typePhone(emptyPhone(chosen), isInternational ? (reader.getNumber()?.nationalNumber ?? '') : text);
}
