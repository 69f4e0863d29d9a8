import { createRef } from 'react';
import type { BottomSheetName } from './BottomSheetV2Components';

export interface BottomSheetHandle {
  open(name: BottomSheetName, props?: object, onClose?: () => void): void;
  /** Expands at once instead of after the usual pause. */
  forceOpen(): void;
  close(): void;
}

/** The app's one bottom sheet, for code anywhere. Empty until the root component has drawn it. */
export const bottomSheetRef = createRef<BottomSheetHandle>();
