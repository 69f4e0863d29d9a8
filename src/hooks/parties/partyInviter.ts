import { settings } from '@/constants/settings';
import type { Referral } from '@/store/slices/attribution';

const LONGEST_NAME = 40;

function safePicture(address: string | null | undefined): string | undefined {
  try {
    const { protocol, origin, href } = new URL(address ?? '');
    return protocol === 'https:' || origin === new URL(settings.apiHost).origin ? href : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Who invites, as the link says: a business by its own name. Anybody can write one, so it gets no more room than a first name
 * takes.
 */
export function partyInviter(referral: Referral | null) {
  const name = (referral?.business_name || referral?.firstName || '').replace(/[\s\p{C}]+/gu, ' ').trim();
  const letters = Array.from(name);
  return {
    name: letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME).join('')}…` : name,
    picture: safePicture(referral?.account_avatar_url),
    seatId: referral?.seat_id,
  };
}
