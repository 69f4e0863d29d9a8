import type { SocialUser } from '@/store/records/social';

/** What others call the member: the name of the account until there is one. */
export const shownName = (
  profile: SocialUser | null | undefined,
  account: { displayName?: string | null } | null | undefined,
): string => profile?.displayName || account?.displayName || '';
