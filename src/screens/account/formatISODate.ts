const UNKNOWN = '- / - / -';

/** MM/DD/YY. A birth date is the same day everywhere, so it is read in UTC. */
export function formatISODate(date?: string | number | Date | null): string {
  const time = date == null ? undefined : new Date(date);
  if (!time || Number.isNaN(time.getTime())) return UNKNOWN;
  const text = time.toISOString();
  return `${text.slice(5, 7)}/${text.slice(8, 10)}/${text.slice(2, 4)}`;
}
