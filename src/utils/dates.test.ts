/*
 * Checks the date helpers against a clock that stands still, since many of them measure from the
 * present moment. Inputs are texts without an offset or hours counted from `now`, so the results
 * are in local time.
 */
import {
  dayLocale,
  differenceInDays,
  differenceInUnitOfTime,
  formatDate,
  formatMomentDate,
  getEndOfMonthFormatted,
  isWithin24HoursFromNow,
  startOfMonthDate,
  validateDateOfBirth,
} from './dates';

const HOUR = 3_600_000;
/**
 * A Thursday afternoon in a leap year: the weekdays, the month's end on the 29th and the age limit
 * below all depend on it.
 */
const now = new Date('2024-02-15T15:07:09');
const fromNow = (hours: number) => new Date(now.getTime() + hours * HOUR);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['MMM D, YYYY h:mm:ss A', 'Feb 5, 2024 3:07:09 PM'],
  ['MM/DD/YY', '02/05/24'],
  ['MMMM Do YYYY', 'February 5th 2024'],
  ['MMM D, Y', 'Feb 5, 2024'],
  ['dddd', 'Monday'],
])('a date as %s', (pattern, text) => {
  expect(formatDate('2024-02-05T15:07:09', pattern)).toBe(text);
});

test('a date without a time is a local day', () => {
  expect(dayLocale('2024-01-05')).toBe('January 5, 2024 12:00 AM');
  expect(startOfMonthDate()).toBe('02/01/2024');
  expect(getEndOfMonthFormatted()).toBe('02 29 2024');
});

// 24 hours are still exactly one day and read "1d". Beyond that midnights count: 30 hours ago was
// yesterday, a Wednesday, and from seven nights on the date is shown.
test.each([
  [-0.008, 'now'],
  [-10 / 60, '10m'],
  [-5, '5h'],
  [-24, '1d'],
  [-30, 'Wednesday'],
  [-6 * 24, 'Friday'],
  [-20 * 24, '1/26/24'],
])('%p hours ago reads %p', (hours, age) => {
  expect(formatMomentDate(fromNow(hours))).toBe(age);
});

// Parts of a unit are cut off towards zero: 36 hours are 1 day, and -1.9 hours are -1.
test('spans count whole units', () => {
  expect(differenceInDays(now, fromNow(36))).toBe(1);
  expect(differenceInDays(fromNow(36), now)).toBe(1);
  expect(differenceInUnitOfTime(fromNow(-1.9), 'hours')).toBe(-1);
  expect(differenceInUnitOfTime(fromNow(1), 'ms')).toBe(HOUR);
});

// Exactly 24 hours still counts, a minute ago does not. An unreadable date gives NaN, for which
// both comparisons are false.
test('a party starts within a day', () => {
  expect([23, 24, 25, -1 / 60].map((hours) => isWithin24HoursFromNow(fromNow(hours)))).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(isWithin24HoursFromNow('soon')).toBe(false);
});

// Whoever turns 18 today passes, as the birthday's midnight lies before 15:07. 02/30/2000 rolls
// over to 03/01/2000 and month 00 to December 1989, so neither reads as typed. Year 0099 stays 99
// and is not taken for 1999.
test.each([
  ['01/15/1990', true, null],
  ['02/15/2006', true, null],
  ['02/16/2006', false, 'The minimum age requirement is 18 or older'],
  ['01/15/1899', false, 'Invalid year, cannot accept year below 1900'],
  ['01/15/0099', false, 'Invalid year, cannot accept year below 1900'],
  ['13/01/1990', false, 'Invalid Month, please choose between 01-12'],
  ['01/32/1990', false, 'Invalid Day, please choose between 01-31'],
  ['02/30/2000', false, null],
  ['00/10/1990', false, null],
  ['1', false, null],
  ['01/1', false, null],
  ['01/15/199', false, null],
])('date of birth %s', (typed, isValid, errorMsg) => {
  expect(validateDateOfBirth(typed)).toEqual({ isValid, errorMsg });
});
