/*
 * Writes what a member shares about a party: partyInvitation joins rate, date and the link from
 * partyLink into one message and leaves out whichever of them is missing. The link belongs to the
 * seat selected at the time of the call.
 */
import type { SharedContent } from '@/platform/share/types';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { store } from '@/store/store';
import { formatDate } from '@/utils/dates';
import { getTierInformation } from './partyRecords';

/** The member's own invitation link, which leads to the party. Undefined without a referral link. */
export function partyLink(partyId: string): string | undefined {
  const [referral] = store.getState().accountSeats.selectedSeat.referralLinksGosBySeatIdList ?? [];
  return referral?.referralUrl ? `${referral.referralUrl}?ERId=${partyId}` : undefined;
}

/** What friends are sent to come along. */
export function partyInvitation(party: PartyRecord | PurchasePartyRecord): SharedContent {
  const { name, start_date, exclusive_rate_id } = party;
  const title = `Join the ${name} Party on Zelto.`;
  // Without tiers the highest percentage is 0, not null, so only || falls through to the instant
  // rate. Should that be 0 or null too, the message names no rate.
  const most = getTierInformation(party).highestTierPercent || party.instant_rate;
  const date = start_date ? ` on ${formatDate(start_date, 'MMM D, YYYY h:mm A')}` : '';
  const link = partyLink(exclusive_rate_id);
  return {
    title,
    subject: title,
    message: `Join the ${name} party and earn ${most ? `up to ${most}% ` : ''}cashback${date}${link ? `\n      ${link}` : ''}`,
  };
}
