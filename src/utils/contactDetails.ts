import { parsePhoneNumberFromString } from 'libphonenumber-js';
import normalizeEmail from 'validator/lib/normalizeEmail';

/** One spelling for every way to write an address, so that contacts match; nothing for what is no address. */
export function normalizeUserEmail(email: string): string | undefined {
  if (!email.includes('@')) return undefined;
  const normalized = normalizeEmail(email, {
    all_lowercase: true,
    gmail_convert_googlemaildotcom: true,
    gmail_remove_dots: false,
    gmail_remove_subaddress: true,
    outlookdotcom_remove_subaddress: true,
    yahoo_remove_subaddress: true,
    icloud_remove_subaddress: true,
  });
  return normalized || undefined;
}

/** Both spellings of a number that can exist: "(213) 373-4253" to read, "+1-213-373-4253" to compare. "911" has none. */
export function readPhoneNumber(
  phoneNumber: string,
): { national: string; international: string } | undefined {
  const parsed = parsePhoneNumberFromString(phoneNumber, 'US');
  if (!parsed?.isPossible()) return undefined;
  return {
    national: parsed.formatNational(),
    international: parsed.formatInternational().replaceAll(' ', '-'),
  };
}

/** One of the two spellings; nothing for what is no number. */
export const normalizeUserPhoneNumber = (phoneNumber: string, national = false): string | undefined =>
  readPhoneNumber(phoneNumber)?.[national ? 'national' : 'international'];
