/*
 * Sets up FadingModal with its content at the bottom, and hands untaken taps and, by default, the
 * back action to onBackgroundPress.
 */
import type { ReactNode } from 'react';
import type { ModalProps as PlatformModalProps } from 'react-native';
import { useWindowEdges } from '@/platform/safeArea';
import { backdrops } from '@/theme/shades';
import { FadingModal } from './FadingModal';

export interface ModalProps extends Omit<PlatformModalProps, 'style'> {
  onBackgroundPress?: () => void;
  children?: ReactNode;
}

/** A window over the darkened screen, with its content at the bottom. */
export function Modal({ onBackgroundPress, ...rest }: ModalProps) {
  // Keeps the content above the bottom edge; when no edges are known this is undefined and adds no
  // padding.
  const paddingBottom = useWindowEdges()?.bottom;
  return (
    <FadingModal
      {...rest}
      onTap={onBackgroundPress}
      style={{ justifyContent: 'flex-end', paddingBottom }}
      pressedStyle={{ backgroundColor: backdrops.modalPressed }}
    />
  );
}
