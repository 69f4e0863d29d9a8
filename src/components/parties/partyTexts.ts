import { bestRateOf, reachedTier } from '@/hooks/parties/partyRates';
import type { PartyMedia, PartyRecord } from '@/store/records/parties';
import { formatDate } from '@/utils/dates';

/** What a party may bring, and once it is over what it has brought. */
export function earnText(party: PartyRecord, isPast: boolean): string {
  const { earning_potential, instant_rate, tiers } = party;
  if (!isPast) {
    const most = Math.max(earning_potential ?? 0, bestRateOf(party) ?? 0);
    return most === 0 && instant_rate == null ? 'Earn cashback' : `Earn up to ${most}%`;
  }
  const rate = reachedTier(tiers)?.rewardRatePercent ?? instant_rate;
  return `Earned ${rate == null ? 'cashback' : `${rate}%`}`;
}

/** "5% cashback", or plain "cashback" of a party that does not say how much. */
export const atRate = (rate: number | null | undefined, what: string): string =>
  rate == null ? what : `${rate}% ${what}`;

/** "Earn 5%", or "Earn cashback". */
export const earnAt = (rate: number | null | undefined): string =>
  `Earn ${rate == null ? 'cashback' : `${rate}%`}`;

export const bonusText = (rate: number | undefined): string =>
  rate === undefined ? 'Party bonus' : `${rate}% party bonus`;

/** "Sat, Jan 02 @ 07:30 pm". */
export const startText = ({ start_date }: PartyRecord): string =>
  start_date ? formatDate(start_date, 'ddd, MMM DD @ hh:mm a ') : '';

/** A party has its pictures from the web. */
export function firstPicture(pictures: PartyMedia['rsvp_media']): string | undefined {
  const url = pictures?.[0]?.url;
  return typeof url === 'string' ? url : undefined;
}

export const featuredPicture = ({ party_media }: PartyRecord) => firstPicture(party_media?.featured_image);
