const HOUR_MS = 3_600_000;

const newYork = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/New_York',
  year: 'numeric',
  month: 'numeric',
  hour: 'numeric',
  hourCycle: 'h23',
});

function clockOf(at: Date): { year: number; month: number; hour: number } {
  const parts = Object.fromEntries(newYork.formatToParts(at).map(({ type, value }) => [type, Number(value)]));
  return { year: parts.year ?? 0, month: parts.month ?? 0, hour: parts.hour ?? 0 };
}

/**
 * The first moment of the month that lies so many months from the one of `at`. Earnings go by New York's calendar,
 * daylight saving time included.
 */
export function monthStart(at: Date | string = new Date(), months = 0): string {
  const { year, month } = clockOf(new Date(at));
  const fiveInTheMorning = new Date(Date.UTC(year, month - 1 + months, 1, 5));
  return new Date(fiveInTheMorning.getTime() - clockOf(fiveInTheMorning).hour * HOUR_MS).toISOString();
}

/** The first moment of the year that lies so many years from the one of `at`. */
export const yearStart = (at: Date | string = new Date(), years = 0): string =>
  monthStart(at, 1 - clockOf(new Date(at)).month + 12 * years);

const day = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/New_York' });

/** The date in New York, such as 2026-05-17. */
export const dayOf = (at: Date | string): string => day.format(new Date(at));
