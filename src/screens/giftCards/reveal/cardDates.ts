import { MAXIMUM_ANDROID_DATE_YEAR } from '@/constants/appConstants';

/** A moment as a date in the phone's own short form. Nothing for what is no date. */
export function shortDate(moment: string | null | undefined): string {
  const date = new Date(moment ?? '');
  return Number.isNaN(date.getTime()) ? '' : date.toLocaleDateString();
}

/**
 * The last day on which a card counts, from the day on which it no longer does. That is a date of the calendar, wherever the
 * member is: read as a moment, it would be a day earlier in America. Cards that end in a far year do not really end.
 */
export function lastDay(endDate: string | null | undefined): string | undefined {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(endDate ?? '') ?? [];
  if (!year) throw new Error(`"${endDate}" is no end date.`);
  if (Number(year) >= MAXIMUM_ANDROID_DATE_YEAR) return undefined;
  return new Date(Number(year), Number(month) - 1, Number(day) - 1).toLocaleDateString();
}
