import { createContext, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { useIsCovered } from '@/hooks/app/useIsCovered';
import { WindowEdges } from '@/platform/safeArea';
import { Ground } from '@/theme/ground';
import { BannerPlace } from '../alerts/BannerLayer';
import { InOwnWindow } from '../overlays/Cover';
import { ModalTurns, useTurn } from './ModalTurns';
import { Shield } from './Shield';

/** Whether the window is to stay in which this stands. */
const IsStaying = createContext(true);

/** The phone's own modal window, on which everything of the kit stands that covers a screen. */
export function ModalWindow({ visible: isWanted = false, onDismiss, children, ...rest }: ModalProps) {
  // A notification opens another page at any time, and no window of this one may lie over it.
  const isCovered = useIsCovered(isWanted);
  const isOuterStaying = useContext(IsStaying);
  const visible = isWanted && !isCovered && isOuterStaying;
  // Told to close a window with another one in it, iOS closes only the inner one, and the outer one stays: unseen, and
  // with every touch. So they close from the inside out.
  const [hasInner, setHasInner] = useState(false);
  const mustStand = visible || hasInner;
  const [hasTurn, endTurn] = useTurn(mustStand);
  const [isGone, setIsGone] = useState(!visible);
  if (visible && isGone) setIsGone(false);

  const isOpen = mustStand && hasTurn;
  const leave = () => {
    endTurn();
    setIsGone(true);
    onDismiss?.();
  };
  useAndroidEnd(isOpen, leave);

  // In the browser windows lie in the order in which they were mounted, so one that is closed must not stay.
  if (!visible && isGone) return null;
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...rest} visible={isOpen} onDismiss={leave}>
      {/* What stands in it has a surface of its own, whatever page it opened from. */}
      <Ground name="light">
        <WindowEdges>
          <IsStaying.Provider value={visible}>
            <ModalTurns onTaken={setHasInner}>
              <InOwnWindow isOpen={isOpen}>{children}</InOwnWindow>
            </ModalTurns>
          </IsStaying.Provider>
          <Shield />
        </WindowEdges>
        <BannerPlace />
      </Ground>
    </Modal>
  );
}

/** Until the app's own window has the focus again. Before that no field in it gets a keyboard. */
const FOCUS_RETURNS_MS = 300;

/** Android takes a window away at once, and reports no end of it. */
function useAndroidEnd(isOpen: boolean, onEnd: () => void) {
  const wasOpen = useRef(isOpen);
  const report = useEffectEvent(onEnd);
  useEffect(() => {
    const hasClosed = wasOpen.current && !isOpen;
    wasOpen.current = isOpen;
    if (Platform.OS !== 'android' || !hasClosed) return;
    const timer = setTimeout(report, FOCUS_RETURNS_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);
}
