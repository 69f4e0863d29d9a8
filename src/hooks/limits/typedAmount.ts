import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSteady } from '../generic/useSteady';

/** The last entry of the keypad, whatever the screen made of it. */
export interface AmountEntry {
  amount: string;
  isBackspacePressed: boolean;
}

export interface Typed {
  entered: AmountEntry;
  /** What the screen has made of it. */
  amount: string;
  /** It came from the keys. What was there before them, or was picked, gives way to the first digit. */
  isTyped: boolean;
  /** The member must pass the identity check before going on. */
  disabled: boolean;
}

/** For whoever shows the digits: they are drawn with the key, while the page may still hold what was there before. */
export interface TypedAmount {
  latest: () => Typed;
  subscribe: (listener: () => void) => () => void;
}

export const nothingEntered: AmountEntry = { amount: '0', isBackspacePressed: false };

function startTyping(amount: string) {
  let typed: Typed = { entered: nothingEntered, amount, isTyped: false, disabled: false };
  const listeners = new Set<() => void>();
  return {
    latest: () => typed,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    change(changes: Partial<Typed>) {
      typed = { ...typed, ...changes };
      for (const listener of listeners) listener();
    },
  };
}

/**
 * What is being typed, and what the page holds of it. A change within a transition, as the keypad makes it, reaches the
 * digits at once and the page when the phone is free: it works out offers, fees and problems, which takes longer than a frame.
 */
export function useTyping(initialAmount: string) {
  const [typed] = useState(() => startTyping(initialAmount));
  const [held, setHeld] = useState(typed.latest);
  return {
    typed,
    held,
    change(changes: Partial<Typed>) {
      typed.change(changes);
      setHeld(typed.latest());
    },
    /** The page still holds an earlier amount. */
    isAhead: () => typed.latest() !== held,
    catchUp: () => setHeld(typed.latest()),
  };
}

const never = () => () => {};

/** The amount as typed, or without an entry the one that the page holds. */
export const useDigits = (typed: TypedAmount | undefined, held: string): string =>
  useSyncExternalStore(typed?.subscribe ?? never, () => typed?.latest().amount ?? held);

/** For `WayOnButton`. */
export interface WayOn {
  typed: TypedAmount;
  isAhead: () => boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The button that leads on from an amount. Pressed right after a key, it waits until the page holds the new amount and has
 * judged it: nobody gets to confirm an amount other than the one they have typed.
 */
export function useWayOn(
  { typed, isAhead, catchUp }: Pick<ReturnType<typeof useTyping>, 'typed' | 'isAhead' | 'catchUp'>,
  mayGoOn: boolean,
  goOn: () => void,
): WayOn {
  const [isWaiting, setIsWaiting] = useState(false);
  const goOnIfAllowed = useSteady(() => {
    if (mayGoOn) goOn();
  });
  useEffect(() => {
    if (!isWaiting) return;
    // By then the page has also chosen the offer for the new amount.
    const pause = setTimeout(() => {
      setIsWaiting(false);
      goOnIfAllowed();
    });
    return () => clearTimeout(pause);
  }, [isWaiting]);

  const onPress = useSteady(() => {
    if (!isAhead()) return goOnIfAllowed();
    catchUp();
    setIsWaiting(true);
  });
  return { typed, isAhead, disabled: !mayGoOn, onPress };
}
