import { type DateInput, daysFromNow, formatDate } from '@/utils/dates';

const dayOf = (date: DateInput) => formatDate(date, 'YYYY-MM-DD');

/** When a party starts, as its page says it. The hour drops its minutes. */
export function startLabel(start: string): { text: string; isToday: boolean } {
  const isToday = dayOf(start) === dayOf(Date.now());
  const isTomorrow = dayOf(start) === dayOf(daysFromNow(1));
  const day = isToday ? 'Today' : isTomorrow ? 'Tomorrow' : formatDate(start, 'ddd, MMM DD');
  return { text: `${day} @ ${formatDate(start, 'ha')}`, isToday };
}
