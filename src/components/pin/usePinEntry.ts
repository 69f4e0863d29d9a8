import { useEffect, useRef, useState } from 'react';
import { useSteady } from '@/hooks/generic/useSteady';

export const PIN_LENGTH = 4;
const PAUSE_MS = 300;

interface Entry {
  /** The completed first entry of a new PIN. */
  first: string;
  current: string;
}

const empty: Entry = { first: '', current: '' };

interface PinEntryOptions {
  /** A new PIN is typed twice. */
  isNewPin: boolean;
  /** Digits are taken, but a full entry leads nowhere. */
  isPaused: boolean;
  onMismatch: () => void;
  /** No key counts from here on until `start`. */
  onComplete: (pin: string) => void;
}

/** The typing of a PIN. Two keys may come between two drawings, so the entry is kept beside what is drawn. */
export function usePinEntry({ isNewPin, isPaused, onMismatch, onComplete }: PinEntryOptions) {
  const [drawn, setDrawn] = useState(empty);
  const entry = useRef(empty);
  const isLocked = useRef(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Keys of the second entry that come while the fourth dot of the first still shows. */
  const early = useRef<string>(undefined);

  function change(next: Entry) {
    entry.current = next;
    setDrawn(next);
  }

  const clear = () => change(empty);

  /** Takes a first entry, with whatever keys come next. */
  function start() {
    isLocked.current = false;
    clear();
  }

  /** What was typed stays in sight, and the next key begins anew. */
  function finish() {
    isLocked.current = false;
    entry.current = empty;
  }

  /** Leaves time for the touch that closed the alert: it may have been meant to delete a digit. */
  function startIfFull() {
    pause.current = setTimeout(() => {
      if (!isLocked.current && entry.current.current.length === PIN_LENGTH) start();
    }, PAUSE_MS);
  }

  useEffect(() => () => clearTimeout(pause.current), []);

  // Once the caller is through, the dots are empty, of which nobody is told: no key has done it. What was typed blindly meanwhile must
  // neither be sent nor block the keys.
  useEffect(() => {
    const isFull = drawn.current.length === PIN_LENGTH;
    const { first } = entry.current;
    if (!isPaused && !isLocked.current && isFull) change(first ? { first, current: '' } : empty);
  }, [isPaused]);

  const pressNow = useSteady(press);
  function takeFirstEntry(first: string) {
    isLocked.current = true;
    early.current = '';
    // Long enough to see the fourth dot.
    pause.current = setTimeout(() => {
      const digits = early.current ?? '';
      early.current = undefined;
      isLocked.current = false;
      change({ first, current: '' });
      for (const digit of digits) pressNow(digit);
    }, PAUSE_MS);
  }

  function press(digit: string) {
    if (early.current !== undefined && early.current.length < PIN_LENGTH) early.current += digit;
    if (isLocked.current) return;
    // Two different PINs stand there, and whoever types on begins anew.
    if (!isPaused && entry.current.first && entry.current.current.length === PIN_LENGTH) clear();
    const { first, current } = entry.current;
    if (current.length === PIN_LENGTH) return;
    const typed = current + digit;
    change({ first, current: typed });
    if (typed.length < PIN_LENGTH || isPaused) return;
    if (isNewPin && !first) takeFirstEntry(typed);
    else if (isNewPin && typed !== first) onMismatch();
    else {
      isLocked.current = true;
      onComplete(typed);
    }
  }

  function erase() {
    const { first, current } = entry.current;
    early.current = early.current?.slice(0, -1);
    if (!isLocked.current) change({ first, current: current.slice(0, -1) });
  }

  return { ...drawn, isTyped: drawn !== empty, press, erase, clear, start, finish, startIfFull };
}
