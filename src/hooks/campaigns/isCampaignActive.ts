/*
 * Decides from phase, access level and waitlist whether a campaign is open; an unknown phase is
 * closed.
 */
import type { CampaignAccess } from '@/store/slices/campaigns';

/** Whether a campaign is open to the member. */
export function isCampaignActive(campaign: CampaignAccess): boolean {
  const { current_phase, user_access_level, has_waitlist, is_access_granted } = campaign;
  if (current_phase === 'ALPHA') return user_access_level === 'ALPHA';
  // A missing level passes, since only 'NONE' is held back.
  if (current_phase === 'BETA') return user_access_level !== 'NONE' || !!(has_waitlist && is_access_granted);
  return current_phase === 'RELEASED';
}
