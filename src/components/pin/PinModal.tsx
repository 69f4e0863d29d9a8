import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModal } from '@/components/modals/BottomModal';
import { size } from '@/theme/size';

interface PinModalProps {
  isOpen: boolean;
  onRequestModalClose: () => void;
  children: ReactNode;
}

const HIGHEST = 720;

/** The sheet in which the settings page asks for PINs. No swipe closes it: a thumb on the keys would. */
export function PinModal({ isOpen, onRequestModalClose, children }: PinModalProps) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <BottomModal
      hasClose
      aria-label="PIN"
      visible={isOpen}
      onBackgroundPress={onRequestModalClose}
      onSwipeComplete={undefined}
      style={{
        height: Math.min(height - top - size.fixed.regular, HIGHEST),
        padding: 0,
        overflow: 'hidden',
      }}
    >
      {children}
    </BottomModal>
  );
}
