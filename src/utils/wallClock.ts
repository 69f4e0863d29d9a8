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
