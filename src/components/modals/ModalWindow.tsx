import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { WindowEdges } from '@/platform/safeArea';
import { BannerPlace } from '../alerts/BannerLayer';
import { ModalTurns, useTurn } from './ModalTurns';

/** The phone's own modal window, on which everything of the kit stands that covers a screen. */
export function ModalWindow({ visible = false, onDismiss, children, ...rest }: ModalProps) {
  const [hasTurn, endTurn] = useTurn(visible);
  const [isGone, setIsGone] = useState(!visible);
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
      <WindowEdges>
        <ModalTurns>{children}</ModalTurns>
      </WindowEdges>
      <BannerPlace />
    </Modal>
  );
}
