import dayjs, { type Dayjs } from 'dayjs';
import { formatDate } from '@/utils/dates';

/**
 * The months that can have a history, the newest first. Each step back keeps the day of the last one, which a shorter
 * month has cut.
 */
export function monthOptions(createdAt: string | null | undefined, now: Dayjs) {
  const end = createdAt ? dayjs(createdAt).subtract(1, 'month') : now;
  const months: { label: string; value: string }[] = [];
  for (let day = now; day.isAfter(end); day = day.subtract(1, 'month')) {
    months.push({ label: formatDate(day, 'MMM YYYY'), value: `${day.year()}-${day.month() + 1}` });
  }
  return months;
}
