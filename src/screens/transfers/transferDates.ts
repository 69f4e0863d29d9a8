import { type DateInput, daysFromNow, formatDate } from '@/utils/dates';

/** By weekday, Sunday first: banks do not work at the weekend. */
const daysToComplete = [4, 3, 3, 3, 5, 5, 5];

/** The day on which a transfer that starts now should be there: so many days on the calendar, whatever the clocks do. */
export function estimatedCompletion() {
  const today = daysFromNow(0);
  return today.add(daysToComplete[today.day()] ?? 5, 'day');
}

export const transferDay = (date: DateInput): string => formatDate(date, 'MMM DD');
