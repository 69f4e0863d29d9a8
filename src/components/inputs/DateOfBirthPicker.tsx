import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { replayPrivate } from '@/components/replayPrivacy';
import { useByClock } from '@/hooks/app/useByClock';
import { noteEntry } from '@/hooks/app/useUnfinished';
import type { RootState } from '@/store/store';
import { layout } from '@/theme/layout';
import { type DateOfBirthCheck, validateDateOfBirth, yearsAgo } from '@/utils/dates';
import { Wheel } from './Wheel';

interface Props {
  /** Without a known birthday nothing counts as valid until the member has moved the picker. */
  setValidation?: (check: DateOfBirthCheck) => void;
  /** Told the date on show, as MM/DD/YYYY. */
  setDateOfBirth: (text: string) => void;
  /** What was answered before, in the same form. */
  answer?: string | null;
}

/** A calendar day without a time zone; months count from 0. */
interface Day {
  year: number;
  month: number;
  day: number;
}

const ADULT_AGE = 18;
/** Older than anybody: what is wrong with such a year is said, not hidden. */
const FIRST_YEAR = 1890;

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));
const daysIn = ({ year, month }: Day) => new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

/** A stored birthday is the midnight with which it begins by UTC. */
const storedDay = (date: Date): Day => ({
  year: date.getUTCFullYear(),
  month: date.getUTCMonth(),
  day: date.getUTCDate(),
});

/** Who has turned 18 today, by the phone's own calendar. */
function youngest(): Day {
  const day = yearsAgo(ADULT_AGE);
  return { year: day.year(), month: day.month(), day: day.date() };
}

function knownDay(answer: string | null | undefined, stored: unknown): Day | undefined {
  const [, month, day, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(answer ?? '') ?? [];
  if (year) return { year: Number(year), month: Number(month) - 1, day: Number(day) };
  const born = new Date(String(stored || NaN));
  return Number.isNaN(born.getTime()) ? undefined : storedDay(born);
}

const textOf = ({ year, month, day }: Day) =>
  [month + 1, day, year].map((part) => String(part).padStart(2, '0')).join('/');

/** Asks for a birthday. Starts at the one that is known, or else at the youngest that is allowed. */
export function DateOfBirthPicker({ setValidation, setDateOfBirth, answer }: Props) {
  const stored = useSelector(({ user }: RootState) => user.user.dateOfBirth);
  const [known] = useState(() => knownDay(answer, stored));
  const [shown, setShown] = useState(() => known ?? youngest());
  const [isMoved, setIsMoved] = useState(false);
  const text = textOf(shown);
  const told = known || isMoved ? text : '';

  useEffect(() => setDateOfBirth(text), [text]);
  useEffect(() => setValidation?.(validateDateOfBirth(told)), [told]);

  const move = (change: Partial<Day>) => {
    setIsMoved(true);
    noteEntry();
    setShown((current) => {
      const next = { ...current, ...change };
      return { ...next, day: Math.min(next.day, daysIn(next)) };
    });
  };

  return (
    <View {...replayPrivate} style={styles.wheels}>
      <Wheel label="Month" values={months} selected={shown.month} onSelect={(month) => move({ month })} />
      <Wheel
        label="Day"
        values={numbers(1, daysIn(shown))}
        selected={shown.day - 1}
        onSelect={(index) => move({ day: index + 1 })}
      />
      <Wheel
        label="Year"
        values={numbers(
          FIRST_YEAR,
          useByClock(() => new Date().getFullYear()),
        )}
        selected={shown.year - FIRST_YEAR}
        onSelect={(index) => move({ year: FIRST_YEAR + index })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wheels: layout.row.init });
