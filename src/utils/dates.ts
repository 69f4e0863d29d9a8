import dayjs, { type Dayjs, type ManipulateType, type QUnitType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import utc from 'dayjs/plugin/utc';

/** A text without an offset is local time, as everything here is unless its name says otherwise. */
export type DateInput = Date | Dayjs | number | string;

dayjs.extend(utc);
dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(updateLocale);

// Every relative time in the app uses these short words.
dayjs.updateLocale('en', {
  relativeTime: {
    future: 'in %s',
    past: '%s ago',
    s: 'now',
    ss: '%ds',
    m: '1m',
    mm: '%dm',
    h: '1h',
    hh: '%dh',
    d: '1d',
    dd: '%d days',
    M: 'a month',
    MM: '%d months',
    y: 'a year',
    yy: '%d years',
  },
});

// Where a sentence has room for whole words.
dayjs.locale(
  {
    name: 'whole-words',
    formats: {},
    relativeTime: {
      future: 'in %s',
      past: '%s ago',
      s: 'a few seconds',
      m: 'a minute',
      mm: '%d minutes',
      h: 'an hour',
      hh: '%d hours',
      d: 'a day',
      dd: '%d days',
      M: 'a month',
      MM: '%d months',
      y: 'a year',
      yy: '%d years',
    },
  },
  undefined,
  true,
);

export const DAY_MS = 86_400_000;

/** Whether a text can be read as a date. */
export const isDate = (text: string): boolean => dayjs(text).isValid();

export const daysAgo = (count: number) => dayjs().subtract(count, 'day');
export const yearsAgo = (count: number) => dayjs().subtract(count, 'year');
export const daysFromNow = (count: number) => dayjs().add(count, 'day');
export const addTime = (amount: number, unit: ManipulateType) => dayjs().add(amount, unit);
export const nowUTC = () => dayjs.utc();

/** Whole days between two dates, in either order. */
export const differenceInDays = (one: DateInput, other: DateInput) =>
  Math.abs(dayjs(one).diff(dayjs(other), 'day'));

/** How far ahead a date is in whole units; negative when it has passed. */
export const differenceInUnitOfTime = (date: DateInput, unit: QUnitType) => dayjs(date).diff(dayjs(), unit);

/** Whole days from one date to another; negative when that comes first. */
export const daysBetween = (from: DateInput, to: DateInput): number => dayjs(to).diff(dayjs(from), 'day');

/** The same day of the next month, or its last one. */
export const monthAfter = (date: DateInput, months = 1): Dayjs => dayjs(date).add(months, 'month');

/** Patterns also know "Do" (5th) and "Y" (the year). */
export function formatDate(date: DateInput, pattern: string): string {
  return dayjs(date).format(pattern.replace(/\[[^\]]*\]|Y+/g, (token) => (token === 'Y' ? 'YYYY' : token)));
}

/** For a calendar day that is stored as its midnight in UTC, such as a birthday: the same day everywhere. */
export const formatStoredDay = (date: DateInput, pattern: string): string => dayjs.utc(date).format(pattern);

export const dayName = (date: DateInput) => formatDate(date, 'dddd');
export const dayLocale = (date: DateInput) => formatDate(date, 'MMMM D, YYYY h:mm A');
export const startOfMonthDate = () => formatDate(dayjs().startOf('month'), 'MM/DD/YYYY');
export const getEndOfMonthFormatted = (pattern = 'MM DD YYYY') => formatDate(dayjs().endOf('month'), pattern);

/** The age of a post or challenge: "now", "10m", "5h", then the weekday, after a week the date. */
export function formatMomentDate(date: DateInput): string {
  const then = dayjs(date);
  const now = dayjs();
  if (now.diff(then, 'day', true) <= 1) return then.fromNow(true);
  const nights = now.startOf('day').diff(then.startOf('day'), 'day');
  return formatDate(then, nights < 7 ? 'dddd' : 'M/D/YY');
}

/** How long a time is, in words and without a frame: "3 days", "5h". Less than a minute is "less than 1m". */
export function spanInWords(from: DateInput, to: DateInput = dayjs()): string {
  const words = dayjs(from).from(dayjs(to), true);
  return words === 'now' ? 'less than 1m' : words;
}

/** How far away a date is, in either direction and in whole words: "5 hours", "2 days". */
export const distanceInWords = (date: DateInput): string => dayjs(date).locale('whole-words').fromNow(true);

/** How long ago something was: "3 days ago", "just now". */
export function timeAgo(date: DateInput): string {
  const words = dayjs(date).fromNow(true);
  return words === 'now' ? 'just now' : `${words} ago`;
}

/** "in 12 days", or "3 days ago" once it has passed. */
export const timeFromNow = (date: DateInput): string => dayjs(date).fromNow();

/** For services that want the moment as a text in UTC. */
export const utcStamp = (date: DateInput): string => dayjs(date).toISOString();

export interface DateOfBirthCheck {
  isValid: boolean;
  /** Why the date is refused; null while it is incomplete. */
  errorMsg: string | null;
}

/** Checks a date of birth as it is typed, MM/DD/YYYY. */
export function validateDateOfBirth(typed: string): DateOfBirthCheck {
  const refuse = (errorMsg: string | null): DateOfBirthCheck => ({ isValid: false, errorMsg });
  const month = typed.slice(0, 2);
  const day = typed.slice(3, 5);
  const year = typed.slice(6);
  if (month.length === 2 && Number(month) > 12) return refuse('Invalid Month, please choose between 01-12');
  if (day.length === 2 && Number(day) > 31) return refuse('Invalid Day, please choose between 01-31');
  if (!/^\d{8}$/.test(month + day + year)) return refuse(null);

  // An impossible day rolls over into the next month, and so no longer reads as it was typed.
  const built = new Date(2000, 0, 1);
  built.setFullYear(Number(year), Number(month) - 1, Number(day));
  if (built < new Date(1900, 0, 1)) return refuse('Invalid year, cannot accept year below 1900');
  if (!yearsAgo(18).isAfter(built)) return refuse('The minimum age requirement is 18 or older');
  return formatDate(built, 'MM/DD/YYYY') === typed ? { isValid: true, errorMsg: null } : refuse(null);
}

export const delay = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Whether something starts within a day from now. */
export function isWithin24HoursFromNow(date: DateInput): boolean {
  const ahead = dayjs(date).startOf('second').valueOf() - Date.now();
  return ahead >= 0 && ahead <= DAY_MS;
}
