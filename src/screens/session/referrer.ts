import type { Referral } from '@/store/slices/attribution';
import { getShortName } from '@/utils/names';

/** A link's value that held a comma arrives as the list of its parts. */
export const linkText = (value: unknown): string | undefined =>
  value == null ? undefined : Array.isArray(value) ? value.join(',') : String(value);

/** Whose invitation it is, from the parameters of the link alone. */
export function referrerOf(referral: Referral | null) {
  const fullName = linkText(referral?.user_full_name);
  const businessName = linkText(referral?.business_name);
  const names = (fullName ?? 'Error').split('_');
  return {
    isKnown: !!(fullName || businessName),
    shownName: businessName ?? getShortName(names[0], names[1]),
    avatarName: businessName ?? names.join(' '),
    pictureUrl: linkText(referral?.account_avatar_url),
  };
}
