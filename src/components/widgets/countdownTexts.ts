import type { TimeLeft } from '@/hooks/generic/useCountDownTimer';

/** Which parts of the time left a countdown shows, and the label after each. */
export const countdownDefaults = {
  displayOneDay: true,
  textAfterOneDay: ' day ',
  displayDays: true,
  textAfterDays: ' days ',
  displayHours: true,
  textAfterHours: ' hours ',
  displayMinutes: true,
  textAfterMinutes: ' minutes ',
  displaySeconds: true,
  textAfterSeconds: ' seconds',
  /** Hides the parts that are 0. The one-day form has only its own switch. */
  displayActiveUnitsOnly: false,
  noLeadingZero: false,
};

export type CountdownControls = typeof countdownDefaults;

export function countdownTexts(
  { days, hours, minutes, seconds }: TimeLeft,
  controls: CountdownControls,
): string[] {
  const digits = controls.noLeadingZero ? 1 : 2;
  const part = (isShown: boolean, count: number, label: string) =>
    isShown && (count > 0 || !controls.displayActiveUnitsOnly)
      ? [`${String(count).padStart(digits, '0')}${label}`]
      : [];
  return [
    ...(controls.displayOneDay ? [`${days}${controls.textAfterOneDay}`] : []),
    ...part(controls.displayDays, days, controls.textAfterDays),
    ...part(controls.displayHours, hours, controls.textAfterHours),
    ...part(controls.displayMinutes, minutes, controls.textAfterMinutes),
    ...part(controls.displaySeconds, seconds, controls.textAfterSeconds),
  ];
}
