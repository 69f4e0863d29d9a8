import type { Decimal } from '@/store/records/amounts';
import type { PartyMedia, PartyRecord } from '@/store/records/parties';
import { formatDate } from '@/utils/dates';

/** The tier whose rate a party that is over is said to have earned. */
export type EarnedTier = 'first' | 'inProgress';

/** Lists have the tiers in any order. One that stayed locked has paid nothing to anybody. */
function firstReachedTier({ tiers }: PartyRecord) {
  const [first] = [...tiers].sort((one, other) => one.tierNumber - other.tierNumber);
  return first?.status === 'LOCKED' ? undefined : first;
}

/** What a party may bring, and once it is over what it has brought. */
export function earnText(party: PartyRecord, isPast: boolean, earnedTier: EarnedTier): string {
  const { earning_potential, instant_rate } = party;
  if (!isPast) {
    // Without tiers all is earned at once.
    const most = Number(earning_potential) || instant_rate;
    return most == null ? 'Earn cashback' : `Earn up to ${Number(most)}%`;
  }
  const tier =
    earnedTier === 'first'
      ? firstReachedTier(party)
      : party.tiers.find(({ status }) => status === 'IN_PROGRESS');
  const rate = tier?.rewardRatePercent ?? instant_rate;
  return `Earned ${rate == null ? 'cashback' : `${Number(rate)}%`}`;
}

/** "5% cashback", or plain "cashback" of a party that does not say how much. */
export const atRate = (rate: Decimal | null | undefined, what: string): string =>
  rate == null ? what : `${Number(rate)}% ${what}`;

/** "Earn 5%", or "Earn cashback". */
export const earnAt = (rate: Decimal | null | undefined): string =>
  `Earn ${rate == null ? 'cashback' : `${Number(rate)}%`}`;

export const bonusText = (rate: Decimal | null | undefined): string =>
  rate == null ? 'Party bonus' : `${Number(rate)}% party bonus`;

/** "Sat, Jan 02 @ 07:30 pm". */
export const startText = ({ start_date }: PartyRecord): string =>
  start_date ? formatDate(start_date, 'ddd, MMM DD @ hh:mm a ') : '';

/** A party has its pictures from the web. */
export function firstPicture(pictures: PartyMedia['rsvp_media']): string | undefined {
  const url = pictures?.[0]?.url;
  return typeof url === 'string' ? url : undefined;
}

export const featuredPicture = ({ party_media }: PartyRecord) => firstPicture(party_media?.featured_image);
