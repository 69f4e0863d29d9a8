/*
 * Shows the time to a date as one line of text. useByClock gets two functions: one makes the text,
 * the other names the interval, and only within the last day is there one. Both work from the same
 * end date, and without it nothing is drawn.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { useByClock } from '@/hooks/app/useByClock';
import { type TimeLeft, timeLeftUntil } from '@/hooks/generic/useCountDownTimer';
import { getPartyTimerConfig } from '@/hooks/parties/partyStatus';
import { DAY_MS, type DateInput, differenceInUnitOfTime, timeAgo } from '@/utils/dates';

export interface PartyTimeLeftProps {
  textStyle?: StyleProp<TextStyle>;
  endDate?: DateInput | null;
  updateIntervalMs?: number;
  /** Follows right after the countdown. */
  appendText?: string;
}

function textOf(endDate: DateInput, { days, hours, minutes, seconds }: TimeLeft): string {
  // The sum is zero when no part has anything left, and the text turns to the past.
  if (days + hours + minutes + seconds === 0) return timeAgo(endDate);
  // Parts that are not displayed become false and drop out. Nothing is put between the others, so
  // the units bring their own spaces: 5 with "h " gives "5h ". A displayed zero stays, since "0h "
  // is a text and not empty.
  const units = getPartyTimerConfig(endDate);
  return [
    units.displayDays && days + units.textAfterDays,
    units.displayOneDay && days + units.textAfterOneDay,
    units.displayHours && hours + units.textAfterHours,
    units.displayMinutes && minutes + units.textAfterMinutes,
    units.displaySeconds && seconds + units.textAfterSeconds,
    'left',
  ]
    .filter(Boolean)
    .join('');
}

/** Only then the text counts seconds. */
const isWithinTheDay = (end: DateInput) => {
  const left = differenceInUnitOfTime(end, 'ms');
  // A moment that has passed gives a negative number and so no interval. Exactly one day still
  // counts.
  return left >= 0 && left <= DAY_MS;
};

/** "3 days left", "5h 3m 20s left", and once that moment has passed "3h ago". */
export function PartyTimeLeft({
  textStyle,
  endDate,
  updateIntervalMs = 1000,
  appendText,
}: PartyTimeLeftProps) {
  const text = useByClock(
    () => (endDate ? textOf(endDate, timeLeftUntil(endDate)) : undefined),
    () => (endDate && isWithinTheDay(endDate) ? updateIntervalMs : undefined),
  );
  // Without an end date appendText is left out as well.
  return text === undefined ? null : (
    <Text style={textStyle}>
      {text}
      {appendText}
    </Text>
  );
}
