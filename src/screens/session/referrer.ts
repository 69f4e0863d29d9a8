import type { Referral } from '@/store/slices/attribution';
import { getShortName } from '@/utils/names';

/** Whose invitation it is, from the parameters of the link alone. */
export function referrerOf(referral: Referral | null) {
  const { user_full_name: fullName, business_name: businessName, account_avatar_url } = referral ?? {};
  const names = (fullName ?? 'Error').split('_');
  return {
    isKnown: !!(fullName || businessName),
    shownName: businessName ?? getShortName(names[0], names[1]),
    avatarName: businessName ?? names.join(' '),
    pictureUrl: account_avatar_url,
  };
}
