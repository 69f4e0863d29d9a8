/*
 * Words the state of a merchant's first listed party by comparing its end and start with the
 * present moment.
 */
import type { WatchedMerchant } from '@/store/records/merchants';
import { differenceInUnitOfTime, formatDate, spanInWords } from '@/utils/dates';

/** What a followed merchant's party is doing right now, in one line. */
export function HandleWatchPartyTimes(partyTime: WatchedMerchant['partyTime']): string {
  const { startDate, endDate } = partyTime?.[0] ?? {};
  if (!startDate || !endDate) return 'This merchant has no parties';
  // The end is tested first, so whatever passes both tests has begun and not yet ended.
  if (differenceInUnitOfTime(endDate, 'ms') < 0) return `Last party ${spanInWords(endDate)} ago`;
  if (differenceInUnitOfTime(startDate, 'ms') > 0) {
    return `UPCOMING: ${formatDate(startDate, 'MMM D')} at ${formatDate(startDate, 'h:mm')}`;
  }
  return `LIVE NOW: ${spanInWords(endDate)} left`;
}
