import { distanceInWords, formatStoredDay } from '@/utils/dates';

const BONUS_DOLLARS = 5;
const HOUR_MS = 3_600_000;
const SOON_HOURS = 72;

/** What so many bonuses are worth together. */
export const bonusDollars = (count: number): number => count * BONUS_DOLLARS;
export const bonusTotal = (count: number): string => `$${bonusDollars(count)}.00`;

/** Until when a bonus can be earned, or since when it cannot be any more: that day is the same everywhere. */
export const expiryText = (expiryDate: string, expired: boolean): string =>
  expired
    ? `Expired on ${formatStoredDay(expiryDate, 'MMMM D, YYYY')}`
    : `Expires in ${distanceInWords(expiryDate)}`;

export const expiresSoon = (expiryDate: string): boolean =>
  Math.abs(Date.parse(expiryDate) - Date.now()) <= SOON_HOURS * HOUR_MS;
