import { type DateInput, isDate } from '@/utils/dates';

/** The service writes its dates itself: one that the phone cannot read shows as it stands. */
export function socialDate(
  at: { formatted: string } | null | undefined,
  write: (date: DateInput) => string,
): string {
  const text = at?.formatted ?? '';
  return isDate(text) ? write(text) : text;
}
