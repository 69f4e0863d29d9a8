import type { PinNavigation } from '@/components/pin/forgotPin';
import { Pin } from '@/components/pin/Pin';
import { PinModal } from '@/components/pin/PinModal';

interface CheckPinModalProps {
  isOpen: boolean;
  navigation: PinNavigation;
  onRequestModalClose: () => void;
  onSuccess: (digits: string) => void;
  onFailure: () => void;
}

export function CheckPinModal({ navigation, onSuccess, onFailure, ...modal }: CheckPinModalProps) {
  return (
    <PinModal {...modal}>
      <Pin
        command="check"
        edges={['bottom']}
        navigation={navigation}
        onSuccess={(setBusy, _token, digits) => {
          setBusy(false);
          return onSuccess(digits);
        }}
        onFailure={(_message, setBusy) => {
          setBusy(false);
          onFailure();
        }}
        onCancel={modal.onRequestModalClose}
      />
    </PinModal>
  );
}
