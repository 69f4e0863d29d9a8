import { createRef } from 'react';

export type BottomSheetName = 'MoveFasterWithBiometrics' | 'RateApp' | 'NotificationPrompt' | 'ShareParty';

export interface BottomSheetHandle {
  /** `onClose` runs once, whatever closes the sheet; never when another sheet takes its place. */
  open(name: BottomSheetName, props?: object, onClose?: () => void): void;
  /** Expands at once instead of after the usual pause. */
  forceOpen(): void;
  close(): void;
}

/** The app's one bottom sheet, for code anywhere. Empty until the root component has drawn it. */
export const bottomSheetRef = createRef<BottomSheetHandle>();
