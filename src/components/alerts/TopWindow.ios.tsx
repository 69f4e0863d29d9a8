import type { ModalProps } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Lies above everything the app shows, open sheets included. iOS would refuse a second modal window beside an
 * open one, which is just when errors are raised; this is a layer over the whole window instead.
 */
export function TopWindow({ visible, children }: ModalProps) {
  return visible ? <FullWindowOverlay>{children}</FullWindowOverlay> : null;
}
