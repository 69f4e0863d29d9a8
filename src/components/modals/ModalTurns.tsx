import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { createTurns, type Turns } from './turns';

/** The end of a dismissal is not always reported: whoever waits moves up after this time at the latest. */
const LONGEST_DISMISSAL_MS = 700;

const TurnsContext = createContext<Turns | null>(null);

/**
 * iOS refuses a modal window while another one from the same place is open or still closing, and the refused
 * one never appears. So within this element a window that follows another waits until the first has gone.
 */
export function ModalTurns({
  onTaken,
  children,
}: {
  /** A function that stays the same. Hears whether a window is open or closing here. */
  onTaken?: (isTaken: boolean) => void;
  children?: ReactNode;
}) {
  const [turns] = useState(() => createTurns(onTaken));
  return <TurnsContext.Provider value={turns}>{children}</TurnsContext.Provider>;
}

/** Whether a window may open now, and how it tells that it has gone. */
export function useTurn(isWanted: boolean) {
  const context = useContext(TurnsContext);
  const turns = Platform.OS === 'ios' ? context : null;
  const [hasTurn, setHasTurn] = useState(false);
  const leave = useRef<() => void>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const end = () => {
    clearTimeout(timer.current);
    if (!leave.current) return;
    leave.current();
    leave.current = undefined;
    setHasTurn(false);
  };

  useEffect(() => {
    if (!isWanted || !turns) return;
    clearTimeout(timer.current);
    if (!leave.current) leave.current = turns.join(() => setHasTurn(true));
    return () => {
      timer.current = setTimeout(end, LONGEST_DISMISSAL_MS);
    };
  }, [isWanted, turns]);

  return [!turns || hasTurn, end] as const;
}
