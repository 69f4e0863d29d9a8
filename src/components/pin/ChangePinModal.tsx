/*
 * Leads through a change of PIN in a modal: one pad checks the current PIN, then a second one sets
 * the new PIN. The typed PIN lives in ChangePin's state between the two, and success of the second
 * pad closes the modal.
 */
import { useState } from 'react';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { Pin } from '@/components/pin/Pin';
import type { SetBusy } from '@/components/pin/usePinPad';
import { useEndOfProof } from '@/hooks/security/useEndOfProof';
import { PinModal } from './PinModal';

interface ChangePinModalProps {
  isOpen: boolean;
  navigation: PinNavigation;
  onRequestModalClose: () => void;
}

export function ChangePinModal({ navigation, ...modal }: ChangePinModalProps) {
  return (
    <PinModal {...modal}>
      <ChangePin navigation={navigation} onClose={modal.onRequestModalClose} />
    </PinModal>
  );
}

/** Mounted with each opening, and so begins with the current PIN each time. */
function ChangePin({ navigation, onClose }: { navigation: PinNavigation; onClose: () => void }) {
  const [typedPin, setTypedPin] = useState('');
  const [isProven, setIsProven] = useState(false);
  // Else whoever picks up the phone later could choose a new one.
  useEndOfProof(() => {
    // Before the current PIN is proven there is nothing to take back, so the first pad stays open.
    if (isProven) onClose();
  });

  const shared = {
    navigation,
    updatePin: true,
    edges: ['bottom' as const],
    onCancel: onClose,
    // A failed try only frees the pad again, so that the member can type once more.
    onFailure: (_message: string, setBusy: SetBusy) => setBusy(false),
  };
  const goOn = (next: () => void) => (setBusy: SetBusy) => {
    setBusy(false);
    riskifiedLogRequest(RISKIFIED_ACTION.PIN_CODE_UPDATE);
    next();
  };

  // Both pads stand at the same place in the tree. Their different keys make React mount a fresh
  // one, or the state of the first pad would carry over into the second.
  if (isProven) {
    return (
      <Pin
        {...shared}
        key="new"
        command="update"
        currentPin={typedPin}
        hideX
        noBackButton={false}
        onSuccess={goOn(onClose)}
      />
    );
  }
  return (
    <Pin
      {...shared}
      key="current"
      command="check"
      title="Enter your PIN"
      description="To reset your 4-digit PIN, please enter your current one."
      setCurrentPin={setTypedPin}
      onSuccess={goOn(() => setIsProven(true))}
    />
  );
}
