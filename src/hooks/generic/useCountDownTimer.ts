import { useState } from 'react';
import { DAY_MS, type DateInput, differenceInUnitOfTime } from '@/utils/dates';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

export interface TimeLeft {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export function timeLeftUntil(target: DateInput | null | undefined): TimeLeft {
  // What cannot be read as a date is no date.
  const left = (target && Math.max(0, differenceInUnitOfTime(target, 'ms'))) || 0;
  return {
    days: Math.floor(left / DAY_MS),
    hours: Math.floor(left / HOUR) % 24,
    minutes: Math.floor(left / MINUTE) % 60,
    seconds: Math.floor(left / SECOND) % 60,
  };
}

/** The time left until a moment. It has no clock of its own: the caller decides when to call `updateTimeLeft`. */
export function useCountDownTimer(target: DateInput | null | undefined) {
  const calculateTimeLeft = () => timeLeftUntil(target);
  const [timeLeft, setTimeLeft] = useState(calculateTimeLeft);
  const [isFinished, setFinished] = useState(false);

  function updateTimeLeft() {
    const left = calculateTimeLeft();
    setTimeLeft(left);
    if (Object.values(left).every((part) => part === 0)) setFinished(true);
  }

  return { timeLeft, updateTimeLeft, calculateTimeLeft, isFinished };
}
