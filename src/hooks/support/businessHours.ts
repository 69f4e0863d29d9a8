import { wallClock } from '@/utils/wallClock';

/** When customer service is online, in Eastern Time; the last hour is exclusive. */
const hours = { weekday: { from: 8, until: 22 }, weekend: { from: 10, until: 19 } };

/** Now, by the clock of customer service. */
export function getCorrectedEasternTime() {
  const { hour, isWeekend } = wallClock(new Date(), 'America/New_York');
  return { currentTime: hour, isWeekend };
}

export function isSupportOnline(): boolean {
  const { currentTime, isWeekend } = getCorrectedEasternTime();
  const { from, until } = isWeekend ? hours.weekend : hours.weekday;
  return currentTime >= from && currentTime < until;
}
