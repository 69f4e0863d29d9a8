/*
 * Tells whether an account is recent enough to be offered the set-up challenge, and hands on its
 * creation time in milliseconds.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { DAY_MS } from '@/utils/dates';
import { useByClock } from '../app/useByClock';

/** Members who joined before that day were never offered the account set-up. */
const OFFERED_SINCE = '2020-01-15T00:00:00';
const OPEN_DAYS = 30;

export function useAllowedToParticipateInFiveDollar() {
  const createdAt = useSelector(({ user }: RootState) => user.user.createdAt);
  // NaN without a readable date. Both comparisons below are then false, so the member is not
  // allowed.
  const createdAtDateObject = Date.parse(createdAt ?? '');
  const isAllowedToParticipateInFiveDollar = useByClock(
    () =>
      createdAtDateObject >= Date.parse(OFFERED_SINCE) &&
      Date.now() - createdAtDateObject < OPEN_DAYS * DAY_MS,
  );
  return { isAllowedToParticipateInFiveDollar, createdAtDateObject };
}
