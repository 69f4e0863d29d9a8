import { createContext, type ReactNode, useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModal } from '@/components/modals/BottomModal';
import { useFocusEffect } from '@/hooks/app/navigationHooks';
import { useSteady } from '@/hooks/generic/useSteady';
import { size } from '@/theme/size';

interface PinModalProps {
  isOpen: boolean;
  onRequestModalClose: () => void;
  children: ReactNode;
}

const HIGHEST = 720;

/** Whether a pad stands in a window of a page that has more to show, and to which the way back leads. */
export const IsInPinModal = createContext(false);

/** The sheet in which a page asks for PINs. No swipe closes it: a thumb on the keys would. */
export function PinModal({ isOpen, onRequestModalClose, children }: PinModalProps) {
  const close = useSteady(onRequestModalClose);
  // "Forgot PIN?" leads to a page, which would open beneath it.
  useFocusEffect(useCallback(() => close, [close]));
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
      <IsInPinModal.Provider value={true}>{children}</IsInPinModal.Provider>
    </BottomModal>
  );
}
