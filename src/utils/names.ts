import { lowerCase, upperCase } from './text';

/** "Alice S", or the fallback for somebody who hides or has no name. */
export function getShortName(
  firstName: string | null | undefined,
  lastName: string | null | undefined,
  hide = false,
  fallback = 'A Zelto member',
): string {
  if (!firstName || hide) return fallback;
  const [initial = ''] = lastName ?? '';
  return `${firstName} ${upperCase(initial)}`;
}

/** Whether a member's privacy setting hides them from the viewer. INVITE shows them to their referrer. */
export function isPrivate(
  setting: string | null | undefined,
  viewerId: string | null | undefined,
  ownerId: string | null | undefined,
): boolean {
  if (setting === 'PUBLIC') return false;
  return !(setting === 'INVITE' && viewerId && viewerId === ownerId);
}

/** What is known of a name: somebody's last name may be missing, or both. */
export const joinNames = (...names: (string | null | undefined)[]): string => names.filter(Boolean).join(' ');

/** The name of an entry in the phone's address book. */
export const formatPersonName = (contact: { givenName?: string | null; familyName?: string | null }) =>
  joinNames(contact.givenName, contact.familyName);

export function getNameInitials(name: string | null | undefined): string {
  const starts = (name ?? '').match(/\b\w/g) ?? [];
  return upperCase(starts.slice(0, 2).join(''));
}

/** A first proposal: the end of the e-mail's name and of the phone number. */
export function generateUsername(email: string, phoneNumber: string): string {
  const name = /(\w+)@/.exec(email)?.[1] ?? '';
  const digits = /(\d{4})\s*$/.exec(phoneNumber)?.[1] ?? '';
  return lowerCase(name + digits);
}
