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

/** Summer time begins after the 1st of March, and ends after the 1st of November has begun. */
const monthStart = (year: number, month: number) =>
  new Date(Date.UTC(year, month, 1, month > 2 && month < 11 ? 4 : 5));

/** The first instant of the month that a wall calendar in New York shows, as a timestamp in UTC. */
export function newYorkMonthStart(at = new Date()): string {
  const [year, month] = [at.getUTCFullYear(), at.getUTCMonth()];
  const start = monthStart(year, month);
  return (at < start ? monthStart(year, month - 1) : start).toISOString();
}
