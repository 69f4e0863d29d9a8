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

/** "+1-213-373-4253", or "(213) 373-4253" in the national form; nothing for what is no number. */
export function normalizeUserPhoneNumber(phoneNumber: string, national = false): string | undefined {
  const parsed = parsePhoneNumberFromString(phoneNumber, 'US');
  return national ? parsed?.formatNational() : parsed?.formatInternational().replaceAll(' ', '-');
}
