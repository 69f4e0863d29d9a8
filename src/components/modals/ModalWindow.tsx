import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { createTurns, type Turns } from './turns';

/** The end of a dismissal is not always reported: whoever waits moves up after this time at the latest. */
const LONGEST_DISMISSAL_MS = 700;

const TurnsContext = createContext<Turns>(createTurns());

/**
 * iOS refuses a modal window while another one from the same place is open or still closing, and the refused
 * one never appears. So a sheet that follows another waits until the first has gone.
 */
function useTurn(isWanted: boolean) {
  const turns = useContext(TurnsContext);
  const [hasTurn, setHasTurn] = useState(Platform.OS !== 'ios');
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
    if (!isWanted || Platform.OS !== 'ios') return;
    clearTimeout(timer.current);
    leave.current ??= turns.join(() => setHasTurn(true));
    return () => {
      timer.current = setTimeout(end, LONGEST_DISMISSAL_MS);
    };
  }, [isWanted, turns]);

  return [hasTurn, end] as const;
}

/** The phone's own modal window, on which everything of the kit stands that covers a screen. */
export function ModalWindow({ visible = false, onDismiss, children, ...rest }: ModalProps) {
  const [hasTurn, endTurn] = useTurn(visible);
  const [isGone, setIsGone] = useState(!visible);
  const [turnsInside] = useState(createTurns);
  if (visible && isGone) setIsGone(false);

  // In the browser windows lie in the order in which they were mounted, so one that is closed must not stay.
  if (!visible && isGone) return null;
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      {...rest}
      visible={visible && hasTurn}
      onDismiss={() => {
        endTurn();
        setIsGone(true);
        onDismiss?.();
      }}
    >
      <TurnsContext.Provider value={turnsInside}>{children}</TurnsContext.Provider>
    </Modal>
  );
}
