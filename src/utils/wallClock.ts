const weekend = ['Sat', 'Sun'];

/** What the clock on a wall of that zone shows, daylight saving time included, wherever the phone is. */
export function wallClock(at: Date, timeZone: 'America/New_York'): { hour: number; isWeekend: boolean } {
  const read = (part: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat('en-US', { timeZone, ...part }).format(at);
  return {
    hour: Number.parseInt(read({ hour: '2-digit', hourCycle: 'h23' }), 10),
    isWeekend: weekend.includes(read({ weekday: 'short' })),
  };
}

const HOUR_MS = 3_600_000;

/**
 * The first instant of the month that a wall calendar in New York shows, as a timestamp in UTC. The month may begin in the
 * other half of the year's time than it is now: its own midnight counts.
 */
export function newYorkMonthStart(at = new Date()): string {
  const [month, year] = new Intl.DateTimeFormat('en-US', {
    timeZone: 'America/New_York',
    year: 'numeric',
    month: 'numeric',
  })
    .formatToParts(at)
    .filter(({ type }) => type !== 'literal')
    .map(({ value }) => Number(value));
  const inSummer = new Date(Date.UTC(year ?? 0, (month ?? 1) - 1, 1, 4));
  const { hour } = wallClock(inSummer, 'America/New_York');
  return new Date(inSummer.getTime() + (hour === 0 ? 0 : HOUR_MS)).toISOString();
}
